/*
 * Keeps the chosen payout type and repayment day and derives from them, the payout options and the
 * direct deposit details which date applies and what the calendar may show. The chosen type
 * selects a repayment window, the window gives the offered days and a default, and
 * chooseRepaymentDate settles on one date. The state is local to each caller of useRepaymentDates,
 * so one component should call it and hand the results down.
 */
import { useState } from 'react';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import type { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectIncomeDetectionConfidence,
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectPayoutOptions,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectDirectDepositDetails } from '@/features/directDeposits/state/directDepositSelectors';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { formatISODate } from '@/utils/dates';
import { chooseRepaymentDate, daysForDirectDeposit, isDayOver } from '../requestRules';

export type DayProperties = { disabled?: boolean; marked?: boolean };

/**
 * Each day gets its own copy of the properties, so changing one entry can't alter the others. A
 * day listed twice ends up as one key.
 */
export const calendarFormattedDates = (days: readonly string[], properties: DayProperties) =>
  Object.fromEntries(days.map(day => [day, { ...properties }]));
/**
 * Takes the first entry without sorting, so the days must come in ascending order. An empty list
 * gives undefined, as it does for the last day below.
 */
export const calendarMinDate = (days: readonly string[]) => days[0];
export const calendarMaxDate = (days: readonly string[]) => days.at(-1);

/**
 * Set once, when the module is loaded, and not again when the page opens.
 */
const startedAt = new Date();

/** Which of the tries with fixed repayment dates the user is in. */
export function useRepaymentDateTests() {
  const { REPAYMENT_DATE_RESTRICTION, REPAYMENT_DATE_RESTRICTION_MIXED_VARIANT } = MultivariateTests;
  const isInBSide = useIsInMultivariateTest(REPAYMENT_DATE_RESTRICTION, MultivariateTestBucket.B_SIDE);
  const isInCSide = useIsInMultivariateTest(REPAYMENT_DATE_RESTRICTION, MultivariateTestBucket.C_SIDE);
  const isInMixedBSide = useIsInMultivariateTest(
    REPAYMENT_DATE_RESTRICTION_MIXED_VARIANT,
    MultivariateTestBucket.B_SIDE,
  );
  // All three hooks have already run by now. Calling them inside this chain would skip some of
  // them and break React's order of hooks.
  return { isInBSide, isInCSide, isInMixedBSide, isInAny: isInBSide || isInCSide || isInMixedBSide };
}

/** The payout and the day of repayment, as long as the page on which they are chosen is open. */
export function useRepaymentDates() {
  const options = useAppSelector(selectPayoutOptions);
  const confidence = useAppSelector(selectIncomeDetectionConfidence);
  const isByDirectDeposit = Boolean(useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled));
  const directDeposit = useAppSelector(selectDirectDepositDetails);
  const [selectedPayoutType, setSelectedPayoutType] = useState<PayoutType>();
  const [selectedRepaymentDate, setSelectedRepaymentDate] = useState<string>();
  const [isDefaultChanged, setIsDefaultDirectDepositRepaymentDateChanged] = useState(false);

  // Until a payout type is picked there is no window, so the list of days is empty and no default
  // is proposed.
  const offered = selectedPayoutType && options?.loanRepaymentOptions[selectedPayoutType]?.repaymentWindow;
  const availableRepaymentDates = offered?.availableRepaymentDates ?? [];
  const payday =
    isByDirectDeposit && !isDefaultChanged ? (directDeposit.nextPayDate ?? undefined) : undefined;
  // Checked against the clock on each render, so a day that has run out while the page was open is
  // passed over, though it stays in the state.
  const isChosenOver =
    selectedRepaymentDate && isDayOver(selectedRepaymentDate, new Date(), options?.loanRepaymentOptions);
  const repaymentDate = chooseRepaymentDate({
    payday,
    chosen: isChosenOver ? undefined : selectedRepaymentDate,
    proposed: offered?.defaultRepaymentDate,
  });

  // With direct deposit the days come from the calendar rule and carry no flags; otherwise they
  // are the offered ones, explicitly enabled and marked if income was detected.
  const days = isByDirectDeposit ? daysForDirectDeposit(startedAt, new Date()) : availableRepaymentDates;
  const properties = isByDirectDeposit ? {} : { disabled: false, marked: Boolean(confidence) };
  return {
    availableRepaymentDates,
    repaymentDate,
    setSelectedRepaymentDate,
    selectedPayoutType,
    setSelectedPayoutType,
    calendarProps: {
      defaultDate: repaymentDate ?? formatISODate(new Date()),
      dates: calendarFormattedDates(days, properties),
      minDate: calendarMinDate(days),
      maxDate: calendarMaxDate(days),
    },
    /** An ordinary advance is repaid on one of the days that are offered, however sure the pay day is. */
    nextDirectDepositPayDateIsEstimated: isByDirectDeposit && Boolean(directDeposit.nextPayDateIsEstimated),
    setIsDefaultDirectDepositRepaymentDateChanged,
  };
}
