/*
 * Serves and changes a person's profile, and holds the rules for their details that other sign-up
 * code shares. Sent fields go through checkDetails first, and saveDetails may run only if that
 * returns an empty list, since it stores values without testing them. The person's record is
 * changed in place, so the document built afterwards already shows the new values. The lookup by
 * phone number is open to callers who aren't signed in and gives back a masked email.
 */
import { differenceInYears, parseISO } from 'date-fns';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { formatMoney } from '../money/ledger/amounts';
import { toDay } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { pictureUrl } from '../pictures';
import { inviteCodeOf } from '../saving/earning/invitations';
import { proofsOf } from './proofs';

/** While somebody's number is being looked into, what it is compared with has to stay. */
const lockedDetails = (backend: Backend, { id }: Person) =>
  proofsOf(backend, id).states['vorda-kyc'] === 'processing'
    ? Object.fromEntries(
        ['first-name', 'last-name', 'date-of-birth'].map(field => [
          field,
          'We’re checking this right now, so it can’t be changed',
        ]),
      )
    : {};

/**
 * Names in camel case leave here with dashes, as dateOfBirth does in "date-of-birth"; the address
 * lines are written in that form already. A missing SSN or chosen name is sent as an empty string.
 */
function userDocument(backend: Backend, person: Person) {
  const { address } = person;
  return document(
    resource('user', person.id, {
      intercomUserId: person.id,
      chosenName: person.chosenName ?? '',
      firstName: person.firstName,
      lastName: person.lastName,
      enabledFeatures: [],
      email: person.email,
      timeZone: person.country === 'GB' ? 'Europe/London' : 'America/New_York',
      currencyCode: person.currency,
      inviteCode: inviteCodeOf(person),
      autoSaveEnabled: false,
      phoneNumber: person.phone,
      bestPhoneNumber: person.phone,
      'line-1': address.line1,
      'line-2': address.line2,
      city: address.city,
      usState: address.state,
      postcode: address.zip,
      dateOfBirth: person.dateOfBirth,
      ssn: person.ssn ?? '',
      'kyc-validation-messages': lockedDetails(backend, person),
      trackingStatus: person.trackingStatus ?? null,
    }),
  );
}

/** Some forms send a day as "2001-01-21", others as "Sun Jan 21 2001". */
const toDate = (text: string) => (/^\d{4}-/.test(text) ? parseISO(text) : new Date(text));

/** What is wrong with a value, by the name of its field. */
const faults: Record<string, (value: string, now: Date) => string | false> = {
  email: value => !/^\S+@\S+\.\S+$/.test(value) && 'That doesn’t look like an email address',
  // Anything but digits is dropped first, so "+1 202-555-0102" becomes 12025550102 and then loses
  // its 1. The leading digit goes only if exactly ten follow, so a ten-digit number that starts
  // with 0 or 1 stays whole.
  phone_number: value => {
    // A 1 in the US, or a 0 in Britain, may stand before the ten.
    const { length } = value.replace(/\D/g, '').replace(/^[01](?=\d{10}$)/, '');
    return length !== 10 && `That phone number is too ${length < 10 ? 'short' : 'long'}`;
  },
  // Written as "not at least 18" because an unreadable date gives NaN, and any comparison with NaN
  // is false: such a date is refused too, where "under 18" would let it through. The 18th birthday
  // itself counts.
  date_of_birth: (value, now) =>
    !(differenceInYears(now, toDate(value)) >= 18) && 'You must be 18 or over to use Fenu',
  ssn: value => !/^\d{9}$/.test(value) && 'An SSN has nine digits',
  // Takes a US zip such as 78704 or 78704-1234, or a British postcode such as SW1A 1AA, in either
  // case and with or without the space.
  postcode: value =>
    !/^(\d{5}(-\d{4})?|[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2})$/i.test(value) && 'That isn’t a zip code',
};

type Details = Record<string, string>;

/** What is wrong with details that somebody wants to have, field by field. */
export function checkDetails(backend: Backend, person: Person, sent: Details) {
  const errors = Object.entries(sent).flatMap(([field, value]) => {
    // A field without a rule, such as first_name, passes unchecked. The value is made a string
    // first, so an SSN sent as a number is tested like any other.
    const detail = faults[field]?.(String(value), backend.now());
    return detail ? [{ field, detail }] : [];
  });
  const owner = sent.email && people(backend).find(sent.email);
  // Compared by identity: sending one's own email again is no fault.
  if (owner && owner !== person) errors.push({ field: 'email', detail: 'That email is taken' });
  return errors;
}

/** What is not sent stays as it is. */
export function saveDetails(person: Person, sent: Details) {
  // Most fields use ??, so an empty string overwrites: sending "" as line_2 clears it. The date of
  // birth is different, since "" leaves the old one. The address is replaced by a new object, so
  // whoever still holds the former one keeps the old values.
  const { address } = person;
  Object.assign(person, {
    chosenName: sent.chosen_name ?? person.chosenName,
    firstName: sent.first_name ?? person.firstName,
    lastName: sent.last_name ?? person.lastName,
    dateOfBirth: sent.date_of_birth ? toDay(toDate(sent.date_of_birth)) : person.dateOfBirth,
    email: sent.email ?? person.email,
    phone: sent.phone_number ?? person.phone,
    ssn: sent.ssn ?? person.ssn,
    trackingStatus: sent.native_app_tracking_status ?? person.trackingStatus,
    address: {
      line1: sent.line_1 ?? address.line1,
      line2: sent.line_2 ?? address.line2,
      city: sent.city ?? address.city,
      state: sent.us_state ?? address.state,
      zip: sent.postcode ?? address.zip,
    },
  });
}

export const user: BackendModule = backend => {
  const { find } = people(backend);

  return {
    'GET api/v1/users/me': ({ userId }) => userDocument(backend, find(userId)!),

    'PATCH api/v1/users/me': ({ userId, body }) => {
      const person = find(userId)!;
      const sent: Record<string, string> = body.data?.attributes ?? {};
      const errors = checkDetails(backend, person, sent);
      // Thrown before anything is saved, so one wrong field holds back the whole edit.
      if (errors.length > 0) throw refuse(422, { errors });

      saveDetails(person, sent);
      return userDocument(backend, person);
    },

    'GET api/v1/apps_flyer_attribution_records': () => document([]),

    'GET api/v1/notification_acceptance_screen_template': call => ({
      template_name: 'chat_messages_template',
      template_vars: {
        background_colour: '#341cff',
        headline_colour: '#ffffff',
        headline_copy: 'Let me nag you',
        h2_colour: '#99ffcb',
        h2_copy: 'For your own good',
        chat_messages: [
          'Say, rent’s due tomorrow 👀',
          `Or you’ll be ${formatMoney(4000, find(call.userId)!.currency)} short`,
        ],
        cta_copy: 'Go on then',
        illustration_url: pictureUrl(call, `pages/emoji/${encodeURIComponent('🔔')}.svg`),
      },
    }),

    /** Who has this number? Only a hint of the address is given away. */
    'GET api/v1/users/check': open(({ query }) => {
      const phone = query.phone_number ?? '';
      // At least ten digits are needed, with any other characters between them, before the search
      // is made. A shorter number gets the same 404 as an unknown one.
      const person = /(\d\D*){10}/.test(phone) && find(phone);
      if (!person) throw refuse(404, { error: 'not_found' });
      // The first letter stays and a star replaces each other letter, but never fewer than three:
      // "sam" becomes "s***", just as "al" becomes "a***", so a very short name doesn't show its
      // length.
      const [name = '', host] = person.email.split('@');
      return {
        masked_email: `${name[0]}${'*'.repeat(Math.max(3, name.length - 1))}@${host}`,
        last_interaction_at: backend.now().toISOString(),
      };
    }),
  };
};
