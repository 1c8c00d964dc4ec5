/*
 * Runs a list through `storedByMonth` on an in-memory device and checks what comes back, what lies
 * there and what gets written. Each `open()` starts with no memory of the entries, so a second one
 * has to rely on the device alone. The tests share `device.storage` and `written`, which are
 * emptied before each of them.
 */
import type { Storage } from 'redux-persist';
import type { SliceModule } from '@/navigation/feature';
import { device } from '@/platform/testing/device';
import { storedByMonth } from './storedList';

type Payment = { date: string; text: string };

const longList = { field: 'payments', timeOf: ({ date }: Payment) => date } as const;
const written: string[] = [];

/** As each start of the app does. */
function open(): Storage {
  // Month entries and the entry with the other fields both pass through here, so `written` shows
  // their order too.
  const store = async (key: string, value: string) => {
    written.push(key);
    device.storage.set(key, value);
  };
  const others = {
    getItem: async (key: string) => device.storage.get(key) ?? null,
    setItem: store,
    removeItem: async () => {},
  };
  return storedByMonth(longList, others, store);
}

/**
 * By month number these go to entries 1, 3, 3 and 0; the undated one yields "-", which sorts after
 * every year.
 */
const [january, march, lastMarch, undated] = [
  { date: '2026-01-31', text: 'two\nlines, “quotes” \u2028 🏦' },
  { date: '2026-03-02', text: '🐾' },
  { date: '2025-03-31', text: '' },
  { date: '', text: 'some day' },
] as const;

beforeEach(() => {
  device.storage.clear();
  written.length = 0;
});

it('brings back what was stored, the latest month first', async () => {
  await open().setItem('bank', { payments: [undated, lastMarch, january, march], names: ['a', '🐾'] });
  expect(device.storage.get('bank/3')).not.toMatch(/[\u0100-\uFFFF]/);
  expect(await open().getItem('bank')).toEqual({
    payments: [march, january, lastMarch, undated],
    names: ['a', '🐾'],
  });
});

it('writes only the months that change', async () => {
  await open().setItem('bank', { payments: [january, march, lastMarch] });
  const storage = open();
  const { payments } = await storage.getItem('bank');
  // Emptied in place, since `store` holds on to this very array.
  written.length = 0;
  // Records are compared by identity, so the ones just read must be passed on as they are; copies
  // would have March written again.
  await storage.setItem('bank', { payments: [...payments, { date: '2024-01-01', text: 'unknown' }] });
  expect(written).toEqual(['bank/1', 'bank']);
});

it('reads what an earlier version has stored, and leaves nothing of it behind', async () => {
  const names = JSON.stringify({ names: JSON.stringify(['a']) });
  device.storage.set('bank', `${names}\n${JSON.stringify([march, january])}`);
  const storage = open();
  const read = await storage.getItem('bank');
  expect(read).toEqual({ payments: [march, january], names: ['a'] });
  // The months were read as empty, so this write moves the records into `bank/3` and `bank/1` and
  // replaces the two-line entry.
  await storage.setItem('bank', read);
  expect((await open().getItem('bank')).payments).toEqual([march, january]);
  await storage.setItem('bank', { payments: [], names: [] });
  expect([...device.storage.values()].join()).not.toMatch(/2026|"a"/);
});

// What it keeps lies there for all to read.
// @ts-expect-error
const _withSecrets: SliceModule<{ payments: Payment[] }>['persist'] = { longList, secrets: ['payments'] };
