// The store's heavy paths, each against a plain loop over the same records.
import { type ChatMessageRecord, IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import { mergeMessages } from '@/features/assistant/chat/state/conversation';
import { createDeepEqualSelector } from '@/state/selectors';

const ROUNDS = 25;

/**
 * Sorts the given array in place, by value and not as text. Of 25 numbers it takes the one at
 * index 12; an empty list would give undefined in spite of the `!`.
 */
const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)]!;

function milliseconds(work: () => unknown) {
  const start = performance.now();
  // Once is too short for a browser's clock.
  for (let i = 0; i < 10; i++) work();
  // The mean of the ten runs, so a result is the time of one.
  return (performance.now() - start) / 10;
}

/** In turns, like all measures here. */
function compare(work: () => unknown, loop: () => unknown) {
  // Both are timed within the same round, so a slow spell of the machine tends to hit both and
  // distorts their ratio less.
  const rounds = Array.from({ length: ROUNDS }, () => ({
    ours: milliseconds(work),
    theirs: milliseconds(loop),
  }));
  // The ratio is the median of the rounds' ratios, not the ratio of the two medians. With ours 2,
  // 4, 9 and theirs 1, 4, 3 the rounds give 2, 1, 3 and so 2, where the medians would give 4 / 3.
  return {
    ours: median(rounds.map(({ ours }) => ours)),
    theirs: median(rounds.map(({ theirs }) => theirs)),
    ratio: median(rounds.map(({ ours, theirs }) => ours / theirs)),
  };
}

/**
 * Newest first, 105 minutes apart: 5,000 of them reach back about 365 days. Every third one, from
 * the first on, is the user's.
 */
const messages = Array.from({ length: 5000 }, (_, i) => ({
  uuid: `message-${i}`,
  text: `Text ${i}`,
  user: i % 3 ? IChatMessageUser.FENU : IChatMessageUser.USER,
  createdAt: new Date(Date.UTC(2027, 0, 1) - i * 6_300_000).toISOString(),
})) as ChatMessageRecord[];

const transactions = Array.from({ length: 10_000 }, (_, i) => ({
  id: `transaction-${i}`,
  amount: -(i % 97),
  category: ['groceries', 'rent', 'fun', 'transport'][i % 4]!,
  merchant: { name: `Shop ${i % 50}`, logo: null },
}));
type Transactions = typeof transactions;

const sumOf = (list: Transactions) => {
  const sums: Record<string, number> = {};
  for (const { category, amount } of list) sums[category] = (sums[category] ?? 0) + amount;
  return sums;
};
const selectSpending = createDeepEqualSelector([(state: { list: Transactions }) => state.list], sumOf);
/**
 * Equal in content but made of other objects, as a second answer from a server would be: comparing
 * by reference finds a change, comparing in depth finds none.
 */
const fetchedAgain = structuredClone(transactions);
/**
 * Counts on through all runs and rounds, so each call of the selector gets the other list than the
 * call before: first the copy, then the original.
 */
let turn = 0;

const readAll = () => {
  const times = new Map<string, number>();
  for (const { uuid, createdAt } of messages) times.set(uuid, Date.parse(createdAt));
  return times;
};

// `compare` works synchronously, so the results appear on `window` only once all are measured. In
// the second, 4,970 messages meet 60, of which 30 are new and 30 are held already.
(window as any).heavyPaths = {
  'merging 5,000 messages into an empty chat': compare(() => mergeMessages([], messages), readAll),
  'merging 30 new messages into 5,000': compare(
    () => mergeMessages(messages.slice(30), messages.slice(0, 60)),
    readAll,
  ),
  'a selector on 10,000 records that were fetched again': compare(
    () => selectSpending({ list: turn++ % 2 ? transactions : fetchedAgain }),
    () => sumOf(transactions),
  ),
};
