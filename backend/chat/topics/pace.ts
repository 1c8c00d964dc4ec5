import { addDays, format, parseISO } from 'date-fns';
import { sum } from '../../money/amounts';
import { toDay } from '../../money/schedule';
import { daysUntil, nextPay, when } from '../outlook';
import type { Question } from '../reading/question';
import { ask, plural, type Reply, type Talk } from '../replies';
import { usually } from './habits';
import { potsOf, savingsMoved } from './savings';
import type { Topic } from './topic';

const MONTH = 365 / 12;
const lengths = { day: 1, week: 7, month: MONTH, year: 365 };
type Unit = keyof typeof lengths;

const span = /\b(?:for|over|in) (an?|\d+) (day|week|month|year)s?\b/;
const each = /\b(?:an?|per|each|every) (day|week|month)\b/;
const quick_replies = [ask('My savings'), ask('Tips to save', 'tips to save money')];

export const numberIn = ({ words, price }: Question) =>
  price ?? 100 * Number(/\$?(\d[\d.]*)/.exec(words)?.[1] ?? 0);

/** What has gone into savings in the last three months, a day. */
function pace(talk: Talk): number {
  const since = toDay(addDays(talk.now, -90));
  const { put, taken } = savingsMoved(talk, day => day > since);
  return (put - taken) / 90;
}

/** "How much would I have if I saved $200 a month for a year?" */
function putAside(talk: Talk, question: Question): Reply[] {
  const { words, ahead } = question;
  const cents = numberIn(question);
  const [, count = '1', unit = 'year'] = span.exec(words) ?? [];
  const per = (each.exec(words)?.[1] ?? 'month') as Unit;
  const isDated = ahead && !span.test(words);
  const days = isDated ? daysUntil(ahead.to, talk.now) : (Number(count) || 1) * lengths[unit as Unit];
  // "If I save 20 a week, when do I have 500?"
  const [rate = 0, goal] = /\b(?:when|how long)\b/.test(words)
    ? (words.match(/\d[\d.]*/g) ?? []).map(Number).sort((a, b) => a - b)
    : [];
  if (goal) {
    const text = `${talk.cash(100 * rate)} a ${per} makes ${talk.cash(100 * goal)} in ${plural(Math.ceil(goal / rate), per)}.`;
    return [{ text, quick_replies }];
  }
  const total = cents * Math.round(days / lengths[per]);
  const time = isDated ? ahead.name : `in ${plural(Number(count) || 1, unit)}`;
  return [
    {
      text: `${talk.cash(cents)} a ${per} makes ${talk.cash(total)} ${time}, before any interest.`,
      quick_replies,
    },
  ];
}

/** "How much do I have to save to have $5,000 by December?" */
function needed(talk: Talk, question: Question): Reply[] {
  const { cash, now } = talk;
  const { ahead } = question;
  const cents = numberIn(question);
  if (!ahead || !cents) return [{ text: 'How much, and by when? “$1,000 by December”, say.', quick_replies }];
  const unit = /\ba week\b/.test(question.words) ? 'week' : 'month';
  const times = Math.max(1, Math.floor(daysUntil(ahead.to, now) / lengths[unit]));
  const held = sum(potsOf(talk.money));
  const already = held > 0 ? ` You have ${cash(held)} in savings already, if that’s what it’s for.` : '';
  return [
    {
      text: `${cash(cents)} ${ahead.name} is ${cash(Math.ceil(cents / times))} a ${unit}, from nothing.${already}`,
      quick_replies,
    },
  ];
}

/** Where their savings will be, if they go on as they have in the last three months. */
function going(talk: Talk, question: Question): Reply[] {
  const { money, cash, now } = talk;
  const held = sum(potsOf(money));
  const daily = pace(talk);
  const monthly = Math.round(daily * MONTH);
  if (daily <= 0) {
    const text = `You have ${cash(held)} in savings, and nothing was added in the last three months. At that pace, it stays there.`;
    return [{ text, quick_replies }];
  }
  const start = `You have ${cash(held)} in savings, and put aside about ${cash(monthly)} a month lately.`;
  const { ahead } = question;
  if (ahead) {
    const then = held + Math.round(daily * daysUntil(ahead.to, now));
    return [
      {
        text: `${start} Go on like that, and it’s ${cash(then)} ${ahead.name.replace(/^until/, 'by')}.`,
        quick_replies,
      },
    ];
  }
  const goal = numberIn(question);
  if (goal <= held) return [{ text: `You’re there: ${cash(held)} in savings. 🎉`, quick_replies }];
  const day = addDays(parseISO(money.today), Math.ceil((goal - held) / daily));
  return [
    {
      text: `${start} Go on like that, and it’s ${cash(goal)} in ${format(day, 'MMMM yyyy')}.`,
      quick_replies,
    },
  ];
}

/** What to have for a rainy day: three months of what life costs. */
function cushion(talk: Talk): Reply[] {
  const months = usually(talk, 'month');
  const held = sum(potsOf(talk.money));
  const text = `Three months of spending is a good cushion: about ${talk.cash(3 * months)} for you. You have ${talk.cash(held)} in savings.`;
  return [{ text, quick_replies }];
}

/** "If I pay 100 a month, when is my card paid off?" */
function payingOff(talk: Talk, question: Question): Reply[] {
  const { cash, money } = talk;
  const debts = money.accounts.filter(
    ({ nature, hidden, cents }) => nature === 'credit card' && !hidden && cents < 0,
  );
  const [cents, owed] = [numberIn(question), -sum(debts)];
  if (owed === 0 || !cents) return [{ text: 'I see no card with anything left to pay off.', quick_replies }];
  const months = plural(Math.ceil(owed / cents), 'month');
  return [
    {
      text: `You owe ${cash(owed)}, so ${cash(cents)} a month takes ${months}, and a little longer with interest.`,
      quick_replies,
    },
  ];
}

/** "How long will 200 last me?" */
function lasting(talk: Talk, question: Question): Reply[] {
  const isOfSavings = /\bsavings\b/.test(question.words);
  const cents = isOfSavings ? sum(potsOf(talk.money)) : numberIn(question);
  const daily = usually(talk, 'day');
  const days = daily > 0 ? Math.floor(cents / daily) : 0;
  const pay = nextPay(talk.money);
  const payday = pay ? ` Payday’s ${when(pay.nextDay, talk)}.` : '';
  const text = `You go through about ${talk.cash(daily)} a day, bills included. At that pace, ${talk.cash(cents)} lasts ${plural(days, 'day')}.${payday}`;
  return [{ text, quick_replies }];
}

const SAVE = '(?:sav\\w+|put(?:ting)? (?:away|aside|by)|stash\\w*|set(?:ting)? aside)';
const AMOUNT = '_(?:sum|number)';

export const paces: Record<string, Topic> = {
  lasting: {
    examples: `
      how long will _number last me / how many days can i live on _sum / will _number be enough to live on _ahead / can i get by with _number _ahead
      how long does _sum last / can i survive _ahead on _number
    `,
    about: 'money',
    asked: [
      /\bhow (?:long|many (?:day|week|month)s?)\b.*\b(?:live|last|survive|get by)\b.*\bsavings\b|\bsavings last(?: me)?$/,
      new RegExp(`\\bhow long (?:will|would|can|does) ${AMOUNT} last\\b`),
      new RegExp(`\\b(?:make it|get by|last|survive|live|get through)\\b.*\\b(?:with|on) ${AMOUNT}$`),
    ],
    answer: lasting,
  },
  cushion: {
    examples: `
      how much should i have in savings / how big should my emergency fund be / how much should i keep for emergencies
      whats a good amount to have saved / do i have enough saved for emergencies
    `,
    about: 'money',
    asked: [
      /\b(?:good|big|much)\b.*\b(?:emergency fund|cushion|rainy day fund)\b.*\b(?:for me|be|have|need)\b/,
      new RegExp(`\\bhow much should (?:i|we) (?:be )?(?:keep\\w*|have|${SAVE})\\b(?!.*_(?:ahead|time))`),
    ],
    answer: cushion,
  },
  payingOff: {
    examples: `
      if i pay _number a month when is my card paid off / how long to clear my credit card with _sum a month / when will my debt be gone if i pay _number a month
    `,
    about: 'money',
    asked: [
      new RegExp(`${AMOUNT} (?:a|per|each|every) month\\b.*\\b(?:paid|clear|cleared|gone|debt free)\\b`),
    ],
    answer: payingOff,
  },
  putAside: {
    examples: `
      if i save _number a week how much will i have _ahead / whats _sum a week over a year / how much is _number a month in a year
      what do i get if i put away _sum a month / saving _number a day what does that make in a year
    `,
    asked: [
      new RegExp(
        `${AMOUNT} (?:a|per|each|every) (?:day|week|month) (?:for|over|in) (?:an?|_number) (?:month|year)\\b`,
      ),
      new RegExp(
        `${AMOUNT} (?:a|per|each|every) (?:day|week|month)\\b.*\\b(?:(?:add up|make|come) to|how much is (?:that|it)|be (?!ok|fine|alright|too)\\w+)`,
      ),
      new RegExp(
        `\\b(?:if|by) (?:i |we )?(?:\\w+ )?${SAVE}\\b.*${AMOUNT}.* (?:a|per|each|every) (?:day|week|month)\\b`,
      ),
    ],
    answer: putAside,
  },
  needed: {
    about: 'money',
    asked: [
      new RegExp(
        `\\b(?:need|have|should|must|want) (?:to )?(?:i )?${SAVE}\\b.*${AMOUNT}(?! (?:a|per|each|every) ).*_(?:ahead|time)`,
      ),
      new RegExp(`\\bhow much do i need (?:.+ )?to have ${AMOUNT}\\b.*_(?:ahead|time)`),
      new RegExp(`\\bhow much (?:\\w+ )*need to ${SAVE}\\b.*${AMOUNT}`),
    ],
    examples: `
      i want _number for a _thing _ahead how much a month / i need _sum _ahead how much do i have to put away
      how much do i need to save to have _number _ahead / how much do i have to save to get _sum _ahead
    `,
    answer: needed,
  },
  going: {
    examples: `
      how long until i have _number saved / when will i have saved _sum / how long does it take me to save _number / when do i reach my goal
      how much will i have saved _ahead / how many months until i have _sum in savings
    `,
    about: 'money',
    asked: [
      new RegExp(`\\b(?:when will|when do|how long)\\b.*(?:${SAVE}.*${AMOUNT}|${AMOUNT}.*${SAVE})`),
      new RegExp(`\\bon track\\b.*${SAVE}`),
      /\bwill i (?:have )?(?:sav\w+|put (?:away|aside))\b.*_(?:ahead|time)/,
    ],
    answer: going,
  },
};
