import { categoryCards } from './cards';
import { doubtAbout } from './doubts';
import { spent } from './figures/moved';
import { startFlow } from './flows';
import type { Understood } from './meaning/recognition';
import { questionsIn, understand } from './meaning/understanding';
import { lastDays } from './reading/periods';
import type { Question } from './reading/question';
import { plain } from './reading/words';
import { isTroubled, menu, noAccounts, type Reply, type Tale, type Talk, toReplies } from './replies';
import { limitWithoutBank } from './topics/budget';
import { inQuiz } from './topics/games';
import { isTrouble, postbacks, tell, topics } from './topics/index';
import { inRoast, remark } from './topics/roast';
import type { Postback } from './topics/topic';

export type Said = { text: string; postback?: string };

/** What "it" will mean, and what "and last month?" will lean on. */
function remember({ topic, question }: Understood, { memory }: Talk) {
  const { about, called } = topics[topic]!;
  const { subject, unknown, past, ahead, other } = question;
  if (!about) {
    if (called) Object.assign(memory, { it: called, question: undefined });
    return;
  }
  const it = subject ? plain(subject.name).replace(/\byour\b/g, 'my') : unknown;
  const { former: _, ...former } = memory.question ?? { topic: '' };
  memory.it = it ?? called;
  memory.question = { topic, subject: it, past, ahead, other, former };
}

/** What was asked for beside what is told, or what a payment doesn't tell. */
function caveatOf({ missing = [], narrower }: Question): string | undefined {
  if (missing.length > 0)
    return `No trace of “${missing.join('” or “')}” in your transactions. As for the rest:`;
  return narrower && `I see where you paid, not what for, so I can’t tell “${narrower}” apart. All of it:`;
}

/** What is said is read (`reading/`), given to a topic (`meaning/`), and answered by it, unless there are doubts. */
function respond(text: string, talk: Talk): Reply[] {
  const { money, memory } = talk;
  const found = understand(text, talk);
  const { topic, question, tale } = found;
  const { about, isHistory } = topics[topic]!;
  if (isTrouble(topic)) {
    Object.assign(memory, { theme: undefined, troubledOn: money.today });
    return tell(talk, topic, question, tale);
  }
  const going = inRoast(question.words, talk) ?? inQuiz(question.words, talk);
  if (going) return toReplies(going);
  if (about && money.accounts.length === 0) {
    const isAboutLimit = ['left', 'progress'].includes(topic);
    return toReplies((isAboutLimit && limitWithoutBank(talk)) || noAccounts(talk));
  }
  remember(found, talk);
  const doubt = doubtAbout(found, talk);
  if (doubt) return [doubt];

  // What has not been lived yet can only be guessed, going by habit.
  const isGuess = isHistory && question.ahead && !question.past;
  const replies = tell(talk, isGuess ? 'average' : topic, question, tale);
  for (const time of question.further ?? []) {
    const [first] = tell(talk, topic, { ...question, other: undefined, ...time });
    replies.splice(-1, 0, { text: first!.text });
  }
  const caveat = about === 'things' && caveatOf(question);
  return toReplies([memory.theme && about ? remark(talk) : [], caveat || [], replies]);
}

/** One answer after the other, and what can be asked next beneath the last. */
function respondToAll(text: string, talk: Talk): Reply[] {
  const told = questionsIn(text, talk).map(question => respond(question, talk));
  // "Did my pay arrive, and how much was it?" has one answer.
  const startOf = ({ text }: Reply) => text?.split('. ')[0];
  const tells = (replies: Reply[], [first]: Reply[]) =>
    replies.some(each => startOf(each) === startOf(first!));
  const all = told.filter((replies, i) => told.findIndex(each => tells(each, replies)) === i);
  return all.flatMap((replies, i) =>
    i === all.length - 1 ? replies : replies.map(({ quick_replies, ...reply }) => reply),
  );
}

/** The one place for what the app has found out by itself. */
function home(talk: Talk): Reply[] {
  const offer = menu(talk.pick([`What’ll it be, ${talk.name}?`, 'Home sweet home. Pick your poison:']));
  const month = lastDays(30, talk.now);
  const carousel = categoryCards(talk, month, spent(talk, month));
  return carousel.length > 1
    ? [{ text: offer.text }, { carousel, quick_replies: offer.quick_replies }]
    : [offer];
}

const actions: Record<string, Postback> = {
  ...postbacks,
  MENU_HOME: home,
  ASK: (talk, { question = '' }) => respond(question, talk),
  START_CHAT_FLOW: (talk, { flow_root_name, key }) => startFlow(talk, flow_root_name, key),
};

function parsePostback(postback: string) {
  const [name = '', ...pieces] = postback.split('#');
  const pairs = pieces.map(piece => piece.split('=')).filter(([key, value]) => key && value);
  return { name, parameters: Object.fromEntries(pairs) as Record<string, string> };
}

/** The assistant's replies to what someone typed or pressed: always at least one. */
export function converse({ text, postback }: Said, talk: Talk): Reply[] {
  talk.memory.turns += 1;
  const { name, parameters } = parsePostback(postback ?? '');
  const action = Object.hasOwn(actions, name) ? actions[name] : undefined;
  return dressed(action?.(talk, parameters) ?? respondToAll(text, talk), talk);
}

const isRoast = ({ postback }: { postback: string }) => postback === 'ROAST';

/**
 * While a theme is on, every message wears it; the app takes it off with the first one that doesn't. Nobody is offered a
 * roast on a day on which they were in trouble.
 */
export function dressed(tale: Tale, talk: Talk): Reply[] {
  const { theme } = talk.memory;
  return toReplies(tale).map(reply => ({
    ...reply,
    ...(isTroubled(talk) &&
      reply.quick_replies && { quick_replies: reply.quick_replies.filter(each => !isRoast(each)) }),
    ...(theme && { json_payload: { ...reply.json_payload, chat_theme_id: theme } }),
  }));
}
