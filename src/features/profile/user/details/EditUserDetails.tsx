/*
 * Draws the form in which users change their own details. The hook useUserDetailsForm holds the
 * state: the fields show its details, which are the stored data under the typed changes, and edits
 * go back through set or setAddress until submit sends the whole. Locks from the identity check
 * are read off the stored data, complaints about single fields off errors. The cell number is the
 * exception: it is shown here but changed on another screen, to which CellNumber leads.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { setVerificationStatus } from '@/features/profile/verification/verificationSlice';
import { VerificationStatus, VerificationType } from '@/features/profile/verification/verificationStatus';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { useOnWebviewLinkPress } from '@/notices/useOnWebviewLinkPress';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectToday } from '@/state/shared/selectors';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DateInputField } from '@/ui/fields/DateInputField';
import { InputField } from '@/ui/fields/InputField';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Text, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { readDate } from '@/utils/dates';
import { maskUSPhoneNumber } from '@/utils/text';
import { profileCopy as copy } from '../profile/profileCopy';
import type { UserData } from '../userData';
import { selectIsUSUser } from '../userSlice';
import { toErrorText } from './fieldErrors';
import { SsnInput } from './SsnInput';
import { useUserDetailsForm } from './useUserDetailsForm';

/**
 * The fields that drawField can draw: their names serve at once as keys of the details, of the
 * locks and of the backend's errors.
 */
type TextField = 'chosenName' | 'firstName' | 'lastName' | 'email';
type FieldLook = Pick<
  ComponentProps<typeof InputField>,
  'label' | 'autoCapitalize' | 'textContentType' | 'keyboardType' | 'autoComplete'
>;

/**
 * The default for capitals is spread first, so that a field with a setting of its own would win
 * over it. The cast brings back the narrow types, which the literals lose on their way through
 * map.
 */
const names: (FieldLook & { field: TextField })[] = [
  { field: 'chosenName', label: copy.CHOSEN_NAME, textContentType: 'givenName' },
  { field: 'firstName', label: copy.FIRST_NAME, textContentType: 'givenName' },
  { field: 'lastName', label: copy.LAST_NAME, textContentType: 'familyName' },
].map(field => ({ autoCapitalize: 'words', ...field }) as FieldLook & { field: TextField });

/**
 * Kept out of the list of names because it stands under another title and must not be capitalised.
 * The const assertion keeps 'email' a literal, as drawField demands.
 */
const email = {
  field: 'email',
  label: copy.EMAIL,
  keyboardType: 'email-address',
  textContentType: 'emailAddress',
  autoCapitalize: 'none',
} as const;

/** Each with the name by which the backend complains about it. */
const addressFields = [
  { part: 'line1', serverName: 'line1', label: copy.ADDRESS_LINE_1, textContentType: 'streetAddressLine1' },
  { part: 'line2', serverName: 'line2', label: copy.ADDRESS_LINE_2, textContentType: 'streetAddressLine2' },
  { part: 'city', serverName: 'city', label: copy.CITY, textContentType: 'addressCity' },
  { part: 'state', serverName: 'usState', label: copy.STATE, textContentType: 'addressState' },
  { part: 'zip', serverName: 'postcode', label: copy.ZIP, textContentType: 'postalCode' },
] as const;

export function EditUserDetails() {
  const { stored, details, errors, isUpdating, updates, set, setAddress, submit } = useUserDetailsForm();
  const openPage = useOnWebviewLinkPress();
  // Until the store knows a day, the date picker falls back on the clock of the device for its
  // upper limit.
  const today = useAppSelector(selectToday);

  // Takes the first error, in the order of the errors, that bears one of the names. The order of
  // the names given does not matter: they are spellings under which the same field may be refused.
  // Without a match it gives undefined, and the field shows no error.
  const errorOf = (...names: string[]) => {
    const error = errors.find(({ fieldName }) => names.includes(fieldName));
    return error && toErrorText(error);
  };
  /** What the identity check says of a field, which then is not the user's to change here. */
  const lockOf = (field: keyof UserData) => stored.kycValidationMessages?.[field];
  // Called as a function and not used as a component: a component declared in here would be a new
  // type on every render, and the input would be mounted afresh and lose its focus with each
  // letter. A lock comes before an error of the backend, and its text both explains and disables
  // the field.
  const drawField = ({ field, ...look }: FieldLook & { field: TextField }) => (
    <InputField
      key={field}
      {...look}
      value={details[field] ?? ''}
      onChangeText={text => set({ [field]: text })}
      errorMessage={lockOf(field) ?? errorOf(field)}
      editable={!lockOf(field)}
      isDisabled={Boolean(lockOf(field))}
    />
  );

  // The date goes into the changes as a local calendar day, such as 'Fri Apr 12 1991', so no time
  // zone can shift it; readDate therefore has to read that form as well as the stored one.
  // SsnInput reads its default only when it mounts, so its key changes with the stored number and
  // with every update taken. Errors block the update button until an edit to some field clears
  // them, even an error on the cell number, which cannot be typed over here.
  return (
    <View style={styles.form}>
      {names.map(drawField)}
      <DateInputField
        key={stored.dateOfBirth}
        label={copy.DOB}
        display="spinner"
        preserveValueOnCancel
        date={details.dateOfBirth ? readDate(details.dateOfBirth) : undefined}
        maximumDate={today ? readDate(today) : new Date()}
        onConfirm={date => set({ dateOfBirth: date.toDateString() })}
        errorMessage={lockOf('dateOfBirth') ?? errorOf('dateOfBirth')}
        isDisabled={Boolean(lockOf('dateOfBirth'))}
      />
      <SectionTitle>{copy.CONTACT_DETAILS}</SectionTitle>
      {drawField(email)}
      <CellNumber number={details.bestPhoneNumber} error={errorOf('phoneNumber', 'phone')} />
      {addressFields.map(({ part, serverName, ...look }) => (
        <InputField
          key={part}
          {...look}
          autoCapitalize="words"
          value={details.address[part]}
          onChangeText={text => setAddress({ [part]: text })}
          errorMessage={errorOf('address', serverName, `address.${serverName}`)}
        />
      ))}
      <SectionTitle>{copy.SSN}</SectionTitle>
      <SsnInput
        key={`${stored.ssn}-${updates}`}
        defaultValue={details.ssn}
        onChange={ssn => set({ ssn })}
        error={errorOf('ssn')}
      />
      <View style={styles.buttons}>
        <Button
          label={copy.UPDATE_DETAILS}
          isLoading={isUpdating}
          disabled={errors.length > 0}
          onPress={submit}
        />
        <Button
          label={copy.REQUEST_YOU_DATA}
          style={styles.outlined}
          textStyle={styles.outlinedText}
          onPress={openPage(externalLinks(externalURL.REQUEST_YOUR_DATA))}
        />
        <SecondaryButton
          label={copy.DELETE_ACCOUNT}
          onPress={openPage(externalLinks(externalURL.DELETE_ACCOUNT))}
        />
      </View>
    </View>
  );
}

/**
 * Takes one string only, as it is meant for the headings between groups of fields.
 */
const SectionTitle = ({ children }: { children: string }) => (
  <Text weight={TextWeight.BOLD} size={22} style={styles.section}>
    {children}
  </Text>
);

/** Changes only by a code that is sent to the new one. */
function CellNumber({ number, error }: { number: string; error?: string }) {
  const dispatch = useAppDispatch();
  // Only numbers of US users are put into the US pattern, as in (202) 555-0101; others appear as
  // they are stored.
  const isUSUser = useAppSelector(selectIsUSUser);
  const { navigate } = useStackNavigation();
  const change = () => {
    const type = VerificationType.PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION;
    // Goes back to unverified before the navigation, so that the next screen does not start from
    // the outcome of an earlier check.
    dispatch(setVerificationStatus({ type, status: VerificationStatus.UNVERIFIED }));
    // On success the user is brought back to this form. The shared sideways options are spread
    // first, so the parameters written here win over them.
    navigate(Routes.VerifyPhoneNumberScreen, {
      ...sideways,
      onSuccessGoToRoute: Routes.EditUserScreen,
      isChangingNumber: true,
    });
  };
  // The field and its padlock let touches through, as neither does anything. The button to change
  // the number stands outside that view, or it would be dead too.
  return (
    <View>
      <View pointerEvents="none">
        <InputField
          isDisabled
          editable={false}
          label={copy.PHONE_NUMBER}
          value={isUSUser ? maskUSPhoneNumber(number) : number}
          errorMessage={error}
        />
        <View style={styles.lock}>
          <LineIcon
            name={LineIconName.PADLOCK_LOCKED}
            margin={LineIconMargin.NONE}
            color={colorRoles.content.tertiary}
          />
        </View>
      </View>
      <Touchable accessibilityRole="button" reach={12} style={styles.change} onPress={change}>
        <Text weight={TextWeight.MEDIUM} color={rebrandColors.blue}>
          {copy.CHANGE}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The lock is stretched from top to bottom of the field's view and centres its icon in it,
 * whatever the height, which grows when an error is shown.
 */
const styles = StyleSheet.create({
  form: { gap: Spacing.S },
  section: { marginTop: Spacing.S, marginBottom: Spacing.XXS },
  lock: { position: 'absolute', right: Spacing.S, top: 0, bottom: 0, justifyContent: 'center' },
  change: { alignSelf: 'flex-end', marginTop: Spacing.XXS },
  buttons: { gap: Spacing.S, marginTop: Spacing.S },
  outlined: { backgroundColor: rebrandColors.white, borderWidth: 2, borderColor: rebrandColors.blue },
  outlinedText: { color: rebrandColors.blue },
});
