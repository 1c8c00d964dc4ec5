/** Small texts under a key, on the device, readable by whoever can open the app's files. */
export type KeyValueStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

/**
 * Entries that are needed one after the other can be asked for at once. Each answer of the device waits for the page that
 * is being drawn: a chain of them would wait again and again.
 */
export type StorageWithReadAhead = KeyValueStorage & {
  /** Each is given out once, unless it changes before that. */
  readAhead(keys: string[]): void;
};

export declare const storage: StorageWithReadAhead;
