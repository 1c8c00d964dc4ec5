/*
 * Draws body text through `BaseText`, with a font cut picked by weight and slant. One decision on
 * scaling goes both to the text and to `withFlowingLines`, so line breaks are judged by the size
 * that is really drawn.
 */
import type { TextProps } from 'react-native';
import { FeatureFlag } from '@/config/features';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { BaseText, type TextLook } from './BaseText';
import { withFlowingLines } from './flowingLines';
import { getFontFamily, TextWeight } from './typefaces';

export { getFontFamily, TextWeight };

/** The usual sizes, in points. */
export const TextSize = {
  FOOTNOTE: 12,
  CALLOUT: 14,
  BODY: 16,
  HEADLINE: 20,
  SMALL_TITLE: 24,
  MEDIUM_TITLE: 28,
  LARGE_TITLE: 32,
  PAGE_TITLE: 44,
  MODAL_TITLE: 56,
} as const;

type Props = TextProps & TextLook & { weight?: TextWeight };

/** Body text. It grows with the system's text size where the backend turns that on. */
export function Text({ weight = TextWeight.REGULAR, italic, allowFontScaling, children, ...props }: Props) {
  const canScale = useIsInFeatureFlag(FeatureFlag.MAKE_FONT_SIZE_RESPOND_TO_ACCESSIBILITY_SETTINGS);
  // Here only an explicit `false` opts out; leaving the prop out follows the flag. With the flag
  // off, even `true` doesn't scale.
  const isScaling = canScale && allowFontScaling !== false;
  return (
    <BaseText {...props} fontFamily={getFontFamily(weight, italic)} allowFontScaling={isScaling}>
      {withFlowingLines(children, isScaling)}
    </BaseText>
  );
}
