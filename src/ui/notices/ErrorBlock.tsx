/*
 * Draws a red notice with a warning icon, a message and, unless told otherwise, a chevron. One
 * prop decides how the block behaves: with onPress it is a button, without it the touchable is
 * disabled and announced as an alert. It keeps no state, so retrying or dismissing is up to the
 * caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  msg: string;
  onPress?: () => void;
  /**
   * The chevron depends on this flag alone, not on whether onPress is given.
   */
  hideRightChevron?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ErrorBlock({ msg, onPress, hideRightChevron, style }: Props) {
  return (
    <Touchable
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'alert'}
      style={[styles.pressable, style]}
    >
      <View style={styles.box}>
        <View style={[styles.icon, styles.left]}>
          <SVGComponent
            name={SVGName.BANG_ICON}
            width={24}
            height={24}
            fillColor={rebrandColors.borderCriticalDefault}
            strokeColor={rebrandColors.white}
          />
        </View>
        <Text size={15} lineHeight={20} style={styles.message}>
          {msg}
        </Text>
        {!hideRightChevron && (
          <View style={[styles.icon, styles.right]}>
            <SVGComponent name={SVGName.CHEVRON} width={10} height={16} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * Both icons are absolute and take no room in the row, so the message's margins keep it clear of
 * them. The left icon spans 16 to 40 from the edge, and the text starts at 16 + 42 = 58.
 */
const styles = StyleSheet.create({
  pressable: { borderRadius: 6 },
  box: {
    flexDirection: 'row',
    minHeight: 44,
    padding: 16,
    borderRadius: 6,
    backgroundColor: rebrandColors.redTint3,
  },
  icon: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 16 },
  right: { right: 16 },
  message: { flex: 1, marginLeft: 42, marginRight: 25 },
});
