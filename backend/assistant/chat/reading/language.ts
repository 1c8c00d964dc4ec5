import { learnTopics, traitsOf } from './learner';
import { speller } from './spelling';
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

/** Where a thing or a shop is named: "at the blue lagoon", "what does acme cost", "did i pay acme". */
const beforeNames =
  /^(?:about|at|on|whens|from|to|for|in|with|of|the|my|an?|some|any|many|and|or|is|are|does|did|has|pay|paid|buy|bought|cancel|quit)$/;

const wordsIn = (text: string) => new Set(text.trim().split(/\s+/));
/** They change nothing about a question. */
const harmless = wordsIn(`
  alright babe bro dude fenu hey hiya innit lmao lol love mate oh okay please right um uh well x xx xxx yeah yo
  can could would
  actually already basically currently exactly honestly just kindly possibly really roughly still yet
  a an it its me not of stuff that the they thing things this those too way only whole entire true actual station shop store company contract habit manage managed happen using app plan spare
  again amount both likely counting forgot inform name plus anybody anyone bit know say see show somebody someone something tell took total use whether wonder find look search thought instead graph chart
`);
/** The app's own things: whoever names one wants to know about it, and about nothing else. */
const ours = wordsIn('advance autopay card cashback deposit fenu goal limit plan wallet');
/** They change everything. */
const narrowing = wordsIn(`
  longest oldest newest half double twice triple third quarter percent
  after apart before besides compared except excluding doesnt if than unless when while with wont
  average between biggest broke extra fewest least minus normal rich smallest typical usually
`);

export type Language = ReturnType<typeof learn>;

/** Learns from examples how people talk: which words there are, and what topic they speak of. `words` are others to know. */
export function learn(examples: Example[], words: string[]) {
  const exact = new Map<string, string>();
  /** For each trait, the topics that have it. */
  const examplesWith = new Map<string, Set<string>>();
  const common = new Set([...synonymWords, ...words].map(stem));
  const usual = new Set<string>();
  const read = examples.flatMap(each => {
    const gist = inPlainTerms(inShortForms(each.text));
    // "On Friday" may be either.
    const either = gist.replace(/_(?:past|ahead)\b/g, '_time');
    return [gist, ...(either === gist ? [] : [either])].map(form => ({
      ...each,
      gist: form,
      isOwn: form === gist,
    }));
  });
  const topicsOf = learnTopics(read);
  for (const { topic, text, gist, isOwn, isAboutMoney, isExact } of read) {
    if (isOwn && !exact.has(gist)) exact.set(gist, topic);
    if (isAboutMoney) for (const word of text.split(' ')) common.add(stem(word));
    if (isExact) for (const word of gist.split(' ')) usual.add(stem(word));
    for (const trait of traitsOf(gist)) {
      const found = examplesWith.get(trait);
      if (found) found.add(topic);
      else examplesWith.set(trait, new Set([topic]));
    }
  }
  const isUsual = (word: string) => /^[_$\d]/.test(word) || harmless.has(word) || usual.has(stem(word));
  const isWord = (typed: string) => examplesWith.has(typed) || common.has(typed);
  const isCommon = (word: string) =>
    word.length < 3 ||
    ours.has(word) ||
    narrowing.has(word) ||
    harmless.has(word) ||
    /[\d_]/.test(word) ||
    common.has(stem(word));

  return {
    isWord,

    spelt: speller(
      examples.map(({ text }) => text),
      words.filter(word => word.length > 4),
    ),

    isOurs: (word: string) => ours.has(word),

    /** None of the usual words about money: where a thing is named, it may be another one. */
    isName: (word: string) => !isCommon(word),

    /** Nothing in it but what people say of their money every day: no trouble that has to be heard. */
    isEveryday: (gist: string) => gist.split(' ').every(isUsual),

    /** An example itself is always recognised. */
    exactTopic: (gist: string) => exact.get(gist),

    /**
     * The likeliest topics, the best one first, and how many of a text's pairs of words that one knows; none for what is
     * mostly made of unknown words.
     */
    likeliestTopics(gist: string) {
      const words = gist.split(' ').filter(word => !word.startsWith('_'));
      const isStrange = words.filter(word => isWord(stem(word))).length < words.length / 2;
      const likely = isStrange ? [] : topicsOf(gist);
      const pairs = traitsOf(gist).filter(trait => trait.includes(' '));
      const usual = pairs.filter(pair => examplesWith.get(pair)?.has(likely[0]?.topic ?? ''));
      return { likely, familiarity: likely.length > 0 ? usual.length / pairs.length : 1 };
    },

    /** What may ask for something else than a topic answers: conditions that it knows nothing of, and unusual words. */
    strangeIn(gist: string, topic: string): string[] {
      return gist
        .replace(/\bwith (?:my |the )?(?=_|card\b)/g, '')
        .split(' ')
        .filter(word => word && !/^[_$\d]/.test(word) && (ours.has(word) || !harmless.has(word)))
        .filter(word => ours.has(word) || narrowing.has(word) || !usual.has(stem(word)))
        .filter(word => !examplesWith.get(stem(word))?.has(topic));
    },

    /** The name in a question about money that is none of its usual words: "how much at the blue lagoon". */
    nameIn(gist: string): string | undefined {
      const words = gist.split(' ').filter(Boolean);
      const first = words.findIndex(
        (word, i) => !isCommon(word) && (i === 0 ? !isWord(stem(word)) : beforeNames.test(words[i - 1]!)),
      );
      if (first < 0) return undefined;
      const length = words.slice(first).findIndex(isCommon);
      const name = words.slice(first, length < 0 ? undefined : first + length);
      return name.length < 4 ? name.join(' ') : undefined;
    },
  };
}
