import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { getFontFamily, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

export const PLACEHOLDER_TEXT_COLOR = rebrandColors.blackTint2;

/** For inputs in a frame that shows the focus itself. */
export const noBrowserOutline = Platform.select<TextStyle>({ web: { outlineStyle: 'none' } as object });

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
