import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStorage } from './storage';

// Android reads back no text of more than 2 MB, and a letter may take 3 bytes.
const LONGEST = 600_000;
const IN_PARTS = '\u0000parts:';

const partKeys = (key: string, count: number) => Array.from({ length: count }, (_, i) => `${key}\u0000${i}`);
const countParts = (text: string | null) =>
  text?.startsWith(IN_PARTS) ? Number(text.slice(IN_PARTS.length)) : 0;

export const storage: KeyValueStorage = {
  async getItem(key) {
    const text = await AsyncStorage.getItem(key);
    const count = countParts(text);
    if (!count) return text;
    const parts = await AsyncStorage.multiGet(partKeys(key, count));
    return parts.map(([, part]) => part).join('');
  },

  async setItem(key, value) {
    if (value.length <= LONGEST) return AsyncStorage.setItem(key, value);
    const keys = partKeys(key, Math.ceil(value.length / LONGEST));
    const parts = keys.map((part, i) => [part, value.slice(i * LONGEST, (i + 1) * LONGEST)] as const);
    // One write for all: a text that is cut off half-way would be lost.
    return AsyncStorage.multiSet([[key, `${IN_PARTS}${keys.length}`], ...parts]);
  },

  async removeItem(key) {
    const count = countParts(await AsyncStorage.getItem(key));
    return AsyncStorage.multiRemove([key, ...partKeys(key, count)]);
  },
};
