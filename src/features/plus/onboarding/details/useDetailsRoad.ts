import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import {
  resetUpdateUserErrors,
  selectKYCLoading,
  selectKYCUpdateUserErrors,
} from '@/features/profile/kyc/kycSlice';
import {
  resetUserDetailsForm,
  selectIsUpdatingUserDetails,
  selectUpdatingUserErrors,
} from '@/features/profile/user/userSlice';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/**
 * Details reach the backend on one of two roads, by the side of an experiment: as a check of who somebody is, or as a
 * change of their profile. Each keeps its own complaints. A new one is scrolled into view: `upperFields` are those that
 * stand at the top of the page.
 */
export function useDetailsRoad(upperFields: readonly string[]) {
  const dispatch = useAppDispatch();
  const isIdentityCheck = useIsInMultivariateTest(
    MultivariateTests.PLUS_ONBOARDING_KYC_API_INTEGRATION,
    MultivariateTestBucket.B_SIDE,
  );
  const errors = useAppSelector(isIdentityCheck ? selectKYCUpdateUserErrors : selectUpdatingUserErrors);
  const isSending = useAppSelector(state => selectIsUpdatingUserDetails(state) || selectKYCLoading(state));
  useEffect(
    () => () => {
      dispatch(resetUserDetailsForm());
      dispatch(resetUpdateUserErrors());
    },
    [dispatch],
  );

  const page = useRef<ScrollView>(null);
  const first = errors[0]?.fieldName.split('.').at(-1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every answer shows what it is about
  useEffect(() => {
    if (!first) return;
    if (upperFields.includes(first)) page.current?.scrollTo({ y: 0 });
    else page.current?.scrollToEnd();
  }, [errors]);
  return { isIdentityCheck, errors, isSending, scrollViewProps: { ref: page } };
}
