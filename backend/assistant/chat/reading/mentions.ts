import type { Transaction } from '../../../money/ledger/records';
import { dictionaryOf, distinct, type Entry, isRegular, type Known } from './dictionary';
import { ofPlace, type Subject } from './subjects';
import { plain, stem } from './words';

/** "Rid" only looks like a ride, tax is more than the council's, and "my cash" is all of somebody's money. */
const isNoThing = (word: string, before = '') =>
  word === 'rid' || word === 'tax' || (word === 'cash' && /^(?:my|our)$/.test(before));
/** Words that mean more than a thing: "my landlord wants me out", "somebody I met online". */
const sayMore = ['landlord', 'online', 'fun'];

const excluding =
  /\b(?:exclud(?:e|es|ing)|excl|except(?:ing)?|without|besides|apart from|aside from|other than|not (?:counting|including)|minus|ignor(?:e|ing)|leav(?:e|ing) out|but not|outside|not|(?:that|which) (?:isnt|arent|wasnt)(?: an?)?|(?:everything|anything|all) but)(?: (?:for|of|my|the|all|any|on))*$/;
const joining = /^(?:and|or|plus|&|with|as well as|my|the|on|for| )*$/;
const MOST_WORDS = 4;

const markOf = ({ subject, isBill }: Entry) => (subject?.isPayer ? '_payer' : isBill ? '_bill' : '_thing');

type Mention = Entry & { words: string; before: string };
type Found = {
  subject?: Subject;
  unknown?: string;
  /** What was named beside the subject, and isn't among the payments. */
  missing?: string[];
};

/**
 * What a text is about, and the text with a mark in the place of each thing: _bill for what is paid regularly, _thing
 * for the others. `unknown` is a thing that exists, but not among this person's payments.
 */
export function findSubject(text: string, money: Known): Found & { rest: string } {
  const entries = dictionaryOf(money);
  const words = text.split(' ');
  const stemmed = words.map(word => (word === '&' ? 'and' : stem(word)));
  const mentions: Mention[] = [];
  const rest: string[] = [];
  let before: string[] = [];
  for (let at = 0; at < words.length; ) {
    let length = Math.min(MOST_WORDS, words.length - at);
    while (length > 0 && !entries.has(stemmed.slice(at, at + length).join(' '))) length--;
    const isThing = length > 0 && !isNoThing(words[at]!, words[at - 1]);
    const entry = isThing ? entries.get(stemmed.slice(at, at + length).join(' ')) : undefined;
    if (entry?.isCategory && mentions.length > 0 && before.length === 0) {
      // "The phone bill" is about the phone, and "grocery shopping" about groceries.
    } else if (entry) {
      mentions.push({ ...entry, words: words.slice(at, at + length).join(' '), before: before.join(' ') });
      if (entry.isTelling || sayMore.includes(words[at]!)) rest.push(...words.slice(at, at + length));
      else rest.push(entry.says ?? markOf(entry));
      before = [];
    } else {
      rest.push(words[at]!);
      before.push(words[at]!);
    }
    at += length || 1;
  }
  return { ...choose(mentions), rest: rest.join(' ') };
}

function choose(mentions: Mention[]): Found {
  const frames = mentions.filter(({ isFrame }) => isFrame);
  const chosen = chooseThings(mentions.filter(({ isFrame }) => !isFrame));
  const { subject } = chosen;
  const frame = frames.length > 1 ? join(frames) : frames[0]?.subject;
  if (!frame || chosen.unknown) return chosen;
  if (!subject) return { subject: frame };
  return {
    ...chosen,
    subject: {
      name: `${subject.name} ${frame.account ? 'from' : 'on'} ${frame.name}`,
      includes: each => frame.includes(each) && subject.includes(each),
    },
  };
}

function chooseThings(mentions: Mention[]): Found {
  let isExcluded = false;
  const [wanted, unwanted]: Mention[][] = [[], []];
  for (const mention of mentions) {
    isExcluded = excluding.test(mention.before) || (isExcluded && joining.test(mention.before));
    (isExcluded ? unwanted : wanted)!.push(mention);
  }
  const subject = join(wanted!);
  const without = join(unwanted!);
  if (!without) {
    const [first, ...others] = wanted!.filter(each => !each.subject).map(({ words }) => words);
    const elsewhere = wanted!.find(each => !each.subject && /\b(?:at|from)(?: the)?$/.test(each.before));
    if (!subject || elsewhere) return { unknown: elsewhere?.words ?? first };
    const isList = wanted!.some(({ before }) => listing.test(before));
    return { subject, missing: isList && first ? [first, ...others] : undefined };
  }
  const name = subject ? `${subject.name} without ${without.name}` : `everything but ${without.name}`;
  return {
    subject: {
      name,
      includes: each => !without.includes(each) && (subject?.includes(each) ?? true),
      without,
    },
  };
}

const listing = /^(?:and|or|plus|&|vs?|versus|compared (?:to|with))\b|\bthan(?: (?:on|at|for|my|the))*$/;

/** "Coffee and taxis" are both; "pizza from Slice Please" and "the phone bill" are one thing, the narrower one. */
function join(mentions: Mention[]): Subject | undefined {
  const known = mentions.filter(({ subject }) => subject);
  const isList = known.slice(1).some(({ before }) => listing.test(before));
  const subjects = distinct(
    known.map(({ subject }) => subject!),
    ({ name }) => name,
  );
  if (!isList || subjects.length < 2) {
    return (
      known.find(({ subject }) => subject!.filter?.merchantId) ??
      known.find(({ isCategory }) => !isCategory) ??
      known[0]
    )?.subject;
  }
  const names = subjects.map(({ name }) => name);
  return {
    name: `${names.slice(0, -1).join(', ')} and ${names.at(-1)}`,
    includes: each => subjects.some(subject => subject.includes(each)),
    isPayer: subjects.every(({ isPayer }) => isPayer),
    parts: subjects,
  };
}

/** A shop or an employer by a part of its name that is no usual word: "Portside" for "Portside Logistics". */
export function placeCalled(name: string, { transactions, pending }: Known) {
  const isPart = ({ merchant }: Transaction) => ` ${plain(merchant?.name ?? '')} `.includes(` ${name} `);
  const { merchant } = transactions.find(isPart) ?? pending.find(isPart) ?? {};
  if (!merchant) return undefined;
  const subject = ofPlace(merchant);
  return { subject, mark: markOf({ subject, isBill: isRegular(merchant.category) }) };
}
