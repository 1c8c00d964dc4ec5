import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStorage } from './storage';

// Android reads back no text of more than 2 MB, and a letter may take 3 bytes.
const LONGEST = 600_000;
const IN_PARTS = '\u0000parts:';
/** What stands in a part from the moment it has no use until it is gone. */
const EMPTIED = '-';

const partKeys = (key: string, count: number) => Array.from({ length: count }, (_, i) => `${key}\u0000${i}`);
const countParts = (text: string | null) =>
  text?.startsWith(IN_PARTS) ? Number(text.slice(IN_PARTS.length)) : 0;

/** The parts that the device holds of a text, also those that an app which ended half-way has left. */
const findParts = async (key: string) =>
  (await AsyncStorage.getAllKeys()).filter(name => name.startsWith(`${key}\u0000`));

// Which parts a write makes superfluous is known only once the one before it is done.
let lastWrite: Promise<unknown> = Promise.resolve();
const inTurn = (write: () => Promise<void>) => {
  const written = lastWrite.then(write);
  lastWrite = written.catch(() => {});
  return written;
};

export const storage: KeyValueStorage = {
  async getItem(key) {
    const text = await AsyncStorage.getItem(key);
    const count = countParts(text);
    if (!count) return text;
    const parts = await AsyncStorage.multiGet(partKeys(key, count));
    return parts.map(([, part]) => part).join('');
  },

  setItem: (key, value) =>
    inTurn(async () => {
      const keys = value.length > LONGEST ? partKeys(key, Math.ceil(value.length / LONGEST)) : [];
      const superfluous = (await findParts(key)).filter(part => !keys.includes(part));
      // One write for all: a text that is cut off half-way would be lost, and what a shorter one leaves over could
      // still be read.
      await AsyncStorage.multiSet([
        [key, keys.length ? `${IN_PARTS}${keys.length}` : value],
        ...keys.map((part, i): [string, string] => [part, value.slice(i * LONGEST, (i + 1) * LONGEST)]),
        ...superfluous.map((part): [string, string] => [part, EMPTIED]),
      ]);
      if (superfluous.length) await AsyncStorage.multiRemove(superfluous);
    }),

  removeItem: key => inTurn(async () => AsyncStorage.multiRemove([key, ...(await findParts(key))])),
};
