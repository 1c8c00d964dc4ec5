/*
 * Answers three questions about the timing and size of pay: whether the last pay differed from the
 * one before, whether pay or a bill comes first, and where to correct the pay the app has noticed.
 * Each entry of the exported record ties sample questions and patterns to a function that takes
 * the talk and returns replies. Pay comes from nextPay and bills from billsOf or knownBills. When
 * there is too little to compare, the answer is handed to payday or billsAhead.
 */
import { billsOf, isAnyBill, knownBills, nextPay, when } from '../outlook';
import type { Question } from '../reading/question';
import { capital } from '../reading/words';
import { ask, goTo, type Reply, type Talk } from '../replies';
import { billsAhead } from './bills';
import { payday } from './pay';
import type { Topic } from './topic';

/**
 * Shared by the pay comparison and the order of dues; the answer about changed pay offers the
 * payday question alone.
 */
const quick_replies = [ask('When’s payday?', 'when is payday'), ask('Upcoming bills', 'bills')];

/** "Was my last pay less than usual?" */
function payCompared(talk: Talk): Reply[] {
  const { cash, day } = talk;
  // Relies on payments being listed latest first. With no known pay the list is empty, so both
  // names are undefined and the next line takes over.
  const [latest, before] = nextPay(talk.money)?.payments ?? [];
  if (!latest || !before) return payday(talk);
  const change = latest.cents - before.cents;
  // The sign picks the word and Math.abs drops it from the sum: 200000 cents after 210000 gives a
  // change of -10000, told as 10000 cents less.
  const verdict =
    change === 0 ? 'the same as' : `${cash(Math.abs(change))} ${change < 0 ? 'less' : 'more'} than`;
  const text = `${cash(latest.cents)} came on ${day(latest.day)}: ${verdict} the ${cash(before.cents)} on ${day(before.day)}.`;
  return [{ text, quick_replies }];
}

/** "Do I get paid before the rent is due?", "does the gym come out before the phone?" */
function inOrder(talk: Talk, { subject, words }: Question): Reply[] {
  // Pay joins the line only if the question names it, so "does the gym come out before the phone"
  // compares bills alone.
  const pay = /\bpa(?:id|y|yday)\b|\bwages\b|\bsalary\b/.test(words) ? nextPay(talk.money) : undefined;
  // A question about bills in general needs just the first known bill, while a named subject
  // brings in all its bills.
  const next = isAnyBill(subject) ? knownBills(talk.money).slice(0, 1) : billsOf(talk.money, subject);
  // Copied into a fresh array, so the push and the sort below leave the list of bills as it was.
  const dues = next.map(({ name, nextDay }) => ({ name, nextDay }));
  if (pay) dues.push({ name: 'payday', nextDay: pay.nextDay });
  // An order needs two dues. A lone bill without pay goes to billsAhead; a lone payday, or nothing
  // at all, goes to payday.
  if (dues.length < 2) return dues.length && !pay ? billsAhead(talk, subject) : payday(talk);
  // Days are compared as text, which follows the calendar for year-month-day strings. The sort is
  // stable, so a bill due on payday itself stays ahead of it.
  const [first, ...others] = dues
    .sort((a, b) => a.nextDay.localeCompare(b.nextDay))
    .map(({ name, nextDay }) => `${name} ${when(nextDay, talk)}`);
  return [{ text: `${capital(first)}, then ${others.join(', then ')}.`, quick_replies }];
}

/** Pay is noticed once it has come a few times: who knows more can say so. */
const changePay = ({ money }: Talk): Reply => ({
  text: 'I notice new pay by myself, once it has landed a few times. If you know better, tell me there:',
  buttons: [
    money.mainIncome ? goTo('My pay', 'BudgetSettingsDrawer') : goTo('Set up my pay', 'IncomeIntroScreenNew'),
  ],
  quick_replies: [ask('When’s payday?', 'when is payday')],
});

/** Pay against other pay, and against the bills that wait for it. */
export const payDates: Record<string, Topic> = {
  payCompared: {
    examples: `
      was my last pay less than usual / did i get paid the right amount / is my pay the same as last time / was my paycheck short / why was my pay less
      did i get less pay than last time / did they pay me too little / was i paid enough
    `,
    about: 'money',
    asked: [
      /\b(?:last|latest|my|this) (?:wages|payday|pay)\b.*\b(?:less|more|lower|higher|smaller|bigger|short|right|same|correct)\b(?!.*_(?:past|time))/,
    ],
    answer: payCompared,
  },
  changePay: {
    asked: [
      /\b(?:payday|pay date|wages|income|job|employer|work)\b (?:has |is |was |got |have )?(?:chang\w*|mov\w*|wrong|different|incorrect)\b/,
    ],
    examples: `
      where do i enter my new pay / where do i put in my pay
      my new pay is _number / wrong payday its _time
      new employer what do i do / they changed the day i get paid
      my salary is paid _time now
      my employer pays me later now / i have two jobs how do i add the second / my pay went up what do i have to change
      i get paid on the _number now / they pay me _time now / my boss pays me _time from now on / i have a new job
      i started a new job / i changed jobs / i have a new employer / i got a pay rise / i got a raise
      i get paid on another day now / i get paid weekly now / my payday is the _number now / you have my payday wrong
    `,
    answer: changePay,
  },
  inOrder: {
    examples: `
      do i get paid before _bill is due / is _bill due before i get paid / does _bill come before _bill / what comes first payday or _bill
      will i be paid by the time _bill is due / does the _bill go out after payday
    `,
    about: 'money',
    asked: [
      /(?:\b(?:paid|payday|wages|pay)\b|_bill\b).*\b(?:before|after)\b.*(?:_bill|\bnext bill\b)/,
      /\b(?:first|earlier|sooner)\b.*_bill (?:or|and) (?:\w+ )?_bill/,
    ],
    answer: inOrder,
  },
};
