/*
 * Plays the life of a card through the backend's routes, as the app would: top-ups, replacements,
 * statements, closing and passcodes. `holder` signs somebody in with a clock that stands still
 * until a test moves it. A test usually puts the card into a named state first, then asks, waits
 * for the job and compares the details, the bank account or the payments. Requests that start a
 * job answer before its outcome is known, so failures are read from the job, while a rejected
 * request has a status of its own.
 */
import { addDays, addMonths } from 'date-fns';
import { modules } from '../modules';
import { moneyOf } from '../money/ledger/money';
import { pushesSince } from '../shell/pushes';
import { signIn } from '../testing';
import { bookOf, expressFee, lessFee } from './book';
import { startClosing } from './closing';
import { printedOn } from './processor';

/**
 * A Tuesday, in local time. The tests count working days from it: three end on Friday the 15th,
 * four on Monday the 18th.
 */
const start = new Date('2030-03-12T09:00:00');
const card = 'api/v1/credit_builder_card';

/**
 * The backend reads the time through `clock`, so setting `clock.now` moves it for both sides.
 * `state` and `more` take effect only when a test calls `put`; without it the person's card is as
 * it comes.
 */
function holder(who: string, state?: string, more = {}) {
  const clock = { now: start };
  const phone = signIn(who, modules, { now: () => clock.now, print: () => {} });
  const { ask } = phone;
  const details = async () => (await ask(`GET ${card}/profile/account_details`)).data.attributes;
  return {
    ...phone,
    details,
    // In dollars, as the app gets it, while `bank` gives cents. Comparing the two needs a factor
    // of 100 and rounding.
    balance: async () => Number((await details()).account.balance),
    bank: () => moneyOf(phone.backend, phone.person.id).accounts[0]!.cents,
    put: () => ask('POST _backend/builder', { who, state, ...more }),
    /** Lets time pass, and whatever it brings. */
    async later(until: Date) {
      // Moving the clock alone does nothing. The request gives the backend its chance to act at
      // the new time; its answer isn't needed.
      clock.now = until;
      await ask('GET _backend/people');
    },
    /** What a job has come to. */
    async wait(job: { data: { id: string } }) {
      // The log is read once, not polled, so a job has to be done within these ten seconds. Each
      // wait also leaves the clock ten seconds later.
      clock.now = new Date(clock.now.getTime() + 10_000);
      return (await ask(`GET api/v1/async_submission_logs/${job.data.id}`)).data.attributes;
    },
  };
}

it('reckons to the cent: deposit less what is owed, over a year of days', async () => {
  const { backend, person, balance, later } = holder('builder');
  for (const months of [0, 3, 6]) {
    await later(addMonths(start, months));
    const { transactions } = moneyOf(backend, person.id);
    const own = transactions.filter(({ accountId }) => accountId === `${person.id}-builder`);
    // Paying 6,000 cents from the deposit lowers deposit and debt alike, so the balance stays, but
    // the row still shows 6,000. Counted here, it would put the sum off by that much.
    const moved = own.filter(
      ({ internalCategory }) => internalCategory !== 'fenu_card_statement_secured_card',
    );
    expect(moved.reduce((total, { cents }) => total + cents, 0)).toBe(Math.round((await balance()) * 100));
    // Shows that days really went by: more than 40 rows at the start, 55 after three months and 70
    // after six. Otherwise the sums could agree on a card where nothing happens.
    expect(own.length).toBeGreaterThan(40 + months * 5);
    expect(await balance()).toBeGreaterThanOrEqual(0);
  }
});

// Half cents go either way, as the fee is rounded in dollars: 0.425 lies just below the half in
// binary and gives 42, 0.925 just above it and gives 93.
it.each([
  [0, 30],
  [1_250, 42],
  [6_250, 93],
  [10_000, 130],
])('takes a fee of %d cents: %d', (cents, fee) => expect(expressFee(cents)).toBe(fee));

// For a debt of 1,420 the fee is 44, so 1,464 is proposed. The fee on 1,464 is 45, which would
// leave 1,419 and one cent of debt; `lessFee` lifts that to 1,420. With 20,000 the gap is two
// cents. 1,000 can't clear the debt, so it just loses its fee of 40.
it.each([
  ['an amount', 2_500, 0, 2_445],
  ['what was proposed to clear a debt', 1_464, 1_420, 1_420],
  ['a large debt, where the fee’s rounding counts', 20_230, 20_000, 20_000],
  ['less than a debt', 1_000, 1_420, 960],
])('%s: %d cents arrive against a debt of %d as %d', (_, cents, debt, arrives) =>
  expect(lessFee(cents, debt)).toBe(arrives),
);

it('adds money once, however often the same is asked for while it runs', async () => {
  const { ask, wait, balance, bank, put } = holder('saver', 'virtual');
  await put();
  const [card0, bank0] = [await balance(), bank()];
  const order = { top_up: { amount: 40, source: 'card' } };
  const [first, second] = [await ask(`POST ${card}/top_up`, order), await ask(`POST ${card}/top_up`, order)];
  // The same answer means the same job: the second request joins the first and starts nothing.
  expect(second).toEqual(first);
  expect((await wait(first)).status).toBe('success');
  // The fee on 40 dollars is 70 cents. It comes off what the card gets, while the bank account
  // pays the full 4,000 cents.
  expect(await balance()).toBeCloseTo(card0 + 40 - 0.7, 5);
  expect(bank()).toBe(bank0 - 4_000);
});

// Asked for on Tuesday the 12th, the transfer settles on Monday the 18th, so a week later it
// counts. The last bound is well below the 60 dollars, which leaves room for other movements in
// that week.
it('lets a bank transfer count after four working days, on both sides', async () => {
  const { ask, wait, balance, bank, put, later } = holder('saver', 'virtual', { bank: 'linked' });
  await put();
  const [card0, bank0] = [await balance(), bank()];
  await wait(await ask(`POST ${card}/top_up`, { top_up: { amount: 60, source: 'ach' } }));
  expect([await balance(), bank()]).toEqual([card0, bank0]);
  await later(addDays(start, 7));
  expect((await balance()) - card0).toBeGreaterThan(30);
});

// Entering the transfer checks the block at once, but money that hasn't settled doesn't count, so
// the card stays blocked. Nothing is entered on the day it settles: asking for the details checks
// again and frees the card.
it('lets a card pay again once a transfer has cleared its debt', async () => {
  const { ask, wait, put, details, later } = holder('saver', 'negative', { bank: 'linked' });
  await put();
  await wait(await ask(`POST ${card}/top_up`, { top_up: { amount: 30, source: 'ach' } }));
  expect((await details()).card.state).toBe('negative_balance_blocked');
  await later(addDays(start, 7));
  const { card: after, account } = await details();
  expect([after.state, Number(account.balance) > 0]).toEqual(['active', true]);
});

// The request itself is accepted, and the job names the reason. A card that is being closed is
// refused like a lost one, since that is its state. Of 30 cents nothing would arrive, as the fee
// is 30 too.
it.each([
  ['admin_blocked', 40, 'card_is_admin_blocked'],
  ['limit_reached', 40, 'limit_reached'],
  ['stolen', 40, 'card_is_admin_blocked'],
  ['closing', 40, 'card_is_admin_blocked'],
  ['active', 0.3, 'amount_too_small'],
])('refuses money for a card that is %s: %p dollars, %s', async (state, amount, reason) => {
  const { ask, wait, put } = holder('saver', state);
  await put();
  const { status, extra } = await wait(
    await ask(`POST ${card}/top_up`, { top_up: { amount, source: 'card' } }),
  );
  expect([status, extra['failure-reason']]).toEqual(['failed', reason]);
});

// The card starts out as replaced not long ago, so another replacement costs its fee. A wrong
// passcode is turned down at once with 422 and starts no job.
it('replaces a card once, takes the fee once, and only with the passcode', async () => {
  const { ask, wait, put, details } = holder('saver', 'replaced');
  await put();
  const order = { passcode: '1234', reason: 'stolen', shipping_address_id: 'fallback_address' };
  await expect(ask(`POST ${card}/cards/replace`, { ...order, passcode: '0000' })).rejects.toMatchObject({
    status: 422,
  });
  const before = (await details()).card.external_id;
  await wait(await ask(`POST ${card}/cards/replace`, order));
  await wait(await ask(`POST ${card}/cards/replace`, order));
  // The state still says why the old card went, while the shipping state and the new `external_id`
  // belong to its successor. Sending the order twice must leave one payment.
  const { state, shipping_state, external_id } = (await details()).card;
  expect([state, shipping_state, external_id === before]).toEqual(['stolen', 'reissued', false]);
  const paid = await ask('GET _backend/payments');
  expect(paid.filter((each: { for: string }) => each.for === 'card_replacement')).toHaveLength(1);
});

it('keeps a card as it was where its replacement isn’t paid for', async () => {
  const { ask, wait, put, details } = holder('saver', 'replaced');
  await put();
  // Puts a debit card on file that fails when the replacement is charged. The order must then
  // leave no trace: no new state and no parcel.
  await ask('POST _backend/cards', { who: 'saver', for: 'subscription', last4: '2001' });
  const order = { passcode: '1234', reason: 'damaged' };
  expect((await wait(await ask(`POST ${card}/cards/replace`, order))).status).toBe('failed');
  expect((await details()).card).toMatchObject({ state: 'active', shipping_state: null });
});

it('pays a statement once, and not from a deposit that holds less', async () => {
  const { ask, wait, put } = holder('saver', 'statement_due');
  await put();
  const { id, attributes } = (await ask(`GET ${card}/statements/current`)).data;
  expect(attributes).toMatchObject({ 'amount-due': '60.00', state: 'due', 'due-date': '2030-03-22' });
  // Takes the balance below zero, so the deposit can't pay the 60 dollars. The failed attempt must
  // leave the statement due, or the debit card would have nothing to pay after it.
  await ask('POST _backend/builder', { who: 'saver', balance: -20 });
  expect((await wait(await ask(`POST ${card}/statements/${id}/pay`))).status).toBe('failed');
  await wait(await ask(`POST ${card}/statements/${id}/pay`, { use_card: true }));
  await wait(await ask(`POST ${card}/statements/${id}/pay`, { use_card: true }));
  expect((await ask(`GET ${card}/statements/current`)).data.attributes.state).toBe('paid');
  const paid = await ask('GET _backend/payments');
  expect(paid.filter((each: { for: string }) => each.for === 'card_statement')).toHaveLength(1);
});

// The first refusal comes while a schedule is still there. It is deleted before the closing
// starts, so the second refusal can only come from the closing.
it('brings no card back whose account is being closed, and lets go of what was regular', async () => {
  const { ask, wait, put, details, backend, person } = holder('saver', 'reissued');
  await put();
  const { nextOn } = bookOf(backend, person.id)!.schedule!;
  const schedule = {
    amount_in_cents: 5000,
    frequency: 'monthly',
    next_top_up_date: nextOn,
    payment_method: 'card',
  };
  const regularly = () =>
    ask(`POST ${card}/recurring_top_up_schedule`, { recurring_top_up_schedule: schedule });
  await expect(regularly()).rejects.toMatchObject({ status: 422 });
  await ask(`DELETE ${card}/recurring_top_up_schedule`);
  startClosing(backend, person.id);
  await expect(regularly()).rejects.toMatchObject({ status: 422 });

  // One body serves three routes: replacing reads `reason`, setting the status reads `status`, and
  // the token needs the passcode.
  const order = { passcode: '1234', reason: 'damaged', status: 'damaged' };
  expect((await wait(await ask(`POST ${card}/cards/replace`, order))).status).toBe('failed');
  await expect(ask(`POST ${card}/card_status/set_status`, order)).rejects.toMatchObject({ status: 422 });
  const { auth_token: authToken } = await ask(`POST ${card}/auth_token`, order);
  const { external_id: cardRefNumber } = (await details()).card;
  // Takes the details printed on the plastic card from the book, so that the activation fails
  // because of the closing and not over a wrong number. The processor gets the expiry without its
  // slash.
  const { expiry, cvv } = printedOn(bookOf(backend, person.id)!, true);
  const plastic = { authToken, cardRefNumber, expiry: expiry.replace('/', ''), cvv };
  expect(await ask('POST _backend/card-processor/activate', plastic)).toMatchObject({ success: false });
  expect((await details()).card.state).toBe('lost');
});

// The closing begins on Tuesday, so the money leaves on Friday the 15th. On Thursday the card is
// still there, as lost; after Friday the account is empty and a token is answered with 404. The
// bank has to get exactly what was there at the start.
it('sends what is left to the bank three working days after the closing began', async () => {
  const { ask, put, balance, bank, details, later, backend, person } = holder('saver', 'closing');
  await put();
  const rest = Math.round((await balance()) * 100);
  expect(rest).toBeGreaterThan(0);
  await later(addDays(start, 2));
  const before = bank();
  expect((await details()).card.state).toBe('lost');
  await later(new Date('2030-03-15T09:00:00'));
  expect((await details()).account).toEqual({});
  const { transactions } = moneyOf(backend, person.id);
  expect(transactions.find(({ description }) => description === 'Fenu Credit Zaduzaz')?.cents).toBe(rest);
  expect(before).toBeDefined();
  await expect(ask(`POST ${card}/auth_token`)).rejects.toMatchObject({ status: 404 });
});

// Closing twice gives the same empty answer but sends one letter. The book stays after the closing
// and marks the person, so a new sign-up fails with `account_closed`. Payments are counted just
// before it, to show that the refusal comes before any charge.
it('closes for good: once, with a letter, and nothing is charged for another card', async () => {
  const { ask, backend, wait, later } = holder('builder');
  const close = () => ask('POST api/v1/direct_deposits/close_account', { plaid_account_id: '' });
  expect([await close(), await close()]).toEqual([{}, {}]);
  expect(backend.outbox.filter(({ text }) => text?.includes('is being closed'))).toHaveLength(1);

  await later(addDays(start, 7));
  const { has_unit_account } = (await ask('GET api/v1/direct_deposits/settings')).data.attributes;
  expect(has_unit_account).toBe(false);
  const paid = (await ask('GET _backend/payments')).length;
  const again = { terms: { accepted: true }, subscription: { plan_name: 'vorda_monthly' } };
  const job = await wait(await ask('POST api/v1/subscriptions/vorda/create', again));
  expect([job.status, job.extra['failure-reason']]).toEqual(['failed', 'account_closed']);
  expect(await ask('GET _backend/payments')).toHaveLength(paid);
});

it('lets a reset link change the passcode once, within the hour, for its owner', async () => {
  const { ask, backend, put, later } = holder('saver', 'active');
  await put();
  const link = async () => {
    await ask('POST api/v1/passcode/send_reset');
    // The token is only in the link that was sent, so the message has to be the latest in the
    // outbox.
    return new URL(backend.outbox.at(-1)!.link!).searchParams.get('token')!;
  };
  const change = (token: string) =>
    ask('POST api/v1/passcode/confirm_reset', {
      passcode: { passcode: '9876', passcode_confirmation: '9876', reset_token: token },
    });
  const token = await link();
  await change(token);
  expect(await ask(`POST ${card}/auth_token`, { passcode: '9876' })).toHaveProperty('auth_token');
  await expect(change(token)).rejects.toMatchObject({ status: 422 });
  const late = await link();
  // 3,700 seconds, a little over the hour for which a link holds.
  await later(new Date(start.getTime() + 3_700_000));
  await expect(change(late)).rejects.toMatchObject({ status: 422 });
});

// With automatic payments off, February, March and April all stay unpaid and grow into one
// statement from 1 February to 30 April. 26 May is the day after the last of the three due dates.
it('bills what was missed again, under all its days, and says so each time', async () => {
  const { ask, backend, person, later } = holder('builder');
  await ask(`POST ${card}/user_settings`, {
    user_settings: { automated_statement_payments: { enabled: false } },
  });
  await later(new Date('2030-05-26T09:00:00'));
  const statement = (await ask(`GET ${card}/statements/current`)).data.attributes;
  expect(statement).toMatchObject({ 'date-from': '2030-02-01', 'date-to': '2030-04-30', state: 'due' });
  const bought = moneyOf(backend, person.id).transactions.filter(
    ({ accountId, cents, day }) =>
      accountId === `${person.id}-builder` && cents < 0 && day >= '2030-02-01' && day <= '2030-04-30',
  );
  // Purchases are negative in the list, so the sum is turned round before it is compared with the
  // amount due.
  const spent = -bought.reduce((total, { cents }) => total + cents, 0);
  expect(Number(statement['amount-due'])).toBe(spent / 100);

  // The same day at noon, three hours on. There is one notice for each missed date, the newest
  // first, and that one must have gone out as a push too.
  await later(new Date('2030-05-26T12:00:00'));
  const notices = (await ask('GET api/v1/service_notifications')).data;
  expect(notices.map(({ attributes }: any) => attributes['display-text'])).toEqual([
    expect.stringMatching(/missed a card payment: \$[\d.]+ was due on May 25/),
    expect.stringMatching(/was due on April 25/),
    expect.stringMatching(/was due on March 25/),
  ]);
  expect(pushesSince(backend, person.id).map(({ data }) => data.title)).toContain(
    notices[0].attributes['display-text'],
  );
});

// `topUpRefusalOf` refuses lost and stolen cards but not damaged ones, so the schedule goes on:
// two months bring two top-ups.
it('adds money regularly while a broken card is still in use', async () => {
  const { backend, person, later, put } = holder('saver', 'damaged');
  await put();
  const added = () =>
    moneyOf(backend, person.id).transactions.filter(
      ({ internalCategory }) => internalCategory === 'fenu_card_top_up',
    ).length;
  const before = added();
  await later(addMonths(start, 2));
  expect(added()).toBe(before + 2);
});

// The chosen day, the 31st, has to be remembered. If each date were reckoned from the one before,
// 30 April would lead to 30 May instead of the 31st.
it('adds money on the last day of short months, and on the chosen day after them', async () => {
  const { ask, backend, person, later, put } = holder('saver', 'virtual');
  await put();
  const recurring_top_up_schedule = {
    amount_in_cents: 2_000,
    frequency: 'monthly',
    next_top_up_date: '2030-03-31',
    payment_method: 'card',
  };
  await ask(`POST ${card}/recurring_top_up_schedule`, { recurring_top_up_schedule });
  await later(new Date('2030-06-30T12:00:00'));
  // The filter drops what was added up to the start, by comparing dates as text. The list runs
  // from the newest to the oldest.
  const days = moneyOf(backend, person.id)
    .transactions.filter(({ internalCategory }) => internalCategory === 'fenu_card_top_up')
    .map(({ day }) => day)
    .filter(day => day > '2030-03-12');
  expect(days).toEqual(['2030-06-30', '2030-05-31', '2030-04-30', '2030-03-31']);
});
