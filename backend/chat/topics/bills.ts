/*
 * Answers questions about regular payments: what is due, what has gone out, what it costs, and
 * where to confirm or change it. Many of them end in the look ahead, which narrows the known bills
 * to those that were meant and then picks one form of answer, from a single bill to a dated list.
 * Bills and dues carry positive amounts, while payments already made are negative and get turned
 * round for display. The first due in a list is taken as the next one, so dues must come in order
 * of date. Some answers note their bill in the talk's memory, for what is asked next.
 */
import { addDays, addYears, format, parseISO, startOfMonth, subYears } from 'date-fns';
import { groupBy, sum } from '../../money/amounts';
import { categories } from '../../money/categories';
import { dueUntil } from '../../money/dues';
import type { Regular } from '../../money/records';
import { type Schedule, toDay } from '../../money/schedule';
import { billsOf, costOf, isAnyBill, knownBills, when } from '../outlook';
import type { Period } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { plain } from '../reading/words';
import { ask, goTo, plural, type Reply, say, type Talk } from '../replies';
import { noAccounts } from './balance';
import { cancelBill } from './plan';
import { recently, spending } from './spending';
import type { Topic } from './topic';

/** "Rent?" asks when it is due, "coffee?" what it has cost. */
export function isBill(talk: Talk, subject: Subject): boolean {
  // Only a subject whose transactions all belong to its bills counts as one. If a gym has three
  // monthly fees and one drink from its bar on record, the drink's key is not among the bills' and
  // the answer is no.
  const keys = billsOf(talk.money, subject).map(({ key }) => key);
  // The test for length is needed because every() is true for an empty list, which would turn a
  // subject without bills or transactions into a bill.
  return (
    keys.length > 0 &&
    talk.money.transactions.filter(subject.includes).every(({ recurring = '' }) => keys.includes(recurring))
  );
}

/** Where bills are confirmed, as long as some wait for it, or else where they are added and changed. */
function keepBills(talk: Talk, { subject, words }: Question): Reply {
  // Counts the candidates among all bills, not just among those asked about.
  const waiting = talk.money.bills.filter(({ state }) => state === 'candidate').length;
  const asked = billsOf(talk.money, subject);
  // Word beginnings are enough here, so "changed", "editing" and "moving" match too. Coming first,
  // this gives help with changing even for a bill that is confirmed already.
  if (/\b(?:chang|wrong|edit|mov)/.test(words)) {
    return {
      text: 'Tap the bill there, and tell me its new amount or day. A price that changes by itself I notice with the next payment.',
      buttons: [goTo('My bills', 'BudgetBillsOverviewScreen')],
      quick_replies: [ask('Upcoming bills', 'bills')],
    };
  }
  // Without the test for length, a question that matches no bill would pass as confirmed, with no
  // name to show.
  if (asked.length > 0 && asked.every(({ state }) => state === 'confirmed')) {
    return {
      text: `${asked.map(({ name }) => name).join(' and ')}: confirmed, and on my list. Nothing to do.`,
      buttons: [goTo('My bills', 'BudgetBillsOverviewScreen')],
    };
  }
  // Candidates have a screen of their own, so the button depends on whether any are left to decide
  // on.
  return waiting > 0
    ? {
        text: `${waiting === 1 ? 'One payment looks like a bill' : `${waiting} payments look like bills`} to me. Your call.`,
        buttons: [goTo('Check my bills', 'BillCandidatesScreen')],
      }
    : {
        text: 'The bills I know are all confirmed. Add one there, or tap one to change it.',
        buttons: [goTo('My bills', 'BudgetBillsOverviewScreen')],
      };
}

/** Lines that still read well in one bubble. */
const MOST = 8;

/** The bills of the next month, or of the coming days that were asked for. */
export function billsAhead(talk: Talk, subject?: Subject, ahead?: Period, words = ''): Reply[] {
  // The order of the branches matters: a single bill that was asked for is dealt with first, then
  // a subject without bills, and only then the questions about several bills at once.
  const { cash, now, day, money } = talk;
  const known = knownBills(money);
  if (money.accounts.length === 0) return noAccounts(talk);
  const asked = billsOf(money, subject);
  // Both ends of the period count. Without a period the list stays empty, so the branch below can
  // rely on having one.
  const coming = ahead ? dueUntil(ahead.to, asked).filter(due => due.day >= ahead.from) : [];
  // Several payments of one bill within the period are added up: four weekly ones of 2_000 come to
  // 8_000. With one payment or none, the usual answer about that bill will do.
  if (asked.length === 1 && coming.length > 1 && /\bhow much\b/.test(words)) {
    const text = `${cash(sum(coming))} for ${asked[0]!.name} ${ahead!.name}, in ${coming.length} payments. The next one is due ${when(coming[0]!.day, talk)}.`;
    return [{ text, quick_replies: [ask('All bills', 'bills')] }];
  }
  if (asked.length === 1) return oneBill(talk, asked[0]!, words, ahead);
  // "How much are my loan payments?" when there are none
  if (asked.length === 0 && !isAnyBill(subject) && !subject!.account)
    return spending(talk, recently(talk, subject), subject);

  // The name is worded to end a sentence, as in "Nothing due in the next month". Without a period
  // the list reaches 31 days ahead.
  const { name, from, to } = ahead ?? { name: 'in the next month', from: '', to: toDay(addDays(now, 31)) };
  // What only looks like a bill counts while the user has called nothing one.
  const confirmed = known.filter(({ state }) => state === 'confirmed');
  // The first list with anything in it wins: the bills asked for, then the confirmed ones, then
  // all known ones. With one confirmed bill and two candidates, the answer is about the confirmed
  // one alone.
  const meant = [asked, confirmed, known].find(list => list.length > 0) ?? [];
  const isLeast = /\b(?:cheapest|smallest|lowest|least)\b/.test(words);
  if (isLeast || /\b(?:biggest|highest|largest|most|dearest|priciest)\b/.test(words)) {
    // Sorts a copy, since sort() works in place and would disturb a list that may be used
    // elsewhere. Bills are ranked by a single payment, so 12_000 once a year comes before 5_000 a
    // month.
    const [first, second] = [...meant].sort((a, b) => (isLeast ? a.cents - b.cents : b.cents - a.cents));
    // The winner is remembered, not the runner-up that is mentioned after it.
    talk.memory.it = plain(first!.name);
    const then = second ? [{ text: `Then comes ${second.name}, with ${cash(second.cents)}.` }] : [];
    // The runner-up is put in front and the whole turned round, so the winner is told first. Empty
    // words keep the answer free of a cost per day or week.
    return [...then, ...oneBill(talk, first!, '')].reverse();
  }
  // Only year and week have totals of their own. Questions by the day or month go on to the list
  // of dues.
  if (unitIn(words) === 'year') return yearly(talk, meant);
  if (unitIn(words) === 'week') {
    // Each bill is converted to its weekly cost before adding, because bills with different
    // rhythms can't be summed as they are.
    const weekly = meant.reduce((total, bill) => total + costOf(bill, 'week'), 0);
    return [
      {
        text: `Your bills come to about ${cash(weekly)} a week.`,
        quick_replies: [ask('Upcoming bills', 'bills')],
      },
    ];
  }
  // Looked up anew, because the bills meant may be more than those asked for, and the earlier list
  // is empty without a period.
  const dues = dueUntil(to, meant).filter(due => due.day >= from);
  const [first] = dues;
  const quick_replies = [
    ask('What’s left after that?', 'left until payday'),
    ask('When’s payday?', 'when is payday'),
    say('Swipe my bills', 'PLAY_BILLS'),
  ];
  // With nothing due, the next payment is looked for among all known bills, even if only some were
  // asked about. The search goes 366 days ahead, enough to find a bill that comes once a year. If
  // that finds nothing either, the sentence is left out.
  if (!first) {
    const [next] = dueUntil(toDay(addDays(now, 366)), known);
    const later = next ? ` ${next.bill.name} is next, ${when(next.day, talk)}.` : '';
    return [{ text: `Nothing due ${name}. Enjoy the silence.${later}`, quick_replies }];
  }
  // "What's my next bill" wants that one bill, while "when is my next bill" gets the list with its
  // dates.
  if (/\bnext bill\b/.test(words) && !/\bwhen\b/.test(words)) {
    talk.memory.it = plain(first.bill.name);
    // The remembered question gets this bill as its subject too. When no question is remembered,
    // the assignment goes to a throwaway object and does nothing.
    Object.assign(talk.memory.question ?? {}, { subject: talk.memory.it });
    return oneBill(talk, first.bill, words);
  }
  // Whoever asks how many gets the number of payments first, not of bills: a weekly bill counts
  // once for each time it is due.
  const total = /\bhow many\b/.test(words)
    ? `${plural(dues.length, 'payment')} ${name}, ${cash(sum(dues))} altogether.`
    : `${cash(sum(dues))} of bills ${name}.`;
  const lines = dues.slice(0, MOST).map(due => `${day(due.day)}: ${due.bill.name}, ${cash(due.cents)}`);
  // What doesn't fit is summed up in one more line: of 11 dues, 8 are listed and the last line
  // gives the number and total of the other 3.
  const others = dues.slice(MOST);
  if (others.length > 0) lines.push(`And ${others.length} more, ${cash(sum(others))}`);
  // A single due is in the list below anyway, so naming it as the first would add nothing.
  return [
    { text: dues.length > 1 ? `${total} ${first.bill.name} is first, ${when(first.day, talk)}.` : total },
    { text: lines.join('\n'), buttons: [goTo('All my bills', 'BudgetBillsOverviewScreen')], quick_replies },
  ];
}

/** What they come to in the next twelve months, as far as anybody knows. */
function yearly({ money, cash }: Talk, bills: Regular[]): Reply[] {
  // Counts the payments that really fall due from now to the same day next year, instead of
  // multiplying a monthly price.
  const dues = dueUntil(toDay(addYears(parseISO(money.today), 1)), bills);
  // A bill occurs once for every payment, so its dues are gathered by id and the dearest over the
  // year comes first. A weekly 1_000, some 52_000 in all, is listed before a yearly 30_000.
  const lines = groupBy(dues, ({ bill }) => bill.id)
    .sort((a, b) => sum(b) - sum(a))
    .map(group => `${group[0]!.bill.name}: ${cash(sum(group))}`);
  return [
    { text: `About ${cash(sum(dues))} a year, as things stand.` },
    {
      text: lines.join('\n'),
      quick_replies: [ask('Upcoming bills', 'bills'), say('Swipe my bills', 'PLAY_BILLS')],
    },
  ];
}

/**
 * Finds the unit that a cost was asked in. "Per week" fills the first group and "weekly" the
 * second, and "annually" is turned into year. The result is undefined when no unit was mentioned.
 */
const unitIn = (words: string) => {
  const [, unit, short] =
    /\b(?:an?|per|each|every) (day|week|month|year)\b|\b(week|month|year|annual)ly\b/.exec(words) ?? [];
  return (unit ?? short?.replace('annual', 'year')) as 'day' | 'week' | 'month' | 'year' | undefined;
};

/** "Is my phone bill due this week?" wants a yes or a no first. */
const answerTo = (words: string, { nextDay }: Regular, ahead?: Period) => {
  // Only a question that starts with a verb like "is" or "does" and names a period can be answered
  // with yes or no. "When is my rent due" gets no such word in front.
  if (!ahead || !/^(?:is|are|does|do|will) /.test(words)) return '';
  // A period whose name starts with "after" is open at its end, so only its first day is compared.
  const isIn = nextDay >= ahead.from && (nextDay <= ahead.to || ahead.name.startsWith('after'));
  return isIn ? 'Yes: ' : 'No: ';
};

/** What comes monthly needs no word about it. */
const rhythms: Partial<Record<Schedule, string>> = {
  weekly: ' every week, next',
  fortnightly: ' every two weeks, next',
  four_weekly: ' every four weeks, next',
  semi_monthly: ' twice a month, next',
  quarterly: ' every three months, next',
  yearly: ' once a year, next',
};

/**
 * Tells what one bill takes and when, followed by a remark on the past year. If a unit was asked
 * for, the converted cost takes the place of the yes or no and of that remark.
 */
function oneBill(talk: Talk, bill: Regular, words: string, ahead?: Period): Reply[] {
  const { cash, now, pick } = talk;
  const { name, cents, nextDay, payments } = bill;
  const unit = unitIn(words);
  // Stays undefined without a unit. Where the cost per unit is the same as the payment itself, the
  // conversion is dropped below, as it would only repeat the amount.
  const spread = unit && costOf(bill, unit);
  // Payments are negative, hence the minus. The comparison is strict, so one made exactly a year
  // ago is left out and a yearly bill paid again today isn't counted double.
  const yearly = -sum(payments.filter(({ day }) => day > toDay(subYears(now, 1))));
  // The phrase for the rhythm brings its own leading space and ends in "next", so that the date
  // can follow directly: "every week, next" and then the day. A schedule without a phrase adds
  // nothing.
  const next = `${name} takes ${cash(cents)}${rhythms[bill.schedule] ?? ''} ${when(nextDay, talk)}.`;
  return [
    {
      text:
        spread && spread !== cents
          ? `About ${cash(spread)} a ${unit}. ${next}`
          : `${answerTo(words, bill, ahead)}${next} ${pick([
              `You’ve paid them ${cash(yearly)} in a year, so they’d better be nice to you.`,
              `That’s ${cash(yearly)} over the last year, in case you like big numbers.`,
            ])}`,
      quick_replies: [ask('All bills', 'bills'), ask('What’s left?', 'left until payday')],
    },
  ];
}

/** "Did I forget the rent?" wants a no when it has been paid. */
const fearful = /\b(?:behind|bounced?|fail(?:ed)?|forg[eo]t(?:ten)?|late|miss(?:ed)?|rejected|unpaid)\b/;

/** "Has my rent gone out?": in this month, unless another time was asked about. */
function paid(talk: Talk, { subject, past: period, words }: Question): Reply[] {
  const { money, now, cash, day } = talk;
  // A question about bills in general covers all known ones, candidates included.
  const asked = isAnyBill(subject) ? knownBills(money) : billsOf(money, subject);
  // With no matching bill there is nothing to look up, and the look ahead has the answers for
  // that, such as what was spent on the subject.
  if (asked.length === 0) return billsAhead(talk, subject);
  // Unless a period was named, only payments from the first of this month up to today count as
  // paid.
  const { from, to, name } = period ?? {
    from: toDay(startOfMonth(now)),
    to: money.today,
    name: 'this month',
  };
  const quick_replies = [ask('Upcoming bills', 'bills'), ask('What’s left?', 'left until payday')];
  // Payments are listed from the latest back, so this finds the latest one within the period, or
  // undefined if there is none.
  const paymentOf = ({ payments }: Regular) => payments.find(each => each.day >= from && each.day <= to);

  const [only] = asked;
  if (asked.length === 1 && only) {
    const payment = paymentOf(only);
    const [latest] = only.payments;
    const next = `It’s next due ${when(only.nextDay, talk)}.`;
    const text = payment
      ? `${fearful.test(words) ? 'No worries:' : 'Yes!'} ${cash(-payment.cents)} went to ${only.name} on ${day(payment.day)}. ${next}`
      : `Not ${name}: nothing has gone to ${only.name}. ${next}${latest ? ` The last one went out on ${day(latest.day)}.` : ''}`;
    return [{ text, quick_replies }];
  }
  // Keeps the bills with a payment in the period. The lines below rely on it when they take that
  // payment for granted.
  const done = asked.filter(paymentOf);
  const lines = done.map(
    bill => `${bill.name}: ${cash(-paymentOf(bill)!.cents)} on ${day(paymentOf(bill)!.day)}`,
  );
  const waiting = dueUntil(toDay(addDays(startOfMonth(addDays(parseISO(money.today), 31)), -1)), asked);
  // Left out when a period was named, because a question about last month isn't answered by what
  // is still to come now.
  const rest =
    waiting.length > 0 && !period
      ? `Still to come in ${format(now, 'MMMM')}: ${waiting.map(({ bill }) => bill.name).join(', ')}.`
      : '';
  const text =
    done.length > 0
      ? `${done.length} of ${asked.length} bills went out ${name}.`
      : `No bills went out ${name}.`;
  // Parts that are empty are dropped, so no blank line remains. If nothing was paid and nothing is
  // to come, the fixed sentence keeps the bubble from being empty.
  return [
    { text },
    { text: [...lines, rest].filter(Boolean).join('\n') || 'Nothing missed, either.', quick_replies },
  ];
}

/**
 * Each entry joins the phrasings of a question with the function that answers it. "Paid" looks
 * back at what went out and "bills" ahead at what is due, though the latter also takes questions
 * about a past period.
 */
export const bills: Record<string, Topic> = {
  paid: {
    about: 'things',
    examples: `
      did everything get paid _past / did all my bills get paid / has my _bill been paid / has _bill gone out yet
      has my _bill taken their money / did i pay my _bill _time / did i pay the _bill _past / did _bill go out
      did _bill come out / did the _bill charge me / did my _bill payment go through / did _bill charge me _time
      was _bill taken out / is _bill paid yet / is my _bill paid _time / are all my bills paid / are my bills paid _time
      am i up to date with my _bill / am i up to date on my bills / am i behind on _bill / _bill paid
      when did i last pay _bill / when was _bill last paid / when did i pay the _bill / did they take the _bill money
      did the _bill take its payment / did i miss any bills / has the _bill company taken the money
      has everything been paid / has my _bill renewed / have they charged me for the _bill / have i forgotten a bill
      did i forget the _bill / did i forget to pay the _bill / have i missed a payment for my _bill
      have i sent the _bill / is the _bill paid for / is everything paid / is my _bill sorted / are we good on _bill
      am i good on _bill / am i paid up / last time i paid _bill / is my _bill taken care of / is my _bill done
      is _bill covered _time / did my _bill clear / was my _bill covered _past / have i settled my _bill
      have i sorted my _bill / did i send the _bill / did i get the _bill out in time / did i pay _bill late
      was i late with _bill / any unpaid bills / do i have unpaid bills / any bills i missed / any missed payments
      i cant remember if i paid the _bill / i dont know if i paid my _bill / did the landlord get his money
      did my _bill payment go through _past / have i coughed up the _bill yet
    `,
    answer: paid,
  },
  cancelBill: {
    examples: `
      cancel my _bill / how do i cancel my _bill / how do i cancel _bill / can you cancel my _bill / cancel a bill
      i want to cancel my _bill / stop paying for the _bill / stop my direct debit / can you stop a payment
      end my _bill / get me out of this _bill / i dont want this _bill anymore / i dont use the _bill anymore
      i want out of my _bill / i want to end my _bill contract / i want to get rid of a _bill
      i want to switch my _bill provider / can i cancel _bill / can you end my _bill / how do i stop a direct debit
      how do i stop a payment / how do i stop the _bill payments / how do i get rid of _bill
      how do i get out of my contract / how can i stop my _bill from renewing / help me cancel a _bill
      unsubscribe from _bill / stop the _bill / drop my _bill / kill my _bill / i dont want to pay for _bill anymore
      cancel _thing / cancel my _thing / how do i cancel _thing
    `,
    answer: cancelBill,
  },
  reminder: {
    examples: `
      remind me to pay _bill / remind me when _bill is due / set a reminder for my _bill / can you warn me before _bill is due / give me a heads up before bills
    `,
    about: 'money',
    asked: [/\bremind(?:er)?s?\b.*(?:\bbills?\b|_bill)/],
    // Says first that no reminder will come, then gives the dates. Neither period nor words are
    // passed on, so several bills are shown for the next month.
    answer: (talk, { subject }) => [
      { text: 'I don’t set alarms, so your calendar has to. The date I can give you:' },
      ...billsAhead(talk, subject),
    ],
  },
  keepBills: {
    about: 'money',
    examples: `
      my landlord changed / i have a new landlord / i switched my _bill provider
      confirm a bill / confirm my bills / confirm my _bill / confirm the _bill / is my _bill confirmed
      have i confirmed my bills / i need to confirm my bills / how do i confirm a bill / verify my bills
      check my bills are right / review my bills / track my bills / set up my bills / add a bill
      add a new bill / add my _bill as a bill / how do i add a bill / a bill is missing / my bills are wrong
      you missed a bill / thats not a bill / edit a bill / delete a bill / the date of my _bill is wrong
    `,
    asked: [
      /\bconfirm(?:ed|ing)? .*(?:\bbills?\b|_bill)/,
      /\badd (?:a|another|my|new|one more)(?: new)? bills?\b/,
      /^(?!(?:did|has|have) ).*_bill (?:has |is |was |just )?chang(?:ed|ing)\b/,
    ],
    answer: keepBills,
  },
  bills: {
    called: 'my bills',
    about: 'things',
    asked: [/\b(?:coming up|upcoming)\b/, /\b(?:all|everything|anything|total|what)\b.*\bdue\b(?: _\w+)?$/],
    examples: `
      _bill a week / _bill each month / _bill per year
      how much do i pay a day for _bill / how much is _bill per day
      yearly cost of _bill / monthly cost of _bill / annual cost of my _bill
      which bill costs me the most / which bill is the highest / cheapest bill / which bill is the cheapest
      my smallest bill / whats left to pay / whats coming up _time / my bills _past / how often do i pay _bill
      does _bill take money every month / is _bill every month / bills / my bills / upcoming bills
      any bills going out _ahead / have i got any bills going out _ahead / any bills _ahead / how much are my bills
      how much are my bills _time / how much do i pay in bills / how much do i owe in bills / whats due
      whats due _time / whats due next / what do i have to pay / what do i have to pay _time
      what do i still have to pay / what do i need to pay _time / whats coming out of my account
      whats going to come out _ahead / next bill / whens my next bill / whens _bill due / when do i pay _bill
      when does the _bill come out / when does the _bill take its money / how much is _bill
      how much does the _bill cost / how much does my _bill cost me / how much do i pay for _bill / my _bill
      what _bill do i have / list my _bill / how much are my _bill / what am i subscribed to
      am i still paying for the _bill / am i paying for _bill / recurring payments / what recurring payments do i have
      regular payments / monthly payments / whats my biggest bill / _bill / _bill due / what comes out _time
      is _bill due soon / do i owe _bill / remind me what bills i have / show me my bills / upcoming payments
      scheduled payments / future payments / fixed costs / whats my _bill / what does my _bill cost a month
      how high is my _bill / how much do i pay for my _bill / how much do i pay for _bill each month
      when do i pay my _bill / when do i pay the _bill / when does the _bill charge me / when will the _bill come
      what day does my _bill go out / what are my monthly bills / what do my bills add up to
      how much are all my bills together / total of my bills / sum of my bills / how many bills do i have
      how many _bill do i have / what _bill am i wasting money on / what memberships do i have
      what still needs to be paid _time / whats still due / what else do i have to pay / what has to be paid _ahead
      what needs paying _ahead / what must i pay _ahead / what will be taken _ahead / is my _bill due
      is there a payment due / are there bills coming / do i have to pay anything soon / anything due
      anything due _past / bills _ahead / bills _time / bills due _time / tell me about my _bill
      tell me about my memberships / talk me through my bills / how much will my bills be / how much will bills be _time
      how much will _bill be / what will my bills come to _ahead / what does _bill cost / hows my bill situation
      next _bill payment / next _bill / is there anything i have to pay _time / do i have a payment _ahead
      what gets taken from my account _ahead / which payments are still to come / what payments will go out _time
      how long until my _bill is due / how many days until _bill / whats the next thing that gets debited
      whats about to leave my account / anything due _ahead / how much is the _bill each month
      how much is _bill per month / when does my _thing _bill renew / whats going out _time / whens the _bill coming out
      list all my regular payments / what bills should i expect _ahead / what payments should i expect _time
      what bills can i expect _ahead / which bills will be charged _ahead / what will i be charged _ahead
      how much is my _bill usually / how much is my _bill normally / which _bill renews next / upcoming charges
      what bills are left / how many bills do i have left _time / what bills are still to come
      how much money is going out _ahead / how much is leaving my account _ahead
      how much money will leave my account _ahead / how much will go out _time / whats my most expensive _bill
      whats my highest bill / my most expensive bill
    `,
    answer: (talk, { subject, past, ahead, words }) => {
      // Looked up before the branches, so the category for bills has to be among the user's
      // categories even when the answer is about coming days.
      const every = talk.money.categories.find(({ id }) => id === categories.bills.id)!;
      // Stands in as the subject when a past period was named without any bill, as in "my bills
      // last month". Its test and its filter have to mean the same category.
      const category: Subject = {
        name: every.name.toLowerCase(),
        includes: each => each.category.id === every.id,
        filter: { categoryId: every.id },
      };
      // Past bills are answered as spending, from what was really paid. If the question holds both
      // a past and a coming period, the coming one decides.
      return past && !ahead
        ? spending(talk, past, subject ?? category)
        : billsAhead(talk, subject, ahead, words);
    },
  },
};
