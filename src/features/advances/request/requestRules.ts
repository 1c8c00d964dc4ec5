import { addDays } from 'date-fns';
import type { PayoutOptions } from '@/features/advances/salaryAdvance/loanRequestRecords';
import { formatISODate } from '@/utils/dates';

type Consents = { isTermsChecked: boolean; isACHPermissionChecked: boolean };

/** Nobody borrows who hasn't agreed to the terms, and to the repayment from their bank account. */
export const canBorrow = ({ isTermsChecked, isACHPermissionChecked }: Consents) =>
  isTermsChecked && isACHPermissionChecked;

type Days = {
  /** The day of the pay that is to repay the advance, as long as the user hasn't chosen another one. */
  payday?: string;
  chosen?: string;
  /** What the backend proposes. */
  proposed?: string;
};

export const chooseRepaymentDate = ({ payday, chosen, proposed }: Days) => payday ?? chosen ?? proposed;

/** Days pass while somebody decides: one that lies before all that are offered can't be had any more. */
export function isDayOver(day: string, now: Date, options: PayoutOptions['loanRepaymentOptions'] = {}) {
  const offered = Object.values(options).flatMap(
    ({ repaymentWindow }) => repaymentWindow.availableRepaymentDates,
  );
  const [first = ''] = offered.sort();
  return day < first || day <= formatISODate(now);
}

/** From an advance until the pay that repays it, in days. */
const SOONEST = 7;
const LATEST = 30;

/** The days on which pay that comes to the app can repay an advance, for an app that runs since `start`. */
export function daysForDirectDeposit(start: Date, now: Date) {
  const window = Array.from({ length: LATEST - SOONEST + 1 }, (_, day) =>
    formatISODate(addDays(start, SOONEST + day)),
  );
  // In one that has run for long, the first of them are over.
  const today = formatISODate(now);
  return window.filter(day => day > today);
}
