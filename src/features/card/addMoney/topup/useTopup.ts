import { useState } from 'react';
import { FeatureFlag } from '@/config/features';
import { CreditBuilderCardCardState, CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardBalance,
  selectCreditBuilderCardCanTopup,
  selectCreditBuilderCardCardState,
  selectCreditBuilderCardTopupBank,
  selectCreditBuilderCardTopupCard,
  selectCreditBuilderCardTopupMaximumInCents,
} from '@/features/card/state/cardSelectors';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { readAmount, writeAmount } from '@/utils/money';
import { judgeTopup, reckonTopup } from '../amounts';

/** What is being added: typed, or proposed where the card owes money. */
export function useTopup(source: CreditBuilderCardTopupSource) {
  const isCard = source === CreditBuilderCardTopupSource.CARD;
  const hasFee = useIsInFeatureFlag(FeatureFlag.CBC_ACH_TOPUPS) && isCard;
  const balance = useAppSelector(selectCreditBuilderCardBalance) ?? 0;
  const cardState = useAppSelector(selectCreditBuilderCardCardState);
  // Undefined until the card's details have come: the limits are not kept.
  const canTopup = useAppSelector(selectCreditBuilderCardCanTopup);
  const maximumInCents = useAppSelector(selectCreditBuilderCardTopupMaximumInCents);
  const hasSource = useAppSelector(state =>
    Boolean((isCard ? selectCreditBuilderCardTopupCard : selectCreditBuilderCardTopupBank)(state)),
  );
  const isUnblocking = cardState === CreditBuilderCardCardState.NEGATIVE_BALANCE_BLOCKED;

  // What was typed holds as long as the debt is the same: another balance puts its proposal in the entry.
  const [typed, setTyped] = useState<{ text: string; balance: number }>();
  const debt = isUnblocking && balance < 0 ? -balance : undefined;
  const isProposed = debt !== undefined && typed?.balance !== balance;
  const entered = isProposed ? debt : (readAmount(typed?.text ?? '') ?? 0);
  const topup = reckonTopup({ entered, hasFee, isUnblocking });
  // The fee may be all that there is.
  const isValid = isProposed || (topup.arriving > 0 && hasSource);

  return {
    ...topup,
    ...judgeTopup(topup.amount, { canTopup, maximumInCents }),
    text: isProposed ? writeAmount(topup.amount) : (typed?.text ?? ''),
    setText: (text: string) => setTyped({ text, balance }),
    debt,
    isUnblocking,
    isValid,
    canTopup,
    /** In dollars; 0 where there is none. */
    maximum: (maximumInCents ?? 0) / 100,
  };
}
