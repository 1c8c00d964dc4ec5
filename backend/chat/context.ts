import { nextPay } from './outlook';
import type { Moment } from './reading/calendar';
import { rolling } from './reading/periods';
import type { Question } from './reading/question';
import { findSubject } from './reading/subjects';
import { inShortForms } from './reading/synonyms';
import { plain } from './reading/words';
import type { Talk } from './replies';
import { isBill } from './topics/bills';
import { topics } from './topics/index';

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
  /(?<=\b(?:spen[dt]|went|go|been|paid|shop) (?:\w+ )?)there\b|(?<!\bmake )\b(?:it(?! all)|they|them|(?:that|this|those|these)(?= *(?:$|[?!.,]| (?:an?|per|each|every|in|for|altogether|in total|go(?:od|ne)?|bad|normal|ok(?:ay)?|more|less|a lot|too|much|high|low|enough|cost|paid|due|come|going)\b)))(?![’'])\b/i;
/** "When is the next one?" */
const nextOne = /\b(?:the )?(next|last) one\b/i;

/** "How much was it?" when nobody knows what. */
export const isLost = (text: string, { memory }: Talk) =>
  !memory.it && /\b(?:was|is) it\b|\bspen[dt] there\b/i.test(text);

const howMany = /\bhow many (?:were there|was that|were those)\b/i;

/** "Is it paid?" with what "it" is: undefined where nothing stands for anything. */
export function withName(text: string, name: string | undefined): string | undefined {
  if (!name) return undefined;
  if (howMany.test(text)) return `how many times ${name}`;
  const named = nextOne.test(text) ? text.replace(nextOne, `$1 ${name}`) : text.replace(pronoun, name);
  return named === text ? undefined : named;
}

type Former = NonNullable<Talk['memory']['question']>;

const about = ({ subject }: Former) => (subject ? ` on ${subject}` : '');
const time = ({ past, ahead }: Former) => (past || ahead ? ` ${(past ?? ahead)!.name}` : '');
const isOfBills = ({ topic }: Former) => topic === 'bills' || topic === 'paid';

const OPENING = '^(?:(?:and|or|but|so|ok|what about|how about) )*';
const NORMAL =
  '(?:a lot|(?:too )?(?:much|high|low)|normal|usual|average|ok|okay|good|bad|more than (?:usual|normal))';

/** What a few words ask for after another question. */
const shortened: [ending: string, inFull: (former: Former, found: string[]) => string][] = [
  [
    '(?:how much )?(?:is (?:it|that) )?(?:an?|per|each|every|in an?) (day|week|month|year)',
    (former, [, unit]) =>
      /^(?:income|payday)$/.test(former.topic)
        ? `how much do i earn a ${unit}`
        : isOfBills(former)
          ? `how much is ${former.subject ?? 'my bills'} a ${unit}`
          : `how much do i spend${about(former)} a ${unit}`,
  ],
  [
    '(?:the |in |whats the |how much (?:is that |was that )?(?:in )?)?(?:total|all together|altogether|how much)',
    former =>
      isOfBills(former)
        ? `how much are ${former.subject ?? 'my bills'}${time(former)}`
        : `how much did i spend${about(former)}${time(former)}`,
  ],
  [
    '(?:(?:spent )?(?:on|for|at) (?:what|where)|what (?:on|for|was it|were they|exactly)|where|which ones|such as|like what|(?:show|list) (?:me )?(?:them|it)(?: all)?)',
    former =>
      isOfBills(former) ? `my bills${time(former)}` : `show transactions${about(former)}${time(former)}`,
  ],
  [
    '(?:why|how come|why (?:so much|is that|was that)|what happened)',
    former =>
      isOfBills(former) && former.subject
        ? `why is ${former.subject} so high`
        : `why did i spend so much${about(former)}${time(former)}`,
  ],
  [
    '(?:due )?when(?: (?:is|was) (?:it|that))?(?: due)?',
    former =>
      isOfBills(former)
        ? `when is ${former.subject ?? 'my next bill'} due`
        : `show transactions${about(former)}${time(former)}`,
  ],
  [
    '(?:more or less|by how much|(?:whats )?(?:the )?difference)',
    former => `did i spend more than usual${about(former)}${time(former)}`,
  ],
  [
    `(?:is|was|isnt|are) (?:that|this|it|they) ${NORMAL}(?: for me| then)?|(?:too much|a lot|normal)`,
    former => `is it normal to spend this much${about(former)}`,
  ],
];
const shortForms = shortened.map(([ending, full]) => [new RegExp(`${OPENING}(?:${ending})$`), full] as const);

/** "Total?", "on what?", "a week?" with what the question before was about. */
export function inFull(text: string, { memory: { question } }: Talk): string | undefined {
  const words = inShortForms(plain(text));
  for (const [pattern, full] of shortForms) {
    const found = question && pattern.exec(words);
    if (found) return full(question, found);
  }
  return undefined;
}
