import { useEffect } from 'react';
import { RequestState } from '@/config/enumerations';
import {
  selectCardPermissions,
  selectCreditBuilderCardCardState,
  selectCreditBuilderCardRequestState,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { send } from '@/notices/toasts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';

const CANT_BE_TOPPED_UP = 'Your card can’t take any money right now';

/** A card that is lost or being closed takes no money, whatever link has led to the page for it. */
export function useLeaveWithBlockedCard() {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  const isBlocked = useAppSelector(
    state =>
      selectCreditBuilderCardCardState(state) !== undefined &&
      !selectCardPermissions(state).topUp &&
      // A new one has just been activated, say.
      selectCreditBuilderCardRequestState(state, CreditBuilderCardRequest.CARD_DETAILS) !==
        RequestState.PROCESSING,
  );
  useEffect(() => {
    if (isBlocked) finish(() => dispatch(send({ text: CANT_BE_TOPPED_UP })));
  }, [isBlocked, finish, dispatch]);
}
