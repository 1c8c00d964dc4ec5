/*
 * Draws a bordered row: a label with an optional smaller subtitle under it, and a switch after
 * them. The row keeps no state and takes no presses itself; value and handler pass straight
 * through to the switch, so the caller has to hold the value.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { FenuSwitch } from './FenuSwitch';

type Props = {
  /**
   * Also names the switch for screen readers, which otherwise would not tie it to the text beside
   * it.
   */
  label?: string;
  subtitle?: string;
  hasRichText?: boolean;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** On the switch. */
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function Toggler({
  label,
  subtitle,
  hasRichText,
  value,
  onValueChange,
  disabled,
  testID,
  style,
}: Props) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.texts}>
        <Text hasRichText={hasRichText} size={16} weight={TextWeight.SEMIBOLD}>
          {label}
        </Text>
        {Boolean(subtitle) && (
          <Text
            hasRichText={hasRichText}
            size={TextSize.FOOTNOTE}
            lineHeight={16}
            color={rebrandColors.textSubdued}
          >
            {subtitle}
          </Text>
        )}
      </View>
      <FenuSwitch
        aria-label={label}
        value={value}
        onValueChange={onValueChange}
        disabled={disabled}
        testID={testID}
      />
    </View>
  );
}

/**
 * The texts take the width the switch leaves, so a long label wraps instead of pushing the switch
 * out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: rebrandColors.blackTint3,
    borderRadius: 8,
    paddingHorizontal: 24,
    paddingVertical: 12,
  },
  texts: { flex: 1, marginRight: 12 },
});
