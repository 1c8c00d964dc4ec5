/*
 * Checks that long or awkward texts survive storage in parts and leave no parts behind, against a
 * mock with the limits of phones.
 */
import { storage } from './storage.native';

const mockEntries = new Map<string, string>();

// As phones store: a text ends at its first NUL, half an emoji is none, and Android reads back 2 MB at most.
jest.mock('@react-native-async-storage/async-storage', () => {
  // Going through a `Buffer` replaces half an emoji by another character, so a wrong cut shows in
  // the comparison.
  const toNative = (text: string) => Buffer.from(text.split('\u0000')[0]!).toString();
  const read = (key: string) => {
    const text = mockEntries.get(toNative(key)) ?? null;
    if (Buffer.byteLength(text ?? '') > 2_000_000) throw new Error('Row too big to fit into CursorWindow');
    return text;
  };
  return {
    getItem: async (key: string) => read(key),
    multiGet: async (keys: string[]) => keys.map(key => [key, read(key)]),
    getAllKeys: async () => [...mockEntries.keys()],
    async multiSet(pairs: [string, string][]) {
      for (const [key, text] of pairs) mockEntries.set(toNative(key), toNative(text));
    },
    async multiRemove(keys: string[]) {
      for (const key of keys) mockEntries.delete(toNative(key));
    },
  };
});

// The leading x puts the second half of an emoji at position 600,000, so the first cut steps back
// to 599,999.
it.each([
  ['a year of money', Array.from({ length: 200_000 }, (_, i) => `€${i}`).join('')],
  ['emojis that lie across every cut', `x${'🐾'.repeat(700_000)}`],
  ['a text that reads like a mark of the storage’s own', 'parts:2'],
])('gives back %s, and leaves nothing of it behind', async (_, text) => {
  await storage.setItem('transactions', text);
  // Compared outside `expect`, so that a failure does not print both huge texts.
  expect((await storage.getItem('transactions')) === text).toBe(true);
  await storage.removeItem('transactions');
  expect([...mockEntries.keys()]).toEqual([]);
});

// The writes need 3, 5, 2 and no parts. The last three start together, and only their turns let
// the shortest clear up after the others.
it('leaves nothing of a long text that a short one replaces, however fast', async () => {
  const write = (length: number) => storage.setItem('transactions', 'x'.repeat(length));
  await write(1_300_000);
  await Promise.all([write(2_500_000), write(700_000), write(2)]);
  expect([...mockEntries]).toEqual([['transactions', 'xx']]);
});
