import { differenceInCalendarDays, parseISO } from 'date-fns';
import { sum } from '../../money/amounts';
import { dueUntil } from '../../money/dues';
import { isExcluded } from '../../money/money';
import type { Regular } from '../../money/records';
import { billsOf, daysUntil, nextPay, when } from '../outlook';
import { pair } from '../reading/pairs';
import { days, type Period, whole } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { capital } from '../reading/words';
import { ask, goTo, plural, type Reply, type Talk } from '../replies';
import { noAccounts } from './balance';
import { billsAhead } from './bills';
import { earlyPay } from './directDeposits';
import { spent, unknownDays } from './spending';
import type { Topic } from './topic';

const quick_replies = [
  ask('What’s left until then?', 'left until payday'),
  ask('Income last month', 'how much did I earn last month'),
];

export const received = ({ money }: Talk, { from, to }: Period, payer?: Subject) =>
  money.transactions.filter(
    each =>
      each.cents > 0 &&
      each.day >= from &&
      each.day <= to &&
      !isExcluded(each) &&
      (payer?.includes(each) ?? true),
  );

function earned(talk: Talk, period: Period, payer?: Subject, other?: Period): Reply[] {
  const { cash } = talk;
  const { name } = period;
  const list = received(talk, period, payer);
  const from = payer ? ` from ${payer.name}` : '';
  const unknown = unknownDays(talk, period) ?? '';
  const nothing = unknown && !unknown.startsWith(' ') ? unknown : `Nothing came in${from} ${name}.${unknown}`;
  const text =
    list.length === 0
      ? nothing
      : `${cash(sum(list))} came in${from} ${name}, in ${plural(list.length, 'payment')}. Lovely stuff.${unknown}`;
  if (!other) return [{ text, quick_replies }];
  const gap = unknownDays(talk, other);
  const then = gap ?? ` ${capital(other.name)} it was ${cash(sum(received(talk, other, payer)))}.`;
  return [
    {
      text: gap && !gap.startsWith(' ') ? `${text} As for ${other.name}: ${gap}` : text + then,
      quick_replies,
    },
  ];
}

/** "Who pays me more, the clinic or the café?" */
function payers(talk: Talk, period: Period, parts: Subject[]): Reply[] {
  const sums = parts
    .map(payer => ({ name: payer.name, cents: sum(received(talk, period, payer)) }))
    .sort((a, b) => b.cents - a.cents);
  const lines = sums.map(({ name, cents }) => `${name}: ${talk.cash(cents)}`);
  return [{ text: `${capital(period.name)}:\n${lines.join('\n')}`, quick_replies }];
}

const payerOf = ({ name, payments }: Regular): Subject => ({
  name,
  includes: each => payments.includes(each),
});

/** Everything that somebody has ever paid, where no time is named. */
function always({ money, now }: Talk): Period {
  const { since } = money.person.bank!;
  return days('since I’ve known you', parseISO(since), now);
}

/** The next pay, and the last one: it may be what the question is about. */
export function payday(talk: Talk, payer?: Subject): Reply[] {
  const { money, cash, now, day } = talk;
  if (money.accounts.length === 0) return noAccounts(talk);
  const isTheirs = ({ payments }: Regular) => !!payer?.isPayer && payments.some(payer.includes);
  const next = money.incomes.find(isTheirs) ?? nextPay(money);
  if (!next) {
    return [
      {
        text: 'I can’t see any regular pay yet. Once it has landed a few times, I’ll count the days with you.',
        quick_replies,
      },
    ];
  }
  const days = daysUntil(next.nextDay, now);
  const [latest] = next.payments;
  const before = latest ? ` The last one came on ${day(latest.day)}: ${cash(latest.cents)}.` : '';
  const countdown = days === 0 ? 'Enjoy!' : days === 1 ? 'One more sleep!' : `${days} more sleeps.`;
  return [
    {
      text: `About ${cash(next.cents)} from ${next.name}, ${when(next.nextDay, talk)}. ${countdown}${before}`,
      ...(talk.money.canGetPaidEarly && { buttons: earlyPay(talk) }),
      quick_replies,
    },
  ];
}

/** "How many paychecks until Christmas?" */
function paydaysUntil(talk: Talk, { from, to, name }: Period): Reply[] {
  const pay = nextPay(talk.money);
  const dues = pay ? dueUntil(to, [pay]).filter(({ day }) => day >= from) : [];
  if (!dues[0]) return payday(talk);
  const text = `${dues.length} ${name}: about ${talk.cash(sum(dues))}, and the next one comes ${when(dues[0].day, talk)}.`;
  return [{ text, quick_replies }];
}

/** A week's, a month's or a year's income, over the last three whole ones. */
function usuallyEarned(talk: Talk, words: string, payer?: Subject): Reply[] {
  const from = parseISO(whole('month', -3, talk.now, '').from);
  const to = parseISO(whole('month', -1, talk.now, '').to);
  const [unit, count] = /\bweek/.test(words)
    ? ['week', (differenceInCalendarDays(to, from) + 1) / 7]
    : /\b(?:year|annual)/.test(words)
      ? ['year', 1 / 4]
      : ['month', 3];
  const usual = Math.round(sum(received(talk, days('', from, to), payer)) / count);
  const source = payer ? ` from ${payer.name}` : '';
  return [
    { text: `About ${talk.cash(usual)} a ${unit}${source}, going by the last three months.`, quick_replies },
  ];
}

/** What came in against what went out. */
function kept(talk: Talk, period: Period): Reply[] {
  const { cash } = talk;
  const [came, went] = [sum(received(talk, period)), -sum(spent(talk, period))];
  const rest = came - went;
  const verdict = rest < 0 ? `${cash(-rest)} more than you had coming` : `${cash(rest)} stayed with you`;
  return [
    {
      text: `${cash(came)} came in ${period.name}, and ${cash(went)} went out: ${verdict}.`,
      quick_replies: [ask('Where did it go?', `spending ${period.name}`), ...quick_replies.slice(0, 1)],
    },
  ];
}

/** "Was my last pay less than usual?" */
function payCompared(talk: Talk): Reply[] {
  const { cash, day } = talk;
  const [latest, before] = nextPay(talk.money)?.payments ?? [];
  if (!latest || !before) return payday(talk);
  const change = latest.cents - before.cents;
  const verdict =
    change === 0 ? 'the same as' : `${cash(Math.abs(change))} ${change < 0 ? 'less' : 'more'} than`;
  const text = `${cash(latest.cents)} came on ${day(latest.day)}: ${verdict} the ${cash(before.cents)} on ${day(before.day)}.`;
  return [{ text, quick_replies }];
}

/** "Do I get paid before the rent is due?", "does the gym come out before the phone?" */
function inOrder(talk: Talk, { subject, words }: Question): Reply[] {
  const pay = /\bpa(?:id|y|yday)\b|\bwages\b|\bsalary\b/.test(words) ? nextPay(talk.money) : undefined;
  const dues = billsOf(talk.money, subject).map(({ name, nextDay }) => ({ name, nextDay }));
  if (pay) dues.push({ name: 'payday', nextDay: pay.nextDay });
  if (dues.length < 2) return dues.length && !pay ? billsAhead(talk, subject) : payday(talk);
  const [first, ...others] = dues
    .sort((a, b) => a.nextDay.localeCompare(b.nextDay))
    .map(({ name, nextDay }) => `${name} ${when(nextDay, talk)}`);
  return [{ text: `${capital(first)}, then ${others.join(', then ')}.`, quick_replies }];
}

/** Pay is noticed once it has come a few times: who knows more can say so. */
const changePay = ({ money }: Talk): Reply => ({
  text: 'I notice new pay by myself, once it has landed a few times. If you know better, tell me there:',
  buttons: [
    money.mainIncome ? goTo('My pay', 'BudgetSettingsDrawer') : goTo('Set up my pay', 'IncomeIntroScreenNew'),
  ],
  quick_replies: [ask('When’s payday?', 'when is payday')],
});

/** What has stayed with them in a month, on average over the last three. */
export function leftOver(talk: Talk): number {
  const { now } = talk;
  const months = { name: '', from: whole('month', -3, now, '').from, to: whole('month', -1, now, '').to };
  return Math.round((sum(received(talk, months)) + sum(spent(talk, months))) / 3);
}

/** "How much can I save a month?", "I want to save $200 a month, is that possible?" */
function canSave(talk: Talk, { price, words }: Question): Reply {
  const { cash } = talk;
  const rest = leftOver(talk);
  const wanted = price ?? 100 * Number(/\b(\d[\d.]*)\b/.exec(words)?.[1] ?? 0);
  const verdict =
    wanted === 0
      ? ''
      : wanted <= rest
        ? `So ${cash(wanted)} would work. `
        : `So ${cash(wanted)} would be a stretch. `;
  const text =
    rest > 0
      ? `About ${cash(rest)} a month was left over lately, after all you spent. ${verdict}`
      : `Nothing was left over in the last three months: ${cash(-rest)} a month more went out than came in. ${verdict}`;
  return { text: text.trim(), quick_replies: [ask('Tips to save', 'tips to save money'), ask('My savings')] };
}

export const pay: Record<string, Topic> = {
  canSave: {
    about: 'money',
    asked: [
      /\bhow much (?:can|could) i (?:save|put away|put aside)\b(?!.*\b(?:if|by|without)\b)(?!.*_(?:sum|number|thing|bill))/,
      /\bsave _(?:sum|number) (?:a|per|each|every) month\b.*\b(?:possible|realistic|doable|ok|work|can i)\b/,
    ],
    examples: `
      how much do i save on average / how much do i usually save a month
      how much can i save a month / how much could i save each month / can i save _number a month / is it possible to save _number a month / whats my savings rate
      how much of my pay could i put away
    `,
    answer: canSave,
  },
  payCompared: {
    examples: `
      was my last pay less than usual / did i get paid the right amount / is my pay the same as last time / was my paycheck short / why was my pay less
      did i get less pay than last time / did they pay me too little / was i paid enough
    `,
    about: 'money',
    asked: [
      /\b(?:last|latest|my|this) (?:wages|payday|pay)\b.*\b(?:less|more|lower|higher|smaller|bigger|short|right|same|correct)\b(?!.*_(?:past|time))/,
      /\bpa(?:id|y) me (?:the )?(?:right|correct|enough|less|too little|in full)\b/,
    ],
    answer: payCompared,
  },
  changePay: {
    asked: [
      /^(?!.*\b(?:card|deposit\w*)\b).*\b(?:chang\w*|updat\w*|mov\w*|correct|edit|fix|add|set|wrong|different)\b.*\b(?:payday|pay date|wages|income|job)\b(?!.*\b(?:go(?:ne)? up|account)\b)/,
      /\b(?:payday|pay date|wages|income|job|employer|work)\b (?:has |is |was |got |have )?(?:chang\w*|mov\w*|wrong|different|incorrect)\b/,
    ],
    examples: `
      i get paid on the _number now / they pay me _time now / my boss pays me _time from now on / i have a new job
      i started a new job / i changed jobs / i have a new employer / i got a pay rise / i got a raise
      i get paid on another day now / i get paid weekly now / my payday is the _number now / you have my payday wrong
    `,
    answer: changePay,
  },
  inOrder: {
    examples: `
      do i get paid before _bill is due / is _bill due before i get paid / does _bill come before _bill / what comes first payday or _bill
      will i be paid by the time _bill is due / does the _bill go out after payday
    `,
    about: 'money',
    asked: [
      /(?:\b(?:paid|payday|wages|pay)\b|_bill\b).*\b(?:before|after)\b.*_bill/,
      /\b(?:first|earlier|sooner)\b.*_bill (?:or|and) (?:\w+ )?_bill/,
      /\b(?:first|earlier|sooner)\b.*(?:_bill\b.*\bpayday|payday\b.*_bill)/,
    ],
    answer: inOrder,
  },
  kept: {
    about: 'times',
    asked: [
      /\b(?:spend|spending|spent)\b.*\bthan (?:what )?i (?:earn|earned|make|made)\b/,
      /\b(?:earn|earned|make|made)\b.*\bthan (?:i )?(?:spend|spent)\b/,
      /\bwas left over\b/,
      /\b(?:usually|normally|typically)\b.*\bleft\b/,
      /\bincome and (?:my )?spending\b|\bi (?:earned|made) and\b.*\bspent\b/,
      /\bof my (?:wages|income|pay|money)\b.*\b(?:save|saved|keep|kept)\b/,
      /\b(?:money|came|comes) in (?:and|versus)\b.*\bout\b/,
      /\b(?:came|come|comes|went|money) in and\b.*\bout\b|\bextra\b.*\bmonth\b/,
    ],
    examples: `
      am i spending more than i earn / do i spend more than i make / did i earn more than i spent _past
      how much more did i earn than spend _past / what was left over _past / how much was left over _past
      income minus spending _past / total income minus spending _past / money in and money out _past
      am i living within my means / am i living beyond my means / did i break even _past / cash flow
      cash flow _past / am i losing money / what came in and what went out _past
    `,
    answer: (talk, { past, words }) => {
      const isUsual = /\b(?:usually|normally|typically)\b/.test(words);
      return kept(talk, (!isUsual && past) || whole('month', -1, talk.now, 'last month'));
    },
  },
  payday: {
    called: 'my next paycheck',
    about: 'times',
    examples: `
      did my pay come early / was my pay late
      what did i get paid last time / how much was i paid the last time / when was the last time i got paid
      whens payday / payday / when am i getting paid / whens my paycheck coming / when do i get my money
      how long _ahead / how many days _ahead / days _ahead / is it payday _past / next payday / next paycheck
      did i get paid / did i get paid _past / have i been paid / have i been paid yet / has my paycheck arrived
      has my wage come through / did my paycheck clear / did my paycheck come in / was i paid _past / was i paid yet
      am i getting paid _time / do i get paid _ahead / what day do i get paid / what date is payday
      which day is payday / wheres my paycheck / wheres my pay / my pay hasnt come in / i havent been paid yet
      why havent i been paid / is my pay late / my salary is late / when did i last get paid / when was my last payday
      am i paid yet / how much will i get paid / how much will my next paycheck be / how much is my next paycheck
      is payday _time / when does my check hit / when will the money be in my account / when does my next pay land
      when will i have money again / when do i get money / did my money come in / did my money arrive
      did the money from work arrive / has work paid / has my employer paid / has the money landed / has my money landed
      is my money in / is my salary there / is my pay here yet / was my salary deposited / was my pay deposited
      how long do i have to wait for payday / how far away is payday / how close is payday / how much longer _ahead
      countdown to payday / payday countdown / days to payday / do i get paid _past / will i get paid _ahead
      whens the next pay / next pay date / pay date / pay schedule / how often do i get paid
      how long do i have to wait for my money / how long do i have to wait _ahead / how long is it _ahead
      how many more days _ahead / when will they pay me / when will i see my money / when will my boss pay
      is it soon payday / did they pay me / did they pay me yet / have they paid me / has anybody paid me
      did my check come / any sign of my pay / any sign of my wages / i should have been paid _past
      still not been paid / my wages are late / no paycheck yet / how many sleeps _ahead / has my boss paid me yet
      whens the money coming in / did my wages land / how many days left _ahead / how many days _past
      how long ago was payday / who pays me / who is paying me / how many days to go _ahead
      when should i expect my pay / when can i expect my paycheck / when can i expect my money
      has my salary been credited / was my salary credited / has my wage been paid into my account
      whens the next time _payer pays / has _payer paid me _past / did _payer pay me
    `,
    asked: [
      /\bcoming in\b/,
      /^(?:am|do|will) i (?:get |be |getting )?paid\b(?!.*\b(?:more|less|much|enough)\b)/,
      /\b(?:boss|employer|manager)\b.*\bpaid me\b/,
      /^how many (?:more )?(?:wages|payday)\b.*_ahead/,
      /^when (?:is|does|will|do)\b.*_payer (?:next )?pays?\b/,
    ],
    answer: (talk, { past, ahead, subject, words }) => {
      const payer = subject?.isPayer ? subject : undefined;
      if (ahead && /\bhow many (?:more )?(?:pay|wage|salar|che)/.test(words))
        return paydaysUntil(talk, ahead);
      const isToCome = ahead && !/\b(?:did|was|were|have|has|got)\b/.test(words);
      const isOver = past && !isToCome && !/^(?:this|since) /.test(past.name);
      return isOver && talk.money.accounts.length > 0
        ? [{ text: earned(talk, past, payer)[0]!.text }, ...payday(talk, payer)]
        : payday(talk, payer);
    },
  },
  income: {
    called: 'my income',
    about: 'times',
    examples: `
      what money did i get _past / what was the money i got _past / did anyone send me money _past / who sent me money / is my pay going up / how much more did i earn _past than _past
      was there any money in _past / any income _past / did my wages go up / has my income gone up
      did my income go down / am i earning more / how much did i earn _past / how much money did i make _time
      how much have i made _time / how much do i earn / how much do i make / how much do i make a month
      how much did i get paid / what did i make _time / whats my income / my income / income _past / income _time
      my salary / whats my salary / my wages _past / total earnings _past / how much came _past / what came _time
      what money came in / money _past / incoming money / whats my take home pay / how much did i receive _past
      how much money did i receive / how much have i been paid _time / how much did work pay me
      whats my monthly income / total income / how much did my side hustle make / how much did i bring _past
      how much was my last paycheck / what was my last salary payment / did i earn more _past
      how much was deposited _past / how much of my money is income / how much do i get each month
      how much do i get from work / how much comes in each month / how much comes in every month / how much is coming in
      how much did they pay me / how much did i pocket _past / how much came into my account
      how much went into my account _past / how much was paid _past / what was paid into my account
      money received _time / payments received _past / total received _time / credits _past / how much money did i gain
      what did i get paid / what did i get paid _time / what was i paid _past / what have i earned so far
      what have i made _time / what am i earning / what do i earn a year / whats my yearly income / annual income
      income report / did i earn anything _past / did any money come in / have i earned enough / what do they pay me
      what does my job pay / what was my income like _past / how much has my employer paid me _time
      how much came from my job _time / show my earnings / show me what i earned / tell me what i earned _past
      my pay _time / my earnings _past / total pay _time / total wages _past / how much did the _thing pay me _past
      what were my wages _time / did i make more _past than _past / did i earn less _past than _past
      was i paid more _past than _past / how much did _payer pay _past / how much money came from _payer _time
      how much did i earn from both jobs _past / was my income higher _past than _past
      did i earn as much _past as _past
    `,
    asked: [
      /\b(?:who|which (?:job|employer|company))\b.*\bpays? me (?:the )?(?:most|more|better|best)\b/,
      /\b(?:any|the|my) (?:money|wages|pay|payment) (?:from|by) (?:the )?_payer/,
      /^how much (?:money )?do i (?:make|earn|get paid)\b/,
      /\b(?:average|usual|typical|normal)\b.*\b(?:pay|wages|income|earn\w*)\b/,
      /\b(?:earn|earned|income|wages|i make|i made|(?:was i|get|got) paid)\b.*_(?:past|time) (?:versus|against|compared (?:to|with)) (?:\w+ )?_(?:past|time)/,
      /_payer (?:or|versus|than|and) (?:\w+ )?_payer/,
      /\b(?:earn|earned|income|wages|i make|i made)\b.*\b(?:more|less|higher|lower|better) _(?:past|time)\b/,
    ],
    answer: (talk, question) => {
      const { past, subject, words } = question;
      const payer = subject?.isPayer ? subject : undefined;
      if (/\b(?:who|which)\b.*\bpays?\b/.test(words))
        return payers(talk, always(talk), talk.money.incomes.map(payerOf));
      if (payer?.parts && /\b(?:or|versus|than)\b/.test(words))
        return payers(talk, past ?? always(talk), payer.parts);
      if (
        !past &&
        /\b(?:average|usual(?:ly)?|normally|typical(?:ly)?|monthly|month|weekly|week|year|yearly|annual(?:ly)?)\b/.test(
          words,
        )
      )
        return usuallyEarned(talk, words, payer);
      if (!past && /\b(?:up|down|more|less)\b/.test(words)) {
        const [latest, earlier] = [-1, -2].map(offset => whole('month', offset, talk.now, ''));
        return earned(talk, { ...latest!, name: 'last month' }, payer, {
          ...earlier!,
          name: 'the month before',
        });
      }
      if (!past && (/\blast\b/.test(words) || (payer && /^did\b/.test(words)))) return payday(talk, payer);
      if (!past) return payer ? earned(talk, always(talk), payer) : payday(talk);
      const isCompared = /\b(?:more|less|higher|lower|better|versus|vs?|against|compared)\b/.test(words);
      if (!isCompared) return earned(talk, past, payer);
      const [period, other] = pair(question, talk.now);
      return earned(talk, period, payer, other);
    },
  },
};
