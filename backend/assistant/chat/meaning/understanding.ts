import { isAnyBill } from '../figures/outlook';
import { clausesOf, isAsking, sentencesOf, thingsIn } from '../reading/clauses';
import { plain } from '../reading/words';
import type { Talk } from '../replies';
import { isTrouble, topics } from '../topics/index';
import { inContext, isLost, withName } from './context';
import { inFull } from './followUps';
import { bare, learnt, recognise, type Understood } from './recognition';

/** Whether there is nothing to ask back. */
function isSure({ topic, question, doubts }: Understood) {
  const { about, isLenient } = topics[topic]!;
  if (topic === 'offTopic' || (doubts?.isFarFetched && !question.price)) return false;
  return !about || isLenient || !doubts || (!doubts.rivals && doubts.strange.length === 0);
}

/** "How much is it?" after the rent was spoken of, in this message or before. */
function understandIt(text: string, talk: Talk, about: Understood): Understood | undefined {
  const { gist, subject, past, other, unknown, price } = about.question;
  // "My boss says he paid me. Is it there?" is settled without.
  if (!about.doubts && topics[about.topic]!.about !== 'things') return undefined;
  const isTelling = /^(?:change|make|raise|set) /.test(gist);
  if (subject || unknown || (price && !isTelling) || bare.test(gist) || learnt().exactTopic(gist))
    return undefined;
  const named = withName(text, talk.memory.it);
  if (!named)
    return isLost(text, talk) && topics[about.topic]!.about === 'things'
      ? { ...about, doubts: { strange: ['it'], isFarFetched: false } }
      : undefined;
  const found = recognise(named, talk);
  const { topic: before, past: then, ahead: toCome } = talk.memory.question ?? {};
  // "What did I buy last? How much was it?"
  if (before === 'latest' && !then && found.topic === 'spending') return { ...found, topic: before };
  // "What's in my savings? Is it more than last month?"
  if (before === 'savings' && found.topic === 'comparison') return { ...found, topic: before };
  // "Which bills are left this month? How much are they?"
  if (before === 'bills' && toCome && /^(?:bills|spending)$/.test(found.topic) && !past)
    return { ...found, topic: 'bills', question: { ...found.question, ahead: toCome } };
  // "Is that more than the month before?" holds the time that was asked about against another.
  if (found.topic === 'comparison' && past && then && !other)
    return { ...found, question: { ...found.question, past: then, other: past } };
  const isOfThen = topics[found.topic]!.about === 'things' && !/\b(?:an?|per|each|every) \w+$/.test(gist);
  return isOfThen ? { ...found, question: inContext(found.question, talk) } : found;
}

/** "I want 2000 in July, how much is that a month" asks one thing. */
const telling = /^(?:i|im|i’m|i'm|ive|i’ve|i've|we) /i;

/** What is told well together, and worse one by one. */
const paired = ['kept', 'comparison', 'income'];

/** "What's my balance? When do I get paid?" want an answer each, if both can be told. */
export function questionsIn(text: string, talk: Talk): string[] {
  const whole = recognise(text, talk);
  if (talk.money.accounts.length === 0 || isTrouble(whole.topic)) return [text];
  const clear = (clauses: string[]) =>
    clauses
      .filter(clause => isAsking(clause) || !telling.test(clause))
      .map(clause => ({ clause, ...recognise(clause, talk) }))
      .filter(found => isSure(found) && topics[found.topic]!.about);

  const sentences = sentencesOf(text).filter(isAsking);
  if (sentences.length > 1 && clear(sentences).length === sentences.length) return sentences;
  if (paired.includes(whole.topic)) return [text];
  const both = clear(thingsIn(text));
  const isApart = both.every(({ question }) => isAnyBill(question.subject));
  if (both.length === 2 && isApart && both[0]!.topic !== both[1]!.topic) return thingsIn(text);
  const clauses = clausesOf(text);
  const found = clear(clauses);
  const isAll = clauses.filter(isAsking).every(clause => found.some(each => each.clause === clause));
  if (!isAll || new Set(found.map(({ topic }) => (topic === 'income' ? 'payday' : topic))).size < 2)
    return [text];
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
  const first = recognise(clauses[0]!, talk);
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
  const whole = recognise(text, talk);
  if (isTrouble(whole.topic)) return whole;
  const other = understandIt(text, talk, whole) ?? whole;
  return isSure(other) ? other : (understandOne(text, talk, whole) ?? other);
}
