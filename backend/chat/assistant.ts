import { startFlow } from './flows';
import { nextPay } from './outlook';
import type { Moment } from './reading/calendar';
import { type Question, read } from './reading/question';
import { findSubject } from './reading/subjects';
import { plain } from './reading/words';
import { ask, menu, type Reply, type Talk } from './replies';
import { noAccounts } from './topics/balance';
import { isBill } from './topics/bills';
import { inQuiz } from './topics/games';
import { postbacks, topics, troubles } from './topics/index';
import { inRoast, remark } from './topics/roast';
import { lost } from './topics/smallTalk';
import type { Postback, Topic } from './topics/topic';

export type Said = { text: string; postback?: string };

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

const nameIn = (list: Record<string, Topic>, text: string) =>
  Object.keys(list).find(name => list[name]!.asked.some(pattern => pattern.test(text)));

const followUp = /^(?:ok |so )?(?:and|what about|how about|or|same for|now)\b/;
/** Things, times and sums, with little words that ask no more of them: "and last month?", "coffee in May". */
const bare =
  /^(?:(?:ok|so|and|what about|how about|or|same for|now|but|just|then|also|on|in|at|for|the|my|please|_\w+) ?)+$/;

const withoutName = ({ gist, unknown }: Question) => (unknown ? gist.replace(unknown, '_thing') : gist);
const isBare = (question: Question) => bare.test(withoutName(question));

/** The topic of a question. One that only names a thing or a time leans on the question before. */
function topicOf(question: Question, talk: Talk): string | undefined {
  const { gist, subject, past, ahead, price, unknown } = question;
  const former = talk.memory.question;
  const name = nameIn(topics, gist) ?? nameIn(topics, withoutName(question));
  if (name || !isBare(question)) return name;

  const about = former && topics[former.topic]?.about;
  if (former?.topic === 'afford' && price) return 'afford';
  if (followUp.test(gist) && (about === 'things' || (about === 'times' && !subject && !unknown)))
    return former!.topic;
  if (subject && !past && !former?.past && isBill(talk, subject)) return 'bills';
  return subject || unknown || past ? 'spending' : ahead ? 'bills' : undefined;
}

/** What has not been lived yet can only be guessed, going by habit. */
const lived = ['spending', 'count', 'biggest', 'latest'];

function answer(question: Question, talk: Talk): Reply[] {
  const { money, memory } = talk;
  const trouble = nameIn(troubles, question.words);
  if (trouble) {
    memory.theme = undefined;
    memory.troubledOn = money.today;
    return [troubles[trouble]!.answer(talk, question)].flat();
  }
  const going = inRoast(question.words, talk) ?? inQuiz(question.words, talk);
  if (going) return going;

  const name = topicOf(question, talk);
  const topic = name ? topics[name] : undefined;
  if (!name || !topic) return [lost(talk, question)].flat();
  if (!topic.about) return [topic.answer(talk, question)].flat();
  if (money.accounts.length === 0) return noAccounts(talk);
  if (question.unclear && topic.about !== 'money') return [whenWasThat(question.unclear)];
  if (question.unknown && topic.about === 'things') return [notFound(talk, question)];

  const about = inContext(question, talk);
  memory.question = { topic: name, subject: about.subject && plain(about.subject.name), past: about.past };
  const isGuess = !about.past && about.ahead && lived.includes(name);
  const replies = [(isGuess ? topics.average! : topic).answer(talk, about)].flat();
  return memory.theme ? [remark(talk), ...replies] : replies;
}

/** "And last month?" is about the coffee of the question before, and "and groceries?" about its month. */
function inContext(question: Question, { money, memory }: Talk): Question {
  const former = memory.question;
  if (!former || !isBare(question) || !question.subject === !question.past) return question;
  return {
    ...question,
    past: question.past ?? former.past,
    subject: question.subject ?? (former.subject ? findSubject(former.subject, money).subject : undefined),
  };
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

const whenWasThat = (time: string): Reply => ({
  text: `I didn’t get when “${time}” is. I know days, months and paydays, like “since May 3” or “in March”.`,
  quick_replies: [
    ask('This month', 'spending this month'),
    ask('Last month', 'spending last month'),
    ask('Since payday', 'spending since payday'),
  ],
});

const actions: Record<string, Postback> = {
  ...postbacks,
  MENU_HOME: talk => [
    menu(talk.pick([`What’ll it be, ${talk.name}?`, 'Home sweet home. Pick your poison:'])),
  ],
  ASK: (talk, { question = '' }) => respond(question, talk),
  START_CHAT_FLOW: (talk, { flow_root_name, key }) => startFlow(talk, flow_root_name, key),
};

function parsePostback(postback: string) {
  const [name = '', ...pieces] = postback.split('#');
  const pairs = pieces.map(piece => piece.split('=')).filter(([key, value]) => key && value);
  return { name, parameters: Object.fromEntries(pairs) as Record<string, string> };
}

const respond = (text: string, talk: Talk) => answer(read(text, talk.money, momentOf(talk)), talk);

/** The assistant's replies to what someone typed or pressed: always at least one. */
export function converse({ text, postback }: Said, talk: Talk): Reply[] {
  talk.memory.turns += 1;
  const { name, parameters } = parsePostback(postback ?? '');
  const action = Object.hasOwn(actions, name) ? actions[name] : undefined;
  return dressed(action?.(talk, parameters) ?? respond(text, talk), talk);
}

const isRoast = ({ postback }: { postback: string }) => postback === 'ROAST';

/**
 * While a theme is on, every message wears it; the app takes it off with the first one that doesn't. Nobody is offered a
 * roast on a day on which they were in trouble.
 */
export function dressed(replies: Reply[], { memory, money }: Talk): Reply[] {
  const isTroubled = memory.troubledOn === money.today;
  return replies.map(reply => ({
    ...reply,
    ...(isTroubled &&
      reply.quick_replies && { quick_replies: reply.quick_replies.filter(each => !isRoast(each)) }),
    ...(memory.theme && { json_payload: { ...reply.json_payload, chat_theme_id: memory.theme } }),
  }));
}
