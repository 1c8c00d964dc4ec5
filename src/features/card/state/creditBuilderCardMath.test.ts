/*
 * Pins the sums and mappings of `creditBuilderCardMath` with plain inputs: the fee, the split
 * price, the cashback bar, the words for errors and the route of the payment step. Nothing is
 * mocked, so each expectation follows from the arguments and the imported constants.
 */
import { AsyncJobErrorType } from '@/api/jobEnumerations';
import {
  breakDownPrice,
  calculateTopupExpressFee,
  cashbackMaximumSpend,
  getErrorMessage,
  mapAsyncErrorsToInputFieldErrors,
  mergePaymentSubscriptionTestItems,
  numberOfCashbackNotches,
  percentageCashbackSpendUsed,
  percentageCashbackUsed,
} from './creditBuilderCardMath';

// Fees that end on half a cent fall to either side: 2.5 dollars make 0.325 and give 0.33, while
// 12.5 make 0.425 and give 0.42.
it.each([
  [0, '0.30'],
  [1, '0.31'],
  [2.5, '0.33'],
  [12.5, '0.42'],
  [62.5, '0.93'],
  [9999, '100.29'],
])('asks a fee for %d dollars: %s', (amount, fee) => expect(calculateTopupExpressFee(amount)).toBe(fee));

it.each([
  ['14.99', { dollars: '14', cents: '.99' }],
  ['15', { dollars: '15', cents: '' }],
  ['', {}],
])('breaks a price of "%s" down', (price, parts) => expect(breakDownPrice(price)).toEqual(parts));

// In the first row 2.5 of 10 is 25%, ten parts have 9 marks between them, and 10 times 100 dollars
// is the most. Use isn't held at 100, as 6 of 5 shows. A cap of '0' still has one mark, and only a
// missing cap has none.
it.each([
  { cashback: { cashbackValue: '2.5', cashbackCap: '10' }, used: 25, notches: 9, most: 1000 },
  { cashback: { cashbackValue: '1', cashbackCap: '8' }, used: 13, notches: 7, most: 800 },
  { cashback: { cashbackValue: '6', cashbackCap: '5' }, used: 120, notches: 4, most: 500 },
  { cashback: { cashbackValue: '1', cashbackCap: '0.5' }, used: 200, notches: 1, most: 50 },
  { cashback: { cashbackValue: '1', cashbackCap: '0' }, used: 0, notches: 1, most: 0 },
  { cashback: { cashbackValue: 'x', cashbackCap: '5' }, used: 0, notches: 4, most: 500 },
  { cashback: {}, used: 0, notches: 0, most: 0 },
])('reckons cashback: $cashback', ({ cashback, used, notches, most }) => {
  expect(percentageCashbackUsed(cashback)).toBe(used);
  expect(numberOfCashbackNotches(cashback)).toBe(notches);
  expect(cashbackMaximumSpend(cashback)).toBe(most);
});

it('measures spending against what brings the whole cashback', () => {
  // A cap of 5 needs 500 dollars of spending, and 150 of them are 30%.
  expect(percentageCashbackSpendUsed({ totalSpent: '150', cashbackCap: '5' })).toBe(30);
  expect(percentageCashbackSpendUsed({ totalSpent: '150' })).toBe(0);
});

it('finds the words for errors of fields, and none in what every record has', () => {
  const texts = { invalid_ssn: 'Nope' };
  // `constructor` is inherited by every object, so a plain lookup would return a function here.
  expect(getErrorMessage('constructor', 'Invalid value', texts)).toBe('Invalid value');
  const errors = [
    { type: AsyncJobErrorType.NORMAL, reason: 'all wrong' },
    { type: AsyncJobErrorType.FORM_ERROR, field: 'ssn', message: 'invalid_ssn' },
    { type: AsyncJobErrorType.FORM_ERROR, field: 'email', message: 'taken' },
  ];
  // The NORMAL error belongs to no field and drops out. `taken` has no text of its own and gets
  // the default.
  expect(mapAsyncErrorsToInputFieldErrors(errors, 'Invalid value', texts)).toEqual([
    { fieldName: 'ssn', errorMessage: 'Nope' },
    { fieldName: 'email', errorMessage: 'Invalid value' },
  ]);
});

it('asks for a card first where none is on file', () => {
  const items = [{ key: 'passcode' }, { key: 'payment_details_and_subscription' }];
  // Without a flow no stage can show an active payment, so the step leads to adding a card. The
  // passcode step comes back unchanged.
  expect(mergePaymentSubscriptionTestItems(items, undefined)).toEqual([
    { key: 'passcode' },
    { ...items[1], onPressGoToRoute: 'CreditBuilderCardOnboardingAddSubscriptionCardScreen' },
  ]);
});
