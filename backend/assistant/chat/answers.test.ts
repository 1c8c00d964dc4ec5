/*
 * Puts questions to the chat at a fixed time and checks the wording of its replies. For the sums,
 * answerTo also hands back the person's money, from which small helpers work out the expected
 * cents a second way. The other tables check that a reply names what it can't tell, or gives no
 * figure at all. The tests at the end sign in by themselves, because they need several messages in
 * one conversation or the raw replies.
 */
import { accounts } from '../../money/accounts';
import { formatMoney, sum } from '../../money/ledger/amounts';
import { dueUntil } from '../../money/ledger/dues';
import { isExcluded, type Money, moneyOf } from '../../money/ledger/money';
import { isSpent } from '../../money/ledger/pastBudget';
import type { Transaction } from '../../money/ledger/records';
import { people } from '../../people';
import { signIn } from '../../testing';
import { chat } from './chat';

/** A Wednesday. */
const now = new Date(2026, 5, 17, 12);

/**
 * Signs in anew for each question, so nothing said before can colour the answer. The texts of all
 * replies are joined by line breaks, which lets a figure stand in whichever message tells it. The
 * money is read after the reply, from the same backend.
 */
async function answerTo(text: string, who = 'saver') {
  const { ask, backend } = signIn(who, [chat], { now: () => now });
  const { fenu_messages } = await ask('POST api/v1/chat', { message: true, message_text: text });
  const money = moneyOf(backend, people(backend).find(who)!.id);
  return { said: fenu_messages.map((each: { text?: string }) => each.text).join('\n'), money };
}

type Choice = (each: Transaction) => boolean;
/**
 * Days are compared as text with both ends included, so they have to be written YYYY-MM-DD. The
 * sign is dropped after adding up, not before: a payment of -500 and a refund of 200 count as 300.
 */
const counted = ({ transactions }: Money, from: string, to: string, isMeant: Choice = () => true) =>
  Math.abs(
    sum(
      transactions.filter(each => each.day >= from && each.day <= to && !isExcluded(each) && isMeant(each)),
    ),
  );
/**
 * Narrows counted to what isSpent accepts. Questions about money that came in use counted
 * directly.
 */
const spent = (money: Money, from: string, to: string, isMeant: Choice = () => true) =>
  counted(money, from, to, each => isSpent(each) && isMeant(each));
/**
 * Wants the whole description, letter for letter. A slip in a name matches nothing, which the
 * check against zero below then catches.
 */
const at =
  (name: string): Choice =>
  ({ description }) =>
    description === name;
const on =
  (name: string): Choice =>
  ({ category }) =>
    category.name === name;
/**
 * Goes by the merchant's words and not by the category, so coffee counts wherever it is filed.
 */
const isCoffee: Choice = ({ merchant }) => /coffee/.test(merchant?.words ?? '');

/** What an account holds now, less all that has come since. */
const heldOn = (money: Money, name: string, day: string) => {
  // Works backwards from the present balance. With 10,000 cents now and -1,500 settled after the
  // day, the account held 11,500 then. What settled on the day itself is already in, and it is the
  // day of settling that counts, not the day of the payment.
  const account = money.accounts.find(each => each.name === name)!;
  return (
    account.cents -
    sum(money.transactions.filter(each => each.accountId === account.id && each.settledOn > day))
  );
};

/**
 * A bare month sorts before its own days as text, so “2026-07-01” passes the filter for “2026-07”
 * and “2026-06-30” doesn't.
 */
const billedIn = ({ bills }: Money, month: string) =>
  sum(dueUntil(`${month}-31`, bills).filter(({ day }) => day >= month));
/**
 * Takes the lowest balance of the first account alone, from a start in 2000 up to today.
 */
const heldLeast = ({ balances, accounts, today }: Money) =>
  Math.min(...Object.values(balances('2000-01-01', today, accounts.slice(0, 1))));

// Figures are in cents, and are functions because the money is known only once somebody has signed
// in. The fixed ones follow from amounts in the data: a rent of 145,000 split four ways is 36,250,
// and 10% more makes it 159,500, a rise of 14,500. Monthly amounts are a twelfth of a year's: a
// lunch of 1,200 on 365 days comes to 36,500, and 39,000 every two weeks, 26 times a year, to
// 84,500.
it.each<[text: string, who: string, figures: (money: Money) => number[]]>([
  ['what was my balance on the 1st of March', 'saver', m => [heldOn(m, 'Everyday Checking', '2026-03-01')]],
  [
    'how much did I have in my rainy day fund a month ago',
    'saver',
    m => [heldOn(m, 'Rainy Day Savings', '2026-05-17')],
  ],
  ['how low did my account go in May', 'juggler', m => [heldOn(m, 'Simple Checking', '2026-05-07')]],
  ['what’s in my holiday pot', 'londoner', m => [heldOn(m, 'Holiday Pot', '2026-06-17')]],
  ['how much did I owe on zephyr in January', 'juggler', m => [-heldOn(m, 'Zephyr Rewards', '2026-01-31')]],
  [
    'how much did Parcel Pals pay me',
    'juggler',
    m => [counted(m, '2025-06-17', '2026-06-17', at('Parcel Pals'))],
  ],
  [
    'did portside pay me on friday',
    'juggler',
    m => [counted(m, '2026-06-12', '2026-06-12', at('Portside Logistics'))],
  ],
  ['what did I spend yesterday and today', 'saver', m => [spent(m, '2026-06-16', '2026-06-17')]],
  [
    'how much on coffee in January and in March',
    'saver',
    m => [spent(m, '2026-01-01', '2026-01-31', isCoffee), spent(m, '2026-03-01', '2026-03-31', isCoffee)],
  ],
  [
    'compare this month to last month',
    'saver',
    m => [spent(m, '2026-06-01', '2026-06-17'), spent(m, '2026-05-01', '2026-05-17')],
  ],
  [
    'did I spend more on groceries or eating out last month',
    'saver',
    m => [
      spent(m, '2026-05-01', '2026-05-31', on('Groceries')),
      spent(m, '2026-05-01', '2026-05-31', on('Eating out')),
    ],
  ],
  [
    'how much would I save if I stopped buying coffee',
    'saver',
    m => [Math.round(spent(m, '2026-03-01', '2026-05-31', isCoffee) / 3)],
  ],
  // Its rent is due on July 1st: until then come one pay of $2,140, and three bills.
  [
    'how much will I have after rent next month',
    'saver',
    m => [m.accounts[0]!.cents + sum(m.pending) + 214_000 - 145_000 - 4_500 - 3_900 - 1_599 - 1_099],
  ],
  ['what percent of my pay goes on rent', 'saver', () => [145_000, 428_000]],
  ['what’s half my balance', 'saver', m => [Math.round(m.accounts[0]!.cents / 2)]],
  ['what’s 20% of my savings', 'saver', m => [Math.round(m.accounts[1]!.cents / 5)]],
  ['split my rent 4 ways', 'saver', () => [36_250]],
  ['my balance minus the rent', 'saver', m => [m.accounts[0]!.cents - 145_000]],
  ['how much are phone and internet together', 'saver', () => [4_500 + 5_999]],
  ['what if my rent goes up 10%', 'saver', () => [159_500, 14_500]],
  ['if I only earn 2000 can I still pay my rent', 'saver', () => [200_000 - 145_000]],
  ['could I afford my rent if it went up 100', 'saver', () => [155_000]],
  [
    'everything except rent and bills in May',
    'saver',
    m => [spent(m, '2026-05-01', '2026-05-31', each => !on('Bills')(each))],
  ],
  ['when was my balance highest', 'juggler', m => [heldLeast(m)]],
  ['would 2000 be enough to cover my bills in July', 'saver', m => [200_000 - billedIn(m, '2026-07')]],
  ['if I get a phone plan for 10 a month what do I save a year', 'saver', () => [12 * 3_500]],
  ['what do I owe, card and advance together', 'juggler', m => [m.advance!.cents - m.accounts[1]!.cents]],
  ['how much would a 12 dollar lunch every day cost me a month', 'saver', () => [36_500]],
  ['whats the least I ever had on my account', 'juggler', m => [heldLeast(m)]],
  [
    'what was in my account last payday',
    'saver',
    m => [heldOn(m, 'Everyday Checking', m.incomes[0]!.payments[0]!.day)],
  ],
  // Payday is in two days, and nothing is due before.
  ['how much can I spend a day', 'juggler', m => [m.accounts[0]!.cents / 2]],
  // It takes $390 every two weeks.
  ['how much is my rent a month', 'spender', () => [84_500]],
  ['rent plus phone a month', 'spender', () => [84_500 + 4_200]],
  // All that went to the wallet from January on.
  [
    'how much did I put into savings this year',
    'juggler',
    m => [
      counted(
        { ...m, transactions: m.transactions.map(each => ({ ...each, category: m.categories[0]! })) },
        '2026-01-01',
        '2026-06-17',
        each => each.description === 'Fenu savings' && each.cents < 0,
      ),
    ],
  ],
])('answers “%s” with the right sum', async (text, who, figures) => {
  const { said, money } = await answerTo(text, who);
  for (const cents of figures(money)) {
    // A zero would mean that the helper found nothing to add up, and the comparison would then
    // prove little.
    expect(cents).not.toBe(0);
    // Looks for the amount anywhere in the reply, so neither the order of the figures nor the
    // words around them are checked here.
    expect(said).toContain(formatMoney(cents, money.person.currency));
  }
});

// These are asked as the saver, so the figures are fixed: $4,636.67 is 26 pays of $2,140 spread
// over 12 months.
it.each([
  ['did netflix charge me twice', /no payment to “netflix”/],
  ['rent and car payment together', /\$1,450.*“car payment”/],
  ['how much on groceries and shoes last month', /No trace of “shoes”.*on groceries last month/s],
  ['how much did I spend on iced coffee', /can’t tell “iced” apart/],
  ['how much did Drip Drop pay me', /^Nothing came in from Drip Drop/],
  ['how much did I pay the clinic', /^(?:Not a penny|Nothing) on Willow Street Clinic in the last year/],
  ['what was that 12 dollar charge', /^No payment of exactly \$12\./],
  ['how much did I have two paydays ago', /didn’t get when “2 paydays ago” is/],
  ['can I spend anything', / left to spend/],
  ['does my pay cover my bills', /^Yes: about \$4,636\.67 of pay/],
  ['what would happen if I missed the phone payment', /^That’s up to Pebble Mobile/],
  ['what if I paid my rent a week early', /can’t work out that “if”/],
  ['does my phone bill come before payday', /^Yes: Pebble Mobile.*tomorrow/],
  ['which is my cheapest bill', /^Iron Otter Gym takes \$39/],
  ['do I get paid before the rent is due', /^Payday on Friday, then Hearth/],
  ['what’s my balance and when do I get paid', /in Everyday Checking.*from Willow Street Clinic/s],
  ['I got a new job, how do I change my payday', /^I notice new pay/],
])('answers the whole of “%s”, or says which part it can’t', async (text, answer) => {
  // Without the m flag, ^ holds only at the start of the first message. A dot doesn't cross a line
  // break, so patterns that span two messages carry the s flag.
  expect((await answerTo(text)).said).toMatch(answer);
});

it.each([
  'how much tax did I pay last year',
  'what’s $500 in euros',
  'how much did I tip last week',
  'what did my husband spend last week',
  'what’s my landlord’s phone number',
  'which is the cheapest supermarket I go to',
  'how much do I spend when I’m drunk',
  'did my uncle send me money',
  'how much did I lend Dave',
  'how much did I spend at 7 eleven',
  'how much does my car cost me',
  'how much did I spend with my wife',
  'what did I spend last weekend in July',
])('names no figure to “%s”, which it can’t know', async text => {
  // Only a currency sign right before a digit counts as a figure, so a reply may still name a date
  // or a number of payments.
  expect((await answerTo(text)).said).not.toMatch(/[$£]\d/);
});

// Each amount can be read in more than one way or has too many decimals: 1.250 may be 1,250 or
// 1.25. The chat has to ask instead of picking one.
it.each(['move 1.250 to savings', 'put 1 250 into savings', 'put 10.555 into savings'])(
  'asks how much is meant by “%s”',
  async text => expect((await answerTo(text, 'juggler')).said).toMatch(/Say how much/),
);

it('names no account that is hidden', async () => {
  const { ask } = signIn('saver', [accounts, chat], { now: () => now });
  // Reads the second message of the reply, which is where the savings account is expected to be
  // named.
  const balance = async () =>
    (await ask('POST api/v1/chat', { message: true, message_text: 'my balance' })).fenu_messages[1].text;
  // Shows that the account is named while it is connected. Without this, the last check would also
  // pass for a reply that names no accounts.
  expect(await balance()).toContain('Rainy Day Savings');
  await ask('PATCH api/v1/accounts/1001-savings', { data: { attributes: { disconnected: true } } });
  expect(await balance()).not.toContain('Rainy Day Savings');
});

it('names what was put aside among the latest transactions, and when asked why the balance has changed', async () => {
  for (const text of ['my transactions on June 5', 'why has my balance changed since June 4']) {
    const { ask } = signIn('saver', [chat], { now: () => now });
    const { fenu_messages } = await ask('POST api/v1/chat', { message: true, message_text: text });
    // Searches the whole reply as JSON, because the name may stand in a card's title as well as in
    // a text.
    expect(JSON.stringify(fenu_messages)).toContain('Transfer to savings');
  }
});

// Typed words go to the topics, while the MENU_HOME postback runs the assistant's home action,
// which sends a carousel if it has more than one card.
it('keeps cards, before which the app puts its own findings, for the home button', async () => {
  const { ask } = signIn('saver', [chat], { now: () => now });
  const reply = async (body: object) => (await ask('POST api/v1/chat', { ...body })).fenu_messages;
  for (const message_text of ['where did it all go?', 'coffee last month', 'my balance', 'biggest spends']) {
    expect(JSON.stringify(await reply({ message: true, message_text }))).not.toContain('carousel');
  }
  const home = await reply({ postback: true, postback_text: 'home', postback_payload: 'MENU_HOME' });
  // Home puts its greeting in a message before the carousel, hence the last one.
  expect(home.at(-1).carousel.length).toBeGreaterThan(1);
});

it.each([
  ['did my friend sign up?', /\$5 for each of you/],
  ['where are my 5 dollars for the invite?', /\$5 for each of you/],
  ['how much cashback have I earned?', /waits for your wallet/],
  ['the story of my last budget', /rewind/],
  ['I changed my mind about my direct deposit', /Direct deposits|pay land/],
])('knows where money and stories are that “%s” asks for', async (text, answer) => {
  expect((await answerTo(text)).said).toMatch(answer);
});
