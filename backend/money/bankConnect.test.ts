/*
 * Takes a signed-in saver through losing a bank and linking one, once the same bank and once
 * another, and compares what `moneyOf` tells before and after. The clock is a variable that
 * `signIn` reads through a function, so a test can move it on without signing in anew. After a
 * link it goes a minute further before the money is looked at, as a linked bank has to be read
 * first.
 */
import { modules } from '../modules';
import { signIn } from '../testing';
import { moneyOf } from './ledger/money';

/**
 * The order matters: the second request leaves the public token, the bank and the accounts on the
 * visit, and without that token `create_login` refuses with 422.
 */
async function link(ask: ReturnType<typeof signIn>['ask'], shared: { bank: string; accounts: string[] }) {
  const { link_token } = await ask('POST api/v1/plaid/link_tokens');
  const { public_token } = await ask(`POST _backend/bank_link/${link_token}`, shared);
  await ask('POST api/v1/plaid/create_login', { link_token, public_token });
}

it('knows the money at a bank that was removed and is linked again', async () => {
  let now = new Date('2027-03-12T10:00:00');
  const { ask, backend, person } = signIn('saver', modules, { now: () => now });
  now = new Date('2027-05-12T10:00:00');
  const told = () => {
    const { accounts, bills, incomes } = moneyOf(backend, person.id);
    const regulars = [...bills, ...incomes].map(({ key, state, nextDay }) => [key, state, nextDay]);
    return [accounts[0]!.cents, regulars];
  };
  const before = told();
  // Read before the deletions, since the bank's code is still needed to link it again.
  const { logins } = moneyOf(backend, person.id);
  for (const { id } of logins) await ask(`DELETE api/v1/logins/${id}`);
  await link(ask, { bank: logins[0]!.code, accounts: ['checking', 'savings'] });
  now = new Date('2027-05-12T10:01:00');
  expect(told()).toEqual(before);
});

it('knows nothing of the money at another bank from what was said about the former one', async () => {
  let now = new Date('2027-05-12T10:00:00');
  const { ask, backend, person } = signIn('saver', modules, { now: () => now });
  const money = () => moneyOf(backend, person.id);
  const change = (route: string, attributes: object) => ask(`PATCH ${route}`, { data: { attributes } });
  // 1500 is kept as 150_000 cents, so the 39_000 expected further down shows that it no longer
  // counts.
  await change(`api/v1/bills/${person.id}-rent`, { amount: 1500 });
  // Everybody buys something each day.
  const hidden = money().transactions.find(({ id }) => id.endsWith('-1'))!;
  await change(`api/v1/transactions/${hidden.id}`, { marked_as_duplicate: true });
  expect(money().transactions.some(({ description }) => description === 'Fenu cash advance')).toBe(true);
  for (const { id } of money().logins) await ask(`DELETE api/v1/logins/${id}`);

  await link(ask, { bank: 'ins_903', accounts: ['checking'] });
  now = new Date('2027-05-12T10:01:00');
  expect(money().bills.find(({ key }) => key === 'rent')).toMatchObject({
    cents: 39_000,
    state: 'candidate',
  });
  expect(money().transactions.some(({ id }) => id === hidden.id)).toBe(true);
  expect(money().transactions.filter(({ description }) => /^Fenu/.test(description))).toEqual([]);
});
