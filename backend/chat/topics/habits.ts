/*
 * Tells people what they usually spend, how that compares with this month and where they could
 * spend less, all from their own transactions. Averages rest on whole weeks or months that are
 * over, so that a running one doesn't pull them down; prices per visit, counts and advice look at
 * recent days instead. A question about averages passes through a row of special forms, each
 * returning early, before it reaches the general sentence. Spending is negative cents, hence the
 * turned signs. Nothing is stored here.
 */
import {
  differenceInCalendarDays,
  endOfMonth,
  format,
  isWeekend,
  parseISO,
  startOfMonth,
  startOfWeek,
  subDays,
  subMonths,
} from 'date-fns';
import { groupBy, sum } from '../../money/amounts';
import type { Regular } from '../../money/records';
import { billsOf } from '../outlook';
import { days, lastDays, thisMonth } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { ask, type Reply, say, type Talk } from '../replies';
import { billsAhead, isBill } from './bills';
import { spending, spent } from './spending';
import type { Topic } from './topic';

/** Bills, groceries and getting to work: nobody skips those. */
const needed = ['3', '9', '15'];

/** On average over the last three whole months, or the last twelve weeks. */
export function usually(talk: Talk, unit: 'day' | 'week' | 'month', subject?: Subject): number {
  const { now } = talk;
  // On 15 May a month is averaged over 1 February to 30 April. Days and weeks share the 84 days
  // before the current week began, divided by 84 or by 12; date-fns starts weeks on Sunday unless
  // told otherwise.
  const [from, to, count] =
    unit === 'month'
      ? [startOfMonth(subMonths(now, 3)), endOfMonth(subMonths(now, 1)), 3]
      : [subDays(startOfWeek(now), 84), subDays(startOfWeek(now), 1), unit === 'week' ? 12 : 84];
  // The divisor is fixed, so periods without spending count as well: 30000 cents spent in just one
  // of three months is still 10000 a month. No spending at all gives 0.
  return Math.round(-sum(spent(talk, days('', from, to), subject)) / count);
}

/** "What would 3 coffees a day cost me?", "a 12 dollar lunch every day" */
const repeating =
  /(\$)?\b(\d\d?) (?:(dollar|pound|quid|buck)s? )?[a-z]+(?: [a-z]+)? (?:an?|per|each|every) (day|week|month)\b/;

/**
 * Gives undefined when the words don't have this form or the subject wasn't paid for in 90 days.
 * The caller then carries on with its other readings.
 */
function timesEach(talk: Talk, words: string, subject?: Subject): Reply | undefined {
  const { cash } = talk;
  const [, sign, number, money, unit] = repeating.exec(words) ?? [];
  const visits = number && subject ? spent(talk, lastDays(90, talk.now), subject) : [];
  if (visits.length === 0) return undefined;
  // The number is either a price or a count. In "a 12 dollar lunch every day" it is a price, in "3
  // coffees a day" it says how many.
  const isPrice = sign || money;
  // A price is said in whole units and turned into cents; for a count, the average of the recent
  // visits serves as the price.
  const each = isPrice ? 100 * Number(number) : Math.round(-sum(visits) / visits.length);
  // A lunch for 1200 cents each day makes 438000 a year, and so do 3 coffees a day at 400. The
  // month is a twelfth of that, 36500. The cast is there for the type only: `unit` may also be
  // week or month.
  const yearly = each * (isPrice ? 1 : Number(number)) * { day: 365, week: 52, month: 12 }[unit as 'day'];
  return {
    text: `About ${cash(Math.round(yearly / 12))} a month, at ${cash(each)} each time. That’s ${cash(yearly)} a year.`,
    quick_replies: [ask('Tips to save', 'tips to save money')],
  };
}

/**
 * The order of the checks matters: bills, years and named periods are settled before the general
 * averages, whose patterns would match many of the same words.
 */
function average(talk: Talk, { subject, words, past }: Question): Reply[] {
  if (subject && isBill(talk, subject)) return billsAhead(talk, subject, undefined, words);
  const { cash } = talk;
  // A year is twelve usual months, not the sum of the last twelve: 10000 a month makes 120000.
  if (subject && /\b(?:an?|per|each|every) year\b/.test(words)) {
    const text = `About ${cash(12 * usually(talk, 'month', subject))} a year on ${subject.name}, going by the last three months.`;
    return [{ text, quick_replies: [ask('Biggest spends')] }];
  }
  // "Groceries in October" asks for no average.
  const isUsual =
    /\b(?:an?|per|each|every|average|usual\w*|normal\w*|typical\w*|general\w*|tend|dai\w+|weekly|monthly|do i)\b/;
  // Without a word of habit, a period is a question for its total, which `spending` gives. Periods
  // whose name begins with "over" or "at" go there whatever the other words are.
  if (past && (!isUsual.test(words) || /^(?:over|at) /.test(past.name))) return spending(talk, past, subject);
  const per = /\b(?:an?|per|each|every) (day|week)\b/.exec(words)?.[1] as 'day' | 'week' | undefined;
  // An average within a period needs more than one day, so a single date passes on to the checks
  // below.
  if (past && per && past.to > past.from) {
    // Both ends belong to the period, hence the 1: from 1 to 31 October the difference is 30, but
    // there are 31 days. This `days` hides the imported function of that name within the block.
    const days = differenceInCalendarDays(parseISO(past.to), parseISO(past.from)) + 1;
    const total = -sum(spent(talk, past, subject));
    // 31000 cents in 31 days make 1000 a day or 7000 a week. The total is told too, so the average
    // can be checked against it.
    const text = `About ${cash(Math.round((total * (per === 'day' ? 1 : 7)) / days))} a ${per}${subject ? ` on ${subject.name}` : ''}: ${cash(total)} ${past.name}.`;
    return [{ text, quick_replies: [ask('Biggest spends')] }];
  }
  const repeated = timesEach(talk, words, subject);
  if (repeated) return [repeated];
  const isCounted = /\bhow (?:many|often)\b/.test(words);
  // Without a number of periods, `several` is undefined. Its `Number` is NaN, which is not above
  // 1, so the branch for several periods is skipped, just as it is for "1 week".
  const [, several, span = 'month'] = /\b(\d+) (day|week|month)s?\b/.exec(words) ?? [];
  const weekday = past && /^on (\w+day)$/.exec(past.name)?.[1];
  const unit = /\b(?:a|per|each|every|typical|normal|average) (day|week)\b|\b(dai|week)ly\b/.exec(words);
  // "We" appears in "a week" and "weekly" but not in the forms for a day, so it is enough to tell
  // them apart. With no unit in the words, the answer is per month.
  const name = unit ? (/we/.test(unit[0]) ? 'week' : 'day') : 'month';
  const usual = usually(talk, name, subject);
  const on = subject ? ` on ${subject.name}` : '';
  const quick_replies = [ask('Biggest spends'), ask('Tips to save', 'tips to save money')];
  if (Number(several) > 1) {
    // Multiplies the average of the span that was named, not of `name`: 6 weeks at 5000 cents are
    // 30000.
    const total = usually(talk, span as 'day' | 'week' | 'month', subject) * Number(several);
    const text = `About ${cash(total)}${on} in ${several} ${span}s, going by the last three months.`;
    return [{ text, quick_replies }];
  }
  if (weekday) {
    // 84 days hold each weekday twelve times, which is where the 12 below comes from. The name in
    // the period has to be spelled as date-fns writes it, such as "Friday", or nothing is left in
    // the list.
    const list = spent(talk, lastDays(84, talk.now), subject).filter(
      ({ day }) => format(parseISO(day), 'EEEE') === weekday,
    );
    const text = `About ${cash(Math.round(-sum(list) / 12))}${on} on a ${weekday}, going by the last twelve.`;
    return [{ text, quick_replies }];
  }
  if (/\bweekends?\b/.test(words)) {
    // Saturday and Sunday count together as one weekend, so twelve weeks are divided by 12, not by
    // 24.
    const list = spent(talk, lastDays(84, talk.now), subject).filter(({ day }) => isWeekend(parseISO(day)));
    // If the subject is itself called "weekends", its name is cut, or the sentence would say it
    // twice.
    const text = `About ${cash(Math.round(-sum(list) / 12))}${on.replace(' on weekends', '')} on a weekend, going by the last twelve.`;
    return [{ text, quick_replies }];
  }
  if (isCounted) {
    const quarter = spent(talk, lastDays(90, talk.now), subject).length;
    // Kept to one decimal: 27 purchases in 90 days are 0.3 a day, 2.1 a week or 9.1 a month.
    const often = Math.round((quarter / 90) * { day: 1, week: 7, month: 365 / 12 }[name] * 10) / 10;
    return [
      {
        text: `About ${often} a ${name}, going by the last three months.`,
        quick_replies: [ask('Biggest spends')],
      },
    ];
  }
  // Multiplied from the rounded average, so the two figures in the sentence agree: 5000 a week is
  // 260000 a year.
  const yearly = usual * { day: 365, week: 52, month: 12 }[name];
  const lately = subject ? spent(talk, lastDays(90, talk.now), subject) : [];
  // The price per visit is told for a subject only, and left out when there were no visits, which
  // would mean dividing by zero.
  const each = lately.length > 0 ? `, or ${cash(Math.round(-sum(lately) / lately.length))} each time` : '';
  return [
    {
      text: `About ${cash(usual)} a ${name}${on}${each}, going by the last three months. That’s ${cash(yearly)} a year. Sorry, I can’t stop multiplying.`,
      quick_replies: [
        ask('And this month?', `${subject?.name ?? 'spending'} this month`),
        ask('Tips to save', 'tips to save money'),
      ],
    },
  ];
}

/** "Is it normal to spend this much on food?" Nobody else's money is known here. */
function normal(talk: Talk, { subject, words, price: named }: Question): Reply[] {
  const { cash } = talk;
  // A price already read from the question goes first; otherwise "live on 900" is turned into
  // 90000 cents. Zero stands for no price at all.
  const price = named ?? 100 * Number(/\blive on (\d+)/.exec(words)?.[1] ?? 0);
  const usual = usually(talk, 'month', subject);
  const on = subject ? ` on ${subject.name}` : '';
  const soFar = -sum(spent(talk, thisMonth(talk.now), subject));
  // A price that was named is held against the usual month. Without one, this month's spending so
  // far takes its place; it covers a month that may have just begun.
  const now = price
    ? `${cash(price)} would be ${price > usual ? 'more' : 'less'} than that`
    : `this month it’s ${cash(soFar)} so far`;
  return [
    {
      text: `I can’t look into other people’s wallets, only into yours. You usually spend about ${cash(usual)} a month${on}, and ${now}.`,
      quick_replies: [ask('Tips to save', 'tips to save money'), ask('Biggest spends')],
    },
  ];
}

/** The place that takes the most without being a bill, and what a little less of it would bring. */
function advice(talk: Talk, subject?: Subject): Reply[] {
  // If there is a bill for it, the first one decides the answer, since visits can be skipped but a
  // bill can't.
  const [bill] = billsOf(talk.money, subject);
  if (bill) return cheaper(talk, bill);
  const { cash } = talk;
  // One subject has fewer purchases than everything together, so it gets 90 days to reach the
  // three visits asked for below.
  const days = subject ? 90 : 30;
  // Needed categories are left out of general advice only. Whoever asks about groceries gets an
  // answer about groceries.
  const free = spent(talk, lastDays(days, talk.now), subject).filter(
    ({ category }) => subject || !needed.includes(category.id),
  );
  // Three visits at least, or there would be no third one to skip. Sums are negative, so ascending
  // order puts the dearest place first: -9000 comes before -4000.
  const top = groupBy(free, ({ description }) => description)
    .filter(group => group.length > 2)
    .sort((a, b) => sum(a) - sum(b))[0];
  // Finding nothing for the subject, it tries once more over all spending. That second call has no
  // subject, so it can't repeat itself and ends with `sensible` at the latest.
  if (!top) return subject ? advice(talk) : [sensible];
  // Brought to 30 days, then divided by three: 18000 cents in 90 days are 6000 a month, which
  // saves 2000 a month and 24000 a year.
  const third = Math.round((-sum(top) * 30) / days / 3);
  return [
    {
      text: `${top[0]!.description} got ${cash(-sum(top))} out of you in ${days} days, over ${top.length} visits.`,
    },
    {
      text: `Skip every third one and you keep ${cash(third)} a month. That’s ${cash(third * 12)} by this time next year, for doing nothing. My kind of sport.`,
      quick_replies: [
        ask('Another idea', 'what are my subscriptions'),
        say('Judge my spends', 'PLAY_SPENDS'),
      ],
    },
  ];
}

/** What a company takes can only be talked down, or left. */
function cheaper({ cash }: Talk, bill: Regular): Reply[] {
  // Only the name and the amount come from the bill. What others charge isn't known here, so the
  // person is told to look it up.
  return [
    {
      text: `${bill.name} takes ${cash(bill.cents)}. Look up what newcomers pay, there and elsewhere, and ask for that price: saying that you may leave often helps.`,
      quick_replies: [
        ask('My subscriptions', 'what are my subscriptions'),
        say('Swipe my bills', 'PLAY_BILLS'),
        ask('I can’t pay it', 'i cant pay my bills'),
      ],
    },
  ];
}

/** "Should I pay off my card or save?" */
const DEBT_OR_SAVINGS = /\bshould i\b(?=.*\b(?:card|debts?|loan|overdraft)\b).*\bsav/;
/**
 * A fixed answer of general advice; it doesn't look at what the person owes or has saved.
 */
const debtFirst: Reply = {
  text: 'What you owe mostly costs more interest than savings earn. So: a little put by for surprises, then the debt, the dearest one first.',
  quick_replies: [ask('What do I owe?', 'what do i owe'), ask('My savings')],
};

/**
 * The end of the line for `advice`, when no place outside the needed categories was visited three
 * times in 30 days.
 */
const sensible: Reply = {
  text: 'You barely spend on anything but bills. I should be taking tips from you.',
  quick_replies: [ask('My subscriptions', 'what are my subscriptions'), ask('My balance')],
};

const OTHERS =
  '(?:other people|others|most people|everybody|everyone|people|someone|somebody) ?(?:else|my age|like me)?';

/**
 * Examples and patterns use placeholders such as `_thing`, `_bill` and `_sum` for what was named,
 * and the answers take the real subject from the question. A new phrase needs the placeholder, not
 * the name of a shop or a bill.
 */
export const habits: Record<string, Topic> = {
  normal: {
    examples: `
      is my _thing habit bad / is my _thing spending bad
      is it normal to spend this much on _thing / what do other people spend on _thing / do i spend more than others / how does my spending compare to other people
      whats the average for someone like me / is _sum on _thing a lot / is _number a month for _thing normal / is it bad that i spend this much on _thing / how much do most people spend on _thing / how much should i be spending on _thing
    `,
    about: 'things',
    isLenient: true,
    asked: [
      /\blive on _(?:sum|number) (?:a|per|each|every) (?:month|week)\b/,
      /\bspending (?:more|less|too much) than (?:normal|usual|average|i should)\b/,
      /\bspending (?:normal|ok|okay|too high|a lot)\b/,
      new RegExp(
        `\\b(?:spend\\w*|average|compare\\w*|normal|more|less)\\b.*\\b(?:than|with|to|of|for|as|do|does) ${OTHERS}$`,
      ),
      /^is _(?:sum|number) a (?:day|week|month) (?:for|on) _thing\b/,
      /^is (?:spending )?_(?:sum|number) (?:a (?:day|week|month) )?on _thing (?:a (?:day|week|month) )?(?:a lot|too much|normal|ok|okay|much|high)\b/,
    ],
    answer: normal,
  },
  cheaper: {
    examples: `
      my _bill is too expensive what can i do
      get a better deal on my _bill / find me a cheaper _bill / can i save on my _bill
      how do i pay less for my _bill / how do i get my _bill down / can i get a cheaper _bill / is there a cheaper way to get _bill / how can i lower my _bill / where is _bill cheaper
    `,
    about: 'things',
    isLenient: true,
    asked: [
      // Said every day, and no cry for help
      /_(?:bill|thing) (?:\w+ )?(?:is|are|costs?|has got) (?:(?!the|more|most)\w+ ){0,2}(?:killing me|bleeding me|robbing me|expensive|dear|pricey|steep|high|much|ridiculous|insane|crazy|absurd|outrageous|extortionate|a joke|a rip ?off|daylight robbery)\b(?! than)/,
      /\b(?:cheaper|lower|reduce|bring down|cut down|save (?:money )?on)\b.*_bill(?! or\b)/,
    ],
    // Goes through `advice`, not straight to `cheaper`, because the subject may be no bill at all.
    // It then gets the tip about skipping visits.
    answer: (talk, { subject }) => advice(talk, subject),
  },
  advice: {
    about: 'money',
    isLenient: true,
    examples: `
      how do i get out of debt / how do i get out of my overdraft
      could i drop a _bill / which _bill could i drop / should i pay off my debt or save
      tips / give me a tip / any tips / any advice / money advice / i need advice / financial advice
      how do i save more money / how do i cut costs / how can i cut down on _thing / how do i stop overspending
      help me save / help me cut back / help me budget better / what should i cut / what could i do without
      what should i cancel / can i save more / could i save more / i want to save more / i spend too much
      i spend too much on _thing / i spend way too much money / im spending too much / im bad with money
      im terrible with money / what do you suggest / what do you recommend / money saving ideas / any ideas to save
      another idea / whats the best way to save / whats a good way to save / whats the quickest way to save _number
      where do i start with saving / what should i change / what can i do better / what can i do about my spending
      how could i spend less on _thing / how can i lower my bills / how can i reduce my bills
      how can i make my money last / how can i stretch my money / how can i be smarter with money
      how do i cut my spending in half / how do i control my spending / how do i manage my money
      how do i get my finances in order / how do i sort out my finances / how do i stop going out so much
      help me save for a _thing / how do i save _number _ahead / how do i save _sum / teach me to save
      show me how to save / show me where i can save / make me spend less / stop me spending
      i want to get better with money / i want to be better with money / i want to stop _thing
      i want to get my finances under control / i need to be more careful / i need to budget better / i have to cut back
      i would like to spend less on _thing / i buy too much / i keep buying things i dont need / i cant stop _thing
      i cant stop buying things / am i wasting money / am i wasting money anywhere / am i wasting money on anything
      is there anything i can cut / is there anything i could cancel / are there things i could cut
      any savings to be made / any tricks / any suggestions / got any advice / got advice for me / give me advice
      give me some tips / some tips please / savings tips / tips for _thing / money tips / hacks to save money
      how do i stop impulse buying / how do i stop buying rubbish / how can i keep more of my money
      how can i make ends meet easier / how do i spend less on _thing / what would you cut / what would you do
      where am i overspending / where am i losing money / where do i waste money / got any tricks for saving
      give me an idea for cutting my _thing costs / give me ideas for saving / an idea to spend less
      im hopeless at saving help / im hopeless at saving / im rubbish at saving / im terrible at saving / i cant save
      i never manage to save / i never save anything / how do people save money / im not good with money
      help im bad with money
    `,
    asked: [DEBT_OR_SAVINGS],
    // The same pattern both brings the question here and picks the fixed answer, so the two can't
    // drift apart. Its lookahead takes the debt and the saving in either order, and without a `g`
    // flag `test` remembers nothing between questions.
    answer: (talk, { subject, gist }) => (DEBT_OR_SAVINGS.test(gist) ? [debtFirst] : advice(talk, subject)),
  },
  average: {
    about: 'things',
    examples: `
      what does a normal week cost me / what does a usual month cost
      average / average spend / whats my average spending / average cost of _thing / what do i usually spend on _thing
      what do i typically spend on _thing / what do i spend per week / how much do i normally spend on _thing
      how much do i spend a day / how much goes on _thing in an average month / how much is my monthly spend
      monthly spend / monthly average / typical spend on _thing / normal month / how much do i need a month
      how much do i need each month to live / how much do i go through _time / how much do i get through each week
      how much does my life cost / how much is a typical _thing / whats my usual _thing / whats my normal spend
      whats normal for me / whats my daily average / whats my weekly _thing spend / what would i normally spend
      what do i tend to spend on _thing / what do i generally spend / what does my average _time cost / average week
      average month / average _thing / average per day / daily average / daily spend / weekly spend / spending per week
      spending per day / _thing per month / _thing per week / monthly _thing spending / usual monthly spending
      mean monthly spend / what does a typical month look like / how much should a month cost me
      how much money do i need for a month / how much is my usual _thing / what do i pay for _thing each week
      what do i spend each day / whats a normal month of _thing for me / how much does _thing usually run me
      roughly what do i spend on _thing weekly / roughly how much do i spend a month / about how much do i spend a week
      what do i spend on _thing weekly / what do i spend monthly on _thing / how much do i spend monthly
      how much do i spend daily / do i spend more than _number a month on _thing
    `,
    asked: [
      /\bdo i (?:spend|pay)\b.*_(?:thing|bill) (?:an?|per|each|every) year$/,
      /\bspen[dt]\b.*\b(?:per|each|every|a) (?:day|week) _(?:past|time)$|\bspend (?:per|a|each|every) (?:_thing|_time|weekend)$/,
      /\bper (?:day|week)\b.*\bspend\b.*_(?:past|time)$/,
      /\bhow much (?:do|should|must) i (?:need|have) to (?:earn|make)\b/,
      /\b(?:each time|every time|per (?:visit|trip|shop))\b/,
      /\bcost\w*\b.*_thing\b.*\b(?:an?|each|every|per) (?:day|week|month|year)$|_thing\b.*\bcost\w*\b.*\b(?:an?|each|every|per) (?:day|week|month|year)$/,
      /_(?:thing|bill)\b.*\b(?:weekly|daily|monthly)$|^(?!.*_(?:sum|number)).*_thing (?:every|each|per) (?:day|week|month)$/,
      /^(?:how much (?:is|are|would)|whats|what would|what will) _number (?:day|week|month) (?:of |worth of )?(?:my )?_(?:bill|thing)/,
    ],
    answer: average,
  },
};
