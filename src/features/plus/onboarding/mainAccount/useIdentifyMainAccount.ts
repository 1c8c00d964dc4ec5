import { selectIsAccountsLoading } from '@/features/money/accounts/accountSelectors';
import { identifyMainAccount } from '@/features/money/accounts/accountsSlice';
import { navigateFrom, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { checkParams } from '../eligibilityCheck';

/** Lets the backend find the account that pay comes to, and then has it checked what can be lent. */
export function useIdentifyMainAccount() {
  const dispatch = useAppDispatch();
  const isIdentifying = useAppSelector(selectIsAccountsLoading);
  return {
    isIdentifying,
    identify(onFound?: () => void) {
      const page = pageInFront();
      const onSuccessCallback = () => {
        onFound?.();
        navigateFrom(page, Routes.CheckingEligibilityScreen, checkParams);
      };
      dispatch(identifyMainAccount.request({ onSuccessCallback }));
    },
  };
}
