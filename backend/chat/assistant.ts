import { noAccounts } from './balances';
import { isBill } from './bills';
import { quiz, rateMe, skipQuiz, swipeBills, swipeSpends } from './games';
import { findPeriod, type Period, withMonths } from './periods';
import { ask, type Reply, type Talk } from './replies';
import { endRoast, remark, roast } from './roast';
import { lost, menu, smallTalk, upset } from './smallTalk';
import { startFlow } from './startedFlows';
import { findSubject } from './subjects';
import { type About, topicOf, topics } from './topics';
import { nameIn, plain, spelt } from './words';

export type Said = { text: string; postback?: string };

const isFollowUp = /^(and|what about|how about|or|same for|and for)\b/;

function answer(text: string, talk: Talk): Reply[] {
  const comfort = upset.test(text) && smallTalk(text, talk);
  if (comfort) return comfort;

  const { money, memory, now } = talk;
  const lastPayday = money.incomes
    .flatMap(({ payments }) => payments[0]?.day ?? [])
    .sort()
    .at(-1);
  const { period, rest } = findPeriod(text, now, lastPayday);
  const subject = findSubject(rest, money);
  const about: About = { period, subject, text };
  let name = topicOf(text);

  if (!name || (name === 'spending' && !subject && !period)) {
    const chat = smallTalk(text, talk);
    if (chat) return chat;
  }

  // "Uber this week?" is a question too, and so is "unicorns?" after one.
  const former = memory.question;
  const unknown = subject ? undefined : nameIn(rest);
  const isAsked = name
    ? asksForNames.includes(name)
    : period || isFollowUp.test(text) || (former && rest === unknown);
  if (unknown && isAsked && money.accounts.length > 0) return notFound(talk, unknown, period);

  // "And last month?" and "what about coffee" lean on the question before.
  const leans = former && isShort(text) && (isFollowUp.test(text) || (!name && !period !== !subject));
  if (leans) {
    if (!name && isFollowUp.test(text) && (period || subject)) name = former.topic;
    about.period ??= findPeriod(former.period ?? '', now, lastPayday).period;
    about.subject ??= former.subject ? findSubject(former.subject, money) : undefined;
  }
  if ((!name || name === 'spending') && subject && !about.period && isBill(talk, subject)) name = 'bills';
  if (!name && (subject || (period && isShort(text)))) name = 'spending';
  if (!name) return lost(talk);
  if (money.accounts.length === 0) return noAccounts(talk);

  memory.question = {
    topic: name,
    subject: about.subject && plain(about.subject.name),
    period: about.period && plain(about.period.name),
  };
  const replies = topics[name]!.answer(talk, about);
  return memory.theme ? [remark(talk), ...replies] : replies;
}

const isShort = (text: string) => text.split(' ').length <= 7;

/** With these, a name that no transaction knows is what the question is about. */
const asksForNames = ['spending', 'latest', 'bills', 'biggest', 'average', 'comparison'];

const notFound = ({ pick }: Talk, thing: string, period?: Period): Reply[] => [
  {
    text: pick([
      `I looked everywhere and found no “${thing}”. Either you’re innocent, or it goes by another name.`,
      `No trace of “${thing}” in your transactions. Maybe try the name of the shop?`,
    ]),
    quick_replies: [
      ask('Where did it all go?', `spending ${period?.name ?? 'this month'}`),
      ask('Latest transactions'),
    ],
  },
];

type Action = (talk: Talk, parameters: Record<string, string>, said: Said) => Reply[] | undefined;

/** What buttons and quick replies ask for. */
const actions: Record<string, Action> = {
  MENU_HOME: talk => [
    menu(talk.pick([`What’ll it be, ${talk.name}?`, 'Home sweet home. Pick your poison:'])),
  ],
  ASK: (talk, { question = '' }) => respond({ text: question }, talk),
  START_CHAT_FLOW: (talk, { flow_root_name, key }) => startFlow(talk, flow_root_name, key),
  PLAY_SPENDS: swipeSpends,
  PLAY_BILLS: swipeBills,
  ROAST: roast,
  ROAST_END: endRoast,
  QUIZ: (talk, { step, mood }) => quiz(talk, Number(step), mood),
  QUIZ_SKIP: skipQuiz,
  RATE: () => [rateMe],
  // Only arrives when the app doesn't hold the transaction.
  USER_CATEGORY_RECATEGORISATION_DRAWER: () => [
    { text: 'Find it among your transactions and tap its category. I’ll remember what you choose.' },
  ],
  USER_CATEGORY_ANNOTATION_DRAWER_ANNOTATION: ({ money, pick }, parameters) => {
    const category = money.categories.find(({ id }) => id === parameters.new_category_id);
    const transaction = money.transactions.find(({ id }) => id === parameters.transaction_uuid);
    if (!category || !transaction) return undefined;
    money.changes.categoryOfTransaction[transaction.id] = { categoryId: category.id, on: money.today };
    return [{ text: `${category.name} it is. ${pick(['I stand corrected.', 'I’ll pretend I knew that.'])}` }];
  },
};

function parsePostback(postback: string) {
  const [name = '', ...pieces] = postback.split('#');
  const pairs = pieces.map(piece => piece.split('=')).filter(([key, value]) => key && value);
  return { name, parameters: Object.fromEntries(pairs) as Record<string, string> };
}

function respond(said: Said, talk: Talk): Reply[] {
  const { memory } = talk;
  const text = spelt(plain(withMonths(said.text, talk.money.person.country)));
  if (/\b(zorbin|swipe)\b|^(lets )?play\b/.test(text)) return swipeSpends(talk);
  if (/\broast\b/.test(text) || (memory.theme === 'roast' && /^(again|more|another)\b/.test(text)))
    return roast(talk);
  if (memory.theme === 'roast' && /\b(stop|enough|be nice|ouch|mercy)\b/.test(text)) return endRoast(talk);
  if (/^quiz\b/.test(text)) return quiz(talk, 0);
  if (/^rate\b|\brate (you|this)\b/.test(text)) return [rateMe];
  if (memory.quizStep !== undefined && text === 'no') return quiz(talk, memory.quizStep + 1);
  return answer(text, talk);
}

/** The assistant's replies to what someone typed or pressed: always at least one. */
export function converse(said: Said, talk: Talk): Reply[] {
  const { memory } = talk;
  memory.turns += 1;
  const { name, parameters } = parsePostback(said.postback ?? '');
  const action = Object.hasOwn(actions, name) ? actions[name] : undefined;
  const replies = action?.(talk, parameters, said) ?? respond(said, talk);
  return dressed(replies, talk);
}

/** While a theme is on, every message wears it; the app takes it off with the first one that doesn't. */
export function dressed(replies: Reply[], { memory }: Talk): Reply[] {
  if (!memory.theme) return replies;
  return replies.map(each => ({
    ...each,
    json_payload: { ...each.json_payload, chat_theme_id: memory.theme },
  }));
}
