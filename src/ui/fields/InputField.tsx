/*
 * Puts a native text input into the common frame. The text belongs to the native input or the
 * caller; the state here is the focus, whether the field was ever secret, and the last change,
 * from which a paste is told. Frame props are picked out by name and the rest goes to the
 * TextInput. Callers reach the input through the handle in ref or directly through setRef.
 */
import { memo, type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  StyleSheet,
  Text,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  useWindowDimensions,
  View,
} from 'react-native';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useNewest } from '@/utils/hooks';
import { BaseInputField, type BaseInputFieldProps } from './BaseInputField';
import {
  styles as fieldStyles,
  fittingPlaceholder,
  noBrowserOutline,
  PLACEHOLDER_TEXT_COLOR,
} from './fieldStyles';

type NativeProps = Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'blurOnSubmit'
  | 'clearTextOnFocus'
  | 'defaultValue'
  | 'editable'
  | 'importantForAutofill'
  | 'keyboardType'
  | 'maxLength'
  | 'onChangeText'
  | 'onKeyPress'
  | 'placeholder'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'testID'
  | 'textContentType'
  | 'value'
>;

/** What iOS calls a field's content, in the words of Android and browsers. */
const autoCompletes: Partial<
  Record<NonNullable<TextInputProps['textContentType']>, TextInputProps['autoComplete']>
> = {
  givenName: 'given-name',
  familyName: 'family-name',
  emailAddress: 'email',
  telephoneNumber: 'tel',
  streetAddressLine1: 'address-line1',
  streetAddressLine2: 'address-line2',
  postalCode: 'postal-code',
};

/**
 * handlePress focuses the input as a tap on the frame does; handleClear empties it and tells the
 * caller.
 */
type InputFieldHandle = { handlePress: () => void; handleClear: () => void };

type Props = NativeProps &
  Omit<BaseInputFieldProps, 'children' | 'holdsInput' | 'isFocused' | 'onPress' | 'testID'> & {
    /** Stands before the text, such as a currency symbol. */
    prefix?: string;
    /** Called with the whole text when more than one character arrived at once. */
    onPasted?: (text: string) => void;
    onFocus?: () => void;
    onBlur?: () => void;
    /** The keyboard's return key. */
    onSubmit?: () => void;
    /** Receives the native text input, to move the focus from field to field. */
    setRef?: (input: TextInput | null) => void;
    /** Milliseconds until the field takes the focus by itself. */
    autoFocus?: number;
    ref?: Ref<InputFieldHandle>;
  };

export const InputField = memo(function InputField({
  ref,
  prefix,
  onPasted,
  onFocus,
  onBlur,
  onSubmit,
  setRef,
  autoFocus,
  label,
  labelStyle,
  errorMessage,
  isDisabled,
  onSecondaryActionPress,
  secondaryActionButtonText,
  includeBottomSpacing,
  wrapperStyle,
  containerStyle,
  inputStyle,
  ...native
}: Props) {
  const input = useRef<TextInput | null>(null);
  const [isFocused, setIsFocused] = useState(false);
  // The width is divided by the user's text scale before a placeholder is fitted: 390 at a scale
  // of 1.3 counts as 300.
  const { width, fontScale } = useWindowDimensions();
  // The length starts from defaultValue, so that typing one letter after a given text of 4
  // compares 5 with 4 and isn't taken for a paste.
  const lastChange = useRef({ count: 0, length: native.defaultValue?.length ?? 0 });
  const handlePress = () => input.current?.focus();
  // Only the setRef of the first render is used. That lets attach stay the same function; a new
  // one on each render would make React call it with null and then with the input again.
  const firstSetRef = useRef(setRef);
  const attach = useCallback((instance: TextInput | null) => {
    input.current = instance;
    firstSetRef.current?.(instance);
  }, []);
  // Once secret, always hidden from recordings: also while the user looks at the typed password.
  const [isSecret, setIsSecret] = useState(Boolean(native.secureTextEntry));
  // Set while rendering, so React renders again before anything is shown unprotected. It doesn't
  // go back to false: that would change the tree around the input, and React would mount a new
  // one.
  if (native.secureTextEntry && !isSecret) setIsSecret(true);

  useDelayedFocus(autoFocus, handlePress);
  useImperativeHandle(ref, () => ({
    handlePress,
    handleClear: () => {
      input.current?.clear();
      native.onChangeText?.('');
      // Without this, 5 characters pasted after clearing 8 would be measured against the old
      // length and missed.
      lastChange.current.length = 0;
    },
  }));

  // A paste is a change that directly follows the last one seen and adds two or more characters.
  // From "ab" to "abc" is 3 against a limit of 3, so typing; to "abcd" is 4, so onPasted gets
  // "abcd". If the count has jumped, changes were missed and the growth proves nothing. Pasting
  // over a selection goes unreported when the text grows by less than two.
  const detectPaste = ({ nativeEvent: { eventCount, text } }: TextInputChangeEvent) => {
    const last = lastChange.current;
    const count = eventCount ?? last.count + 1; // browsers don't count
    lastChange.current = { count, length: text.length };
    if (count === last.count + 1 && text.length > last.length + 1) onPasted?.(text);
  };

  // The order of the props matters. Those above the spread are defaults that a caller can replace,
  // such as an autoComplete derived from textContentType; those below it hold whatever the caller
  // passes.
  const textInput = (
    <TextInput
      autoCapitalize="none"
      returnKeyType="next"
      textContentType="none"
      autoComplete={autoCompletes[native.textContentType ?? 'none']}
      {...native}
      ref={attach}
      aria-label={label}
      accessibilityHint={errorMessage || undefined}
      {...{ 'aria-invalid': Boolean(errorMessage) }}
      style={[
        fieldStyles.input,
        styles.input,
        native.value === '' && fittingPlaceholder(native.placeholder, width / fontScale),
        noBrowserOutline,
        isDisabled && fieldStyles.disabledInput,
      ]}
      placeholderTextColor={PLACEHOLDER_TEXT_COLOR}
      onChange={detectPaste}
      onFocus={() => {
        setIsFocused(true);
        onFocus?.();
      }}
      onBlur={() => {
        setIsFocused(false);
        onBlur?.();
      }}
      onSubmitEditing={onSubmit}
    />
  );

  // With holdsInput the TextInput is the only stop for the keyboard, while onPress still lets a
  // tap beside the text focus it.
  return (
    <BaseInputField
      {...{ label, labelStyle, errorMessage, isDisabled, containerStyle, inputStyle }}
      {...{ onSecondaryActionPress, secondaryActionButtonText, includeBottomSpacing }}
      wrapperStyle={[wrapperStyle, containerStyle]}
      isFocused={isFocused}
      onPress={handlePress}
      holdsInput
    >
      <View style={fieldStyles.wrapper}>
        {prefix !== undefined && <Text style={[fieldStyles.input, styles.prefix]}>{prefix}</Text>}
        <View style={styles.grow}>
          {isSecret ? <sessionRecorder.SensitiveView>{textInput}</sessionRecorder.SensitiveView> : textInput}
        </View>
      </View>
    </BaseInputField>
  );
});

/** Focuses after so many milliseconds: at first, and when the delay is first given later. */
function useDelayedFocus(delay: number | undefined, focus: () => void) {
  const newest = useNewest({ delay, focus });
  // A delay of 0 counts as none, so the field doesn't focus itself then. The effect follows this
  // flag and not the number: going from undefined to 300 starts the timer, going from 300 to 500
  // doesn't start it again.
  const isWanted = Boolean(delay);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => newest.current.focus(), newest.current.delay);
    return () => clearTimeout(timer);
  }, [isWanted]);
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  input: { textAlignVertical: 'center' },
  prefix: { marginTop: -1 },
});
