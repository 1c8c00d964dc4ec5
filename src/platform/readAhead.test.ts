/*
 * Checks that a value read ahead is given out a single time, is dropped by a write or a removal,
 * and is read anew after a failed reading. A map behind a counted `getItem` plays the device, so a
 * remembered answer can be told from a fresh one.
 */
import { withReadAhead } from './readAhead';

function setUp() {
  const entries = new Map([['plan', 'free']]);
  const getItem = jest.fn(async (key: string) => entries.get(key) ?? null);
  const setItem = async (key: string, value: string) => void entries.set(key, value);
  const removeItem = async (key: string) => void entries.delete(key);
  const storage = withReadAhead({ getItem, setItem, removeItem });
  storage.readAhead(['plan']);
  return { storage, getItem };
}

it('gives out what has been read ahead, once', async () => {
  const { storage, getItem } = setUp();
  expect(await storage.getItem('plan')).toBe('free');
  expect(getItem).toHaveBeenCalledTimes(1);
  await storage.getItem('plan');
  // One call came from `readAhead`; the second read finds nothing kept and makes another.
  expect(getItem).toHaveBeenCalledTimes(2);
});

it('gives out nothing that has been replaced or removed since', async () => {
  const replaced = setUp().storage;
  await replaced.setItem('plan', 'plus');
  expect(await replaced.getItem('plan')).toBe('plus');

  const removed = setUp().storage;
  await removed.removeItem('plan');
  expect(await removed.getItem('plan')).toBeNull();
});

// Only the first reading fails, so 'free' can come from nowhere but the retry inside `getItem`.
it('reads again what the device did not give out yet', async () => {
  const getItem = jest.fn().mockRejectedValueOnce(new Error('Locked')).mockResolvedValue('free');
  const storage = withReadAhead({ getItem, setItem: jest.fn(), removeItem: jest.fn() });
  storage.readAhead(['plan']);
  await Promise.resolve();
  expect(await storage.getItem('plan')).toBe('free');
});
