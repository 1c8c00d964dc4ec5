import { isBill, nextPay } from '../figures/outlook';
import { findSubject } from '../reading/mentions';
import { type Moment, rolling } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Talk } from '../replies';
import { topics } from '../topics/index';

/** What times are counted from: those of the question before, too. */
export function momentOf({ now, money, memory }: Talk): Moment {
  const paydays = money.incomes.flatMap(({ payments }) => payments[0]?.day ?? []).sort();
  const { topic, past, other, ahead } = memory.question ?? {};
  return {
    now,
    lastPayday: paydays.at(-1),
    nextPayday: nextPay(money)?.nextDay,
    firstDay: money.person.bank?.since,
    // "This month against last month. And the month before that?"
    former: past && other && other.from < past.from ? other : past,
    formerAhead: topic === 'bills' ? (ahead ?? rolling('day', 31, now)) : undefined,
  };
}

const followUp =
  /^(?:ok |so )?(?:and|what about|how about|or|same for|now|only|just|(?:no |sorry )*i meant?|how much (?:was|is) (?:it|that))\b/;

/** A question that only names a thing or a time leans on the one before. */
export function topicInContext({ gist, subject, past, ahead, price, unknown }: Question, talk: Talk) {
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
export function inContext(question: Question, { money, memory }: Talk): Question {
  const former = memory.question;
  const isNamed = !!(question.subject || question.unknown);
  if (!former || isNamed === !!question.past) return question;
  const found = !isNamed && former.subject ? findSubject(former.subject, money).subject : undefined;
  return {
    ...question,
    past: question.past ?? former.past,
    subject: question.subject ?? found,
    // What wasn't found in one month may not be found in another.
    unknown: question.unknown ?? (isNamed || found ? undefined : former.subject),
  };
}

/** "What did I earn in May? And what did I spend?" */
export function alsoThen(question: Question, { memory }: Talk): Question {
  const { past, ahead, words } = question;
  const isTimeless = /\bwhen\b|\b(?:an?|per|each|every) (?:day|week|month|year)\b/.test(words);
  return past || ahead || isTimeless ? question : { ...question, past: memory.question?.past };
}

/** "It", and "that" unless it points at something: "is that good", "how much is that jacket". */
const pronoun =
  /(?<=\b(?:spen[dt]|went|go|been|paid|shop) (?:\w+ )?)there\b|(?<!\bmake (?!it \$?\d))\b(?:it(?! all)|they|them|(?:that|this|those|these)(?= *(?:$|[?!.,]| (?:an?|per|each|every|in|for|altogether|in total|go(?:od|ne)?|bad|normal|ok(?:ay)?|more|less|a lot|too|much|high|low|enough|cost|paid|due|come|going)\b)))(?![’'])\b/i;
/** "When is the next one?" */
const nextOne = /\b(?:the )?(next|last) one\b|\bthe (?:next|last)$/i;

/** "How much was it?" when nobody knows what. */
export const isLost = (text: string, { memory }: Talk) =>
  !memory.it && /\b(?:was|is) it\b|\bspen[dt] there\b/i.test(text);

const howMany = /\bhow many (?:were there|was that|were those)\b/i;

/** "Is it paid?" with what "it" is: undefined where nothing stands for anything. */
export function withName(text: string, name: string | undefined): string | undefined {
  if (!name) return undefined;
  if (howMany.test(text)) return `how many times ${name}`;
  const named = nextOne.test(text)
    ? text.replace(nextOne, (_, which = 'next') => `${which} ${name}`)
    : text.replace(pronoun, name);
  return named === text ? undefined : named;
}
