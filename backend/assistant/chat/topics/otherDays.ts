import { sum } from '../../../money/ledger/amounts';
import { dueUntil } from '../../../money/ledger/dues';
import type { Account } from '../../../money/ledger/records';
import { spent } from '../figures/moved';
import {
  billsOf,
  daysUntil,
  knownBills,
  knownIncomes,
  mainAccount,
  onItsWay,
  when,
} from '../figures/outlook';
import { accountsIn } from '../reading/accounts';
import { lastDays, type Period } from '../reading/periods';
import type { Question } from '../reading/question';
import { capital } from '../reading/words';
import type { Tale, Talk } from '../replies';

/** Of another year, a day says which. */
const dated = ({ day, money }: Talk, date: string) =>
  date.slice(0, 4) === money.today.slice(0, 4) ? day(date) : `${day(date)}, ${date.slice(0, 4)}`;

const all = /\b(?:both|total|altogether|all (?:of )?(?:my|the|our) accounts?|worth)\b/;

/** The accounts that a question is about, and how they are called together. */
function meant({ money }: Talk, { subject, words }: Question): { accounts: Account[]; name: string } {
  const visible = money.accounts.filter(({ hidden }) => !hidden);
  if (all.test(words)) return { accounts: visible, name: 'all your accounts' };
  const account = subject?.account ?? accountsIn(words, money)[0] ?? mainAccount(money)!;
  return { accounts: [account], name: account.name };
}

const held = ({ cash }: Talk, [account]: Account[], name: string, cents: number) =>
  account?.nature === 'credit card'
    ? `owed ${cash(Math.max(0, -cents))} on ${name}`
    : cents < 0
      ? `were ${cash(-cents)} overdrawn in ${name}`
      : `had ${cash(cents)} in ${name}`;

/** What an account held at the end of a day that is over; of several days, the lowest and the highest, too. */
export function heldThen(talk: Talk, question: Question, { from, to, day, name: time }: Period): Tale {
  const { money, cash } = talk;
  const { accounts, name } = meant(talk, question);
  const balances = Object.entries(money.balances(day ?? from, day ?? to, accounts));
  const last = balances.at(-1);
  if (!last) {
    const since = dated(talk, money.person.bank!.since);
    return `That’s before my time: I only know ${name} since ${since}.`;
  }
  const isNow = last[0] === money.today;
  const present = accounts[0]?.nature === 'credit card' ? -accounts[0].cents : sum(accounts);
  const text = isNow
    ? `${name} has ${cash(last[1])} now.`
    : `You ${held(talk, accounts, name, last[1])} at the end of ${dated(talk, last[0])}.`;
  const now = isNow ? '' : ` Now it’s ${cash(present)}.`;
  if (balances.length === 1) return `${text}${now}`;
  if (/\baverage\b/.test(question.words)) {
    const mean = Math.round(balances.reduce((total, [, cents]) => total + cents, 0) / balances.length);
    return `${capital(time)} ${name} held ${cash(mean)} on average, at the end of a day.`;
  }
  const sorted = balances.sort(([, a], [, b]) => a - b);
  const [lowest, highest] = [sorted[0]!, sorted.at(-1)!];
  const extremes =
    lowest[1] === highest[1]
      ? `It didn’t move ${time}.`
      : `${capital(time)} it was ${cash(lowest[1])} at its lowest, on ${dated(talk, lowest[0])}, and ${cash(highest[1])} at its highest, on ${dated(talk, highest[0])}.`;
  return `${text} ${extremes}${now}`;
}

/** How often the main account has gone below zero, and when it was last there. */
export function timesOverdrawn(talk: Talk, period?: Period): Tale {
  const { money, cash } = talk;
  const account = mainAccount(money)!;
  const from = period?.from ?? money.person.bank!.since;
  const balances = Object.entries(money.balances(from, period?.to ?? money.today, [account]));
  const times = balances.filter(([, held], i) => held < 0 && (balances[i - 1]?.[1] ?? 0) >= 0).length;
  const [day, cents] = balances.findLast(([, held]) => held < 0) ?? [];
  const time = period?.name ?? 'since I’ve known it';
  return day
    ? `${account.name} went below zero ${times === 1 ? 'once' : `${times} times`} ${time}, last at the end of ${dated(talk, day)}, by ${cash(-cents!)}.`
    : `${account.name} never ended a day below zero ${time}.`;
}

/** The first payments of the bills that a question names, in the time that it names. */
function duesNamed({ money }: Talk, { subject, ahead }: Question) {
  return billsOf(money, subject).flatMap(bill => {
    const last = ahead && ahead.to >= bill.nextDay ? ahead.to : bill.nextDay;
    const dues = dueUntil(last, [bill]);
    return dues.find(({ day }) => day >= (ahead?.from ?? '')) ?? dues[0] ?? [];
  });
}

/** What the main account will hold on a day, or once a bill is paid, going by what is known to come and to go. */
export function willHold(talk: Talk, question: Question): Tale {
  const { past, ahead, price: cost = 0 } = question;
  const { money, cash, now } = talk;
  const account = mainAccount(money)!;
  const named = duesNamed(talk, question);
  // "If I pay my phone bill today": it's paid out of what is there now.
  const isToday = past?.from === money.today && !ahead;
  const price = cost + (isToday ? sum(named) : 0);
  const last = named
    .map(({ day }) => day)
    .sort()
    .at(-1);
  const until = isToday ? money.today : (last ?? ahead?.to ?? money.today);
  const days = daysUntil(until, now);
  if (days > 100) return 'That’s further than I can see. Ask me about the next three months?';
  const pay = dueUntil(until, knownIncomes(money));
  const bills = dueUntil(until, knownBills(money));
  const { advance } = money;
  const owed = advance && advance.day <= until ? advance.cents : 0;
  const cents = account.cents - onItsWay(money.pending, account.id) + sum(pay) - sum(bills) - owed - price;

  const usual = spent(talk, lastDays(90, now)).filter(
    each => !each.recurring && each.accountId === account.id,
  );
  const habit = Math.round((-sum(usual) / 90) * days);
  const names = named.length > 2 ? [`${named.length} bills`] : named.map(({ bill }) => bill.name);
  const after = [...names, ...(cost ? [`that ${cash(cost)}`] : [])];
  const once = after.length > 0 ? `, after ${after.join(' and ')}` : '';
  const flows = [
    pay.length > 0 ? `${cash(sum(pay))} of pay in` : '',
    bills.length > 0 ? `${cash(sum(bills))} of bills out` : '',
  ].filter(Boolean);
  const counted = flows.length > 0 ? ` That’s with ${flows.join(' and ')}.` : '';
  const state = (held: number) => (held < 0 ? `be ${cash(-held)} short` : `have ${cash(held)}`);
  const text = `You’d ${state(cents)} in ${account.name} ${when(until, talk)}${once}, if you bought nothing else.${counted}`;
  if (habit === 0) return text;
  return [
    text,
    `Everyday things will take about ${cash(habit)} of that, going by your habits. So expect to ${state(cents - habit)}.`,
  ];
}

/** A day that is over, or what happened on several, up to now. */
export const isOver = ({ past, tense, rank, words }: Question, today: string) =>
  !!past &&
  (past.to < today ||
    (past.from < today && (tense === 'past' || !!rank || /\b(?:had|low|high)\b/.test(words))));
