/*
 * Answers arithmetic on the user's own figures: a part or multiple of one, the share that one
 * takes of another, and several added or subtracted. `reckon` strips the time marks from the
 * sentence and tries `shareOf`, then `partOf`, then `total`; the first to return text wins, and
 * undefined from all leaves the message unanswered here. Each matches the words with patterns, has
 * `figureIn` turn the captured names into figures, and calculates in cents that `cash` writes out.
 * A past period reaches shares alone, since the other two use figures as they stand now.
 */
import { sum } from '../../../money/ledger/amounts';
import { figureIn, filler } from '../figures/named';
import { type Period, whole } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Tale, Talk } from '../replies';
import type { Topic } from './topic';

/** How questions begin that want a sum, and how they end. */
const LEAD =
  '^(?:(?:so|and|but|whats|what|how much|is|are|do|does|will|would|can|you|i|please|save|put away|keep|calculate|work out|add up|add|do i pay|do i spend|pay|in total|for|on|left of|the sum of|the total of|total of|total|if) )*';
/**
 * LEAD is tied to the start and takes each word with the space after it, TAIL to the end with the
 * space before, so a pattern between the two has to account for the whole sentence. The capture
 * next to TAIL is lazy: in "rent and phone together" a greedy one would keep "together" as part of
 * the name.
 */
const TAIL =
  '(?: (?:be|is|are|each|cost|costs|cost me|make|come|comes|add up|adds up|to|together|altogether|combined|in total|total|how much|how much is (?:that|it)|a month|monthly|per month|every month|whats left|left))*$';

/**
 * The keys also build the pattern in NAMED, so a word added here is recognised at once. In the
 * answer each phrase is followed by "the" and an amount.
 */
const parts: Record<string, [factor: number, name: string]> = {
  half: [1 / 2, 'half of'],
  third: [1 / 3, 'a third of'],
  quarter: [1 / 4, 'a quarter of'],
  fifth: [1 / 5, 'a fifth of'],
  tenth: [1 / 10, 'a tenth of'],
  double: [2, 'twice'],
  twice: [2, 'twice'],
  triple: [3, '3 times'],
};
const NAMED = `(?:an? |one |(\\d) )?(${Object.keys(parts).join('|')})s?`;
/** "Half my balance", "20% of my pay", "3 times the rent" */
const partFirst = new RegExp(`${LEAD}(?:(\\d[\\d.]*) (percent|times|months?)|${NAMED})(?: of)? (.+?)${TAIL}`);
/** "My rent times 12", "split the rent 3 ways" */
const partLast = new RegExp(
  `${LEAD}(?:(?:split|divide|share) (.+?) (?:(?:by|between|in|into|with) )?|(.+?) (times|x|multiplied by|(?:split |divided |shared )?(?:by|between|into)) )([1-9]\\d*)(?: ways?| people| friends| of us| parts)?${TAIL}`,
);

function partOf(said: string, talk: Talk): string | undefined {
  const { cash } = talk;
  const [, number, unit, several, named, of] = partFirst.exec(said) ?? [];
  // Tried only when the first pattern found nothing. `split` holds the name in "split the rent 3
  // ways", `from` the one in "my rent times 12", and the default merges them.
  const [, split, from = split, by, count] = of ? [] : (partLast.exec(said) ?? []);
  const found = figureIn(of ?? from ?? '', talk);
  // "3 months of rent"
  const figure = unit?.startsWith('month') ? found?.monthly : found;
  if (!figure?.is) return undefined;
  // Named parts can be counted: "2 thirds of" gives 2 × 1/3. "20 percent" gives 0.2, "rent times
  // 12" gives 12, and what remains is a division, so "split the rent 3 ways" gives 1/3. The
  // divisor can't be zero, because its pattern wants a first digit from 1 to 9.
  const [factor, name] = named
    ? several
      ? [Number(several) * parts[named]![0], `${several} ${named}s of`]
      : parts[named]!
    : unit === 'percent'
      ? [Number(number) / 100, `${number}% of`]
      : unit || /^(?:times|x|multiplied by)$/.test(by ?? '')
        ? [Number(number ?? count), `${number ?? count} times`]
        : [1 / Number(count), `one of ${count} equal parts of`];
  return `${cash(Math.round(figure.cents * factor))}. That’s ${name} the ${cash(figure.cents)} ${figure.is}.`;
}

const WHOLE = '(?:my |our |the )?(?:\\w+ )?(?:spending|wages|income|money)|what (?:i|we) (?:earn|make|spend)';
const PERCENT = '(?:percent(?:age)?|share|proportion|fraction|portion|part)';
const GOES =
  '(?:(?:do|did|does|have|has|is|are|was|were|goes?|going|went|gone|gets?|got|i|we|spend|spent|pay|paid|that|used|taken|eaten|up|by|on|to|towards|into|for) )+';
/** "What share of my pay goes on rent?", "rent as a percentage of my income" */
const shares = [
  new RegExp(`\\b(?:much|${PERCENT}) of (?<of>${WHOLE}) ${GOES}(?<part>.+)$`),
  new RegExp(`\\b${PERCENT} ${GOES}(?<part>.+)$`),
  new RegExp(`${LEAD}(?<part>.+) as (?:an? )?${PERCENT} of (?<of>.+)$`),
  /^(?:(?:how much (?:is|are)|whats) )?(?:my |the )?(?<part>.+) (?:versus|compared (?:to|with)) (?:my )?(?<of>income|wages)$/,
];

/** Of a month that has only begun, no share says anything. */
function shareOf(said: string, talk: Talk, past?: Period): string | undefined {
  const { cash, now } = talk;
  const found = shares.map(pattern => pattern.exec(said)?.groups).find(Boolean);
  const part = found && figureIn(found.part!, talk);
  const all = found && figureIn(found.of?.replace(/^(?:my )?money$/, 'income') ?? 'income', talk);
  if (!part || !all) return undefined;
  const period = past ?? whole('month', -1, now, 'last month');
  // Both sides are taken over the same period or neither is, as a ratio between different time
  // spans would mean nothing. With 300 of rent and 1,200 of income it comes to 25%.
  const [cents, total] =
    part.during && all.during ? [part.during(period), all.during(period)] : [part.cents, all.cents];
  if (total <= 0) return `Nothing came in ${period.name}, so there’s no share to tell.`;
  const moved = part.during && all.during ? `${all.moved ?? ''} ${period.name}` : '';
  const percent = Math.round((100 * cents) / total);
  return `${percent}%: ${cash(cents)} of the ${cash(total)}${moved}.`;
}

/**
 * A bare "and" isn't among these, so "rent and phone" is no sum, while "rent and phone together"
 * is.
 */
const ADDING = /\b(?:plus|minus|less|take away|together|altogether|combined|total|come to|adds? up|sum)\b/;
const taking = new RegExp(
  `${LEAD}(?:take away|take|subtract|deduct) (?!money )(.+) (?:from|off|out of) (.+?)${TAIL}`,
);
/** What may be the name of something that they don't pay for. */
const nameable =
  /^(?!.*\b(?:how|what|when|why|did|do|was|were|left|will|can|after|before|if|_\w+)\b)[a-z ]{3,24}$/;

/** "Rent plus phone", "my balance minus the rent" */
function total(said: string, talk: Talk): string | undefined {
  const { cash } = talk;
  const [, less, from] = taking.exec(said) ?? [];
  // "Take the rent from my balance" is turned round into "my balance minus the rent", so that one
  // splitter reads both wordings.
  const [, terms = ''] = from
    ? [undefined, `${from} minus ${less}`]
    : ADDING.test(said)
      ? (new RegExp(`${LEAD}(.+?)${TAIL}`).exec(said) ?? [])
      : [];
  // The captured operator stays in the result, so `rest` alternates between operator and name,
  // which is why the loop goes in steps of two.
  const [first, ...rest] = terms.split(/(?<!\bfenu) (plus|and|minus|less|take away) /);
  const found = [{ text: first!, isLess: false, figure: figureIn(first!, talk) }];
  for (let i = 0; i < rest.length; i += 2) {
    const text = rest[i + 1]!;
    // "My pay minus rent and phone" takes both away.
    const isLess = rest[i] === 'and' ? found.at(-1)!.isLess : rest[i] !== 'plus';
    found.push({ text, isLess, figure: figureIn(text, talk) });
  }
  if (found.length < 2) return undefined;
  // All the bills have the rent among them.
  const hasBills = found.some(({ figure }) => figure?.isAllBills);
  const known = found.filter(({ figure }) => figure && !(hasBills && figure.isBill));
  const unknown = found
    .filter(({ figure }) => !figure)
    .map(({ text }) => text.replace(/^(?:my|the|our) /, ''));
  // An unknown term that doesn't look like a name drops the whole sum. One that does is left out
  // of the adding and reported at the end.
  if (known.length === 0 || !unknown.every(name => nameable.test(name) && name.replace(filler, '').trim()))
    return undefined;
  // Rent every two weeks and a monthly phone bill have a month in common.
  const isMonthly =
    known.length > 1 &&
    known.every(({ figure }) => figure!.monthly) &&
    known.some(({ figure }) => figure!.monthly!.cents !== figure!.cents);
  const [leading, ...others] = known.map(({ isLess, figure }) => {
    const { cents, is } = (isMonthly && figure!.monthly) || figure!;
    return { cents: isLess ? -cents : cents, text: `${cash(cents)} ${is}`.trim() };
  });
  const list = others.map(({ cents, text }) => `, ${cents < 0 ? 'less' : 'and'} ${text}`).join('');
  const all = others.length > 0 ? `${cash(leading!.cents + sum(others))}: ` : '';
  const missing = unknown.length > 0 ? ` I see no payments for “${unknown.join('” or “')}”.` : '';
  return `${all}${leading!.text}${list}.${missing}`;
}

/** Sums with one's own figures. */
function reckon(talk: Talk, { said, past, ahead }: Question): Tale | undefined {
  const bare = said
    .replace(/ ?\b_(?:past|ahead|time)\b/g, '')
    // "My pay after rent"
    .replace(/\b(wages|income|earn) (?:left )?after\b/, '$1 minus')
    .trim();
  const isNow = !past && !/^in /.test(ahead?.name ?? '');
  return shareOf(bare, talk, past) ?? (isNow ? (partOf(bare, talk) ?? total(bare, talk)) : undefined);
}

export const sums: Record<string, Topic> = {
  sums: { about: 'money', next: ['balance', 'bills'], asked: [reckon] },
};
