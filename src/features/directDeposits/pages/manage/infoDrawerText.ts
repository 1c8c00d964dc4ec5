/*
 * Builds the drawer's opening text from the deposit details. describe returns a sentence only when
 * both dates and a usable amount are known, and getHeaderText adds the closing sentence to it or
 * falls back to the general pending text.
 */
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { DirectDepositsDistributionType } from '@/features/directDeposits/state/directDepositsEnums';
import type { DirectDepositDetails } from '@/features/directDeposits/state/directDepositsRecords';
import { DAY_AND_MONTH_FORMAT, formatDate } from '@/utils/dates';

const copy = directDepositScreensCopy.DirectDepositsInfoDrawer;
const { TOTAL, PERCENT, FIXED } = DirectDepositsDistributionType;

function describe(details: DirectDepositDetails) {
  const { receiveByDateMin, receiveByDateMax, distributionType } = details;
  const { distributionPercentage, distributionAmountInCents } = details;
  // Both ends of the range are required; one date alone counts as unknown.
  if (!receiveByDateMin || !receiveByDateMax) return undefined;
  const from = formatDate(receiveByDateMin, DAY_AND_MONTH_FORMAT);
  const to = formatDate(receiveByDateMax, DAY_AND_MONTH_FORMAT);
  if (distributionType === TOTAL) return copy.FIRST_LINE_TOTAL(from, to);
  // A percentage of 0 or none fails this check and ends in undefined, so nobody reads of 0% of
  // their pay.
  if (distributionType === PERCENT && distributionPercentage) {
    return copy.FIRST_LINE_PERCENTAGE(distributionPercentage, from, to);
  }
  // Cents become whole units here: 15,050 / 100 = 150.5.
  if (distributionType === FIXED && distributionAmountInCents) {
    return copy.FIRST_LINE_FIXED_AMOUNT(distributionAmountInCents / 100, from, to);
  }
  return undefined;
}

/** How much comes, and when, as far as that is known. */
export function getHeaderText(details: DirectDepositDetails) {
  const known = describe(details);
  // No space is added between the two sentences, so the copy has to supply it.
  return known ? known + copy.ONCE_DEPOSIT_CLEARS : copy.FIRST_LINE_NO_DATES;
}
