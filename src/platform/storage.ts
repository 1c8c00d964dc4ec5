/** Small texts under a key, on the device, readable by whoever can open the app's files. */
export type KeyValueStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

export declare const storage: KeyValueStorage;
