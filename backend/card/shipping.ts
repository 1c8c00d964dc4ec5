import { addDays, differenceInCalendarDays, parseISO } from 'date-fns';
import { toDay } from '../money/ledger/schedule';
import type { CardBook } from './book';

/** Days after the order. */
const PRODUCED = 1;
const PRINTED = 2;
const POSTED = 4;
const EARLIEST = 8;
const LATEST = 14;

export const latestArrivalFrom = (day: Date) => toDay(addDays(day, LATEST));

/** Where the plastic card is, reckoned from the day on which it was ordered. */
export function shippingOf({ order }: CardBook, now: Date) {
  if (!order) return undefined;
  const ordered = parseISO(order.at);
  const age = differenceInCalendarDays(now, ordered);
  const after = (days: number) => toDay(addDays(ordered, days));
  const isPosted = age >= POSTED;
  return {
    state: order.isActivated ? 'activated' : isPosted ? 'shipped' : age >= PRINTED ? 'created' : 'creating',
    /** As the card’s own record has it. */
    cardState: order.isActivated ? null : order.isReplacement && !isPosted ? 'reissued' : 'shipping',
    hasArrived: age > LATEST,
    orderedOn: after(0),
    producedOn: age >= PRODUCED ? after(PRODUCED) : null,
    dueOutOn: after(POSTED),
    postedOn: isPosted ? after(POSTED) : null,
    earliest: after(EARLIEST),
    latest: after(LATEST),
    address: order.address,
  };
}
