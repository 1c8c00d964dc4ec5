import { parseISO } from 'date-fns';
import type { Money } from '../../../money/ledger/money';
import { type Asking, howAsked } from './asking';
import type { Language } from './language';
import { findSubject, placeCalled } from './mentions';
import { monthNames } from './names';
import { ALWAYS, days, type Moment, type Period, type Time } from './periods';
import { priceIn } from './prices';
import type { Subject } from './subjects';
import { inPlainTerms, inShortForms } from './synonyms';
import { isThing } from './things';
import { findTimes, together } from './times';
import { plain } from './words';

/** A message as it was understood. */
export type Question = Asking & {
  /** Plain and spelt right. */
  words: string;
  /** One word for each meaning, and marks for what it is about: "how much did i spend on _thing _past". */
  gist: string;
  /** The same, with its things and sums by their names. */
  said: string;
  /** What something costs, in cents. */
  price?: number;
  /** The time that is over, or still to come: "on Friday" may be both. */
  past?: Period;
  ahead?: Period;
  /** The second of two times: "more in May than in April". */
  other?: Period;
  /** Further times that want an answer of their own: "in May and in October". */
  further?: Pick<Question, 'past' | 'ahead'>[];
  /** A time that nobody can place: "since the wedding". */
  unclear?: string;
  subject?: Subject;
  /** What sounds like a thing or a shop, and isn't among this person's payments. */
  unknown?: string;
  /** Other such things, beside those that are: "clothes and shoes". */
  missing?: string[];
  /** What makes less of a thing than payments tell: "dog food". */
  narrower?: string;
};

/** Of somebody who has said nothing in particular. */
export const nothing: Question = { words: '', gist: '', said: '', amount: 0 };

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
    .replace(/(?<![\d/])(\d\d?)\/(20\d\d)\b/g, (written, month, year) =>
      monthNames[month - 1] ? `${monthNames[month - 1]} ${year}` : written,
    )
    .replace(/\b(?!24\/7)(\d\d?)\/(\d\d?)(?:\/(\d{2,4}))?\b/g, (written, first, second, year) =>
      // 5/20 is a day in May, wherever it was typed.
      (country === 'US' && Number(first) <= 12) || Number(second) > 12
        ? dated(written, second, first, year)
        : dated(written, first, second, year),
    );
};

/** Times that only the one who asks could place. */
const unplaced =
  /\b(?:since(?! when)|during|while|when (?:i|we) (?:was|were|went|got|\w+ed)) \S+(?: \S+){0,3}|\b(?:after|before|on) (?:my|our|the) (?:trip|wedding|holidays?|vacation|birthday|party|move|exams?|divorce|baby)\b|\b(?:in|over|last|this|next) (?:ramadan|lent|term|season|semester|decade|century)\b|\S+ \S+ ago\b/;

/** "How much rent have I paid in total?" */
const inAll = /\b(?:have i|i have|did i|was|were) .*\b(?:in total|altogether|all in all)\b/;
const sinceFirst = ({ firstDay, now }: Moment) =>
  firstDay ? days(ALWAYS, parseISO(firstDay), now) : undefined;
/** "Since I went to the cinema" asks when that was. */
const sinceThing = /\bsince (?:i|we|my) (?:\w+ ){0,4}_(?:thing|bill)/;
/** "Yesterday and today" */
const listing =
  /_(?:past|ahead|time) (?:please )?(?:(?:and|plus) (?:in |on |the |for |also |how |much |what )*)?_(?:past|ahead|time)/;
const isJoined = /_(?:past|ahead|time) (?:please )?(?:and|plus)\b/;
/** "Was it more in May and June?" wants the two held against each other. */
const weighing =
  /\b(?:compar\w*|differen\w*|more|less|better|worse|cheaper|dearer|higher|lower|versus|vs|than)\b/;

const THING = '_(?:thing|bill)';
const BETWEEN = '(?:and|or|plus|versus) (?:(?:on|for|at|my|the|some) )*';
const beside = [`(?<=${THING}) ${BETWEEN}([a-z]+)(?= (?!${THING})|$)`, `\\b([a-z]+) ${BETWEEN}(?=${THING})`];
const before = `\\b(?:and|any|at|for|in|many|much|my|of|on|some|the) ([a-z]+) (?=${THING})`;

/** Names beside the things that were found, which nobody may drop without a word. */
function namesIn(gist: string, isName: Language['isName']) {
  const at = (pattern: string) =>
    [new RegExp(pattern).exec(gist)?.[1] ?? ''].filter(name => isName(name) && !isThing(name));
  return { missing: beside.flatMap(at), narrower: at(before)[0] };
}

/** "On Friday" may be over or still to come: "did I" and "will I" tell which. */
const turned = ({ past, ahead }: Time, { tense }: Asking): Time => ({
  past: tense === 'future' && ahead ? undefined : past,
  ahead: tense === 'past' && past ? undefined : ahead,
});

/** What they call the only card with credit that they have: ours. */
const ourCard = /\bcredit (?:card|builder)\b(?! card)|\bplastic\b(?! card| one)/g;

const anyOne = /(\bdo (?:i|we) .*\b)in (an? (?:day|week|month|year)\b)/;

export function read(said: string, money: Money, moment: Moment, language: Language): Question {
  const { spelt, isName, nameIn, exactTopic } = language;
  const typed = inShortForms(spelt(plain(withMonths(said, money.person.country))));
  const hasOthers = !money.builderCard || money.accounts.some(({ nature }) => nature === 'credit card');
  const words = hasOthers ? typed : typed.replace(ourCard, 'card');
  // "How much do I earn in a week?" means any.
  const { times: all, rest } = findTimes(
    words
      .replace(anyOne, '$1$2')
      .replace(/\b(most .*)\bin an? (?=(?:day|week|month) \w)/, '$1in one ')
      .replace(/^(?:the |my )?(\w+) aside\b/, 'apart from $1'),
    moment,
  );
  // "Did it ever drop below zero this year?" asks about this year.
  const times = all.length > 1 ? all.filter(({ past }) => past?.name !== ALWAYS) : all;
  const things = findSubject(rest, money);
  const { subject } = things;
  const gist = inPlainTerms(
    things.rest.replace(/\$\d[\d.]*/g, '_sum').replace(/(?<= |^)\d[\d.]*(?= |$)/g, '_number'),
  );
  const asked = howAsked(words, rest, gist);
  const { missing, narrower } = namesIn(gist, isName);
  const unknown = things.unknown && narrower ? `${narrower} ${things.unknown}` : things.unknown;
  const isList = listing.test(gist) && !weighing.test(gist);
  const isApart = /_\w+ and (?:how much|what)\b/.test(gist);
  const [first, second, ...others] = isList && !isApart ? together(times, isJoined.test(gist)) : times;
  // "At 7 Eleven"
  const numbered = times.length === 0 ? /\bat (\d+(?: \d+)*)$/.exec(rest)?.[1] : undefined;
  const name = unknown ?? (subject ? undefined : (numbered ?? nameIn(gist)));
  const place = name && !unknown && !exactTopic(gist) ? placeCalled(name, money) : undefined;
  return {
    ...asked,
    words,
    said: inPlainTerms(rest),
    gist: place ? gist.replace(name!, place.mark) : gist,
    price: priceIn(rest),
    ...(first ? turned(first, asked) : subject && inAll.test(words) && { past: sinceFirst(moment) }),
    other: second?.past,
    unclear: times.length === 0 && !sinceThing.test(gist) ? unplaced.exec(rest)?.[0] : undefined,
    further: isList && second && isJoined.test(gist) ? [second, ...others] : undefined,
    subject: subject ?? place?.subject,
    unknown: place ? undefined : name,
    missing: [...(things.missing ?? []), ...missing],
    narrower,
  };
}
