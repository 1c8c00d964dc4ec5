import { useState } from 'react';
import { selectCreditBuilderCardTopupLimits } from '@/features/card/state/cardSelectors';
import { DEFAULT_TOP_UP_AMOUNT } from '@/features/card/state/creditBuilderCardConstants';
import { useAppSelector } from '@/state/hooks';
import { isAboveLimit } from './topupRules';

/** Dollars, as they are typed or chosen. A limit that comes late counts from the next change on. */
export function useTopupAmount() {
  const limits = useAppSelector(selectCreditBuilderCardTopupLimits);
  const [amount, setAmount] = useState(DEFAULT_TOP_UP_AMOUNT);
  const [aboveLimitError, setAboveLimitError] = useState(false);
  return {
    amount,
    aboveLimitError,
    changeAmount(text: string) {
      setAmount(text);
      setAboveLimitError(isAboveLimit(text, limits));
    },
  };
}
