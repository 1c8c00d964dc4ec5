/*
 * Pins down which addresses count as equal and how commas and line breaks fall when parts are
 * missing.
 */
import { describeAddress, removeAddressesDuplicates } from './addressList';

const home = { line1: '12 Oak St', line2: '', city: 'Austin', usState: 'TX', postcode: '78701' };

it('lists an address once, and tells an empty second line from a missing one', () => {
  const { line2, ...withoutLine } = home;
  // The index becomes the id, so the result shows which entries stayed: 1 repeats 0, and 4 repeats
  // 2.
  const list = [home, home, withoutLine, { ...home, usState: 'OK' }, withoutLine].map((address, index) => ({
    id: String(index),
    address,
  }));
  expect(removeAddressesDuplicates(list).map(({ id }) => id)).toEqual(['0', '2', '3']);
});

it.each([
  [home, '12 Oak St,\nAustin, TX,\n78701'],
  [{ ...home, line2: 'Flat 2' }, '12 Oak St, Flat 2,\nAustin, TX,\n78701'],
  [{ line1: '12 Oak St', usState: 'TX' }, '12 Oak St, TX'],
])('writes %j as %j', (address, text) => expect(describeAddress(address)).toBe(text));
