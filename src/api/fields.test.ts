/*
 * Checks the readers that turn unknown input into typed fields, from single values up to nested
 * records. Input that doesn't fit has to come out as undefined, and in a list the unreadable item
 * alone is dropped. Such a drop is also recorded as a fault, which the tests collect with
 * takeFaults.
 */
import { takeFaults } from '@/state/testing/faults';
import {
  dateOf,
  decimalOf,
  fieldsOf,
  flagOf,
  listOf,
  needed,
  numberOf,
  partsOf,
  recordOf,
  textOf,
  textsOf,
} from './fields';

/**
 * Keyed by name, so that a row below lists just the readers that accept its value.
 */
const readers = { textOf, numberOf, decimalOf, flagOf, dateOf, recordOf };

it.each([
  ['hi', { textOf: 'hi' }],
  ['', { textOf: '' }],
  ['12.50 USD', { textOf: '12.50 USD', numberOf: 12.5, decimalOf: '12.50 USD' }],
  [-7, { textOf: '-7', numberOf: -7, decimalOf: '-7' }],
  [false, { flagOf: false }],
  [{ a: 1 }, { recordOf: { a: 1 } }],
  [[1], {}],
  [null, {}],
])('takes %j for what it is, and for nothing else', (value, read) => {
  const all = Object.entries(readers).map(([name, reader]) => [name, reader(value)]);
  expect(Object.fromEntries(all.filter(([, each]) => each !== undefined))).toEqual(read);
});

it('leaves out an item without what it can’t do without, also when that is empty', () => {
  // The number 0 becomes the text "0" and passes, while "" and a missing name are both refused.
  const toName = ({ name }: { name?: unknown }) => needed(textOf(name), 'name');
  expect(listOf([{ name: 'a' }, { name: '' }, {}, { name: 0 }], toName)).toEqual(['a', '0']);
  expect(takeFaults()).toHaveLength(2);
});

it('keeps dates as they are written', () => {
  const dates = ['2027-02-28', '2027-02-28T10:00:00+02:00', 'soon', '2027-13-01', 5];
  expect(dates.map(dateOf)).toEqual([dates[0], dates[1], undefined, undefined, undefined]);
});

it('takes every date that the app can show, also where the device itself knows only one form', () => {
  // With the built-in parser failing on everything, a date can pass only through readDate.
  jest.spyOn(Date, 'parse').mockReturnValue(Number.NaN);
  expect(['03/28/2027', '2027-02-28 10:00:00Z', 'soon'].map(dateOf)).toEqual([
    '03/28/2027',
    '2027-02-28 10:00:00Z',
    undefined,
  ]);
  jest.restoreAllMocks();
});

it('leaves out what is no item, and takes nothing else for a list', () => {
  const toName = fieldsOf({ name: textOf });
  // "b" and null are no records and count as faults; a record whose name is unreadable stays,
  // without the name.
  expect(listOf([{ name: 'a' }, 'b', null, { name: {} }], toName)).toEqual([{ name: 'a' }, {}]);
  expect(takeFaults()).toHaveLength(2);
  expect([listOf({}, toName), listOf(null, toName), textsOf(['a', {}, 2])]).toEqual([
    undefined,
    undefined,
    ['a', '2'],
  ]);
});

it('reads parts by their names, however deep, and keeps only plain values beside them', () => {
  const read = partsOf(({ record, list }) => ({ cards: list, look: record, text: textOf }));
  // It fits nowhere: neither as a text, nor as a list, nor as the plain value of a field outside
  // the table.
  const garbled = { a: 1 };
  expect(
    read({
      text: 5,
      isSmall: true,
      delay: null,
      color: garbled,
      cards: [{ text: garbled, cards: garbled, look: { color: '#fff', text: [] } }],
      look: 'red',
    }),
  ).toEqual({ text: '5', isSmall: true, delay: null, cards: [{ look: { color: '#fff' } }] });
});
