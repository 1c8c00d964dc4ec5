import { addDays, max, parseISO, subDays } from 'date-fns';
import type { Expectation, Regular, Said } from './records';
import { FEW_DAYS, isDue, nextDue, type Schedule, toDay } from './schedule';

/** Of what comes more than once a month, a payment long before the day that was named is another one. */
const often: Schedule[] = ['weekly', 'fortnightly', 'semi_monthly'];

type Rhythm = { schedule: Schedule; known: string };

/** When the next payment is due. `paid` are the days of those made, newest first. */
export function nextPayment(seen: Rhythm, said: Expectation, paid: string[], now: Date) {
  const today = toDay(now);
  const { schedule = seen.schedule, nextDay: chosen, paidUntil = chosen } = said;
  const earliest = chosen && often.includes(schedule) ? toDay(subDays(parseISO(chosen), FEW_DAYS)) : '';
  // What has been paid since is the payment that was meant, also if it came earlier or later than they thought.
  const met = paidUntil === undefined ? undefined : paid.findLast(day => day > paidUntil && day >= earliest);
  const isOver = schedule === 'one_off' && met !== undefined;
  const known = !met ? (chosen ?? seen.known) : schedule === seen.schedule ? seen.known : met;
  const latest = met || !chosen ? paid[0] : undefined;
  const restsUntil = latest ? addDays(parseISO(latest), FEW_DAYS) : subDays(now, 1);
  const isResting = toDay(restsUntil) >= today || paid[0] === today;
  const isToday = !isOver && isDue(schedule, parseISO(known), now) && !isResting;
  const isAhead = !met && chosen !== undefined && chosen > today;
  return {
    nextDay: isAhead ? chosen : isToday ? today : nextDue(schedule, known, max([now, restsUntil])),
    isOver,
    missedDay: !met && chosen !== undefined && chosen < today ? chosen : undefined,
  };
}

/** An amount that was expected anyway is nothing new: it goes on following the payments. */
export function onlyNews<Said extends Expectation>({ cents, ...said }: Said, expected: number) {
  return cents === undefined || cents === expected ? said : { ...said, cents };
}

/** All that the user has said, with what they say now. A new rhythm without a day goes on from the expected one. */
export function heed({ nextDay, isOver, payments, cents, said: before }: Regular, now: Expectation): Said {
  const said = { ...before, ...onlyNews(now, cents) };
  const latest = payments[0]?.day ?? '';
  const goesOn = isOver && now.schedule ? nextDue(now.schedule, latest, parseISO(latest)) : nextDay;
  const day = now.nextDay ?? (now.schedule && goesOn);
  if (!day) return said;
  // Whoever names a day on which it has been paid already means that payment.
  return { ...said, nextDay: day, paidUntil: day > latest ? latest : toDay(subDays(parseISO(day), 1)) };
}
