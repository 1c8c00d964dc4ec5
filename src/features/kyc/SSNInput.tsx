/*
 * Takes a social security number in three boxes and hands it on as one string of digits. Typing
 * goes through onType, which cleans the text and spreads it over the boxes, and Backspace in an
 * empty box through onKey. Both end in change, which stores the new value and may call onComplete.
 * The digits live twice: in a ref that handlers read and write at once, and in state that draws
 * the boxes. Nothing is kept between visits to the page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { getFontFamily, Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/**
 * The digits of each box. The lengths also serve as React keys and as flex widths of the boxes, so
 * they have to differ from each other.
 */
const groups = [3, 2, 4];
export const SSN_TOTAL_LENGTH = groups.reduce((total, length) => total + length, 0);
const LABEL = 'SSN';

type Props = {
  /** Takes all digits: once there are nine, or with `updateOnChangeText` after each change. */
  onComplete: (ssn: string) => void;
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
  const [values, showValues] = useState(['', '', '']);
  // Several digits can be typed between two draws: each must find those before it.
  const latest = useRef(values);
  const inputs = useRef<(TextInput | null)[]>([]);
  const [isFocused, setIsFocused] = useState(false);
  // The ref comes first and is the one to build on: `values` stays that of the last draw until
  // React draws again.
  const store = (next: string[]) => {
    latest.current = next;
    showValues(next);
  };
  // Runs each time the page gains focus, not just on mount, since a page can stay mounted beneath
  // another one in the navigator.
  useFocusEffect(
    useCallback(() => {
      latest.current = ['', '', ''];
      showValues(latest.current);
    }, []),
  );

  // Puts one box's value in place, then joins all three. The joined string doesn't tell which box
  // a digit is in: with '12' and '45' in the first two it is '1245'. Nine digits can only mean
  // that all boxes are full, as onType cuts each value to its box.
  const change = (index: number, value: string) => {
    store(latest.current.map((current, position) => (position === index ? value : current)));
    const ssn = latest.current.join('');
    if (updateOnChangeText || ssn.length === SSN_TOTAL_LENGTH) onComplete(ssn);
  };
  const onType = (index: number, text: string) => {
    // What the box held tells typing at the end from typing elsewhere. With '123' in the first
    // box, '1234' starts with it, so the 4 moves on to the second box. '9123' doesn't, so it is
    // cut to '912' and the second box stays as it was.
    const before = latest.current[index]!;
    let rest = text.replace(/\D/g, '');
    // One digit more, and not at the end: nobody would see it push another into the next box.
    if (rest.length === groups[index]! + 1 && !rest.startsWith(before)) rest = rest.slice(0, -1);
    // A pasted number fills the boxes after this one, too.
    for (let at = index; at === index || (rest && at < groups.length); at++) {
      // '123456789' pasted into the first box gives '123', '45' and '6789', with a call of change
      // for each. The loop's first round runs even with no digits left, or a box could not be
      // emptied. After the last box there is no input to focus, hence the `?.`.
      const length = groups[at]!;
      change(at, rest.slice(0, length));
      if (rest.length >= length) inputs.current[at + 1]?.focus();
      rest = rest.slice(length);
    }
  };
  // A Backspace in an empty box changes no text, so onChangeText can't report it. It empties the
  // whole box before, not just its last digit, and moves there. In a box with digits the input
  // deletes by itself.
  const onKey = (index: number, key: string) => {
    if (key !== 'Backspace' || latest.current[index] || index === 0) return;
    change(index - 1, '');
    inputs.current[index - 1]?.focus();
  };

  const error = !isFocused && inputFieldError;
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
        {groups.map((length, index) => [
          index > 0 && (
            <Text key={`dash-${length}`} color={rebrandColors.grey}>
              -
            </Text>
          ),
          <TextInput
            key={length}
            ref={input => {
              inputs.current[index] = input;
            }}
            accessibilityLabel={`Social security number, part ${index + 1} of ${groups.length}`}
            secureTextEntry
            autoComplete="off"
            keyboardType="number-pad"
            returnKeyType="done"
            value={values[index]}
            onChangeText={text => onType(index, text)}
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
