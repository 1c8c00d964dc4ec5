/*
 * Sets uppercase words whose size and line height share one scale; coming after the spread, these
 * override the caller's own.
 */
import { Header, type HeaderProps, HeaderWeight } from '@/ui/text/Header';
import { useHeadlineScale } from './useHeadlineScale';

/** The words that open a section. */
export function IntroHeader(props: HeaderProps) {
  const scale = useHeadlineScale();
  return (
    <Header {...props} uppercase size={70 * scale} lineHeight={56 * scale} weight={HeaderWeight.BLACK} />
  );
}
