import { isValid } from 'date-fns';
import { readDate } from '@/utils/dates';
import { isRecord, type Raw, readEach, UnfitAnswer } from './records';

// The only way from what the backend sends into a record of the app: a field that holds something else than it should is
// absent, like one that was never sent.

/** The type may name the words that are known; others may come all the same. */
export const textOf = <Text extends string = string>(value: unknown): Text | undefined =>
  typeof value === 'string' || typeof value === 'number' ? (String(value) as Text) : undefined;

/** Stays a number where it is one: it may go back to where it came from. */
export const idOf = (value: unknown) => (typeof value === 'number' ? value : textOf(value));

/** Also of a decimal number that comes as a text. */
export function numberOf(value: unknown): number | undefined {
  const number = typeof value === 'string' ? Number.parseFloat(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** An amount that stays a text. */
export const decimalOf = (value: unknown) => (numberOf(value) === undefined ? undefined : textOf(value));

export const flagOf = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

/** As it is written. Phones' own parser knows fewer forms than the app shows, but it is quick. */
export const dateOf = (value: unknown) =>
  typeof value === 'string' && (!Number.isNaN(Date.parse(value)) || isValid(readDate(value)))
    ? value
    : undefined;

export const recordOf = (value: unknown) => (isRecord(value) ? value : undefined);

/** An item that can't be read is left out. */
export const listOf = <Item>(value: unknown, toItem: (raw: Raw) => Item): Item[] | undefined =>
  Array.isArray(value)
    ? readEach(value, item => toItem(needed(recordOf(item), 'record in a list')))
    : undefined;

export const recordsOf = (value: unknown) => listOf(value, record => record);

export const textsOf = (value: unknown) =>
  Array.isArray(value) ? value.flatMap(each => textOf(each) ?? []) : undefined;

export const numbersOf = (value: unknown) =>
  Array.isArray(value) ? value.flatMap(each => numberOf(each) ?? []) : undefined;

/** For what a record makes no sense without. An empty text says nothing either. */
export function needed<Value>(value: Value | undefined, name: string): Value {
  if (value === undefined || value === '') throw new UnfitAnswer(`What came has no ${name}`);
  return value;
}

type Readers = { [field: string]: (value: unknown) => unknown };

/** A reader of records whose fields keep their names. */
export const fieldsOf =
  <Fields extends Readers>(readers: Fields) =>
  (raw: Raw) =>
    Object.fromEntries(Object.entries(readers).map(([name, read]) => [name, read(raw[name])])) as {
      [Name in keyof Fields]: ReturnType<Fields[Name]>;
    };

const plainOf = (value: unknown) => (typeof value === 'object' && value !== null ? undefined : value);

type Parts = {
  record: (value: unknown) => Raw | undefined;
  list: (value: unknown) => Raw[] | undefined;
};

/**
 * A reader of records with many kinds of parts, in which a name means the same wherever it stands: the table says how the
 * lists and records among them are read. Everything else is a plain value; what was sent as null stays null.
 */
export function partsOf(table: (parts: Parts) => Readers) {
  const read = (raw: Raw): Raw =>
    Object.fromEntries(
      Object.entries(raw).flatMap(([name, value]) => {
        const part = value === null || !Object.hasOwn(readers, name) ? plainOf(value) : readers[name]!(value);
        return part === undefined ? [] : [[name, part]];
      }),
    );
  const record = (value: unknown) => {
    const raw = recordOf(value);
    return raw && read(raw);
  };
  const readers = table({ record, list: value => listOf(value, read) });
  return read;
}
