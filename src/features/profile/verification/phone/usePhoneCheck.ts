/*
 * Takes a phone number through entry, submission, code entry and the step to the next page.
 * Requests leave as Redux actions, and their outcome is seen only as changes in the verification
 * slice: follow watches the status and the count of codes, then switches the step, raises the
 * error or navigates. The typed number, the step, the consents and the brief code error are local
 * to the mounted page. On opening, the experiment is entered first, because its bucket decides how
 * many consents a submission needs.
 */
import { useEffect, useState } from 'react';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { FlowType } from '@/config/enumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { getUserByPhoneNumber, selectUserData } from '@/features/profile/user/userSlice';
import { setVerifiedPhoneNumber } from '@/features/wayIn/authentication/authenticationSlice';
import { type ScreenProps, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enterMultivariateTest } from '@/state/shared/actions';
import { selectIsSharedLoading } from '@/state/shared/selectors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import {
  submitPhoneForVerification,
  verificationFlowTrackingEvent,
  verifyPhoneCode,
} from '../verificationActions';
import { VerificationEvent } from '../verificationEvents';
import {
  selectCodeSentTo,
  selectIsVerificationLoading,
  selectPhone2FAVerificationStatus,
} from '../verificationSlice';
import { VerificationStatus } from '../verificationStatus';

const route = Routes.VerifyPhoneNumberScreen;
const { TWO_FACTOR_MANDATORY_ONBOARDING_CHECKBOX, BETTER_LOGIN_UX } = MultivariateTests;
const { B_SIDE } = MultivariateTestBucket;
/**
 * Compared with the bare digits, as in 2025550199. A number stored with its mask would be 14
 * characters long and could not be submitted.
 */
const PHONE_LENGTH = 10;

type Params = NonNullable<ScreenProps<'VerifyPhoneNumberScreen'>['route']['params']>;
/**
 * Derived from the hook, so that the page's props follow whatever it returns.
 */
export type PhoneCheck = ReturnType<typeof usePhoneCheck>;

/** The way of a number from its entry to the proof that it is the user's. No event carries it, or a code. */
export function usePhoneCheck(params: Params) {
  const { onSuccessGoToRoute, isCBCOffboarding, sourceRegistrationFlow, uneditablePhoneNumber } = params;
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const status = useAppSelector(selectPhone2FAVerificationStatus);
  const isLoading = useAppSelector(selectIsVerificationLoading);
  const isSharedLoading = useAppSelector(selectIsSharedLoading);
  const codeSentTo = useAppSelector(selectCodeSentTo);
  const { bestPhoneNumber } = useAppSelector(selectUserData);
  const isInTwoFAMandatoryOnboardingCheckboxTest = useIsInMultivariateTest(
    TWO_FACTOR_MANDATORY_ONBOARDING_CHECKBOX,
    B_SIDE,
  );
  const isInLoginUXBSide = useIsInMultivariateTest(BETTER_LOGIN_UX, B_SIDE);
  const isSigningIn = 'isInSignInFlow' in params;

  // Covers the first render, when the experiment has not been asked for yet and the shared loading
  // flag need not be up. Without it the form could flash by with the wrong consents.
  const [hasAskedForTest, setHasAskedForTest] = useState(false);
  // The status alone is not enough: the number that the code went to must be known too, or the
  // page could not say where it was sent.
  const isCodeUnderWay = status === VerificationStatus.PROCESSING && codeSentTo.phoneNumber !== undefined;
  // Read on the first render only, so a later change of the profile does not overwrite what the
  // user types. Empty strings are passed over as well as missing values.
  const [phoneNumber, setPhoneNumber] = useState(
    // A code that is under way belongs to the number that it was sent to.
    (isCodeUnderWay && codeSentTo.phoneNumber) || uneditablePhoneNumber || bestPhoneNumber || '',
  );
  // A page opened anew while a code is awaited starts at the code entry, and no second code has to
  // be sent.
  const [isEnteringCode, setIsEnteringCode] = useState(isCodeUnderWay);
  const [hasCodeError, setHasCodeError] = useState(false);
  const [consents, setConsents] = useState({
    consentsToIdentityVerification: false,
    consentsToPhoneNumberTwoFA: false,
  });

  // The details lie beside the page name and the flow, and may override them; extra goes one level
  // deeper, next to isCBCOffboarding.
  const log = (event: string, details: object, extra: object = {}) =>
    logEventDeprecated(event, {
      page_name: route,
      flow: isCBCOffboarding ? AnalyticFlow.BUILDER_OFFBOARDING : AnalyticFlow.PLUS_SIGN_UP,
      ...details,
      extra: { isCBCOffboarding, ...extra },
    });
  const track = (event: VerificationEvent, type: FlowType, data: object = {}) =>
    dispatch(verificationFlowTrackingEvent({ event, type, data: { ...data, isCBCOffboarding } }));

  // The flag is set after the dispatch, so the spinner does not go before the request is out.
  useOnOpen(() => {
    dispatch(enterMultivariateTest.request(TWO_FACTOR_MANDATORY_ONBOARDING_CHECKBOX));
    track(VerificationEvent.VERIFY_PHONE_PAGE_LOAD, FlowType.SUCCESS);
    setHasAskedForTest(true);
  });

  // Runs when the status changes or another code is sent, and reads the values of the render in
  // which that happened.
  const follow = () => {
    log('verify_phone_verification_status', { phoneVerificationStatus: status, onSuccessGoToRoute });
    if (status === VerificationStatus.PROCESSING) {
      setIsEnteringCode(true);
      // The field can be changed, and the page left and opened anew, while the code is on its way.
      if (codeSentTo.phoneNumber) setPhoneNumber(codeSentTo.phoneNumber);
    }
    if (status === VerificationStatus.UNVERIFIED) setIsEnteringCode(false);
    // A failure counts as a wrong code only while a code is being entered. A failed status met
    // during number entry raises no error.
    if (status === VerificationStatus.FAILED && isEnteringCode) {
      log('verify_phone_code_error', {});
      setHasCodeError(true);
    }
    // This page can stay mounted beneath another one. The focus check keeps a covered page from
    // navigating on top of what the user is looking at.
    if (status === VerificationStatus.VERIFIED && onSuccessGoToRoute && navigation.isFocused()) {
      navigation.navigate(onSuccessGoToRoute, sideways);
    }
  };
  // Another code can be under way though the status is the same.
  useOnChange(follow, [status, codeSentTo.times]);

  // The error is a short signal. Lowering it after the animation lets a later wrong code raise it
  // again, and the cleanup stops the timer if the page goes away first.
  useEffect(() => {
    if (!hasCodeError) return;
    const timer = setTimeout(() => setHasCodeError(false), AnimationDurations.long);
    return () => clearTimeout(timer);
  }, [hasCodeError]);

  const needsBothConsents = isInTwoFAMandatoryOnboardingCheckboxTest;
  // Builds the press handler for one checkbox. The new consents are worked out before the event is
  // logged, so event and state agree: a first press on the identity box turns false into true and
  // is logged as SELECTED. The second consent is reported only when its box is on the page.
  const toggle = (consent: keyof typeof consents, component: string) => () => {
    const next = { ...consents, [consent]: !consents[consent] };
    const { consentsToIdentityVerification, consentsToPhoneNumberTwoFA } = next;
    logEvent({
      route,
      component,
      action: next[consent] ? AnalyticsEventAction.SELECTED : AnalyticsEventAction.DESELECTED,
      extra: {
        isInTwoFAMandatoryOnboardingCheckboxTest,
        isCBCOffboarding,
        consentsToIdentityVerification,
        ...(needsBothConsents && { consentsToPhoneNumberTwoFA }),
      },
    });
    setConsents(next);
  };

  const submit = () => {
    logEvent({
      route,
      component: 'primary_cta',
      action: AnalyticsEventAction.TAPPED,
      extra: { isInLoginUXBSide, isComingFromUseMyCellConfirmationEmail: isSigningIn, isCBCOffboarding },
    });
    const { consentsToIdentityVerification, consentsToPhoneNumberTwoFA } = consents;
    log(
      'verify_phone_submit_phone',
      {},
      {
        isInTwoFAMandatoryOnboardingCheckboxTest,
        consentsToIdentityVerification,
        ...(needsBothConsents && { consentsToPhoneNumberTwoFA }),
      },
    );
    // Signing in needs no code here. The number is put in the store first, so it is already there
    // when the lookup of the user starts.
    if (isSigningIn) {
      dispatch(setVerifiedPhoneNumber(phoneNumber));
      dispatch(getUserByPhoneNumber.request({ phoneNumber }));
    } else dispatch(submitPhoneForVerification.request({ phoneNumber, sourceRegistrationFlow, twoFa: true }));
  };

  // The code entry is masked for signing in, whatever the slice says. For canSubmit, ten digits
  // and the identity consent are enough, unless both consents are needed: then one ticked box of
  // two still keeps the button disabled.
  return {
    phoneNumber,
    setPhoneNumber,
    isSigningIn,
    isEnteringCode: isEnteringCode && !isSigningIn,
    isPreparing: !hasAskedForTest || isSharedLoading,
    isLoading,
    hasCodeError,
    consents,
    needsBothConsents,
    canSubmit:
      phoneNumber.length === PHONE_LENGTH &&
      consents.consentsToIdentityVerification &&
      (!needsBothConsents || consents.consentsToPhoneNumberTwoFA),
    handleIdentityVerificationCheckboxPress: toggle(
      'consentsToIdentityVerification',
      'identity_verification_checkbox',
    ),
    handleTwoFACheckboxCheckboxPress: toggle('consentsToPhoneNumberTwoFA', 'two_fa_checkbox'),
    submit,
    // Nothing is sent without both a number and a page to go on to. The outcome arrives through
    // follow.
    submitCode(code: string) {
      if (!phoneNumber || !onSuccessGoToRoute) return;
      log('verify_phone_submit_code', { onSuccessGoToRoute });
      dispatch(verifyPhoneCode.request({ phoneNumber, code, onSuccessGoToRoute, twoFa: true }));
    },
    // Only steps back. The number and the consents are kept, so one press on the submit button
    // asks for the next code.
    askForNewCode() {
      log('verify_phone_new_code', {});
      setIsEnteringCode(false);
    },
    // A second press while the page is already leaving is ignored; otherwise it would be tracked
    // twice and could close the page beneath as well.
    goBack() {
      if (!navigation.isFocused()) return;
      track(VerificationEvent.CHECKLIST_PAGE_HEADER_ACTION, FlowType.EVENT, { action: 'back' });
      navigation.goBack();
    },
  };
}
