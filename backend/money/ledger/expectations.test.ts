/*
 * Checks how what a user says of a bill or of pay combines with the payments that really come. A
 * table of cases calls `nextPayment` directly with made-up days. The other tests sign somebody in,
 * change a bill or pay through the API, move the clock past a payment and read the budget periods
 * or recurring lists again. Order matters in these: what is read before a change is the measure
 * for what is read after it.
 */
import { parseISO } from 'date-fns';
import { signIn } from '../../testing';
import { bills } from '../bills';
import { budget } from '../budget';
import { income } from '../income';
import { transactions } from '../transactions';
import { nextPayment } from './expectations';
import type { Schedule } from './schedule';

/**
 * In order: the name, the rhythm seen and a day it is known to fall on, the day and the schedule
 * the user named, the payments made since 1 March, today, and what should come out.
 */
type Case = [string, Schedule, string, string | undefined, Schedule | undefined, string[], string, object];
/**
 * `missedDay` stays in the object even when undefined, and `toMatchObject` compares it then too. A
 * case that names no missed day therefore also checks that none is reported.
 */
const due = (nextDay: string, missedDay?: string) => ({ nextDay, missedDay, isOver: false });

// The fortnightly cases show where a payment stops being the one that was meant: pay on 12 March
// counts as the pay named for the 15th, but not as that named for the 20th, which stays due. A
// monthly payment has no such limit, so rent on 1 April settles even a day named for the 20th.
it.each<Case>([
  [
    'goes by what was seen',
    'monthly',
    '2026-03-01',
    undefined,
    undefined,
    [],
    '2026-04-10',
    due('2026-05-01'),
  ],
  [
    'comes on the day named',
    'monthly',
    '2026-03-01',
    '2026-04-15',
    undefined,
    [],
    '2026-04-10',
    due('2026-04-15'),
  ],
  ['is due today', 'monthly', '2026-03-01', '2026-04-10', undefined, [], '2026-04-10', due('2026-04-10')],
  [
    'came before the day named',
    'monthly',
    '2026-03-01',
    '2026-04-05',
    undefined,
    ['2026-04-01'],
    '2026-04-02',
    due('2026-05-01'),
  ],
  [
    'came long before it',
    'monthly',
    '2026-03-01',
    '2026-04-20',
    undefined,
    ['2026-04-01'],
    '2026-04-02',
    due('2026-05-01'),
  ],
  [
    'came after it',
    'monthly',
    '2026-03-04',
    '2026-04-01',
    undefined,
    ['2026-04-04'],
    '2026-04-08',
    due('2026-05-04'),
  ],
  [
    'didn’t come',
    'monthly',
    '2026-03-04',
    '2026-04-01',
    undefined,
    [],
    '2026-04-02',
    due('2026-05-01', '2026-04-01'),
  ],
  [
    'was pay three days early',
    'fortnightly',
    '2026-02-26',
    '2026-03-15',
    undefined,
    ['2026-03-12'],
    '2026-03-12',
    due('2026-03-26'),
  ],
  [
    'was another pay',
    'fortnightly',
    '2026-02-26',
    '2026-03-20',
    undefined,
    ['2026-03-12'],
    '2026-03-12',
    due('2026-03-20'),
  ],
  [
    'was pay that came shortly before the middle of the month',
    'fortnightly',
    '2026-02-27',
    '2026-03-15',
    'semi_monthly',
    ['2026-03-13'],
    '2026-03-14',
    due('2026-03-31'),
  ],
  [
    'was paid once',
    'monthly',
    '2026-03-01',
    '2026-04-01',
    'one_off',
    ['2026-04-01'],
    '2026-04-02',
    { isOver: true },
  ],
  [
    'is still to be paid once',
    'monthly',
    '2026-03-01',
    '2026-04-01',
    'one_off',
    [],
    '2026-03-31',
    due('2026-04-01'),
  ],
  [
    'has another rhythm from then on',
    'monthly',
    '2026-03-01',
    '2026-04-05',
    'weekly',
    ['2026-04-02'],
    '2026-04-03',
    due('2026-04-09'),
  ],
])('%s', (_, seen, known, nextDay, schedule, since, today, expected) => {
  // Without a named day `paidUntil` is undefined as well, so no payment can count as the one that
  // was meant and the rhythm seen decides alone.
  const said = { nextDay, schedule, paidUntil: nextDay && '2026-03-01' };
  // Newest first, as `nextPayment` expects: it takes the first entry as the latest payment and
  // searches from the end for the earliest one after `paidUntil`.
  const paid = [...since, '2026-03-01', '2026-02-01'];
  expect(nextPayment({ schedule: seen, known }, said, paid, parseISO(`${today}T10:00`))).toMatchObject(
    expected,
  );
});

const modules = [bills, income, budget, transactions];
/**
 * Bills and budget targets take their changes in this wrapping; recurring incomes are sent under
 * `recurring_income` instead.
 */
const patch = (attributes: object) => ({ data: { attributes } });

/** Somebody at ten in the morning of a day, and of those to which the clock is moved. */
function on(day: string, who: string) {
  // The clock is handed over as a function that reads this variable, so `moveTo` takes effect from
  // the next request on, with the same person still signed in.
  let now = parseISO(`${day}T10:00`);
  const { ask } = signIn(who, modules, { now: () => now });
  const periods = async () =>
    (await ask('GET api/v2/beta_budgets')).data.map(({ attributes }: any) => attributes) as any[];
  // Gives an empty list when no rent is due in the period, but throws when there is no period of
  // that kind.
  const rentIn = async (wanted: string) =>
    (await periods())
      .find(({ kind }) => kind === wanted)
      ['upcoming-bills'].filter(({ description }: any) => /Rentals/.test(description));
  return { ask, periods, rentIn, moveTo: (next: string) => (now = parseISO(`${next}T10:00`)) };
}

it('leaves this month’s payment alone when next month’s is saved', async () => {
  const { ask, rentIn, moveTo } = on('2026-04-01', 'londoner');
  await ask('POST api/v1/beta_budget_targets', patch({ amount: 2500, budget_type: 'monthly' }));
  const [now] = await rentIn('current');
  const [next] = await rentIn('future');
  // The id is that of the payment after the next one, so saving it must go to that payment and not
  // to the whole bill.
  const save = (day: string, amount = 980) =>
    ask(`PATCH api/v1/bills/${next.id}`, patch({ amount, next_payment_expected: day }));

  // Saving the day and amount that were expected anyway must change nothing. The second save
  // brings real news and still has to leave April as it was.
  await save(next.nextPaymentExpected);
  expect(await rentIn('current')).toEqual([now]);
  await save('2026-05-05', 1000);
  expect(await rentIn('current')).toEqual([now]);
  const later = { nextPaymentExpected: '2026-05-05', amount: 1000 };
  expect(await rentIn('future')).toMatchObject([later]);

  moveTo('2026-04-20');
  expect(await rentIn('current')).toEqual([]);
  // April's rent has been paid by now, so the payment that was changed ahead is the next one and
  // goes by the id that April's had.
  expect(await rentIn('future')).toMatchObject([{ ...later, id: now.id }]);
});

it('keeps a later payment one payment when the one before it comes on another day than was said', async () => {
  const { ask, rentIn, moveTo } = on('2026-04-01', 'londoner');
  await ask('POST api/v1/beta_budget_targets', patch({ amount: 2500, budget_type: 'monthly' }));
  const [{ id }] = await rentIn('current');
  // It is paid on the 2nd.
  await ask(`PATCH api/v1/bills/${id}`, patch({ next_payment_expected: '2026-04-04' }));
  const [next] = await rentIn('future');
  const later = { next_payment_expected: '2026-05-06', amount: 1000 };
  await ask(`PATCH api/v1/bills/${next.id}`, patch(later));
  moveTo('2026-04-20');
  // `toMatchObject` wants arrays of the same length, so this also rules out a second rent in May.
  // The later change was saved while 4 April was expected before it, though the money went out on
  // the 2nd.
  expect(await rentIn('future')).toMatchObject([{ amount: 1000, nextPaymentExpected: '2026-05-06' }]);
});

it('takes a change to a payment that was changed ahead, once it is the next one', async () => {
  const { ask, rentIn, moveTo } = on('2026-04-01', 'londoner');
  await ask('POST api/v1/beta_budget_targets', patch({ amount: 2500, budget_type: 'monthly' }));
  const [ahead] = await rentIn('future');
  await ask(`PATCH api/v1/bills/${ahead.id}`, patch({ amount: 1000, next_payment_expected: '2026-05-05' }));
  moveTo('2026-05-01');
  const [next] = await rentIn('current');
  expect(next).toMatchObject({ amount: 1000, nextPaymentExpected: '2026-05-05' });

  // What was said ahead for 5 May is still stored at this point. The new day and amount must win
  // over it, and must also outlast the change to the following payment below.
  await ask(`PATCH api/v1/bills/${next.id}`, patch({ amount: 1100, next_payment_expected: '2026-05-07' }));
  const changed = { amount: 1100, nextPaymentExpected: '2026-05-07' };
  expect(await rentIn('current')).toMatchObject([changed]);
  const [following] = await rentIn('future');
  await ask(`PATCH api/v1/bills/${following.id}`, patch({ amount: 1200 }));
  expect(await rentIn('current')).toMatchObject([changed]);
});

it('has no second payment within days of one that was moved', async () => {
  const { ask, periods, moveTo } = on('2026-03-10', 'saver');
  const [pay] = (await ask('GET api/v2/recurring/in')).data;
  const changed = { frequency: 'semi_monthly', next_payment_expected: '2026-03-29' };
  await ask(`PATCH api/v1/recurring_incomes/${pay.id}`, { recurring_income: changed });
  moveTo('2026-03-20');
  // Twice a month would also fall on 31 March, two days after the day named. That the period runs
  // until 14 April shows that this one was passed over and the next pay is that of the 15th.
  expect((await periods()).at(-1)).toMatchObject({ 'start-date': '2026-03-29', 'end-date': '2026-04-14' });
});

it.each([
  ['set to be paid once', { schedule: 'one_off' }],
  ['moved some days', { next_payment_expected: '2026-04-06' }],
])('counts a bill as spent or as due, never as both: %s before it was paid', async (_, changed) => {
  const { ask, rentIn, periods, moveTo } = on('2026-04-01', 'londoner');
  await ask('POST api/v1/beta_budget_targets', patch({ amount: 2500, budget_type: 'monthly' }));
  const left = async () => (await periods()).find(({ kind }) => kind === 'current')['left-after-bills'];
  const [{ id }] = await rentIn('current');
  const before = await left();
  await ask(`PATCH api/v1/bills/${id}`, patch(changed));
  // Neither change takes the rent out of April, so it is still due once and what is left stays the
  // same.
  expect(await rentIn('current')).toHaveLength(1);
  expect(await left()).toBe(before);
  moveTo('2026-04-02');
  expect(await rentIn('current')).toEqual([]);
  // Rent counted both as spent and as due would lower what is left by a further 980. The
  // comparison is not for equality because other purchases may be made between the two days.
  expect(before - (await left())).toBeLessThan(980);
});

it.each(['City Transit', 'Streamlet'])(
  'counts what was paid once and is called a bill afterwards as spent only: %s',
  async shop => {
    const { ask, periods } = on('2027-03-25', 'saver');
    const current = async () => (await periods()).find(({ kind }) => kind === 'current');
    const before = await current();
    const { data } = await ask('GET api/v1/transactions');
    const paid = data.find(({ attributes }: any) => attributes.description === shop);
    const day = paid.attributes['corrected-made-on'];
    // A purchase from an earlier period would leave this period's sum alone in any case, and the
    // test would then prove nothing.
    expect(day >= before['start-date']).toBe(true);
    // The day named is the one on which it was paid already, so the new bill must count as settled
    // and not fall due again.
    const details = { amount: 15.99, schedule: 'one_off', next_payment_expected: day };
    await ask('POST api/v1/bills', { ids: [paid.id], ...details });
    expect((await current())['left-after-bills']).toBe(before['left-after-bills']);
  },
);

it('goes on following the payments of a bill that was saved as it was, until somebody names an amount', async () => {
  const { ask, moveTo } = on('2026-04-01', 'saver');
  const find = async () =>
    (await ask('GET api/v2/recurring/out')).data.find(({ attributes }: any) =>
      /Energy/.test(attributes.description),
    );
  const { id, attributes: before } = await find();
  const save = (amount: number) =>
    ask(
      `PATCH api/v1/bills/${id}`,
      patch({ amount, schedule: 'monthly', next_payment_expected: '2026-04-09' }),
    );
  // The amount equals the expected one, so it is not kept as the user's own, and the payment made
  // by 12 April can change it. The 50 saved later differs and is kept through the payment in May.
  await save(before.amount);
  moveTo('2026-04-12');
  const { attributes } = await find();
  expect(attributes.amount).not.toBe(before.amount);

  await save(50);
  moveTo('2026-05-12');
  expect((await find()).attributes.amount).toBe(50);
});

it('goes on from the expected day when a schedule is changed without one', async () => {
  const { ask } = on('2026-04-01', 'londoner');
  const find = async () =>
    (await ask('GET api/v2/recurring/out')).data.find(({ attributes }: any) => attributes.amount === 980);
  const { id } = await find();
  await ask(`PATCH api/v1/bills/${id}`, patch({ schedule: 'yearly' }));
  // A schedule without a day goes on from the day that was expected, so the first yearly payment
  // is still 2 April and not a year after the last one.
  expect((await find()).attributes['next-payment-expected']).toBe('2026-04-02');
});

it('begins a budget on the day that pay came, though it was expected later', async () => {
  const { ask, periods, moveTo } = on('2027-03-10', 'saver');
  const [pay] = (await ask('GET api/v2/recurring/in')).data;
  const changed = { next_payment_expected: '2027-03-15' };
  await ask(`PATCH api/v1/recurring_incomes/${pay.id}`, { recurring_income: changed });
  const spans = async () => (await periods()).slice(-2).map(each => [each['start-date'], each['end-date']]);
  expect((await spans())[1]![0]).toBe('2027-03-15');
  moveTo('2027-03-12');
  // Pay came on the 12th, three days before the day named, and the period moves with it. The next
  // one counts from the real day: 12 March and 14 days give the 26th, not the 29th.
  expect(await spans()).toEqual([
    ['2027-03-12', '2027-03-25'],
    ['2027-03-26', '2027-04-08'],
  ]);
});
