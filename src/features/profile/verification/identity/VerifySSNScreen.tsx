/*
 * Takes a social security number and hands it to the verification actions, together with the ways
 * on from the route params. The outcome comes back through the verification slice as a status,
 * which an effect turns into the message under the field.
 */
import { useEffect, useState } from 'react';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import type { ScreenProps } from '@/navigation/navigationHooks';
import type { RouteName } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { submitSSNForVerification } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { selectIsVerificationLoading, selectSSNVerificationStatus } from '../verificationSlice';
import { VerificationStatus } from '../verificationStatus';
import { SSNPage } from './SSNPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    VerifySSNScreen: { onSuccessGoToRoute?: RouteName; onFailureGoToRoute?: RouteName };
  }
}

export default function VerifySSNScreen({ route }: ScreenProps<'VerifySSNScreen'>) {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectSSNVerificationStatus);
  const isLoading = useAppSelector(selectIsVerificationLoading);
  const isChecked = useIsInMultivariateTest(
    MultivariateTests.CBC_KYC_AFTER_SUBSCRIPTION,
    MultivariateTestBucket.B_SIDE,
  );
  // Stays true once set: a later status, such as that of the next try, does not take the message
  // away while the page is mounted.
  const [hasFailed, setHasFailed] = useState(false);
  // In the B side of the experiment a failed status shows no message here.
  useEffect(() => {
    if (status === VerificationStatus.FAILED && !isChecked) setHasFailed(true);
  }, [status, isChecked]);

  return (
    <SSNPage
      isLoading={isLoading}
      error={hasFailed ? verificationCopy.VerifySSNScreen.INCORRECT_SSN : undefined}
      onSubmit={ssn => dispatch(submitSSNForVerification.request({ ...route.params, ssn }))}
    />
  );
}
