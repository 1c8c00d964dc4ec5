import { type Language, learn } from '../reading/language';
import { type Question, read } from '../reading/question';
import { isThing } from '../reading/things';
import { stem } from '../reading/words';
import type { Tale, Talk } from '../replies';
import { isTrouble, topics } from '../topics/index';
import { alsoThen, inContext, momentOf, topicInContext } from './context';
import { asked, orderedIn, orderWords, placeOf } from './orders';

/** Below this chance a topic is a mere guess, and nobody is taken for somebody in trouble. */
const SURE = 0.4;

/**
 * The share of a question's pairs of words that its topic must know, where others are as likely or unusual words stand
 * among them.
 */
const FAMILIAR = 0.56;

let taught: Language | undefined;

/** Learnt when somebody first says something. */
export const learnt = () => {
  taught ??= learn(
    Object.entries(topics).flatMap(([topic, { examples = '', about, isLenient }]) =>
      examples
        .split(/ \/ |\n/)
        .map(text => ({ topic, text: text.trim(), isAboutMoney: !!about, isExact: !!about && !isLenient }))
        .filter(({ text }) => text),
    ),
    orderWords,
  );
  return taught;
};

/** "No, eating out", unlike "no food"; "how much is left, Fenu?" */
const correcting = /^(?:no|nope|sorry|actually), |, fenu(?=\W*$)/gi;
/** Things, times and sums, with little words that ask no more of them: "and last month?", "coffee in May". */
export const bare =
  /^(?:(?:ok|so|and|what about|how about|or|same for|now|only|(?:no |sorry )*i meant?|how much (?:was|is) (?:it|that)|but|just|then|also|about|on|in|at|for|the|my|please) )*(?:(?:and|on|in|at|for|the|my) |_\w+ ?)+(?:together|altogether|total|in total|combined|how much)?(?: _\w+)*$/;

/** "And what did I spend?", "how much of that was rent?" */
const adding = /^(?:ok |so )*and (?=\S+ \S)| of (?:that|it|those|them)\b/;
/** "Which was the biggest one?" */
const amongThem = /\bones?$/;

/** "How much at the blue lagoon" asks about a thing, like any other place; "hello" is a word of its own. */
function withoutName({ gist, unknown, narrower }: Question, { isWord }: Language): string {
  const isNew = (name?: string) => name && !name.split(' ').some(word => isWord(stem(word)));
  if (isNew(narrower)) return gist.replace(`${narrower} `, '');
  return isNew(unknown) ? gist.replace(unknown!, '_thing') : gist;
}

/** "Did the gym pay me?", "how much did I pay the clinic?" */
const byOthers = /\b(?:pays?|paid) me\b|\bsen[dt] me money\b|\bi (?:been |get )?paid by\b/;
const byMe = /\b(?:did|do|have) i (?:(?!been|get)\S+ )?(?:pay|paid|spen[dt])\b|\bcharged? me\b/;

/** What somebody asks who has it the other way round: nothing comes from a shop, and nothing goes to an employer. */
const turnedRound = ({ subject, gist }: Question) =>
  subject?.isPayer
    ? byMe.test(gist) && 'spending'
    : subject && !subject.account && byOthers.test(gist) && 'income';

/** Nobody spends money on their employer, nor gets paid by their landlord, unless they ask whether they do. */
function byPayee(topic: string, question: Question): string {
  const { subject } = question;
  const { about } = topics[topic]!;
  // What is moved in and out of a pot is no spending.
  if (subject?.account?.nature === 'savings' && about === 'things') return 'changes';
  if (!subject || subject.account || !about) return topic;
  if (subject.isPayer) return turnedRound(question) || (about === 'things' ? 'income' : topic);
  return turnedRound(question) || (topic === 'income' ? 'spending' : topic);
}

/** "That wasn't rent" is understood, wherever something is left out. */
const leavingOut = /^(?:apart|arent|besides|except|excluding|isnt|not|wasnt|without)$/;

type Likely = { topic: string; chance: number };

/** What nobody says of their life: "I'm done with this screen". */
const ofPages =
  /^(?!.*\b(?:alive|alone|dead|die|everyone|family|goodbye|i wont|life|live|myself|nobody)\b).*\b(?:ad|app|asking|banner|button|chart|chat|code|colou?r|form|link|list|load|loading|next step|on here|page|pop ?up|quiz|reminder|screen|tab|update|verification)s?\b/;

/** What may be said of the app as well: "I can't find the way back". */
const isOpen = ({ topic, chance }: Likely, likely: Likely[]) =>
  /^(?:despair|hardship|worry)$/.test(topic) &&
  likely.some(each => /^(?:human|tooMuch)$/.test(each.topic) && each.chance > chance / 5);

/** The likeliest topic, unless somebody is as likely in trouble of some kind, or may not want to live. */
function mostPressing(likely: Likely[], isEveryday: boolean, familiarity: number): Likely {
  const [best = { topic: 'offTopic', chance: 1 }] = likely;
  const troubles = likely.filter(({ topic }) => isTrouble(topic));
  const troubled = troubles.reduce((sum, { chance }) => sum + chance, 0);
  const despair = troubles.find(({ topic, chance }) => topic === 'despair' && chance > 0.2);
  const trouble = despair ?? (troubled >= Math.max(best.chance, SURE) ? troubles[0] : undefined);
  const other = likely.find(({ topic }) => !isTrouble(topic));
  // "I want all my info deleted" has little more in common with cries for help than their beginning.
  const isDoubtful =
    trouble === despair &&
    familiarity < FAMILIAR &&
    !!other &&
    other.topic !== 'offTopic' &&
    other.chance > troubled / 4;
  if (trouble && !isEveryday && !isDoubtful)
    return { topic: isOpen(trouble, likely) ? 'tooMuch' : trouble.topic, chance: troubled };
  return other ? { ...other, chance: other.chance / (1 - troubled) } : { topic: 'offTopic', chance: 1 };
}

/** What speaks against a topic that was only the likeliest. */
export type Doubts = {
  /** Words that the topic doesn't account for: "when I'm drunk". */
  strange: string[];
  /** The topics that it may be about, where nobody can be sure. */
  rivals?: string[];
  /** Hardly any of it is known to be asked about its topic. */
  isFarFetched: boolean;
};

/** The topic that has a question, and its answer, where only trying told. */
export type Understood = { topic: string; question: Question; tale?: Tale; doubts?: Doubts };

/** The first topic that a pattern gives a question to. What somebody wants done goes before all but trouble. */
function settle(gist: string, question: Question, talk: Talk): Omit<Understood, 'question'> | undefined {
  const ordered = orderedIn(question);
  for (const [topic, { asked = [] }] of Object.entries(topics)) {
    if (ordered && !isTrouble(topic)) return { topic: ordered };
    for (const sign of asked) {
      if (typeof sign === 'function') {
        const tale = sign(talk, question);
        if (tale) return { topic, tale };
      } else if (sign.test(gist) || (!sign.source.includes('_') && sign.test(question.words))) {
        return { topic };
      }
    }
  }
  return undefined;
}

/** What no pattern settles: the likeliest topic, and what speaks against it. */
function guess(gist: string, question: Question): Understood {
  const language = learnt();
  const { likely, familiarity } = language.likeliestTopics(gist);
  const { subject, past, ahead, narrower, missing } = question;
  const isEveryday = (likely[0]?.chance ?? 1) < SURE && language.isEveryday(gist);
  const best = mostPressing(likely, isEveryday, familiarity);
  const { topic } = best;
  const { about } = topics[topic]!;
  const turned = !isTrouble(topic) && turnedRound(question);
  if (turned) return { topic: turned, question };

  // What somebody saves up or pays for changes nothing about the money that there is.
  const strange = language
    .strangeIn(about === 'money' ? gist : question.gist, topic)
    .filter(word => !(subject?.without && leavingOut.test(word)))
    .filter(word => !(subject && isThing(word)) && word !== narrower && !missing?.includes(word));
  const isGuess = best.chance < SURE;
  // Where no thing and no time is understood, the answer is all spending, whatever was asked.
  const isVague =
    (topic === 'spending' || topic === 'average') && !(subject || past || ahead) && familiarity < 0.8;
  const rivals =
    isGuess || isVague ? likely.map(each => each.topic).filter(each => !isTrouble(each)) : undefined;
  // "Thanks, bye" is either.
  const isChat = !about && gist.split(' ').length < 3;
  const isFarFetched = !isChat && (isGuess || strange.length > 0) && familiarity < FAMILIAR;
  const meant = byPayee(topic, question);
  // Nothing that anybody here knows of
  if (!topics[meant]!.about && !isTrouble(meant) && isFarFetched && !subject && !past)
    return { topic: 'offTopic', question };
  return { topic: meant, question, doubts: { strange, rivals, isFarFetched } };
}

/**
 * Which topic has a text, as a whole: the one that has it among its examples, or else the first with a pattern that fits,
 * or else the likeliest by all that the examples teach.
 */
export function recognise(text: string, talk: Talk): Understood {
  const language = learnt();
  const said = read(text.replace(correcting, ''), talk.money, momentOf(talk), language);
  const whole = withoutName(said, language);
  if (bare.test(whole)) {
    const topic = topicInContext(said, talk);
    if (topic) return { topic: byPayee(topic, said), question: inContext(said, talk) };
  }
  const gist = whole.replace(adding, '');
  const isAbout = gist !== whole || amongThem.test(whole);
  const question = isAbout ? alsoThen(said, talk) : said;
  const exact = language.exactTopic(gist);
  const settled = exact ? { topic: exact } : settle(gist, question, talk);
  if (settled) return { ...settled, topic: byPayee(settled.topic, question), question };
  const found = guess(gist, question);
  const isOfPage = ofPages.test(question.words);
  if (isOfPage && /^(?:despair|human|stolen|tooMuch)$/.test(found.topic)) return { topic: 'human', question };
  // "Which plan do I have?" may be found there, but no sum: "how much have I paid Fenu?"
  const strange = [question.unknown ?? '', ...(found.doubts?.strange ?? [])];
  const isWish = !!topics[found.topic]!.about && !asked.test(question.words);
  const isPlaced = (word: string) => !!word && (isWish || language.isOurs(word) || !!placeOf(word));
  const isLost = found.topic === 'offTopic' || (strange.some(isPlaced) && !/\bhow m|_sum\b/.test(gist));
  // "Too many alerts" sounds like "too many pills".
  const isHeard =
    isTrouble(found.topic) &&
    !strange.some(word => /^(?:settings|changePasscode)$/.test(placeOf(word) ?? ''));
  const place = isLost && !isHeard && placeOf(question.words);
  if (place) return { topic: place, question };
  return isOfPage && found.topic === 'offTopic' ? { topic: 'human', question } : found;
}
