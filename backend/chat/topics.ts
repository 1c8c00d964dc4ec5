/*
 * Decides which money question a text asks, and how each kind is answered. topicOf returns a key
 * of topics, and the entry under that key turns talk and an About into replies. Most entries hand
 * over to functions of the neighbouring modules; those written out here fill in a default period,
 * read an amount, or pass the question on between bills, balance and spending. The order of the
 * keys is part of the behaviour, because one text often fits several topics.
 */
import { categories } from '../money/categories';
import { balance, repayment, savings } from './balances';
import { bills } from './bills';
import { advice, average, checkCategory, comparison } from './habits';
import { afford, income, left, nextPay } from './payday';
import { findAhead, type Period, thisMonth } from './periods';
import type { Reply, Talk } from './replies';
import { biggest, latest, spending } from './spending';
import { findSubject, type Subject } from './subjects';

/**
 * The text travels along with the period and subject found in it because some answers read it
 * again: for an amount, for a credit card or for a time that lies ahead.
 */
export type About = { period?: Period; subject?: Subject; text: string };
type Topic = {
  /** Any of these in a text (plain, lower case) makes it a question of this kind. */
  asked: RegExp[];
  answer(talk: Talk, about: About): Reply[];
};

/**
 * Reads the first number in a text as cents, or undefined without one. "1,250.50" loses the comma
 * between its digits and becomes 125050. Rounding is needed because 19.99 * 100 comes out slightly
 * under 1999.
 */
const amountIn = (text: string) => {
  const amount = /\d+(?:\.\d+)?/.exec(text.replace(/(?<=\d),(?=\d)/g, ''))?.[0];
  return amount ? Math.round(Number(amount) * 100) : undefined;
};

/** Questions about money. The first that fits is answered, so the narrow ones come before the wide ones. */
export const topics: Record<string, Topic> = {
  afford: {
    asked: [/\b(can|should) i (afford|buy|get|treat)\b/, /\bcan i spend\b.*\d/],
    answer: (talk, { text }) => afford(talk, amountIn(text)),
  },
  repayment: { asked: [/\brepay(ment|ing)?\b/], answer: repayment },
  left: {
    asked: [
      /\b(left|safe) (to spend|until|till?|before|over)\b/,
      /\b(is|whats|have|money|got) left\b|^left$/,
      /\b(until|till?|before|to) (payday|i get paid)\b/,
      /\bcan i (still )?(spend|pay|go out)\b/,
      /\b(have|got) (enough|any money|money)\b|\bfinances\b/,
      /\b(am i|how am i) (ok|okay|fine|good|doing)\b/,
    ],
    answer: left,
  },
  comparison: {
    asked: [/\b(compare|compared|versus|vs)\b/, /\b(more|less)\b.*\bthan\b/],
    answer: (talk, { subject, text }) => comparison(talk, text, subject),
  },
  average: {
    asked: [/\b(average|usually|typically|normally)\b/, /\bspend\b.*\b(a|per|each|every) month\b/],
    answer: (talk, { subject }) => average(talk, subject),
  },
  advice: {
    asked: [
      /\b(tips?|advice)\b/,
      /\bspend less\b|\bcut (my|down|back)\b/,
      /\b(can|could|should|do) i (save|cut)\b/,
      /\bsave (more|money)\b/,
    ],
    answer: advice,
  },
  income: {
    asked: [
      /\b(income|salary|wages?|earn(ed|ings?|t)?)\b/,
      /\bpay ?(day|check|cheque|slip)\b/,
      /\b(get|got|getting|been|be) paid\b|\b(was|am) i paid\b/,
      /\b(came|come|coming) in\b/,
    ],
    answer: (talk, { period }) => income(talk, period),
  },
  savings: { asked: [/\b(savings?|saved?|piggy)\b/], answer: savings },
  biggest: {
    asked: [/\b(biggest|largest|priciest|most expensive|worst)\b/, /\btop (spends?|purchases?|\d)/],
    // biggest needs a period, so a question without one is taken to mean this month.
    answer: (talk, { period, subject }) => biggest(talk, period ?? thisMonth(talk.now), subject),
  },
  tidy: { asked: [/\b(wrong|check|fix|change|tidy)\b.*\bcategor/], answer: checkCategory },
  latest: {
    asked: [
      /\b(latest|recent|last|newest|my|show me) (few )?(transactions?|purchases?|spends|payments?)\b/,
      /^(latest|recent|newest|transactions?)\b/,
      /\b(everything|anything|all|payments?|transactions?) (from|at|to|with)\b/,
      /\bwhat (did|have) i (buy|bought)\b/,
      /\b(last time|when did i last|what happened)\b/,
    ],
    answer: (talk, { subject, period }) => latest(talk, subject, period),
  },
  card: { asked: [/\bowe\b.*\bcredit card\b/], answer: (talk, { text }) => balance(talk, text) },
  bills: {
    asked: [
      /\b(bills?|subscriptions?|direct debits?|standing orders?)\b/,
      /\b(due|upcoming|coming (up|out)|owe)\b/,
      /\bhow much (is|are|does) (?!in |there|left)/,
    ],
    answer: (talk, { subject, period, text }) => {
      // There may be no next payday, in which case findAhead gets undefined for it.
      const ahead = findAhead(text, talk.now, nextPay(talk)?.nextDay);
      // A period with nothing ahead, as in "bills last month", is treated as past: the answer is
      // what was spent, on the bills category if no other subject was found. Otherwise bills
      // answers with what is coming.
      const isOver = period && !ahead;
      return isOver
        ? spending(talk, period, subject ?? findSubject(categories.bills.name.toLowerCase(), talk.money))
        : bills(talk, subject, ahead);
    },
  },
  balance: {
    asked: [
      /\b(balances?|broke|rich|poor|skint|overdrawn|credit card)\b/,
      /\bin (my|the) (([a-z]+ )?accounts?|bank)\b|^(show )?(my )?((current|checking) )?accounts?$/,
      /\bhow much (money |cash )?(do i have|have i got|is in)\b|\bmy money$/,
    ],
    answer: (talk, { text }) => balance(talk, text),
  },
  spending: {
    asked: [
      /\bhow (many|often)\b|\btop\b/,
      /\b(spen[dt]|spending|spends|blow|blew|cost|costing|splurged?|paid|pay|bought|go|gone|went)\b/,
    ],
    // "how much did i spend on my credit card" arrives here because of wentOut. If findSubject
    // found a card account, spending is counted on it; with no subject, the card's balance is the
    // answer instead.
    answer: (talk, { period, subject, text }) =>
      !subject && /\bcredit card\b/.test(text)
        ? balance(talk, text)
        : spending(talk, period ?? thisMonth(talk.now), subject),
  },
};

/** With these words, even a question about bills or savings asks what went out. */
const wentOut =
  /\b(spen[dt]|spending|did i pay|have i paid|blew|cost me|how much (was|were))\b|\b(money|it|everything) (all )?(go|went|gone)\b/;
/**
 * Only these topics yield to wentOut. Others, such as biggest, keep a text even if it says
 * "spent".
 */
const givesWay = ['bills', 'savings', 'balance'];

export function topicOf(text: string): string | undefined {
  // Without this check "bills before payday" would go to left, which comes earlier and also looks
  // for "before payday".
  if (/\bbills?\b.*\b(until|till?|before) (payday|i get paid)\b/.test(text)) return 'bills';
  // Object.keys lists these names in the order they are written, so moving an entry changes which
  // topic wins.
  const found = Object.keys(topics).find(name => topics[name]!.asked.some(pattern => pattern.test(text)));
  // "how much were my bills" first finds bills, then "how much were" turns it into spending. A
  // text that fits no topic stays undefined.
  return found && givesWay.includes(found) && wentOut.test(text) ? 'spending' : found;
}
