/*
 * Tells how much can still be spent before the next pay, whether a purchase fits in it, and what
 * income came in or is expected. The first two share one calculation: the main account's balance
 * minus the bills due before payday. When it lacks an account or an income, they fall back to the
 * balance answer.
 */
import { parseISO, subDays } from 'date-fns';
import { sum } from '../money/amounts';
import { dueUntil } from '../money/dues';
import { isExcluded } from '../money/money';
import { toDay } from '../money/schedule';
import { balance, mainAccount, noAccounts } from './balances';
import { daysUntil, knownBills, when } from './bills';
import type { Period } from './periods';
import { ask, plural, type Reply, type Talk } from './replies';

/**
 * Takes the first income that isn't rejected, in the order of the list and without comparing
 * dates.
 */
export const nextPay = ({ money }: Talk) => money.incomes.find(({ state }) => state !== 'rejected');

/** What the main account still has to give before the next pay, once the bills until then are paid. */
function untilPayday(talk: Talk) {
  const main = mainAccount(talk.money);
  const pay = nextPay(talk);
  if (!main || !pay) return undefined;
  // Stops the day before payday: with pay on the 28th, bills up to the 27th are subtracted, and
  // one due on the 28th is left for the new pay.
  const due = dueUntil(toDay(subDays(parseISO(pay.nextDay), 1)), knownBills(talk));
  // The cents can be negative, when the bills exceed the balance; callers have to handle that.
  return { pay, due, days: daysUntil(pay.nextDay, talk.now), cents: main.cents - sum(due) };
}

export function left(talk: Talk): Reply[] {
  const { cash } = talk;
  const rest = untilPayday(talk);
  if (!rest) return balance(talk);
  const { pay, due, days, cents } = rest;
  // Up to two bills are named, three or more only counted. With none, the text stays empty and the
  // next line leaves the whole phrase out.
  const names = due.length > 2 ? `${due.length} bills` : due.map(({ bill }) => bill.name).join(' and ');
  const bills = due.length > 0 ? ` after ${names} (${cash(sum(due))})` : '';
  const payday = `Payday’s ${when(pay.nextDay, talk)}`;
  const quick_replies = [ask('My balance'), ask('Upcoming bills', 'bills'), ask('Where did it all go?')];

  // Exactly nothing left counts as short too, so the daily amount below is only worked out from a
  // positive rest.
  if (cents <= 0) {
    return [
      {
        text: `${payday}, and you’re ${cash(-cents)} short${bills}. I’ve seen tighter escapes, though not many.`,
      },
      {
        text: 'An advance could bridge the gap. Or a few very quiet days in.',
        buttons: [{ text: 'See my options', type: 'misc', action: { path: 'goto_salary_advance_tab' } }],
        quick_replies,
      },
    ];
  }
  // Rounded down so that the daily amounts never add up to more than there is: 10_000 over 7 days
  // gives 1_428 a day, or 9_996 in all.
  const daily = Math.floor(cents / days);
  const advice =
    daily < 1_000
      ? 'Noodles are a food group 🍜'
      : daily < 5_000
        ? 'Doable, if nobody says “just one drink”.'
        : 'You may have the fancy cheese 🧀';
  return [
    { text: `${cash(cents)} left to spend${bills}.` },
    {
      text: days === 1 ? `${payday}. ${advice}` : `${payday}, so that’s ${cash(daily)} a day. ${advice}`,
      quick_replies,
    },
  ];
}

/** "Can I afford an $80 haircut?" */
export function afford(talk: Talk, price?: number): Reply[] {
  const rest = untilPayday(talk);
  if (!rest) return balance(talk);
  const { cash } = talk;
  // A price of zero is treated like a missing one. The suggestions show cents through cash but
  // send whole units, so 20 is displayed from 2_000 and asked as "can i afford 20".
  if (!price) {
    return [
      {
        text: `How much is it? You have ${cash(Math.max(0, rest.cents))} to play with until payday.`,
        quick_replies: [20, 50, 100].map(each => ask(`${cash(each * 100)}`, `can i afford ${each}`)),
      },
    ];
  }
  const after = rest.cents - price;
  // The price is in cents. With 30_000 left and 10 days to go, a price of 25_000 leaves 500 a day
  // and gets the hesitant yes, 10_000 leaves 2_000 a day and gets the blessing, and 31_000 is a
  // no. Spending everything leaves 0, which is still the hesitant yes.
  const verdict =
    after < 0
      ? `Honestly? No. You’d be ${cash(-after)} short before payday. I’m sorry. So is my spreadsheet.`
      : after / rest.days < 1_000
        ? `Technically, yes. But you’d have ${cash(after)} for the ${plural(rest.days, 'day')} until payday. Sleep on it?`
        : `Yes! You’d still have ${cash(after)} until payday. Go on, you have my blessing.`;
  return [
    {
      text: verdict,
      quick_replies: [ask('What’s left?', 'left until payday'), ask('Upcoming bills', 'bills')],
    },
  ];
}

export function income(talk: Talk, period?: Period): Reply[] {
  const { money, cash, now, day } = talk;
  const quick_replies = [
    ask('What’s left until then?', 'left until payday'),
    ask('Income last month', 'how much did I earn last month'),
  ];
  // A period asks for what really came in, with both its first and last day included; without one,
  // the answer is the expected next pay.
  if (period) {
    const list = money.transactions.filter(
      each => each.cents > 0 && each.day >= period.from && each.day <= period.to && !isExcluded(each),
    );
    const text = list.length
      ? `${cash(sum(list))} came in ${period.name}, in ${plural(list.length, 'payment')}. Lovely stuff.`
      : `Nothing came in ${period.name}.`;
    return [{ text, quick_replies }];
  }
  const next = nextPay(talk);
  if (!next) return noAccounts(talk);
  const days = daysUntil(next.nextDay, now);
  // Presented as the last payment, so this counts on payments being ordered newest first. An
  // income without payments just loses that sentence.
  const [latest] = next.payments;
  const before = latest ? ` The last one came on ${day(latest.day)}.` : '';
  const countdown = days === 1 ? 'One more sleep!' : `${days} more sleeps.`;
  return [
    {
      text: `About ${cash(next.cents)} from ${next.name}, ${when(next.nextDay, talk)}. ${countdown}${before}`,
      quick_replies,
    },
  ];
}
