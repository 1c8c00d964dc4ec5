import { categories } from '../../../money/ledger/categories';
import { merchants } from '../../../money/ledger/merchants';
import { synonymWords } from './synonyms';
import { thingWords } from './things';
import { isSlip, plain, stem } from './words';

/** Times are read without any example. */
const times = `
  january february march april august september october november december
  monday tuesday wednesday thursday friday saturday sunday weekend yesterday today tomorrow christmas until
`;

/** Words in their own right, however much they look like one of those. */
const lookalikes = `
  accuse baker blank booking bookings branch breath breed broad changing chant charger charm chart cheat clash
  collage commit crash debate deliver derail detain diner diving drank drunk eater extend extent falling feast
  filing filming fling float flood forgo franc fried fright frying generate greed greet grocer hating heading
  healing hearing invite junkie launch locate lodger longed loyal marker marsh massage match medal metal
  mourning numbed older outer paint palate pantry parting patrol plain plant plead possibly powder praying print
  profit racing rafting raging raising ranting raping recorder regulate remainder reminded remote rented replay
  resort resting retain retort sacred scaring scarred screaming seating sending settling shaking shaving
  shipping silent slick speeding staring stitch stopping storm strangle suspicion thanking though ticked trail
  transmit triple unlike weakly wording
`;

const split = (text: string) => text.trim().split(/\s+/);
const things = [
  ...Object.values(merchants).map(({ name, words }) => `${plain(name)} ${words}`),
  ...Object.values(categories).map(({ name }) => plain(name)),
  ...thingWords,
].flatMap(split);
const right = new Set([...things, ...synonymWords, ...split(lookalikes)].map(stem));
type Known = readonly [stem: string, word: string];
const known = (words: string[]) => [...new Set(words)].map((word): Known => [stem(word), word]);
const always = known([...things, ...split(times)].filter(word => word.length > 3));

/** Knows what was typed in a hurry by the words of some examples, and others: "grocries last mnth", "cancle my plan". */
export function speller(examples: string[], others: string[]) {
  const counts = new Map<string, number>();
  for (const word of examples.flatMap(split)) counts.set(word, (counts.get(word) ?? 0) + 1);
  const learnt = new Set([...counts.keys()].map(stem));
  const ordered = known(others);
  const sure = [...always, ...ordered];
  // What is rare or short may be any other word as well.
  const usual = known(
    [...counts.keys()].filter(word => word.length > 8 || (word.length > 5 && counts.get(word)! > 2)),
  );
  const spelt = (word: string) => {
    const typed = stem(word);
    if (!counts.has(word) && counts.has(`${word}e`)) return `${word}e`;
    const isShort = word.length < 5 && /[aeiouy]/.test(typed);
    if (typed.length < 3 || /\d/.test(word) || right.has(typed) || learnt.has(typed)) return word;
    // "Evry" lacks a letter, and "stating" is no "staying".
    const meant = isShort
      ? ordered.find(([, whole]) => isSlip(word, whole))
      : (sure.find(([each]) => isSlip(typed, each)) ?? usual.find(([each]) => isSlip(typed, each, 8)));
    // “Withdrawl” is one, not several.
    return (word.endsWith('s') ? meant?.[1] : meant?.[1].replace(/(?<!s)s$/, '')) ?? word;
  };
  return (text: string) => text.split(' ').map(spelt).join(' ');
}
