import { nextPay } from './outlook';
import type { Moment } from './reading/calendar';
import { type Language, learn } from './reading/language';
import { type Question, read } from './reading/question';
import { findSubject } from './reading/subjects';
import { stem } from './reading/words';
import type { Talk } from './replies';
import { isBill } from './topics/bills';
import { isTrouble, topics } from './topics/index';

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

function momentOf({ now, money, memory }: Talk): Moment {
  const paydays = money.incomes.flatMap(({ payments }) => payments[0]?.day ?? []).sort();
  return {
    now,
    lastPayday: paydays.at(-1),
    nextPayday: nextPay(money)?.nextDay,
    firstDay: money.person.bank?.since,
    former: memory.question?.past,
  };
}

const followUp =
  /^(?:ok |so )?(?:and|what about|how about|or|same for|now|only|just|(?:no |sorry )*i meant?|how much (?:was|is) (?:it|that))\b/;
/** "No, eating out", unlike "no food" */
const correcting = /^(?:no|nope|sorry|actually), /i;
/** Things, times and sums, with little words that ask no more of them: "and last month?", "coffee in May". */
const bare =
  /^(?:(?:ok|so|and|what about|how about|or|same for|now|only|(?:no |sorry )*i meant?|how much (?:was|is) (?:it|that)|but|just|then|also|on|in|at|for|the|my|please) )*(?:(?:and|on|in|at|for|the|my) |_\w+ ?)+(?:together|altogether|total|in total|combined|how much)?(?: _\w+)*$/;

/** "How much at the blue lagoon" asks about a thing, like any other place; "hello" is a word of its own. */
const withoutName = ({ gist, unknown }: Question, { isWord }: Language) =>
  !unknown || unknown.split(' ').some(word => isWord(stem(word))) ? gist : gist.replace(unknown, '_thing');

/** A question that only names a thing or a time leans on the one before. */
function topicInContext({ gist, subject, past, ahead, price, unknown }: Question, talk: Talk) {
  const former = talk.memory.question;
  const about = former && topics[former.topic]?.about;
  if (former?.topic === 'afford' && price) return 'afford';
  if (followUp.test(gist) && (about === 'things' || (about === 'times' && !subject && !unknown))) {
    return former!.topic;
  }
  if (subject && !past && !former?.past && isBill(talk, subject)) return 'bills';
  return subject || unknown || past ? 'spending' : ahead ? 'bills' : price ? 'afford' : undefined;
}

/** "And last month?" is about the coffee of the question before, and "and groceries?" about its month. */
function inContext(question: Question, { money, memory }: Talk): Question {
  const former = memory.question;
  if (!former || !question.subject === !question.past) return question;
  return {
    ...question,
    past: question.past ?? former.past,
    subject: question.subject ?? (former.subject ? findSubject(former.subject, money).subject : undefined),
  };
}

/** Nobody spends money on their employer, nor gets paid by their landlord. */
function byPayee(topic: string, { subject }: Question): string {
  // What is moved in and out of a pot is no spending.
  if (subject?.account?.nature === 'savings' && topics[topic]!.about === 'things') return 'changes';
  if (!subject || subject.account) return topic;
  if (subject.isPayer) return topics[topic]!.about === 'things' ? 'income' : topic;
  return topic === 'income' ? 'spending' : topic;
}

/** What someone means: the topic, and what they want to know about it. */
export function understand(text: string, talk: Talk): { topic: string; question: Question } {
  const language = learnt();
  const question = read(text.replace(correcting, ''), talk.money, momentOf(talk), language);
  const gist = withoutName(question, language);
  if (bare.test(gist)) {
    const topic = topicInContext(question, talk);
    if (topic) return { topic, question: inContext(question, talk) };
  }
  const isAsked = (pattern: RegExp) => pattern.test(gist) || pattern.test(question.words);
  const settled = Object.keys(topics).find(name => topics[name]!.asked?.some(isAsked));
  const known = language.exactTopic(gist) ?? settled;
  if (known) return { topic: byPayee(known, question), question };
  const likeliest = language.likeliestTopics(gist);
  const isOrdinary = likeliest?.isGuess && language.isEveryday(gist);
  const topic = likeliest?.topics.find(name => !(isOrdinary && isTrouble(name))) ?? 'offTopic';
  // What somebody saves up or pays for changes nothing about the money that there is.
  const strange = language.strangeIn(topics[topic]!.about === 'money' ? gist : question.gist, topic);
  // Where no thing and no time is understood, the answer is all spending, whatever was asked.
  const { subject, past, ahead } = question;
  const isVague =
    (topic === 'spending' || topic === 'average') &&
    !(subject || past || ahead) &&
    likeliest!.familiarity < 0.8;
  const rivals = likeliest?.isGuess || isVague ? likeliest?.topics : undefined;
  return { topic: byPayee(topic, question), question: { ...question, strange, rivals } };
}
