import { addDays, format, parseISO, startOfMonth, subYears } from 'date-fns';
import { sum } from '../../money/amounts';
import { categories } from '../../money/categories';
import { dueUntil } from '../../money/dues';
import type { Regular } from '../../money/money';
import { toDay } from '../../money/schedule';
import { knownBills, when } from '../outlook';
import type { Period } from '../reading/periods';
import type { Subject } from '../reading/subjects';
import { ask, goTo, type Reply, say, type Talk } from '../replies';
import { noAccounts } from './balance';
import { spending } from './spending';
import type { Topic } from './topic';

const isAny = (subject?: Subject) => !subject || subject.filter?.categoryId === categories.bills.id;

const billsOf = ({ money }: Talk, subject?: Subject) =>
  isAny(subject) ? [] : knownBills(money).filter(({ payments }) => payments.some(subject!.includes));

/** "Rent?" asks when it is due, "coffee?" what it has cost. */
export function isBill(talk: Talk, subject: Subject): boolean {
  const keys = billsOf(talk, subject).map(({ key }) => key);
  return (
    keys.length > 0 &&
    talk.money.transactions.filter(subject.includes).every(({ recurring = '' }) => keys.includes(recurring))
  );
}

/** Lines that still read well in one bubble. */
const MOST = 8;

/** The bills of the next month, or of the coming days that were asked for. */
export function bills(talk: Talk, subject?: Subject, ahead?: Period): Reply[] {
  const { cash, now, day, money } = talk;
  const known = knownBills(money);
  if (money.accounts.length === 0) return noAccounts(talk);
  const asked = billsOf(talk, subject);
  if (asked.length === 1) return oneBill(talk, asked[0]!);

  const { name, from, to } = ahead ?? { name: 'in the next month', from: '', to: toDay(addDays(now, 31)) };
  // What only looks like a bill counts while the user has called nothing one.
  const confirmed = known.filter(({ state }) => state === 'confirmed');
  const meant = [asked, confirmed, known].find(list => list.length > 0) ?? [];
  const dues = dueUntil(to, meant).filter(due => due.day >= from);
  const [first] = dues;
  const quick_replies = [
    ask('What’s left after that?', 'left until payday'),
    ask('When’s payday?', 'when is payday'),
    say('Swipe my bills', 'PLAY_BILLS'),
  ];
  if (!first) {
    const [next] = dueUntil(toDay(addDays(now, 366)), known);
    const later = next ? ` ${next.bill.name} is next, ${when(next.day, talk)}.` : '';
    return [{ text: `Nothing due ${name}. Enjoy the silence.${later}`, quick_replies }];
  }
  const total = `${cash(sum(dues))} of bills ${name}.`;
  const lines = dues.slice(0, MOST).map(due => `${day(due.day)}: ${due.bill.name}, ${cash(due.cents)}`);
  const others = dues.slice(MOST);
  if (others.length > 0) lines.push(`And ${others.length} more, ${cash(sum(others))}`);
  return [
    { text: dues.length > 1 ? `${total} ${first.bill.name} is first, ${when(first.day, talk)}.` : total },
    { text: lines.join('\n'), buttons: [goTo('All my bills', 'BudgetBillsOverviewScreen')], quick_replies },
  ];
}

function oneBill(talk: Talk, { name, cents, nextDay, payments }: Regular): Reply[] {
  const { cash, now, pick } = talk;
  const yearly = -sum(payments.filter(({ day }) => day > toDay(subYears(now, 1))));
  return [
    {
      text: `${name} takes ${cash(cents)} ${when(nextDay, talk)}. ${pick([
        `You’ve paid them ${cash(yearly)} in a year, so they’d better be nice to you.`,
        `That’s ${cash(yearly)} over the last year, in case you like big numbers.`,
      ])}`,
      quick_replies: [ask('All bills', 'bills'), ask('What’s left?', 'left until payday')],
    },
  ];
}

/** "Has my rent gone out?": in this month, unless another time was asked about. */
function paid(talk: Talk, subject?: Subject, period?: Period): Reply[] {
  const { money, now, cash, day } = talk;
  const asked = isAny(subject) ? knownBills(money) : billsOf(talk, subject);
  if (asked.length === 0) return bills(talk, subject);
  const { from, to, name } = period ?? {
    from: toDay(startOfMonth(now)),
    to: money.today,
    name: 'this month',
  };
  const quick_replies = [ask('Upcoming bills', 'bills'), ask('What’s left?', 'left until payday')];
  const paymentOf = ({ payments }: Regular) => payments.find(each => each.day >= from && each.day <= to);

  const [only] = asked;
  if (asked.length === 1 && only) {
    const payment = paymentOf(only);
    const [latest] = only.payments;
    const next = `It’s next due ${when(only.nextDay, talk)}.`;
    const text = payment
      ? `Yes! ${cash(-payment.cents)} went to ${only.name} on ${day(payment.day)}. ${next}`
      : `Not ${name}: nothing has gone to ${only.name}. ${next}${latest ? ` The last one went out on ${day(latest.day)}.` : ''}`;
    return [{ text, quick_replies }];
  }
  const done = asked.filter(paymentOf);
  const lines = done.map(
    bill => `${bill.name}: ${cash(-paymentOf(bill)!.cents)} on ${day(paymentOf(bill)!.day)}`,
  );
  const waiting = dueUntil(toDay(addDays(startOfMonth(addDays(parseISO(money.today), 31)), -1)), asked);
  const rest =
    waiting.length > 0 && !period
      ? `Still to come in ${format(now, 'MMMM')}: ${waiting.map(({ bill }) => bill.name).join(', ')}.`
      : '';
  const text =
    done.length > 0
      ? `${done.length} of ${asked.length} bills went out ${name}.`
      : `No bills went out ${name}.`;
  return [
    { text },
    { text: [...lines, rest].filter(Boolean).join('\n') || 'Nothing missed, either.', quick_replies },
  ];
}

const PAYEE = '(?:_bill|\\bbill\\b|\\bsubscription\\b|\\blandlord\\b|\\brent\\b)';
const GONE =
  'paid|gone out|gone through|go through|went out|went through|come out(?! _ahead)|came out|go out|taken|take|took|clear\\w*|settled|up to date|charged?|got his|got their|get (?:his|their)|leave|left';

export const regular: Record<string, Topic> = {
  paid: {
    about: 'things',
    asked: [
      new RegExp(
        `^(?!how much|what|which).*\\b(?:has|have|did|was|is|are|were)\\b.*${PAYEE}.*\\b(?:${GONE})\\b(?!.*\\b(?:due|next)\\b)`,
      ),
      new RegExp(
        `^(?!how much|what).*\\b(?:have|did|when did|am) i\\b.*\\b(?:pay|paid|settled?|spent|spend|up to date|behind|late)\\b.*${PAYEE}`,
      ),
      new RegExp(`^when (?:was|did) .*${PAYEE}.*\\b(?:paid|go|come)\\b|^${PAYEE} paid`),
    ],
    answer: (talk, { subject, past }) => paid(talk, subject, past),
  },
  cancelBill: {
    asked: [
      new RegExp(
        `\\b(?:cancel|stop|end|get out of|get rid of|quit|terminate|ditch)\\b(?!.*\\b(?:fenu|you|plus)\\b).*(?:${PAYEE}|\\bpayment\\b|\\bcontract\\b)`,
      ),
      /\bdont want to pay for\b|\bstop paying\b/,
    ],
    answer: () => ({
      text: 'I can look but not touch, so that one’s between you and them: cancel with the company first, then stop the payment in your bank’s app.',
      quick_replies: [
        ask('My subscriptions', 'what are my subscriptions'),
        say('Swipe my bills', 'PLAY_BILLS'),
      ],
    }),
  },
  bills: {
    about: 'things',
    asked: [
      /^(?!.*\b(?:total|spent|did i (?:spend|pay)|have i paid|went|biggest purchase)\b).*(?:\bbill\b|\bsubscription\b|\bsubscribed\b|\bdue\b|\bupcoming\b|\bscheduled\b|\brecurring\b|\bregular payment\b|\bmonthly payment\b|\bfixed\b|\bfuture payment\b)/,
      /^(?!.*\b(?:can i|did|last|money came|spending)\b).*\b(?:coming|come|comes|going|go|goes) (?:up|out)\b|\bleav(?:e|ing|es) my account\b|\bwhat (?:do|must) i (?:still |also )?(?:have|need|got) to pay\b|\bwhat (?:am i paying|do i pay)\b.*\b(?:for|every)\b/,
      /\b(?:how much|when|whens|what)\b(?:(?!\b(?:did|was|were|spent|spend|last|have i)\b).)*_bill|^(?:list |show |show me |all )*(?:my |the )?_bill(?: payment)?(?: _ahead)?$|\bam i (?:still )?paying for\b|\brenew\w*|\bowe _bill\b/,
    ],
    answer: (talk, { subject, past, ahead }) => {
      const every = talk.money.categories.find(({ id }) => id === categories.bills.id)!;
      const category: Subject = {
        name: every.name.toLowerCase(),
        includes: each => each.category.id === every.id,
        filter: { categoryId: every.id },
      };
      return past && !ahead ? spending(talk, past, subject ?? category) : bills(talk, subject, ahead);
    },
  },
};
