import { Header, type HeaderProps, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';

/** Heads a part of the long pages on which plans are compared. */
export const SectionTitle = (props: HeaderProps) => (
  <Header
    uppercase
    weight={HeaderWeight.BLACK}
    size={TextSize.PAGE_TITLE}
    lineHeight={TextSize.PAGE_TITLE}
    {...props}
  />
);
