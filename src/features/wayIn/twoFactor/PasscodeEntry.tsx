import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import {
  Platform,
  type ReturnKeyTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { passcodeCopy } from './passcodeCopy';
import { useAutoFocusInputProps } from './useAutoFocusInputProps';

/** How long a refused code is shown before the owner clears the error, in milliseconds. */
export const PASSCODE_STATE_DELAY = 1000;
const REFOCUS_DELAY = 300;

type Props = {
  digits: number;
  /** Called each time a change leaves every cell filled. */
  onComplete?: (code: string) => void;
  onChange?: (code: string) => void;
  isProcessing?: boolean;
  isSuccessful?: boolean;
  hasError?: boolean;
  /** Dots in place of the digits. */
  secureTextEntry?: boolean;
  returnKeyType?: ReturnKeyTypeOptions;
  onFocus?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of each cell. */
  inputStyle?: StyleProp<TextStyle>;
};

const toDigits = (text: string) => text.replace(/\D/g, '');

/** A code, digit by digit. Going back to a cell enters the code again from there. */
export function PasscodeEntry({
  digits,
  onComplete,
  onChange,
  isProcessing = false,
  isSuccessful = false,
  hasError = false,
  secureTextEntry,
  returnKeyType,
  onFocus,
  wrapperStyle,
  inputStyle,
}: Props) {
  const empty = useRef<string[]>(Array(digits).fill(''));
  const { onKeyPress, onValueChange, values, inputRefs, setValues, latest, cameByTyping } =
    useAutoFocusInputProps({
      numberOfInputs: digits,
      initalValues: empty,
      sanitiseValue: toDigits,
      onChange: (code, cells) => {
        if (cells.every(Boolean)) onComplete?.(code);
        onChange?.(code);
      },
    });
  const [focused, setFocused] = useState<number>();
  const isLocked = isProcessing || isSuccessful || hasError;

  const navigation = useContext(NavigationContext);
  // An answered code makes room for the next, also while another page lies over this one. What is only begun stays.
  // biome-ignore lint/correctness/useExhaustiveDependencies: on mount and after each answer only
  useEffect(() => {
    if (isLocked) return;
    if (latest.current.every(Boolean)) setValues(empty.current);
    if (navigation?.isFocused() ?? true) inputRefs.current[latest.current.indexOf('')]?.focus();
  }, [isLocked]);
  // Whoever comes back from a drawer types on. A screen that closes puts the keyboard away, and does so first.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = navigation?.addListener('focus', () => {
      timer = setTimeout(() => inputRefs.current[latest.current.indexOf('')]?.focus(), REFOCUS_DELAY);
    });
    return () => {
      stop?.();
      clearTimeout(timer);
    };
  }, [navigation, inputRefs, latest]);

  const enterFrom = (cell: number) => {
    if (!cameByTyping(cell) && latest.current.slice(cell).some(Boolean)) {
      setValues(latest.current.map((value, index) => (index < cell ? value : '')));
      onChange?.(latest.current.join(''));
    }
    setFocused(cell);
    onFocus?.();
  };

  return (
    <View
      testID={TestIds.PASSCODE_ENTRY}
      aria-busy={isProcessing}
      style={[styles.row, isLocked && styles.locked, isProcessing && styles.processing, wrapperStyle]}
    >
      {values.map((value, cell) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
        <View key={cell}>
          <TextInput
            ref={input => {
              inputRefs.current[cell] = input;
            }}
            testID={`wrap-${cell}`}
            accessibilityLabel={passcodeCopy.DIGIT(cell + 1, digits)}
            value={value}
            // The next digits may arrive before the next cell has the focus, or all of them at once, with blanks.
            maxLength={cell === digits - 1 ? 1 : undefined}
            onChangeText={text => !isLocked && onValueChange(text, cell, 1)}
            onKeyPress={({ nativeEvent }) => !isLocked && onKeyPress(cell, nativeEvent.key)}
            onFocus={() => enterFrom(cell)}
            onBlur={() => setFocused(current => (current === cell ? undefined : current))}
            keyboardType="number-pad"
            returnKeyType={returnKeyType}
            secureTextEntry={secureTextEntry}
            autoComplete="off"
            caretHidden
            style={[
              styles.cell,
              inputStyle,
              cell === focused && !isLocked && styles.focused,
              isSuccessful && styles.successful,
              hasError && styles.wrong,
              noBrowserOutline,
              noBrowserCaret,
            ]}
          />
          {!value && <View style={styles.dot} />}
        </View>
      ))}
    </View>
  );
}

const noBrowserCaret = Platform.select<TextStyle>({ web: { caretColor: 'transparent' } as object });

const DOT = 8;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.XS },
  locked: { pointerEvents: 'none' },
  processing: { opacity: 0.2 },
  cell: {
    width: 60,
    height: 72,
    padding: 0,
    borderRadius: Radii.L,
    textAlign: 'center',
    fontFamily: getHeadingFontFamily(HeaderWeight.BOLD),
    fontSize: 40,
    color: rebrandColors.black,
    borderWidth: 2,
    borderColor: colorRoles.background.base,
    backgroundColor: colorRoles.background.base,
  },
  focused: { borderColor: rebrandColors.blue },
  successful: { color: rebrandColors.positiveGreen },
  wrong: { color: rebrandColors.red },
  dot: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: DOT,
    height: DOT,
    margin: -DOT / 2,
    borderRadius: DOT / 2,
    backgroundColor: rebrandColors.blackTint2,
    pointerEvents: 'none',
  },
});
