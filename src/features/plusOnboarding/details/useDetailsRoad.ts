import { useEffect } from 'react';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { resetUpdateUserErrors, selectKYCLoading, selectKYCUpdateUserErrors } from '@/features/kyc/kycSlice';
import {
  resetUserDetailsForm,
  selectIsUpdatingUserDetails,
  selectUpdatingUserErrors,
} from '@/features/user/userSlice';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/**
 * Details reach the backend on one of two roads, by the side of an experiment: as a check of who somebody is, or as a
 * change of their profile. Each keeps its own complaints.
 */
export function useDetailsRoad() {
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
  return { isIdentityCheck, errors, isSending };
}
