/*
 * Draws the coloured area with the word for removal that a swipe uncovers, with an icon unless
 * that is hidden. With onPress it is a button that can be reached by keyboard and screen reader;
 * without it, it is only something to look at and is left out of both. RemoveUnderlay is that
 * second form.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { listCopy } from './copy';

type Props = { onPress?: () => void; hideIcon?: boolean; style?: StyleProp<ViewStyle> };

/** What lies under a row that can be swiped away. */
export function UnderlayDelete({ onPress, hideIcon = false, style }: Props) {
  return (
    <Pressable
      onPress={onPress}
      accessible={Boolean(onPress)}
      tabIndex={onPress ? 0 : -1}
      role="button"
      style={[styles.area, style]}
    >
      <Text color={colors.white} size={15} style={styles.text}>
        {listCopy.REMOVE}
      </Text>
      {!hideIcon && <SVGComponent name={SVGName.DELETE_CIRCLE} width={35} height={35} />}
    </Pressable>
  );
}

/** For a row that a swipe takes away at once. */
export const RemoveUnderlay = () => <UnderlayDelete hideIcon style={styles.narrow} />;

/**
 * The caller's style comes after area, so the 120 of narrow wins over 130. Without the icon the
 * word ends 20 from the edge, 10 from each padding.
 */
const styles = StyleSheet.create({
  area: {
    width: 130,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingRight: 10,
    backgroundColor: colors.tartOrange,
  },
  narrow: { width: 120 },
  text: { fontWeight: '500', paddingRight: 10 },
});
