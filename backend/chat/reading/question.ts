import type { Money } from '../../money/money';
import { type Moment, monthNames } from './calendar';
import type { Language } from './language';
import type { Period } from './periods';
import { priceIn } from './prices';
import { spelt } from './spelling';
import { findSubject, type Subject } from './subjects';
import { inPlainTerms, inShortForms } from './synonyms';
import { findTimes } from './times';
import { plain } from './words';

/** A message as it was understood. */
export type Question = {
  /** Plain and spelt right. */
  words: string;
  /** One word for each meaning, and marks for what it is about: "how much did i spend on _thing _past". */
  gist: string;
  /** What something costs, in cents. */
  price?: number;
  /** The time that is over, or still to come: "on Friday" may be both. */
  past?: Period;
  ahead?: Period;
  /** The second of two times: "more in May than in April". */
  other?: Period;
  /** A time that nobody can place: "since the wedding". */
  unclear?: string;
  subject?: Subject;
  /** What sounds like a thing or a shop, and isn't among this person's payments. */
  unknown?: string;
};

/** Dates in numbers: 12/25 as Americans write Christmas Day, 25/12 as the British do, 2026-12-25 anywhere. */
const withMonths = (text: string, country: string) => {
  const dated = (written: string, day: string, month: string, year = '') => {
    const name = monthNames[Number(month) - 1];
    return name && Number(day) <= 31
      ? `${name} ${Number(day)}${/^\d{4}$/.test(year) ? ` ${year}` : ''}`
      : written;
  };
  return text
    .replace(/\b(20\d\d)-(\d\d?)-(\d\d?)\b/g, (written, year, month, day) => dated(written, day, month, year))
    .replace(/\b(\d\d?)\.(\d\d?)\.(20\d\d)\b/g, (written, day, month, year) =>
      dated(written, day, month, year),
    )
    .replace(/\b(\d\d?)\/(20\d\d)\b/g, (written, month, year) =>
      monthNames[month - 1] ? `${monthNames[month - 1]} ${year}` : written,
    )
    .replace(/\b(?!24\/7)(\d\d?)\/(\d\d?)(?:\/(\d{2,4}))?\b/g, (written, first, second, year) =>
      country === 'US' ? dated(written, second, first, year) : dated(written, first, second, year),
    );
};

/** Times that only the one who asks could place. */
const unplaced =
  /\b(?:since|during|while|when (?:i|we) (?:was|were|went)) \S+(?: \S+){0,3}|\b(?:before|after) (?:my|our|the) (?:trip|wedding|holidays?|vacation|birthday|party|move|exams?|divorce|baby)\b|\b(?:in|over|last|this|next) (?:easter|ramadan|lent|term|season|semester|decade|century)\b/;

export function read(said: string, money: Money, moment: Moment, { isWord, nameIn }: Language): Question {
  const words = inShortForms(spelt(plain(withMonths(said, money.person.country)), isWord));
  const { times, rest } = findTimes(words, moment);
  const { subject, unknown, rest: masked } = findSubject(rest, money);
  const gist = inPlainTerms(
    masked.replace(/\$\d[\d.]*/g, '_sum').replace(/(?<= |^)\d[\d.]*(?= |$)/g, '_number'),
  );
  const [first, second] = times;
  return {
    words,
    gist,
    price: priceIn(rest),
    past: first?.past,
    ahead: first?.ahead,
    other: second?.past,
    unclear: times.length === 0 ? unplaced.exec(rest)?.[0] : undefined,
    subject,
    unknown: unknown ?? (subject ? undefined : nameIn(gist)),
  };
}
