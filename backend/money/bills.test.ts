/*
 * Follows bills through the requests that change them: taken off and added again, shown in the
 * user's currency, and lost with their account. Each test signs in its own user and works with ids
 * from earlier answers, so its requests have to run in this order.
 */
import { modules } from '../modules';
import { signIn } from '../testing';

const names = ({ data }: any) => data.map(({ attributes }: any) => attributes.description);

it('offers a bill that was taken off by mistake again, and no other place twice', async () => {
  const { ask } = signIn('londoner', modules);
  const bills = () => ask('GET api/v2/recurring/out');
  const offered = () => ask('GET api/v1/transactions/bills_candidates_transactions');
  const before = await bills();
  const gym = before.data.find(({ attributes }: any) => attributes.description === 'Iron Otter Gym');
  // Payments of a confirmed bill have a `billId`, and `missedBills` leaves those out.
  expect(names(await offered())).not.toContain('Iron Otter Gym');

  await ask(`DELETE api/v1/bills/${gym.id}`);
  const { data } = await offered();
  const [payment] = data.filter(({ attributes }: any) => attributes.description === 'Iron Otter Gym');
  // There are as many different names as rows, so a place with several payments is offered once.
  expect(new Set(names({ data })).size).toBe(data.length);
  await ask('POST api/v1/bills', { ids: [payment.id], amount: '29.99', schedule: 'monthly' });
  expect(names(await bills()).sort()).toEqual(names(before).sort());
});

it('tells bills in the money that they are paid in', async () => {
  const { data } = await signIn('londoner', modules).ask('GET api/v2/recurring/out');
  const rent = data.find(({ attributes }: any) => attributes.description === 'Hearth & Key Rentals');
  expect(rent.attributes['display-amount']).toBe('£980');
});

it('has no bills to keep an eye on once the account that pays them is gone', async () => {
  const { ask } = signIn('saver', modules);
  const { id } = await ask('GET api/v1/accounts/main_account');
  const hasBills = async () => (await ask('GET api/v2/beta_budgets')).meta.checklist.bills;
  const selected = (await ask('GET api/v1/smart_bill_candidates')).data;
  await ask('POST api/v1/smart_bills/create_multiple_bills', { selected });
  expect(await hasBills()).toBe(true);
  // The user confirmed the bills, not the account, so that confirmation must not be enough to keep
  // the checklist ticked.
  await ask(`DELETE api/v1/accounts/${id}`);
  expect(await hasBills()).toBe(false);
});
