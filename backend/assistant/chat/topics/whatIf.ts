/*
 * Works out what would be left, missing or saved if an amount were different. The first topic
 * tries its functions on the message; each checks the wording, returns undefined when the question
 * isn't its own or a figure is missing, and otherwise answers in text. They read the question in
 * different forms: `said` where a name or number has to be cut out, `gist` where marks such as
 * _bill and _sum stand for what varies. The second topic explains what happens when something
 * isn't paid, and has a reply for every case.
 */
import { addDays } from 'date-fns';
import { sum } from '../../../money/ledger/amounts';
import { dueUntil } from '../../../money/ledger/dues';
import { toDay } from '../../../money/ledger/schedule';
import { figureIn } from '../figures/named';
import {
  allCost,
  billsMeant,
  billsOf,
  isAnyBill,
  knownIncomes,
  namesOf,
  untilPayday,
} from '../figures/outlook';
import type { Question } from '../reading/question';
import { ask, next, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

const AMOUNT = '_(?:sum|number)';

/** "My rent goes up 10%", "the gym costs 5 more" */
const rising =
  /^(?:.*\b(?:if|when) )?(.+?) (?:went|goes|gets|is going|were going|are going|was|were|go|increase[sd]?|rises?|rose|drops?|costs?|cost)(?: me)?(?: to go)?(?: (up|down|more|less))?(?: by)?(?: another)? \$?(\d[\d.]*)( percent)?(?: (more|less|cheaper|dearer))?\b/;
const falling = /\b(?:down|less|cheaper|drops?)\b/;

/** What a bill or one's pay would be, if it changed. */
function changed(talk: Talk, { said, words }: Question): Tale | undefined {
  const { cash } = talk;
  const [change, name = '', up, number, percent, more] = rising.exec(said) ?? [];
  // "My salary went up by 100" has happened.
  if (!change || !(up || more || percent) || !/\b(?:if|would|when)\b/.test(words)) return undefined;
  const named = /^(?:it|they)$/.test(name)
    ? (/\b(?:afford|pay|would) (.+?) (?:be|cost|if)\b/.exec(said)?.[1] ?? '')
    : name;
  const figure = figureIn(named, talk);
  if (!figure?.is || !figure.monthly) return undefined;
  // A percentage is taken of the figure, while a bare number is in whole units of currency: 10
  // percent of 80,000 cents is 8,000, and "5 more" is 500.
  const step = Math.round(percent ? (figure.cents * Number(number)) / 100 : 100 * Number(number));
  const isLess = falling.test(change.slice(name.length));
  return `${cash(figure.cents + (isLess ? -step : step))}: that’s ${cash(step)} ${isLess ? 'less' : 'more'} than the ${cash(figure.cents)} ${figure.is}.`;
}

const covering = new RegExp(
  [
    `^(?:if .* )?(?:is|would|will|does|do|are|can) (?:an? )?${AMOUNT} (?:\\w+ )?(?:enough|cover|do|pay|suffice)\\b.*_?bills?\\b`,
    `\\bif i (?:\\w+ )?(?:earn|earned|make|made|paid) (?:only )?${AMOUNT}\\b.*\\b(?:left|after|have|pay|afford|cover|enough)\\b`,
    '\\b(?:wages|pay|income)\\b(?: \\w+)? (?:cover|enough|pay for)\\b.*_?bills?\\b',
    '\\b(?:earn|make|paid) enough (?:\\w+ ){0,3}_?bills?\\b',
  ].join('|'),
);

/** "Would 500 be enough for my bills next month?", "does my pay cover the rent?" */
function enough(
  { money, cash, now }: Talk,
  { gist, words, subject, ahead, amount }: Question,
): Tale | undefined {
  if (!covering.test(gist)) return undefined;
  const bills = billsMeant(money, subject);
  const names = isAnyBill(subject) ? 'your bills' : namesOf(bills);
  const { name, from, to } = ahead ?? { name: 'in the next month', from: '', to: toDay(addDays(now, 31)) };
  // A sum named by the user is held against the bills that fall due in the window. Without one,
  // pay and bills are both taken per month, so that the two sides can be compared.
  const due = amount ? sum(dueUntil(to, bills).filter(({ day }) => day >= from)) : allCost(bills, 'month');
  if (due === 0) return `Nothing like that is due ${name}, so yes.`;
  const pay = allCost(knownIncomes(money), 'month');
  // With 500 named and 420 due, 80 would be left. Exactly enough leaves zero, which counts as a
  // yes.
  const rest = (amount || pay) - due;
  const sums = amount
    ? `${cash(due)} goes to ${names} ${name}`
    : `about ${cash(pay)} of pay comes in a month, and ${cash(due)} goes to ${names}`;
  // "What's left if I get 2,000?" wants no yes.
  const verdict = /\b(?:what|how much)/.test(words) ? 'Well' : rest < 0 ? 'No' : 'Yes';
  return `${verdict}: ${sums}. ${cash(Math.abs(rest))} ${rest < 0 ? 'would be missing' : 'would be left'}.`;
}

/** "If I get a phone plan for 10 a month, what do I save?" */
function switching({ money, cash }: Talk, { gist, subject, price }: Question): Tale | undefined {
  const bills = billsOf(money, subject);
  const isAsked = /\bsav/.test(gist) && /\b(?:if|by|with)\b.*_bill\b.*_(?:sum|number)\b/.test(gist);
  if (!price || bills.length === 0 || !isAsked) return undefined;
  const monthly = allCost(bills, 'month');
  // The price is taken as monthly, like the cost of the bills: 35 now and 10 instead save 25 a
  // month, or 300 a year. An equal or higher price saves "Nothing".
  const less = monthly - price;
  const saving = less > 0 ? `${cash(less)} a month, or ${cash(12 * less)} a year` : 'Nothing';
  return `${saving}: ${namesOf(bills)} takes ${cash(monthly)} a month now.`;
}

/** "If I only spend 20 a day, will I make it to payday?" */
function everyDay(talk: Talk, { gist, rate }: Question): Tale | undefined {
  const { cash } = talk;
  const isAsked = /\b(?:if|when) i (?:\w+ )?(?:spend|spent|use|keep to) /.test(gist);
  const rest = rate?.per === 'day' && isAsked ? untilPayday(talk) : undefined;
  if (!rate || !rest) return undefined;
  // 20 a day for 9 days is 180: with 250 at hand, 70 stays and the answer is yes; with 150 it's
  // no, and 30 short.
  const total = rate.cents * rest.days;
  const after = rest.cents - total;
  return `${cash(rate.cents)} a day is ${cash(total)} until ${rest.end}. ${after < 0 ? `No, you’d be ${cash(-after)} ${rest.lack}` : `Yes, you’d still have ${cash(after)}`}.`;
}

/** "What if I don’t pay it?" asks what would happen, and says nothing about how somebody is. */
function unpaid({ money, memory }: Talk, { subject, words }: Question): Tale {
  const isOurs =
    /\b(?:advance|late fees?|repay\w*|you)\b/.test(words) ||
    (!subject && /\b(?:advance|repay)/.test(memory.it ?? ''));
  // Only the first bill lends its name; with none found, the sentence falls back on "whoever it
  // goes to".
  const [bill] = billsOf(money, subject);
  return {
    text: isOurs
      ? 'I charge nothing for being late. I’d try again each time your pay has come, and couldn’t lend you anything else before it’s settled.'
      : `That’s up to ${bill?.name ?? 'whoever it goes to'}: many charge a fee, and some stop what you pay for. Ask them before the day comes, and most will wait.`,
    quick_replies: [...next('left', 'bills'), ask('I can’t pay', 'i cant pay my bills')],
  };
}

/** Conditions: what would be, if something else were. */
export const whatIf: Record<string, Topic> = {
  whatIf: { about: 'money', next: ['left', 'bills'], asked: [changed, enough, switching, everyDay] },
  unpaid: {
    asked: [
      /\bpenalty\b|\bcharge\b.*\blate\b|^(?!.*\bcard\b).*\blate fees?\b/,
      /\bwhat (?:if|happens|happened|would happen|will happen|will you do)\b.*\bi (?:dont (?:re)?pay|(?:forget|forgot)(?: to pay)?|miss(?:ed)?|pay late|am late)\b(?:.*(?:_bill|\b(?:it|that|them|this|payments?|advance|repayment|bills?|you|late|time))\b|$)/,
    ],
    answer: unpaid,
  },
};
