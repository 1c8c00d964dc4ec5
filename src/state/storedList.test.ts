import type { SliceModule } from '@/navigation/feature';
import { storedWithList } from './storedList';

type State = { records: { text: string }[]; names: string[]; count: number };
const stored = storedWithList<State>('records', ['names', 'count']);

it('is the same after it was stored', () => {
  const fields = {
    records: [{ text: 'two\nlines, “quotes” \u2028 🏦' }, { text: '' }],
    names: ['a', '🐾'],
    count: 2,
    _persist: { version: -1, rehydrated: true },
  };
  const write = (record: object) =>
    Object.fromEntries(Object.entries(record).map(([name, value]) => [name, stored.serialize(value)]));
  const text = stored.serialize(write(fields));
  expect(text).not.toMatch(/[\u0100-\uFFFF]/);
  const entry: Record<string, string> = stored.deserialize(text);
  const read = Object.entries(entry).map(([name, text]) => [name, stored.deserialize(text)]);
  expect(Object.fromEntries(read)).toEqual(fields);
});

// What it keeps lies there for all to read.
// @ts-expect-error
const _withSecrets: SliceModule<State>['persist'] = { ...stored, secrets: ['names'] };
