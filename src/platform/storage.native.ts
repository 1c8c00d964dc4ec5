import AsyncStorage from '@react-native-async-storage/async-storage';
import { withReadAhead } from './readAhead';

// Android reads back no text of more than 2 MB, and a letter may take 3 bytes.
const LONGEST = 600_000;
// Letters that can be printed: phones end a text at the first NUL.
const IN_PARTS = 'parts:';
/** What stands in a part from the moment it has no use until it is gone. */
const EMPTIED = '-';

const partKey = (key: string, part: number | '' = '') => `${key}/part/${part}`;
const partKeys = (key: string, count: number) => Array.from({ length: count }, (_, i) => partKey(key, i));
const countParts = (text: string | null) =>
  text?.startsWith(IN_PARTS) ? Number(text.slice(IN_PARTS.length)) : 0;

const isSecondHalf = (text: string, position: number) => /^[\uDC00-\uDFFF]/.test(text.charAt(position));

/** An emoji takes two places: phones store neither half of one that is cut. */
function cut(text: string) {
  const parts: string[] = [];
  for (let start = 0, end = 0; start < text.length; start = end) {
    end = start + LONGEST;
    if (isSecondHalf(text, end)) end--;
    parts.push(text.slice(start, end));
  }
  return parts;
}

/** The parts that the device holds of a text, also those that an app which ended half-way has left. */
const findParts = async (key: string) =>
  (await AsyncStorage.getAllKeys()).filter(name => name.startsWith(partKey(key)));

// Which parts a write makes superfluous is known only once the one before it is done.
let lastWrite: Promise<unknown> = Promise.resolve();
const inTurn = (write: () => Promise<void>) => {
  const written = lastWrite.then(write);
  lastWrite = written.catch(() => {});
  return written;
};

export const storage = withReadAhead({
  async getItem(key) {
    const text = await AsyncStorage.getItem(key);
    const count = countParts(text);
    if (!count) return text;
    const parts = await AsyncStorage.multiGet(partKeys(key, count));
    return parts.map(([, part]) => part).join('');
  },

  setItem: (key, value) =>
    inTurn(async () => {
      // A text that begins like the mark would be taken for it.
      const parts = value.length > LONGEST || value.startsWith(IN_PARTS) ? cut(value) : [];
      const keys = partKeys(key, parts.length);
      const superfluous = (await findParts(key)).filter(part => !keys.includes(part));
      // One write for all: a text that is cut off half-way would be lost, and what a shorter one leaves over could
      // still be read.
      await AsyncStorage.multiSet([
        [key, parts.length ? `${IN_PARTS}${parts.length}` : value],
        ...parts.map((part, i): [string, string] => [keys[i]!, part]),
        ...superfluous.map((part): [string, string] => [part, EMPTIED]),
      ]);
      if (superfluous.length) await AsyncStorage.multiRemove(superfluous);
    }),

  removeItem: key => inTurn(async () => AsyncStorage.multiRemove([key, ...(await findParts(key))])),
});
