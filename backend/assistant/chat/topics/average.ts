/*
 * Answers what somebody usually spends, as a reply in words built from their past payments.
 * `average` is a chain of early returns that runs from the narrowest reading of a question to the
 * plainest, so a branch only sees what the ones above it let through. Bills and finished periods
 * are handed to `bills` and `spending`, and the rest is worked out here over the last 84 or 90
 * days or by `usually`. Money that went out is negative in the ledger, so sums are negated before
 * they are shown. `normal` sets a named amount, or this month so far, against the usual month.
 */
import { sum } from '../../../money/ledger/amounts';
import { spent, usually } from '../figures/moved';
import { isBill } from '../figures/outlook';
import { lastDays, lengthOf, thisMonth } from '../reading/periods';
import type { Question } from '../reading/question';
import { someDays } from '../reading/subjects';
import type { Tale, Talk } from '../replies';
import { bills } from './bills';
import { spending } from './spending';
import type { Topic } from './topic';

/**
 * Days in each unit, for scaling a total or a count from one stretch of time to another. A month
 * is a twelfth of a year, about 30.4 days, so twelve of them make exactly one year.
 */
const lengths = { day: 1, week: 7, month: 365 / 12, year: 365 };

/** "Groceries in October" asks for no average. */
const isUsual =
  /\b(?:an?|per|each|every|average|usual\w*|normal\w*|typical\w*|general\w*|tend|dai\w+|weekly|monthly|do i)\b/;

/** What somebody spends as a rule: in a week, on a Saturday, each time. */
function average(talk: Talk, question: Question): Tale {
  const { subject, words, past, per = 'month', rate, span } = question;
  // With both times cleared, `bills` takes its path for coming bills and doesn't return to
  // `spending`. `question.per` goes along as it was asked, because the default of a month exists
  // only in this function.
  if (subject && isBill(talk, subject))
    return bills(talk, { ...question, past: undefined, ahead: undefined });
  // A period named "over …" or "at …" goes to `spending` even when the words do ask for an
  // average.
  if (past && (!isUsual.test(words) || /^(?:over|at) /.test(past.name))) return spending(talk, past, subject);
  const { cash, now } = talk;
  const on = subject ? ` on ${subject.name}` : '';
  // Needs a period longer than one day and a day or week that was asked for, since `per` is
  // otherwise a month. A total of $310 over 31 days comes to 310 × 7 / 31, or $70 a week.
  if (past && past.to > past.from && /^(?:day|week)$/.test(per)) {
    const total = -sum(spent(talk, past, subject));
    return `About ${cash(Math.round((total * lengths[per]) / lengthOf(past)))} a ${per}${on}: ${cash(total)} ${past.name}.`;
  }
  const lately = spent(talk, lastDays(90, now), subject);
  // `|| 1` keeps an empty list from dividing by zero. `each` is then 0, which skips the rate
  // branch below and the "each time" at the end.
  const each = Math.round(-sum(lately) / (lately.length || 1));
  if (rate && subject && each) {
    // "3 coffees a day", "a $12 lunch every day"
    const [price, times] = rate.isPriced ? [rate.cents, 1] : [each, rate.cents / 100];
    // Without a price, the rate's cents hold a count times 100, so "3 coffees" arrives as 300 and
    // means three times at the average price. A $12 lunch every day is 1,200 × 1 × 365 cents:
    // $4,380 a year, or $365 a month.
    const yearly = price * times * { day: 365, week: 52, month: 12, year: 1 }[rate.per];
    return `About ${cash(Math.round(yearly / 12))} a month, at ${cash(price)} each time. That’s ${cash(yearly)} a year.`;
  }
  if (span && span.count > 1) {
    const total = usually(talk, span.unit, subject) * span.count;
    return `About ${cash(total)}${on} in ${span.count} ${span.unit}s, going by the last three months.`;
  }
  // "on Saturday" gives "Saturday", which becomes "Saturdays" for the lookup in `someDays`. If
  // neither pattern matches, no entry is found and the answer goes on below.
  const day = /\bweekends?\b/.test(words) ? 'weekend' : /^on (\w+day)$/.exec(past?.name ?? '')?.[1];
  const days = someDays.find(({ name }) => name === `${day}s`);
  if (days) {
    // 84 days are twelve whole weeks, so a weekday or a weekend comes up twelve times and dividing
    // by 12 is right even where nothing was spent on some of them.
    const list = spent(talk, lastDays(84, now), subject).filter(days.includes);
    return `About ${cash(Math.round(-sum(list) / 12))}${on.replace(' on weekends', '')} on a ${day}, going by the last twelve.`;
  }
  if (/\bhow (?:many|often)\b/.test(words)) {
    // Multiplying and dividing by 10 around the rounding keeps one decimal: 18 payments in 90 days
    // are 1.4 a week.
    const often = Math.round((lately.length / 90) * lengths[per] * 10) / 10;
    return `About ${often} a ${per}, going by the last three months.`;
  }
  const usual = usually(talk, per, subject);
  const yearly = usual * { day: 365, week: 52, month: 12, year: 1 }[per];
  const once = subject && each ? `, or ${cash(each)} each time` : '';
  const year = per === 'year' ? '' : ` That’s ${cash(yearly)} a year. Sorry, I can’t stop multiplying.`;
  return `About ${cash(usual)} a ${per}${on}${once}, going by the last three months.${year}`;
}

/** "Is it normal to spend this much on food?" Nobody else's money is known here. */
function normal(talk: Talk, { subject, price, rate }: Question): Tale {
  const { cash } = talk;
  const named = price ?? rate?.cents;
  const usual = usually(talk, 'month', subject);
  const on = subject ? ` on ${subject.name}` : '';
  // Without an amount to judge, this month's spending so far takes its place beside the usual
  // month.
  const now = named
    ? `${cash(named)} would be ${named > usual ? 'more' : 'less'} than that`
    : `this month it’s ${cash(-sum(spent(talk, thisMonth(talk.now), subject)))} so far`;
  return `I can’t look into other people’s wallets, only into yours. You usually spend about ${cash(usual)} a month${on}, and ${now}.`;
}

export const averages: Record<string, Topic> = {
  normal: {
    heeds: ['ifs'],
    examples: `
      is my _thing habit bad / is my _thing spending bad / what do other people spend on _thing
      do i spend more than others / how does my spending compare to other people / whats the average for someone like me
      is _sum on _thing a lot / is _number a month for _thing normal / is it bad that i spend this much on _thing
      how much should i be spending on _thing / could i live on _number a month / am i spending more than normal _past
      average for someone my age / am i doing well compared to others / is _number a month on _thing a lot
      is it normal to spend _number on _thing / how much do most people pay for _bill
    `,
    about: 'things',
    isLenient: true,
    next: ['tips', 'biggest'],
    answer: normal,
  },
  average: {
    about: 'things',
    next: ['biggest', 'tips', 'spending'],
    examples: `
      what does a usual month cost / average / average spend / whats my average spending / average cost of _thing
      what do i usually spend on _thing / what do i typically spend on _thing / how much do i spend a day
      how much goes on _thing in an average month / monthly spend / monthly average / typical spend on _thing
      how much do i need a month / how much do i need each month to live / how much do i go through _time
      how much do i get through each week / how much does my life cost / how much is a typical _thing
      whats my usual _thing / whats my normal spend / whats normal for me / whats my weekly _thing spend
      what would i normally spend / what do i tend to spend on _thing / what do i generally spend / average week
      what does a _sum _thing every day come to a month
      average month / average _thing / what do i spend on average a day / daily average / daily spend / weekly spend
      spending per week / _thing per month / _thing per week / monthly _thing spending / usual monthly spending
      mean monthly spend / what does a typical month look like / how much should a month cost me
      how much money do i need for a month / how much is my usual _thing / what do i spend each day
      whats a normal month of _thing for me / how much does _thing usually run me / what do i spend on _thing weekly
      how much do i spend daily / do i spend more than _number a month on _thing / what do i pay for _bill per year
      what did i spend per day _past / how much per day did i spend _past / how much do i need to earn to cover my bills
      what does the _bill cost me per visit / how much do i spend at the _thing each time / is _bill monthly
      do i pay the _bill monthly / how much is _number month of _thing / whats my average _bill
    `,
    answer: average,
  },
};
