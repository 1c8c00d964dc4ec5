import { inPlainTerms, inShortForms, synonymWords } from './synonyms';
import { stem } from './words';

/** An example of what is said about a topic, with marks such as _thing and _past in the place of what varies. */
export type Example = {
  topic: string;
  text: string;
  isAboutMoney: boolean;
  /** A figure answers it, so that every word counts. */
  isExact: boolean;
};

/** Words, and pairs of neighbours: "did i pay" and "did i get paid" have one pair in common. */
function traitsOf(gist: string): string[] {
  const traits: string[] = [];
  let last = '^';
  for (const word of gist.split(' ')) {
    const root = word.startsWith('_') ? word : stem(word);
    traits.push(root, `${last} ${root}`);
    last = root;
  }
  return [...traits, `${last} $`];
}

function countEach(topics: string[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const topic of topics) counts.set(topic, (counts.get(topic) ?? 0) + 1);
  return counts;
}

/** What a trait still counts for that no example of a topic has. */
const RARE = 0.1;

/** The fewer of a question's pairs of words a topic knows, the further it must be ahead of the next one. */
const leadNeeded = (familiarity: number) => 12 * (0.85 - familiarity);

/** Where a thing or a shop is named: "at the blue lagoon", "what does acme cost", "did i pay acme". */
const beforeNames =
  /^(?:about|at|on|whens|from|to|for|in|with|of|the|my|an?|some|any|many|and|or|is|are|does|did|pay|paid|buy|bought|cancel|quit)$/;

const wordsIn = (text: string) => new Set(text.trim().split(/\s+/));
/** They change nothing about a question. */
const harmless = wordsIn(`
  alright babe bro dude fenu hey hiya innit lmao lol love mate oh okay please right um uh well x xx xxx yeah yo
  can could would
  actually already basically exactly honestly just really roughly still yet
  a an it its me not of stuff that the they thing things this those
  again amount both counting forgot inform name plus anybody anyone bit know say see show somebody someone something tell took total use whether wonder
`);
/** They change everything. */
const narrowing = wordsIn(`
  after before compared doesnt if than unless when while with wont
  average between biggest broke cheapest dearest extra fewest highest largest least lowest minus normal rich skint smallest typical usually
`);

export type Language = ReturnType<typeof learn>;

/** Learns from examples how people talk: which words there are, and what topic they speak of. */
export function learn(examples: Example[]) {
  const exact = new Map<string, string>();
  /** For each trait, the topic of every example that has it. */
  const examplesWith = new Map<string, string[]>();
  const totals = new Map<string, number>();
  const common = new Set(synonymWords.map(stem));
  const usual = new Set<string>();
  for (const { topic, text, isAboutMoney, isExact } of examples) {
    const gist = inPlainTerms(inShortForms(text));
    if (!exact.has(gist)) exact.set(gist, topic);
    if (isAboutMoney) for (const word of text.split(' ')) common.add(stem(word));
    if (isExact) for (const word of gist.split(' ')) usual.add(stem(word));
    const traits = traitsOf(gist);
    totals.set(topic, (totals.get(topic) ?? 0) + traits.length);
    for (const trait of traits) {
      const found = examplesWith.get(trait);
      if (found) found.push(topic);
      else examplesWith.set(trait, [topic]);
    }
  }
  const isUsual = (word: string) => /^[_$\d]/.test(word) || harmless.has(word) || usual.has(stem(word));
  const isWord = (typed: string) => examplesWith.has(typed) || common.has(typed);

  return {
    isWord,

    /** Nothing in it but what people say of their money every day: no trouble that has to be heard. */
    isEveryday: (gist: string) => gist.split(' ').every(isUsual),

    /** An example itself is always recognised. */
    exactTopic: (gist: string) => exact.get(gist),

    /**
     * The likeliest topics (naive Bayes), the best one first; none for what is mostly made of unknown words. It's a mere
     * guess when the best is hardly better than the next, and people have put it in other words.
     */
    likeliestTopics(gist: string): { topics: string[]; isGuess: boolean; familiarity: number } | undefined {
      const words = gist.split(' ').filter(word => !word.startsWith('_'));
      if (words.filter(word => isWord(stem(word))).length < words.length / 2) return undefined;
      const traits = [...new Set(traitsOf(gist))];
      const known = traits.flatMap(trait => {
        const found = examplesWith.get(trait);
        return found ? countEach(found) : [];
      });
      if (known.length === 0) return undefined;
      const scores = [...totals].map(([topic, total]) => {
        const all = Math.log(total + RARE * examplesWith.size);
        return {
          topic,
          score: known.reduce((sum, counts) => sum + Math.log((counts.get(topic) ?? 0) + RARE) - all, 0),
        };
      });
      const [best, next, third] = scores.sort((one, other) => other.score - one.score);
      const pairs = traits.filter(trait => trait.includes(' '));
      const usual = pairs.filter(pair => examplesWith.get(pair)?.includes(best!.topic));
      const familiarity = usual.length / pairs.length;
      return {
        topics: [best, next, third].flatMap(each => each?.topic ?? []),
        isGuess: best!.score - next!.score < leadNeeded(familiarity),
        familiarity,
      };
    },

    /** What may ask for something else than a topic answers: conditions that it knows nothing of, and unusual words. */
    strangeIn(gist: string, topic: string): string[] {
      return gist
        .replace(/\bwith (?:my |the )?_/g, '_')
        .split(' ')
        .filter(word => word && !/^[_$\d]/.test(word) && !harmless.has(word))
        .filter(word => narrowing.has(word) || !usual.has(stem(word)))
        .filter(word => !examplesWith.get(stem(word))?.includes(topic));
    },

    /** The name in a question about money that is none of its usual words: "how much at the blue lagoon". */
    nameIn(gist: string): string | undefined {
      const words = gist.split(' ').filter(Boolean);
      const isCommon = (word: string) =>
        word.length < 3 ||
        narrowing.has(word) ||
        harmless.has(word) ||
        /[\d_]/.test(word) ||
        common.has(stem(word));
      const first = words.findIndex(
        (word, i) => !isCommon(word) && (i === 0 ? !isWord(stem(word)) : beforeNames.test(words[i - 1]!)),
      );
      if (first < 0) return undefined;
      const name = words.slice(first, words.findLastIndex(word => !isCommon(word)) + 1);
      return name.length < 4 ? name.join(' ') : undefined;
    },
  };
}
