import { Header, type HeaderProps, HeaderWeight } from '@/ui/text/Header';

/** The words that open a section. */
export const IntroHeader = (props: HeaderProps) => (
  <Header {...props} uppercase size={70} lineHeight={56} weight={HeaderWeight.BLACK} />
);
