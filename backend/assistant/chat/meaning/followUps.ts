/*
 * Rewrites a few words that only make sense after another question, such as "total?" or "on
 * what?", as a full question. The former question is sorted into a kind, the words are held
 * against a table of patterns, and the entry for that kind writes the new text with the former
 * subject and time. If nothing matches, a time at the end is cut off and the rest is tried again
 * with that time. The result is text, not an answer, and undefined means that there is nothing to
 * fill in.
 */
import { endOfMonth, format, parseISO } from 'date-fns';
import { toDay } from '../../../money/ledger/schedule';
import { monthNames } from '../reading/names';
import { inShortForms } from '../reading/synonyms';
import { plain } from '../reading/words';
import type { Talk } from '../replies';

type Former = NonNullable<Talk['memory']['question']>;

/**
 * Brings its own leading space, as time does, so that both can be appended directly and vanish
 * when empty.
 */
const about = ({ subject }: Former) => (subject ? ` on ${subject}` : '');

/** "The month before" would be another one by now. */
function time({ past, ahead }: Former): string {
  // A past period wins over one ahead; with neither, the name is empty and so is the result.
  const { name, from, to } = past ?? ahead ?? { name: '', from: '', to: '' };
  // Only names ending in "before" need their dates. A whole calendar month turns into "in May
  // 2025", a single day into "on" and its date, and anything else into "from" and "to".
  if (!/\bbefore$/.test(name)) return name && ` ${name}`;
  const month = parseISO(from);
  if (from.endsWith('-01') && to === toDay(endOfMonth(month))) return ` in ${format(month, 'MMMM yyyy')}`;
  return from === to ? ` on ${from}` : ` from ${from} to ${to}`;
}

/** Questions that want the same further ones; all others are about what was spent. */
const kinds = {
  balance: ['balance', 'owed'],
  bills: ['bills', 'paid'],
  pay: ['income', 'payday'],
  savings: ['savings'],
  left: ['left', 'afford', 'progress'],
};
type Kind = keyof typeof kinds | 'spending';
/**
 * Topics listed nowhere above count as spending.
 */
const kindOf = ({ topic }: Former): Kind =>
  (Object.keys(kinds) as (keyof typeof kinds)[]).find(kind => kinds[kind].includes(topic)) ?? 'spending';

/**
 * Gets the former question and then what the pattern's groups caught; undefined means that these
 * words can't be completed this way.
 */
type Full = (former: Former, ...found: string[]) => string | undefined;
type Fulls = Partial<Record<Kind, Full>>;

/** The last two questions as one: "coffee and pizza last month", "coffee in May and in June". */
function both(former: Former): string | undefined {
  // Both questions must share a topic. If their subjects differ, both have to be named, and the
  // time is that of the later one; if not, both need a past period, and the subject is said once.
  const { subject, past, former: first } = former;
  if (!first || first.topic !== former.topic) return undefined;
  if (first.subject !== subject)
    return first.subject && subject && ` on ${first.subject} and ${subject}${time(former)}`;
  return first.past && past && `${about(former)} ${first.past.name} and ${past.name}`;
}

/**
 * Repeats, so "and what about" is skipped as a whole.
 */
const OPENING = '^(?:(?:and|or|but|so|ok|what about|how about) )*';
const NORMAL =
  '(?:a lot|(?:too )?(?:much|high|low)|normal|usual|average|ok|okay|good|bad|more than (?:usual|normal))';

/** What a few words ask for after another question. */
const shortened: Record<string, Fulls> = {
  '(?:how much )?(?:is (?:it|that) )?(?:on average |average )?(?:an?|per|each|every|in an?) (day|week|month|year|time)(?: on average)?':
    {
      balance: () => undefined,
      savings: (_, unit) => `how much do i save a ${unit}`,
      spending: (former, unit) => {
        const { past } = former;
        // A rate per day or week keeps its period only if that is longer than a day: "a day" after
        // coffee last month asks about coffee a day last month, but after yesterday the time is
        // dropped. Months and years never keep it.
        const isLonger = /^(?:day|week)$/.test(unit!) && past && past.to > past.from;
        return `how much do i spend${about(former)} ${unit === 'time' ? 'each' : 'a'} ${unit}${isLonger ? time(former) : ''}`;
      },
      bills: ({ subject = 'my bills' }, unit) => `how much is ${subject} a ${unit}`,
      pay: (_, unit) => `how much do i earn a ${unit}`,
      left: () => 'how much can i spend a day',
    },
  '(?:the |in |whats the |how much (?:is that |was that )?(?:in )?)?(?:total|all in|all together|altogether|how much)':
    {
      balance: () => 'whats the total of all my accounts',
      spending: former => `how much did i spend${about(former)}${time(former)}`,
      bills: former => `how much are ${former.subject ?? 'my bills'}${time(former)}`,
      pay: ({ past }) => (past ? `how much did i earn ${past.name}` : 'how much is my next paycheck'),
      savings: former => `how much did i save${time(former)}`,
      left: () => 'how much can i spend',
    },
  '(?:how much (?:is|was|are|were) )?(?:both|the two|all)(?: of (?:it|them|those))?(?: (?:together|combined|in total|altogether))?':
    {
      spending: former => both(former) && `how much did i spend${both(former)}`,
      bills: ({ subject, former }) =>
        subject && former?.subject && `how much is ${former.subject} plus ${subject}`,
    },
  'how much (?:did|have) i (add|put|pay|paid|move|take|taken|took|withdraw)(?:ed)?(?: (?:in|out|away|aside|to it|into it|from it))?((?: \\w+){0,4})':
    {
      // Verbs starting with t or w (take, took, withdraw) mean money going out, the others money
      // going in. The caught time has its leading space already.
      savings: (_, verb, time = '') =>
        `how much did i ${/^[tw]/.test(verb!) ? 'take out of' : 'put into'} my savings${time}`,
    },
  '(?:can|could|will) i (?:pay|afford|cover|make|manage) (?:it|that|them|those|everything)(?: all)?': {
    bills: former => `can i pay my bills${time(former)}`,
  },
  '(?:after|once i have paid|minus) (.+)': {
    balance: (_, bill) => `my balance after ${bill}`,
    left: (_, bill) => `how much will i have after ${bill}`,
    pay: (_, bill) => `my pay minus ${bill}`,
  },
  '(?:(?:spent )?(?:on|for|at) (?:what|where)(?: mostly| exactly)?|what (?:on|for|was it|were they|exactly)|where|which ones|such as|like what|(?:show|list) (?:me )?(?:them|it)(?: all)?)':
    {
      // With a subject the single transactions are listed; without one that would be everything,
      // so the biggest are asked for.
      spending: former =>
        former.subject ? `show transactions${about(former)}${time(former)}` : `biggest spends${time(former)}`,
      bills: former => `my bills${time(former)}`,
    },
  '(?:which (?:one )?(?:is|was) )?(?:the )?(biggest|smallest|most expensive|cheapest)(?: one)?': {
    spending: (former, which) => `${which} payment${about(former)}${time(former)}`,
    bills: (_, which) => `which bill is the ${which}`,
  },
  'how (?:often|many times)(?: was that)?': {
    spending: former => `how many times did i pay${about(former)}${time(former)}`,
  },
  '(?:why|how come|why (?:so much|is that|was that)|what happened)': {
    spending: former => `why did i spend so much${about(former)}${time(former)}`,
    bills: ({ subject = 'my bill' }) => `why is ${subject} so high`,
  },
  '(?:due )?when(?: (?:is|was) (?:it|that))?(?: due| then)?': {
    spending: former => `show transactions${about(former)}${time(former)}`,
    // "Paid" belongs to the bills but looks back, so its "when" asks for the last payment instead
    // of the next.
    bills: ({ topic, subject = 'my next bill' }) =>
      topic === 'paid' ? `when did i last pay ${subject}` : `when is ${subject} due`,
    pay: () => 'when is payday',
    left: () => 'when is payday',
  },
  '(?:more or less|which (?:one )?was (?:more|less|higher|lower)|by how much|(?:whats )?(?:the )?difference)':
    {
      spending: former => {
        // Compares the last two questions where they differ: coffee and then pizza gives "more on
        // coffee or pizza", coffee in May and then in June compares the months. If neither
        // differs, or there was just one question, the usual amount is the measure.
        const first = former.former;
        if (first?.subject && former.subject && first.subject !== former.subject)
          return `did i spend more on ${first.subject} or ${former.subject}${time(former)}`;
        return first?.past && former.past && first.past.from !== former.past.from
          ? `compare${about(former)}${time(first)} with${time(former)}`
          : `did i spend more than usual${about(former)}${time(former)}`;
      },
    },
  '(?:from )?(?:who|whom|where)(?: was (?:it|that))?(?: from)?': {
    pay: former => `who paid me${time(former)}`,
  },
  '(?:is (?:that|it) )?(?:(?:more|less) than|compared (?:to|with)) (.+)': {
    spending: (former, other) => `did i spend more${about(former)}${time(former)} than ${other}`,
  },
  [`(?:is|was|isnt|are) (?:that|this|it|they) ${NORMAL}(?: for me| then)?|(?:too much|a lot|normal)`]: {
    spending: former => `is it normal to spend this much${about(former)}`,
    pay: () => 'how much do i usually earn a month',
  },
};
/**
 * Built once. The opening and the end are anchored, so a pattern has to cover all the words, and
 * the order of the table is the order of trying.
 */
const shortForms = Object.entries(shortened).map(
  ([ending, fulls]) => [new RegExp(`${OPENING}(?:${ending})$`), fulls] as const,
);

/**
 * Needs a space in front, so a time that stands alone isn't cut off here.
 */
const newTime = new RegExp(
  ` ((?:this|last) (?:week|weekend|month|year)|today|yesterday|in (?:${monthNames.join('|')}))$`,
);

/** "Total?", "on what?", "a week?" with what the question before was about; "total this month?" names another time. */
export function inFull(text: string, { memory: { question } }: Talk): string | undefined {
  if (!question) return undefined;
  const words = inShortForms(plain(text));
  const [ending = '', name = ''] = newTime.exec(words) ?? [];
  // The dates can stay empty because time reads them only for names ending in "before", which
  // newTime never catches.
  const other = { ...question, past: { name, from: '', to: '' } };
  // The whole text goes first, so in "more than last month" the month remains what is compared
  // with. "Total this month" after coffee matches nothing whole; cut to "total", it becomes "how
  // much did i spend on coffee this month". The check for a name also matters to the slice, which
  // would leave nothing if the ending were empty.
  return said(words, question) ?? (name ? said(words.slice(0, -ending.length), other) : undefined);
}

function said(words: string, question: NonNullable<Talk['memory']['question']>): string | undefined {
  const kind = kindOf(question);
  for (const [pattern, fulls] of shortForms) {
    const found = pattern.exec(words);
    // What was paid regularly is spending, too.
    const full = fulls[kind] ?? (kind === 'bills' ? fulls.spending : undefined);
    // A pattern that matches without giving a text doesn't end the search; later ones still get
    // their turn.
    const text = found && full?.(question, ...found.slice(1));
    if (text) return text;
  }
  return undefined;
}
