/*
 * Shows a coin animation together with the payroll window while direct deposit setup is loading.
 * Opening the page logs a page event, and leaving it closes the payroll window and clears the
 * loading flag in the store, so the flag doesn't stay set behind a page that is gone.
 */
import { useState } from 'react';
import { logPageEvent } from '@/analytics/analyticsLogging';
import { selectIsDirectDepositSetupLoading } from '@/features/directDeposits/state/directDepositSelectors';
import { setDirectDepositSetupLoading } from '@/features/directDeposits/state/directDepositsActions';
import { useOnLeave } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { PayrollWindow, payrollKit } from '@/platform/payrollKit';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { LoadingCoinAnimationTemplate } from '@/ui/spinners/LoadingCoinAnimationTemplate';
import { useOnOpen } from '@/utils/hooks';

/** Lies under the payroll kit from when it is asked for until it has ended. Whoever leaves it has given up. */
export default function DirectDepositLoadingModal() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsDirectDepositSetupLoading);
  // `useState` keeps the flag as it was on the first render. When the flag later drops to false,
  // `hasReason` stays true, so the end of loading alone doesn't change what `useLeaveUnless` is
  // told.
  const [hasReason] = useState(isLoading);
  useLeaveUnless(hasReason);
  useOnOpen(() => logPageEvent(Routes.DirectDepositLoadingModal));
  useOnLeave(() => {
    payrollKit.closeWindow();
    dispatch(setDirectDepositSetupLoading(false));
  });
  return (
    <>
      <LoadingCoinAnimationTemplate />
      <PayrollWindow />
    </>
  );
}
