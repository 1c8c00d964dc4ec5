/*
 * Plays whole stories against the backend through its routes: opening a wallet, saving by itself
 * over weeks, depositing, cancelling, and talking to the assistant. Each story starts with
 * `visit`, which signs somebody in and holds the clock, so that weeks pass by calling `pass`
 * between requests. Amounts are compared in cents, read back from the formatted text of the
 * answers. The last table leaves the routes aside and calls `collectionsOf` directly.
 */
import { addDays } from 'date-fns';
import { modules } from '../modules';
import { signIn } from '../testing';
import { collectionsOf } from './stashtips';

/**
 * Turns "$1,234.50" into 123450 by dropping all but digits, dots and minus signs. Rounding is
 * needed because 19.99 * 100 falls just short of 1999.
 */
const parse = (text: string) => Math.round(Number(text.replace(/[^\d.-]/g, '')) * 100);

/** A backend whose clock the test moves. */
function visit(who: string, now = '2027-03-10T10:00:00') {
  // The backend is given a function and not a date, so it sees the new time after each `pass`. The
  // day it starts from, 10 March 2027, is a Wednesday, one day before the first collection.
  let time = new Date(now);
  const { ask, person } = signIn(who, modules, { now: () => time });
  const attributes = async (path: string) =>
    (await ask(`GET api/v1/${path}`)).data.map((each: any) => each.attributes);
  return {
    ask,
    person,
    pass: (days: number) => {
      time = addDays(time, days);
    },
    wallet: async () => (await attributes('wallets'))[0],
    transfers: () => attributes('wallet_transactions'),
    /** What went from the banks into the wallet, as the banks tell it. */
    fromBanks: async () =>
      (await attributes('transactions'))
        .filter(({ description }: any) => description.startsWith('Fenu savings'))
        .reduce((total: number, { amount }: any) => total - parse(amount), 0),
    bank: async () =>
      parse(
        (await attributes('logins'))[0] &&
          (await ask('GET api/v1/logins')).meta['bank-accounts-balance'].toFixed(2),
      ),
  };
}

/**
 * Adds up what the transfers should have left in the wallet. Pending ones count already, while
 * those with other statuses count for nothing: $9.00 in and $5.00 out make 400.
 */
const sumOf = (transfers: any[]) =>
  transfers
    .filter(({ status }) => status === 'succeeded' || status === 'pending')
    .reduce(
      (total, each) => total + (each.direction === 'outgoing' ? -1 : 1) * parse(each['formatted-amount']),
      0,
    );

it.each(['juggler', 'londoner'])('keeps the books of half a year: %s', async who => {
  const { wallet, transfers, fromBanks } = visit(who);
  const list = await transfers();
  const balance = parse((await wallet()).balance);
  const rewards = list.filter(({ description }: any) => description === 'Daily Cash');
  // Without this, a wallet in which nothing ever happened would pass the sums below with zeros.
  expect(balance).toBeGreaterThan(0);
  expect(sumOf(list)).toBe(balance);
  // Daily Cash reaches the wallet without leaving a bank account, so it is taken off before
  // comparing with the banks.
  expect(await fromBanks()).toBe(balance - sumOf(rewards));
});

it('saves every Thursday, as long as it is let and there is something in the bank', async () => {
  const { ask, wallet, pass, transfers, bank } = visit('saver');
  expect(await wallet()).toBeUndefined();
  expect(await ask('POST api/v1/payments/us/wallets', { ssn: '1001' })).toEqual({ status: 'verified' });
  // Being verified makes a wallet, but it stays inactive until a bank is linked to it.
  expect(await wallet()).toMatchObject({ active: false });
  await ask('POST api/v2/payment_methods/link_bank', { account_uuid: '1001-checking' });
  // What she has been rewarded for has waited for it.
  expect(await wallet()).toMatchObject({ active: true, balance: '9.00' });

  const add = (attributes: object) => ask('POST api/v1/saving/auto_save_settings', { data: { attributes } });
  await add({ category: 'fixed_amount', amount: 7 });
  await add({ category: 'roundup' });
  // Twenty days lead to 30 March, past the Thursdays 11, 18 and 25 March, so the next collection
  // is due on 1 April.
  pass(20);
  const pending = await ask('GET api/v1/saving/pending_auto_saves');
  expect(pending.fixed_amount).toMatchObject({ total: '7.00', date: '2027-04-01' });
  const fixed = (await transfers()).filter(({ description }: any) => description === 'Set & Forget');
  // The newest transfer comes first, which is also why other tests here find their latest deposit
  // at the head of the list.
  expect(fixed.map((each: any) => each['created-at'].slice(0, 10))).toEqual([
    '2027-03-25',
    '2027-03-18',
    '2027-03-11',
  ]);

  await ask('PATCH api/v1/saving/auto_save_settings/pause_all');
  expect(await ask('GET api/v1/saving/pending_auto_saves')).toEqual({});
  const { balance } = await wallet();
  // These fourteen days hold two Thursdays, 1 and 8 April, on which the stashtips would have
  // collected had they not been paused.
  pass(14);
  expect((await wallet()).balance).toBe(balance);
  // Shows that the balance did not stand still merely because the bank account was empty.
  expect(await bank()).toBeGreaterThan(0);

  await ask('PATCH api/v1/saving/auto_save_settings/unpause_all');
  expect(await ask('GET api/v1/saving/pending_auto_saves')).toHaveProperty('fixed_amount');
});

it('moves a deposit once, gives it back when it is cancelled in time, and refuses what the bank does not hold', async () => {
  const { ask, wallet, transfers, fromBanks } = visit('saver');
  await ask('POST _backend/savings', { who: 'saver', state: 'open' });
  const deposit = (amount: number) =>
    ask('POST api/v1/wallets/current/deposit', { data: { attributes: { amount } } });
  // Too large a deposit is answered with `errors` and does not reject, unlike the late cancelling
  // further down.
  expect(await deposit(1_000_000)).toHaveProperty('errors');
  expect(await deposit(5)).toEqual({});
  expect([(await wallet()).balance, await fromBanks()]).toEqual(['5.00', 500]);
  const [{ 'cancel-url': path }] = await transfers();
  await ask(`DELETE ${path}`);
  expect([(await wallet()).balance, await fromBanks()]).toEqual(['0.00', 0]);
  // A second cancelling has to fail, or the same five dollars would go back to the bank twice.
  await expect(ask(`DELETE ${path}`)).rejects.toMatchObject({ status: 422 });
});

it('moves nothing to or from a bank that has lost the connection', async () => {
  const { ask } = visit('juggler');
  await ask('POST _backend/savings', { who: 'juggler', state: 'bank_lost' });
  // The assistant answers with a text where a route might refuse, so the words are what can be
  // checked.
  for (const order of ['Deposit $5', 'Withdraw $5']) {
    const [{ text }] = (await ask('POST api/v1/chat', { message_text: order })).fenu_messages;
    expect(text).toMatch('Your wallet has lost its bank');
  }
});

it('gives back no deposit that has been taken out again', async () => {
  const { ask, wallet, transfers } = visit('saver');
  await ask('POST _backend/savings', { who: 'saver', state: 'open' });
  await ask('POST api/v1/wallets/current/deposit', { data: { attributes: { amount: 5 } } });
  const [{ 'cancel-url': path }] = await transfers();
  const [{ buttons }] = (await ask('POST api/v1/chat', { message_text: 'Withdraw $5' })).fenu_messages;
  await ask('POST api/v1/chat', {
    postback: true,
    postback_payload: buttons[0].postback,
    postback_text: 'Go',
  });
  // The five dollars have left the wallet already, and giving them back as well would take the
  // balance below zero.
  await expect(ask(`DELETE ${path}`)).rejects.toMatchObject({ status: 422 });
  expect((await wallet()).balance).toBe('0.00');
});

it.each([
  ['0001', 'retry'],
  ['0002', 'document'],
  ['0003', 'submitted'],
  ['0004', 'suspended'],
  ['1234', 'verified'],
])('leads somebody whose number ends in %s to "%s", however often it is sent', async (ssn, status) => {
  const { ask } = visit('saver');
  // Sending the number twice shows that the outcome hangs on the number and not on how many tries
  // there were.
  for (const _ of [1, 2]) expect(await ask('POST api/v1/payments/us/wallets', { ssn })).toEqual({ status });
});

it.each([
  ['saver', 'Deposit $25', 2500],
  ['juggler', 'Withdraw $5.00', -500],
  ['londoner', 'Deposit £5.00', 500],
])(
  'has the assistant move money once the user has said yes, and once only: %s, %s',
  async (who, text, cents) => {
    const { ask, wallet } = visit(who);
    // The saver starts without a wallet, as the test of the Thursdays shows, so one is opened
    // first.
    if (who === 'saver') await ask('POST _backend/savings', { who, state: 'open' });
    const balance = async () => parse((await wallet()).balance);
    const before = await balance();
    const [{ buttons }] = (await ask('POST api/v1/chat', { message_text: text })).fenu_messages;
    expect(await balance()).toBe(before);
    // The same button is pressed twice, and the balance has to stand at the same sum after both:
    // the question moves nothing, the first yes moves the money, the second adds nothing.
    for (const _ of [1, 2]) {
      await ask('POST api/v1/chat', {
        postback: true,
        postback_payload: buttons[0].postback,
        postback_text: 'Yes',
      });
      expect(await balance()).toBe(before + cents);
    }
  },
);

// With 6,000 held, taking 1,000 leaves 5,000, so 4,000 still fits but 5,500 is dropped. 4,900 lies
// below the 5,000 of `LEAST_IN_BANK`, so nothing is taken at all.
it.each([
  ['what it holds', 6_000, [1_000, 4_000], [1_000, 4_000]],
  ['no more than it holds', 6_000, [1_000, 5_500], [1_000]],
  ['nothing, where it holds little', 4_900, [1_000], []],
])('takes from the bank %s', (_, held, amounts, taken) => {
  // The kinds have to differ, because `collectionsOf` merges stashtips of one kind into a single
  // collection, and there would be one sum to see instead of two.
  const kinds = ['fixed_amount', 'merchant_save'] as const;
  const stashtips = amounts.map((cents, i) => ({
    id: `${i}`,
    kind: kinds[i]!,
    cents,
    factor: 1,
    isPaused: false,
    merchantId: 'merchant-dripDrop',
  }));
  // One purchase at the fined merchant makes the fine count once, so each stashtip asks for
  // exactly its own `cents`.
  const purchases = [{ id: '1', cents: -500, merchantId: 'merchant-dripDrop' }];
  expect(collectionsOf(stashtips, purchases, held).map(({ cents }) => cents)).toEqual(taken);
});
