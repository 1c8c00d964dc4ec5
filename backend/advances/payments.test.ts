/*
 * Drives the subscription, card and repayment routes of a backend for one test person at a time,
 * under a clock that the test moves. A request to subscribe or repay answers with a job; `end`
 * lets time pass and reads how that job came out, and the list of payments shows what money moved.
 * Order matters: until `end` the job is still running, and the same request gets the same job
 * again. Tests that span months jump with `moveTo` and then read the subscription or the payment
 * page.
 */
import { modules } from '../modules';
import { people } from '../people';
import { signIn } from '../testing';

const subscribe = 'POST api/v2/fenu_plus/subscriptions';
const repay = 'POST api/v2/fenu_plus/loans/trigger_repayment';
const plan = (name: string) => ({ subscription_plan_name: name, user_has_agreed_to_mass_ach: true });

/** A backend whose clock the test moves. */
function visit(who: string) {
  // The backend reads this variable whenever it asks for the time, so changing it moves the clock
  // of a backend that is already running.
  let time = new Date('2027-03-10T10:00:00Z').getTime();
  const { ask, backend } = signIn(who, modules, { now: () => new Date(time) });
  const giveCard = (purpose: string, last4: string) =>
    ask('POST _backend/cards', { who, for: purpose, last4 });
  return {
    ask,
    backend,
    giveCard,
    // Takes a bare day such as 2027-04-11, because the hour is added here. The jump also drops the
    // seconds that `end` has added.
    moveTo(day: string) {
      time = new Date(`${day}T10:00:00Z`).getTime();
    },
    async end({ data }: { data: { id: string } }) {
      // The clock has to move before the log is read, or the job would still be running and have
      // no result.
      time += 5000;
      return (await ask(`GET api/v1/async_submission_logs/${data.id}`)).data.attributes;
    },
    payments: () => ask('GET _backend/payments'),
  };
}

it('takes one payment for a subscription, however often it is asked, and only as the job ends', async () => {
  const { ask, end, giveCard, payments } = visit('spender');
  await giveCard('subscription', '4242');
  const job = await ask(subscribe, plan('vordaMonthly'));
  expect((await ask(subscribe, plan('vordaMonthly'))).data.id).toBe(job.data.id);
  expect(await payments()).toEqual([]);

  expect(await end(job)).toMatchObject({ status: 'success' });
  // The first job is over by now, so this request can’t be answered with it. It shows that an
  // active subscriber isn’t charged again.
  await end(await ask(subscribe, plan('vordaMonthly')));
  expect(await payments()).toMatchObject([{ for: 'subscription', cents: 999, card: '4242' }]);
  expect((await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes.state).toBe('active');
  expect((await ask('GET api/v1/environment_configuration')).app_feature_flags.has_plus_subscription).toBe(
    'true',
  );
});

// Each entry is one attempt, in order: 2001 refuses twice, while 2004 refuses once and then pays,
// which leaves no reason to report.
it.each([
  ['2001', ['insufficient_funds', 'insufficient_funds']],
  ['2004', ['try_again_later', undefined]],
])('refuses a payment by the card that ends in %s', async (last4, reasons) => {
  const { ask, end, giveCard } = visit('spender');
  await giveCard('subscription', last4);
  for (const reason of reasons) {
    // Each attempt ends before the next begins. Otherwise the second request would get the running
    // job, and with it the first reason again.
    const { extra } = await end(await ask(subscribe, plan('monthly')));
    expect(extra['failure-reason']).toBe(reason);
  }
});

it('is repaid once, and owed nothing afterwards', async () => {
  const { ask, end, payments } = visit('juggler');
  const job = await ask(repay);
  expect((await ask(repay)).data.id).toBe(job.data.id);
  expect((await ask('GET api/v2/fenu_plus/loans/repayment_status')).status).toBe('last_repayment_failed');
  await end(job);
  // Nothing is owed any more, so this request starts a job that moves no money and the count below
  // stays at one.
  await end(await ask(repay));
  expect(await payments()).toHaveLength(1);
  expect((await ask('GET api/v2/fenu_plus/loans/repayment_status')).status).toBe('no_active_loan');
});

it('settles a subscription whose payment has bounced on the page for it', async () => {
  const { ask, payments } = visit('saver');
  await ask('POST _backend/subscription', { who: 'saver', state: 'pending_lapse' });
  expect(await ask('GET profile/payment-methods')).toContain('Pay $5.99 now');
  await ask('POST profile/payment-methods');
  // The second tap finds no bill missing and takes nothing, so one payment is left to count.
  await ask('POST profile/payment-methods');
  expect(await payments()).toHaveLength(1);
  expect((await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes.state).toBe('active');
});

it('is paid for again each month, with what a discount takes off the first bills', async () => {
  const { ask, end, payments, moveTo, giveCard } = visit('spender');
  // Starting on the 31st tests the end of the month: the next bill has to fall on 30 April, not on
  // a day that April lacks.
  moveTo('2027-03-31');
  await giveCard('subscription', '1111');
  await end(await ask(subscribe, plan('vordaMonthly')));
  const active = async () => (await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes;
  moveTo('2027-04-20');
  expect((await active())['billing-cycle']).toBe('on the last day of every month');
  // By 1 August five bills have come: 31 March, 30 April, 31 May, 30 June and 31 July. The first
  // three cost 999 cents, the last two 1499.
  moveTo('2027-08-01');
  await active();
  const mine = (await payments()).filter(({ card }: any) => card === '1111');
  expect(mine.map(({ cents, currency }: any) => [cents, currency])).toEqual(
    [999, 999, 999, 1499, 1499].map(cents => [cents, 'USD']),
  );
});

it('lets whoever has cancelled go when their paid time ends', async () => {
  const { ask, backend, payments, moveTo } = visit('saver');
  const userId = people(backend).find('saver')!.id;
  await ask('POST _backend/subscription', { who: 'saver', state: 'active_pending_cancellation' });
  const active = async () => (await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes;
  const { 'end-at': end } = await active();
  // `end-at` goes straight into `moveTo`, so it has to be a bare day.
  moveTo(end);
  expect(await active()).toMatchObject({ state: 'cancelled' });
  expect((await payments()).filter((each: any) => each.user_id === userId)).toEqual([]);
});

// The days lie just after the bills: a plan taken on 10 March 2027 is next due on 10 April if
// monthly, and on 10 March 2028 if annual. From there both go through the same three states, a
// month apart.
it.each([
  ['monthly', ['2027-04-11', '2027-05-11', '2027-06-11']],
  ['annual', ['2028-03-11', '2028-04-11', '2028-05-11']],
])('ends a plan that is paid %s, once its bill was missing for months', async (name, days) => {
  const { ask, end, moveTo, giveCard } = visit('spender');
  await giveCard('subscription', '4242');
  await end(await ask(subscribe, plan(name)));
  // The first bill needs a card that pays. This one then replaces it and refuses the later bills.
  await giveCard('subscription', '2001');
  const states = [];
  for (const day of days) {
    moveTo(day);
    states.push((await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes.state);
  }
  expect(states).toEqual(['active_pending_lapse', 'pending_lapse', 'lapsed']);
});

it('takes a missing bill from a card that pays, at what that bill costs', async () => {
  const { ask, payments, moveTo, giveCard } = visit('builder');
  await giveCard('subscription', '2001');
  moveTo('2027-04-11');
  // The discount of the first months is long over.
  expect(await ask('GET profile/payment-methods')).toContain('Pay $14.99 now');
  await giveCard('subscription', '4242');
  moveTo('2027-05-11');
  expect(await ask('GET profile/payment-methods')).not.toContain('Pay $');
  // Matching an array also compares its length, so the missing bill has been taken exactly once.
  expect((await payments()).filter((each: any) => each.for === 'subscription')).toMatchObject([
    { user_id: '1006', cents: 1499 },
  ]);
});

it('takes no money from a card that has expired', async () => {
  const { ask, end } = visit('spender');
  // Asked directly, since `giveCard` passes no year. The number is one that pays elsewhere, which
  // leaves the date as the reason for the refusal.
  await ask('POST _backend/cards', { who: 'spender', for: 'subscription', last4: '4242', year: 2020 });
  const { extra } = await end(await ask(subscribe, plan('monthly')));
  expect(extra['failure-reason']).toBe('card_expired');
});
