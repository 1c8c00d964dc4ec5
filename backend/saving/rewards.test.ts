/*
 * Checks cashback, challenges and invitations, mostly through the same requests that the app
 * makes. Each test signs in as a seeded person with a clock of its own, moves that clock, and then
 * reads the wallet's transactions. Only the table of cashback cases calls cashbackFor directly.
 * Several tests read the payments twice, because looking again must not pay again.
 */
import { addDays } from 'date-fns';
import { modules } from '../modules';
import { people } from '../people';
import { signIn } from '../testing';
import { cashbackFor } from './earning/cashback';

function visit(who: string, now = '2027-03-10T10:00:00') {
  let time = new Date(now);
  const { backend, ask, person } = signIn(who, modules, { now: () => time, print: () => {} });
  return {
    backend,
    ask,
    person,
    // The backend reads the time through a closure, so replacing it here is all that passing days
    // takes.
    pass: (days: number) => {
      time = addDays(time, days);
    },
    /** What came into the wallet by this name: when, how much, and at which shop. */
    payments: async (name: string) => {
      const { data, included = [] } = await ask('GET api/v1/wallet_transactions');
      const offers = included.filter(({ type }: any) => type === 'claimed-offer');
      return data
        .filter(({ attributes }: any) => attributes.description === name)
        .map(({ attributes, relationships }: any) => {
          // A transaction that is no reward has null here; the empty object lets the lookups below
          // end in undefined.
          const { id } = relationships['reward-transaction'].data ?? {};
          const reward = included.find((each: any) => each.id === id);
          // Two steps through the included resources: from the transaction to its reward, and from
          // there to the offer.
          const offer = offers.find(
            (each: any) => each.id === reward?.relationships['claimed-offer'].data.id,
          );
          // Challenges have no merchant name, so their shop is undefined.
          return {
            on: attributes['created-at'].slice(0, 10),
            amount: attributes['formatted-amount'],
            shop: offer?.attributes['merchant-name'],
          };
        });
    },
    /** By its key. */
    offer: async (key: string) =>
      (await ask('GET api/v1/fenu_rewards/claimed_offers/')).data.find(
        ({ attributes }: any) => attributes['offer-id'] === key,
      ),
    claim: (offer_id: string) => ask('POST api/v1/fenu_rewards/claimed_offers/', { offer_id }),
  };
}

const chosen = { id: '1', shop: 'basketful', from: new Date('2027-03-10T10:00:00').toISOString() } as const;
/**
 * The same claim, given up two days later at 20:00. That hour itself no longer counts.
 */
const ended = { ...chosen, until: new Date('2027-03-12T20:00:00').toISOString() };

// At 2 percent, 4275 cents give 85.5, rounded to 86, while 20 cents give 0.4, rounded to nothing.
// The hours lie on either side of the claim's limits: 9 is before it begins at 10, 19 is still
// within it, and 20 is just outside.
it.each([
  ['in whole cents, the morning after', '2027-03-10', 18, -4_275, chosen, 86, '2027-03-11'],
  ['not before the shop was chosen', '2027-03-10', 9, -4_275, chosen, undefined, undefined],
  ['not after it was given up', '2027-03-12', 20, -4_275, ended, undefined, undefined],
  ['until it was given up', '2027-03-12', 19, -4_275, ended, 86, '2027-03-13'],
  ['nothing for less than a cent', '2027-03-11', 9, -20, chosen, undefined, undefined],
  ['nothing for money that came back', '2027-03-11', 9, 4_275, chosen, undefined, undefined],
])('pays cashback %s', (_, day, hour, cents, claim, earned, paidOn) => {
  // Where nothing is earned the list is empty, so both expectations compare with undefined.
  const [payment] = cashbackFor({ id: 'a', day, hour, cents }, 'basketful', [claim]);
  expect(payment?.cents).toBe(earned);
  expect(payment?.at.slice(0, 10)).toBe(paidOn);
  // The same purchase at a shop that was not claimed earns nothing.
  expect(cashbackFor({ id: 'a', day, hour, cents }, 'dripDrop', [claim])).toEqual([]);
});

it('goes on paying for the shops that somebody has, each purchase once', async () => {
  const { ask, pass, payments, offer } = visit('juggler');
  const before = await payments('Daily Cash');
  const shops = new Set(before.map(({ shop }: any) => shop));
  // The filter drops the undefined shop that stands for challenges.
  expect([...shops].filter(Boolean).sort()).toEqual(['Basketful', 'Fill & Go', 'Taco Parade']);

  pass(1);
  const { id } = await offer('basketful');
  await ask(`DELETE api/v1/fenu_rewards/claimed_offers/${id}`);
  // Giving up a shop twice must not fail.
  await ask(`DELETE api/v1/fenu_rewards/claimed_offers/${id}`);
  pass(45);
  const after = await payments('Daily Cash');
  // The shop is given up on 11 March at 10:00. A purchase earlier that day may still be paid on
  // the 12th, so only later payments have to be without it.
  const since = after.filter(({ on }: any) => on > '2027-03-12');
  expect(since.length).toBeGreaterThan(5);
  expect(since.map(({ shop }: any) => shop)).not.toContain('Basketful');
  expect(await payments('Daily Cash')).toEqual(after);
});

it('pays for what was bought with the plan, and for nothing that was bought without it', async () => {
  // Late in the evening, so that the day's purchases were made with the plan but are paid the next
  // morning, after it has lapsed.
  const { ask, pass, payments } = visit('juggler', '2027-03-14T23:00:00');
  const daysPaid = async () =>
    (await payments('Daily Cash')).map(({ on }: any) => on).filter((on: string) => on > '2027-03-14');
  const turn = async (state: string) => ask('POST _backend/subscription', { who: 'juggler', state });
  await turn('lapsed');
  pass(30);
  // Thirty days without the plan bring only the cashback for the 14th.
  expect(await daysPaid()).toEqual(['2027-03-15']);
  await turn('active');
  pass(30);
  // The plan is back from 13 April at 23:00. The newest payment shows that cashback has resumed,
  // and the others that the gap was not paid for afterwards.
  const [last, ...others] = (await daysPaid()).sort().reverse();
  expect(last > '2027-05-01').toBe(true);
  expect(others.filter((on: string) => on < '2027-04-14')).toEqual(['2027-03-15']);
});

it('lets somebody choose five shops, each once', async () => {
  const { claim, offer } = visit('saver');
  const first = await claim('dripDrop');
  // Claiming again gives the same answer and takes up no second place.
  expect(await claim('dripDrop')).toEqual(first);
  // These four make five with the first, so the next one is refused.
  for (const shop of ['crumbs', 'lumen', 'hopalong', 'basketful']) await claim(shop);
  await expect(claim('threadbare')).rejects.toMatchObject({
    status: 422,
    body: { errors: ['too_many_active_offers'] },
  });
  // The refusal leaves the earlier claims as they were.
  expect((await offer('dripDrop')).id).toBe(first.data.id);
  expect((await offer('threadbare')).attributes.claimed).toBe(false);
});

it('counts a friend who joins with somebody’s code, and pays both once they have a wallet', async () => {
  const { ask, backend, person, pass, payments } = visit('saver');
  const rewards = async () =>
    (await ask('GET api/v1/invitation_rewards')).data.map(({ attributes }: any) => attributes);
  // Looked at before anybody has asked for them.
  expect((await ask('GET _backend/rewards')).invitations).toEqual([{ referrer: '1001', invited: '1002' }]);
  const { 'referral-link': link } = (await ask('GET api/v1/reward_templates')).meta;
  expect(link).toBe((await ask('GET api/v1/environment_configuration')).referral_link);
  // Links that were shared under an earlier name go on counting.
  await ask('PATCH api/v1/users/me', { data: { attributes: { first_name: 'Mary' } } });
  // The code is taken from the link made before the name changed, so only the id at its end still
  // fits.
  const join = (email: string) =>
    ask('POST api/v1/users', {
      email,
      first_name: 'Ann',
      last_name: 'Lee',
      date_of_birth: 'Tue Jan 02 1990 14:35:12 GMT+0100',
      referral_code: new URL(link).searchParams.get('referral_code'),
    });
  await join('ann@fenu.test');
  // She is there already.
  await join('ann@fenu.test');
  // Two entries: the seeded invitation and the one for Ann. Her second attempt has added none, and
  // neither is paid while there is no wallet.
  expect(await rewards()).toMatchObject([{ used: false }, { party: 'referrer', amount: 5, used: false }]);

  const open = async () => {
    // Shows that the rewards were waiting until now, rather than paid before the wallet opened.
    expect(await payments('Invitation')).toEqual([]);
    await ask('POST api/v1/payments/us/wallets', { ssn: '1001' });
    await ask('POST api/v2/payment_methods/link_bank', { account_uuid: `${person.id}-checking` });
  };
  await open();
  pass(3);
  expect(await payments('Invitation')).toMatchObject([{ amount: '$5' }, { amount: '$5' }]);
  expect(await rewards()).toMatchObject([{ used: true }, { used: true }]);

  const friend = people(backend).find('ann@fenu.test')!;
  // From here on the requests come from the friend, so the same helper reads her rewards. She has
  // no wallet yet, so hers is still unused.
  backend.identify = () => ({ userId: friend.id, mayWrite: true });
  expect(await rewards()).toMatchObject([{ party: 'invited_user', used: false }]);
});

it('names the reward for an invitation in the user’s own currency', async () => {
  const { ask } = visit('londoner');
  expect((await ask('GET api/v1/reward_templates')).meta['referral-text']).toContain('£5');
});

it('pays for challenges once they are met, and there is a wallet', async () => {
  const { ask, pass, payments, offer } = visit('saver');
  // A challenge counts as claimed once it is met, even before a wallet exists to be paid into.
  expect((await offer('add_second_login')).attributes).toMatchObject({ claimed: true });
  expect((await offer('using_full_month')).attributes).toMatchObject({ claimed: false });
  await ask('POST api/v1/payments/us/wallets', { ssn: '1001' });
  await ask('POST api/v2/payment_methods/link_bank', { account_uuid: '1001-checking' });
  pass(1);
  const paid = await payments('Daily Cash');
  expect(paid.length).toBeGreaterThan(0);
  await offer('add_second_login');
  // Asking for the offers in between must not lead to a second payment.
  expect(await payments('Daily Cash')).toEqual(paid);
});
