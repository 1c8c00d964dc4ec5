import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { getFontFamily, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

export const PLACEHOLDER_TEXT_COLOR = rebrandColors.blackTint2;

/** For inputs in a frame that shows the focus itself. */
export const noBrowserOutline = Platform.select<TextStyle>({ web: { outlineStyle: 'none' } as object });

/** What a page's margins and the field's frame take of its width. */
const FRAME_WIDTH = 72;
/** Of a line of the usual size. */
const LINE_HEIGHT = 18;
/** Of a usual letter, as a part of the font's size. */
const LETTER_WIDTH = 0.5;

/** Nobody can scroll a placeholder: a long one gets smaller on a narrow page, down to the size of a footnote. */
export function fittingPlaceholder(placeholder = '', pageWidth: number): TextStyle | undefined {
  const size = (pageWidth - FRAME_WIDTH) / (placeholder.length * LETTER_WIDTH);
  if (size >= TextSize.BODY) return undefined;
  // The line keeps its height, so that nothing moves with the first letter typed.
  return { fontSize: Math.max(size, TextSize.FOOTNOTE), minHeight: LINE_HEIGHT };
}

/** How the value of a field looks, for every field that shows one. */
export const styles = StyleSheet.create({
  input: {
    fontSize: TextSize.BODY,
    fontFamily: getFontFamily(TextWeight.REGULAR, false),
    color: rebrandColors.black,
    padding: 0,
    margin: 0,
  },
  disabledInput: { color: rebrandColors.textDisabled },
  wrapper: { flexDirection: 'row' },
});
