import { categoryCards } from './cards';
import { startFlow } from './flows';
import { lastDays } from './reading/periods';
import type { Question } from './reading/question';
import { plain } from './reading/words';
import { ask, isTroubled, menu, type Reply, type Talk } from './replies';
import { noAccounts } from './topics/balance';
import { inQuiz } from './topics/games';
import { isTrouble, postbacks, topics } from './topics/index';
import { inRoast, remark } from './topics/roast';
import { spent } from './topics/spending';
import type { Postback, Topic } from './topics/topic';
import { questionsIn, understand } from './understanding';

export type Said = { text: string; postback?: string };

/** They hold one time against another. */
const weighing = ['comparison', 'income', 'kept', 'balance', 'payday', 'savings'];

/** Where who has paid matters. */
const byName = ['income', 'refund'];

/** What is, and not what would be if something else were. */
const facts = [
  'average',
  'bills',
  'canSave',
  'comparison',
  'income',
  'kept',
  'latest',
  'paid',
  'payday',
  'savings',
  'spending',
];
/** "What if I paid early?", but not "check if it’s paid" */
const condition = /(?<!\b(?:check|forgot|forget|idea|know|remember|see|sure|tell|wondering) (?:me )?)\bif\b/;

/** "The cheapest shop that I go to" is none of the latest. */
const superlative = /^(?:least|most|\w{2,}est)$/;

/** What has not been lived yet can only be guessed, going by habit. */
const lived = ['spending', 'count', 'biggest', 'latest'];

function respond(text: string, talk: Talk): Reply[] {
  const { money, memory } = talk;
  const { topic: name, question } = understand(text, talk);
  const {
    words,
    subject,
    past,
    ahead,
    other,
    further,
    strange = [],
    rivals,
    unclear,
    unknown,
    isFarFetched,
    price,
  } = question;
  const topic = topics[name]!;
  const answer = ({ answer }: Topic) => [answer(talk, question)].flat();
  if (isTrouble(name)) {
    memory.theme = undefined;
    memory.troubledOn = money.today;
    return answer(topic);
  }
  const going = inRoast(words, talk) ?? inQuiz(words, talk);
  if (going) return going;
  if (!topic.about) {
    // "When’s my next overdraft fee?" may sound like a question about our own.
    if (isFarFetched || (subject && rivals))
      return subject || past
        ? [askBack('I’m not sure I got that', question, ['latest', 'left', 'spending'])]
        : answer(topics.offTopic!);
    if (topic.called) Object.assign(memory, { it: topic.called, question: undefined });
    return unclear && name === 'offTopic' ? [whenWasThat(unclear)] : answer(topic);
  }
  if (money.accounts.length === 0) return noAccounts(talk);
  if (unclear && topic.about !== 'money') return [whenWasThat(unclear)];
  const about = subject ? plain(subject.name).replace(/\byour\b/g, 'my') : unknown;
  memory.it = about ?? topic.called;
  const { former: _, ...former } = memory.question ?? { topic: '' };
  memory.question = { topic: name, subject: about, past, ahead, other, former };
  if (unknown && (topic.about === 'things' || byName.includes(name))) return [notFound(talk, question)];
  if (unknown && topic.about === 'times')
    return [askBack(`I can’t place “${unknown}”`, question, [name, 'latest'])];
  if (past && other && !further && !weighing.includes(name))
    return [whenWasThat(`${past.name} ${other.name}`)];
  // "Have I been good?" names nothing that a list could be about.
  const isVague = !(subject || past || ahead || price) || strange.some(each => superlative.test(each));
  if (condition.test(question.gist) && facts.includes(name)) {
    return [askBack('I can’t work out that “if”', question, [name, 'left'])];
  }
  const isCounted = !topic.isLenient || (name === 'latest' && isVague);
  if (strange.length > 0 && isCounted) {
    return [askBack(`I can’t place “${strange.join(' ')}”`, question, [name, 'latest'])];
  }
  if (topic.isLenient ? isFarFetched && !price : rivals)
    return [askBack('I’m not sure I got that', question, rivals ?? [name, 'latest'])];

  if (!past && ahead && lived.includes(name) && /\b(?:did|was|were|have i)\b/.test(words))
    return [whenWasThat(ahead.name)];
  const isGuess = !past && ahead && lived.includes(name);
  const replies = answer(isGuess ? topics.average! : topic);
  for (const time of further ?? []) {
    const [first] = [topic.answer(talk, { ...question, other: undefined, ...time })].flat();
    replies.splice(-1, 0, { text: first!.text });
  }
  const caveat = topic.about === 'things' ? caveatOf(question) : undefined;
  return [...(memory.theme ? [remark(talk)] : []), ...(caveat ? [{ text: caveat }] : []), ...replies];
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

/** What was asked for beside what is told, or what a payment doesn't tell. */
function caveatOf({ missing = [], narrower }: Question): string | undefined {
  if (missing.length > 0)
    return `No trace of “${missing.join('” or “')}” in your transactions. As for the rest:`;
  return narrower && `I see where you paid, not what for, so I can’t tell “${narrower}” apart. All of it:`;
}

const notFound = ({ pick }: Talk, { unknown, past }: Question): Reply => ({
  text: pick([
    `I looked everywhere and found no “${unknown}”. Either you’re innocent, or it goes by another name.`,
    `No trace of “${unknown}” in your transactions. Maybe try the name of the shop?`,
  ]),
  quick_replies: [
    ask('Where did it all go?', `spending ${past?.name ?? 'this month'}`),
    ask('Latest transactions'),
  ],
});

/** How to ask for what a question may have been about. */
const offers: Record<string, [text: string, question: string]> = {
  average: ['What I usually spend', 'average spend'],
  balance: ['My balance', 'my balance'],
  biggest: ['Biggest spends', 'biggest spends'],
  bills: ['Upcoming bills', 'bills'],
  comparison: ['Against last month', 'compare this month to last month'],
  income: ['What came in', 'how much did i earn last month'],
  latest: ['Latest transactions', 'latest transactions'],
  left: ['What’s left until payday?', 'left until payday'],
  owed: ['What I owe', 'what do i owe'],
  paid: ['Are my bills paid?', 'are my bills paid'],
  payday: ['When’s payday?', 'when is payday'],
  savings: ['My savings', 'my savings'],
};

/** A figure for something else would be a wrong one: what can be told instead, by topics. */
function askBack(text: string, { subject, past }: Question, names: string[]): Reply {
  const spent = ask('What I spent', `${subject?.name ?? 'spending'} ${past?.name ?? 'this month'}`);
  const others = [...new Set(names)].flatMap(name => (offers[name] ? [ask(...offers[name])] : []));
  const quick_replies = [...others, ...(names.includes('spending') || others.length < 2 ? [spent] : [])];
  const offer = quick_replies.length > 1 ? 'Is it one of these?' : 'Is it this?';
  return { text: `${text}, and I’d rather not guess. ${offer}`, quick_replies };
}

const whenWasThat = (time: string): Reply => ({
  text: `I didn’t get when “${time}” is. I know days, months and paydays, like “since May 3” or “in March”.`,
  quick_replies: [
    ask('This month', 'spending this month'),
    ask('Last month', 'spending last month'),
    ask('Since payday', 'spending since payday'),
  ],
});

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
export function dressed(replies: Reply[], talk: Talk): Reply[] {
  const { theme } = talk.memory;
  return replies.map(reply => ({
    ...reply,
    ...(isTroubled(talk) &&
      reply.quick_replies && { quick_replies: reply.quick_replies.filter(each => !isRoast(each)) }),
    ...(theme && { json_payload: { ...reply.json_payload, chat_theme_id: theme } }),
  }));
}
