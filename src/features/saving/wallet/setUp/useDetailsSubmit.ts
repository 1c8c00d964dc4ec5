/*
 * Gives the detail pages of the set-up one way to save and go on. The verification status picks
 * the next route, and the update request carries it along with the wallet flow. That flow matters
 * on failure: onUserDetailsFailure in setupWorkers ignores failures of other flows.
 */
import type { UserData } from '@/features/profile/user/userData';
import { UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DwollaVerificationStatus, WalletLogAction, type WalletSetupStage } from '../walletEnums';
import { selectDwollaVerificationStatus } from '../walletSlice';
import { useWalletLog } from './useWalletLog';

/** Saves the user's details. Whoever came to correct them returns to the review, all others go on. */
export function useDetailsSubmit(stage: WalletSetupStage, onwards: RouteName) {
  const dispatch = useAppDispatch();
  const { log } = useWalletLog(stage);
  const dwollaVerificationStatus = useAppSelector(selectDwollaVerificationStatus);
  const isRetry = dwollaVerificationStatus === DwollaVerificationStatus.RETRY;
  // With RETRY held, the caller's onwards route is not used. With any other status, or none, it
  // is.
  const nextRoute = isRetry ? Routes.WalletSetupRetryScreen : onwards;
  return {
    isRetry,
    submit(userData: UserData) {
      log(WalletLogAction.SUBMIT, { dwollaVerificationStatus, nextRoute });
      dispatch(
        updateUserDetails.request({
          userData,
          onSuccessGoToRoute: nextRoute,
          flow: UserDetailsUpdateFlow.WALLET_SETUP,
        }),
      );
    },
  };
}
