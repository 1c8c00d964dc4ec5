/*
 * Checks the path from a raw backend answer to a record, and from the held card to what its holder
 * may do. The transforms get small answers in which a single part is changed, and the faults noted
 * on the way are counted, since an unreadable list entry has to be dropped without losing the
 * rest. The selectors get a state that holds just the card's slice.
 */
import type { RootState } from '@/state/rootState';
import { takeFaults } from '@/state/testing/faults';
import {
  transformRawCreditBuilderCardCurrentStatement,
  transformRawCreditBuilderCardDetails,
  transformRawCreditBuilderCardTopupSources,
  transformRawRecurringTopupSchedule,
} from './cardRecords';
import {
  selectCardPermissions,
  selectCreditBuilderCardHasPriorityNotice,
  selectCreditBuilderCardisReadyForActivation,
  selectCreditBuilderCardOnItsWay,
  selectCreditBuilderCardReadyForPin,
} from './cardSelectors';

/**
 * The smallest answer that is accepted: each required part is there, if only as {}. A case's
 * attributes are spread last and replace a whole part, so `account: {}` takes away the id along
 * with the balance.
 */
const answer = (attributes: object) => ({
  data: {
    id: 'login',
    attributes: {
      account: { id: 'account', balance: '12.5' },
      card: {},
      settings: {},
      'top-up-limits-check': {},
      'top-up-schedule': {},
      'salary-advance-multiplier': {},
      'spend-based-discount': {},
      ...attributes,
    },
  },
});

// The label is more than a title: a case with "unreadable" in it is expected to leave one fault,
// the others none.
it.each([
  ['a balance', {}, { balance: 12.5 }],
  ['no balance', { account: {} }, { balance: undefined, accountId: undefined }],
  [
    'open limits',
    { 'top-up-limits-check': { can_top_up_result: 'success' } },
    { topupLimits: { canTopup: true } },
  ],
  [
    'closed limits',
    { 'top-up-limits-check': { can_top_up_result: '' } },
    { topupLimits: { canTopup: false } },
  ],
  ['no steps', {}, { salaryAdvanceMultiplier: { multipliers: null } }],
  [
    'steps, one of them unreadable',
    {
      'salary-advance-multiplier': { multipliers: [null, { requirements: { min_total_top_up_amount: 50 } }] },
    },
    { salaryAdvanceMultiplier: { multipliers: [{ requirements: { minTotalTopUpAmount: 50 } }] } },
  ],
])('reads card details with %s', (what, attributes, expected) => {
  // toMatchObject looks only at the properties named, but arrays must agree in length. The null
  // step therefore has to be gone, not just empty.
  expect(transformRawCreditBuilderCardDetails(answer(attributes))).toMatchObject(expected);
  expect(takeFaults()).toHaveLength(what.includes('unreadable') ? 1 : 0);
});

// A part that is null is refused, whereas {} passes. The call sits in a function so that toThrow
// can catch the error.
it.each(['account', 'card', 'settings', 'spend-based-discount'])('takes no details without their %s', name =>
  expect(() => transformRawCreditBuilderCardDetails(answer({ [name]: null }))).toThrow('has no'),
);

// Whole dollars lose their decimals, but 2,550 cents keep both digits: "25.50" and not "25.5".
it.each([
  [25_000, '250'],
  [2_550, '25.50'],
])('writes %d cents as "%s"', (amount_in_cents, amount) =>
  expect(transformRawRecurringTopupSchedule({ id: 's', amount_in_cents }).amount).toBe(amount),
);

it('knows neither a payment date nor a bank from nothing', () => {
  const statement = { data: { id: 's', attributes: { 'paid-at': '' } } };
  expect(transformRawCreditBuilderCardCurrentStatement(statement).paidAt).toBeUndefined();
  const sources = {
    subscription_card: null,
    subscription_bank_transfer: null,
    all_subscription_cards: [null],
  };
  expect(transformRawCreditBuilderCardTopupSources(sources)).toEqual({
    card: undefined,
    bank: undefined,
    allSubscriptionCards: [],
  });
  // The null in the list of cards accounts for this fault. A card or bank that is null simply
  // means there is none.
  expect(takeFaults()).toHaveLength(1);
});

/**
 * The cast hides that the other slices are absent, so this serves only selectors that read nothing
 * but the card's slice.
 */
const stateWith = (creditBuilderCard: object) => ({ creditBuilderCard }) as RootState;

it.each([
  ['active', ['freeze', 'topUp', 'viewDetails']],
  ['inactive', ['unfreeze', 'replace', 'topUp']],
  ['negative_balance_blocked', ['topUp']],
  ['lost', []],
  [undefined, []],
])('lets the holder of a card that is %s do: %j', (cardState, allowed) => {
  const permissions = selectCardPermissions(stateWith({ cardState }));
  // Keeps the names whose permission is true.
  const given = Object.entries(permissions).flatMap(([name, is]) => (is ? [name] : []));
  // Both sides are sorted because only membership counts. The copy keeps sort, which works in
  // place, from changing the table.
  expect(given.sort()).toEqual([...allowed].sort());
});

// The three flags stand for on its way, ready for activation and needing a PIN. The dates lie far
// from today on either side, so the outcome does not depend on the day of the run.
it.each([
  ['on its way', { shippingState: 'shipping', estimatedArrivalDate: '2999-01-01' }, [true, false, false]],
  [
    'expected by now',
    { shippingState: 'shipping', estimatedArrivalDate: '2020-01-01' },
    [false, true, false],
  ],
  ['without a PIN', { isPhysical: true, hasPinSet: false }, [false, false, true]],
  ['in use', { isPhysical: true, hasPinSet: true, shippingState: null }, [false, false, false]],
])('tells what a card needs that is %s', (_, held, [isOnItsWay, isReady, needsPin]) => {
  const state = stateWith(held);
  expect(selectCreditBuilderCardOnItsWay(state)).toBe(isOnItsWay);
  expect(selectCreditBuilderCardisReadyForActivation(state)).toBe(isReady);
  expect(selectCreditBuilderCardReadyForPin(state)).toBe(needsPin);
  // The notice has to appear for any of the three, and for nothing else.
  expect(selectCreditBuilderCardHasPriorityNotice(state)).toBe(isOnItsWay || isReady || needsPin);
});
