/*
 * Draws a bordered box with a bold heading and a row for each tip, in which the same icon stands
 * before the label.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = {
  header: string;
  tipIcon: string;
  /**
   * The ids serve as React keys and must differ within one list.
   */
  tips: readonly { id: string; label: string }[];
  testId?: string;
  customStyles?: { textColor?: string; boxStyles?: StyleProp<ViewStyle> };
};

/** What to look out for, in a box. */
export function Tips({ header, tipIcon, tips, testId, customStyles = {} }: Props) {
  // Text is white unless the caller says otherwise, so a box on a light ground needs its own
  // textColor.
  const { textColor = rebrandColors.white, boxStyles } = customStyles;
  return (
    <View testID={testId} style={[styles.box, boxStyles]}>
      <Text weight={TextWeight.BOLD} color={textColor}>
        {header}
      </Text>
      {tips.map(({ id, label }) => (
        <View key={id} style={styles.tip}>
          <Text color={textColor}>{tipIcon}</Text>
          <Text color={textColor} style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * A caller's boxStyles come after box and win over it, for instance with another borderColor. The
 * flex of label makes a long tip wrap beside its icon.
 */
const styles = StyleSheet.create({
  box: {
    gap: Spacing.XXS,
    marginTop: Spacing.M,
    padding: Spacing.S,
    borderWidth: 1,
    borderColor: rebrandColors.blueTint2,
    borderRadius: Radii.L,
  },
  tip: { flexDirection: 'row', gap: Spacing.XXS },
  label: { flex: 1 },
});
