/*
 * Shows a social security number as three masked boxes with dashes between them. The default value
 * is cut into groups once, at mounting; from then on useSSNBoxes holds the text and reports
 * changes through onChange. Later defaults are ignored, so a parent that wants to start over has
 * to give the component a new key.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { SSN_GROUPS } from '@/features/profile/kyc/socialSecurityNumber';
import { useSSNBoxes } from '@/features/profile/kyc/useSSNBoxes';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { getFontFamily, Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/**
 * Each from is the sum of the group lengths before it, so it must stay in step with SSN_GROUPS.
 * The widths, 25 + 20 + 35, leave 20% for two dividers of 10% each.
 */
const boxes = [
  { from: 0, width: '25%' },
  { from: 3, width: '20%' },
  { from: 5, width: '35%' },
] as const;

type Props = {
  defaultValue?: string;
  onChange: (ssn: string) => void;
  error?: string;
  editable?: boolean;
};

/** A social security number that is known, and can be changed group by group. */
export function SsnInput({ defaultValue = '', onChange, error, editable }: Props) {
  // Expects bare digits: 123456789 gives 123 and 45 for the first two boxes, while dashes in the
  // value would shift the later groups.
  const [first] = useState(() =>
    boxes.map(({ from }, index) => defaultValue.slice(from, from + SSN_GROUPS[index]!)),
  );
  const { latest, focus, inputProps } = useSSNBoxes(first, onChange);
  const onKey = (index: number, key: string) => {
    // Steps back only from a box that is already empty. The key is reported before the text
    // changes, so deleting the last digit stays in the box, and the next Backspace moves on.
    if (key === 'Backspace' && !latest.current[index] && index > 0) focus(index - 1);
  };
  // The error is inside the sensitive view as well. For the first box the divider comes out as
  // false, which React does not draw.
  return (
    <sessionRecorder.SensitiveView>
      <View style={styles.row}>
        {boxes.map(({ from, width }, index) => [
          index > 0 && <SsnDivider key={`dash-${from}`} />,
          <TextInput
            key={from}
            {...inputProps(index)}
            accessibilityLabel={`Social security number, part ${index + 1} of ${boxes.length}`}
            secureTextEntry
            textContentType="password"
            autoComplete="off"
            editable={editable}
            onKeyPress={({ nativeEvent }) => onKey(index, nativeEvent.key)}
            style={[styles.box, { width }, Boolean(error) && styles.wrong, noBrowserOutline]}
          />,
        ])}
      </View>
      {Boolean(error) && (
        <Text size={TextSize.FOOTNOTE} color={rebrandColors.textCritical} style={styles.error}>
          {error}
        </Text>
      )}
    </sessionRecorder.SensitiveView>
  );
}

const SsnDivider = () => (
  <View style={styles.divider}>
    <View style={styles.dash} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: {
    height: 56,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.border,
    textAlign: 'center',
    fontFamily: getFontFamily(TextWeight.REGULAR),
    fontSize: TextSize.BODY,
    color: rebrandColors.black,
  },
  wrong: { borderColor: rebrandColors.reallyRed },
  divider: { width: '10%', alignItems: 'center', justifyContent: 'center' },
  dash: { width: 10, height: 1, backgroundColor: rebrandColors.grey },
  error: { marginTop: Spacing.XXS },
});
