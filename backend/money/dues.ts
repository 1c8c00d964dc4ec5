import { parseISO } from 'date-fns';
import type { Regular } from './money';
import { nextDue } from './schedule';

/** Those that the user has said are right. */
export const confirmed = (list: Regular[]) => list.filter(({ state }) => state === 'confirmed');

export type Due = { bill: Regular; day: string; cents: number };

/** What falls due until a day, soonest first. What comes every week or two does so more than once a month. */
export function dueUntil(last: string, bills: Regular[]): Due[] {
  const all = bills.flatMap(bill => {
    const dues: Due[] = [];
    let day = bill.nextDay;
    while (day <= last && day !== dues.at(-1)?.day) {
      dues.push({ bill, day, cents: bill.cents });
      day = nextDue(bill.schedule, bill.nextDay, parseISO(day));
    }
    return dues;
  });
  return all.sort((a, b) => a.day.localeCompare(b.day));
}
