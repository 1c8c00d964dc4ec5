/*
 * Keeps each user's chat thread and adds to it. The messages and memory live in the backend's
 * store under the user's id, so every call of conversation() works on the same objects and changes
 * them in place. What is said goes through a Talk, which bundles the money, time and memory that
 * replies draw on, and the results are stamped and stored by add(). A user's first call also fills
 * in a history by playing old questions through the same path.
 */
import { addMinutes, format, parseISO, set, subDays, subMinutes } from 'date-fns';
import { mostToBorrow } from '../../advances/eligibility';
import type { Backend } from '../../backend';
import { scoreInShort } from '../../card/creditScore';
import { formatMoney } from '../../money/ledger/amounts';
import { moneyOf } from '../../money/ledger/money';
import { toDay } from '../../money/ledger/schedule';
import { pastNameOf } from '../../people';
import { standingOf } from '../../plus/subscription';
import { hasCashback } from '../../saving/earning/payouts';
import { converse, dressed, type Said } from './assistant';
import { greet, welcome } from './greetings';
import type { Memory, Reply, Tale, Talk } from './replies';
import { repayment } from './topics/advance';

type Message = Reply & { uuid: string; created_at: string; from: 'fenu' | 'user' };
type Kept = { messages: Message[]; memory: Memory };

/** Between what the user said and the first reply, in milliseconds. The app must not count on any number. */
const THINKING_TIME = 100;

/** The conversation with one person. It begins with some days of history when it is first opened. */
export function conversation(backend: Backend, userId: string) {
  const all = backend.keep<Record<string, Kept>>('chat', () => ({}));
  // Has to be read before the next line creates the entry, or the past days would never be played.
  const isNew = !all[userId];
  all[userId] ??= { messages: [], memory: { turns: 0, judged: {}, games: 0 } };
  const { messages, memory } = all[userId];

  function talkAt(now: Date): Talk {
    // The money is taken as of the given moment, so that a replayed question is answered from its
    // own day.
    const money = moneyOf(backend, userId, now);
    const { chosenName, firstName, country, currency } = money.person;
    // Variants are taken in turn, starting from the number of turns. With 7 turns and three
    // options, the first pick is the second option (7 % 3 = 1) and the next pick the third.
    let picks = memory.turns;
    return {
      money,
      subscription: standingOf(backend, money.person),
      mostToBorrow: () => mostToBorrow(backend, userId),
      creditScore: () => scoreInShort(backend, money.person),
      hasCashback: () => hasCashback(backend, userId),
      now,
      memory,
      name: chosenName || firstName || 'friend',
      cash: cents => formatMoney(cents, currency),
      day: day => format(parseISO(day), country === 'US' ? 'EEE, MMM d' : 'EEE d MMM'),
      pick: options => options[picks++ % options.length]!,
    };
  }

  /** No two messages share a moment, so that a page can begin right after any of them. */
  function add(now: Date, replies: Reply[], said?: Said): Message[] {
    const last = messages.at(-1);
    // If the last message is at 1000 ms and it is still 1000, the first reply gets 1101, the
    // user's words 1001 and a second reply 1102. Stamps may thus run slightly ahead of the clock,
    // but their order holds.
    const first = Math.max(now.getTime(), last ? Date.parse(last.created_at) + THINKING_TIME + 1 : 0);
    const stamp = (message: Reply, time: number, from: Message['from']): Message => ({
      ...message,
      uuid: `${userId}-${messages.length + 1}`,
      created_at: new Date(time).toISOString(),
      from,
    });
    // A postback without text leaves no user message, only the replies to it.
    if (said?.text) messages.push(stamp({ text: said.text }, first - THINKING_TIME, 'user'));
    return replies.map((reply, i) => {
      const message = stamp(reply, first + i, 'fenu');
      messages.push(message);
      return message;
    });
  }

  const tell = (tale: (talk: Talk) => Tale, now = backend.now()) => {
    const talk = talkAt(now);
    return add(now, dressed(tale(talk), talk));
  };
  /** A new day begins without yesterday's mood, and without what "it" was then. */
  const greetAnew = (now = backend.now()) => {
    Object.assign(memory, { theme: undefined, it: undefined, question: undefined });
    tell(greet, now);
  };
  // The replies are worked out before anything is stored, so the user's words aren't in the
  // history yet while converse() runs.
  const hear = (said: Said, now = backend.now()) => add(now, converse(said, talkAt(now)), said);

  function recallPastDays() {
    const now = backend.now();
    const { person, advance } = moneyOf(backend, userId);
    // Without a past name or a bank there is nothing to recall, so the thread holds just a
    // welcome, dated to when the account was made.
    if (!pastNameOf(person) || !person.bank) {
      tell(welcome, new Date(person.createdAt));
      return;
    }
    // Must run from oldest to newest, as add() never dates a message before the last one. With
    // eight days, the first begins eight days ago at 8:12 and the last yesterday at 8:33, with its
    // first question 474 minutes later, at 16:27.
    pastDays.forEach((questions, i) => {
      const morning = set(subDays(now, pastDays.length - i), { hours: 8, minutes: 12 + i * 3, seconds: 7 });
      greetAnew(morning);
      questions.forEach((said, nth) => {
        hear(typeof said === 'string' ? { text: said } : said, addMinutes(morning, 47 + i * 61 + nth * 3));
      });
    });
    greetAnew(subMinutes(now, 4));
    if (advance?.hasFailed) tell(repayment, subMinutes(now, 2));
  }
  if (isNew) recallPastDays();

  return {
    memory,
    hear,
    tell,
    /** Greets on the first visit of a day. */
    visit() {
      const last = messages.at(-1);
      // Calendar days are compared, not hours: a message at 23:59 is followed by a greeting at
      // 0:01.
      if (!last || toDay(new Date(last.created_at)) < toDay(backend.now())) greetAnew();
    },
    /** The nearest messages before or after a moment, both authors counted; without a moment, the newest. */
    page(direction: string, size: number, reference?: string): Message[] {
      const moment = Date.parse(reference ?? '');
      // A missing or unreadable moment gives the newest messages, whatever the direction.
      if (Number.isNaN(moment)) return messages.slice(-size);
      const isPast = direction === 'past';
      const found = messages.filter(({ created_at }) =>
        isPast ? Date.parse(created_at) < moment : Date.parse(created_at) > moment,
      );
      // Both cuts keep the messages closest to the moment, oldest first. Of messages 1 to 5 with
      // reference 4 and size 2, the past gives 2 and 3.
      return isPast ? found.slice(-size) : found.slice(0, size);
    },
  };
}

/** What the seeded people asked on the days before today, oldest first. */
const pastDays: (string | Said)[][] = [
  ['When do I get paid?', 'What did I buy yesterday?', 'how much are my subscriptions'],
  ['How much did I spend on groceries last month?', 'And eating out?'],
  ['What’s left until payday?', 'Can I afford 60 for a haircut?'],
  ['When is my next bill due?', 'thanks!'],
  ['biggest spends this month', 'coffee this week?', 'tell me a joke'],
  ['Roast me', { text: 'Again! 🔥', postback: 'ROAST' }, { text: 'Enough, be nice', postback: 'ROAST_END' }],
  ['How much did I earn last month?', 'what about savings'],
  [{ text: 'home', postback: 'MENU_HOME' }, 'where did my money go this week', 'My balance'],
];
