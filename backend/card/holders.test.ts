/*
 * Drives a signed-in holder through the card's routes and checks three promises: a higher advance
 * for money on the card, a change of the card that pays, and a single order of the plastic one.
 * Each test signs in afresh through `open`, with a fixed clock and no printing, so dates don't
 * depend on the day of the run.
 */
import { checkEligibility } from '../advances/eligibility';
import { modules } from '../modules';
import { signIn } from '../testing';

const card = 'api/v1/credit_builder_card';
const side = { credit_builder_card_top_up_for_higher_salary_advance: 'b_side' };
const open = (who = 'builder') =>
  signIn(who, modules, { now: () => new Date('2030-03-12T09:00:00'), print: () => {} });

it('lends more for money on the card, once, to those who are told of it', async () => {
  const { ask, backend, person } = open();
  const advance = () => checkEligibility(backend, person.id).classifier_suggested_amounts.at(-1);
  const offers = async () => {
    const { data } = await ask(`GET ${card}/profile/account_details`);
    return data.attributes['salary-advance-multiplier'];
  };
  const { multipliers } = await offers();
  const [{ active, modified_amount: modified, unmodified_amount: unmodified }] = multipliers;
  // The multiplier is active already, yet the advance stays at the unmodified amount until the
  // experiment's side is set below.
  expect([active, advance()]).toEqual([true, unmodified]);
  await ask('POST _backend/experiments', side);
  expect(advance()).toBe(modified);
  expect(modified).toBeGreaterThan(unmodified);
  // The raised advance must not feed back into the offer, or the amount would be multiplied again.
  expect((await offers()).multipliers).toEqual(multipliers);
});

it('lets another card pay, one that is known or a new one, but none that is dead', async () => {
  const { ask } = open();
  const path = 'profile/payment-methods/subscription/card/details';
  const payer = async () => (await ask('GET api/v1/payment_methods')).subscription_card.last_4_digits;
  const add = (number: string) => ask(`POST ${path}`, { number, expiry: '08/33' });
  expect(await add('4000 0000 0006 1004')).toContain('doesn’t work here');
  expect(await payer()).toBe('4242');
  await add('4000 0000 0000 7777');
  expect(await payer()).toBe('7777');
  // The form lists known cards by a value of its own; the first one leads back to 4242, so a known
  // card is chosen without its number.
  const known = /name="card" value="([^"]+)"/.exec(await ask(`GET ${path}`))![1];
  await ask(`POST ${path}`, { card: known });
  expect(await payer()).toBe('4242');
});

it('orders the plastic card once, however often the assistant is asked', async () => {
  const { ask } = open();
  await ask('POST _backend/builder', { who: 'builder', state: 'virtual' });
  const say = async () => {
    const { fenu_messages: replies } = await ask('POST api/v1/chat', {
      message_text: 'Order my credit builder card',
    });
    return replies.map(({ text }: { text: string }) => text).join(' ');
  };
  expect(await say()).toContain('being made');
  const { order } = (await ask('GET _backend/builder')).cards.Rosa ?? {};
  expect(await say()).toContain('ordered already');
  expect((await ask('GET _backend/builder')).cards.Rosa?.order).toEqual(order);
});
