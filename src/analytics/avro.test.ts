/*
 * Checks the encoder against expected values and against avsc, a separate implementation that has
 * to read what was written. A second table checks what is refused, and with which words. The rows
 * hold a schema and a value, so a new case needs no new test code.
 */
import avsc from 'avsc';
import { avro } from './avro';

/**
 * The record names itself once by its short name and once in full, so both ways of looking up a
 * type are tried. The defaults, an empty list and null, end the recursion.
 */
const tree = {
  type: 'record',
  name: 'Tree',
  namespace: 'fenu',
  fields: [
    { name: 'label', type: 'string' },
    { name: 'branches', type: { type: 'array', items: 'Tree' }, default: [] },
    { name: 'twin', type: ['null', 'fenu.Tree'], default: null },
  ],
};

const record = (...fields: object[]): any => ({ type: 'record', name: 'Event', fields });
/**
 * The dot in the name makes `kinds` the namespace, so a union has to call this branch
 * 'kinds.Kind'.
 */
const kind = { type: 'enum', name: 'kinds.Kind', symbols: ['ON', 'OFF'] };

// The number 2 ** 31 is 2147483648, one more than an int can hold, so the first branch that fits
// is long.
it.each<[what: string, any, value: unknown, encoded: unknown]>([
  ['a value of a union by its branch', ['null', 'string'], 'a', { string: 'a' }],
  ['a null of a union as it is', ['null', 'string'], null, null],
  ['a number under the first branch that holds it', ['int', 'long', 'double'], 2 ** 31, { long: 2 ** 31 }],
  ['a fraction', ['int', 'long', 'double'], 0.5, { double: 0.5 }],
  ['a named branch by its full name', ['null', kind], 'OFF', { 'kinds.Kind': 'OFF' }],
  ['bytes as characters', record({ name: 'raw', type: 'bytes' }), { raw: '\u0000ÿ' }, { raw: '\u0000ÿ' }],
  [
    'a map of lists',
    { type: 'map', values: { type: 'array', items: ['null', 'boolean'] } },
    { a: [true, null] },
    { a: [{ boolean: true }, null] },
  ],
  [
    'defaults for what is absent, and nothing undeclared',
    record(
      { name: 'a', type: ['string', 'null'], default: 'x' },
      { name: 'b', type: { type: 'long', logicalType: 'timestamp-millis' }, default: 7 },
      { name: 'c', type: ['null', 'string'], default: null },
    ),
    { b: undefined, stranger: 1 },
    { a: { string: 'x' }, b: 7, c: null },
  ],
  [
    'records inside records of their own kind',
    tree,
    { label: 'a', branches: [{ label: 'b' }], twin: { label: 'c' } },
    {
      label: 'a',
      branches: [{ label: 'b', branches: [], twin: null }],
      twin: { 'fenu.Tree': { label: 'c', branches: [], twin: null } },
    },
  ],
])('writes %s, so that a decoder reads it', (_, schema, value, encoded) => {
  const written = avro.parse(schema).encode(value);
  expect(written).toEqual(encoded);

  // With wrapped unions avsc expects each value other than null under its branch's name, as the
  // encoder writes it.
  const type = avsc.Type.forSchema(schema, { wrapUnions: 'always' });
  const read = type.fromString(JSON.stringify(written));
  // Going through the binary form and back shows that the text was read as the same value, with no
  // field lost.
  expect(JSON.parse(type.toString(type.fromBuffer(type.toBuffer(read))))).toEqual(written);
});

// Only a part of the message has to match. For 'secret' the union joins the failures of both
// branches, and the row looks for the second; the message tells the type of the value, not its
// text.
it.each<[unknown, unknown, string]>([
  [record({ name: 'a', type: 'string' }), {}, 'Event.a: string expected, got undefined'],
  [record({ name: 'a', type: 'string' }), { a: null }, 'Event.a: string expected, got null'],
  [record({ name: 'a', type: ['null', 'long'] }), { a: 'secret' }, 'Event.a: long expected, got string'],
  ['int', 2 ** 31, 'int expected'],
  ['double', Number.NaN, 'double expected'],
  [kind, 'on', 'kinds.Kind expected'],
  [{ type: 'fixed', name: 'Two', size: 2 }, 'abc', 'Two expected'],
  [{ type: 'array', items: 'text' }, [], 'Unknown type text'],
  [undefined, {}, 'Not a schema'],
  ['{"type":', {}, 'JSON'],
])('refuses under %j the value %j', (schema, value, message) => {
  // Parsing happens inside the closure because some rows fail there already: the unknown item type
  // is refused even though the list is empty.
  expect(() => avro.parse(schema).encode(value)).toThrow(message);
});
