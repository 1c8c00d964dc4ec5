/*
 * Works out conditions against the money as it is now: a changed bill, another income, a daily
 * allowance, a cheaper plan. Nothing is stored, so each reply is a sum done on the spot, in cents.
 * The patterns in `asked` choose the answer, which finds the bills through `billsOf` or
 * `knownBills` and takes the amount from the question. Comparisons by the month go through
 * `costOf`, while `enough` counts the dues in a span of days.
 */
import { addDays } from 'date-fns';
import { sum } from '../../money/amounts';
import { dueUntil } from '../../money/dues';
import type { Regular } from '../../money/records';
import { toDay } from '../../money/schedule';
import { figureIn } from '../figures';
import { billsOf, costOf, isAnyBill, knownBills, untilPayday } from '../outlook';
import type { Question } from '../reading/question';
import { ask, type Reply, type Talk } from '../replies';
import { balance } from './balance';
import { numberIn } from './pace';
import type { Topic } from './topic';

/**
 * The underscore matters: `understandAll` tries a pattern that has one on the gist alone, where
 * amounts stand as marks, and not on the plain words.
 */
const AMOUNT = '_(?:sum|number)';
const quick_replies = [ask('What’s left?', 'left until payday'), ask('Upcoming bills', 'bills')];

/** "My rent goes up 10%", "the gym costs 5 more" */
const rising =
  /^(?:.*\b(?:if|when) )?(.+?) (?:went|goes|gets|is going|were going|are going|was|were|go|increase[sd]?|rises?|rose|drops?|costs?|cost)(?: me)?(?: to go)?(?: (up|down|more|less))?(?: by)?(?: another)? \$?(\d[\d.]*)( percent)?(?: (more|less|cheaper|dearer))?\b/;
const falling = /\b(?:down|less|cheaper|drops?)\b/;

/** What a bill or one's pay would be, if it changed. */
function changed({ said, words }: Question, talk: Talk): Reply | undefined {
  const { cash } = talk;
  // Reads `said`, since the name and the number themselves are needed here. "if my rent goes up 10
  // percent" gives "my rent", "up", "10" and " percent"; without a match, all of them are
  // undefined.
  const [change, name = '', up, number, percent, more] = rising.exec(said) ?? [];
  // "My salary went up by 100" has happened.
  if (!change || !(up || more || percent) || !/\b(?:if|would|when)\b/.test(words)) return undefined;
  // A pronoun names nothing, so the name is looked for further on: "if it goes up 10 percent what
  // would my rent cost" gives "my rent".
  const named = /^(?:it|they)$/.test(name) ? (/\bwould (.+?) (?:be|cost)\b/.exec(said)?.[1] ?? '') : name;
  const figure = figureIn(named, talk);
  // Without a monthly figure there's nothing to change. Returning undefined also keeps `asked`
  // from settling on this topic, and leaves the question to others.
  if (!figure?.is || !figure.monthly) return undefined;
  // A percentage is taken of the figure, anything else is whole money turned into cents. On a rent
  // of 80000, 10 percent is 8000 and makes 88000, while "5 more" is 500 and makes 80500.
  const step = Math.round(percent ? (figure.cents * Number(number)) / 100 : 100 * Number(number));
  const isLess = falling.test(change.slice(name.length));
  return {
    text: `${cash(figure.cents + (isLess ? -step : step))}: that’s ${cash(step)} ${isLess ? 'less' : 'more'} than the ${cash(figure.cents)} ${figure.is}.`,
    quick_replies,
  };
}

/** "Would 500 be enough for my bills next month?" */
function enough(talk: Talk, question: Question): Reply {
  const { subject, ahead } = question;
  const { money, cash, now } = talk;
  // Where no time was named, the next 31 days stand in for it.
  const { name, from, to } = ahead ?? { name: 'in the next month', from: '', to: toDay(addDays(now, 31)) };
  const bills = isAnyBill(subject) ? knownBills(money) : billsOf(money, subject);
  // `dueUntil` knows only the end, so what falls due before the time asked about is taken out
  // here: bills still to come this month don't count against the next.
  const dues = dueUntil(to, bills).filter(({ day }) => day >= from);
  // Below zero is a no: 50000 against dues of 62000 leaves -12000, told as 120 missing. Exactly
  // zero is still a yes.
  const rest = numberIn(question) - sum(dues);
  const what = isAnyBill(subject) ? 'of bills' : `for ${bills.map(each => each.name).join(' and ')}`;
  const text =
    dues.length === 0
      ? `Nothing like that is due ${name}, so yes.`
      : `${rest < 0 ? 'No' : 'Yes'}: there’s ${cash(sum(dues))} ${what} ${name}, so ${rest < 0 ? `${cash(-rest)} would be missing` : `${cash(rest)} would be left`}.`;
  return { text, quick_replies };
}

/** "Does my pay cover my bills?", a month against a month */
function payEnough({ money, cash }: Talk, { subject }: Question): Reply {
  const monthly = (list: Regular[]) => list.reduce((total, each) => total + costOf(each, 'month'), 0);
  // Income marked as rejected isn't counted as pay. `costOf` brings what comes or goes at other
  // intervals to a month, so that both sides compare.
  const pay = monthly(money.incomes.filter(({ state }) => state !== 'rejected'));
  const bills = isAnyBill(subject) ? knownBills(money) : billsOf(money, subject);
  const rest = pay - monthly(bills);
  const names = isAnyBill(subject) ? 'your bills' : bills.map(({ name }) => name).join(' and ');
  return {
    text: `${rest < 0 ? 'No' : 'Yes'}: about ${cash(pay)} of pay comes in a month, and ${cash(monthly(bills))} goes to ${names}. ${rest < 0 ? `${cash(-rest)} is missing` : `${cash(rest)} stays for the rest`}.`,
    quick_replies,
  };
}

/** "If I get a phone plan for 10 a month, what do I save?" */
function switching({ money, cash }: Talk, { subject, price = 0 }: Question): Reply {
  const bills = billsOf(money, subject);
  const monthly = bills.reduce((total, bill) => total + costOf(bill, 'month'), 0);
  const names = bills.map(({ name }) => name).join(' and ');
  // From 1800 a month to a price of 1000 saves 800, or 9600 a year. A price that's the same or
  // higher saves nothing, and gets the other text.
  const less = monthly - price;
  return {
    text:
      less > 0
        ? `${cash(less)} a month, or ${cash(12 * less)} a year: ${names} takes ${cash(monthly)} a month now.`
        : `Nothing: ${names || 'what you have'} takes ${cash(monthly)} a month now.`,
    quick_replies,
  };
}

/** "If I only spend 20 a day, will I make it to payday?" */
function everyDay(talk: Talk, question: Question): Reply[] {
  const price = numberIn(question);
  const { cash } = talk;
  const rest = untilPayday(talk);
  // Without a payday to count towards there are no days to multiply by, so the balance is told
  // instead.
  if (!rest) return balance(talk);
  // With 30000 left and 12 days to go, 2000 a day takes 24000 and leaves 6000.
  const after = rest.cents - price * rest.days;
  const text = `${cash(price)} a day is ${cash(price * rest.days)} until ${rest.end}. ${after < 0 ? `No, you’d be ${cash(-after)} ${rest.lack}` : `Yes, you’d still have ${cash(after)}`}.`;
  return [{ text, quick_replies }];
}

/** "What if I don’t pay it?" asks what would happen, and says nothing about how somebody is. */
function unpaid({ money, memory }: Talk, { subject, words }: Question): Reply {
  // Our own advance is meant if the words say so, or if no bill was named and it was what "it"
  // stood for before. A named bill outweighs the memory, but not the words.
  const isOurs =
    /\b(?:advance|repay\w*|you)\b/.test(words) || (!subject && /\b(?:advance|repay)/.test(memory.it ?? ''));
  // There may be no such bill, and then the reply speaks of whoever it goes to.
  const [bill] = billsOf(money, subject);
  return {
    text: isOurs
      ? 'I’d try again each time your pay has come, and couldn’t lend you anything else before it’s settled.'
      : `That’s up to ${bill?.name ?? 'whoever it goes to'}: many charge a fee, and some stop what you pay for. Ask them before the day comes, and most will wait.`,
    quick_replies: [...quick_replies, ask('I can’t pay', 'i cant pay my bills')],
  };
}

/** Conditions: what would be, if something else were. */
export const whatIf: Record<string, Topic> = {
  changed: {
    about: 'money',
    asked: [(question, talk) => !!changed(question, talk)],
    // `asked` has already run `changed` on the same question and found a reply. The assertion
    // holds only while `changed` depends on nothing but what it's given.
    answer: (talk, question) => changed(question, talk)!,
  },
  enough: {
    about: 'money',
    asked: [
      new RegExp(
        `^(?:if .* )?(?:is|would|will|does|do|are|can) (?:an? )?${AMOUNT} (?:\\w+ )?(?:enough|cover|do|pay|suffice)\\b.*(?:_bill|\\bbills?)\\b`,
      ),
    ],
    answer: enough,
  },
  payEnough: {
    about: 'money',
    asked: [
      /\b(?:wages|pay|income)\b(?: \w+)? (?:cover|enough|pay for)\b.*(?:_bill|\bbills?\b)/,
      /\b(?:earn|make|paid) enough (?:\w+ ){0,3}(?:_bill|bills?)\b/,
    ],
    answer: payEnough,
  },
  otherPay: {
    about: 'money',
    asked: [
      new RegExp(
        `\\bif i (?:\\w+ )?(?:earn|earned|make|made|paid) (?:only )?${AMOUNT}\\b.*\\b(?:left|after|have)\\b`,
      ),
    ],
    // The amount is held against a month of bills and isn't converted, which is why the reply says
    // "if that's for a month": 150000 against bills of 110000 leaves 40000.
    answer: ({ money, cash }, question) => {
      const bills = knownBills(money).reduce((total, bill) => total + costOf(bill, 'month'), 0);
      const rest = numberIn(question) - bills;
      const text = `${cash(Math.abs(rest))} ${rest < 0 ? 'would be missing' : 'would be left'}, if that’s for a month: your bills come to ${cash(bills)}.`;
      return { text, quick_replies };
    },
  },
  switching: {
    about: 'money',
    asked: [
      ({ gist, price, subject }, { money }) =>
        !!price &&
        billsOf(money, subject).length > 0 &&
        /\b(?:if|by|with)\b.*_bill\b.*_(?:sum|number)\b.*\bsav|\bsav.*\b(?:if|by|with)\b.*_bill\b.*_(?:sum|number)/.test(
          gist,
        ),
    ],
    answer: switching,
  },
  everyDay: {
    about: 'money',
    asked: [
      new RegExp(
        `\\b(?:if|when) i (?:\\w+ )?(?:spend|spent|use|keep to) (?:\\w+ )?${AMOUNT} (?:a|per|each|every) day\\b`,
      ),
    ],
    answer: everyDay,
  },
  unpaid: {
    asked: [
      /\bwhat (?:if|happens|happened|would happen|will happen|will you do)\b.*\bi (?:dont (?:re)?pay|(?:forget|forgot)(?: to pay)?|miss(?:ed)?|pay late|am late)\b(?:.*(?:_bill|\b(?:it|that|them|this|payments?|advance|repayment|bills?|you|late|time))\b|$)/,
    ],
    answer: unpaid,
  },
};
