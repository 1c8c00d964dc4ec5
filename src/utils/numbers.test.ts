/*
 * Checks the helpers for numbers and for lists with small inputs at their edges: bounds,
 * fractions, empty keys, repeated matches. For lists it also looks at identity, since callers can
 * tell by it which records changed. `Math.random` is replaced in one test and restored at its end.
 */
import { createEmptyArray, groupItems, omitByValue, sortByAbsoluteAmount, updateObjectInList } from './lists';
import { forceBetweenMinMax, getRandomInt, isEven, pad, roundToIncrement } from './numbers';

it('keeps numbers in bounds and on steps', () => {
  expect([11, -1, 5].map(value => forceBetweenMinMax(0, 10, value))).toEqual([10, 0, 5]);
  expect(forceBetweenMinMax(undefined, undefined, 11)).toBe(11);
  expect([roundToIncrement(7, 5), roundToIncrement(7, 5, true), roundToIncrement(10, 5)]).toEqual([
    10, 5, 10,
  ]);
  expect([-4, 3, 2.5].map(isEven)).toEqual([true, false, false]);
  expect([pad(7), pad(123), pad(7, 4)]).toEqual(['07', '123', '0007']);
});

it('draws every whole number below the maximum', () => {
  const random = jest.spyOn(Math, 'random');
  // The bounds 0.5 and 4.9 become 1 and 4, with 4 left out. 0.34 times 3 is 1.02, which is cut to
  // 1 and gives 2.
  const drawn = [0, 0.34, 0.67, 0.999999].map(value => {
    random.mockReturnValueOnce(value);
    return getRandomInt(0.5, 4.9);
  });
  expect(drawn).toEqual([1, 2, 3, 3]);
  random.mockRestore();
});

it('groups items by key, whole numbers first', () => {
  const items = [10, 2, 'b', 0, '', undefined, 'constructor', 2].map(key => ({ key }));
  // Entries are compared because `toEqual` ignores the order of keys in an object. 0, "" and
  // undefined count as no key; "constructor" would find an inherited function if groups were
  // gathered in a plain object.
  expect(Object.entries(groupItems(items, ({ key }) => key))).toEqual([
    ['2', [{ key: 2 }, { key: 2 }]],
    ['10', [{ key: 10 }]],
    ['b', [{ key: 'b' }]],
    ['constructor', [{ key: 'constructor' }]],
  ]);
});

it('changes one record and keeps the others', () => {
  const list = [
    { uuid: 'a', error: false },
    { uuid: 'b', error: false },
    { uuid: 'b', error: false },
  ];
  const updated = updateObjectInList('uuid', 'b', 'error', true, list);
  expect(updated.map(({ error }) => error)).toEqual([false, true, false]);
  expect([updated[0] === list[0], updated[2] === list[2], list[1]!.error]).toEqual([true, true, false]);
  // With no match the index is -1, which no position equals, so the copy holds the same records.
  expect(updateObjectInList('uuid', 'c', 'error', true, list)).toEqual(list);
});

it('makes, trims and sorts lists', () => {
  expect([2.5, -1].map(count => createEmptyArray(count).length)).toEqual([3, 0]);
  expect(omitByValue({ a: 1, b: 1 }, 1)).toEqual({ b: 1 });
  const record = { a: 1 };
  // The comparison is strict: "1" is not 1, and the record itself comes back.
  expect(omitByValue(record, '1')).toBe(record);
  expect(
    sortByAbsoluteAmount([{ amount: 2 }, { amount: -5 }, { amount: 3 }]).map(({ amount }) => amount),
  ).toEqual([-5, 3, 2]);
});
