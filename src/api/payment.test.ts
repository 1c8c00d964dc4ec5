/*
 * Runs the whole app against a test backend and checks that a payment is made once and its outcome
 * told truthfully. The tests break an answer, slow down a job or restart the app, then compare
 * what the user is told with the payments the backend holds. Repayments come first, then card
 * top-ups, where a payment given up as unknown may still arrive later. Time is moved by app.wait,
 * so the order of waits and switches decides what each test covers.
 */
import { paymentsOf } from '@backend/advances/cards';
import type { Behaviour, Switch } from '@backend/switches';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { repayAdvance } from '@/features/advances/payments/paymentActions';
import { repayment } from '@/features/advances/payments/paymentsApi';
import { topupCreditBuilderCard } from '@/features/card/state/cardActions';
import { CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import { Routes } from '@/navigation/routes';
import { logOut } from '@/state/shared/actions';
import { selectIsPaying, selectPayment } from '@/state/shared/selectors';

const PAY = 'api/v2/fenu_plus/loans/trigger_repayment';
const JOB = 'api/v1/async_submission_logs';
const BOOKS = 'api/v2/fenu_plus/loans/repayment_status';
/**
 * Compared as a whole with what the app shows, so it has to match to the letter.
 */
const UNKNOWN = 'We lost the connection. Check whether your payment went through before you try again';

const pay = repayAdvance.request({ source: 'manage_salary_advance_ui' });
const told = (app: TestApp) => [...app.state().snackbars, ...app.state().toasts].map(({ text }) => text);
/**
 * Counted in the backend's own records, not in what the app believes.
 */
const paid = (app: TestApp) => paymentsOf(app.backend).filter(each => each.for === 'repayment').length;
const isPaying = (app: TestApp) => selectIsPaying(app.state(), 'repayment');
/**
 * Sets how long the backend's jobs take. A test may call it again midway to make later jobs
 * faster.
 */
const letJobsTake = (app: TestApp, takes: number) =>
  app.backend.handle({ method: 'post', path: '_backend/jobs', query: {}, headers: {}, body: { takes } });
const open = async (jobsTake: number, signedInAs = 'juggler') => {
  const app = await openApp({ signedInAs, at: 'AccountsScreen' });
  await letJobsTake(app, jobsTake);
  return app;
};

/** Waits until the app says how it went, and gives that. */
async function outcomeOf(app: TestApp) {
  // Looks every 5 seconds, up to 140 times, which makes 700 seconds. Any of the three texts ends
  // the wait.
  const ends = ['Payment complete', 'Payment failed', UNKNOWN];
  for (let seconds = 0; seconds < 700; seconds += 5) {
    await app.wait(5000);
    const end = told(app).find(text => ends.includes(text));
    if (end) return end;
  }
  // Nothing was told in all that time, which one test below expects.
  return undefined;
}

const once: Partial<Switch> = { times: 1 };

// The columns are the behaviour, the path it applies to, how often, the time a job takes, the text
// expected and the number of payments made. A broken answer to the payment itself is told as
// unknown unless the books prove the payment; a broken answer about the job is survived.
it.each<[Behaviour | undefined, string, Partial<Switch>, number, string, number]>([
  ['lost', PAY, once, 40_000, 'Payment complete', 1],
  ['silent', PAY, once, 4000, UNKNOWN, 0],
  ['error', PAY, once, 4000, UNKNOWN, 0],
  ['empty', PAY, once, 4000, UNKNOWN, 0],
  ['nonsense', PAY, once, 4000, UNKNOWN, 0],
  ['refuse', PAY, once, 4000, 'Payment failed', 0],
  ['error', JOB, once, 4000, 'Payment complete', 1],
  ['empty', JOB, once, 40_000, 'Payment complete', 1],
  ['nonsense', JOB, { times: 6 }, 4000, 'Payment complete', 1],
  // A job without an end keeps no button busy for good.
  [undefined, JOB, once, 864_000_000, UNKNOWN, 0],
])(
  'with an answer that is "%s" (%s), says what has become of the money',
  async (mood, path, times, takes, end, count) => {
    const app = await open(takes);
    if (mood) app.backend.force(path, mood, times);
    app.dispatch(pay);
    // A second press straight after the first must not pay again: the count below is 1 at most.
    app.dispatch(pay);
    expect(await outcomeOf(app)).toBe(end);
    expect([paid(app), isPaying(app)]).toEqual([count, false]);
  },
);

it('takes nothing for proof that was there before, or that only an older run of the app knows', async () => {
  const app = await open(4000);
  // The books are out of reach before the restart, so the new run can't learn what they held
  // before the payment.
  app.backend.force(BOOKS, 'offline');
  app.close();
  await app.start();
  app.backend.force(PAY, 'lost');
  app.dispatch(pay);
  await app.wait(1000);
  app.backend.switches.splice(0, 1);
  expect(await outcomeOf(app)).toBe(UNKNOWN);
});

it('isn’t held up by slow books, and is proved by them all the same', async () => {
  const app = await open(4000);
  app.close();
  app.backend.force(BOOKS, 'offline');
  await app.start();
  app.backend.switches.length = 0;
  // Just one look at the books is slowed, by 8 seconds.
  app.backend.force(BOOKS, 'slow', { delayMs: 8000, times: 1 });
  app.backend.force(PAY, 'lost', once);
  app.dispatch(pay);
  // Shorter than that delay, so a payment sent by now hasn't waited for the slow answer.
  await app.wait(6000);
  expect(app.requests()).toContain(`post ${PAY}`);
  expect(await outcomeOf(app)).toBe('Payment complete');
});

it('is one for two who ask at once, and ends the same for both', async () => {
  const app = await open(4000);
  // Refused once only: a second request would get another answer, and the two ends would differ.
  app.backend.force(PAY, 'refuse', once);
  const ends = Promise.all([1, 2].map(() => repayment.pay({ source: 'manage_salary_advance_ui' })));
  await app.wait(1000);
  expect(await ends).toMatchObject([{ kind: 'refused' }, { kind: 'refused' }]);
  expect(app.requests().filter(request => request.endsWith(PAY))).toHaveLength(1);
});

const DAY = 86_400_000;
const TOPUP = 'api/v1/credit_builder_card/top_up';
const PAID = Routes.CreditBuilderCardAddMoneySuccessScreen;
const topup = topupCreditBuilderCard.request({
  amount: 40,
  source: CreditBuilderCardTopupSource.CARD,
  successRoute: PAID,
});

// The columns are the time added before the second try, how the books behave then, the payments
// expected in all and whether the success screen is reached.
it.each<[string, number, Behaviour | undefined, number, boolean]>([
  ['learns of it, and pays nothing more', 0, undefined, 1, true],
  ['learns nothing while the books are silent, and pays nothing', 0, 'error', 1, false],
  ['pays once more, a day later', DAY, undefined, 2, true],
])('came late: whoever tries again %s', async (_, later, books, times, isTold) => {
  // The job outlasts the app's patience, so the first try ends as unknown although its payment
  // still comes through.
  const app = await open(150_000, 'builder');
  app.backend.force(TOPUP, 'lost', once);
  app.dispatch(topup);
  expect(await outcomeOf(app)).toBe(UNKNOWN);
  // Gives the first job time to finish before the second try begins.
  await app.wait(40_000);
  await letJobsTake(app, 4000);
  // Moves the clock without running the timers in between.
  jest.setSystemTime(Date.now() + later);
  if (books) app.backend.force('api/v1/pending_transactions', books);
  app.dispatch(topup);
  await app.wait(12_000);
  expect(app.route()?.name === PAID).toBe(isTold);
  // The first try has told it once already; a second time means that the new try ended as unknown
  // too.
  expect(app.actions.filter(({ payload }) => payload?.text === UNKNOWN)).toHaveLength(isTold ? 1 : 2);
  expect(paymentsOf(app.backend).filter(each => each.for === 'card_top_up')).toHaveLength(times);
});

// Three amounts, 50, 30 and 20, tell the payments apart.
it('knows each of several that were given up, and takes none for another', async () => {
  const app = await open(150_000, 'builder');
  const add = (amount: number) => topupCreditBuilderCard.request({ ...topup.payload, amount });
  const added = () =>
    paymentsOf(app.backend).flatMap(each => (each.for === 'card_top_up' ? [each.cents / 100] : []));
  app.backend.force(TOPUP, 'lost', once);
  app.dispatch(add(50));
  expect(await outcomeOf(app)).toBe(UNKNOWN);

  // The next one never arrives; the first one does, meanwhile.
  await letJobsTake(app, 4000);
  app.backend.force(TOPUP, 'silent', once);
  app.dispatch(add(30));
  await app.wait(170_000);
  // The 50 has arrived late, but it must not pass for the 30 that was asked for.
  expect(added()).toEqual([50]);
  expect(app.route()?.name).not.toBe(PAID);
  expect(app.actions.filter(({ payload }) => payload?.text === UNKNOWN)).toHaveLength(2);

  app.dispatch(add(20));
  await app.wait(12_000);
  expect(app.route()).toMatchObject({ name: PAID, params: { amount: 20 } });
  // This 50 is matched with the one given up earlier: success is shown, and no payment is added.
  app.dispatch(add(50));
  await app.wait(12_000);
  expect(app.route()).toMatchObject({ name: PAID, params: { amount: 50 } });
  expect(added()).toEqual([50, 20]);
  // Told once, it is over: the next one is meant.
  app.dispatch(add(50));
  // The earlier 50 was settled by the last try, so this one is paid: 50, 20, 50.
  await app.wait(12_000);
  expect(added()).toEqual([50, 20, 50]);
});

// The refusal concerns the second try alone. The first is still under way and must be found by the
// third, which ends in success with a single payment.
it('remembers what was given up when another try is refused', async () => {
  const app = await open(170_000, 'builder');
  app.backend.force(TOPUP, 'lost', once);
  app.dispatch(topup);
  expect(await outcomeOf(app)).toBe(UNKNOWN);
  app.backend.force(TOPUP, 'refuse', once);
  app.dispatch(topup);
  await app.wait(5000);
  expect(app.route()).toMatchObject({ params: { error: true } });
  await app.wait(60_000);
  app.dispatch(topup);
  await app.wait(12_000);
  expect(app.route()?.name).toBe(PAID);
  expect(paymentsOf(app.backend).filter(each => each.for === 'card_top_up')).toHaveLength(1);
});

// All three moments lie before the end of the job, which takes 10,000 ms.
it.each([50, 1000, 6000])('is asked about after a restart, %d ms after the press', async after => {
  const app = await open(10_000);
  app.dispatch(pay);
  await app.wait(after);
  app.close();
  await app.start({});
  // Pressed again after the restart, yet the count at the end stays at 1.
  app.dispatch(pay);
  expect(isPaying(app)).toBe(true);
  expect(await outcomeOf(app)).toBe('Payment complete');
  expect(paid(app)).toBe(1);
});

it('stays under way until it is told, also after a restart, and is told once', async () => {
  const app = await open(4000);
  // Holds back the refresh, which opens a gap between being paid and being told.
  app.backend.force('api/v1/odc_details', 'slow', { delayMs: 4000 });
  app.dispatch(pay);
  // Looks every 250 ms, for 15 seconds at most, to stop inside that gap.
  for (let i = 0; i < 60 && !selectPayment(app.state(), 'repayment')?.isPaid; i++) await app.wait(250);
  expect([paid(app), told(app)]).toEqual([1, []]);
  app.close();
  await app.start({});
  await app.wait(1000);
  // Paid but untold still counts as under way, so the next press sends nothing new.
  expect(isPaying(app)).toBe(true);
  app.dispatch(pay);
  expect(await outcomeOf(app)).toBe('Payment complete');
  expect(app.requests().filter(request => request.endsWith(PAY))).toHaveLength(1);
  app.close();
  await app.start({});
  // A further restart stays silent for the full 700 seconds.
  expect(await outcomeOf(app)).toBeUndefined();
});

it('is nobody else’s business', async () => {
  const app = await open(10_000);
  app.dispatch(pay);
  await app.wait(2000);
  // Logs out while the job is running. The 30 seconds that follow go well past its end, and still
  // nothing may be told.
  app.dispatch(logOut.request({ restartApp: false }));
  await app.wait(30_000);
  expect([isPaying(app), told(app)]).toEqual([false, []]);
});
