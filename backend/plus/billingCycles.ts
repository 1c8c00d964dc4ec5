import { addDays, format, isValid, parseISO } from 'date-fns';
import { type Backend, type BackendModule, refuse } from '../backend';
import { document, type Resource, resource } from '../jsonApi';
import { describeCycle, placeOf } from '../money/ledger/billingCycle';
import { moneyOf } from '../money/ledger/money';
import { isDue, toDay } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { chooseBillingDay, isPaidYearly, nextBillingDay, paidUntil } from './subscription';

const DAYS_OFFERED = 31;

/** A cycle begins with its first bill, and its id says when that is. */
function cycleOn(day: string, isYearly: boolean): Resource {
  const date = parseISO(day);
  return resource('date_sequence', `from-${day}`, {
    date: day,
    weekday: format(date, 'EEEE').toLowerCase(),
    position: placeOf(date) + 1,
    recurrence: isYearly ? 'yearly' : 'monthly',
    description: describeCycle(day, isYearly),
  });
}

const invalid = (field: string) => refuse(422, { errors: [{ field, code: 'invalid' }] });

const readDay = (text: unknown, field: string) => {
  const day = String(text);
  if (!/^\d{4}-\d\d-\d\d$/.test(day) || !isValid(parseISO(day))) throw invalid(field);
  return day;
};

/** Any day of a month, from when the next bill is due: what is paid for already isn't paid for again. */
function daysOffered(backend: Backend, person: Person) {
  const first = parseISO(paidUntil(backend, person));
  const days = Array.from({ length: DAYS_OFFERED }, (_, i) => toDay(addDays(first, i)));
  // Whoever has put a bill off may be past the first of them.
  return days.filter(day => day > toDay(backend.now()));
}

/** The day on which the paid tier is paid for, and how it comes to lie where the user gets paid. */
export const billingCycles: BackendModule = backend => ({
  'GET api/v1/incomes/billing_cycle_predictions': ({ userId }) => {
    const { person, incomes, mainIncome = incomes[0] } = moneyOf(backend, userId);
    const dates = daysOffered(backend, person);
    const paydays = dates.filter(
      day => mainIncome && isDue(mainIncome.schedule, parseISO(mainIncome.nextDay), parseISO(day)),
    );
    // The first one is proposed: nobody needs to move the bill to where it is.
    const current = nextBillingDay(backend, person);
    const others = paydays.filter(day => day !== current);
    const isYearly = isPaidYearly(backend, person);
    const proposed = [...others, ...paydays.filter(day => day === current)];
    return document(
      proposed.map(day => cycleOn(day, isYearly)),
      { dates },
    );
  },

  'GET api/v1/date_sequences/find': ({ userId, query }) =>
    document(cycleOn(readDay(query.date, 'date'), isPaidYearly(backend, people(backend).find(userId)!))),

  'POST api/v1/billing_cycle': ({ userId, body }) => {
    const id = String(body.data?.attributes?.date_sequence_id);
    const day = readDay(id.replace('from-', ''), 'date_sequence_id');
    const person = people(backend).find(userId)!;
    if (!daysOffered(backend, person).includes(day)) throw invalid('date_sequence_id');
    chooseBillingDay(backend, person, day);
    return document(cycleOn(day, isPaidYearly(backend, person)));
  },
});
