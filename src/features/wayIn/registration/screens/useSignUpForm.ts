import { useEffect, useEffectEvent } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { selectUserReferralName } from '@/features/profile/user/userSlice';
import { createAttributionOptions } from '@/features/shell/notifications/initialLoginRoutes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUnauthenticatedEnvironmentVariables } from '@/state/shared/actions';
import { selectSelfReportedAttribution } from '@/state/shared/selectors';
import { useInterval, useOnChange } from '@/utils/hooks';
import { SIGN_UP_STRINGS } from '../copy/registrationCopy';
import { validateSignUp } from '../registrationSchema';
import { type SignUpDetails, selectSignUpDetails, updateSignUpDetails } from '../registrationSlice';

const REFERRAL = 'referral';

/**
 * The form, whose values the store keeps too: they are sent from there, and are still there when the screen opens again.
 */
export function useSignUpForm(isInvited: boolean) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectSignUpDetails);
  // A link without an address leaves none.
  const email = stored.email ?? '';
  const { control, formState, setValue, trigger } = useForm<SignUpDetails>({
    defaultValues: { ...stored, email, ...(isInvited && { attribution: REFERRAL }) },
    resolver: validateSignUp,
  });
  const details = useWatch({ control }) as SignUpDetails;

  const show = useEffectEvent((field: keyof SignUpDetails, value: string) => {
    if (value === details[field]) return;
    setValue(field, value, { shouldValidate: Boolean(formState.errors[field]) });
  });
  // A link with another address, or an invitation, may come while the form is open.
  useEffect(() => show('email', email), [email]);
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
      dispatch(updateSignUpDetails({ [field]: value }));
      setValue(field, value);
    },
    validate: (field: keyof SignUpDetails) => void trigger(field),
    isValid: () => trigger(),
  };
}

const ASK_AGAIN = 5000;

/** Where one can have heard of Fenu. */
export function useAttributionOptions() {
  const dispatch = useAppDispatch();
  const referrer = useAppSelector(selectUserReferralName);
  const answers = useAppSelector(selectSelfReportedAttribution);

  // Without an answer to choose nobody could sign up: a start that the backend missed is made up for here.
  const isMissing = !referrer && Object.keys(answers).length === 0;
  const askForAnswers = () => void dispatch(getUnauthenticatedEnvironmentVariables.request());
  useOnChange(() => {
    if (isMissing) askForAnswers();
  }, [isMissing]);
  useInterval(askForAnswers, isMissing ? ASK_AGAIN : null);

  const options = referrer
    ? [{ label: SIGN_UP_STRINGS.templates.INVITED_BY(referrer), value: REFERRAL }]
    : createAttributionOptions(answers).filter(({ value }) => value !== REFERRAL);
  return { options, isInvited: Boolean(referrer), isMissing };
}
