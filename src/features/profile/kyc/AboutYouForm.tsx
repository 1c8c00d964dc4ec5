/*
 * Draws the fields for the name, date of birth, email and phone number, and passes each edit to
 * `onChange` as a field name and a string. It keeps no copy of what is typed, so an edit shows
 * only once the caller has put it back into `userData`. Complaints are looked up by field name,
 * and refs let the keyboard's return key move the focus on.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { interactionsApi } from '@/analytics/interactionsApi';
import { DateInputField } from '@/ui/fields/DateInputField';
import { InputField } from '@/ui/fields/InputField';
import { readDate } from '@/utils/dates';
import { maskUSPhoneNumber, typedUSPhoneNumber } from '@/utils/text';
import { getFieldError } from '../user/details/fieldErrors';
import type { FieldError } from '../user/userDetailsUpdate';
import type { AboutYou } from './aboutYou';

const copy = {
  FIRST_NAME: 'First name',
  FIRST_NAME_PLACEHOLDER: 'Your full first name',
  LAST_NAME: 'Last name',
  LAST_NAME_PLACEHOLDER: 'Hint: not your first name',
  DOB: 'Date of birth',
  DOB_PLACEHOLDER: 'Select',
  EMAIL: 'Email',
  EMAIL_PLACEHOLDER: 'me@example.com',
  CELL_NUMBER: 'Cell number',
  CELL_NUMBER_PLACEHOLDER: '(123) 456 - 7890',
};
const FIRST_FOCUS = 100;

type Props = {
  userData: AboutYou;
  /**
   * The date of birth goes out as `toDateString()` writes it, such as "Mon Dec 10 1990", and comes
   * back through `readDate`. A caller that needs another format has to convert it.
   */
  onChange: (fieldName: keyof AboutYou, value: string) => void;
  /**
   * The phone field looks for its complaint under two names, `phoneNumber` and `phone`; the other
   * fields know just one.
   */
  errors: readonly FieldError[];
  /**
   * Without the phone field, email is the last one: its return key says "done", and submitting it
   * moves no focus because `phone` stays null.
   */
  hidePhoneNumber?: boolean;
};

/** What every product asks of a person. The values are the caller's. */
export function AboutYouForm({ userData, onChange, errors, hidePhoneNumber }: Props) {
  const lastName = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);
  // Settled at the first render. Computed anew each time, it would switch `autoFocus` off at the
  // first letter typed, and on again when the name is cleared.
  const [isNameMissing] = useState(!userData.firstName);
  // Returns the handler rather than logging at once, so each field can name its event while
  // rendering and log it upon focus.
  const logFocus = (event: string) => () => interactionsApi.logInteraction(event, {});
  // Shared by both name fields. `as const` keeps "words" a literal type instead of a plain string.
  const name = { includeBottomSpacing: true, autoCapitalize: 'words', autoCorrect: false } as const;

  return (
    <>
      <InputField
        {...name}
        label={copy.FIRST_NAME}
        placeholder={copy.FIRST_NAME_PLACEHOLDER}
        textContentType="givenName"
        autoFocus={isNameMissing ? FIRST_FOCUS : undefined}
        returnKeyType="next"
        onSubmit={() => lastName.current?.focus()}
        onFocus={logFocus('first_name_focus')}
        value={userData.firstName}
        onChangeText={text => onChange('firstName', text)}
        errorMessage={getFieldError(errors, 'firstName')}
      />
      <InputField
        {...name}
        setRef={input => {
          lastName.current = input;
        }}
        label={copy.LAST_NAME}
        placeholder={copy.LAST_NAME_PLACEHOLDER}
        textContentType="familyName"
        onFocus={logFocus('last_name_focus')}
        value={userData.lastName}
        onChangeText={text => onChange('lastName', text)}
        errorMessage={getFieldError(errors, 'lastName')}
      />
      <DateInputField
        includeBottomSpacing
        preserveValueOnCancel
        label={copy.DOB}
        placeholder={copy.DOB_PLACEHOLDER}
        display="spinner"
        date={userData.dateOfBirth ? readDate(userData.dateOfBirth) : undefined}
        onConfirm={date => onChange('dateOfBirth', date.toDateString())}
        errorMessage={getFieldError(errors, 'dateOfBirth')}
      />
      <InputField
        includeBottomSpacing
        label={copy.EMAIL}
        placeholder={copy.EMAIL_PLACEHOLDER}
        returnKeyType={hidePhoneNumber ? 'done' : 'next'}
        onSubmit={() => phone.current?.focus()}
        onFocus={logFocus('email_focus')}
        value={userData.email}
        onChangeText={text => onChange('email', text)}
        errorMessage={getFieldError(errors, 'email')}
      />
      {!hidePhoneNumber && (
        <InputField
          includeBottomSpacing
          setRef={input => {
            phone.current = input;
          }}
          label={copy.CELL_NUMBER}
          placeholder={copy.CELL_NUMBER_PLACEHOLDER}
          textContentType="telephoneNumber"
          keyboardType="number-pad"
          returnKeyType="done"
          onFocus={logFocus('cell_focus')}
          value={maskUSPhoneNumber(userData.phoneNumber)}
          onChangeText={text => onChange('phoneNumber', typedUSPhoneNumber(text, userData.phoneNumber))}
          errorMessage={getFieldError(errors, 'phoneNumber', 'phone')}
        />
      )}
    </>
  );
}
