import type { KeyValueStorage, StorageWithReadAhead } from './storage';

export function withReadAhead(store: KeyValueStorage): StorageWithReadAhead {
  const readings = new Map<string, Promise<string | null>>();
  return {
    readAhead(keys) {
      for (const key of keys) {
        const reading = store.getItem(key);
        // Whoever asks for it reads it again.
        reading.catch(() => {});
        readings.set(key, reading);
      }
    },
    getItem(key) {
      const reading = readings.get(key);
      readings.delete(key);
      // A phone that has just been unlocked may not have given out its secrets yet.
      return reading?.catch(() => store.getItem(key)) ?? store.getItem(key);
    },
    setItem(key, value) {
      readings.delete(key);
      return store.setItem(key, value);
    },
    removeItem(key) {
      readings.delete(key);
      return store.removeItem(key);
    },
  };
}
