/*
 * Checks on which day the next bill falls, as time passes and as users move it. Each test
 * subscribes on a fixed day, sets the clock forward and asks the backend again through its routes,
 * so no real time goes by. The days are worked out from the clock at the moment of asking, which
 * is why the order of clock changes and requests matters.
 */
import { modules } from '../modules';
import { signIn } from '../testing';

/** A backend whose clock the test moves. */
async function subscribeOn(day: string, plan: string, standing?: object) {
  // The backend gets a function that reads this variable, so a new value counts from the next
  // request on.
  let now = new Date(`${day}T12:00:00`);
  const { ask } = signIn('spender', modules, { now: () => now });
  await ask('POST _backend/cards', { who: 'spender', for: 'subscription', last4: '4242' });
  if (standing) await ask('POST _backend/subscription', { who: 'spender', ...standing });
  await ask('POST api/v2/fenu_plus/subscriptions', { subscription_plan_name: plan });
  const goTo = (time: string) => {
    now = new Date(time);
  };
  // The plan is paid for when a job ends, not when it is asked for, so the clock has to move on
  // before the subscription is active.
  goTo(`${day}T12:00:10`);
  const active = async () => (await ask('GET api/v2/fenu_plus/subscriptions/active')).data.attributes;
  return { ask, active, goTo };
}

// Months are counted from the sign-up and not from the last bill: January 31 plus one is February
// 28, plus two is March 31 again. Whoever had cancelled gets three months for the first payment,
// hence April 30.
it.each([
  ['a month on, at its end', 'monthly', undefined, '2025-02-28', '2025-03-31'],
  ['a year on', 'annual', undefined, '2026-01-31', '2026-01-31'],
  ['three months on for whoever comes back', 'monthly', { state: 'cancelled' }, '2025-04-30', '2025-04-30'],
])('sends the next bill %s', async (_, plan, standing, first, atMonthEnd) => {
  const { active, goTo } = await subscribeOn('2025-01-31', plan, standing);
  expect(await active()).toMatchObject({ 'next-billing-at': first, 'has-billing-cycle': false });
  // On the billing day itself that day no longer counts as the next one, even before midnight.
  goTo('2025-02-28T23:00:00');
  expect((await active())['next-billing-at']).toBe(atMonthEnd);
});

it('sends the bill when the user gets paid, from the day that they have chosen', async () => {
  const { ask, active, goTo } = await subscribeOn('2026-06-17', 'monthly');
  const { data: paydays, meta } = await ask('GET api/v1/incomes/billing_cycle_predictions');
  // The proposed paydays are picked from the offered dates, but the current billing day is put
  // last, so their order isn't compared.
  expect(paydays.every(({ attributes }: any) => meta.dates.includes(attributes.date))).toBe(true);

  const { data: cycle } = await ask('GET api/v1/date_sequences/find?date=2026-07-24');
  expect(cycle.attributes.description).toBe('on the fourth Friday of every month');
  const save = (id: string) =>
    ask('POST api/v1/billing_cycle', { data: { attributes: { date_sequence_id: id } } });
  await save(cycle.id);
  expect(await active()).toMatchObject({
    'next-billing-at': '2026-07-24',
    'billing-cycle': cycle.attributes.description,
    'has-billing-cycle': true,
  });
  // Nor can it be put off for ever.
  expect((await ask('GET api/v1/incomes/billing_cycle_predictions')).meta.dates[0]).toBe('2026-07-17');
  goTo('2026-07-24T12:00:00');
  expect((await active())['next-billing-at']).toBe('2026-08-24');
  // Far beyond the 31 days on offer.
  await expect(save('from-2027-06-26')).rejects.toMatchObject({ status: 422 });
});

it('offers no day that has passed to whoever puts a bill off twice', async () => {
  const { ask, active, goTo } = await subscribeOn('2026-06-17', 'monthly');
  const save = (id: string) =>
    ask('POST api/v1/billing_cycle', { data: { attributes: { date_sequence_id: id } } });
  await save('from-2026-08-14');
  goTo('2026-08-02T12:00:00');
  const { dates } = (await ask('GET api/v1/incomes/billing_cycle_predictions')).meta;
  // The bill was paid until July 17, so the 31 days still run from there to August 16. Those up to
  // today, August 2, drop out.
  expect([dates[0], dates.at(-1)]).toEqual(['2026-08-03', '2026-08-16']);
  await expect(save('from-2026-07-20')).rejects.toMatchObject({ status: 422 });
  expect((await active())['next-billing-at']).toBe('2026-08-14');
});

it('leaves a bill that comes once a year at that, on whichever day', async () => {
  const { ask, active, goTo } = await subscribeOn('2026-06-17', 'annual');
  const { data: cycle } = await ask('GET api/v1/date_sequences/find?date=2027-06-25');
  expect(cycle.attributes).toMatchObject({ recurrence: 'yearly', description: 'every year on June 25' });
  await ask('POST api/v1/billing_cycle', { data: { attributes: { date_sequence_id: cycle.id } } });
  // The chosen June 25 has passed by then, and a yearly cycle moves on by twelve months, not one.
  goTo('2027-07-01T12:00:00');
  expect(await active()).toMatchObject({
    'next-billing-at': '2028-06-25',
    'billing-cycle': 'every year on June 25',
  });
});
