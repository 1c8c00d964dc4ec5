/*
 * Plays advances through from request to repayment on a clock that the tests move by hand. A test
 * opens a visit, brings the person into a named state or sends the requests itself, lets days
 * pass, and then compares loans, charges, pushes or answers with fixed dates. Some checks go
 * through requests, others read the loan book and the payments directly. The dates follow from the
 * start of the visit, by default Friday 2027-01-01 at 10:00, so moving it shifts business days and
 * paydays as well.
 */
import { addDays, parseISO } from 'date-fns';
import { modules } from '../modules';
import { toDay } from '../money/ledger/schedule';
import { pushesSince } from '../shell/pushes';
import { signIn } from '../testing';
import { paymentsOf } from './cards';
import { loansOf } from './loans';
import { lendTo } from './states';

/** A backend whose clock the test moves; nobody asks it anything meanwhile. */
function visit(who: string, now = '2027-01-01T10:00:00') {
  // The backend reads this variable through a closure, so assigning a new date is enough to move
  // its clock.
  let time = new Date(now);
  const { ask, backend, person } = signIn(who, modules, { now: () => time });
  return {
    ask,
    backend,
    who,
    // Jumps the whole span at once and then sends a single request; what fell due in between has
    // to be made up for with its own dates, not with that of the request.
    pass(days: number) {
      time = addDays(time, days);
      return ask('GET api/v1/quick_cover/settings');
    },
    details: async () => (await ask('GET api/v1/odc_details')).data.attributes,
    // Leaves out the seeded loans of a visit that starts on 2027-01-01, the latest of which was
    // asked for 15 days earlier. With a start on 2027-01-28 juggler's would be from 2027-01-13 and
    // slip through, so those tests use newest or charged.
    loans: () => loansOf(backend, person.id).filter(({ askedAt }) => askedAt >= '2026-12-31'),
    newest: () => loansOf(backend, person.id).at(-1)!,
    charged: () =>
      paymentsOf(backend).filter(payment => payment.for === 'repayment' && payment.user_id === person.id),
  };
}
const day = (text?: string) => text && toDay(parseISO(text));

it('has done on its own day what nobody has asked for since', async () => {
  const visitor = visit('saver');
  lendTo(visitor.backend, 'saver', 'requested');
  await visitor.pass(60);
  const [loan] = visitor.loans();
  // Three business days after Friday 2027-01-01 is Wednesday 2027-01-06, as the weekend doesn't
  // count. The repayment bears the due day, though the only request came on day 60.
  expect([day(loan!.paidOutAt), day(loan!.repaid[0]!.at)]).toEqual(['2027-01-06', loan!.dueOn]);
  expect(visitor.charged()).toMatchObject([{ cents: 7_500 }]);
});

it('covers a low balance, month by month, however often it is asked', async () => {
  const [daily, once] = await Promise.all(
    [1, 75].map(async days => {
      const visitor = visit('spender');
      await visitor.ask('POST _backend/subscription', { who: 'spender', state: 'active' });
      await visitor.ask('POST _backend/cards', { who: 'spender', for: 'advance', last4: '4242' });
      const attributes = { opted_in: true, balance_threshold: 150, terms_and_conditions_accepted: true };
      await visitor.ask('PUT api/v1/quick_cover/settings', { data: { attributes } });
      // Either 75 steps of one day or one step of 75, so both backends end at the same moment.
      for (let passed = 0; passed < 75; passed += days) await visitor.pass(days);
      return visitor.loans();
    }),
  );
  // Without this, two empty lists would pass as equal.
  expect(daily!.length).toBeGreaterThan(1);
  // Compares whole loans, ids and timestamps included, so covering must not depend on when a
  // request happens to come in.
  expect(daily).toEqual(once);
  expect(daily!.every(({ cents }) => cents <= 10_000)).toBe(true);
});

it('offers no day for the return on which a standard payout may not have come yet', async () => {
  const { loan_repayment_options: options } = await visit('saver').ask(
    'GET api/v2/fenu_plus/onboarding/loan_repayment_options',
  );
  // Express money is there within a minute, but standard money asked for on 2027-01-01 comes on
  // 2027-01-06, and its first day for the return has to lie after that.
  expect(options.express.repayment_window.available_repayment_dates[0]).toBe('2027-01-05');
  expect(options.standard.repayment_window.available_repayment_dates[0]).toBe('2027-01-08');
});

it('lends nothing by an agreement whose day can’t be had any more', async () => {
  const visitor = visit('saver');
  const day = '2027-01-05';
  const terms = { repayment_date: day, cover_amount: 50, payout_priority: 'express' };
  const agreed = await visitor.ask('POST api/v2/fenu_plus/loan_agreements', { data: { attributes: terms } });
  // 2027-01-05 is the first day that express offers on 2027-01-01, so waiting one day is enough to
  // lose it.
  await visitor.pass(1);
  // The requests for the agreement and the loan answer with the id of a log; what came of them is
  // read from there, after the clock has moved on.
  const outcomeOf = async ({ data }: any) =>
    (await visitor.ask(`GET api/v1/async_submission_logs/${data.id}`)).data.attributes.extra;
  const { idempotency_record_id } = await outcomeOf(agreed);
  const request = {
    idempotency_record_id,
    amount: 50,
    specified_repayment_on: day,
    payout_priority: 'express',
  };
  const asked = await visitor.ask('POST api/v2/fenu_plus/loans', { data: { attributes: request } });
  await visitor.pass(1);
  expect(await outcomeOf(asked)).toMatchObject({ 'failure-reason': 'loan_in_wrong_state' });
  expect(visitor.loans()).toEqual([]);
});

it.each(['active_pending_lapse', 'pending_lapse'])('keeps the offer of whoever has %s', async state => {
  const visitor = visit('saver');
  lendTo(visitor.backend, 'saver', 'none');
  await visitor.ask('POST _backend/subscription', { who: 'saver', state });
  expect(await visitor.details()).toMatchObject({ state: 'sticky-eligibility' });
});

it('counts no advance whose payout has failed', async () => {
  const visitor = visit('saver');
  lendTo(visitor.backend, 'saver', 'payout_failed');
  // A failed payout leaves nothing owed and no repayment on record, so it is neither an open loan
  // nor the start of a wait.
  expect(await visitor.details()).toMatchObject({ state: 'sticky-eligibility' });
  lendTo(visitor.backend, 'saver', 'never');
  expect(await visitor.details()).toMatchObject({ state: 'sticky-eligibility', 'paid-loan-number': 0 });
});

it('takes what there is, and the rest later, if that was agreed', async () => {
  const visitor = visit('juggler', '2027-01-28T10:00:00');
  lendTo(visitor.backend, 'juggler', 'active');
  // Changes the loan in the book itself, since the filter in loansOf hands out the same objects.
  Object.assign(visitor.newest(), { cents: 30_000, mayBeInParts: true });
  await visitor.pass(60);
  // One part is 30_000 / 3 = 10_000. The balance doesn't reach the full sum but does reach a part;
  // a later try asks for all that is left first, and gets the 20_000 in one go.
  expect(visitor.charged().map(({ cents }) => cents)).toEqual([10_000, 20_000]);
});

it('charges once, though a repayment by hand meets the one that comes by itself', async () => {
  // Two seconds before the collection at 18:00, so that the repayment by hand and the planned one
  // nearly coincide.
  const visitor = visit('saver', '2027-01-08T17:59:58');
  lendTo(visitor.backend, 'saver', 'due');
  await visitor.ask('POST api/v2/fenu_plus/loans/trigger_repayment');
  await visitor.pass(1);
  expect(visitor.charged()).toHaveLength(1);
});

it('tries an overdue advance again when pay has come, until it is paid back', async () => {
  const visitor = visit('juggler');
  const status = async () => (await visitor.ask('GET api/v2/fenu_plus/loans/repayment_status')).status;
  await visitor.pass(1);
  // This is still the seeded miss: at 10:00 the next try, planned for the evening, is yet to come.
  expect(await status()).toBe('last_repayment_failed');
  await visitor.pass(60);
  // A try that fails notes no payment, so the list holds just the one that succeeded, however many
  // came before it.
  expect(visitor.charged()).toMatchObject([{ cents: 7_500 }]);
  expect(await status()).toBe('no_active_loan');
});

it('tries again on payday what was to go back in parts and didn’t', async () => {
  const visitor = visit('juggler', '2027-01-28T10:00:00');
  await visitor.ask('POST _backend/cards', { who: 'juggler', for: 'advance', last4: '2001' });
  lendTo(visitor.backend, 'juggler', 'in_parts');
  await visitor.pass(8);
  expect(visitor.newest().missedOn).toBe('2027-02-04');
  await visitor.ask('POST _backend/cards', { who: 'juggler', for: 'advance', last4: '4242' });
  // By 2027-02-12 the missed part has been taken, well before the fortnight to the next part is
  // over: after a miss the next payday counts, not the rhythm of the parts.
  await visitor.pass(7);
  expect(visitor.charged()).toMatchObject([{ cents: 2_500 }]);
});

// Each row gives the state, the days to let pass and the expected bills, in dollars. An overdue
// advance is expected on payday, 2027-01-04, not on its old due day, and stays in the budget that
// morning because it is collected only at 18:00.
it.each([
  ['due today', 'due', 0, [['2027-01-01', 75]]],
  ['in parts', 'in_parts', 0, [['2027-01-08', 25]]],
  ['overdue, before payday', 'overdue', 1, [['2027-01-04', 75]]],
  ['overdue, on payday', 'overdue', 3, [['2027-01-04', 75]]],
])(
  'has the budget reckon with an advance on the day on which it is taken: %s',
  async (_, state, days, dues) => {
    const visitor = visit('saver');
    lendTo(visitor.backend, 'saver', state);
    await visitor.pass(days);
    const { data } = await visitor.ask('GET api/v2/beta_budgets');
    const bills = data.flatMap(({ attributes }: any) => attributes['upcoming-bills']);
    const own = bills.filter(({ description }: any) => description === 'Fenu Advance');
    expect(own.map((bill: any) => [bill.nextPaymentExpected, bill.amount])).toEqual(dues);
  },
);

it('has phones look at the bank and at the budget again when an advance comes, and when it goes back', async () => {
  const visitor = visit('saver');
  lendTo(visitor.backend, 'saver', 'requested');
  const told = () => pushesSince(visitor.backend, visitor.newest().userId).map(({ data }) => data.key);
  expect(told()).toEqual(expect.arrayContaining(['loan_state_change', 'budget_updated']));
  // Five days lead to 2027-01-06 at 10:00, exactly when the standard payout arrives, and three
  // more to the time after the repayment. Only money that moves calls for refresh_transactions,
  // which is why it isn't expected right after the request.
  for (const day of [5, 3]) {
    await visitor.pass(day);
    expect(told()).toEqual(
      expect.arrayContaining(['loan_state_change', 'budget_updated', 'refresh_transactions']),
    );
  }
});
