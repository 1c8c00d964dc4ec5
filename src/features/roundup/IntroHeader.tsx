import { useWindowDimensions } from 'react-native';
import { Header, type HeaderProps, HeaderWeight } from '@/ui/text/Header';

/** Below this width, in points, long words would break. */
const WIDE_ENOUGH = 385;

/** The words that open a section. */
export function IntroHeader(props: HeaderProps) {
  const scale = Math.min(1, useWindowDimensions().width / WIDE_ENOUGH);
  return (
    <Header {...props} uppercase size={70 * scale} lineHeight={56 * scale} weight={HeaderWeight.BLACK} />
  );
}
