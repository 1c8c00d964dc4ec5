/*
 * Checks how `toRows` links each shown message to its neighbours, and which row objects it takes
 * over from an earlier call. Both lists go in newest first, while the rows come out oldest first.
 */
import { type ChatMessageRecord, generateMessage } from '../../chatMessage';
import { toRows } from './rows';

const say = (text: string, details: Partial<ChatMessageRecord> = {}) => generateMessage({ text, ...details });
const [hello, secret, balance, coffee] = [
  say('Hello'),
  say('MENU_HOME', { hidden: true }),
  say('How much is left?'),
  say('One more coffee'),
];

test('a row knows what stands around its message, also what is not shown', () => {
  const rows = toRows([coffee, balance, secret, hello], [coffee, balance, hello]);
  // The hidden message is the newer neighbour of 'Hello', but `next` skips it and points at the
  // next one shown.
  const texts = rows.map(({ uuid, message, older, newer, next, beforeNext }) => {
    expect(uuid).toBe(message.uuid);
    return [older, message, newer, beforeNext, next].map(each => each?.text);
  });
  expect(texts).toEqual([
    [undefined, 'Hello', 'MENU_HOME', 'MENU_HOME', 'How much is left?'],
    ['MENU_HOME', 'How much is left?', 'One more coffee', 'How much is left?', 'One more coffee'],
    ['How much is left?', 'One more coffee', undefined, undefined, undefined],
  ]);
  expect(toRows([secret], [])).toEqual([]);
});

test('a new message changes the row above it, and no other', () => {
  const before = toRows([balance, secret, hello], [balance, hello]);
  // 'Hello' keeps all its references. The balance row gets coffee as `newer` and `next`, so it is
  // made anew.
  const after = toRows([coffee, balance, secret, hello], [coffee, balance, hello], before);
  expect(after.map(row => before.includes(row))).toEqual([true, false, false]);
});
