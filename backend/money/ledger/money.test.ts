/*
 * Checks the money endpoints from outside: the tests sign in as a sample person, set the clock and
 * compare what different endpoints answer. Within a test the backend stays the same while the
 * clock moves, which shows whether the past holds still and announced payments arrive.
 */
import { addDays } from 'date-fns';
import { signIn } from '../../testing';
import { accounts } from '../accounts';
import { bills } from '../bills';
import { income } from '../income';
import { transactions } from '../transactions';
import { toDay } from './schedule';

const modules = [accounts, transactions, bills, income];
/**
 * Months count from 0, so this is 17 June 2026, in local time.
 */
const noon = new Date(2026, 5, 17, 12);
/**
 * The clock is a function, so a test can move it after signing in.
 */
const openFor = (who: string, now = () => noon) => signIn(who, modules, { now });

/**
 * Rounded because amounts arrive as decimals: 19.99 * 100 gives 1998.9999999999998, which must
 * compare as 1999.
 */
const cents = (text: unknown) => Math.round(Number(text) * 100);
const total = (list: any[]) => list.reduce((sum, each) => sum + cents(each.attributes.amount), 0);

it.each(['saver', 'spender', 'londoner', 'juggler'])('adds up: the balance of a %s', async who => {
  const { ask } = openFor(who);
  const { data, included, meta } = await ask('GET api/v1/logins?include=accounts');
  const held = included.reduce((sum: number, each: any) => sum + cents(each.attributes.balance), 0);
  expect(cents(meta['account-balance'])).toBe(held);
  // Equal lengths mean that no account is missing from the logins or listed under two.
  expect(data.flatMap((each: any) => each.relationships.accounts.data)).toHaveLength(included.length);

  const balances = Object.values(
    await ask('GET api/v1/running_balance?start_date=2020-01-01&end_date=2030-01-01'),
  );
  expect(cents(balances.at(-1))).toBe(held);
  // The first balance is from the day before the first transaction, so the difference has to equal
  // the sum of everything posted since.
  expect(cents(balances.at(-1)) - cents(balances[0])).toBe(
    total((await ask('GET api/v1/transactions')).data),
  );
});

it('brings fresh transactions each day and never rewrites an old one', async () => {
  let now = noon;
  const { ask } = openFor('spender', () => now);
  const before = (await ask('GET api/v1/transactions')).data;
  expect(before[0].attributes['corrected-made-on']).toBe(toDay(now));
  const pending = (await ask('GET api/v1/pending_transactions')).data;

  now = addDays(now, 1);
  const after = (await ask('GET api/v1/transactions')).data;
  expect(after[0].attributes['corrected-made-on']).toBe(toDay(now));
  // Compares whole records as text, so a change to any field of an old transaction makes it turn
  // up in the list below.
  const texts = new Set(after.map((each: any) => JSON.stringify(each)));
  expect(before.filter((each: any) => !texts.has(JSON.stringify(each)))).toEqual([]);

  // An update since yesterday brings all that is new, posted purchases of yesterday included.
  const ids = (list: any[]) => list.map(each => each.id);
  const update = ids((await ask(`GET api/v1/transactions?updated_since=${toDay(noon)}`)).data);
  const added = ids(after).filter(id => !ids(before).includes(id));
  // Pending purchases keep their earlier day but settle later, so the update has to go by when
  // they posted. It may bring more than these.
  expect(update).toEqual(expect.arrayContaining([...added, ...ids(pending)]));
});

// The juggler has exactly five bills and no pay without `unconfirmed`, just enough for the check
// below; the spender has three in all.
it.each(['saver', 'londoner', 'juggler'])(
  'pays the bills and wages of a %s on the days it announced',
  async who => {
    let now = noon;
    const { ask } = openFor(who, () => now);
    const recurring = [
      ...(await ask('GET api/v2/recurring/out')).data,
      ...(await ask('GET api/v2/recurring/in')).data,
    ];
    // Without this, an empty list would pass, as the loop would check nothing.
    expect(recurring.length).toBeGreaterThan(4);
    for (const { id, attributes } of recurring) {
      const day = attributes['next-payment-expected'];
      expect(day > toDay(noon)).toBe(true);
      // Bills come before income in the list, so the clock may also jump back here. With a time
      // and no zone, the string is read as local time.
      now = new Date(`${day}T09:00`);
      const { data } = await ask(`GET api/v1/transactions?from=${day}&to=${day}`);
      const links = data.flatMap((each: any) => [
        each.attributes['bill-id'],
        each.attributes['recurring-income-id'],
      ]);
      expect(links).toContain(id);
    }
  },
);

it('keeps what the user changes, through a restart', async () => {
  const first = openFor('spender');
  const [transaction] = (await first.ask('GET api/v1/transactions')).data.filter(
    (each: any) => each.attributes.description === 'City Transit',
  );
  await first.ask(`PATCH api/v1/transactions/${transaction.id}`, {
    data: { attributes: { transaction_category_id: '10', categorize_all_transactions: true } },
  });
  const [candidate] = (await first.ask('GET api/v1/smart_bill_candidates')).data;
  // The amount is in whole units, not cents.
  await first.ask('POST api/v1/smart_bills/create_multiple_bills', {
    selected: [{ id: candidate.id, amount: 30, schedule: 'monthly' }],
    rejected: [],
  });

  // A second sign-in that shares only the snapshot with the first, so whatever wasn't saved is
  // lost.
  const { ask } = signIn('spender', modules, { now: () => noon, saved: first.backend.snapshot() });
  const rides = (await ask('GET api/v1/transactions')).data.filter(
    (each: any) => each.attributes.description === 'City Transit',
  );
  // The spender rides daily, so this takes over a hundred days of history, and shows that the one
  // change reached old rides too.
  expect(rides.length).toBeGreaterThan(100);
  for (const ride of rides) expect(ride.relationships['transaction-category'].data.id).toBe('10');
  const confirmed = (await ask('GET api/v2/recurring/out')).data;
  expect(confirmed.find((each: any) => each.id === candidate.id).attributes.amount).toBe(30);
});

// Without a bank there is no plan, so lists come back empty and balances have no days, rather than
// failing.
it('has nothing to show for someone without a bank', async () => {
  const { ask } = openFor('newcomer');
  expect(await ask('GET api/v1/logins')).toMatchObject({ data: [], meta: { 'account-balance': 0 } });
  expect(await ask('GET api/v1/accounts/main_account')).toBeNull();
  expect((await ask('GET api/v1/transactions')).data).toEqual([]);
  expect(await ask('GET api/v1/running_balance?start_date=2026-01-01&end_date=2026-02-01')).toEqual({});
  const candidate = await ask('GET api/v1/recurring_income_candidates/main_recurring_income_candidate');
  expect(candidate).toMatchObject({ data: null, meta: { flow: 'none' } });
});
