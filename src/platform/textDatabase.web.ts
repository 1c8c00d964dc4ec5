import type { KeyValueStorage } from './storage';

const TEXTS = 'texts';

/** A database of the browser's own for texts under a key. Unlike `localStorage` it has room for years of money. */
export function textDatabase(name: string): KeyValueStorage {
  let opening: Promise<IDBDatabase> | undefined;

  const open = () => {
    opening ??= new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(name, 1);
      request.onupgradeneeded = () => request.result.createObjectStore(TEXTS);
      request.onerror = () => reject(request.error);
      request.onsuccess = () => {
        // The browser closes it when the user clears the site's data: the next call opens a new one.
        request.result.onclose = forget;
        resolve(request.result);
      };
    });
    opening.catch(forget);
    return opening;
  };
  const forget = () => {
    opening = undefined;
  };

  async function run<Result>(mode: IDBTransactionMode, act: (texts: IDBObjectStore) => IDBRequest<Result>) {
    const database = await open();
    return new Promise<Result>((resolve, reject) => {
      const transaction = database.transaction(TEXTS, mode);
      const request = act(transaction.objectStore(TEXTS));
      // Not before the whole transaction is done: who waits for a write may restart the app right after it.
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
    });
  }

  let asked: { keys: string[]; texts: Promise<Map<string, string | undefined>> } | undefined;

  /** What is asked for in one moment comes in one go: at the start every part of the app wants its entry. */
  function read(key: string) {
    asked ??= { keys: [], texts: Promise.resolve().then(readAsked) };
    asked.keys.push(key);
    return asked.texts.then(texts => texts.get(key));
  }

  async function readAsked() {
    const { keys } = asked!;
    asked = undefined;
    let requests: IDBRequest<string | undefined>[] = [];
    await run('readonly', texts => {
      requests = keys.map(key => texts.get(key));
      return requests[0]!;
    });
    return new Map(keys.map((key, i) => [key, requests[i]?.result]));
  }

  return {
    getItem: async key => (await read(key)) ?? null,
    setItem: async (key, value) => void (await run('readwrite', texts => texts.put(value, key))),
    removeItem: key => run('readwrite', texts => texts.delete(key)),
  };
}
