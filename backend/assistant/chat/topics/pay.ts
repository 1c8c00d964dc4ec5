/*
 * Answers questions about money that came in: what arrived in a time, from whom, how much it
 * usually is, and when the next pay lands. The income answer sorts a question by its words and
 * hands it to one of the helpers, while the payday answer is also what others fall back on when
 * there is too little to count or compare. A payer is handed along as a subject whose includes
 * picks out its payments; without one, the sums aren't narrowed to anybody. Incoming cents are
 * positive, and an income's payments are read newest first.
 */
import { sum } from '../../../money/ledger/amounts';
import { dueUntil } from '../../../money/ledger/dues';
import type { Regular } from '../../../money/ledger/records';
import { always, lastMonths, received, unknownDays } from '../figures/moved';
import { daysUntil, nextPay, when } from '../figures/outlook';
import { pair } from '../reading/pairs';
import { before, lengthOf, type Period, whole } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { capital } from '../reading/words';
import { goTo, plural, type Tale, type Talk } from '../replies';
import { earlyPay } from './directDeposits';
import type { Topic } from './topic';

/** What came in, and in another time, if it's to be held against that. */
function earned(talk: Talk, period: Period, payer?: Subject, other?: Period): string {
  const { cash } = talk;
  const list = received(talk, period, payer);
  const from = payer ? ` from ${payer.name}` : '';
  // Either a remark with a leading space, which is added to the answer, or a full sentence, which
  // stands in for “Nothing came in” when the list is empty.
  const unknown = unknownDays(talk, period) ?? '';
  const text =
    list.length > 0
      ? `${cash(sum(list))} came in${from} ${period.name}, in ${plural(list.length, 'payment')}. Lovely stuff.${unknown}`
      : unknown && !unknown.startsWith(' ')
        ? unknown
        : `Nothing came in${from} ${period.name}.${unknown}`;
  if (!other) return text;
  // A gap in the other time takes the place of its sum, so the two times aren't compared as if
  // both were known. The leading space again tells a remark from a full sentence.
  const gap = unknownDays(talk, other);
  if (gap) return gap.startsWith(' ') ? text + gap : `${text} As for ${other.name}: ${gap}`;
  return `${text} ${capital(other.name)} it was ${cash(sum(received(talk, other, payer)))}.`;
}

/** "Who pays me more, the clinic or the café?" */
function payers(talk: Talk, period: Period, parts: Subject[]): string {
  // Payers with nothing in this time are dropped, and the rest run from the highest sum to the
  // lowest, so the first line answers who pays more. If none is left, the answer is “Nobody”.
  const sums = parts
    .map(payer => ({ name: payer.name, cents: sum(received(talk, period, payer)) }))
    .filter(({ cents }) => cents > 0)
    .sort((a, b) => b.cents - a.cents);
  if (sums.length === 0) return `Nobody ${period.name}.`;
  return `${capital(period.name)}:\n${sums.map(({ name, cents }) => `${name}: ${talk.cash(cents)}`).join('\n')}`;
}

const payerOf = ({ name, payments }: Regular): Subject => ({
  name,
  // Compares by identity, not by fields: it holds just for the very objects in the income's list,
  // so a copied transaction would not match.
  includes: each => payments.includes(each),
});

/** The next pay, and the last one: it may be what the question is about. */
export function payday(talk: Talk, payer?: Subject): Tale {
  const { money, cash, now, day } = talk;
  // A subject that isn't a payer matches no income. Then, or when a payer has no regular income,
  // the general next pay is told instead.
  const isTheirs = ({ payments }: Regular) => !!payer?.isPayer && payments.some(payer.includes);
  const next = money.incomes.find(isTheirs) ?? nextPay(money);
  if (!next)
    return 'I can’t see any regular pay yet. Once it has landed a few times, I’ll count the days with you.';
  const days = daysUntil(next.nextDay, now);
  const [latest] = next.payments;
  const before = latest ? ` The last one came on ${day(latest.day)}: ${cash(latest.cents)}.` : '';
  const countdown = days === 0 ? 'Enjoy!' : days === 1 ? 'One more sleep!' : `${days} more sleeps.`;
  // When they can't get paid early, the spread adds nothing, so the reply has no buttons field at
  // all.
  return {
    text: `About ${cash(next.cents)} from ${next.name}, ${when(next.nextDay, talk)}. ${countdown}${before}`,
    ...(money.canGetPaidEarly && { buttons: earlyPay(talk) }),
  };
}

/** "How many paychecks until Christmas?" */
function paydaysUntil(talk: Talk, { from, to, name }: Period): Tale {
  const pay = nextPay(talk.money);
  // Counts the dates of one income, the next to pay. Dates before the period's start are dropped:
  // with pay due on the 5th and the 19th, asking from the 10th to the 25th makes one. With no date
  // left, the payday answer takes over.
  const dues = pay ? dueUntil(to, [pay]).filter(({ day }) => day >= from) : [];
  return dues[0]
    ? `${dues.length} ${name}: about ${talk.cash(sum(dues))}, and the next one comes ${when(dues[0].day, talk)}.`
    : payday(talk);
}

/** A week's, a month's or a year's income. */
function usuallyEarned(talk: Talk, { per = 'month' }: Question, payer?: Subject): string {
  const months = lastMonths(talk.now);
  const length = lengthOf(months);
  // How many of the asked units fit in the three months, as a divisor. $6,000 in 91 days is $2,000
  // a month (by 3), $24,000 a year (by a quarter) and $461.54 a week (by 13).
  const count = { day: length, week: length / 7, month: 3, year: 1 / 4 }[per];
  const usual = Math.round(sum(received(talk, months, payer)) / count);
  const source = payer ? ` from ${payer.name}` : '';
  return `About ${talk.cash(usual)} a ${per}${source}, going by the last three months.`;
}

/**
 * The checks run from the particular to the broad, and the first that fits answers, so their order
 * matters. The lists of payers, for one, have to come before the check for a past time, or “who
 * paid me last month” would get one sum instead of a line for each payer.
 */
function income(talk: Talk, question: Question): Tale {
  const { past, ahead, subject, words, per } = question;
  const { money, now } = talk;
  // "How much did the gym pay me?"
  if (subject && !subject.isPayer && !subject.account) return earned(talk, past ?? always(talk), subject);
  // An account as the subject is no payer, so from here on it doesn't narrow the income.
  const payer = subject?.isPayer ? subject : undefined;
  // "How much do I get paid on Friday?"
  if (/^on /.test(ahead?.name ?? '') && /\b(?:am|do|will) i\b/.test(words)) return payday(talk, payer);
  // The list is made of regular incomes, so somebody who sent money once isn't in it.
  if (/\b(?:who|which)\b.*\b(?:paid|pays?)\b/.test(words))
    return payers(talk, past ?? always(talk), money.incomes.map(payerOf));
  // “The clinic or the café” arrives as one payer with parts, which are listed side by side.
  if (payer?.parts && /\b(?:or|versus|than)\b/.test(words))
    return payers(talk, past ?? always(talk), payer.parts);
  // An average isn't read off one time, so a question for one goes on to the three months below.
  if (past && !/\baverage\b/.test(words)) {
    const isCompared = /\b(?:more|less|higher|lower|better|versus|vs?|against|compared)\b/.test(words);
    const [period, other] = isCompared ? pair(question, now) : [past, undefined];
    return earned(talk, period, payer, other);
  }
  // A unit such as “a week” is enough to ask for the usual income, even without a word like
  // “average”.
  if (per || /\b(?:average|usual(?:ly)?|normally|typical(?:ly)?)\b/.test(words))
    return usuallyEarned(talk, question, payer);
  if (/\b(?:up|down|more|less)\b/.test(words)) {
    // “Is my pay going up?” names no time, so last month is held against the one before it. The
    // running month is left out, as it may still lack a payment.
    const latest = whole('month', -1, now, 'last month');
    return earned(talk, latest, payer, before(latest));
  }
  // “How much does the clinic pay me” gets all that has come from it. An opening “did”, or a
  // “last”, asks about a single payment, so the payday answer tells the next and the latest one.
  return payer && !/\blast\b|^did\b/.test(words) ? earned(talk, always(talk), payer) : payday(talk, payer);
}

/** "Was my last pay less than usual?" */
function payCompared(talk: Talk): Tale {
  const { cash, day } = talk;
  const [latest, before] = nextPay(talk.money)?.payments ?? [];
  // Two payments are needed to compare. With one or none, the payday answer tells what there is.
  if (!latest || !before) return payday(talk);
  const change = latest.cents - before.cents;
  // $1,850 after $1,900 is a change of -$50, which reads “$50 less than”: the word carries the
  // sign, so the sum goes without it.
  const verdict =
    change === 0 ? 'the same as' : `${cash(Math.abs(change))} ${change < 0 ? 'less' : 'more'} than`;
  return `${cash(latest.cents)} came on ${day(latest.day)}: ${verdict} the ${cash(before.cents)} on ${day(before.day)}.`;
}

export const pay: Record<string, Topic> = {
  payCompared: {
    examples: `
      was my last pay less than usual / did i get paid the right amount / is my pay the same as last time
      why was my pay less / did i get less pay than last time / did they pay me too little / was i paid enough
      was my last pay less than normal / is my pay always the same / my wages was short
      was my last pay smaller than usual
    `,
    about: 'money',
    next: ['payday', 'bills'],
    answer: payCompared,
  },
  changePay: {
    asked: [
      /\b(?:payday|pay date|wages|income|job|employer|work)\b (?:has |is |was |got |have )?(?:chang\w*|mov\w*|wrong|different|incorrect)\b/,
      /\bmy (?:next )?pay ?day (?:is|comes|will be|was|has been)\b.*\b(?:earlier|later|sooner)\b/,
    ],
    examples: `
      my boss changed the day / my boss changed payday / my boss pays me on another day / where do i enter my new pay
      where do i put in my pay / my new pay is _number / wrong payday its _time / new employer what do i do
      they changed the day i get paid / my salary is paid _time now / my employer pays me later now
      i have two jobs how do i add the second / my pay went up what do i have to change / i get paid on the _number now
      they pay me _time now / my boss pays me _time from now on / i have a new job / i started a new job
      i changed jobs / i have a new employer / i got a pay rise / i got a raise / i get paid on another day now
      i get paid weekly now / my payday is the _number now / you have my payday wrong / my wages are wrong
    `,
    next: ['payday'],
    // Changes nothing by itself: it explains, and its button leads to the settings if there is a
    // main income, or to the set-up if there is none yet.
    answer: ({ money }) => ({
      text: 'I notice new pay by myself, once it has landed a few times. If you know better, tell me there:',
      buttons: [
        money.mainIncome
          ? goTo('My pay', 'BudgetSettingsDrawer')
          : goTo('Set up my pay', 'IncomeIntroScreenNew'),
      ],
    }),
  },
  payday: {
    heeds: ['pairs'],
    called: 'my next paycheck',
    about: 'times',
    next: ['left', 'income'],
    examples: `
      i got paid / did the money from my job arrive / is the money from work there / did my pay come early
      was my pay late / what did i get paid last time / how much was i paid the last time / whens payday / payday
      when am i getting paid / whens my paycheck coming / how long _ahead / days _ahead / is it payday _past
      next payday / next paycheck / did i get paid _past / have i been paid / has my money come in yet
      has my paycheck arrived
      did my paycheck clear / was i paid _past / am i getting paid _time / do i get paid _ahead / what day do i get paid
      what date is payday / which day is payday / wheres my paycheck / wheres my pay / my pay hasnt come in
      i havent been paid yet / why havent i been paid / my salary is late / when did i last get paid / am i paid yet
      how much will i get paid / how much will my next paycheck be / when does my check hit
      when will the money be in my account / when does my next pay land / when do i get money / did my money come in
      did the money from work arrive / has my employer paid / has the money landed / is my money in / is my salary there
      is my pay here yet / was my pay deposited / how far away is payday / how close is payday / how much longer _ahead
      payday countdown / do i get paid _past / whens the next pay / pay date / pay schedule
      how long do i have to wait for my money / how long do i have to wait _ahead / when will i see my money
      when will my boss pay / is it soon payday / did they pay me / have they paid me / has anybody paid me
      did my check come / any sign of my pay / i should have been paid _past / still not been paid / my wages are late
      no paycheck yet / how many sleeps _ahead / did my wages land / how many days _past / how long ago was payday
      who pays me / who is paying me / how many days to go _ahead / when should i expect my pay
      when can i expect my money / was my salary credited / has my wage been paid into my account
      whens the next time _payer pays / has _payer paid me _past / did _payer pay me / when will i have money again
      how much have i got coming in _ahead / any money coming in soon / am i paid _time
    `,
    answer: (talk, { past, ahead, subject, words }) => {
      const payer = subject?.isPayer ? subject : undefined;
      if (ahead && /\bhow many (?:more )?(?:pay|wage|salar|che)/.test(words))
        return paydaysUntil(talk, ahead);
      const isToCome = ahead && !/\b(?:did|was|were|have|has|got)\b/.test(words);
      // A past time gets two messages, its sum and then the next pay. For times called “this …” or
      // “since …”, the payday answer does alone, as it tells of the latest payment too.
      return past && !isToCome && !/^(?:this|since) /.test(past.name)
        ? [earned(talk, past, payer), payday(talk, payer)]
        : payday(talk, payer);
    },
  },
  income: {
    heeds: ['pairs'],
    called: 'my income',
    about: 'times',
    next: ['left', 'payday'],
    examples: `
      am i earning less than before / am i earning more than _past / how much do i usually get paid / whats my usual pay
      what was the money i got _past / did anyone send me money _past / who sent me money
      who did i get money from _past / how much am i paid by _payer / is my pay going up / was there any money in _past
      did my wages go up / has my income gone up / did my income go down / am i earning more
      how much have i made _time / how much do i earn / how much do i make / how much did i get paid
      what did i make _time / my income / income _past / my salary / whats my salary / how much came _past
      what came _time / what money came in / money _past / whats my take home pay / how much did i receive _past
      how much money did i receive / how much have i been paid _time / how much did work pay me
      whats my monthly income / how much did my side hustle make / how much did i bring _past
      what was my last salary payment / did i earn more _past / how much was deposited _past
      how much of my money is income / how much do i get each month / how much do i get from work
      how much comes in every month / how much is coming in / how much did they pay me / how much did i pocket _past
      how much came into my account / how much went into my account _past / how much was paid _past
      what was paid into my account / payments received _past / total received _time / credits _past
      how much money did i gain / what did i get paid / what was i paid _past / what have i earned so far
      what have i made _time / what am i earning / what do i earn a year / whats my yearly income / annual income
      income report / did i earn anything _past / did any money come in / have i earned enough / what do they pay me
      what does my job pay / how much has my employer paid me _time / show my earnings / show me what i earned
      my pay _time / total pay _time / total wages _past / how much did the _thing pay me _past
      did i make more _past than _past / did i earn less _past than _past / how much did _payer pay _past
      how much money came from _payer _time / how much did i earn from both jobs _past
      did i earn as much _past as _past / which one pays better / who pays me the most / which job pays me better
      how much do i get paid per day / how much do i make in a week / who pays me more _payer or _payer
      how much do i earn _time compared to _past / how much do i make a month on average
      if i got paid weekly how much would it be / average pay _past / whats my average pay
    `,
    asked: [/^who (?:paid|pays|has paid) me\b.*_(?:past|time)/],
    answer: income,
  },
};
