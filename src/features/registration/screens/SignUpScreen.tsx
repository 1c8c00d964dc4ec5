/*
 * Shows the sign-up form and starts the sign-up. What is typed goes both into react-hook-form,
 * which checks it, and into the store, from which it is sent; useSignUpForm keeps the two in step.
 * useAttributionOptions supplies the answers to how the user heard of the app, and has to run
 * first because the form needs to know whether there was an invitation. Rules are checked when a
 * field is left and once more for the whole form before the request.
 */
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { type ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { externalLinks, externalURL } from '@/features/notices/externalLinks';
import { openWebviewURL } from '@/features/notices/webview';
import { useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUnauthenticatedEnvironmentVariables } from '@/state/shared/actions';
import { selectSelfReportedAttribution } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DateInputField } from '@/ui/fields/DateInputField';
import { InputField } from '@/ui/fields/InputField';
import { PickerField } from '@/ui/fields/PickerField';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import type { ScrollProps } from '@/ui/templates/KeyboardViews';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useInterval } from '@/utils/hooks';
import { TestIds } from '@/utils/testIds';
import { selectAuthToken } from '../../authentication/authenticationSlice';
import { createAttributionOptions } from '../../notifications/initialLoginRoutes';
import { selectUserReferralName } from '../../user/userSlice';
import {
  REBRANDED_INPUT_STRINGS as fieldCopy,
  INPUT_STRINGS,
  SIGN_UP_STRINGS,
} from '../copy/registrationCopy';
import { toDateOfBirthText, validateSignUp } from '../registrationSchema';
import {
  type SignUpDetails,
  selectRegistrationError,
  selectRegistrationLoading,
  selectSignUpDetails,
  signUp,
  updateSignUpDetails,
} from '../registrationSlice';
import { FormHeading } from './FormHeading';
import { useFormOpening } from './useFormOpening';

const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.SignUpScreen);

// The picker stops at the end of the year in which one comes of age; the form knows the exact day.
const latestDateOfBirth = new Date(new Date().getFullYear() - 18, 11, 31);

/**
 * The value of the attribution that stands for an invitation. It is set for invited users and
 * withheld from the choices of everyone else.
 */
const REFERRAL = 'referral';

/** Collects what the backend needs to open an account. */
export default function SignUpScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectRegistrationLoading);
  const registrationError = useAppSelector(selectRegistrationError);
  const authToken = useAppSelector(selectAuthToken);
  // On the B side the email field is locked and the sign-up request carries the auth token.
  const isBSide = useIsInMultivariateTest(MultivariateTests.BETTER_LOGIN_UX, MultivariateTestBucket.B_SIDE);
  const startFlow = useProfiledDispatchedNavigation(Routes.SignUpScreen);
  const { options, isInvited, isMissing } = useAttributionOptions();
  const { details, errors, set, validate, isValid } = useSignUpForm(isInvited);

  const page = useRef<ScrollView>(null);
  const lastName = useRef<TextInput>(null);
  const email = useRef<TextInput>(null);
  // The date field and the picker are no text inputs, so all that is asked of their refs is focus.
  const dateOfBirth = useRef<{ focus: () => void }>(null);
  const attribution = useRef<{ focus: () => void }>(null);
  // Tells a confirmed date from a dismissed picker. It's a ref because onHide must see the change
  // at once, and nothing on screen depends on it.
  const hasNewDate = useRef(false);

  useFormOpening();
  const showTop = () => page.current?.scrollTo({ y: 0, animated: true });
  useEffect(() => {
    // The message stands by the first field, which a small phone has scrolled away.
    if (registrationError) page.current?.scrollTo({ y: 0, animated: true });
  }, [registrationError]);

  // Checks every field, then starts the flow, logs the tap and sends the request. The typed
  // details aren't passed along, because the store has them.
  const onNext = async () => {
    // Errors may lie above the visible part, so the page scrolls up and nothing is logged or sent.
    if (!(await isValid())) return showTop();
    startFlow();
    logTap('primary_button', {
      isInLoginUXBSide: isBSide,
      headerString: SIGN_UP_STRINGS.HEADER(isBSide),
    });
    dispatch(signUp.request(isBSide ? { authToken } : {}));
  };

  // Keeps the button disabled while a field is empty or an error stands. Only '' counts as empty,
  // so a value of undefined would slip through. With a last name of '' and all else filled in,
  // includes('') is true and the button stays off.
  const isIncomplete = Object.values(details).includes('') || Object.keys(errors).length > 0;
  // Shared by the two name fields. as const keeps the strings literal, as the props expect.
  const name = { autoCapitalize: 'words', returnKeyType: 'next' } as const;

  return (
    <ScreenTemplate
      hasBackButton
      performanceMeasure={{ screenName: Routes.SignUpScreen, interactive: !isLoading }}
      scrollViewProps={{ ref: page } as ScrollProps}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={SIGN_UP_STRINGS.BUTTON}
          onPress={onNext}
          disabled={isIncomplete}
          isLoading={isLoading}
          testID={TestIds.REGISTER_NEXT_BUTTON}
        />
      }
    >
      <FormHeading title={SIGN_UP_STRINGS.HEADER(isBSide)} text={SIGN_UP_STRINGS.TEXT} />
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
          errorMessage={errors.firstName?.message ?? registrationError}
        />
        <InputField
          {...name}
          setRef={input => {
            // The braces keep the arrow function from returning the assigned input; a ref callback
            // that returns something can be mistaken for one with a cleanup.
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
          editable={!isBSide}
          isDisabled={isBSide}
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
              // Noted here for onHide, which reads it to decide whether to move on.
              hasNewDate.current = true;
              // Stored as text like the other fields; the date prop above turns it back into a
              // Date.
              set('dob', toDateOfBirthText(date));
              validate('dob');
            }}
            onHide={() => {
              // The picker has no blur, so closing it counts as leaving the field, even without a
              // choice.
              validate('dob');
              // Goes on to the attribution only after a new date and only if that is still open.
              // Somebody who dismisses the picker isn't pushed ahead.
              if (hasNewDate.current && !details.attribution) attribution.current?.focus();
              // Reset for the next opening, or a later dismissal would count as a new date.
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
            // The value has to be set before the check, which would otherwise judge the previous
            // answer.
            set('attribution', answer);
            validate('attribution');
          }}
          onDonePress={() => validate('attribution')}
          errorMessage={errors.attribution?.message}
        />
      </View>
      <DataExplainedLink />
    </ScreenTemplate>
  );
}

/**
 * The form, whose values the store keeps too: they are sent from there, and are still there when the screen opens again.
 */
function useSignUpForm(isInvited: boolean) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectSignUpDetails);
  // A link without an address leaves none.
  const email = stored.email ?? '';
  // Later entries win: the email replaces a missing one, and an invitation overrides a stored
  // attribution. Spreading false adds nothing. Default values count only when the form is created,
  // so later changes come in through the effects below.
  const { control, formState, setValue, trigger } = useForm<SignUpDetails>({
    defaultValues: { ...stored, email, ...(isInvited && { attribution: REFERRAL }) },
    resolver: validateSignUp,
  });
  // Subscribes to every field, so the screen renders anew with each change. The cast is needed
  // because useWatch types its fields as possibly undefined.
  const details = useWatch({ control }) as SignUpDetails;

  // Brings a value from outside into the form. As an effect event it sees the current details and
  // errors without being a dependency of the effects. Typing changes the stored email as well, but
  // the form already has that value, so the first line ends the round trip. A field is checked
  // again only if it shows an error, which the new value may clear.
  const show = useEffectEvent((field: keyof SignUpDetails, value: string) => {
    if (value === details[field]) return;
    setValue(field, value, { shouldValidate: Boolean(formState.errors[field]) });
  });
  // A link with another address, or an invitation, may come while the form is open.
  useEffect(() => show('email', email), [email]);
  // Writes to the store as well as the form, because the request takes the attribution from there.
  // The email's effect needs no such step: its value comes from the store.
  useEffect(() => {
    if (!isInvited) return;
    dispatch(updateSignUpDetails({ attribution: REFERRAL }));
    show('attribution', REFERRAL);
  }, [isInvited, dispatch]);

  return {
    details,
    errors: formState.errors,
    /** Without a look at the rules: nobody is corrected while typing. */
    set(field: keyof SignUpDetails, value: string) {
      // Both writes are needed: the store's copy is sent and outlives the screen, the form's is
      // shown and checked.
      dispatch(updateSignUpDetails({ [field]: value }));
      setValue(field, value);
    },
    // void drops the promise, since the outcome shows up in errors.
    validate: (field: keyof SignUpDetails) => void trigger(field),
    // Without a field name, trigger checks the whole form and resolves to whether it passed.
    isValid: () => trigger(),
  };
}

/**
 * Milliseconds between two attempts to get the attribution answers.
 */
const ASK_AGAIN = 5000;

/**
 * An invited user gets a single fixed option with the referrer's name. Others choose from the
 * backend's answers, and as long as there are none, the hook keeps asking for them.
 */
function useAttributionOptions() {
  const dispatch = useAppDispatch();
  const referrer = useAppSelector(selectUserReferralName);
  const answers = useAppSelector(selectSelfReportedAttribution);

  // Without an answer to choose nobody could sign up: a start that the backend missed is made up for here.
  const isMissing = !referrer && Object.keys(answers).length === 0;
  // Kept stable with useCallback, as the effect below depends on it and would otherwise ask again
  // on every render.
  const askForAnswers = useCallback(
    () => void dispatch(getUnauthenticatedEnvironmentVariables.request()),
    [dispatch],
  );
  // Asks at once; the interval after it only covers the repeats.
  useEffect(() => {
    if (isMissing) askForAnswers();
  }, [isMissing, askForAnswers]);
  // The pause becomes null as soon as there are answers or a referrer.
  useInterval(askForAnswers, isMissing ? ASK_AGAIN : null);

  // The referral answer is filtered out for those without an invitation, so nobody can claim one
  // by hand.
  const options = referrer
    ? [{ label: SIGN_UP_STRINGS.templates.INVITED_BY(referrer), value: REFERRAL }]
    : createAttributionOptions(answers).filter(({ value }) => value !== REFERRAL);
  return { options, isInvited: Boolean(referrer), isMissing };
}

/**
 * Opens the explanation of why the data is needed in a web view, so the half-filled form isn't
 * given up for it.
 */
function DataExplainedLink() {
  const dispatch = useAppDispatch();
  return (
    <Touchable
      accessibilityRole="link"
      style={styles.link}
      onPress={() => {
        logTap('data_explained_link');
        const url = externalLinks(externalURL.DATA_EXPLAINED_LINK, true, { app: 'true' });
        dispatch(openWebviewURL({ url }));
      }}
    >
      <SVGComponent
        name={SVGName.QUESTION_MARK}
        width={18}
        height={18}
        fillColor={rebrandColors.blue}
        strokeColor={rebrandColors.blue}
      />
      <Text weight={TextWeight.SEMIBOLD} size={TextSize.CALLOUT} color={rebrandColors.blue}>
        {SIGN_UP_STRINGS.DATA_EXPLAINED_LINK}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  fields: { gap: Spacing.M },
  hint: { marginTop: Spacing.XXS },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: Spacing.XXS,
    minHeight: 44,
    marginTop: Spacing.XXS,
  },
});
