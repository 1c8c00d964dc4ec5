/*
 * Checks the helpers that group, label, choose and mask chat messages, and the functions that
 * write and read postbacks. The clock is held at `now`, and `at` places messages by their distance
 * from it in seconds, so that gaps and days can be worked out by hand.
 */
import { type ChatMessageRecord, generateMessage } from './chatMessage';
import {
  calculateMessagesToShow,
  calculatePositionInCluster,
  getDate,
  getDateWithoutTime,
  getPreviousNextMessageTime,
  groupMessagesByCluster,
  matchesRoute,
  replaceDigitsWithEmojis,
  splitConversationByFlowRootId,
} from './messageHelpers';
import {
  buildPostback,
  buildStartChatFlowPostback,
  parsePostbackName,
  parsePostbackParameters,
} from './postbacks';

// A Wednesday.
const now = new Date(2027, 2, 10, 12);
beforeEach(() => void jest.useFakeTimers({ now }));
afterEach(() => void jest.useRealTimers());

const at = (seconds: number, fields: Partial<ChatMessageRecord> = {}) =>
  generateMessage({ createdAt: new Date(now.getTime() + seconds * 1000).toISOString(), ...fields });

it('puts messages of one author that are less than a minute apart into one cluster', () => {
  // The first three join although 118 seconds lie between the outer ones, since only neighbours
  // are compared. The next gap is 60 seconds, a full minute, and splits; after that the author
  // changes twice.
  const messages = [at(0), at(59), at(118), at(178), at(180, { user: 'FENU' }), at(181)];
  expect(groupMessagesByCluster(messages).map(({ length }) => length)).toEqual([3, 1, 1, 1]);
  // With the newest first, the message at 118 has only an older companion and is the bottom of its
  // cluster; the one at 0 is the top.
  const newestFirst = messages.reverse();
  expect(
    newestFirst.map((_, i) => calculatePositionInCluster(getPreviousNextMessageTime(newestFirst, i))),
  ).toEqual(['single', 'single', 'single', 'bottom', 'middle', 'top']);
});

// The week begins on Sunday, so 7 March still gets its weekday, while Saturday the 6th falls back
// to the given format.
it.each([
  [new Date(2027, 2, 10, 9, 5), 'Today - 09:05', 'Today'],
  [new Date(2027, 2, 9, 23, 59), 'Yesterday - 23:59', 'Yesterday'],
  [new Date(2027, 2, 7, 0, 0), 'Sunday - 00:00', 'Mar 07, 2027'],
  [new Date(2027, 2, 6, 23, 0), '06 Mar - 23:00', 'Mar 06, 2027'],
])('labels %s', (time, label, dayLabel) => {
  expect(getDate(time, 'DD MMM - HH:mm')).toBe(label);
  expect(getDateWithoutTime(time, 'MMM DD, YYYY')).toBe(dayLabel);
});

it('shows only today’s messages until earlier ones are asked for', () => {
  const [today, earlier] = [at(-60), at(-86400)];
  expect(calculateMessagesToShow([today, earlier], [], false)).toEqual([today]);
  // Nothing visible is from today, but a queued message is about to come, so the old one stays
  // hidden.
  expect(calculateMessagesToShow([earlier], [today], false)).toEqual([]);
  expect(calculateMessagesToShow([earlier], [], false)).toEqual([earlier]);
  expect(calculateMessagesToShow([today, earlier], [], true)).toEqual([today, earlier]);
});

it('tells the backend’s conversations apart', () => {
  const messages = [at(3, { flowRootId: 7 }), at(2, { flowRootId: 9 }), at(1, { flowRootId: 7 }), at(0)];
  const [last, nine, first] = messages;
  // Conversation 7 begins at second 1, before 9, and is dropped as the first.
  expect(splitConversationByFlowRootId(messages)).toEqual([[nine]]);
  expect(splitConversationByFlowRootId(messages, false)).toEqual([[first, last], [nine]]);
});

// The emojis swap their order from one amount to the next, and an amount that starts with 0 gets a
// single one. A lone “$” counts as an amount too, which is why “$1,000” after it begins with B.
it.each([
  ['$', '$123 and $45 and $0.99', '$ABA and $BA and $A'],
  ['$', '$ then $1,000', '$ then $BABA'],
  ['£', '£12.50 of $5', '£ABAB of $5'],
  ['', '12 and 345', 'AB and BAB'],
  ['$', undefined, undefined],
])('hides amounts in “%s”: %s', (symbol, text, masked) => {
  expect(replaceDigitsWithEmojis(at(0, { text }), symbol, ['A', 'B']).text).toBe(masked);
});

it('hides amounts behind emojis that look like a replacement pattern', () => {
  expect(replaceDigitsWithEmojis(at(0, { text: '$1' }), '$', ['$&', 'B']).text).toBe('$$&');
});

it.each([
  ['ChatScreen', true],
  ['constructor', false],
  ['', false],
])('knows a route from other texts: “%s”', (text, isRoute) => expect(matchesRoute(text)).toBe(isRoute));

it('writes and reads postbacks', () => {
  expect(buildPostback('x', { a: 1, b: 2 })).toBe('X#a=1#b=2');
  const start = buildStartChatFlowPostback('BUDGET_gone#key=income');
  expect(parsePostbackName(start)).toBe('START_CHAT_FLOW');
  expect(parsePostbackParameters(start)).toEqual({ flow_root_name: 'BUDGET_gone', key: 'income' });
  // `b` lacks a value and `=3` a key, so both fall away; of the two `a`s the later wins.
  expect(parsePostbackParameters('NAME#a=1#b=#=3#a=4')).toEqual({ a: '4' });
  expect(parsePostbackParameters('NAME#a=1=2')).toEqual({ a: '1' });
  expect(parsePostbackParameters('NAME')).toEqual({});
  expect(parsePostbackParameters('NAME').constructor).toBeUndefined();
});
