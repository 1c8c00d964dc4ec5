import { formatISO, subDays, subHours, subMonths, subYears } from 'date-fns';
import type { Backend } from './backend';

export type Person = {
  id: string;
  /** Short name of a seeded person, for sign-in and tests: "saver". Those who sign up have none. */
  name?: string;
  /** A test person has the life and the past of the seeded one of this name. */
  model?: string;
  email: string;
  /** Digits only, as typed in the person's own country. */
  phone: string;
  firstName: string;
  lastName: string;
  /** What the assistant calls them, when it is not the first name. */
  chosenName?: string;
  dateOfBirth: string;
  country: 'US' | 'GB';
  currency: 'USD' | 'GBP';
  address: { line1: string; line2: string; city: string; state: string; zip: string };
  ssn?: string;
  /** What they answered when the phone asked whether the app may track them. */
  trackingStatus?: string;
  createdAt: string;
  plan: 'free' | 'subscribed';
  /** When it has turned from one into the other, the latest last. */
  planTurns?: string[];
  /**
   * The linked bank: whose kind of money it holds, and the day its history begins. Null before linking. Whoever has
   * linked it in the app has told nothing yet about bills and pay.
   */
  bank: { life: Life; since: string; isNew?: boolean } | null;
  /** Their account is deleted. Nobody gets its number again, and what still falls due finds whose it was. */
  isGone?: true;
};

export type Life = 'saver' | 'spender' | 'londoner' | 'juggler' | 'builder';

type NewPerson = Partial<Omit<Person, 'id'>> & { email: string };

const nobody: Omit<Person, 'id' | 'email' | 'createdAt'> = {
  phone: '',
  firstName: '',
  lastName: '',
  dateOfBirth: '',
  country: 'US',
  currency: 'USD',
  address: { line1: '', line2: '', city: '', state: '', zip: '' },
  plan: 'free',
  bank: null,
};

export function seededPeople(now: Date): Person[] {
  const since = formatISO(subYears(now, 1), { representation: 'date' });
  return [
    {
      ...nobody,
      id: '1001',
      name: 'saver',
      email: 'maya@fenu.test',
      phone: '2025550101',
      firstName: 'Maya',
      lastName: 'Torres',
      dateOfBirth: '1991-04-12',
      address: { line1: '18 Juniper Street', line2: 'Apt 4', city: 'Portland', state: 'OR', zip: '97205' },
      ssn: '900451001',
      createdAt: subMonths(now, 14).toISOString(),
      plan: 'subscribed',
      bank: { life: 'saver', since },
    },
    {
      ...nobody,
      id: '1002',
      name: 'spender',
      email: 'jordan@fenu.test',
      phone: '2025550102',
      firstName: 'Jordan',
      lastName: 'Blake',
      chosenName: 'JB',
      dateOfBirth: '1998-09-30',
      address: { line1: '902 Magnolia Avenue', line2: '', city: 'Austin', state: 'TX', zip: '78704' },
      createdAt: subMonths(now, 5).toISOString(),
      bank: { life: 'spender', since },
    },
    {
      ...nobody,
      id: '1003',
      name: 'newcomer',
      email: 'sam@fenu.test',
      phone: '2025550103',
      firstName: 'Sam',
      lastName: 'Okafor',
      dateOfBirth: '2001-01-21',
      createdAt: subHours(now, 1).toISOString(),
    },
    {
      ...nobody,
      id: '1004',
      name: 'londoner',
      email: 'priya@fenu.test',
      phone: '07700900104',
      firstName: 'Priya',
      lastName: 'Shah',
      dateOfBirth: '1994-11-03',
      country: 'GB',
      currency: 'GBP',
      address: { line1: '7 Lantern Mews', line2: '', city: 'London', state: '', zip: 'E8 3RX' },
      createdAt: subMonths(now, 20).toISOString(),
      bank: { life: 'londoner', since },
    },
    {
      ...nobody,
      id: '1005',
      name: 'juggler',
      email: 'dana@fenu.test',
      phone: '2025550105',
      firstName: 'Dana',
      lastName: 'Whitfield',
      dateOfBirth: '1987-06-17',
      address: { line1: '44 Harbor Road', line2: 'Unit B', city: 'Tampa', state: 'FL', zip: '33602' },
      ssn: '900451005',
      createdAt: subDays(now, 200).toISOString(),
      plan: 'subscribed',
      bank: { life: 'juggler', since },
    },
    {
      ...nobody,
      id: '1006',
      name: 'builder',
      email: 'rosa@fenu.test',
      phone: '2025550106',
      firstName: 'Rosa',
      lastName: 'Delgado',
      dateOfBirth: '1993-02-08',
      address: { line1: '310 Canyon Road', line2: '', city: 'Phoenix', state: 'AZ', zip: '85004' },
      ssn: '900451006',
      createdAt: subMonths(now, 8).toISOString(),
      plan: 'subscribed',
      bank: { life: 'builder', since },
    },
  ];
}

/** Everyone the backend knows. The records are live: what is changed on them is kept. */
export function people(backend: Backend) {
  const all = backend.keep('people', () => seededPeople(backend.now()));

  return {
    all,
    /** By id, short name, e-mail address or phone number, however it is written. */
    find(who: string): Person | undefined {
      const text = who.trim().toLowerCase();
      const phone = lastDigits(who);
      return all.find(
        each =>
          each.id === text ||
          (!each.isGone &&
            (each.name === text ||
              each.email.toLowerCase() === text ||
              (phone.length === 10 && lastDigits(each.phone) === phone))),
      );
    },
    add(person: NewPerson): Person {
      const added: Person = {
        ...nobody,
        address: { ...nobody.address },
        createdAt: backend.now().toISOString(),
        ...person,
        id: String(1001 + all.length),
      };
      all.push(added);
      return added;
    },
    remove(id: string) {
      const place = all.findIndex(each => each.id === id);
      all[place] = { ...nobody, id, email: '', createdAt: all[place]!.createdAt, isGone: true };
    },
  };
}

/** Who has asked for their account to be deleted, by id, and when. */
export const deletionRequests = (backend: Backend) =>
  backend.keep('deletions', () => ({}) as Record<string, string>);

/** Whether somebody had the plan at a moment: every turn since then undoes another one. */
export const hadPlan = ({ plan, planTurns = [] }: Person, at: Date) =>
  (plan === 'subscribed') === (planTurns.filter(turn => new Date(turn) > at).length % 2 === 0);

/** Whose past somebody has, by short name; none for those who have signed up. */
export const pastNameOf = (person?: Person) => person?.model ?? person?.name ?? '';

/** A number is the same with and without its country code. */
const lastDigits = (phone: string) => phone.replace(/\D/g, '').slice(-10);
