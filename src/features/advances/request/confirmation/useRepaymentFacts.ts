import {
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectPayoutOptions,
  selectSelectedAmount,
  selectSelectedPayoutType,
  selectSelectedRepaymentDate,
  selectTotalAmountRepayable,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useAppSelector } from '@/state/hooks';

/** What was chosen and agreed, as every part of the confirmation shows it. */
export function useRepaymentFacts() {
  const selectedAmount = useAppSelector(selectSelectedAmount);
  const payoutType = useAppSelector(selectSelectedPayoutType);
  const repaymentDate = useAppSelector(selectSelectedRepaymentDate);
  const options = useAppSelector(selectPayoutOptions)?.loanRepaymentOptions;
  const total = useAppSelector(selectTotalAmountRepayable);
  const isByDirectDeposit = Boolean(useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled));
  const hasOption = Boolean(payoutType && options?.[payoutType]);
  return {
    selectedAmount,
    payoutType,
    repaymentDate,
    options,
    isByDirectDeposit,
    hasOption,
    /** Shown only with all that it is reckoned from. */
    total: selectedAmount && hasOption ? total : undefined,
  };
}
