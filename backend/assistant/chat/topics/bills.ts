/*
 * Answers questions about regular bills: what is due and when, what they cost in a given unit,
 * which is the largest, and whether one comes before another or before payday. `bills` is the way
 * in, also for other topics: a past period goes to `spending`, and the rest to `billsAhead`. That
 * function picks the bills that are meant and hands over to `oneBill`, `ranked` or `inUnits`, or
 * else lists the payments that fall due. Days are strings that sort in order of time, so they are
 * compared as text. `memory.it` keeps the name of a bill singled out from several, for the
 * questions that follow.
 */
import { addDays } from 'date-fns';
import { sum } from '../../../money/ledger/amounts';
import { categories } from '../../../money/ledger/categories';
import { dueUntil } from '../../../money/ledger/dues';
import type { Regular } from '../../../money/ledger/records';
import { type Schedule, toDay } from '../../../money/ledger/schedule';
import { recently } from '../figures/moved';
import { billsMeant, billsOf, costOf, isAnyBill, knownBills, nextPay, when } from '../figures/outlook';
import type { Per } from '../reading/asking';
import type { Period } from '../reading/periods';
import { nothing, type Question } from '../reading/question';
import { ofCategory } from '../reading/subjects';
import { capital, plain } from '../reading/words';
import { goTo, plural, type Tale, type Talk } from '../replies';
import { payday } from './pay';
import { spending } from './spending';
import type { Topic } from './topic';

/** Lines that still read well in one bubble. */
const MOST = 8;

/** What comes monthly needs no word about it. */
const rhythms: Partial<Record<Schedule, string>> = {
  weekly: ' every week, next',
  fortnightly: ' every two weeks, next',
  four_weekly: ' every four weeks, next',
  semi_monthly: ' twice a month, next',
  quarterly: ' every three months, next',
  yearly: ' once a year, next',
};

/** "Is my phone bill due this week?" wants a yes or a no first. */
const answerTo = (words: string, { nextDay }: Regular, ahead?: Period) => {
  // Only words that begin like a yes-or-no question get one. "When is my phone bill due" gets an
  // empty string and goes straight to the sentence about the bill.
  if (!ahead || !/^(?:is|are|does|do|will) /.test(words)) return '';
  // Both ends of the period count as inside. A period whose name starts with "after" has no end
  // that matters, so any day from its start on is a yes.
  const isIn = nextDay >= ahead.from && (nextDay <= ahead.to || ahead.name.startsWith('after'));
  return isIn ? 'Yes: ' : 'No: ';
};

function oneBill(talk: Talk, bill: Regular, { words, ahead, per }: Question): string {
  const { cash, now, pick } = talk;
  const { name, cents, nextDay, payments } = bill;
  // A bill can fall due more than once in the period: a weekly $10 with four due days in it is
  // answered as $40 in 4 payments. With one due day or none, the usual sentence below does.
  const coming = ahead ? dueUntil(ahead.to, [bill]).filter(({ day }) => day >= ahead.from) : [];
  if (coming.length > 1 && /\bhow much\b/.test(words))
    return `${cash(sum(coming))} for ${name} ${ahead!.name}, in ${coming.length} payments. The next one is due ${when(coming[0]!.day, talk)}.`;
  const next = `${name} takes ${cash(cents)}${rhythms[bill.schedule] ?? ''} ${when(nextDay, talk)}.`;
  const spread = per && costOf(bill, per);
  // Skipped where the cost per unit equals the price, as "About $30 a month" before "takes $30"
  // would say the same thing twice.
  if (spread && spread !== cents) return `About ${cash(spread)} a ${per}. ${next}`;
  // Payments are negative in the ledger, unlike the bill's own `cents`, hence the minus. This is
  // what was really paid in the last 365 days, not the price times its rhythm.
  const yearly = -sum(payments.filter(({ day }) => day > toDay(addDays(now, -365))));
  return `${answerTo(words, bill, ahead)}${next} ${pick([
    `You’ve paid them ${cash(yearly)} in a year, so they’d better be nice to you.`,
    `That’s ${cash(yearly)} over the last year, in case you like big numbers.`,
  ])}`;
}

/** What all of them come to, whatever the rhythm of each. */
function inUnits({ cash }: Talk, bills: Regular[], unit: Per): Tale {
  // Costs are brought to the same unit before sorting, so a yearly bill and a weekly one can be
  // compared and added up.
  const costs = bills
    .map(bill => ({ name: bill.name, cents: costOf(bill, unit) }))
    .sort((a, b) => b.cents - a.cents);
  return [
    `About ${cash(sum(costs))} a ${unit}, as things stand.`,
    costs.map(({ name, cents }) => `${name}: ${cash(cents)}`).join('\n'),
  ];
}

function ranked(talk: Talk, bills: Regular[], isLeast: boolean): Tale {
  // Expects at least one bill, which `billsAhead` checks before it calls. The list is copied
  // because `sort` would reorder the caller's own, and the order goes by the price of one payment.
  const [first, second] = [...bills].sort((a, b) => (isLeast ? a.cents - b.cents : b.cents - a.cents));
  talk.memory.it = plain(first!.name);
  const then = second ? [`Then comes ${second.name}, with ${talk.cash(second.cents)}.`] : [];
  // `nothing` stands in for the question, so `oneBill` adds no yes or no, period or unit to its
  // sentence.
  return [oneBill(talk, first!, nothing), ...then];
}

/** The bills of the next month, or of the coming days that were asked for. */
function billsAhead(talk: Talk, question: Question): Tale {
  const { subject, ahead, words, rank, per } = question;
  const { cash, now, day, money, memory } = talk;
  const asked = billsOf(money, subject);
  if (asked.length === 1) return oneBill(talk, asked[0]!, question);
  // "How much are my loan payments?" when there are none
  if (asked.length === 0 && !isAnyBill(subject) && !subject!.account)
    return spending(talk, recently(talk, subject), subject);

  // What only looks like a bill counts while the user has called nothing one.
  const known = knownBills(money);
  const confirmed = known.filter(({ state }) => state === 'confirmed');
  // The first list that isn't empty wins: the bills asked for, then the confirmed ones, then
  // whatever is known. If all three are empty, `meant` is too, and the reply is that nothing is
  // due.
  const meant = [asked, confirmed, known].find(list => list.length > 0) ?? [];
  if (rank && meant.length > 0) return ranked(talk, meant, rank === 'least');
  // A month is what the list below covers by default, so only the other units need converting.
  if (per && per !== 'month') return inUnits(talk, meant, per);

  // An empty `from` sorts before every day, so without a period nothing is filtered out at the
  // start and the list runs for the next 31 days.
  const { name, from, to } = ahead ?? { name: 'in the next month', from: '', to: toDay(addDays(now, 31)) };
  const dues = dueUntil(to, meant).filter(due => due.day >= from);
  const [first] = dues;
  if (!first) {
    // Looks a full year ahead, leap day included, so that a yearly bill still turns up. It
    // searches all known bills, so the one named as next may not be one that was asked about.
    const [next] = dueUntil(toDay(addDays(now, 366)), known);
    const later = next ? ` ${next.bill.name} is next, ${when(next.day, talk)}.` : '';
    return `Nothing due ${name}. Enjoy the silence.${later}`;
  }
  if (/\bnext bill\b/.test(words) && !/\bwhen\b/.test(words)) {
    memory.it = plain(first.bill.name);
    // The remembered question gets this bill as its subject, so that a follow-up is about the same
    // one. Where no question is remembered, the assignment goes to an object that is thrown away.
    Object.assign(memory.question ?? {}, { subject: memory.it });
    // Without `ahead`, `oneBill` neither adds up several payments nor starts with yes or no.
    return oneBill(talk, first.bill, { ...question, ahead: undefined });
  }
  const total = /\bhow many\b/.test(words)
    ? `${plural(dues.length, 'payment')} ${name}, ${cash(sum(dues))} altogether.`
    : `${cash(sum(dues))} of bills ${name}.`;
  const lines = dues.slice(0, MOST).map(due => `${day(due.day)}: ${due.bill.name}, ${cash(due.cents)}`);
  // Of 11 payments, 8 get a line and the other 3 share one with their sum. The total above covers
  // all 11.
  const others = dues.slice(MOST);
  if (others.length > 0) lines.push(`And ${others.length} more, ${cash(sum(others))}`);
  return [
    dues.length > 1 ? `${total} ${first.bill.name} is first, ${when(first.day, talk)}.` : total,
    { text: lines.join('\n'), buttons: [goTo('All my bills', 'BudgetBillsOverviewScreen')] },
  ];
}

/** What bills have cost, or will. */
export function bills(talk: Talk, question: Question): Tale {
  const { past, ahead, subject } = question;
  // When both a past and a coming time are named, the coming one wins. Without a subject, the past
  // is asked for the whole category of bills.
  return past && !ahead
    ? spending(talk, past, subject ?? ofCategory(categories.bills))
    : billsAhead(talk, question);
}

/** "Do I get paid before the rent is due?", "does the gym come out before the phone?" */
function inOrder(talk: Talk, question: Question): Tale {
  const { subject, words } = question;
  const pay = /\bpa(?:id|y|yday)\b|\bwages\b|\bsalary\b/.test(words) ? nextPay(talk.money) : undefined;
  const asked = billsMeant(talk.money, subject);
  // For bills in general only the first one is compared, against payday if that was mentioned.
  // Named bills are all kept.
  const dues = [
    ...(isAnyBill(subject) ? asked.slice(0, 1) : asked),
    ...(pay ? [{ ...pay, name: 'payday' }] : []),
  ];
  // An order needs two things to compare. A single bill without payday gets its own answer, and
  // with no bill found the reply is about payday.
  if (dues.length < 2) return dues.length && !pay ? billsAhead(talk, question) : payday(talk);
  const sorted = dues.sort((a, b) => a.nextDay.localeCompare(b.nextDay));
  const [first, ...others] = sorted.map(({ name, nextDay }) => `${name} ${when(nextDay, talk)}`);
  // The list is sorted, so if its first and last day are equal, those in between are too.
  return sorted[0]!.nextDay === sorted.at(-1)!.nextDay
    ? `${capital(sorted.map(({ name }) => name).join(' and '))} come on the same day, ${when(sorted[0]!.nextDay, talk)}.`
    : `${capital(first)}, then ${others.join(', then ')}.`;
}

export const billTopics: Record<string, Topic> = {
  inOrder: {
    examples: `
      do i get paid before _bill is due / is _bill due before i get paid / what comes first payday or _bill
      will i be paid by the time _bill is due / does the _bill go out after payday / do i get paid before my next bill
      will _bill come out before the _bill / what comes out first _bill or _bill / is my _bill due before payday
    `,
    about: 'money',
    next: ['payday', 'bills'],
    answer: inOrder,
  },
  reminder: {
    examples: `
      remind me to pay _bill / remind me when _bill is due / set a reminder for my _bill
      can you warn me before _bill is due / give me a heads up before bills
    `,
    about: 'money',
    next: ['bills', 'left'],
    asked: [/\bremind(?:er)?s?\b.*\b_?bills?\b/],
    // The reply of `billsAhead` is nested as it comes, so the date is worded as it is for any
    // other question about coming bills.
    answer: (talk, question) => [
      'I don’t set alarms, so your calendar has to. The date I can give you:',
      billsAhead(talk, question),
    ],
  },
  bills: {
    called: 'my bills',
    about: 'things',
    next: ['left', 'payday', 'swipeBills'],
    examples: `
      _bill a week / _bill per year / how much do i pay a day for _bill / how much is _bill per day
      yearly cost of _bill / annual cost of my _bill / which bill costs me the most / cheapest bill
      which bill is the cheapest / whats left to pay / how often do i pay _bill / bills / my bills / upcoming bills
      have i got any bills going out _ahead / how much do i owe in bills / whats due / what do i still have to pay
      what do i need to pay _time / next bill / whens _bill due / when does the _bill take its money
      how much does the _bill cost / how much does my _bill cost me / how much do i pay for _bill / my _bill
      what am i subscribed to / am i still paying for the _bill / am i paying for _bill / recurring payments
      regular payments / monthly payments / whats my biggest bill / _bill / _bill due / what comes out _time
      is _bill due soon / upcoming payments / scheduled payments / future payments / fixed costs
      what does my _bill cost a month / how high is my _bill / how much do i pay for my _bill
      how much do i pay for _bill each month / when do i pay the _bill / when does the _bill charge me
      when will the _bill come / what are my monthly bills / add up my bills / how much are all my bills together
      sum of my bills / how many bills do i have / what _bill am i wasting money on / what memberships do i have
      what has to be paid _ahead / what needs paying _ahead / what must i pay _ahead / what will be taken _ahead
      are there bills coming / do i have to pay anything soon / anything due / anything due _past
      are there _thing _time / bills _ahead / bills _time / tell me about my memberships / talk me through my bills
      how much will my bills be / how much will _bill be / what does _bill cost / hows my bill situation / next _bill
      is there anything i have to pay _time / do i have a payment _ahead / what gets taken from my account _ahead
      which payments are still to come / how long until my _bill is due / how many days until _bill
      whats the next thing that gets debited / whats about to leave my account / when does my _thing _bill renew
      whens the _bill coming out / what bills can i expect _ahead / what will i be charged _ahead
      how much is my _bill usually / how much is my _bill normally / upcoming charges / what bills are left
      how much money is going out _ahead / how much is leaving my account _ahead
      how much money will leave my account _ahead / how much will go out _time / whats my most expensive _bill
      my most expensive bill / any big payments coming up _ahead / total of everything due _time / whats coming up
      is there a bill _past / do i have any _bill i forgot about / how much goes out automatically every month
      list all my bills with dates / most expensive _bill / whens _bill
    `,
    answer: bills,
  },
};
