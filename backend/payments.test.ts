/*
 * Tests that subscriptions, loan repayments and a settled bounce each take a single payment, even
 * when asked for repeatedly. visit() signs somebody in on a backend whose clock stands still until
 * end() moves it, so a test can look at a job both before and after it finishes. Payments are then
 * counted through a _backend route.
 */
import { modules } from './modules';
import { signIn } from './testing';

const subscribe = 'POST api/v2/fenu_plus/subscriptions';
const repay = 'POST api/v2/fenu_plus/loans/trigger_repayment';
const plan = (name: string) => ({ subscription_plan_name: name, user_has_agreed_to_mass_ach: true });

/** A backend whose clock the test moves. */
function visit(who: string) {
  // Shared by the clock and end(): a later time here is at once the backend's time too.
  let time = new Date('2027-03-10T10:00:00Z').getTime();
  const { ask, backend } = signIn(who, modules, { now: () => new Date(time) });
  const giveCard = (purpose: string, last4: string) =>
    ask('POST _backend/cards', { who, for: purpose, last4 });
  return {
    ask,
    backend,
    giveCard,
    // Takes the answer that started a job and returns the attributes of the job's log. The 5
    // seconds have to pass first, or the job would still be running.
    async end({ data }: { data: { id: string } }) {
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
  // Asked again while the first job runs, it answers with that same job.
  expect((await ask(subscribe, plan('vordaMonthly'))).data.id).toBe(job.data.id);
  // Starting a job takes no money yet.
  expect(await payments()).toEqual([]);

  expect(await end(job)).toMatchObject({ status: 'success' });
  // Asks once more after the job has ended: the subscription is active by now, so still only one
  // payment stands below.
  await end(await ask(subscribe, plan('vordaMonthly')));
  expect(await payments()).toMatchObject([{ for: 'subscription', cents: 999, card: '4242' }]);
  expect((await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes.state).toBe('active');
  expect((await ask('GET api/v1/environment_configuration')).app_feature_flags.has_plus_subscription).toBe(
    'true',
  );
});

it.each([
  ['2001', ['insufficient_funds', 'insufficient_funds']],
  ['2004', ['try_again_later', undefined]],
])('refuses a payment by the card that ends in %s', async (last4, reasons) => {
  const { ask, end, giveCard } = visit('spender');
  await giveCard('subscription', last4);
  // One attempt for each reason. The card 2001 fails both times; 2004 fails once and then goes
  // through, which leaves the reason undefined.
  for (const reason of reasons) {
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
  // A request after the repayment finds no loan left and adds no payment.
  await end(await ask(repay));
  expect(await payments()).toHaveLength(1);
  expect((await ask('GET api/v2/fenu_plus/loans/repayment_status')).status).toBe('no_active_loan');
});

it('settles a subscription whose payment has bounced on the page for it', async () => {
  const { ask, payments } = visit('saver');
  await ask('POST _backend/subscription', { who: 'saver', state: 'pending_lapse' });
  expect(await ask('GET profile/payment-methods')).toContain('Pay $5.99 now');
  await ask('POST profile/payment-methods');
  // Sent twice on purpose, like a double tap: the second finds nothing to settle.
  await ask('POST profile/payment-methods');
  expect(await payments()).toHaveLength(1);
  expect((await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes.state).toBe('active');
});
