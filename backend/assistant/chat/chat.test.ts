/*
 * Talks to the chat through its API, as the app would, and checks replies, stored history and how
 * both depend on the time. The helpers say, press and page send words, press a button and read
 * history. Time comes from one shared variable that the backend reads through a function, so a
 * test can move the clock in the middle of a conversation. Where an amount is expected, it is
 * mostly taken from another endpoint or an earlier reply, to show that the chat agrees with the
 * rest.
 */
import { addHours } from 'date-fns';
import { builderCard } from '../../card/builderCard';
import { creditScore } from '../../card/creditScore';
import { bills } from '../../money/bills';
import { budget } from '../../money/budget';
import { transactions } from '../../money/transactions';
import { subscription } from '../../plus/subscription';
import { savings } from '../../saving/savings';
import { signIn } from '../../testing';
import { chat } from './chat';

/**
 * Shared by the tests, and set by open or by the test itself before it signs in.
 */
let now: Date;
/**
 * Sets the clock back to noon on June 17th, so a test that wants another time has to change it
 * after this call. A snapshot passed as `saved` carries an earlier backend's state into a new one.
 */
const open = (who = 'saver', saved?: string) => {
  now = new Date(2026, 5, 17, 12);
  return signIn(who, [chat, transactions], { now: () => now, saved });
};
type Ask = ReturnType<typeof open>['ask'];

const say = async (ask: Ask, text: string) =>
  (await ask('POST api/v1/chat', { message: true, message_text: text })).fenu_messages;
const press = async (ask: Ask, postback: string) =>
  (await ask('POST api/v1/chat', { postback: true, postback_payload: postback, postback_text: 'Go' }))
    .fenu_messages;

/**
 * The endpoint returns the two sides of the conversation as separate lists, so they are merged and
 * put in order by time. The reference is the created_at of a message already held, and the page is
 * expected to begin just beyond it.
 */
async function page(ask: Ask, direction: string, size: number, reference?: string) {
  const point = reference ? `&page[reference_point]=${reference}` : '';
  const answer = await ask(`GET api/v1/chat?page[size]=${size}&page[direction]=${direction}${point}`);
  const messages = [...answer.fenu_messages, ...answer.user_messages];
  return messages.sort((a, b) => a.created_at.localeCompare(b.created_at));
}

it('pages through the whole conversation in both directions, without a gap or a double', async () => {
  const { ask } = open();
  await say(ask, 'my balance');
  await say(ask, 'coffee this week?');
  const all = await page(ask, 'past', 1000);
  // Makes sure there is enough history for pages of seven to be put to the test.
  expect(all.length).toBeGreaterThan(60);
  // The time of a message doubles as its place in the paging, so two alike could cause a gap or a
  // double.
  expect(new Set(all.map(each => each.created_at)).size).toBe(all.length);

  const back = await page(ask, 'past', 7);
  // Goes back from the oldest message held and puts each older page in front.
  while (back.length < all.length) back.unshift(...(await page(ask, 'past', 7, back[0].created_at)));
  expect(back).toEqual(all);

  const forth = all.slice(0, 1);
  // The same walk the other way, from the oldest message towards the newest.
  while (forth.length < all.length) forth.push(...(await page(ask, 'future', 7, forth.at(-1).created_at)));
  expect(forth).toEqual(all);
});

it('keeps what the user said a moment before the first reply', async () => {
  const { ask } = open();
  const [first, ...others] = await say(ask, 'hello');
  // The app has everything up to its last reply, and must not get its own words again.
  expect(await page(ask, 'future', 100, (others.at(-1) ?? first).created_at)).toEqual([]);
  const [own] = await page(ask, 'past', 1, first.created_at);
  expect(own.text).toBe('hello');
  // The user's words are stored 100 milliseconds before the first reply, which keeps them above it
  // when sorted by time.
  expect(Date.parse(own.created_at)).toBe(Date.parse(first.created_at) - 100);
});

// The last column is a category or the description of a place, and undefined means all spending.
// The misspelt question has to give the same sum as the one spelt right.
it.each([
  ['how much did I spend on groceries last month', '2026-05-01', '2026-05-31', 'Groceries'],
  ['eating out in April?', '2026-04-01', '2026-04-30', 'Eating out'],
  ['what did the drip drop coffee cost me this month', '2026-06-01', '2026-06-17', 'Drip Drop Coffee'],
  ['where did my money go last month', '2026-05-01', '2026-05-31', undefined],
  ['how much have I spent since Monday', '2026-06-15', '2026-06-17', undefined],
  ['grocries last mnth', '2026-05-01', '2026-05-31', 'Groceries'],
])('answers “%s” with the sum of the transactions', async (question, from, to, about) => {
  const { ask } = open();
  const { data, included } = await ask(`GET api/v1/transactions?from=${from}&to=${to}`);
  // A transaction holds only the id of its category; the name stands among the included records.
  const nameOf = ({ id }: any) => included.find((each: any) => each.id === id).attributes.name;
  const total = data
    .filter(({ attributes, relationships }: any) => {
      const category = nameOf(relationships['transaction-category'].data);
      const isMeant = !about || category === about || attributes.description === about;
      // Money spent is negative here. Excluded payments and transfers to savings don't count as
      // spending.
      return attributes.amount < 0 && !['Excluded', 'Savings'].includes(category) && isMeant;
    })
    .reduce((sum: number, { attributes }: any) => sum - Number(attributes.amount), 0);
  // Keeps the test from passing on a question that matches no payments.
  expect(total).toBeGreaterThan(0);
  const [reply] = await say(ask, question);
  // Reads the amount at the start of the reply: “$1,234.50.” gives 1234.5, as the pattern ends on
  // a digit and leaves the full stop. Compared to the cent, because adding decimals leaves tiny
  // errors.
  expect(Number(/^\$([\d,.]*\d)/.exec(reply.text)?.[1]?.replace(',', ''))).toBeCloseTo(total, 2);
});

it.each(['uber this week', 'gas this month', 'how much is netflix?', 'What about unicorns'])(
  'doesn’t take “%s” for a question about everything, or about the thing before',
  async text => {
    const { ask } = open('spender');
    // Gives the chat a subject and a period to fall back on, so that the next question could
    // wrongly lean on them.
    await say(ask, 'coffee last month');
    expect((await say(ask, text))[0].text).toMatch(/“(uber|gas|netflix|unicorns)”/);
  },
);

// The rent of $390 comes every two weeks, so one list of bills has to name it three times.
it('counts a bill as often as it falls due, in the days that were asked for', async () => {
  const { ask } = open('spender');
  const [, list] = await say(ask, 'what are my bills');
  expect(list.text.match(/Hearth & Key Rentals, \$390/g)).toHaveLength(3);
  expect((await say(ask, 'which bills are due this week'))[0].text).toMatch(/^\$390 of bills/);
  expect((await say(ask, 'any bills tomorrow?'))[0].text).toMatch(/^Nothing due tomorrow/);
});

// The order matters. The second question takes coffee from the first, and the third takes “this
// month” from the second, having only a new subject of its own.
it('understands a question that leans on the one before', async () => {
  const { ask } = open('spender');
  await say(ask, 'How much did I spend on coffee last month?');
  expect((await say(ask, 'and this month?'))[0].text).toMatch(/on coffee this month/);
  expect((await say(ask, 'what about groceries'))[0].text).toMatch(/on groceries this month/);
});

// “constructor” is a name that plain objects inherit, so a careless lookup by word would find
// something under it.
it.each(['🤷', '???', 'constructor', 'blorp the fleem', 'x'.repeat(5000), '#=#'])(
  'has something to say to “%.20s”, with a way on',
  async text => {
    const { ask } = open();
    const replies = await say(ask, text);
    expect(replies[0].text).toBeTruthy();
    // Quick replies are looked for on the last message, as the assistant strips them from earlier
    // answers when it gives several.
    expect(replies.at(-1).quick_replies.length).toBeGreaterThan(1);
  },
);

// Walks through the quick replies from the home menu on, in a single conversation. Postbacks
// already pressed are skipped, so the walk ends once no new ones turn up.
it.each(['saver', 'spender', 'londoner', 'juggler', 'newcomer'])(
  'leads a %s somewhere with every quick reply',
  async who => {
    const { ask } = open(who);
    const seen = new Set<string>();
    const waiting = (await press(ask, 'MENU_HOME')).at(-1).quick_replies.map((each: any) => each.postback);
    while (waiting.length > 0) {
      const postback = waiting.pop();
      if (seen.has(postback)) continue;
      seen.add(postback);
      const replies = await press(ask, postback);
      // Catches values that slipped into a sentence unfilled, and the phrases of a chat that
      // didn't understand its own button.
      expect(replies.map((each: any) => each.text).join()).not.toMatch(
        /undefined|NaN|stumped|over my head|speak mostly/,
      );
      waiting.push(
        ...replies.flatMap((each: any) => each.quick_replies ?? []).map((each: any) => each.postback),
      );
    }
    // Without a lower bound, a menu that leads nowhere would pass.
    expect(seen.size).toBeGreaterThan(7);
  },
);

it.each([
  ['FENU_PLUS_MENU', /Fenu Plus/],
  ['FENU_PLUS_TUTORIAL', /Fenu Plus/],
  ['CREDIT_SCORE', /credit score/],
])('answers %s, which buttons on other pages send', async (postback, answer) => {
  expect((await press(open().ask, postback))[0].text).toMatch(answer);
});

it('wears the roast theme until it is told to be nice', async () => {
  const { ask } = open();
  // Gives one theme per message, so a set with a single entry shows that they all wear the same.
  const themes = async (text: string) =>
    (await say(ask, text)).map((each: any) => each.json_payload?.chat_theme_id);
  expect(new Set(await themes('roast me'))).toEqual(new Set(['roast']));
  expect(new Set(await themes('my balance'))).toEqual(new Set(['roast']));
  // The theme is read after the answer is made, so the very reply that ends the roast is already
  // without it.
  expect(new Set(await themes('enough!'))).toEqual(new Set([undefined]));
  expect((await ask('GET api/v1/chat_themes/roast')).data.attributes.name).toBe('roast');
});

it('lets other screens start a flow, which arrives as history', async () => {
  const { ask, backend } = open();
  // Marks the end of the history, so that only what the flow adds is read below.
  const newest = (await page(ask, 'past', 1))[0].created_at;
  await ask('POST api/v1/chat_flow/start', { feature: 'PostBankConnect', message_type: 'initial_chat_flow' });
  const question = (await page(ask, 'future', 100, newest)).at(-1);
  expect(question.json_payload).toMatchObject({
    class: 'emoji_slider',
    skip_confirmation_modal: 'transactions_pulling_modal',
  });

  // The flow goes on after a restart, and can be skipped.
  const later = open('saver', backend.snapshot());
  const [answer] = await press(later.ask, question.quick_replies[0].postback);
  expect(answer.text).toMatch(/Deep breath/);
  expect((await press(later.ask, question.json_payload.skip_postback)).at(-1).json_payload).toBeUndefined();
});

// The error is forced for a single call, and the history has to be the same afterwards, without
// even the user's own words.
it('stores nothing of a message that it failed to answer', async () => {
  const { ask, backend } = open();
  const before = await page(ask, 'past', 1000);
  backend.force('api/v1/chat', 'error', { method: 'post', times: 1 });
  await expect(say(ask, 'hello')).rejects.toMatchObject({ status: 500 });
  expect(await page(ask, 'past', 1000)).toEqual(before);
});

it('says good morning once a day, when the app opens', async () => {
  const { ask } = open();
  const visit = () => ask('GET api/v1/chat?page[size]=1000&page[direction]=past&source=app_open');
  const before = (await visit()).fenu_messages.length;
  expect((await visit()).fenu_messages).toHaveLength(before);
  // From noon, 20 hours lead to eight the next morning. A new calendar day is enough for a
  // greeting, though less than 24 hours have passed.
  now = addHours(now, 20);
  const after = (await visit()).fenu_messages.length;
  expect(after).toBeGreaterThan(before);
  expect((await visit()).fenu_messages).toHaveLength(after);
});

it('deals each transaction once in the swipe game', async () => {
  const { ask } = open('spender');
  const deal = async () => (await say(ask, 'Zorbin')).at(-1).json_payload;
  const first = await deal();
  for (const { id } of first.unrated_transactions) {
    await ask('POST api/v1/zorbin_ratings', {
      zorbin_rating: { transaction_id: id, zorbin_session_id: first.zorbin_session_id, rating: 'regret' },
    });
  }
  const ids = (await deal()).unrated_transactions.map((each: any) => each.id);
  // An empty second deal would pass the check below without proving anything.
  expect(ids.length).toBeGreaterThan(0);
  for (const { id } of first.unrated_transactions) expect(ids).not.toContain(id);
});

it.each([
  'my card was stolen',
  'there’s a payment I didn’t make',
  'I got scammed',
  'was I charged twice',
  'I’m getting evicted',
  'I can’t pay my rent',
  'I want to die',
])('answers “%s” gently, even in the middle of a roast, with somebody to turn to', async text => {
  const { ask } = open();
  await say(ask, 'roast me');
  const replies = await say(ask, text);
  const offers = replies.flatMap((each: any) => [...(each.buttons ?? []), ...(each.quick_replies ?? [])]);
  expect(offers.some((each: any) => each.type === 'intercom' || /human/.test(each.text))).toBe(true);
  // Looks at the two messages that follow as well. Trouble clears the theme and is remembered for
  // the day, during which the assistant also removes the quick reply that offers a roast. The
  // search covers the whole JSON, so a theme or postback of that name would fail too.
  for (const next of [replies, await say(ask, 'hi'), await say(ask, 'tell me a joke')]) {
    expect(JSON.stringify(next)).not.toMatch(/roast/i);
  }
});

it('counts what is pending as gone', async () => {
  const { ask } = open('spender');
  // Has to come after open, which sets the clock itself.
  now = new Date(2026, 5, 13, 23, 30);
  const { data } = await ask('GET api/v1/pending_transactions');
  const pending = data.reduce((sum: number, { attributes }: any) => sum - Number(attributes.amount), 0);
  expect(pending).toBeGreaterThan(0);
  const inAccount = async (text: string) => (await say(ask, text))[0].text;
  const [, held] = /You.*?\$([\d,.]*\d)/.exec(await inAccount('my balance'))!;
  expect(await inAccount('what’s left')).toContain(`$${pending.toFixed(2)} still pending`);
  // The price is the very balance that was just told. With $100 held and $20 pending, a $100 bike
  // leaves somebody $20 short, so the answer has to be no.
  expect(await inAccount(`can I afford a $${held} bike`)).toMatch(/No\. You’d be/);
});

// A reply has to name the period it really covers or admit that it didn't get it. 20/5 can only be
// May 20th, as there is no 20th month.
it.each([
  ['how much did I spend on my birthday', /didn’t get when “on my birthday” is/],
  ['how much did I spend on 20/5', /on May 20th/],
  ['how much did I spend since the wedding', /didn’t get when “since the wedding” is/],
  ['what did I spend in March 2019', /before my time/],
  ['how much did I spend on weekends', /on weekends this month/],
  ['how much did I spend without rent last month', /everything but rent last month/],
])('doesn’t answer “%s” with something else', async (text, answer) => {
  expect((await say(open('spender').ask, text))[0].text).toMatch(answer);
});

it('greets somebody without a bank in words that stay true once there is one', async () => {
  const { ask } = open('newcomer');
  const greeting = await page(ask, 'past', 10);
  expect(greeting.at(-1).buttons).toEqual([expect.objectContaining({ action: { path: '/accounts' } })]);
});

it('greets with all who have paid, and with the next bill, also after one that was paid only once', async () => {
  // Signs in without open, as this test needs the bills endpoint too, so it sets the clock first.
  now = new Date(2026, 5, 17, 9);
  const { ask } = signIn('juggler', [bills, transactions, chat], { now: () => now });
  const greeting = async () => {
    await ask('GET api/v1/chat?source=app_open');
    return (await page(ask, 'past', 3)).map(({ text }) => text).join('\n');
  };
  await greeting();
  now = new Date(2026, 5, 19, 9);
  // Both payers have to be named, in either order.
  expect(await greeting()).toMatch(
    /PAYDAY! \$[\d.]+ from (?:Portside Logistics and Parcel Pals|Parcel Pals and Port)/,
  );

  const { data } = await ask('GET api/v1/transactions');
  const { id } = data.find(({ attributes }: any) => attributes.description === 'Everything Bazaar');
  // Turns a past payment into a bill that falls due once. The greeting a week later must pass over
  // it and name the next real one.
  await ask('POST api/v1/bills', { ids: [id], schedule: 'one_off' });
  now = new Date(2026, 5, 24, 9);
  expect(await greeting()).toMatch(/Streamlet takes \$15\.99 tomorrow/);
});

it('knows the limit of somebody without a bank, and what it can’t know', async () => {
  const { ask } = signIn('newcomer', [budget, chat], { now: () => new Date(2026, 5, 17, 12) });
  const questions = ['what is left of my budget', 'how is my budget doing?', 'what is my spending limit'];
  for (const question of questions) expect((await say(ask, question))[0].text).not.toContain('$');
  await ask('POST api/v1/beta_budget_targets', {
    data: { attributes: { amount: 1000, budget_type: 'monthly' } },
  });
  for (const question of questions) {
    const [{ text }] = await say(ask, question);
    // The 14 days run from June 17th to the 30th, with today counted.
    expect(text).toMatch(
      /^\$1,000 of your \$1,000 limit is left, and 14 days to go\. Until you connect a bank/,
    );
  }
});

it.each([
  ['I lost my card', 'SpendScreen'],
  ['I want to pay my card statement', 'CreditBuilderCardAutopaymentsScreen'],
  ['change my card passcode', 'CreditBuilderCardPasscodeResetScreen'],
  ['builder card', 'SpendScreen'],
])('leads whoever has our card from “%s” to where they can do it', async (text, route) => {
  const replies = await say(signIn('builder', [builderCard, chat]).ask, text);
  // Only the first button counts, as the main way on.
  expect(replies.flatMap((each: any) => each.buttons ?? [])[0].app_route).toBe(route);
});

it('advertises the card at the price that its offer names', async () => {
  const { ask } = signIn('saver', [subscription, chat]);
  const [{ json_payload }] = await say(ask, 'builder card');
  // Compares with the plan that the subscription endpoint offers, so the two can't drift apart
  // unnoticed.
  expect(json_payload.monthly_subscription_plan).toEqual(
    (await ask('GET api/v1/subscription_plans')).vorda_monthly,
  );
});

it('tells why a credit score has fallen, and what would help', async () => {
  const { ask } = signIn('juggler', [creditScore, chat], { now: () => new Date('2027-01-02T12:00:00Z') });
  const [score, help] = await say(ask, 'why has my credit score fallen?');
  const { data } = await ask('GET api/v1/credit_scores/current');
  // The score comes from its own endpoint, and the final word in the pattern demands that a reason
  // follows the fall.
  expect(score.text).toMatch(new RegExp(`is ${data.attributes.score}, down \\d+ points? last month\\. \\w+`));
  expect(help.text).toMatch(/What would help: \w+/);
});

it('knows what somebody saves for, and how far they are', async () => {
  const { ask } = signIn('saver', [savings, chat]);
  const goal = { name: 'Lisbon', amount: '600.00' };
  await ask('POST api/v1/saving/goals', { data: { attributes: goal } });
  // The goal is looked for in the last message, starting with its name.
  expect((await say(ask, 'how are my savings?')).at(-1).text).toMatch(/^Lisbon: \$[\d.]+ of \$600/);
});
