/*
 * Works out what was spent in a period, on one subject or on everything, and puts it into words
 * with rows, buttons and follow-up questions. A question passes through three readings in turn:
 * the last few payments, a count of payments, and a plain total. The first two return undefined
 * when the question is not theirs, and the last one takes whatever is left. Their payments come
 * from spent with negative amounts, so sums are negated before they are shown. Nothing is stored
 * between questions.
 */
import { groupBy, sum } from '../../../money/ledger/amounts';
import { categories } from '../../../money/ledger/categories';
import type { Transaction } from '../../../money/ledger/records';
import { largestCategories, placeRows, rows } from '../cards';
import { recently, spent, unknownDays } from '../figures/moved';
import { before, lastDays, lengthOf, type Period } from '../reading/periods';
import type { Question } from '../reading/question';
import { ofCategory, type Subject } from '../reading/subjects';
import { ask, goTo, next, open, plural, type QuickReply, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** The same in another month, and more about this one. */
export function followUps({ name }: Period, subject?: Subject): QuickReply[] {
  // Just “last month” leads to this month. Any other period, be it a week or this month, is set
  // against last month.
  const other = name === 'last month' ? 'this month' : 'last month';
  // ask takes a label and then the question it stands for, so names are pasted into plain
  // sentences: “groceries last month”, or “spending last month” without a subject. The biggest
  // spends keep the period but drop the subject.
  return [
    ask(`And ${other}?`, `${subject?.name ?? 'spending'} ${other}`),
    ask('Biggest spends', `biggest spends ${name}`),
    ...next('left'),
  ];
}

/** What went out in a time, on a thing or on everything. */
export function spending(talk: Talk, period: Period, subject?: Subject): Tale {
  const { cash, pick, money } = talk;
  const list = spent(talk, period, subject);
  // Payments of -1250 and -750 sum to -2000, which makes the total 2000.
  const total = -sum(list);
  const on = subject ? ` on ${subject.name}` : '';
  // Pending payments are summed by a call of their own and not added to the total, which is why
  // the sentence says “Another”.
  const pending = -sum(spent(talk, period, subject, money.pending));
  // Stays empty when nothing is pending, and so doubles as a yes or no further down.
  const stillPending = pending > 0 ? ` Another ${cash(pending)} is still pending.` : '';
  // The empty string lets this be pasted into the sentences below without printing “undefined”.
  const unknown = unknownDays(talk, period) ?? '';
  const quick_replies = followUps(period, subject);

  if (list.length === 0) {
    // The text from unknownDays comes in two shapes. With a leading space it is a remark to add to
    // an answer, without one it is a whole answer by itself.
    const isBefore = unknown && !unknown.startsWith(' ');
    const none = pick([
      `Not a penny${on} ${period.name}. I’m framing this.`,
      `Nothing${on} ${period.name}. Who are you and what have you done with ${talk.name}?`,
    ]);
    // The order counts. Pending payments come first, because “Not a penny” would be untrue with
    // one on its way. Next comes the text that stands alone, and the joke is left for a period
    // that really was empty.
    const text = stillPending
      ? `Nothing posted${on} ${period.name} yet.${stillPending}`
      : isBefore
        ? unknown
        : none + unknown;
    return { text, quick_replies };
  }
  // This branch returns, so the code below it can rely on having a subject, which payments and
  // compared both require. The remark about the young month appears on its 1st and 2nd only.
  if (!subject) {
    const mood =
      period.name === 'this month' && talk.now.getDate() < 3 ? ' The month’s barely out of bed, though.' : '';
    // Savings are fetched separately and mentioned beside the total, not added to it. With none,
    // saved[0] is undefined and the aside disappears. Otherwise it takes its name from the first
    // payment and its amount from all of them.
    const saved = spent(talk, period, ofCategory(categories.savings));
    const aside = saved[0] ? ` ${saved[0].description} keeps another ${cash(-sum(saved))} for you.` : '';
    // The bills, pending, savings and mood parts each bring their own leading space or are empty,
    // so they are joined with nothing in between.
    const text = `${cash(total)} ${period.name}.${unknown}${billsShare(talk, list, total)}${stillPending}${aside}${mood}`;
    return {
      text: [text, ...largestCategories(talk, list)].join('\n'),
      buttons: [goTo('Month by month', 'SpendingSummaryModal', { breakdownType: 'CATEGORY' })],
      quick_replies,
    };
  }
  const often = list.length === 1 ? ', in one go' : `, over ${list.length} payments`;
  // Several places are shown as one row per place. If everything went to a single place, that
  // would be just one row, so up to three of the payments are listed instead.
  const places = groupBy(list, each => each.description);
  return [
    {
      text: `${cash(total)}${on} ${period.name}${often}.${unknown}${compared(talk, period, total, subject)}${stillPending}`,
      buttons: payments(period, subject),
    },
    { list: places.length > 1 ? placeRows(talk, places) : rows(talk, list.slice(0, 3)), quick_replies },
  ];
}

/** The app's own page of them, where it has one. */
function payments({ from, to }: Period, { filter }: Subject) {
  // Without a filter there is no page to open, and the message goes out without buttons.
  if (!filter) return undefined;
  // A merchant id decides the page; a filter without one is taken to be a category.
  const path = filter.merchantId ? 'transactions/merchants' : 'transactions/categories';
  return [open('See them all', path, { from, to, ...filter })];
}

function billsShare({ cash }: Talk, list: Transaction[], total: number): string {
  const bills = -sum(list.filter(({ category }) => category.id === categories.bills.id));
  // Says nothing when there were no bills, or when bills were everything and the rest would be 0.
  // With a total of 900 and bills of 600, the sentence splits it into 600 and 300.
  if (bills === 0 || bills === total) return '';
  return ` Bills took ${cash(bills)} of that. The other ${cash(total - bills)} was all you.`;
}

function compared(talk: Talk, period: Period, total: number, subject: Subject): string {
  const earlier = before(period);
  const then = -sum(spent(talk, earlier, subject));
  // A comparison is dropped for periods longer than 41 days, for an earlier period with unknown
  // days, whose sum would be too low, and where nothing was spent before.
  if (lengthOf(period) > 41 || unknownDays(talk, earlier) || then === 0) return '';
  const change = total - then;
  // Less than 5% either way counts as the same. After 200, a change of 9 is “about the same”,
  // while 10 is reported.
  if (Math.abs(change) < then * 0.05) return ` About the same as ${earlier.name}.`;
  return change < 0
    ? ` That’s ${talk.cash(-change)} less than ${earlier.name} ${talk.pick(['👏', '💅', '🎉'])}`
    : ` That’s ${talk.cash(change)} more than ${earlier.name} ${talk.pick(['👀', '🫣', '🤨'])}`;
}

/** "What did my last 3 grocery shops come to?" */
function lastFew(talk: Talk, { words, subject, past }: Question): Tale | undefined {
  // The lookahead keeps times out: “last 3 grocery shops” yields 3, but “last 3 months” does not
  // match. The empty array leaves number undefined in that case.
  const [, number] = /\blast (\d\d?) (?!days?|weeks?|months?|years?)[a-z]/.exec(words) ?? [];
  // A question that names its own period is left to the next readings, as this one looks back a
  // fixed 365 days.
  if (!number || !subject || past) return undefined;
  // Cutting from the front gives the latest payments only as long as spent lists the newest first.
  const list = spent(talk, lastDays(365, talk.now), subject).slice(0, Number(number));
  // Uses the number found, not the number asked for: with 3 payments in the year, “last 5” is
  // answered as the last 3.
  const text = `${talk.cash(-sum(list))} on ${subject.name}, the last ${plural(list.length, 'time')}.`;
  return [text, { list: rows(talk, list), quick_replies: next('biggest') }];
}

/** "How many times did I eat out?" */
function count(talk: Talk, { subject, words, past = recently(talk, subject) }: Question): Tale | undefined {
  // past has a default built from subject, so subject must stay ahead of it in the parameter list.
  if (!/\b(?:how many|often|frequently|regularly|number of|count)\b/.test(words)) return undefined;
  // Pending payments count as times too, and are therefore part of this total, unlike in spending.
  const list = spent(talk, past, subject, [...talk.money.pending, ...talk.money.transactions]);
  // Hands an empty result on to spending, which has the words for it.
  if (list.length === 0) return undefined;
  const often = list.length === 1 ? 'Just the once' : `${list.length} times`;
  const remark = list.length > 9 ? talk.pick([' They must know your name.', ' A regular!']) : '';
  const total = talk.cash(-sum(list));
  if (/\bhow many days\b/.test(words)) {
    // Counts distinct days: five payments on three dates of a week give 3 of 7. Inside this block,
    // spent is that number and hides the imported function.
    const [spent, all] = [new Set(list.map(({ day }) => day)).size, lengthOf(past)];
    return `You spent something${subject ? ` on ${subject.name}` : ''} on ${spent} of ${plural(all, 'day')} ${past.name}, ${total} altogether.`;
  }
  return [
    subject
      ? `${often} on ${subject.name} ${past.name}, for ${total} altogether.${remark}`
      : `${plural(list.length, 'payment')} ${past.name}, ${total} altogether.`,
    { list: rows(talk, list.slice(0, 5)), quick_replies: followUps(past, subject) },
  ];
}

/**
 * The examples also hold questions about counts and last visits, since one answer handles all
 * three readings.
 */
export const spendings: Record<string, Topic> = {
  spending: {
    isHistory: true,
    called: 'my spending',
    about: 'things',
    next: ['left', 'biggest'],
    examples: `
      break down _time for me / can you break down _past / how much of it was _bill / do i _thing too much
      do i buy too much _thing / how was _past / how much _past / how much _time / how much did i withdraw from atms
      how much did i withdraw from the atm _past / tell me about _past / tell me about my spending habits
      my spending habits / how much money do i spend / split my spending by category
      i bought something at _thing _past how much was it / i cant remember how much i spent at _thing _past
      how much of my money goes to _bill / how much of what i earn goes on _bill / how much is _thing
      how much is a _thing / how much are _thing / how much does _thing cost / whats the price of _thing / _thing price
      how much have i spent so far / how much money went out _past / how much has gone out _time
      how much do i spend on _thing / how much left my account _past / how much damage did i do _past
      how bad was _past / how bad is my _thing habit / what did i spend / what did i spend on _thing _time
      what did i spend at the _thing / what have i spent at _thing _past / what does _thing cost me / whats my spending
      whats my spending _time / whats my spending on _thing / whats the total for _thing _past
      what was my total spend _past / whats the damage / what am i spending my money on / what do i spend the most on
      what did i spend the most money _past / whats my money going on / where did it all go / wheres my money going
      where does my money go / where has my money gone / where the hell did my money go / where am i spending the most
      where do i spend the most / spending / spending _past / i think i spent about _number on _thing _past
      did i really spend _sum on _thing _past / total _bill paid _past / how much credit card _thing did i pay _past
      my spending / my outgoings _time / total spend / money out _past / spending by category / spending breakdown
      breakdown _past / break down my spending / summary _past / monthly summary / give me a summary of my spending
      show my spending on _thing / can you tell me how much i spent _time / add up my _thing / did i spend much _past
      did i spend anything _past / did i spend over _sum _past / did i spend more than _number _past
      did i spend less than _sum _past / have i spent less than _number on _thing / did i spend any money _past
      did i overspend _past / did i go over the top _past / am i spending too much / am i overspending
      have i been spending a lot / why am i always broke / why am i always broke _time / why am i so broke
      why do i never have any money / why is my account so empty / why is my balance so low / top categories
      how much _bill did i pay / how much cash did i take out / how much have i withdrawn
      what did i spend my last paycheck on / what happened to my paycheck / what happened to my money
      what happened to all my money / what gets most of my money / what takes most of my money / what costs me so much
      what am i paying so much for / whats _thing my money / whats _thing up my money / whats draining my account
      whats sucking up my money / why is my money disappearing / why does my money disappear so fast
      why am i out of money / how much of my income goes on _bill / what percentage goes on _bill
      what percentage of my money do i spend on _thing / do i spend too much on _thing / how much to my landlord _time
      how much money on _thing / how much did _thing get / how much has my _bill had from me
      how much have i given my landlord / how much did we spend / how much did me and my wife spend / how much was spent
      how much did all that cost / show spending by month / show me _past / show me what i spent / lets see my spending
      let me see _past spending / i want to see my spending / i want to know my spending / report _past / recap _time
      _time in review / overview of my spending / analyse my spending / spending report / spending analysis
      total _past / total _thing spending / costs _past / my costs / _thing spend / _thing spend _past
      money gone _time / how much have i withdrawn _time / how much cash did i withdraw / cash withdrawals _past
      did i pay any _thing / was there a _thing _past / why was i charged a _thing / was i charged any _thing
      have i spent money _past / what was my spending _past / what was my spending like _time / hows my spending looking
      my _thing / i spend a fortune on _thing how much is it / i feel like i spend loads on _thing
      how much of a dent did _past make / what did i spend minus bills / everything i spent minus _bill
      what do i pay for _thing / everything but _bill _past / everything except _bill _time / all but the _bill _past
      everything apart from _thing _past / which category eats most of my money / which category takes the most
      what category costs me the most / how much am i paying for _thing / how much are _thing costing me
      what are _thing costing me / hows the damage / what went out _past / what has gone out _past
      what left my account _past / how much came out of my account _past / how much was taken from my account _time
      why is there never any money in my account / why is there never anything left
      why is there no money in my account / how much do i give _thing / how much have i given _thing
      where on earth did my paycheck go / tot up my _thing _time / whats the _thing tally _time
      how much money disappeared _past / how expensive was _past / did i go overboard _time
      what have i been blowing my cash on / how many dollars did i spend / what amount did i spend _past
      what amount went to _thing / how much have _thing cost me _time / _past not including _thing
      how much did i spend _past not including _thing / spent _past / how much money have i used _time
      how much do i owe _thing no how much have i spent there / what did i waste the most on
      what did i fritter my money away on / the sum of all payments to _thing _past / whats my total spending _ahead
      how much did my last _number _thing shops come to / what came out of my account _past
      where did my money go _past / summarise my week / summarise my month / whats taking my money
      how many payments did i make _past / how frequently do i _thing / number of transactions / count my _thing
      how many times did i use my card / how many times a month do i _thing / how many _thing / how many cups of _thing
      how many orders / how often do i get _thing / how regularly do i _thing / _thing count
      how many days did i spend money / how often have i paid for _thing / am i at _thing often / did i _thing often
      do i go out a lot / how much have i paid _bill in total / everything except _bill and bills _time
      the sum of everything i paid to _bill _past / everything i paid to _thing _past / give me a breakdown
    `,
    // lastFew goes first because its questions may also contain “how many”, which count would
    // claim. spending closes the chain and always returns something.
    answer: (talk, question) =>
      lastFew(talk, question) ??
      count(talk, question) ??
      spending(talk, question.past ?? recently(talk, question.subject), question.subject),
  },
};
