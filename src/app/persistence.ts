import type { Reducer } from 'redux';
import { persistReducer, REHYDRATE, type Storage } from 'redux-persist';
import { take } from 'typed-redux-saga';
import type { SliceModule } from '@/navigation/feature';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { type AnyAction, LOG_OUT_REQUEST, USER_CHANGED } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { SliceKey } from '@/state/storageKeys';
import { storedByMonth } from '@/state/storedList';
import { select } from '@/state/workers';
import { isSameKind } from '@/utils/isSameKind';
import { timeout } from '@/utils/timeout';

type Entry = Record<string, any>;

/** The slice's reducer; one that keeps something finds it again at the next start of the app. */
export function persisted(key: string | undefined, { reducer, persist, initialState }: SliceModule): Reducer {
  if (!key || !persist) return reducer;
  const { secrets, longList, ...declaration } = persist;
  const isKept = (field: string) =>
    field !== '_persist' && (persist.whitelist?.includes(field) ?? !persist.blacklist?.includes(field));

  const config = {
    ...declaration,
    key,
    keyPrefix: '',
    storage: secrets ? withSecrets(secrets) : withoutRepetition(initialState),
    ...(longList && {
      storage: storedByMonth(longList, withoutRepetition(initialState), store),
      serialize: false,
      deserialize: false,
    }),
    // Restoring takes as long as it takes.
    timeout: 0,
    // An older version of the app may have stored what this one no longer keeps, or keeps in another form.
    migrate: async (stored?: Entry) =>
      stored &&
      Object.fromEntries(
        Object.entries(stored).filter(
          ([field, value]) => isKept(field) && isSameKind(value, initialState[field]),
        ),
      ),
  };
  return withoutWhoeverLeft(key, persistReducer(config as never, reducer as Reducer), {
    reducer,
    initialState,
  });
}

/**
 * The backend may end a session, and somebody may log out, before the device has given out what it kept of them. None of
 * that may come back after them: only what the slice keeps when somebody leaves is restored.
 */
function withoutWhoeverLeft(
  key: string,
  restoring: Reducer,
  { reducer, initialState }: Pick<SliceModule, 'reducer' | 'initialState'>,
): Reducer {
  const departures: AnyAction[] = [];
  const toRemains = (stored: Entry) => {
    const remains = departures.reduce(reducer as Reducer, { ...initialState, ...stored });
    return Object.fromEntries(
      Object.entries(remains).filter(([field, value]) => value !== initialState[field]),
    );
  };

  return (state, action: AnyAction & { key?: string }) => {
    const isRestored = state?._persist?.rehydrated === true;
    if (!isRestored && [LOG_OUT_REQUEST, USER_CHANGED].includes(action.type)) departures.push(action);
    const bringsBack = action.type === REHYDRATE && action.key === key && action.payload;
    return restoring(
      state,
      bringsBack && departures.length ? { ...action, payload: toRemains(action.payload) } : action,
    );
  };
}

const isRestored = (state: RootState, key?: SliceKey) =>
  (key ? [state[key]] : Object.values(state)).every(slice => slice._persist?.rehydrated !== false);

/**
 * Waits until every slice, or one, has brought back what the device kept: it would replace what has come in the meantime.
 */
export function* untilRestored(key?: SliceKey) {
  while (!(yield* select(isRestored, key))) yield* take(REHYDRATE);
}

/**
 * Entries that the device has refused to replace, such as one without any room left: the former ones stand there still.
 */
const outdated = new Set<string>();

async function store(key: string, value: string) {
  // What is just being written is for whoever comes next.
  outdated.delete(key);
  try {
    await storage.setItem(key, value);
  } catch (error) {
    outdated.add(key);
    throw error;
  }
}

/**
 * Whoever leaves takes along what could not be replaced. Else the next start would take them for signed in. A month of a
 * long list that could not be written has held up the slice's other fields.
 */
export const removeOutdated = () =>
  Promise.all([...outdated].flatMap(key => [key, key.split('/')[0]!]).map(storage.removeItem));

/**
 * A slice that has been restored is written at once, with what was read: with a year of money that takes a while. Where
 * nothing was stored, the initial state need not be either.
 */
function withoutRepetition(initialState: Entry): Storage {
  let read: string | null | undefined;
  const isInitial = (value: string) =>
    Object.entries(JSON.parse(value)).every(
      ([field, text]) => field === '_persist' || text === JSON.stringify(initialState[field]),
    );
  // The order of the fields is that of their last changes.
  const isRead = (value: string) => {
    if (value === read) return true;
    if (value.length !== read?.length) return false;
    const stored = JSON.parse(read);
    return Object.entries(JSON.parse(value)).every(([field, text]) => text === stored[field]);
  };
  return {
    async getItem(key: string) {
      read = await storage.getItem(key);
      return read;
    },
    async setItem(key: string, value: string) {
      const isStored = read === null ? isInitial(value) : isRead(value);
      read = undefined;
      if (!isStored) await store(key, value);
    },
    removeItem(key: string) {
      read = undefined;
      return storage.removeItem(key);
    },
  };
}

// An entry is a record of its fields, each a JSON text of its own.
const read = (text: string | null): Entry =>
  Object.fromEntries(
    Object.entries<string>(JSON.parse(text ?? '{}')).map(([field, value]) => [field, JSON.parse(value)]),
  );
const write = (entry: Entry) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(entry).map(([field, value]) => [field, JSON.stringify(value)])),
  );

const secretName = (key: string, path: string) => `fenu_${key}_${path.replace('.', '_')}`;

const MOST_READS = 3;
const UNTIL_NEXT_READ = 200;

/** What the secure store would not give out at this start. It may still be there, and belongs to whoever uses the app. */
const unread = new Set<string>();
export const isSessionUnread = () => unread.has(secretName('shared', 'apiAuthToken'));
/** Whoever uses the app has left: what could not be read is deleted like the rest. */
export const giveUpUnread = () => unread.clear();

/**
 * Keeps a slice's secrets out of its plain entry: each lives in the secure store under a name of its own, is deleted
 * there when it becomes empty, and comes back together with the rest. Paths may lead into a field: "userData.ssn".
 */
function withSecrets(paths: readonly string[]): Storage {
  /** What the secure store holds, as far as it is known. */
  const stored = new Map<string, string | undefined>();
  // One write after the other: a log-out's deletions must not be overtaken by an earlier write.
  let lastWrite: Promise<unknown> = Promise.resolve();

  const holderOf = (entry: Entry, path: string): [holder: Entry | undefined, name: string] => {
    const [field = '', inner] = path.split('.');
    return inner ? [entry[field], inner] : [entry, field];
  };

  async function readSecret(key: string, path: string) {
    const name = secretName(key, path);
    unread.add(name);
    for (let reads = 0; reads < MOST_READS; reads++) {
      try {
        const secret = (await secureStorage.getItem(name)) ?? undefined;
        unread.delete(name);
        stored.set(path, secret);
        return secret;
      } catch {
        await timeout(UNTIL_NEXT_READ);
      }
    }
    return undefined;
  }

  async function writeSecret(key: string, path: string, secret: string | undefined) {
    if (stored.has(path) && stored.get(path) === secret) return;
    const name = secretName(key, path);
    if (!secret && unread.has(name)) return;
    try {
      await (secret ? secureStorage.setItem(name, secret) : secureStorage.removeItem(name));
      stored.set(path, secret);
      unread.delete(name);
    } catch {
      // It stays in place for this process, and is written again with the next change.
      stored.delete(path);
    }
  }

  return {
    async getItem(key: string) {
      const entry = await storage
        .getItem(key)
        .then(read)
        .catch((): Entry => ({}));
      // An iPhone's keychain outlives the app: without their slice, secrets are those of an earlier installation.
      if (!Object.keys(entry).length) return null;
      await Promise.all(
        paths.map(async path => {
          const secret = await readSecret(key, path);
          const [holder, name] = holderOf(entry, path);
          if (!holder) return;
          if (secret !== undefined) holder[name] = secret;
          // Within a record an empty one is a text like the others, which nobody expects to be missing.
          else if (holder !== entry) holder[name] = '';
        }),
      );
      return write(entry);
    },

    setItem(key: string, value: string) {
      const entry = read(value);
      const secrets = paths.map(path => {
        const [holder, name] = holderOf(entry, path);
        const secret = holder?.[name];
        if (holder) delete holder[name];
        return secret || undefined;
      });
      lastWrite = lastWrite
        .catch(() => {})
        .then(async () => {
          // First the secrets: an app that is killed in between must not take itself for signed in without a session.
          await Promise.all(paths.map((path, i) => writeSecret(key, path, secrets[i])));
          await store(key, write(entry));
        });
      return lastWrite;
    },

    removeItem: storage.removeItem,
  };
}
