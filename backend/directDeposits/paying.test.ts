/*
 * Checks how part of a person's wages reaches the card, by sending requests to the backend under a
 * clock that the tests move by hand. A test signs in a `worker`, brings the deposit into a state
 * by a control request or by the set-up itself, moves on to a payday, and compares the answers
 * with the ledger read straight from the backend. Time passes only through `until`, so the order
 * of its calls decides what has come by each check. Fixed amounts go in as dollars and are
 * expected back in cents.
 */
import { addMinutes, parseISO, subDays } from 'date-fns';
import { owedBy } from '../advances/loans';
import { balanceOf, bookOf } from '../card/book';
import { modules } from '../modules';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { signIn } from '../testing';

const start = new Date('2027-03-10T10:00:00');
const deposits = 'api/v1/direct_deposits';

function worker(who: string) {
  // Held in an object because the backend reads it through a closure: giving `now` a new value
  // changes the time for the backend and for `card` alike.
  const clock = { now: start };
  const phone = signIn(who, modules, { now: () => clock.now, print: () => {} });
  const { ask, backend, person } = phone;
  const settings = async () => (await ask(`GET ${deposits}/settings`)).data.attributes;
  // A day as text means noon of that day; a Date is taken to the minute. Setting the clock runs
  // nothing by itself, so a request follows, which lets the backend act on the new time before a
  // test reads the ledger directly.
  const until = async (day: string | Date) => {
    clock.now = typeof day === 'string' ? parseISO(`${day}T12:00:00`) : day;
    await ask('GET _backend/people');
  };
  return {
    ...phone,
    settings,
    until,
    card,
    control: (body: object) => ask('POST _backend/direct_deposits', { who, ...body }),
    // Starts a job, lets a minute pass and reads its outcome. A job takes 4 seconds unless told
    // otherwise, so by then it has ended; read at once, its log would still say `pending` with an
    // empty `extra`.
    async job(path: string) {
      const { data } = await ask(`POST ${deposits}/${path}`);
      await until(addMinutes(clock.now, 1));
      return (await ask(`GET api/v1/async_submission_logs/${data.id}`)).data.attributes;
    },
    payments: async () => (await ask(`GET ${deposits}/received_payments?advanceable=true`)).data,
  };
  // Undefined while the person has no card, otherwise the balance in cents at the clock's present
  // moment.
  function card() {
    const book = bookOf(backend, person.id);
    return book && balanceOf(book, clock.now);
  }
}

const wagesOn = ({ backend, person }: ReturnType<typeof worker>) =>
  moneyOf(backend, person.id).transactions.filter(
    ({ internalCategory }) => internalCategory === 'fenu_card_direct_deposit',
  );

// Each payday brings 134,500 cents in all. A fixed 300 dollars puts 30,000 of them on the card, 10
// percent puts 13,450 there, and `total` leaves nothing for the bank.
it.each([
  [{ type: 'fixed', amount: 300 }, 30_000],
  [{ type: 'percent', amount: 10 }, 13_450],
  [{ type: 'total' }, 134_500],
])('brings three paydays to the card, and takes them off what the bank gets: %j', async (choice, cents) => {
  const rosa = worker('builder');
  // Rosa begins with half a year of pay behind her; this state wipes it, so that the set-up starts
  // from nothing.
  await rosa.control({ state: 'onboarding' });
  const { extra } = await rosa.job('set_up');
  // The payroll finds the deposit by the token that the set-up job gave, and answers 404 without a
  // set-up under way. The choice must therefore come after the job and before the completion.
  await rosa.ask(`POST _backend/payroll/${extra.public_token}`, choice);
  expect((await rosa.ask(`POST ${deposits}/set_up/complete`)).data.attributes.state).toBe('pending');

  for (let payday = 1; payday <= 3; payday++) {
    const before = wagesOn(rosa);
    const { next_pay_date: day, receive_by_date_min: from } = await rosa.settings();
    if (payday === 1) expect(from).toBe(day);
    await rosa.until(day);
    expect((await rosa.settings()).state).toBe('active');
    const after = wagesOn(rosa);
    // The ledger has the newest first, so whatever this payday added stands at the front, and it
    // must be exactly one deposit.
    expect(after.slice(0, after.length - before.length)).toEqual([expect.objectContaining({ day, cents })]);
    const { transactions, mainIncome } = moneyOf(rosa.backend, rosa.person.id);
    // The card's part and the bank's part together must still make the whole pay: with 300 dollars
    // fixed, 30,000 + 104,500 = 134,500.
    const came = transactions.filter(each => each.day === day && each.cents > 0 && each.merchant);
    expect(came.reduce((total, each) => total + each.cents, 0)).toBe(134_500);
    expect(mainIncome!.payments[0]!.day).toBe(day);
  }
});

it('e-mails the form for the employer, who opens it by its link', async () => {
  const rosa = worker('builder');
  await rosa.job('set_up/complete/manual_authorization_form');
  const path = new URL(rosa.backend.outbox.at(-1)!.link!).pathname;
  expect(rosa.backend.owns(path)).toBe(true);
  // An empty control changes nothing and answers the deposit, which is where the account number
  // comes from.
  const { account } = (await rosa.control({})) as { account: { number: string } };
  expect(await rosa.ask(`GET ${path}`)).toMatch(new RegExp(`^%PDF-(.|\\n)*${account.number}`));
});

it('puts somebody into a state without making money', async () => {
  const rosa = worker('builder');
  // Bank and card are added up because each state moves past pay between them: what the card gains
  // the bank must lose, and starting over has to give it back.
  const total = () => moneyOf(rosa.backend, rosa.person.id).accounts[0]!.cents + rosa.card()!;
  const before = total();
  for (const state of ['active', 'pending', 'cancelled', 'active'])
    await rosa.control({ state, amount: 300 });
  expect(total()).toBe(before);
  expect(wagesOn(rosa).every(({ cents }) => cents === 30_000)).toBe(true);
});

it('has paid Rosa for half a year, and lists each month that is over', async () => {
  const rosa = worker('builder');
  expect(await rosa.settings()).toMatchObject({ state: 'active', distribution_amount_in_cents: 12_500 });
  expect(wagesOn(rosa).length).toBeGreaterThanOrEqual(12);
  const months = (await rosa.ask(`GET ${deposits}/statements`)).data;
  // The clock stands at 10 March, so February is the latest month that is over. Two pays of $125
  // make its $250, and March has no statement yet.
  expect(months[0]).toMatchObject({ id: '2027-02', attributes: { period: '2027-02-01' } });
  expect(await rosa.ask(`GET ${deposits}/statements/2027-02`)).toMatch(/^%PDF-(.|\n)*\$250/);
  await expect(rosa.ask(`GET ${deposits}/statements/2027-03`)).rejects.toMatchObject({ status: 404 });
});

it('pays out before the day, once', async () => {
  const rosa = worker('builder');
  const { next_pay_date: day } = await rosa.settings();
  // The day before payday is when the pay can be had early.
  await rosa.until(toDay(subDays(parseISO(day), 1)));
  const [payment] = await rosa.payments();
  expect(payment.attributes).toMatchObject({ top_up_amount_cents: 12_500, loan_repayment_amount_cents: 0 });
  const before = wagesOn(rosa).length;
  // The second press ends in success too, yet adds no second deposit: the count grows by one and
  // stays there when the payday itself comes.
  for (const _ of ['a press', 'another one'])
    expect((await rosa.job(`received_payments/${payment.id}/advance`)).status).toBe('success');
  expect(await rosa.payments()).toEqual([]);
  await rosa.until(day);
  expect(wagesOn(rosa)).toHaveLength(before + 1);
});

it('brings a higher advance, and repays it', async () => {
  const rosa = worker('builder');
  const { id: userId } = rosa.person;
  const post = async (path: string, attributes: object) => {
    const { data } = await rosa.ask(`POST api/v2/fenu_plus/${path}`, { data: { attributes } });
    await rosa.until(addMinutes(rosa.backend.now(), 1));
    return (await rosa.ask(`GET api/v1/async_submission_logs/${data.id}`)).data.attributes;
  };
  // Moves to one payday first and then asks again, so that the loan is repaid on the one after it.
  await rosa.until((await rosa.settings()).next_pay_date);
  const { next_pay_date: day } = await rosa.settings();
  const loan = { cover_amount: 100, amount: 100, payout_priority: 'standard' };
  const { extra } = await post('loan_agreements', { ...loan, repayment_date: day });
  // The agreement's job hands out this id, and the loan has to send it along, so the two requests
  // can't change places.
  const { idempotency_record_id } = extra;
  await post('loans', { ...loan, idempotency_record_id, specified_repayment_on: day });
  expect(owedBy(rosa.backend, userId)).toBe(10_000);

  await rosa.until(day);
  expect(owedBy(rosa.backend, userId)).toBe(0);
  // The 10,000 cents owed are held back from the pay of 12,500, so 2,500 reach the card. No
  // separate repayment shows among the transactions.
  expect(wagesOn(rosa)[0]!.cents).toBe(12_500 - 10_000);
  const { transactions } = moneyOf(rosa.backend, userId);
  expect(transactions.filter(({ description }) => /repayment/.test(description))).toEqual([]);
});

it('keeps the pay of somebody without a card until there is one', async () => {
  const maya = worker('saver');
  expect(await maya.settings()).toMatchObject({ state: 'onboarding', has_unit_account: false });
  await maya.control({ state: 'pending', amount: 200 });
  await maya.until((await maya.settings()).next_pay_date);
  // The payday has passed, but without a card the 20,000 cents show nowhere in the ledger; they
  // arrive once the card is made.
  expect(wagesOn(maya)).toEqual([]);
  await maya.ask('POST _backend/builder', { who: 'saver', state: 'virtual' });
  expect(maya.card()).toBe(20_000 + 5_000);
});

// `never` stays pending even though `job` lets a minute pass. The ending must be chosen before the
// set-up starts, since it applies to the set-ups that follow.
it.each([
  ['bank_out_of_order', 'failed'],
  ['never', 'pending'],
])('ends a set-up as it is told to: %s', async (ends, status) => {
  const maya = worker('saver');
  await maya.control({ ends });
  expect((await maya.job('set_up')).status).toBe(status);
});

it('says why pay brings no advance', async () => {
  const rosa = worker('builder');
  const setup = async () =>
    (await rosa.ask('GET api/v1/odc_details')).data.attributes['direct-deposits-setup'];
  const reasons = async (change: object) => {
    await rosa.control(change);
    return (await setup())?.reason;
  };
  expect(await reasons({ state: 'active', amount: 50 })).toBe('not_enough_money_deposited');
  // Going back to `pending` removes the pay that had come, so the reason changes from too little
  // money to none so far.
  expect(await reasons({ state: 'pending' })).toBe('waiting_for_first_deposit');
  // The state is applied before `missed`, so the reset doesn't undo it. The skipped payday makes
  // the pay overdue, and the next one that comes clears the reason.
  await rosa.control({ state: 'active', amount: 250, missed: true });
  const { next_pay_date: day } = await rosa.settings();
  await rosa.until(day);
  expect((await setup()).reason).toBe('overdue');
  await rosa.until((await rosa.settings()).next_pay_date);
  expect(await setup()).toMatchObject({ valid: true });
});

it('closes the card once, and refuses what can’t be', async () => {
  const rosa = worker('builder');
  const close = (plaid_account_id: string) =>
    rosa.ask(`POST ${deposits}/close_account`, { plaid_account_id });
  // An unknown account is told by an `error` in an ordinary answer, not by a failed request, and
  // the card stays open.
  expect(await close('somebody-elses')).toEqual({ error: 'unknown_bank_account' });
  expect(await close(`${rosa.person.id}-checking`)).toEqual({});
  expect(await close('')).toEqual({});
  expect((await rosa.settings()).state).toBe('cancelled');
});
