import type { Storage } from 'redux-persist';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

type Entry = Record<string, any>;

// An entry is a record of its fields, each a JSON text of its own.
const read = (text: string | null): Entry =>
  Object.fromEntries(
    Object.entries<string>(JSON.parse(text ?? '{}')).map(([field, value]) => [field, JSON.parse(value)]),
  );
const write = (entry: Entry) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(entry).map(([field, value]) => [field, JSON.stringify(value)])),
  );

/**
 * Keeps a slice's secrets out of its plain entry: each lives in the secure store under a name of its own, is deleted
 * there when it becomes empty, and comes back together with the rest. Paths may lead into a field: "userData.ssn".
 */
export function withSecrets(paths: readonly string[]): Storage {
  const stored = new Map<string, string | undefined>();
  // One write after the other: a log-out's deletions must not be overtaken by an earlier write.
  let lastWrite: Promise<unknown> = Promise.resolve();

  const split = (path: string) => path.split('.') as [string, string?];
  const secretName = (key: string, path: string) => `fenu_${key}_${path.replace('.', '_')}`;

  return {
    async getItem(key: string) {
      const [plain, secrets] = await Promise.all([
        storage
          .getItem(key)
          .then(read)
          .catch((): Entry => ({})),
        // A secret that can't be read back is absent, like after a log-out.
        Promise.all(paths.map(path => secureStorage.getItem(secretName(key, path)).catch(() => null))),
      ]);
      paths.forEach((path, i) => {
        const secret = secrets[i];
        if (secret === null || secret === undefined) return;
        stored.set(path, secret);
        const [field, inner] = split(path);
        if (!inner) plain[field] = secret;
        else if (plain[field]) plain[field][inner] = secret;
      });
      return Object.keys(plain).length ? write(plain) : null;
    },

    setItem(key: string, value: string) {
      const entry = read(value);
      const secrets = paths.map(path => {
        const [field, inner] = split(path);
        if (!inner) {
          const secret = entry[field];
          delete entry[field];
          return secret;
        }
        if (!entry[field]) return undefined;
        const { [inner]: secret, ...rest } = entry[field];
        entry[field] = rest;
        return secret;
      });

      lastWrite = lastWrite.then(async () => {
        await Promise.all([
          storage.setItem(key, write(entry)),
          ...paths.map(async (path, i) => {
            const secret = secrets[i] || undefined;
            if (secret === stored.get(path)) return;
            const name = secretName(key, path);
            // A failed write leaves the value in place for this process, and is tried again at the next one.
            await (secret ? secureStorage.setItem(name, secret) : secureStorage.removeItem(name)).then(
              () => stored.set(path, secret),
              () => {},
            );
          }),
        ]);
      });
      return lastWrite;
    },

    removeItem: storage.removeItem,
  };
}
