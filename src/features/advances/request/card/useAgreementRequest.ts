/*
 * Checks the choices made for an advance and turns them into the data an agreement is requested
 * with. The hook reads the selected amount and the payout options from the store, takes the payout
 * type and date from its caller, and returns a function to run on a press. That function logs the
 * press, reports which data is present, and then either shows a toast and returns undefined, or
 * stores the choices, starts profiling and returns the data. It doesn't send anything itself: the
 * caller has to do so with what it gets back.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  setSelectedPayoutType,
  setSelectedRepaymentDate,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import type { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectEligible,
  selectEligibleLastCheck,
  selectEligibleReason,
  selectIneligibleReason,
  selectPayoutOptions,
  selectSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { send } from '@/notices/toasts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { requestCopy } from '../requestCopy';

const source = Routes.SalaryAdvancePaymentOptionsScreen;
const { CARD_DETAILS_FAILURE } = requestCopy[source].TOASTS;

export type Choices = { selectedPayoutType?: PayoutType; repaymentDate?: string };

export type PaymentMethodProps = Choices & {
  /** Covers the page meanwhile. */
  onSubmitData: (isSubmitting: boolean) => void;
  /** Keeps the form on the page, whatever loads. */
  onUpdateCard: (isUpdating: boolean) => void;
};

/** What the backend's reports know of the user's eligibility when a card is chosen. */
export const useEligibilityInfo = () => ({
  isEligible: useAppSelector(selectEligible),
  eligibilityLastChecked: useAppSelector(selectEligibleLastCheck),
  eligibleReason: useAppSelector(selectEligibleReason),
  ineligibleReason: useAppSelector(selectIneligibleReason),
});

type Events = { press: string; request: string };

/**
 * Turns what was chosen into what the agreement is asked for with, and keeps it for the next page. Gives nothing when
 * something is missing, of which the user is told.
 */
export function useAgreementRequest({ selectedPayoutType, repaymentDate }: Choices, events: Events) {
  const dispatch = useAppDispatch();
  const startProfiling = useProfiledDispatchedNavigation(source);
  const eligibilityInfo = useEligibilityInfo();
  const selectedAmount = useAppSelector(selectSelectedAmount);
  const options = useAppSelector(selectPayoutOptions)?.loanRepaymentOptions;
  // Undefined until a payout type is chosen and its options have loaded. It serves the log alone
  // and doesn't stand in for a missing repaymentDate.
  const defaultRepaymentDate =
    selectedPayoutType && options?.[selectedPayoutType]?.repaymentWindow?.defaultRepaymentDate;

  return (isOptedInToPartialRepay: boolean, card: Record<string, unknown>) => {
    logEventDeprecated(events.press, {
      userHasSelectedNonDefaultRepaymentDate: repaymentDate !== defaultRepaymentDate,
      defaultRepaymentDate,
      repaymentDate,
      eligibilityInfo,
      isOptedInToPartialRepay,
    });
    const required = { ...card, repaymentDate, selectedAmount };
    // The log learns whether each value is there, not the value itself. A card of { token: 'x' }
    // with a date and an amount of 0 gives true, true, false, so a zero amount counts as missing
    // and stops the request.
    const requiredData = Object.fromEntries(
      Object.entries(required).map(([name, value]) => [name, Boolean(value)]),
    );
    logEventDeprecated(events.request, { requiredData });
    // requiredData doesn't hold the payout type, so it is tested here separately and its absence
    // leads to the same toast.
    const isComplete = Object.values(requiredData).every(Boolean) && selectedPayoutType;
    if (!isComplete) {
      dispatch(send({ text: CARD_DETAILS_FAILURE }));
      return undefined;
    }
    // Stored only once the check has passed, so an incomplete attempt leaves the earlier choices
    // in the store as they were.
    dispatch(setSelectedPayoutType(selectedPayoutType));
    // The non-null assertions from here on rest on the check above, which covers both the date and
    // the amount.
    dispatch(setSelectedRepaymentDate(repaymentDate!));
    startProfiling();
    return {
      repaymentDate: repaymentDate!,
      coverAmount: selectedAmount!,
      payoutPriority: selectedPayoutType,
      partialRepaymentsEnabled: isOptedInToPartialRepay,
    };
  };
}
