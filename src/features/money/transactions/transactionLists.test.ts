/*
 * Checks how transactions are filtered, summed and cut into days and months, and how merchants and
 * names are listed. The fixtures start as raw backend records and pass through the real
 * transforms, so the tests depend on those as well. Most expectations compare ids joined by
 * spaces, which checks the order along with the choice.
 */
import { getUniqueMerchants, groupByFirstCharacter } from './transactionGroups';
import {
  countPayments,
  filterTransactionData,
  flattenDateSectionedListTransactions,
  generateMonthSwipeItems,
  generateSectionedTransactions,
  getHeaderIndices,
  getInitialTransactionObject,
  getMonthlyTransactionsFilterObject,
  getTotal,
  parseDateSectionedTransactionList,
  sumList,
  type TransactionFilter,
} from './transactionLists';
import {
  InternalCategory,
  transformRawPendingTransactions,
  transformRawTransactions,
} from './transactionRecords';

const category = (id: string) => ({
  type: 'default_category',
  id,
  attributes: { name: `Category ${id}`, icon: `/category_icons/${id}.svg` },
});
/**
 * The description uses only the first character of the id, so a1 and a2 are both "Shop a" and
 * should share one made-up merchant. The display group follows the sign of the amount.
 */
const raw = (id: string, day: string, amount: string, categoryId: string, merchantId?: string) => ({
  type: 'transaction',
  id,
  attributes: {
    'display-group': Number(amount) > 0 ? 'income' : 'debit',
    'full-description': `Shop ${id.charAt(0)}`,
    'corrected-made-on': day,
    amount,
  },
  relationships: {
    'transaction-category': { data: { type: 'default_category', id: categoryId } },
    merchant: { data: merchantId ? { type: 'merchant', id: merchantId } : null },
    account: { data: { type: 'account', id: 'checking' } },
  },
});
const merchant = (id: string, name: string) => ({ type: 'merchant', id, attributes: { name } });

/**
 * The names differ from the ids in the expectations: salary is b1 and excluded is c1. Both a1 and
 * a2 lack a merchant and fall on the same day.
 */
const [a1, a2, salary, excluded] = transformRawTransactions({
  data: [
    raw('a1', '2027-01-31', '-0.10', '9'),
    raw('a2', '2027-01-31', '-0.20', '9'),
    raw('b1', '2027-01-01', '2140.00', '12', 'clinic'),
    raw('c1', '2026-12-31', '-5.00', '2', 'apple'),
  ],
  included: [
    category('9'),
    category('12'),
    category('2'),
    merchant('clinic', 'Zoo clinic'),
    merchant('apple', 'apple'),
  ],
} as never) as [any, any, any, any];
/**
 * Has no category in its raw form, so it drops out wherever a filter asks for certain categories
 * or hides the excluded ones.
 */
const [pending] = transformRawPendingTransactions({
  data: [
    {
      type: 'transaction',
      id: 'p1',
      attributes: {
        description: 'Café',
        amount: '-3',
        'made-on': '2027-02-02T08:00:00',
        'account-id': 'checking',
      },
    },
  ],
} as never) as [any];
/**
 * Filtering keeps this order, so the expected ids follow it.
 */
const all = [pending, a1, a2, salary, excluded];
const ids = (list: { id: string }[]) => list.map(({ id }) => id).join(' ');

it('makes up a merchant where there is none, the same for the same description', () => {
  expect(a1.merchant).toMatchObject({ name: 'Shop a', icon: '/category_icons/9.svg', isArtificial: true });
  expect(a2.merchant.id).toBe(a1.merchant.id);
  expect(getUniqueMerchants(all).map(({ name }) => name)).toEqual(['apple', 'Zoo clinic']);
});

// The second row gives the period backwards and with times of day; it is sorted and cut to whole
// days. With only a start there is no period at all, so c1 from 2026 stays. An empty categoryIds
// keeps nothing, whereas a missing one does not filter. Conditions add up: b1 has the clinic but
// category 12, so the last row is empty.
it.each<[TransactionFilter, string]>([
  [{ from: '2027-01-01', to: '2027-01-31' }, 'a1 a2 b1'],
  [{ from: new Date(2027, 0, 31, 23), to: new Date(2027, 0, 1, 1) }, 'a1 a2 b1'],
  [{ from: '2027-01-01', accountId: 'checking' }, 'p1 a1 a2 b1 c1'],
  [{ hideExcluded: true }, 'a1 a2 b1'],
  [{ transactionType: 'income' }, 'b1'],
  [{ categoryId: '' }, 'p1 a1 a2 b1 c1'],
  [{ categoryIds: ['9', '2'] }, 'a1 a2 c1'],
  [{ categoryIds: [] }, ''],
  [{ merchantId: 'clinic', categoryId: '9' }, ''],
])('%j keeps %s', (filter, kept) => {
  expect(ids(filterTransactionData(all, filter))).toBe(kept);
});

it('takes what was only moved to the card for no income, though it stands in lists', () => {
  // If the copy counted as income, the sum would be 4280 and the count 2.
  const list = [salary, { ...salary, id: 'd1', internalCategory: 'fenu_card_top_up' }];
  expect(ids(filterTransactionData(list, {}))).toBe('b1 d1');
  expect(ids(filterTransactionData(list, { hideExcluded: true }))).toBe('b1');
  expect([sumList(list), countPayments(list)]).toEqual([2140, 1]);
});

it('takes both halves of a transfer to the card together while they are pending', () => {
  // Both halves count while pending and cancel out, leaving -4.24. Dropping only the card's half
  // would give -54.74.
  const onItsWay = { amount: '50.50', internalCategory: InternalCategory.FENU_CARD_TOP_UP, pending: true };
  expect(sumList([onItsWay, { amount: '-50.50', pending: true }, { amount: '-4.24' }])).toBe(-4.24);
});

it.each([
  [[10, '-2.50'], 7.5],
  [['0.10', '0.20', '-0.30'], 0],
  [['-0.10', null, undefined], -0.1],
  [[], 0],
])('%j sum to %s', (amounts, sum) => {
  const items = amounts.map(amount => ({ amount }));
  // toBe tells 0 from -0, so this also checks the sign. In the second row the plain binary sum is
  // a tiny fraction above 0, which the rounding removes; null and undefined add 0.
  expect(sumList(items)).toBe(sum);
  expect(getTotal(items)).toBe(Math.abs(sum));
});

it('leaves declined payments out of sums and counts, but not those that were refunded', () => {
  const items = [
    { amount: '-10' },
    { amount: '-20', declineCode: 'insufficient_funds' },
    { amount: '-5', declineCode: 'refunded' },
    { amount: '-1', declineCode: null },
  ];
  // -10, -5 and -1 make -16 from three payments; only the one with insufficient funds is left out.
  expect([sumList(items), countPayments(items)]).toEqual([-16, 3]);
});

it('cuts a list into days', () => {
  const sections = parseDateSectionedTransactionList([a1, a2, salary]);
  // Within a day this list is turned round, a2 before a1, while generateSectionedTransactions
  // below keeps the incoming order.
  expect(sections.map(({ title, total, data }) => [title, total, ids(data)])).toEqual([
    ['Sunday 31st Jan', -0.3, 'a2 a1'],
    ['Friday 1st Jan', 2140, 'b1'],
  ]);
  const rows = flattenDateSectionedListTransactions(sections);
  expect(ids(rows)).toBe('2027-01-31header a2 a1 2027-01-01header b1');
  // The first day takes rows 0 to 2, its header and two items, so the second header is row 3.
  expect(getHeaderIndices(rows)).toEqual([0, 3]);
  expect(
    generateSectionedTransactions([a1, a2, salary]).map(({ title, data }) => [title, ids(data)]),
  ).toEqual([
    ['Sun, 31 Jan', 'a1 a2'],
    ['Fri, 1 Jan', 'b1'],
  ]);
});

it('knows the months', () => {
  expect(getInitialTransactionObject(new Date(2024, 2, 15))).toEqual({
    from: '2024-01-01',
    to: '2024-03-31',
  });
  // The start stays on the 10th; only the end is derived, and 2024 is a leap year.
  expect(getMonthlyTransactionsFilterObject({ from: '2024-02-10' })).toEqual({
    from: '2024-02-10',
    to: '2024-02-29',
  });
  // Starting on the 31st is the hard case: a month earlier is clamped to 29 February instead of
  // spilling into March, so no month is repeated or lost.
  const months = generateMonthSwipeItems(3, new Date(2024, 2, 31));
  expect(months.map(({ label }) => label)).toEqual(['January', 'February', 'March']);
  expect(months[1]).toMatchObject({ from: new Date(2024, 1, 1), to: new Date(2024, 1, 29, 23, 59, 59, 999) });
});

it('sorts names under their letters, digits first', () => {
  // "apple" and "Ant" meet under A because the key is in upper case.
  const named = ['apple', 'Zoo', '7 Seas', 'Ant', ''].map(name => ({ name }));
  expect(groupByFirstCharacter(named).map(({ title, data }) => [title, data.length])).toEqual([
    ['7', 1],
    ['A', 2],
    ['Z', 1],
  ]);
});
