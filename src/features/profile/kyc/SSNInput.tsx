/*
 * Takes a social security number in one masked box for each group of digits and hands the joined
 * digits to the caller. `useSSNBoxes` holds the values and the focus; this component decides when
 * the caller is told, lets Backspace step into the previous box, and shows either the error or the
 * safety message below the row.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { useOnFocus } from '@/navigation/navigationHooks';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { getFontFamily, Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { SSN_GROUPS, SSN_TOTAL_LENGTH } from './socialSecurityNumber';
import { useSSNBoxes } from './useSSNBoxes';

const EMPTY = SSN_GROUPS.map(() => '');
const LABEL = 'SSN';

type Props = {
  /** Takes all digits: once there are nine, or with `updateOnChangeText` after each change. */
  onComplete: (ssn: string) => void;
  /**
   * Called whenever one of the boxes gets the focus, so also on the way from one box to the next.
   */
  onFocus?: () => void;
  inputStyle?: StyleProp<ViewStyle>;
  showLabel?: boolean;
  updateOnChangeText?: boolean;
  /** Hidden while the user is in one of the boxes. */
  inputFieldError?: string;
  safetyMessage?: string;
};

/** A social security number that the app doesn't know. Whoever comes back to its page types it anew. */
export function SSNInput({
  onComplete,
  onFocus,
  inputStyle,
  showLabel,
  updateOnChangeText,
  inputFieldError,
  safetyMessage,
}: Props) {
  // Without `updateOnChangeText`, deleting a digit from a full number tells the caller nothing,
  // since eight digits don't pass the test.
  const tell = (ssn: string) => {
    if (updateOnChangeText || ssn.length === SSN_TOTAL_LENGTH) onComplete(ssn);
  };
  const { latest, fill, focus, inputProps } = useSSNBoxes(EMPTY, tell);
  const [isFocused, setIsFocused] = useState(false);
  useOnFocus(() => fill(EMPTY));

  const onKey = (index: number, key: string) => {
    // Steps back only from a box that is already empty and has another before it. In a filled box,
    // Backspace deletes a digit as usual.
    if (key !== 'Backspace' || latest.current[index] || index === 0) return;
    // Empties the whole previous group, not just its last digit. With "123", "45" and an empty
    // third box, Backspace in the third leaves "123" and two empty boxes.
    fill(latest.current.map((value, position) => (position === index - 1 ? '' : value)));
    // Has to come after `fill`, because it reads `latest` again and should pass on the digits
    // without the cleared group: "123" in the example above, and only with `updateOnChangeText`.
    tell(latest.current.join(''));
    focus(index - 1);
  };

  // This one value picks the colours, the border and the message. While a box has the focus it is
  // false, so the safety message, if there is one, takes the error's place.
  const error = !isFocused && inputFieldError;
  // The lengths of the groups serve as React keys, so no two groups may be equally long.
  return (
    <sessionRecorder.SensitiveView>
      {showLabel && (
        <Text
          size={TextSize.FOOTNOTE}
          color={error ? rebrandColors.textCritical : undefined}
          style={styles.label}
        >
          {LABEL}
        </Text>
      )}
      <View style={[styles.row, inputStyle]}>
        {SSN_GROUPS.map((length, index) => [
          index > 0 && (
            <Text key={`dash-${length}`} color={rebrandColors.grey}>
              -
            </Text>
          ),
          <TextInput
            key={length}
            {...inputProps(index)}
            accessibilityLabel={`Social security number, part ${index + 1} of ${SSN_GROUPS.length}`}
            secureTextEntry
            autoComplete="off"
            keyboardType="number-pad"
            returnKeyType="done"
            onKeyPress={({ nativeEvent }) => onKey(index, nativeEvent.key)}
            onFocus={() => {
              setIsFocused(true);
              onFocus?.();
            }}
            onBlur={() => setIsFocused(false)}
            style={[styles.box, { flex: length }, Boolean(error) && styles.wrong, noBrowserOutline]}
          />,
        ])}
      </View>
      {(error || safetyMessage) && (
        <Text
          hasRichText
          centered
          size={TextSize.FOOTNOTE}
          lineHeight={16}
          color={error ? rebrandColors.textCritical : colorRoles.content.secondary}
          style={styles.message}
        >
          {error || safetyMessage}
        </Text>
      )}
    </sessionRecorder.SensitiveView>
  );
}

/**
 * `minWidth: 0` lets the boxes get narrower than a browser's default for inputs, so that `flex`
 * can share out the row by the number of digits.
 */
const styles = StyleSheet.create({
  label: { marginBottom: Spacing.XXXS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  box: {
    minWidth: 0,
    height: 56,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.border,
    textAlign: 'center',
    fontFamily: getFontFamily(TextWeight.REGULAR),
    fontSize: TextSize.BODY,
    color: rebrandColors.black,
    backgroundColor: rebrandColors.white,
  },
  wrong: { borderColor: rebrandColors.reallyRed },
  message: { marginTop: Spacing.XS },
});
