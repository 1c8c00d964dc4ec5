import type { Storage } from 'redux-persist';
import { storage } from '@/platform/storage';
import { groupItems } from '@/utils/lists';

export type LongList<State> = {
  field: keyof State & string;
  /** When a record happened: a text that begins with "YYYY-MM". */
  timeOf: (record: any) => string;
};

type Entry = Record<string, any>;

const MONTHS = 12;

/** A single emoji would have a browser take twice the room, and the time to read it, for the whole list. */
const withoutWideLetters = (text: string) =>
  text.replace(/[\u0100-\uFFFF]/g, letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);

const isSameList = (a: unknown[], b?: unknown[]) =>
  a.length === b?.length && a.every((item, index) => item === b[index]);

/**
 * How a slice with a long list lies on the device: the records of each month have an entry of their own, and only those
 * that change are written. With thousands of records, writing all anew for every change would make the screen falter. The
 * same month of all years shares an entry, so that the start can ask for all of them at once. Such a slice has no
 * secrets.
 */
export function storedByMonth(
  { field, timeOf }: LongList<any>,
  /** Where the other fields lie, as JSON texts by name. */
  others: Storage,
  store: (key: string, value: string) => Promise<void>,
): Storage {
  /** What the device holds. */
  const held: unknown[][] = [];
  // A write must not be overtaken by the one before it.
  let lastWrite: Promise<unknown> = Promise.resolve();

  // A stored record may lack whatever it should have.
  const yearAndMonthOf = (record: unknown) => `${timeOf(record)}`.slice(0, 7) || '-';
  const keysOf = (key: string) => Array.from({ length: MONTHS }, (_, month) => `${key}/${month}`);

  function split(list: unknown[]) {
    const months = Array.from({ length: MONTHS }, (): unknown[] => []);
    // What has no date lies with December.
    for (const record of list) months[(Number(yearAndMonthOf(record).slice(5)) || 0) % MONTHS]!.push(record);
    return months;
  }

  /** The latest month comes first. Within a month the order stays. */
  const join = (months: unknown[][]) =>
    Object.entries(groupItems(months.flat(), yearAndMonthOf))
      .sort(([a], [b]) => (a < b ? 1 : -1))
      .flatMap(([, records]) => records);

  return {
    async getItem(key: string) {
      const [entry, ...texts]: (string | null)[] = await Promise.all([
        others.getItem(key),
        ...keysOf(key).map(storage.getItem),
      ]);
      held.push(...texts.map(text => JSON.parse(text ?? '[]')));
      if (!entry) return undefined;
      // Earlier versions of the app kept the whole list behind the line with the other fields.
      const [fields = '', formerList] = entry.split('\n');
      const read: Entry = Object.fromEntries(
        Object.entries<string>(JSON.parse(fields)).map(([name, text]) => [name, JSON.parse(text)]),
      );
      return { ...read, [field]: formerList ? JSON.parse(formerList) : join(held) };
    },

    setItem(key: string, { [field]: list = [], ...rest }: Entry) {
      const fields = JSON.stringify(
        Object.fromEntries(Object.entries(rest).map(([name, value]) => [name, JSON.stringify(value)])),
      );
      lastWrite = lastWrite
        .catch(() => {})
        .then(async () => {
          // First the records: the other fields tell how far back and until when nothing is missing.
          const written = await Promise.allSettled(
            split(list).map(async (records, month) => {
              if (isSameList(records, held[month])) return;
              await store(keysOf(key)[month]!, withoutWideLetters(JSON.stringify(records)));
              held[month] = records;
            }),
          );
          for (const each of written) if (each.status === 'rejected') throw each.reason;
          await others.setItem(key, fields);
        });
      return lastWrite;
    },

    removeItem: others.removeItem,
  };
}
