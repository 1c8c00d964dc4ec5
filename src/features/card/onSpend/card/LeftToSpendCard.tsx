import type { ReactElement } from 'react';
import { CreditBuilderCardCardState as CardState } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardCardState,
  selectIsCreditBuilderCardCancellationInProcess,
} from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { ActiveCard } from './ActiveCard';
import {
  BlockedLeftToSpendCard,
  CancelledLeftToSpendCard,
  DamagedFenuCard,
  FrozenLeftToSpendCard,
  NegativeBalanceBlocked,
  type StateCardProps,
} from './stateCards';

const stateCards: Record<CardState, (props: StateCardProps) => ReactElement> = {
  [CardState.PRE_ACTIVE]: ActiveCard,
  [CardState.ACTIVE]: ActiveCard,
  [CardState.INACTIVE]: FrozenLeftToSpendCard,
  [CardState.NEGATIVE_BALANCE_BLOCKED]: NegativeBalanceBlocked,
  [CardState.DAMAGED]: props => <DamagedFenuCard {...props} />,
  [CardState.LOST]: props => <BlockedLeftToSpendCard {...props} />,
  [CardState.STOLEN]: props => <BlockedLeftToSpendCard {...props} />,
};

type Props = StateCardProps & {
  /** What the card is about to become. */
  cardStateOverride?: CardState;
};

/** The picture of the user's card as it stands, with what can be spent. A state that it doesn't know has none. */
export function LeftToSpendCard({ style, cardStateOverride }: Props) {
  const heldState = useAppSelector(selectCreditBuilderCardCardState);
  const isClosing = useAppSelector(selectIsCreditBuilderCardCancellationInProcess);
  const state = cardStateOverride || heldState;
  const draw = isClosing ? CancelledLeftToSpendCard : state && stateCards[state];
  // Called, and not drawn as components of their own: so the face that freezes glides from one colour to the other.
  return draw?.({ style }) ?? null;
}
