import type { KeyValueStorage, StorageWithReadAhead } from './storage';

export function withReadAhead(store: KeyValueStorage): StorageWithReadAhead {
  const readings = new Map<string, Promise<string | null>>();
  return {
    readAhead(keys) {
      for (const key of keys) {
        const reading = store.getItem(key);
        // Whoever asks for it hears of it.
        reading.catch(() => {});
        readings.set(key, reading);
      }
    },
    getItem(key) {
      const reading = readings.get(key);
      readings.delete(key);
      return reading ?? store.getItem(key);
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
