/*
 * Lays out the sign-up form's fields and passes what happens in them to the form object it is
 * given. Values and errors live in that object; here there are only refs, for moving the focus and
 * for remembering a newly picked date. Text fields write on each change and validate on blur,
 * while the date and the picker validate as soon as a value is chosen. Submitting a field leads to
 * the next one if that is still empty.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { DateInputField } from '@/ui/fields/DateInputField';
import { InputField } from '@/ui/fields/InputField';
import { PickerField } from '@/ui/fields/PickerField';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import {
  REBRANDED_INPUT_STRINGS as fieldCopy,
  INPUT_STRINGS,
  SIGN_UP_STRINGS,
} from '../copy/registrationCopy';
import { toDateOfBirthText } from '../registrationSchema';
import type { useAttributionOptions, useSignUpForm } from './useSignUpForm';

// The picker stops at the end of the year in which one comes of age; the form knows the exact day.
const latestDateOfBirth = new Date(new Date().getFullYear() - 18, 11, 31);

/**
 * Both objects are typed by what their hooks return, so a change to either hook shows up here as a
 * type error instead of being copied by hand.
 */
type Props = {
  form: ReturnType<typeof useSignUpForm>;
  attributions: ReturnType<typeof useAttributionOptions>;
  /** Of the whole form. */
  error?: string;
  /** The address is the one that the user has proved to be theirs. */
  isEmailGiven: boolean;
};

export function SignUpFields({ form, attributions, error, isEmailGiven }: Props) {
  // The names are given as default values and keep whatever is typed. The e-mail is controlled,
  // because its text is trimmed and the trimmed form must show in the field. The first name also
  // displays the message for the whole form, but only when it has none of its own.
  const { details, errors, set, validate } = form;
  // Either of the last two flags locks the picker: being invited, or the options being missing.
  const { options, isInvited, isMissing } = attributions;
  // These refs serve the chain of focus. Each step looks at the next field alone: with a last name
  // already filled in, submitting the first name moves nowhere, even if the e-mail is empty.
  const lastName = useRef<TextInput>(null);
  const email = useRef<TextInput>(null);
  const dateOfBirth = useRef<{ focus: () => void }>(null);
  const attribution = useRef<{ focus: () => void }>(null);
  // Tells a confirmed date from a cancelled one, which onHide cannot do by itself. Nothing drawn
  // depends on it, so it needs no render.
  const hasNewDate = useRef(false);
  // Without `as const` both values would widen to plain strings and no longer fit the props, which
  // accept certain words only.
  const name = { autoCapitalize: 'words', returnKeyType: 'next' } as const;
  return (
    <View style={styles.fields}>
      <InputField
        {...name}
        label={fieldCopy.FIRST_NAME_LABEL}
        placeholder={fieldCopy.FIRST_NAME_PLACE_HOLDER}
        textContentType="givenName"
        defaultValue={details.firstName}
        onChangeText={text => set('firstName', text)}
        onBlur={() => validate('firstName')}
        onSubmit={() => details.lastName || lastName.current?.focus()}
        errorMessage={errors.firstName?.message ?? error}
      />
      <InputField
        {...name}
        setRef={input => {
          lastName.current = input;
        }}
        label={fieldCopy.LAST_NAME_LABEL}
        placeholder={fieldCopy.LAST_NAME_PLACEHOLDER}
        textContentType="familyName"
        defaultValue={details.lastName}
        onChangeText={text => set('lastName', text)}
        onBlur={() => validate('lastName')}
        onSubmit={() => details.email || email.current?.focus()}
        errorMessage={errors.lastName?.message}
      />
      <InputField
        setRef={input => {
          email.current = input;
        }}
        label={fieldCopy.EMAIL_LABEL}
        placeholder={fieldCopy.EMAIL_PLACEHOLDER}
        keyboardType="email-address"
        autoComplete="email"
        importantForAutofill="yes"
        textContentType="emailAddress"
        returnKeyType="next"
        editable={!isEmailGiven}
        isDisabled={isEmailGiven}
        value={details.email}
        // Phone keyboards add a blank to what they complete.
        onChangeText={text => set('email', text.trim())}
        onBlur={() => validate('email')}
        onSubmit={() => details.dob || dateOfBirth.current?.focus()}
        errorMessage={errors.email?.message}
      />
      <View>
        <DateInputField
          ref={dateOfBirth}
          testID={TestIds.REGISTER_DOB_INPUT}
          label={fieldCopy.DOB_LABEL}
          placeholder={fieldCopy.DOB_PLACEHOLDER}
          display="spinner"
          maximumDate={latestDateOfBirth}
          preserveValueOnCancel
          date={details.dob ? new Date(details.dob) : undefined}
          onConfirm={date => {
            hasNewDate.current = true;
            // Stored as text, and turned back into a Date for the picker whenever it is drawn. The
            // value is set before it is validated, so that the check concerns the new date.
            set('dob', toDateOfBirthText(date));
            validate('dob');
          }}
          onHide={() => {
            // Validates on cancelling as well, so someone who opens the picker and leaves it empty
            // still learns that a date is needed.
            validate('dob');
            // Moves on only after a newly confirmed date and only if the attribution is still
            // open. Cancelling leaves the focus alone, and so does correcting a date once the
            // attribution has been answered.
            if (hasNewDate.current && !details.attribution) attribution.current?.focus();
            // Cleared each time the picker hides; otherwise a later cancelled opening would count
            // as a new date and move the focus.
            hasNewDate.current = false;
          }}
          errorMessage={errors.dob?.message}
        />
        {!errors.dob && (
          <Text color={rebrandColors.grey} style={styles.hint}>
            {SIGN_UP_STRINGS.AGE_WARNING}
          </Text>
        )}
      </View>
      <PickerField
        ref={attribution}
        testID={TestIds.REGISTER_ATTRIBUTION_INPUT}
        label={fieldCopy.ATTRIBUTIONLABEL}
        items={options}
        value={details.attribution}
        isDisabled={isInvited || isMissing}
        doneText={INPUT_STRINGS.SELECT}
        onValueChange={answer => {
          // Stored first and checked afterwards, as with the date, so that an earlier error about
          // a missing answer can go away at once.
          set('attribution', answer);
          validate('attribution');
        }}
        onDonePress={() => validate('attribution')}
        errorMessage={errors.attribution?.message}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacing.M }, hint: { marginTop: Spacing.XXS } });
