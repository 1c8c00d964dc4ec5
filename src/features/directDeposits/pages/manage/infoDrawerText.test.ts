/*
 * Checks the drawer text for each distribution type and for details too incomplete to describe,
 * where the pending text is expected.
 */
import { getHeaderText } from './infoDrawerText';

const dates = { receiveByDateMin: '2027-03-12', receiveByDateMax: '2027-03-26' };
const PENDING = /^Your first direct deposit is still pending/;

// The fixed case turns 15,050 cents into 150.5, without a trailing zero. The last three rows cover
// a zero percentage, a missing end date and a missing type.
it.each([
  [
    { ...dates, distributionType: 'fixed', distributionAmountInCents: 15_050 },
    /^Your <user_currency>150.5 deposit .* between 12 March and 26 March\. Once/,
  ],
  [{ ...dates, distributionType: 'percent', distributionPercentage: 20 }, /^20% of your paycheck .*\. Once/],
  [{ ...dates, distributionType: 'total' }, /^Your whole paycheck .*\. Once/],
  [{ ...dates, distributionType: 'percent', distributionPercentage: 0 }, PENDING],
  [{ receiveByDateMin: '2027-03-12', distributionType: 'total' }, PENDING],
  [dates, PENDING],
] as const)('tells what comes of %j', (details, text) => expect(getHeaderText(details)).toMatch(text));
