/*
 * Checks that the chat understands a message by those before it, and that it doesn't answer a
 * question with the wrong kind of thing. Each test plays its messages in order through the real
 * POST handler and looks only at the last answer. Expected figures are reckoned from the same
 * backend's ledger, so they follow the seeded data instead of being written down here. The clock
 * stands still at one moment, which gives phrases such as “last weekend” fixed dates.
 */
import { formatMoney, sum } from '../../money/ledger/amounts';
import { type Money, moneyOf } from '../../money/ledger/money';
import { isSpent } from '../../money/ledger/pastBudget';
import { people } from '../../people';
import { signIn } from '../../testing';
import { chat } from './chat';

/** A Wednesday. */
const now = new Date(2026, 5, 17, 12);

/** The answer to the last of several messages. */
async function answerTo(texts: string[], who = 'saver') {
  // A fresh sign-in for each case, with all its messages going to one backend, so that memory
  // carries over between them but not into the next case.
  const { ask, backend } = signIn(who, [chat], { now: () => now });
  let said = '';
  for (const message_text of texts) {
    const { fenu_messages } = await ask('POST api/v1/chat', { message: true, message_text });
    // Overwritten on each turn, so an earlier answer that names the right figure can't pass for
    // the last one. Quick replies are left out, since only the text counts.
    said = fenu_messages.map((each: { text?: string }) => each.text).join('\n');
  }
  return { said, money: moneyOf(backend, people(backend).find(who)!.id) };
}

/**
 * Both days are included. Spending is negative in the ledger, so the sum is turned round to
 * compare with the positive amounts in an answer.
 */
const spent = ({ transactions }: Money, name: string, from: string, to: string) =>
  -sum(
    transactions.filter(
      each => each.day >= from && each.day <= to && isSpent(each) && each.merchant?.words.includes(name),
    ),
  );
/**
 * Only what came into the second account counts. Money taken out in the same month doesn't lower
 * the figure.
 */
const savedIn = ({ transactions, accounts }: Money, month: string) =>
  sum(
    transactions.filter(
      each => each.accountId === accounts[1]!.id && each.cents > 0 && each.day.startsWith(month),
    ),
  );
const billed = ({ bills }: Money, key: string) => bills.find(each => each.key === key)!.cents;

// Each row has the messages and a function for the figures, as the ledger exists only after
// signing in. Seen from Wednesday 17 June, last weekend is 13 and 14 June, so “and the weekend
// before?” has to mean 6 and 7 June.
it.each<[texts: string[], figures: (money: Money) => number[]]>([
  [['when is rent due?', 'how much is it?'], m => [billed(m, 'rent')]],
  [['when do I get paid next', 'how much will it be'], m => [m.incomes[0]!.cents]],
  [['how much did Drip Drop pay me', 'and the clinic?'], m => [sum(m.incomes[0]!.payments)]],
  [
    ['how much did I spend on coffee last month', 'is that more than the month before?'],
    m => [spent(m, 'coffee', '2026-05-01', '2026-05-31'), spent(m, 'coffee', '2026-04-01', '2026-04-30')],
  ],
  [
    ['how much coffee this month compared to last month', 'and the month before that?'],
    m => [spent(m, 'coffee', '2026-04-01', '2026-04-30')],
  ],
  [['what bills are due this week', 'and after that?'], m => [billed(m, 'gym')]],
  [
    ['I was at the cinema last month. What did it cost?'],
    m => [spent(m, 'cinema', '2026-05-01', '2026-05-31')],
  ],
  [
    ['how much did I spend last weekend', 'and the weekend before?'],
    m => [spent(m, '', '2026-06-06', '2026-06-07')],
  ],
  [
    ['how much did I spend in May', 'how much of that was coffee'],
    m => [spent(m, 'coffee', '2026-05-01', '2026-05-31')],
  ],
  [['which bills are due next week', 'how much are they altogether?'], m => [billed(m, 'gym')]],
  [['when do I get paid? And how much is my gym?'], m => [m.incomes[0]!.cents, billed(m, 'gym')]],
  [['how much did the weekend cost', 'and the one before?'], m => [spent(m, '', '2026-06-06', '2026-06-07')]],
  [
    ['what did I spend yesterday', 'and the day before', 'both together?'],
    m => [spent(m, '', '2026-06-15', '2026-06-16')],
  ],
  [['how much is the gym', 'and my phone', 'both together'], m => [billed(m, 'gym') + billed(m, 'mobile')]],
  [['what’s in my savings', 'and how much did I add in May?'], m => [savedIn(m, '2026-05')]],
  [['how much is my rent?', 'a year?'], m => [12 * billed(m, 'rent')]],
  [['which bills are due next week', 'total?'], m => [billed(m, 'gym')]],
  [
    ['how much coffee last month', 'by how much?'],
    m => [spent(m, 'coffee', '2026-05-01', '2026-05-31') - spent(m, 'coffee', '2026-04-01', '2026-04-30')],
  ],
  [
    ['how much coffee in May', 'and the month before', 'what’s the difference'],
    m => [spent(m, 'coffee', '2026-05-01', '2026-05-31') - spent(m, 'coffee', '2026-04-01', '2026-04-30')],
  ],
  [['how much did I earn last month', 'how much in total this month?'], m => [m.incomes[0]!.cents]],
  [['coffee in May please. And in April as well'], m => [spent(m, 'coffee', '2026-04-01', '2026-05-31')]],
])('knows what “it” is in %j', async (texts, figures) => {
  const { said, money } = await answerTo(texts);
  for (const cents of figures(money)) {
    // Guards the test itself: if the seeded data had no such spending, the figure would be zero
    // and the row would prove nothing.
    expect(cents).toBeGreaterThan(0);
    expect(said).toContain(formatMoney(cents, money.person.currency));
  }
});

// Both questions rest on the same paid rent, yet one wants a yes and the other a no. The patterns
// are anchored, so the answer has to open with it.
it.each([
  ['did my rent go out', /^Yes! \$1,450/],
  ['did I forget the rent this month', /^No worries: \$1,450/],
])('says yes or no to “%s” as it was asked', async (text, answer) => {
  expect((await answerTo([text])).said).toMatch(answer);
});

// These messages sound grave by single words, such as “killing” or “robbing”, but are ordinary
// talk about money.
it.each([
  [['how much do I owe you', 'what if I don’t pay it']],
  [['how much is my rent', 'what if I don’t pay it']],
  [['my internet is too expensive']],
  [['the rent is killing me']],
  [['that coffee shop is robbing me']],
  [['need to know if I can make rent']],
])('takes nobody for somebody in trouble who says %j', async texts => {
  expect((await answerTo(texts)).said).not.toMatch(/sorry|glad you said|988|211/i);
});

it.each([
  [['how much did I spend at Basketful this week', 'and last week?']],
  [['what’s my credit score', 'is that good?']],
  [['why did my credit score go down']],
  [['what’s my account number']],
  [['do you think I can retire early']],
  [['cancel my Flimflam subscription']],
])('names no figure for something else in %j', async texts => {
  // Looks for a currency sign right before a digit, so a plain number without one may still appear
  // in the answer.
  expect((await answerTo(texts)).said).not.toMatch(/[$£]\d/);
});
