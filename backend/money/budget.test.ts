/*
 * Runs the budget together with transactions, bills, income and chat, and checks that their
 * figures agree. One long test works the periods out again from the plain transactions on many
 * days; the others follow a user through setting up, limits, late payments and having no bank.
 * Requests within a test share one user's state, so their order counts, and time passes only where
 * a test moves `now`. Sums are compared in whole cents, so that fractions cannot drift apart.
 */
import { addDays, addHours, differenceInCalendarDays, parseISO } from 'date-fns';
import { chat } from '../assistant/chat/chat';
import { signIn } from '../testing';
import { bills } from './bills';
import { budget } from './budget';
import { income } from './income';
import { toDay } from './ledger/schedule';
import { transactions } from './transactions';

const modules = [transactions, bills, income, budget, chat];
/**
 * Months count from nought here: this is 20 January 2027, ten in the morning.
 */
const begin = new Date(2027, 0, 20, 10);
/**
 * Takes strings as well as numbers, as both occur on the wire. Null becomes 0, and something
 * undefined becomes NaN.
 */
const cents = (amount: unknown) => Math.round(Number(amount) * 100);
const total = (list: { amount: unknown }[]) => list.reduce((sum, { amount }) => sum + cents(amount), 0);

const budgetsOf = async (ask: (request: string) => Promise<any>) => {
  const { data, meta } = await ask('GET api/v2/beta_budgets');
  // Without a budget `data` is null, which becomes an empty list here so that tests can loop over
  // it.
  return { periods: (data ?? []).map(({ attributes }: any) => attributes), meta };
};
const currentOf = (periods: any[]) => periods.find(({ kind }) => kind === 'current');
/**
 * `amount` is in whole units of the currency, not in cents. The flag for category limits follows
 * from the list, so the two cannot contradict each other.
 */
const setLimit = (ask: any, amount: number, budget_type: string, category_targets: object[] = []) =>
  ask('POST api/v1/beta_budget_targets', {
    data: {
      attributes: {
        amount,
        budget_type,
        category_target_limits: category_targets.length > 0,
        category_targets,
      },
    },
  });

it.each(['saver', 'spender', 'londoner', 'juggler'])(
  'adds up to the transactions and bills of a %s, whatever the day',
  async who => {
    let now = begin;
    const { ask } = signIn(who, modules, { now: () => now });
    // With a limit, what is left is reckoned from 2500 instead of from the money that came in, so
    // both ways of reckoning are covered.
    if (who === 'spender' || who === 'juggler') await setLimit(ask, 2500, 'monthly');

    // Fourteen days are tried. Steps of 11 move the weekday by four each time, so each weekday
    // comes up twice. The hour changes too but stays within the day: after 55 days it is 55 % 14 =
    // 13 hours later, 23:00 on 16 March.
    for (let days = 0; days < 150; days += 11) {
      now = addHours(addDays(begin, days), days % 14);
      const today = toDay(now);
      // The category is only a relationship on the wire; it is put beside the attributes for the
      // filter below.
      const all = (await ask('GET api/v1/transactions')).data.map(({ attributes, relationships }: any) => ({
        ...attributes,
        category: relationships['transaction-category'].data.id,
      }));
      const { periods } = await budgetsOf(ask);

      for (const period of periods) {
        const { 'start-date': start, 'end-date': end, kind } = period;
        // Both the first and the last day belong to a period. Category 2 is left out here because
        // the budget's own sums do not count it either.
        const counted = all.filter(
          (each: any) =>
            each['corrected-made-on'] >= start && each['corrected-made-on'] <= end && each.category !== '2',
        );
        const out = Math.abs(total(counted.filter(({ amount }: any) => amount < 0)));
        // The three sums are told apart by their position alone: still due, saved, spent.
        const [due, saved, spent] = period['money-out'].map(({ amount }: any) => cents(amount));
        expect(saved + spent).toBe(out);
        if (kind !== 'future') {
          expect(cents(period['money-in-total'])).toBe(
            total(counted.filter(({ amount }: any) => amount > 0)),
          );
        }
        for (const { total: sum, categoryList } of period['spending-breakdown']) {
          expect(cents(sum)).toBe(total(categoryList));
        }
        // `out` is saved and spent together, so the breakdown has to hold what was saved as well.
        expect(total(period['spending-breakdown'].map((group: any) => ({ amount: group.total })))).toBe(out);
        expect(total(period['upcoming-bills'])).toBe(due);
        expect(cents(period['money-out-total'])).toBe(due + saved + spent);
        // Without a limit this is 0 or NaN, and the money that came in is used instead. With 2500
        // to spend, 900 due, 100 saved and 700 spent, 800 are left.
        const available = cents(period['target-amount']) || cents(period['money-in-total']);
        expect(cents(period['left-after-bills'])).toBe(available - due - saved - spent);
      }

      // One period follows the other, and today lies in one of them.
      periods.slice(1).forEach((period: any, index: number) => {
        // `slice(1)` shifts the list by one, so `periods[index]` is the period before `period`.
        expect(toDay(addDays(parseISO(periods[index]['end-date']), 1))).toBe(period['start-date']);
      });
      const current = currentOf(periods);
      expect(current['start-date'] <= today && today <= current['end-date']).toBe(true);
      // Today counts as well, so the last day of a period gives 1 and the division below never
      // meets a nought.
      const daysLeft = differenceInCalendarDays(parseISO(current['end-date']), now) + 1;
      // Rounded down, so that the days together never exceed what is left: 10_000 cents over 3
      // days make 3333 each. Once the budget is overdrawn it stays at 0.
      const perDay = Math.max(0, Math.floor(cents(current['left-after-bills']) / daysLeft));
      expect([current['days-left'], cents(current['left-per-day'])]).toEqual([daysLeft, perDay]);
      const said = await ask('POST api/v1/chat', { message: true, message_text: 'left until payday' });
      // Without its commas, a sum such as $1,234.50 is matched as one number.
      const text = said.fenu_messages[0].text.replaceAll(',', '');
      // Where the assistant is more careful, it names the budget's figure beside its own.
      const named = [...text.matchAll(/[$£](\d+(\.\d+)?)/g)].map(([, sum]) => cents(sum));
      // The pattern catches no minus sign, so an overdrawn budget is compared by its size.
      expect(named).toContain(Math.abs(cents(current['left-after-bills'])));
      // A weekly bill can fall due several times in one period; each time needs an id of its own.
      expect(new Set(current['upcoming-bills'].map(({ id }: any) => id)).size).toBe(
        current['upcoming-bills'].length,
      );
    }
  },
);

/** Somebody who has just linked a bank, and told nothing yet. */
function newcomer(now = () => begin) {
  const signedIn = signIn('newcomer', modules, { now });
  // Set directly instead of going through the bank link. The past starts a year before `begin`, as
  // it does when `link` meets a new bank.
  signedIn.person.bank = { life: 'saver', since: '2026-01-20', isNew: true };
  const { ask, backend } = signedIn;
  const pushes = () =>
    backend
      .keep('pushes', () => ({ list: [] as { data: { key: string } }[] }))
      .list.splice(0)
      .map(({ data }) => data.key);
  return { ...signedIn, pushes, look: () => budgetsOf(ask) };
}

it('leads somebody with a bank from nothing to a budget, and back', async () => {
  const { ask, pushes, look } = newcomer();
  // Names the step that comes next: `preview` without an income, `limit` once there is one, and
  // null when a limit is set.
  const drawer = async () => (await ask('GET api/v2/beta_budgets/upsell_drawer')).data;
  expect(await look()).toMatchObject({
    periods: [],
    meta: { status: 'no_income_setup', checklist: { income: false, bills: false, limit: false } },
  });
  expect(await drawer()).toBe('preview');
  expect((await ask('GET api/v2/recurring/out')).data).toEqual([]);

  const candidates = (await ask('GET api/v1/smart_bill_candidates')).data;
  expect(candidates.length).toBeGreaterThan(5);
  // One is turned down on purpose: with nothing rejected, `completed` would be true.
  const [refused, ...selected] = candidates;
  const { meta } = await ask('POST api/v1/smart_bills/create_multiple_bills', {
    selected,
    rejected: [refused],
  });
  expect([meta.completed, ...pushes()]).toEqual([false, 'bills_updated']);
  expect((await ask('GET api/v2/recurring/out')).data).toHaveLength(selected.length);
  // Each candidate is now either confirmed or rejected, so none is left to offer.
  expect((await ask('GET api/v1/smart_bill_candidates')).data).toEqual([]);

  const main = 'GET api/v1/recurring_income_candidates/main_recurring_income_candidate';
  const { attributes } = (await ask(main)).data;
  const ids = attributes.transactions.map(({ id }: any) => id);
  const nextTransactionDate = attributes['schedule-classification'].next_transaction_date;
  await ask('POST api/v1/recurring_incomes', {
    ids,
    frequency: 'fortnightly',
    nextTransactionDate,
    amount: 2140,
  });
  expect(pushes()).toEqual(['incomes_updated']);
  expect((await look()).meta).toMatchObject({
    status: 'success',
    checklist: { income: true, bills: true, limit: false },
  });
  expect(await drawer()).toBe('limit');

  const { data: proposal } = await ask('GET api/v2/beta_budgets/setup_details?budget_type=paycheck');
  expect(proposal.suggested_target).toBe(
    proposal.categories.reduce((sum: number, { suggested_target }: any) => sum + suggested_target, 0),
  );
  await setLimit(ask, 1500, 'paycheck', [{ transaction_category_id: '9', amount: 120 }]);
  expect(pushes()).toEqual(['budget_updated']);
  const { periods, meta: done } = await look();
  expect(done.checklist.limit).toBe(true);
  expect(currentOf(periods)).toMatchObject({ 'target-amount': 1500, 'category-target-limits': true });
  expect(await drawer()).toBeNull();

  const [income] = (await ask('GET api/v2/recurring/in')).data;
  await ask(`DELETE api/v1/recurring_incomes/${income.id}`);
  // The limit was set by paycheck, so it goes along with the income, while the confirmed bills
  // stay.
  expect(await look()).toMatchObject({
    periods: [],
    meta: { status: 'no_income_setup', checklist: { income: false, bills: true, limit: false } },
  });

  // A monthly limit needs no income, as its period is simply the calendar month.
  await setLimit(ask, 2000, 'monthly');
  expect(currentOf((await look()).periods)).toMatchObject({
    'start-date': '2027-01-01',
    'end-date': '2027-01-31',
    'budget-type': 'monthly',
  });
});

it('proposes a budget by pay alone, whatever else has come in', async () => {
  let now = begin;
  const { ask } = signIn('juggler', modules, { now: () => now });
  // Moves to 23 January, so that the payments of the 22nd are there.
  now = addDays(begin, 3);
  // On one day there are the wages, something for an odd job, and money that they have moved themselves.
  const { data: week } = await ask('GET api/v1/transactions?from=2027-01-22');
  const came = week.filter(({ attributes }: any) => Number(attributes.amount) > 0);
  expect(came.length).toBeGreaterThan(1);
  const [wages] = came.sort((a: any, b: any) => b.attributes.amount - a.attributes.amount);
  // No amount is given, so the figure has to come from the payment chosen here and not from the
  // day's other money.
  await ask('POST api/v1/recurring_incomes', {
    ids: [wages.id],
    frequency: 'weekly',
    nextTransactionDate: '2027-01-29',
  });
  const { data } = await ask('GET api/v2/beta_budgets/setup_details?budget_type=paycheck');
  expect(Number(data.paycheck_amount)).toBe(Number(wages.attributes.amount));
});

it('takes no limit of nothing, but for single categories', async () => {
  const { ask } = signIn('juggler', modules, { now: () => begin });
  // 0.001 is above nought but rounds to 0 cents, and `much` is no number at all.
  for (const amount of [0, 0.001, -5, 'much']) {
    await expect(setLimit(ask, amount as number, 'monthly')).rejects.toMatchObject({ status: 422 });
  }
  await setLimit(ask, 900, 'monthly', [{ transaction_category_id: '9', amount: 0 }]);
  expect(currentOf((await budgetsOf(ask)).periods)).toMatchObject({ 'target-amount': 900 });
});

it('names the budget that is over: the banner also stands above past ones', async () => {
  const { ask } = signIn('saver', modules, { now: () => begin });
  // A limit of 1 is exceeded by practically any spending.
  await setLimit(ask, 1, 'monthly');
  expect((await budgetsOf(ask)).meta.banner?.copy).toMatch(/^Over budget (this month|since payday)/);
});

it('names every payment of a bill, so that pages count the same', async () => {
  const { ask } = signIn('saver', modules, { now: () => begin });
  const rent = (await ask('GET api/v2/recurring/out')).data.find(
    ({ attributes }: any) => attributes.amount === 1450,
  );
  // A payment a month for a year: the six that `regularRelations` stops at would be too few here.
  expect(rent.relationships.transactions.data).toHaveLength(12);
});

it('asks about pay and bills that did not come when they were expected', async () => {
  let now = begin;
  const { ask } = signIn('saver', modules, { now: () => now });
  const [pay] = (await ask('GET api/v2/recurring/in')).data;
  const bills = (await ask('GET api/v2/recurring/out')).data;
  const rent = bills.find(({ attributes }: any) => attributes.amount === 1450);
  // Both are expected a week after `begin`, so at first there is nothing to ask about.
  const changed = { next_payment_expected: '2027-01-27' };
  await ask(`PATCH api/v1/recurring_incomes/${pay.id}`, { recurring_income: changed });
  await ask(`PATCH api/v1/bills/${rent.id}`, { data: { attributes: changed } });
  expect((await budgetsOf(ask)).meta.banner?.inlineChat).toBeUndefined();

  // Two days past the expected day, both pay and rent are late.
  now = new Date(2027, 0, 29, 10);
  expect((await budgetsOf(ask)).meta.banner).toMatchObject({
    inlineChat: true,
    botRequestBody: expect.any(String),
  });
  const late = (await ask('GET api/v2/recurring/out')).data.find(({ id }: any) => id === rent.id);
  // `text` sets a missed payment apart from one with another amount, which has only a `postback`.
  expect(late.attributes).toMatchObject({
    unmatched: true,
    'unmatched-postback': { text: expect.any(String) },
  });

  // Ten days past the expected day, the banner has stopped asking.
  now = new Date(2027, 1, 6, 10);
  expect((await budgetsOf(ask)).meta.banner?.inlineChat).toBeUndefined();
});

it('answers somebody without a bank, too', async () => {
  const { ask } = signIn('newcomer', modules, { now: () => begin });
  expect(await ask('GET api/v2/beta_budgets')).toMatchObject({
    data: null,
    meta: { status: 'no_income_setup' },
  });
  const { data } = await ask('GET api/v2/beta_budgets/setup_details?budget_type=monthly');
  // With no spending to go by there are no categories, yet 1000 is still suggested, so the target
  // is not their sum here.
  expect(data).toMatchObject({ start_date: '2027-01-01', categories: [], suggested_target: 1000 });
  await setLimit(ask, 800, 'monthly');
  expect(currentOf((await budgetsOf(ask)).periods)).toMatchObject({
    'left-after-bills': 800,
    'banner-code': 'no_spending',
  });
});
