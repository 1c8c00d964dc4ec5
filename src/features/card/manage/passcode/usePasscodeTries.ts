import { useRef } from 'react';
import { RequestState } from '@/config/enumerations';
import { setCreditBuilderCardRequestState } from '@/features/card/state/cardActions';
import { selectCreditBuilderCardRequestState } from '@/features/card/state/cardSelectors';
import type { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { PASSCODE_STATE_DELAY } from '@/features/wayIn/twoFactor/PasscodeEntry';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnChange, useOnOpen } from '@/utils/hooks';

const MOST_FAILURES = 3;

/** Wrong digits stay red for a moment, and may be typed anew. The third time the way to another code opens. */
export function usePasscodeTries(request: CreditBuilderCardRequest): RequestState {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const state = useAppSelector(store => selectCreditBuilderCardRequestState(store, request));
  const failure = useRef(1);

  const free = () => {
    dispatch(setCreditBuilderCardRequestState({ key: request, value: RequestState.NONE }));
  };
  useOnOpen(free);
  // A failure that is left from before counts as the first.
  useOnChange(() => {
    if (state !== RequestState.FAILURE) return;
    setTimeout(free, PASSCODE_STATE_DELAY);
    if (failure.current === MOST_FAILURES) navigation.navigate(Routes.CreditBuilderCardPasscodeResetScreen);
    failure.current++;
  }, [state]);
  return state;
}
