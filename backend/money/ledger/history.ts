import { addDays, addYears, eachDayOfInterval, getDay, getHours, parseISO, set } from 'date-fns';
import type { Life } from '../../people';
import type { CategoryKey } from './categories';
import { type Habit, lives, type Recurring } from './lives';
import { type MerchantKey, merchants } from './merchants';
import { isDue, toDay, workingDay } from './schedule';

/** One movement on one account, in cents; money out is negative. */
export type Movement = {
  id: string;
  day: string;
  hour: number;
  /** The day the bank posts it. Until then it is pending. */
  settledOn: string;
  account: string;
  cents: number;
  description: string;
  merchant?: MerchantKey;
  category: CategoryKey;
  /** The bill or pay it belongs to. */
  recurring?: string;
  /** What kind of movement of our own card it is. */
  internalCategory?: string;
};

type Dated = Recurring & { known: Date };
type Plot = { id: string; life: Life; since: string };

/**
 * What happened on someone's accounts from the first day until now, oldest first. The same person and
 * day always give the same movements: as the clock moves on, new ones are added and none changes.
 */
export function movementsUntil(plot: Plot, now: Date): Movement[] {
  const key = [plot.id, plot.life, plot.since].join();
  const today = toDay(now);
  let lived = remembered.get(key);
  if (!lived || lived.until < today) {
    if (remembered.size > 50) remembered.clear();
    lived = { until: today, movements: live(plot, now) };
    remembered.set(key, lived);
  }
  const hour = getHours(now);
  return lived.movements.filter(each => each.day < today || (each.day === today && each.hour <= hour));
}

/** A life is told once, and then looked at as of any moment. */
const remembered = new Map<string, { until: string; movements: Movement[] }>();

/** The day from which weekly and fortnightly payments count: some days after the first year. */
const paydayOf = (since: string) => toDay(workingDay(addDays(addYears(parseISO(since), 1), 3)));

/** A day on which a recurring payment is known to fall. */
export function knownDayOf({ day, month = 1 }: Recurring, since: string): string {
  return day ? toDay(set(parseISO(since), { month: month - 1, date: day })) : paydayOf(since);
}

/** All that happens up to the end of a day. */
function live({ id, life, since }: Plot, end: Date): Movement[] {
  const plan = lives[life];
  const balances = Object.fromEntries(plan.accounts.map(({ key, openingCents }) => [key, openingCents]));
  const main = plan.accounts[0]!.key;
  const movements: Movement[] = [];
  const dated = (each: Recurring) => ({ ...each, known: parseISO(knownDayOf(each, since)) });
  const pays = plan.pay.map(dated);
  const bills = plan.bills.map(dated);
  const spokenFor = moneySpokenFor(
    bills,
    pays,
    eachDayOfInterval({ start: parseISO(since), end: addDays(end, 90) }),
  );

  for (let date = parseISO(since); date <= end; date = addDays(date, 1)) {
    const day = toDay(date);
    const random = randomFrom(`${id} ${day}`);
    const today: Movement[] = [];

    const move = (movement: Partial<Movement> & Pick<Movement, 'cents' | 'category' | 'description'>) => {
      const complete = { id: '', day, hour: 0, settledOn: day, account: main, ...movement };
      balances[complete.account]! += complete.cents;
      today.push(complete);
    };
    const transfer = (from: string, to: string, cents: number, description: string) => {
      move({ account: from, cents: -cents, category: 'excluded', description });
      move({ account: to, cents, category: 'excluded', description });
    };
    const pay = (recurring: Recurring, sign: 1 | -1) => {
      const { name, category } = merchants[recurring.merchant];
      const { key, merchant, hour = 0 } = recurring;
      const cents = sign * between(recurring.cents, random());
      move({ cents, category, description: name, merchant, hour, recurring: key });
    };

    const due = ({ schedule, known }: Dated) => isDue(schedule, known, date);
    const paydays = pays.filter(due);
    const spare = balances[main]! - (plan.saves?.keepCents ?? 0);
    if (plan.saves && paydays.length && spare > 5_000) {
      transfer(main, plan.saves.into, Math.floor(spare / 5_000) * 5_000, 'Transfer to savings');
    }
    for (const each of paydays) pay(each, 1);

    for (const bill of bills.filter(due)) {
      pay(bill, -1);
      if (plan.overdraftFeeCents && balances[main]! < 0) {
        move({ cents: -plan.overdraftFeeCents, category: 'bankCharges', description: 'Overdraft fee' });
      }
    }

    if (plan.creditCard && date.getDate() === plan.creditCard.day) {
      const { account } = plan.creditCard;
      const owed = Math.max(0, -balances[account]!);
      move({ account, cents: -Math.round(owed * 0.018), category: 'bankCharges', description: 'Interest' });
      transfer(main, account, Math.round(owed / 10), 'Card payment');
    }

    plan.habits.forEach((habit, i) => {
      const cents = between(habit.cents, random() ** 1.6);
      const merchant = habit.merchants[Math.floor(random() * habit.merchants.length)]!;
      const happens = random() < chance(habit, date);
      const account = habit.account ?? main;
      const affordable =
        account !== main || balances[main]! - cents > 300 + (plan.careless ? 0 : spokenFor[day]!);
      if (i > 0 && !(happens && affordable)) return;
      const { name, category } = merchants[merchant];
      // The day's first purchase is posted at once; the bank takes a day for the others.
      const settledOn = i === 0 ? day : toDay(addDays(date, 1));
      const hour = i === 0 ? 0 : habit.hour;
      move({ account, cents: -cents, category, description: name, merchant, hour, settledOn });
    });

    today.forEach((movement, i) => {
      movement.id = `${id}-${day.replaceAll('-', '')}-${i + 1}`;
    });
    movements.push(...today.sort((a, b) => a.hour - b.hour));
  }

  return movements;
}

/** How often it happens on a day, from 0 to 1. */
function chance({ perWeek, weekend }: Habit, date: Date): number {
  if (!weekend) return perWeek / 7;
  return (perWeek / 7) * ([5, 6, 0].includes(getDay(date)) ? 1.75 : 0.44);
}

/** For each day, what the main account must hold so that the bills before the next paydays can be paid. */
function moneySpokenFor(bills: Dated[], pays: Dated[], dates: Date[]): Record<string, number> {
  const needed: Record<string, number> = {};
  let later = 0;
  for (const date of dates.reverse()) {
    needed[toDay(date)] = later;
    for (const { cents, schedule, known } of bills) if (isDue(schedule, known, date)) later += cents[1];
    for (const { cents, schedule, known } of pays) if (isDue(schedule, known, date)) later -= cents[0];
    later = Math.max(0, later);
  }
  return needed;
}

export const between = ([lowest, highest]: [number, number], share: number) =>
  Math.round(lowest + (highest - lowest) * share);

/** Numbers from 0 to 1 that are always the same for the same text. */
export function randomFrom(text: string): () => number {
  let seed = 2166136261;
  for (const letter of text) seed = Math.imul(seed ^ letter.charCodeAt(0), 16777619);
  return () => {
    seed = (seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}
