import { stem } from './words';

type Example = { topic: string; gist: string };

/** So many letters of a longer word count by themselves: "replacement" is close to "replace". */
const BEGINNING = 4;

/** Words, how they begin, and pairs of neighbours: "did i pay" and "did i get paid" have one pair in common. */
export function traitsOf(gist: string): string[] {
  const traits: string[] = [];
  let last = '^';
  for (const word of gist.split(' ')) {
    const root = word.startsWith('_') ? word : stem(word);
    traits.push(root, `${last} ${root}`);
    if (!word.startsWith('_') && root.length > BEGINNING) traits.push(`${root.slice(0, BEGINNING)}*`);
    last = root;
  }
  return [...new Set([...traits, `${last} $`])];
}

/** A number that tells nothing of a text. */
const mixed = (text: string) =>
  [...text].reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 0x01000193), 7);

/** Makes chances of scores: all together are 1. */
function toChances(scores: Float64Array, sharpness = 1): Float64Array {
  const most = Math.max(...scores);
  let total = 0;
  for (let i = 0; i < scores.length; i++) total += scores[i] = Math.exp((scores[i]! - most) * sharpness);
  for (let i = 0; i < scores.length; i++) scores[i]! /= total;
  return scores;
}

/** What a trait still counts for that no example of a topic has. */
const RARE = 0.05;
const ROUNDS = 8;
const STEP = 2;
/** What is that little wrong needs no correction. */
const CLOSE = 0.003;

/**
 * Learns which topics texts speak of, in two ways: by counting how often each topic has a trait (naive Bayes), and by
 * weighing the traits until the examples come out right (logistic regression). Together they are right more often than
 * either, and know better how sure they are.
 */
export function learnTopics(examples: Example[]) {
  const topics = [...new Set(examples.map(({ topic }) => topic))].sort();
  const size = topics.length;
  const ids = new Map<string, number>();
  // In an order in which neighbours have nothing in common, and that one example more or less doesn't change.
  const sorted = [...examples].sort((a, b) => mixed(a.gist) - mixed(b.gist) || (a.gist < b.gist ? -1 : 1));
  const read = sorted.map(({ topic, gist }) => ({
    topic: topics.indexOf(topic),
    traits: traitsOf(gist).map(trait => {
      if (!ids.has(trait)) ids.set(trait, ids.size);
      return ids.get(trait)!;
    }),
  }));

  // A row for each trait, a column for each topic.
  const counts = new Float32Array(ids.size * size).fill(RARE);
  const totals = new Float64Array(size).fill(RARE * ids.size);
  const weights = new Float32Array(ids.size * size);
  for (const { topic, traits } of read) {
    totals[topic]! += traits.length;
    for (const trait of traits) counts[trait * size + topic]!++;
  }

  function weigh(traits: number[]): Float64Array {
    const scores = new Float64Array(size);
    for (const trait of traits)
      for (let topic = 0; topic < size; topic++) scores[topic]! += weights[trait * size + topic]!;
    return toChances(scores);
  }
  function count(traits: number[]): Float64Array {
    const scores = new Float64Array(size);
    for (const trait of traits)
      for (let topic = 0; topic < size; topic++)
        scores[topic]! += Math.log(counts[trait * size + topic]! / totals[topic]!);
    return toChances(scores, 0.5);
  }

  for (let round = 0; round < ROUNDS; round++) {
    for (const { topic, traits } of read) {
      const chances = weigh(traits);
      const step = STEP / Math.sqrt(traits.length) / (1 + round);
      for (let each = 0; each < size; each++) {
        const error = chances[each]! - (each === topic ? 1 : 0);
        if (Math.abs(error) < CLOSE) continue;
        for (const trait of traits) weights[trait * size + each]! -= step * error;
      }
    }
  }

  /** The likeliest topics, the best one first; none for what has nothing in common with any example. */
  return (gist: string): { topic: string; chance: number }[] => {
    const traits = traitsOf(gist).flatMap(trait => ids.get(trait) ?? []);
    if (traits.length === 0) return [];
    const [weighed, counted] = [weigh(traits), count(traits)];
    const both = weighed.map((chance, i) => Math.sqrt(chance * counted[i]!));
    const total = both.reduce((sum, chance) => sum + chance, 0);
    return topics
      .map((topic, i) => ({ topic, chance: both[i]! / total }))
      .sort((one, other) => other.chance - one.chance)
      .slice(0, 3);
  };
}
