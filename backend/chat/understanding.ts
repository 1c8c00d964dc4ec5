import { alsoThen, inContext, inFull, isLost, momentOf, topicInContext, withName } from './context';
import { clausesOf, isAsking, sentencesOf } from './reading/clauses';
import { type Language, learn } from './reading/language';
import { type Question, read } from './reading/question';
import { isThing } from './reading/subjects';
import { plain, stem } from './reading/words';
import type { Talk } from './replies';
import { isTrouble, topics } from './topics/index';
import type { Topic } from './topics/topic';

/**
 * The share of a question's pairs of words that its topic must know, where others are as likely or unusual words stand
 * among them.
 */
const FAMILIAR = 0.56;

let taught: Language | undefined;

/** Learnt when somebody first says something. */
const learnt = () => {
  taught ??= learn(
    Object.entries(topics).flatMap(([topic, { examples = '', about, isLenient }]) =>
      examples
        .split(/ \/ |\n/)
        .map(text => ({ topic, text: text.trim(), isAboutMoney: !!about, isExact: !!about && !isLenient }))
        .filter(({ text }) => text),
    ),
  );
  return taught;
};

/** "No, eating out", unlike "no food" */
const correcting = /^(?:no|nope|sorry|actually), /i;
/** Things, times and sums, with little words that ask no more of them: "and last month?", "coffee in May". */
const bare =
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

/** Nobody spends money on their employer, nor gets paid by their landlord. */
function byPayee(topic: string, { subject }: Question): string {
  // What is moved in and out of a pot is no spending.
  if (subject?.account?.nature === 'savings' && topics[topic]!.about === 'things') return 'changes';
  if (!subject || subject.account) return topic;
  if (subject.isPayer) return topics[topic]!.about === 'things' ? 'income' : topic;
  return topic === 'income' ? 'spending' : topic;
}

/** "Is the gym worth it?" sounds like a question about our own plan. */
const isAboutOthers = (topic: string, { subject, unknown, words }: Question) =>
  topic === 'plan' && !!(subject?.filter || unknown) && !/\b(?:fenu|plus|plan)\b/.test(words);

/** The likeliest topic, unless somebody is as likely in trouble of some kind, or may not want to live. */
function mostPressing(likely: { topic: string; chance: number }[] = []): string {
  const [best = { topic: 'offTopic', chance: 0 }] = likely;
  if (likely.some(({ topic, chance }) => topic === 'despair' && chance > 0.35)) return 'despair';
  const troubles = likely.filter(({ topic, chance }) => isTrouble(topic) && chance > 0.2);
  const chance = troubles.reduce((sum, each) => sum + each.chance, 0);
  if (troubles[0] && chance >= best.chance) return troubles[0].topic;
  return likely.find(({ topic }) => !isTrouble(topic))?.topic ?? 'offTopic';
}

type Understood = { topic: string; question: Question };

function understandAll(text: string, talk: Talk): Understood {
  const language = learnt();
  const said = read(text.replace(correcting, ''), talk.money, momentOf(talk), language);
  const whole = withoutName(said, language);
  if (bare.test(whole)) {
    const topic = topicInContext(said, talk);
    if (topic) return { topic, question: inContext(said, talk) };
  }
  const gist = whole.replace(adding, '');
  const isAbout = gist !== whole || amongThem.test(whole);
  const question = isAbout ? alsoThen(said, talk) : said;
  const isAsked = (sign: NonNullable<Topic['asked']>[number]) =>
    typeof sign === 'function'
      ? sign(question, talk)
      : sign.test(gist) || (!sign.source.includes('_') && sign.test(question.words));
  const settled = Object.keys(topics).find(name => topics[name]!.asked?.some(isAsked));
  const known = language.exactTopic(gist) ?? settled;
  if (known) return { topic: byPayee(known, question), question };
  const likeliest = language.likeliestTopics(gist);
  const isOrdinary = likeliest?.isGuess && language.isEveryday(gist);
  const likely = mostPressing(likeliest?.likely.filter(each => !(isOrdinary && isTrouble(each.topic))));
  // "What's my mortgage?"
  const isOwn = new RegExp(`\\b(?:my|our) ${question.unknown}\\b`).test(question.gist);
  const topic = likely === 'offTopic' && isOwn ? 'bills' : likely;
  // What somebody saves up or pays for changes nothing about the money that there is.
  const strange = language
    .strangeIn(topics[topic]!.about === 'money' ? gist : question.gist, topic)
    .filter(word => !(question.subject && isThing(word)))
    .filter(word => word !== question.narrower && !question.missing?.includes(word));
  // Where no thing and no time is understood, the answer is all spending, whatever was asked.
  const { subject, past, ahead } = question;
  const isVague =
    (topic === 'spending' || topic === 'average') &&
    !(subject || past || ahead) &&
    likeliest!.familiarity < 0.8;
  const rivals = likeliest?.isGuess || isVague ? likeliest?.likely.map(each => each.topic) : undefined;
  const familiarity = likeliest?.familiarity ?? 1;
  // "Thanks, bye" is either.
  const isChat = !topics[topic]!.about && gist.split(' ').length < 3;
  const isFarFetched = !isChat && (likeliest?.isGuess || strange.length > 0) && familiarity < FAMILIAR;
  // "How much did I pay the vet?"
  const named =
    topics[topic]!.about && !topics[topic]!.isLenient && !subject && !question.unknown
      ? strange.find(
          word =>
            language.isNamed(word, question.gist) &&
            (topics[topic]!.about === 'things' || !language.isWord(stem(word))),
        )
      : undefined;
  if (named) return { topic: 'spending', question: { ...question, unknown: named } };
  const meant = isAboutOthers(topic, question) ? 'bills' : byPayee(topic, question);
  return { topic: meant, question: { ...question, strange, rivals, isFarFetched } };
}

/** Whether there is nothing to ask back. */
function isSure({ topic, question: { strange = [], rivals, isFarFetched, price } }: Understood) {
  const { about, isLenient } = topics[topic]!;
  if (topic === 'offTopic' || (isFarFetched && !price)) return false;
  return !about || isLenient || (!rivals && strange.length === 0);
}

/** "How much is it?" after the rent was spoken of, in this message or before. */
function understandIt(text: string, talk: Talk, about: Understood): Understood | undefined {
  const { gist, subject, past, other, unknown, price, strange } = about.question;
  // "My boss says he paid me. Is it there?" is settled without.
  if (!strange && topics[about.topic]!.about !== 'things') return undefined;
  if (subject || unknown || price || bare.test(gist) || learnt().exactTopic(gist)) return undefined;
  const named = withName(text, talk.memory.it);
  if (!named)
    return isLost(text, talk) && topics[about.topic]!.about === 'things'
      ? { ...about, question: { ...about.question, strange: ['it'] } }
      : undefined;
  const found = understandAll(named, talk);
  const { topic: before, past: then, ahead: toCome } = talk.memory.question ?? {};
  // "What did I buy last? How much was it?"
  if (before === 'latest' && !then && found.topic === 'spending') return { ...found, topic: before };
  // "What's in my savings? Is it more than last month?"
  if (before === 'savings' && found.topic === 'comparison')
    return { topic: before, question: found.question };
  // "Which bills are left this month? How much are they?"
  if (before === 'bills' && toCome && /^(?:bills|spending)$/.test(found.topic) && !past)
    return { topic: 'bills', question: { ...found.question, ahead: toCome } };
  // "Is that more than the month before?" holds the time that was asked about against another.
  if (found.topic === 'comparison' && past && then && !other)
    return { ...found, question: { ...found.question, past: then, other: past } };
  const isOfThen = topics[found.topic]!.about === 'things' && !/\b(?:an?|per|each|every) \w+$/.test(gist);
  return isOfThen ? { ...found, question: inContext(found.question, talk) } : found;
}

/** What is told well together, and worse one by one. */
const paired = ['kept', 'comparison', 'income'];

/** "What's my balance? When do I get paid?" want an answer each, if both can be told. */
export function questionsIn(text: string, talk: Talk): string[] {
  const whole = understandAll(text, talk);
  if (talk.money.accounts.length === 0 || isTrouble(whole.topic)) return [text];
  const clear = (clauses: string[]) =>
    clauses
      .map(clause => ({ clause, ...understandAll(clause, talk) }))
      .filter(found => isSure(found) && topics[found.topic]!.about);

  const sentences = sentencesOf(text).filter(isAsking);
  if (sentences.length > 1 && clear(sentences).length === sentences.length) return sentences;
  if (paired.includes(whole.topic)) return [text];
  const clauses = clausesOf(text);
  const found = clear(clauses);
  const isAll = clauses.filter(isAsking).every(clause => found.some(each => each.clause === clause));
  if (!isAll || new Set(found.map(({ topic }) => topic)).size < 2) return [text];
  // "What did I spend and what did I save last month?"
  const { past } = found.at(-1)!.question;
  return found.map(({ clause, question }) =>
    past && !question.past && /\bdid\b/i.test(clause) ? `${clause} ${past.name}` : clause,
  );
}

/** Of several clauses one asks, and the others tell what it is about. */
function understandOne(text: string, talk: Talk, whole: Understood): Understood | undefined {
  const clauses = clausesOf(text);
  const { subject, past, other } = whole.question;
  if (clauses.length < 2 || other) return undefined;
  const first = understandAll(clauses[0]!, talk);
  const it = subject ? plain(subject.name) : isSure(first) ? topics[first.topic]!.called : undefined;
  const memory = {
    ...talk.memory,
    it: it ?? talk.memory.it,
    question: it || past ? { topic: 'spending', subject: subject && it, past } : talk.memory.question,
  };
  return clauses
    .reverse()
    .map(clause => understand(clause, { ...talk, memory }))
    .find(each => isSure(each) && topics[each.topic]!.about);
}

/** What someone means: the topic, and what they want to know about it. */
export function understand(said: string, talk: Talk): Understood {
  const text = inFull(said, talk) ?? said;
  const whole = understandAll(text, talk);
  if (isTrouble(whole.topic)) return whole;
  const other = understandIt(text, talk, whole) ?? whole;
  return isSure(other) ? other : (understandOne(text, talk, whole) ?? other);
}
