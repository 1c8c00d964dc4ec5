/*
 * Projects saving and spending forward at a steady pace. A rate that the question gives, or one
 * measured from what they did before, is stretched to an end or divided into a goal, in cents and
 * days. One shared helper reads the end from the question; without an end, an answer takes a year
 * or works out the date itself. No interest is worked in.
 */
import { addDays, format } from 'date-fns';
import { sum } from '../../../money/ledger/amounts';
import { potsOf, savingsMoved, usually } from '../figures/moved';
import { daysUntil, nextPay, when } from '../figures/outlook';
import { lastDays } from '../reading/periods';
import type { Question } from '../reading/question';
import { plural, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * In days. A month is a twelfth of 365, about 30.42, so that twelve of them fill the year; a flat
 * 30 would lose five days.
 */
const lengths = { day: 1, week: 7, month: 365 / 12, year: 365 };

/** The end that a question sets, in days: "for a year", "by December". */
function endIn({ span, ahead }: Question, now: Date) {
  // A length of time wins over a date when the question has both. With neither, the result is
  // undefined, and the callers choose what to do then.
  if (span) return { days: span.count * lengths[span.unit], name: `in ${plural(span.count, span.unit)}` };
  return ahead && { days: daysUntil(ahead.to, now), name: ahead.name.replace(/^until/, 'by') };
}

/** A sum that comes again and again, and what it makes by when: of the three, two are named. */
function putAside(talk: Talk, question: Question): Tale {
  const { cash, money, now } = talk;
  const { rate, amount, words } = question;
  if (!rate) return 'How much, and how often? “$50 a week”, say.';
  const { cents, per } = rate;
  const debts = money.accounts.filter(({ nature, cents }) => nature === 'credit card' && cents < 0);
  // Card balances below zero are debts, so the sign is turned. With no debt, or no word about one,
  // this is zero, and the goal falls back to the sum in the question.
  const owed = /\b(?:cards?|debts?)\b/.test(words) ? -sum(debts) : 0;
  const goal = owed || amount;
  // Dividing needs a rate above zero. A part of a period counts as a whole one: $1,010 at $50 a
  // week is 20.2, so 21 weeks.
  if (goal && cents > 0) {
    const time = plural(Math.ceil(goal / cents), per);
    return owed
      ? `You owe ${cash(owed)}, so ${cash(cents)} a ${per} takes ${time}, and a little longer with interest.`
      : `${cash(cents)} a ${per} makes ${cash(goal)} in ${time}.`;
  }
  const { days, name } = endIn(question, now) ?? { days: lengths.year, name: 'in 1 year' };
  // $50 a week for 365 days: 52.14 weeks round to 52, which makes $2,600.
  const total = cents * Math.round(days / lengths[per]);
  return `${cash(cents)} a ${per} makes ${cash(total)} ${name}, before any interest.`;
}

/** Where their savings will be, if they go on as they have lately, and what a sum by a day would take. */
function going(talk: Talk, question: Question): Tale {
  const { money, cash, now } = talk;
  const { amount, per } = question;
  const held = sum(potsOf(money));
  const { put, taken } = savingsMoved(talk, lastDays(90, now));
  // Cents a day, below zero when more was taken out of the savings than put in. The branches below
  // rely on its sign.
  const daily = (put - taken) / 90;
  const lately =
    daily > 0
      ? `put aside about ${cash(Math.round(daily * lengths.month))} a month lately`
      : 'added nothing in the last three months';
  const state = `You have ${cash(held)} in savings, and ${lately}.`;
  const end = endIn(question, now);
  if (end && amount) {
    const unit = per === 'week' ? 'week' : 'month';
    // Only whole units count: $600 in 100 days is 3.29 months, so 3 payments of $200. Taking at
    // least one unit keeps a near end from dividing by zero.
    const each = Math.ceil(amount / Math.max(1, Math.floor(end.days / lengths[unit])));
    return `${cash(amount)} ${end.name} is ${cash(each)} a ${unit}, from nothing. ${state}`;
  }
  if (amount && amount <= held) return `You’re there: ${cash(held)} in savings. 🎉`;
  if (daily <= 0) return `${state} At that pace, it stays there.`;
  if (end)
    return `${state} Go on like that, and it’s ${cash(held + Math.round(daily * end.days))} ${end.name}.`;
  if (!amount) return state;
  // The checks above leave a pace over zero and an amount over what is held, so the day lies
  // ahead: $600 still to save at $5 a day takes 120 days.
  const day = addDays(now, Math.ceil((amount - held) / daily));
  return `${state} Go on like that, and it’s ${cash(amount)} in ${format(day, 'MMMM yyyy')}.`;
}

/** "How long will 200 last me?" */
function lasting(talk: Talk, { amount, words }: Question): Tale {
  const cents = /\bsavings\b/.test(words) ? sum(potsOf(talk.money)) : amount;
  const daily = usually(talk, 'day');
  // Rounded down, so a day that the money covers in part isn't promised: $200 at $30 a day is 6
  // days.
  const days = daily > 0 ? Math.floor(cents / daily) : 0;
  const pay = nextPay(talk.money);
  const payday = pay ? ` Payday’s ${when(pay.nextDay, talk)}.` : '';
  return `You go through about ${talk.cash(daily)} a day, bills included. At that pace, ${talk.cash(cents)} lasts ${plural(days, 'day')}.${payday}`;
}

/** What saving and spending come to in the long run. */
export const paces: Record<string, Topic> = {
  lasting: {
    examples: `
      how long will _number last me / how many days can i live on _sum / will _number be enough to live on _ahead
      can i get by with _number _ahead / how long does _sum last / can i survive _ahead on _number
      how long will my savings last / how many months could i live off my savings / can i make it _ahead with _number
      can i get through _ahead on _sum / will _number get me through _ahead / will _number last me _ahead
    `,
    about: 'money',
    next: ['savings', 'tips'],
    answer: lasting,
  },
  putAside: {
    examples: `
      if i pay _number a month when is my card paid off / how long to clear my credit card with _sum a month
      when will my debt be gone if i pay _number a month / if i save _number a week how much will i have _ahead
      whats _sum a week over a year / how much is _number a month in a year / what do i get if i put away _sum a month
      saving _number a day what does that make in a year / _number a week for _number month is how much
      i want to save _number a week how much is that _ahead
      how long until i can buy a _thing if i save _number a month / when do i have _number if i save _number a week
      what if i put _number a week away / what if i save _number a month
    `,
    next: ['savings', 'tips'],
    asked: [
      /_(?:sum|number) (?:a|per|each|every) (?:day|week|month)\b.*\b(?:(?:for|over) (?:an?|_number) |make|come to|add up to)/,
    ],
    answer: putAside,
  },
  going: {
    examples: `
      i want _number for a _thing _ahead how much a month / i need _sum _ahead how much do i have to put away
      how much do i need to save to have _number _ahead / how much do i have to save to get _sum _ahead
      how long until i have _number saved / when will i have saved _sum / how long does it take me to save _number
      when do i reach my goal / how much will i have saved _ahead / how many months until i have _sum in savings
      i want to save _number _ahead how much is that a week / i want to save for a _thing _number _ahead
      am i on track to save _number _ahead / how much should i save each month to have _number _ahead
    `,
    about: 'money',
    next: ['savings', 'tips'],
    answer: going,
  },
};
