import { useState } from 'react';
import { RequestState } from '@/config/enumerations';
import {
  selectDirectDepositDetails,
  selectDirectDepositsDetailsRequestStatus,
} from '@/features/directDeposits/state/directDepositSelectors';
import { getDirectDepositsDetails } from '@/features/directDeposits/state/directDepositsActions';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnChange } from '@/utils/hooks';

/** What the employer has to know, asked for where it isn't known. `errorText` says that it can't be had. */
export function useAccountNumbers(errorText: string) {
  const dispatch = useAppDispatch();
  const { routingNumber, accountNumber } = useAppSelector(selectDirectDepositDetails);
  const status = useAppSelector(selectDirectDepositsDetailsRequestStatus);
  const [hasAsked, setHasAsked] = useState(false);
  const isMissing = !routingNumber || !accountNumber;

  // Each change may have taken a number away.
  useOnChange(() => {
    if (!isMissing) return;
    dispatch(getDirectDepositsDetails.request());
    setHasAsked(true);
  }, [routingNumber, accountNumber]);

  // An answer without the numbers is no better than none.
  const cannotBeHad = hasAsked && isMissing && status !== RequestState.PROCESSING;
  useOnChange(() => {
    if (!cannotBeHad) return;
    const onButtonPress = getDirectDepositsDetails.request();
    dispatch(snackbarShow({ text: errorText, type: SnackbarType.ERROR, hasButton: true, onButtonPress }));
  }, [cannotBeHad]);

  return {
    routingNumber,
    accountNumber,
    // Numbers that are known stay in sight, whatever becomes of a refresh.
    isLoading: isMissing && !cannotBeHad,
    hasError: cannotBeHad,
  };
}
