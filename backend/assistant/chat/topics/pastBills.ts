/*
 * Answers questions about payments that bills have already taken: whether they went out, whether
 * the latest was higher, and when the first one was. The first two work on the regular bills that
 * the question means, whose payments are read newest first; the last one searches the transactions
 * themselves. Money that goes out has negative cents, so amounts are negated to be shown, and a
 * higher payment is a smaller number.
 */
import { addDays, parseISO } from 'date-fns';
import { dueUntil } from '../../../money/ledger/dues';
import type { Regular } from '../../../money/ledger/records';
import { toDay } from '../../../money/ledger/schedule';
import { billsMeant, when } from '../figures/outlook';
import { thisMonth, whole } from '../reading/periods';
import type { Question } from '../reading/question';
import { plural, type Tale, type Talk } from '../replies';
import { bills } from './bills';
import type { Topic } from './topic';

/** "Did I forget the rent?" wants a no when it has been paid. */
const fearful = /\b(?:behind|bounced?|fail(?:ed)?|forg[eo]t(?:ten)?|late|miss(?:ed)?|rejected|unpaid)\b/;

/** "Has my rent gone out?": in this month, unless another time was asked about. */
function paid(talk: Talk, question: Question): Tale {
  const { subject, past, words } = question;
  const { money, now, cash, day } = talk;
  // Without a time in the question, the running month is meant, and only then are bills still to
  // come listed further down.
  const { from, to, name } = past ?? thisMonth(now);
  // Both ends of the period count. As payments run newest first, the one found is the latest in
  // that time. Days written as year, month and day sort as text just as they do as dates.
  const asked = billsMeant(money, subject).map(bill => ({
    ...bill,
    payment: bill.payments.find(each => each.day >= from && each.day <= to),
  }));
  const [only] = asked;
  // No bill fits, so the general list of bills answers instead, and gets the question without its
  // past time.
  if (!only) return bills(talk, { ...question, past: undefined });
  if (asked.length === 1) {
    const { payment, payments } = only;
    const next = `It’s next due ${when(only.nextDay, talk)}.`;
    if (payment)
      return `${fearful.test(words) ? 'No worries:' : 'Yes!'} ${cash(-payment.cents)} went to ${only.name} on ${day(payment.day)}. ${next}`;
    const latest = payments[0] ? ` The last one went out on ${day(payments[0].day)}.` : '';
    return `Not ${name}: nothing has gone to ${only.name}. ${next}${latest}`;
  }
  const lines = asked.flatMap(each =>
    each.payment ? `${each.name}: ${cash(-each.payment.cents)} on ${day(each.payment.day)}` : [],
  );
  // Taken before the line about bills to come is added, or that line would count as a paid bill.
  // With two of five paid it reads “2 of 5 bills”, with none “No bills”.
  const count = lines.length > 0 ? `${lines.length} of ${asked.length}` : 'No';
  // A question about a past time gets no outlook; otherwise, dues run up to the end of this month.
  const waiting = past ? [] : dueUntil(whole('month', 0, now, '').to, asked);
  if (waiting.length > 0)
    lines.push(`Still to come this month: ${waiting.map(({ bill }) => bill.name).join(', ')}.`);
  return [`${count} bills went out ${name}.`, lines.join('\n') || 'Nothing missed, either.'];
}

/** Bills whose last payment was higher than the one before. */
function raised(talk: Talk, { subject }: Question): Tale {
  const { cash, day, money } = talk;
  const list = billsMeant(money, subject);
  // Spending is negative, so a rise means a smaller number: $12.99 after $9.99 is -1299 against
  // -999. A bill with fewer than two payments has nothing to compare and is left out.
  const lines = list.flatMap(({ name, payments: [latest, before] }: Regular) =>
    latest && before && latest.cents < before.cents
      ? `${name}: ${cash(-latest.cents)} on ${day(latest.day)}, ${cash(-before.cents)} the time before`
      : [],
  );
  if (lines.length > 0) return lines.join('\n');
  // Nothing rose. A single bill is answered with its last amount and day; several, or one without
  // payments, get the general sentence.
  const latest = list[0]?.payments[0];
  return list.length === 1 && latest
    ? `${list[0]!.name} hasn’t gone up: ${cash(-latest.cents)} the last time, on ${day(latest.day)}.`
    : 'None of them took more than the time before.';
}

/** The longest that a regular payment takes to come back, in days: what was there in the first ones may be older. */
const QUARTER = 92;

/** "When did I join the gym?": its first payment, unless it was there before the bank's history begins. */
function began({ money, cash, day }: Talk, { subject }: Question): Tale {
  const payments = subject ? money.transactions.filter(subject.includes) : [];
  // Transactions are taken to run newest first, which makes the last match the first payment.
  const first = payments.at(-1);
  if (!first) return 'I can’t see any payment for that.';
  const date = `${day(first.day)}, ${first.day.slice(0, 4)}`;
  // With a history from 1 January 2023, a first payment up to 3 April may only be the first one
  // visible, as a quarterly bill could have been paid before that. The answer then says so and
  // leaves out the sum.
  const isOlder = first.day <= toDay(addDays(parseISO(money.person.bank!.since), QUARTER));
  const start = isOlder
    ? `Before my time, probably: the first payment that I know of was on ${date}.`
    : `The first payment was on ${date}: ${cash(Math.abs(first.cents))}.`;
  return `${start} I’ve seen ${plural(payments.length, 'payment')} since.`;
}

/** What has become of bills so far. */
export const pastBills: Record<string, Topic> = {
  raised: {
    about: 'things',
    next: ['bills', 'left'],
    // What it has gone up to is for the list of bills to know.
    asked: [
      /^(?!.*\b(?:if|(?:up|increased|risen) to)\b).*_bill\b(?: \w+){0,3} (?:(?:went|gone|go|going) up|increased?|risen)\b/,
    ],
    examples: `
      is my _bill more expensive than before / did they put up my _bill / has my _bill got more expensive
      did the price of my _bill change / why is my _bill so high / why did i pay more for _bill
      was my _bill higher than usual / is my _bill higher than last time / when did my _bill last change
      did any bill go up / have my bills gone up / has my _bill gone up / which bills went up / has any price gone up
      has my _bill changed _past / which bills went up _past / are my bills going up / is my _bill higher than normal
      did the _bill take more than usual / how much was my _bill compared to last time / is my _bill more than it was
      is my _bill bigger than it was
    `,
    answer: raised,
  },
  began: {
    examples: `
      when did i start paying for _bill / how long have i had _bill / since when do i have _bill
      when did i join the _bill / when was my first _bill payment / how long have i been with _bill
      when did i sign up for _bill / how long have i been paying _bill / since when do i pay for _bill
      since when do i have _thing
    `,
    about: 'things',
    next: ['bills', 'latest'],
    answer: began,
  },
  paid: {
    about: 'things',
    next: ['bills', 'left'],
    examples: `
      the _bill took money / was there a payment to _bill _past / was there a _bill payment _past / are we good on _bill
      has _bill gone out yet / has my _bill taken their money / did i pay my _bill _time / did _bill go out
      did _bill come out / did the _bill charge me / did my _bill payment go through / did _bill charge me _time
      was _bill taken out / are all my bills paid / are my bills paid _time / am i up to date with my _bill
      am i up to date on my bills / am i behind on _bill / did the money for _bill leave my account / _bill paid / when was _bill last paid
      when did i pay the _bill / did they take the _bill money / did the _bill take its payment / did i miss any bills
      has the _bill company taken the money / has everything been paid / has my _bill renewed
      have they charged me for the _bill / have i forgotten a bill / did i forget the _bill
      did i forget to pay the _bill / have i missed a payment for my _bill / have i sent the _bill / is everything paid
      is my _bill sorted / am i good on _bill / last time i paid _bill / is my _bill taken care of
      is my _bill done / is _bill covered _time / did my _bill clear / have i settled my _bill / did i send the _bill
      did i get the _bill out in time / did i pay _bill late / was i late with _bill / any unpaid bills
      do i have unpaid bills / any bills i missed / any missed payments / i cant remember if i paid the _bill
      i dont know if i paid my _bill / did the landlord get his money / did my _bill payment go through _past
      have i coughed up the _bill yet / which bills havent been paid yet / which bills are not paid yet
      what if i paid my _bill early
    `,
    answer: paid,
  },
};
