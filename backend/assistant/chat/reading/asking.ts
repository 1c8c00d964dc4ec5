export type Per = 'day' | 'week' | 'month' | 'year';

/** How something is asked, whatever it is about. Sums are in cents. */
export type Asking = {
  /** What a sum is spread over: "a week", "monthly". */
  per?: Per;
  /** What comes or goes again and again: "$200 a month"; without a sign of money it may be "3 coffees a day". */
  rate?: { cents: number; per: Per; isPriced: boolean };
  /** "For six months", "over a year" */
  span?: { count: number; unit: Per };
  /** Any other number: the 500 of "when do I have 500". 0 where there is none. */
  amount: number;
  /** "The biggest", "the cheapest" */
  rank?: 'most' | 'least';
  /** Which way somebody looks: "did I", "will I". */
  tense?: 'past' | 'future';
};

const UNIT = '(day|week|month|year)';
const EACH = '(?:an?|per|each|every|one)';
const spread = new RegExp(
  `\\b(?:${EACH}|average|normal|typical|usual) ${UNIT}\\b|\\b(dai|week|month|year|annual)ly\\b`,
);
const repeated = new RegExp(
  `(\\$?)(\\d[\\d.]*) (?:(?!for|over|in|by|until)[a-z]+ ){0,2}?(?:an?|per|each|every) ${UNIT}\\b`,
);
const lasting = new RegExp(`\\b(?:(?:for|over|in) an?|(\\d+)) ${UNIT}s?\\b`);
const adverbs: Record<string, Per> = { dai: 'day', annual: 'year' };

const toCents = (text: string) => Math.round(100 * Number(text));

/** `rest` is without times, as "by June 1" names no sum, and `gist` without politeness: "would you tell me". */
export function howAsked(words: string, rest: string, gist: string): Asking {
  const [, noun, adverb] = spread.exec(words) ?? [];
  const [often, sign, sum, unit] = repeated.exec(rest) ?? [];
  const [span, count, counted] = lasting.exec(rest) ?? [];
  const others = rest.replace(often ?? '', '').replace(span ?? '', '');
  return {
    per: (noun as Per) ?? (adverb && (adverbs[adverb] ?? (adverb as Per))),
    rate: often ? { cents: toCents(sum!), per: unit as Per, isPriced: !!sign } : undefined,
    span: span ? { count: Number(count) || 1, unit: counted as Per } : undefined,
    amount: toCents(/\d[\d.]*/.exec(others)?.[0] ?? '0'),
    rank: /\b(?:least|smallest)\b/.test(gist)
      ? 'least'
      : /\b(?:biggest|most)\b/.test(gist)
        ? 'most'
        : undefined,
    tense: /\b(?:did|was|were)\b/.test(gist)
      ? 'past'
      : /\b(?:will|going to|would|ill|expect)\b/.test(gist)
        ? 'future'
        : undefined,
  };
}
