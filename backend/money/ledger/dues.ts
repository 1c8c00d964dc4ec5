import { parseISO, subDays } from 'date-fns';
import { onlyNews } from './expectations';
import type { LaterExpectation, Regular } from './records';
import { dueAfter, FEW_DAYS, toDay } from './schedule';

/** Those that the user has said are right. */
export const confirmed = (list: Regular[]) => list.filter(({ state }) => state === 'confirmed');

export type Due = {
  bill: Regular;
  day: string;
  cents: number;
  /** 1 is the bill's very next payment. */
  number: number;
};

/** What falls due until a day, soonest first. What comes every week or two does so more than once a month. */
export function dueUntil(last: string, bills: Regular[]): Due[] {
  const all: Due[] = [];
  for (const bill of bills) {
    for (const due of duesOf(bill)) {
      if (due.day > last) break;
      all.push(due);
    }
  }
  return all.sort((a, b) => a.day.localeCompare(b.day));
}

/** One after the other, without an end. */
function* duesOf(bill: Regular): Generator<Due, void> {
  if (bill.isOver) return;
  let { later, nextDay: known, schedule, cents } = bill;
  let day = known;
  for (let number = 1; ; number++) {
    yield { bill, day, cents, number };
    const next = dueAfter(schedule, known, day);
    if (next === day) return;
    day = next;
    if (later && day >= later.from) {
      ({ nextDay: known, schedule = schedule, cents = cents } = later);
      day = known;
      later = undefined;
    }
  }
}

type Said = Pick<LaterExpectation, 'cents' | 'schedule'> & { nextDay?: string };

/** What the user says of a payment after the next one. It holds from there on, and leaves those before it alone. */
export function heedLater(bill: Regular, number: number, said: Said): LaterExpectation | undefined {
  let before = '';
  for (const due of duesOf(bill)) {
    if (due.number === number && before) {
      const isKnown = bill.later && due.day >= bill.later.nextDay;
      const nextDay = said.nextDay && said.nextDay > before ? said.nextDay : due.day;
      return {
        ...(isKnown && bill.later),
        ...onlyNews(said, due.cents),
        nextDay,
        paidUntil: before,
        from: isKnown ? bill.later!.from : toDay(subDays(parseISO(due.day), FEW_DAYS)),
      };
    }
    if (due.number >= number) break;
    before = due.day;
  }
  return bill.later;
}
