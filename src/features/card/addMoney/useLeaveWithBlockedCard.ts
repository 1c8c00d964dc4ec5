import { useEffect } from 'react';
import { RequestState } from '@/config/enumerations';
import {
  selectCardPermissions,
  selectCreditBuilderCardCardState,
  selectCreditBuilderCardRequestState,
  selectIsCreditBuilderCardCancellationInProcess,
  selectIsKnownToHaveNoCard,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { send } from '@/notices/toasts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';

export const CANT_BE_TOPPED_UP = 'Your card can’t take any money right now';
const CANT_BE_REPLACED = 'Your card can’t be replaced';

/** Links lead to every page: one that can do nothing for the card says so, and leaves. */
function useLeaveSaying(text: string, isInVain: boolean) {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  useEffect(() => {
    if (isInVain) finish(() => dispatch(send({ text })));
  }, [isInVain, text, finish, dispatch]);
}

/** A card that is lost, being closed or no more takes no money. */
export const useIsCardBlocked = () =>
  useAppSelector(
    state =>
      (selectCreditBuilderCardCardState(state) !== undefined || selectIsKnownToHaveNoCard(state)) &&
      !selectCardPermissions(state).topUp &&
      // A new one has just been activated, say.
      selectCreditBuilderCardRequestState(state, CreditBuilderCardRequest.CARD_DETAILS) !==
        RequestState.PROCESSING,
  );

export const useLeaveWithBlockedCard = () => useLeaveSaying(CANT_BE_TOPPED_UP, useIsCardBlocked());

export function useLeaveWithClosedCard() {
  const isClosing = useAppSelector(selectIsCreditBuilderCardCancellationInProcess);
  const hasNone = useAppSelector(selectIsKnownToHaveNoCard);
  useLeaveSaying(CANT_BE_REPLACED, isClosing || hasNone);
}
