/*
 * Talks to the assistant as different people, and checks what they are told about the plan, cards
 * and advances, and what a pressed button does to the subscription and the payments. meet signs
 * somebody in and returns helpers that share one backend and one clock. A button takes two steps:
 * orderIn finds what it would send in an earlier reply, and press sends that. Time stands still
 * until a test calls sleep.
 */
import { addDays } from 'date-fns';
import { paymentsOf } from '../../advances/cards';
import { modules } from '../../modules';
import { formatMoney } from '../../money/ledger/amounts';
import { moneyOf } from '../../money/ledger/money';
import { signIn } from '../../testing';

function meet(who: string) {
  // Months count from 0, so this is noon on January 2, 2027. The dates expected in the replies,
  // such as February 2, depend on it.
  let now = new Date(2027, 0, 2, 12);
  // The clock is a function, so that the backend sees the new day whenever sleep changes now.
  const { ask, backend, person } = signIn(who, modules, { now: () => now, print: () => {} });
  const send = async (body: object) => (await ask('POST api/v1/chat', { ...body })).fenu_messages as any[];
  const buttonsOf = (messages: any[]) => messages.flatMap(({ buttons = [] }) => buttons);
  // The text is the same for all buttons, so only the payload tells them apart. If orderIn found
  // no button, this still sends a message, without a payload, and the test fails only at a later
  // expectation.
  const press = (postback?: string) =>
    send({ postback: true, postback_payload: postback, postback_text: 'Go' });
  return {
    ask,
    backend,
    person,
    send,
    press,
    // The messages are joined into one text, so a pattern with ^ holds for the beginning of the
    // first message only.
    say: async (text: string) => {
      const messages = await send({ message_text: text });
      return { text: messages.map(each => each.text).join(' '), buttons: buttonsOf(messages) };
    },
    /** What a message's button of this kind would send. */
    orderIn: (messages: any[], name: string): string | undefined =>
      buttonsOf(messages).find(({ postback }) => postback?.startsWith(name))?.postback,
    state: async () => (await ask('GET api/v2/fenu_plus/subscriptions/unterminated_or_latest')).state,
    page: async () => String(await ask('GET profile/subscription')),
    /** A day at a time, as the backend would live it. */
    async sleep(until: Date) {
      // Whole days are added, so the end may be overshot: from noon on January 2 to midnight on
      // February 3 takes 32 rounds and stops at noon on the 3rd.
      while (now < until) {
        // The day changes before the request, which therefore falls on the new day. Its answer
        // isn't used.
        now = addDays(now, 1);
        await ask('GET api/v1/subscription_plans');
      }
    },
  };
}

it('cancels the plan once its button is pressed, and takes that back while it runs', async () => {
  const { send, press, orderIn, state, say, page } = meet('saver');
  const offer = await send({ message_text: 'cancel fenu plus' });
  expect(offer[0].text).toMatch(/^Fenu Plus is \$5\.99 a month, and paid until Tue, Feb 2\./);
  expect(await state()).toBe('active');

  // Kept to be pressed three times: to cancel, again straight after, and once more when the plan
  // has been taken up again.
  const cancelling = orderIn(offer, 'CANCEL_PLAN');
  const done = await press(cancelling);
  const again = await press(cancelling);
  expect(await state()).toBe('active_pending_cancellation');
  expect(done[0].text).toMatch(/^Done\. Fenu Plus is yours until Tue, Feb 2/);
  expect(again[0].text).toMatch(/^You’ve cancelled/);
  expect((await say('what does plus cost')).text).toMatch(/yours until Tue, Feb 2/);
  expect(await page()).toMatch(/yours until February 2/);

  await press(orderIn(done, 'KEEP_PLAN'));
  expect(await state()).toBe('active');
  // The old button lies further up in the conversation still.
  await press(cancelling);
  expect(await state()).toBe('active');
});

it.each([
  ['nothing once it is over', 'cancel', 'cancelled', []],
  ['the next month to those who stay', 'keep', 'active', [599]],
])('bills %s', async (_, last, end, bills) => {
  const { send, press, orderIn, state, sleep, say, backend, person } = meet('saver');
  // Both cases cancel first, and only the second takes it back, so the two differ in nothing but
  // that press.
  const done = await press(orderIn(await send({ message_text: 'cancel my plan' }), 'CANCEL_PLAN'));
  if (last === 'keep') await press(orderIn(done, 'KEEP_PLAN'));
  // One day past February 2, up to which the plan is paid, so that the renewal or the end has
  // come.
  await sleep(new Date(2027, 1, 3));
  expect(await state()).toBe(end);
  const own = paymentsOf(backend).filter(({ user_id }) => user_id === person.id);
  // The whole list is compared, so a second payment would fail as well: 599 cents once, or none.
  expect(own.map(({ cents }) => cents)).toEqual(bills);
  if (last === 'keep') return;
  // A button from before the end must not bring the plan back.
  await press(orderIn(done, 'KEEP_PLAN'));
  expect(await state()).toBe('cancelled');
  expect((await say('cancel my plan')).text).toMatch(/left already/);
});

it.each([
  ['saver', 'cancel my subscription', /^Fenu Plus is \$5\.99/],
  ['saver', 'end subscription', /^Fenu Plus is \$5\.99/],
  ['saver', 'I don’t want to be charged next month', /^Fenu Plus is \$5\.99/],
  ['saver', 'how do I cancel a subscription', /between you and them/],
  ['saver', 'cancel my gym membership', /between you and them/],
  ['saver', 'cancel my netflix', /between you and them/],
  ['spender', 'cancel my subscription', /between you and them/],
  ['spender', 'cancel fenu plus', /nothing to cancel/],
  ['spender', 'how much does fenu plus cost?', /Fenu Plus is \$5\.99 a month/],
  ['saver', 'is there a fee for advances?', /\$1\.99 to \$7\.99/],
  ['londoner', 'what does plus cost', /only sold in the US/],
  ['londoner', 'cashback', /only sold in the US/],
  ['londoner', 'how much cashback have I earned', /^None .*only sold in the US/],
  ['spender', 'where is my cashback', /^None .*comes with Plus/],
  ['juggler', 'how much cashback have I earned', /in your wallet with the rest/],
  ['builder', 'cancel my plan', /ends when you close that/],
  // Yesterday it was the balance.
  ['saver', 'is it free', /^You’re on Fenu Plus: \$5\.99/],
  ['saver', 'how much have I paid Fenu this year', /\$5\.99 a month/],
  ['builder', 'does the card cost anything', /\$14\.99 a month/],
  ['builder', 'what fees do I pay', /\$14\.99 a month/],
  ['londoner', 'show my card number', /credit in the US, and only there/],
])('tells a %s who says “%s” what is true of them', async (who, text, answer) => {
  expect((await meet(who).say(text)).text).toMatch(answer);
});

it('ends a plan at once whose payment is missing', async () => {
  const { ask, send, press, orderIn, state } = meet('saver');
  // Sets the state directly, and has to come before the offer, whose wording depends on it.
  await ask('POST _backend/subscription', { who: 'saver', state: 'active_pending_lapse' });
  const offer = await send({ message_text: 'cancel fenu plus' });
  expect(offer[0].text).toMatch(/it ends today/);
  await press(orderIn(offer, 'CANCEL_PLAN'));
  expect(await state()).toBe('cancelled');
});

it('never says that nothing is owed while a card or the plan is to be paid', async () => {
  const { ask, say } = meet('saver');
  await ask('POST _backend/subscription', { who: 'saver', state: 'pending_lapse' });
  for (const text of ['how much do I owe', 'do I owe you anything', 'my Fenu Plus payment failed'])
    expect((await say(text)).text).toMatch(/last payment didn’t go through/);

  const rosa = meet('builder');
  // The sum is read from the ledger instead of written out, so the test holds when the builder's
  // figures change.
  const { owedCents } = moneyOf(rosa.backend, rosa.person.id).builderCard!;
  for (const text of ['how much do I owe on my card', 'what do I owe on my Fenu card', 'do I owe you money'])
    expect((await rosa.say(text)).text).toContain(formatMoney(owedCents, 'USD'));
});

it('cancels on the page in the profile as well, and lets a card’s plan end with the card', async () => {
  const { ask, state } = meet('saver');
  // The redirect arrives as a rejection with its status. The state read next shows whether the
  // plan really changed.
  await ask('POST profile/subscription/cancel').catch(({ status }) => expect(status).toBe(303));
  expect(await state()).toBe('active_pending_cancellation');
  await ask('POST profile/subscription/keep').catch(({ status }) => expect(status).toBe(303));
  expect(await state()).toBe('active');

  const rosa = meet('builder');
  // Whatever the answer is, it is ignored here: what counts is that the plan is still active.
  await rosa.ask('POST profile/subscription/cancel').catch(() => {});
  expect(await rosa.state()).toBe('active');
});

it('names savings before advances, and no advance that can’t be had', async () => {
  const dana = meet('juggler');
  const short = await dana.say('what’s left until payday');
  expect(short.text).toMatch(/short .*in your Fenu wallet/);
  expect(short.text).not.toMatch(/advance/i);
  const [takeOut] = short.buttons;
  const [offer] = await dana.press(takeOut.postback);
  expect(offer.text).toMatch(/out of your savings, back to/);
  expect((await meet('londoner').say('can I get an advance')).text).toMatch(/only lend money in the US/);
  expect((await meet('saver').say('can I get an advance')).text).toMatch(/Savings.* up to \$\d+/);
  // Asked in the same conversation as before, by somebody who still owes an advance: savings come
  // first in the text, and on the first button too.
  const whileOwing = await dana.say('can i borrow money?');
  expect(whileOwing.text).toMatch(/^You have \$[\d.]+ in .*wallet, .*one at a time/);
  expect(whileOwing.buttons[0].text).toMatch(/^Take out/);
});

it('offers a person first to whoever asks for help', async () => {
  const [first] = await meet('saver').send({ message_text: 'Help' });
  // Exactly one button is expected, and only its type is compared.
  expect(first.buttons).toEqual([expect.objectContaining({ type: 'intercom' })]);
});
