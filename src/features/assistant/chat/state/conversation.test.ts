/*
 * Checks how the reducer keeps the conversation: its order, its duplicates, the times that the
 * backend corrects, and the progress of the swipe games. The tests send real actions through the
 * real reducer, so the merging and confirming helpers are covered by way of the store's own entry
 * points. Times are small numbers of seconds, and the uuid is the second unless a test names
 * another, which lets one string such as '3 9 2 1' show the whole order.
 */
import { generateMessage } from '../chatMessage';
import * as actions from './actions';
import { initialState } from './chatState';
import { reducer } from './reducer';

const at = (second: number, fields: Parameters<typeof generateMessage>[0] = {}) =>
  generateMessage({ uuid: `${second}`, createdAt: new Date(second * 1000).toISOString(), ...fields });
const holding = (...messages: ReturnType<typeof at>[]) =>
  reducer(initialState, actions.addMessages(messages));
const uuids = ({ messages }: typeof initialState) => messages.map(({ uuid }) => uuid).join(' ');

it('holds the newest first, by time and not by text, and what came earlier before its equals', () => {
  const state = holding(at(3), at(1), at(2, { uuid: 'picture' }), at(2, { uuid: 'words' }));
  // In UTC this is 00:00:02.500, so it belongs between 3 and 2. Compared as text, its 02:00 would
  // put it in front of 9.
  const east = at(0, { uuid: 'east', createdAt: '1970-01-01T02:00:02.500+02:00' });
  const more = reducer(state, actions.addMessages([at(0), east, at(9), at(2, { uuid: 'late', text: 'hi' })]));
  expect(uuids(more)).toBe('9 3 east picture words late 1 0');
});

it('keeps the first copy of a message', () => {
  const state = holding(at(1, { text: 'first' }), at(1, { text: 'second' }));
  expect(state.messages).toMatchObject([{ text: 'first' }]);
  // With nothing new, the very same state object has to come back, or whoever compares by
  // reference would see a change.
  expect(reducer(state, actions.addMessages([at(1, { text: 'third' })]))).toBe(state);
});

it('touches only what changes', () => {
  const state = holding(...Array.from({ length: 5000 }, (_, i) => at(i, { isUnread: i === 7 })));
  const added = reducer(state, actions.addMessages([at(6000)]));
  expect(added.messages.slice(1).every((message, i) => message === state.messages[i])).toBe(true);

  const read = reducer(state, actions.markAllMessagesAsRead());
  expect(read.messages.filter((message, i) => message !== state.messages[i])).toHaveLength(1);
  expect(reducer(read, actions.markAllMessagesAsRead())).toBe(read);
});

it('moves a message to the time that the backend gives it', () => {
  const createdAt = new Date(2500).toISOString();
  const state = holding(at(1), at(2), at(3), at(9, { isUnconfirmed: true, error: true }));
  const moved = reducer(state, actions.updateMessageCreatedAt({ messageUuid: '9', createdAt }));
  expect(uuids(moved)).toBe('3 9 2 1');
  expect(moved.messages[1]).toMatchObject({ createdAt, error: undefined, isUnconfirmed: undefined });
});

it('leaves what never arrived before what was said after it, when the device’s clock is ahead', () => {
  const lost = { isUnconfirmed: true, error: true };
  // The first round moves 9 from second 9 to 3, and pulls 8 and 7 down to 3 with it, as they are
  // dated later than that. The rounds at 2 do the same again, the last one without any change of
  // time.
  let state = holding(at(1), at(7, lost), at(8, lost), at(9, { isUnconfirmed: true }));
  // The answer's time first, and then that of the backend's own copy
  for (const second of [3, 2, 2]) {
    const createdAt = new Date(second * 1000).toISOString();
    state = reducer(state, actions.updateMessageCreatedAt({ messageUuid: '9', createdAt }));
    expect(uuids(state)).toBe('9 8 7 1');
  }
  expect(uuids(reducer(state, actions.addMessages([at(4)])))).toBe('4 9 8 7 1');
});

it('deals the next bill', () => {
  const bills = { class: 'FenuBot::Messages::ChatMessages::Shared::BillZwiddle' } as never;
  const rate = actions.patchBillZwiddleRating({ messageUuid: '2', billId: 'b', rating: 'like' });
  // No currentIndex is stored at first, which counts as 0, so two ratings lead to 2.
  const state = reducer(reducer(holding(at(2, { jsonPayload: bills })), rate), rate);
  expect(state.messages).toMatchObject([{ jsonPayload: { currentIndex: 2 } }]);
});

it('deals a card again whose rating was lost', () => {
  const transactions = ['e', 'd', 'c', 'b', 'a'].map(id => ({ id }));
  const jsonPayload = { class: 'FenuBot::Zorbin', transactions, currentIndex: 0 } as never;
  let state = holding(at(1, { jsonPayload }));
  // First b swaps with a, giving e d c a b, then d swaps with a, giving e a c d b. The second d is
  // already put away and the unknown id isn't found, so currentIndex stays at 2 and e, a and c are
  // left.
  for (const transactionId of ['b', 'd', 'd', 'unknown']) {
    state = reducer(state, actions.sendZorbinTransaction.success({ messageUuid: '1', transactionId }));
  }
  const game = state.messages[0]!.jsonPayload as unknown as {
    transactions: { id: string }[];
    currentIndex: number;
  };
  const waiting = game.transactions.slice(0, transactions.length - game.currentIndex);
  expect(waiting.map(({ id }) => id).sort()).toEqual(['a', 'c', 'e']);
});

it.each([
  ['from before', 1, {}, undefined],
  ['of that very moment', 2, {}, undefined],
  ['from later', 3, {}, true],
  ['that the backend has not confirmed', 1, { isUnconfirmed: true }, true],
])('history that has caught up includes a message %s', (_, second, fields, isAhead) => {
  const state = holding(at(second, { isAheadOfHistory: true, ...fields }));
  const [message] = reducer(state, actions.setHistoryCaughtUp(2000)).messages;
  expect(message!.isAheadOfHistory).toBe(isAhead);
});
