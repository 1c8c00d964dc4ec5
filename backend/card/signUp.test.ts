/*
 * Walks applicants from the first question to an open card, with the refusals, the delayed money
 * and the plan's price on the way. `applicant` wraps a sign-in with a clock that the tests can
 * move, and `put` takes the person to a given stage where a test needs it. Requests that start a
 * job are followed by `wait`, which lets time pass and reads how the job ended.
 */
import { addDays } from 'date-fns';
import { modules } from '../modules';
import { moneyOf } from '../money/ledger/money';
import { signIn } from '../testing';

const start = new Date('2030-03-12T09:00:00');
const card = 'api/v1/credit_builder_card';

function applicant(who: string, stage?: string) {
  const clock = { now: start };
  // The clock is read through a function, so moving `clock.now` is seen by the backend that is
  // already running.
  const phone = signIn(who, modules, { now: () => clock.now, print: () => {} });
  const { ask, backend, person } = phone;
  return {
    ...phone,
    put: () => ask('POST _backend/builder', { who, stage }),
    bank: () => moneyOf(backend, person.id).accounts[0]!.cents,
    balance: async () =>
      Number((await ask(`GET ${card}/profile/account_details`)).data.attributes.account.balance),
    // Names the stages still to be done; an empty list means that sign-up is finished.
    open: async (flow = 'credit_builder_card') =>
      (await ask(`GET api/v1/registration_flows?flow=${flow}`)).data.attributes.stages
        .filter((each: { completed: boolean }) => !each.completed)
        .map(({ name }: { name: string }) => name),
    // The request after the move gives the backend an occasion to act at the new time before the
    // test looks at the result.
    async later(until: Date) {
      clock.now = until;
      await ask('GET _backend/people');
    },
    // Moves the clock ten seconds on with each call, then gives "success" or the reason for the
    // failure, so that tests compare a single word either way.
    async wait(job: { data: { id: string } }) {
      clock.now = new Date(clock.now.getTime() + 10_000);
      const { status, extra } = (await ask(`GET api/v1/async_submission_logs/${job.data.id}`)).data
        .attributes;
      return status === 'success' ? status : extra['failure-reason'];
    },
  };
}

/**
 * Amounts are in whole units, not cents: 30 becomes 3000 in the backend. With `later`, the amount
 * in `scheduled_top_up` is the one that counts.
 */
const order = (amount: number, later?: object) => ({
  activation: { initial_amount: amount },
  terms: { accepted: true },
  user_settings: { automated_statement_payments: { enabled: true } },
  addresses: { shipping_address_id: 'home' },
  ...(later && { scheduled_top_up: { amount, ...later } }),
});

it('leads from nothing to a card, step by step', async () => {
  const { ask, wait, open } = applicant('spender');
  expect(await open()).toHaveLength(7);
  await ask(`POST ${card}/affordability_detail`, {
    affordability_detail: { income: '2500.50', current_debt: '0', military: false },
  });
  const details = { first_name: 'Jordan', phone_number: '2025550102', ssn: '900451002' };
  // Each call starts from good details and replaces single fields, so a failure comes from the
  // field that was replaced.
  const send = (more: object) =>
    ask('POST api/v2/fenu_plus/onboarding/vorda_user_details', {
      data: { attributes: { ...details, ...more } },
    });
  expect(await wait(await send({ postcode: '1' }))).toBe('validation_error');
  expect(await wait(await send({ ssn: '900459995' }))).toBe('address_verification_error');
  expect(await wait(await send({}))).toBe('success');
  // Two of the seven stages are done by now: affordability and the personal details.
  expect(await open()).toEqual([
    'kyc_check',
    'payment_details',
    'subscription',
    'passcode',
    'credit_builder_card',
  ]);
});

it('asks who pays for another plan for the card’s own, before there is anything to order', async () => {
  const { open } = applicant('saver');
  expect(await open()).toContain('subscription');
  // The same person is asked through another flow, whose stage joins the payment details with the
  // plan.
  expect(await open('credit_builder_card_merge_payment_and_subscription')).toContain(
    'payment_details_and_subscription',
  );
});

it('opens a card once, with money from the bank', async () => {
  const { ask, wait, open, put, balance, bank } = applicant('saver', 'credit_builder_card');
  await put();
  const before = bank();
  const first = await ask(`POST ${card}/create`, order(30));
  // The first job is still running, so the second request is told of the same one.
  expect(await ask(`POST ${card}/create`, order(30))).toEqual(first);
  expect(await wait(first)).toBe('success');
  // The card gains 30 and the bank loses exactly 3000 cents, so the first money costs no fee.
  expect([await balance(), bank() - before, await open()]).toEqual([30, -3000, []]);
  // Once the first job has ended, the same request starts a new one, which finds the open card and
  // fails.
  expect(await wait(await ask(`POST ${card}/create`, order(30)))).toBe('already_signed_up');
});

// The last two rows sit on either side of the daily limit: 499 passes it and fails for lack of
// money, while 501 fails on the limit, which is checked earlier. The row without a card skips
// `put`, so that person keeps the plan they came with.
it.each([
  ['juggler', undefined, 'non_vorda_subscription', 30],
  ['spender', '2001', 'insufficient_funds', 30],
  ['spender', '2005', 'card_restricted', 30],
  ['spender', '2006', 'fraud', 30],
  ['spender', '4242', 'insufficient_funds', 499],
  ['spender', '4242', 'initial_amount_above_limit', 501],
])('refuses an order of %s with the card %s: %s', async (who, last4, reason, amount) => {
  const { ask, wait, put, open } = applicant(who, 'credit_builder_card');
  if (last4) {
    await put();
    await ask('POST _backend/cards', { who, for: 'subscription', last4 });
  }
  expect(await wait(await ask(`POST ${card}/create`, order(amount)))).toBe(reason);
  expect(await open()).toContain('credit_builder_card');
});

it.each([
  ['once', 40, { frequency: 'one-off' }, 40],
  ['never, where it is nothing', 0, { frequency: 'one-off' }, 0],
])('moves money that was put off %s', async (_, amount, later, expected) => {
  const { ask, wait, put, balance, later: wake } = applicant('saver', 'credit_builder_card');
  await put();
  await wait(await ask(`POST ${card}/create`, order(amount, { ...later, scheduled_date: '2030-03-20' })));
  // The card is open but empty, as the money waits for its day.
  expect(await balance()).toBe(0);
  // Sixty days reach well past 20 March, so a transfer that repeated itself would show up as more
  // than 40.
  await wake(addDays(start, 60));
  expect(await balance()).toBe(expected);
});

it('makes a regular transfer of a regular amount', async () => {
  const { ask, wait, put } = applicant('spender', 'credit_builder_card');
  await put();
  const later = { frequency: 'biweekly', scheduled_date: '2030-03-20' };
  await wait(await ask(`POST ${card}/create`, order(40, later)));
  expect(await ask(`GET ${card}/recurring_top_up_schedule`)).toMatchObject({
    amount_in_cents: 4000,
    frequency: 'biweekly',
    next_top_up_date: '2030-03-20',
  });
});

it('takes the plan’s price once, from whoever has a bank that tells of them', async () => {
  const { ask, wait, put } = applicant('spender', 'subscription');
  await put();
  const subscribe = () =>
    ask('POST api/v1/subscriptions/vorda/create', {
      subscription: { plan_name: 'vorda_monthly', source: 'vorda-signup' },
      terms: { accepted: true },
    });
  // Both requests are made before the clock moves, so the second finds the first still running.
  const [first, second] = [await subscribe(), await subscribe()];
  expect(second.data.id).toBe(first.data.id);
  expect([await wait(first), await wait(await subscribe())]).toEqual(['success', 'success']);
  const paid = await ask('GET _backend/payments');
  // Three requests, two of them sharing a job, leave a single payment of 999 cents.
  expect(paid.map(({ cents }: { cents: number }) => cents)).toEqual([999]);
});
