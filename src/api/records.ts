import { reportFault } from '@/state/faults';
import { toCamelCase } from '@/utils/text';

type Json = any;
/** A record from outside: nothing is known of its fields before they are read. */
export type Raw = { readonly [field: string]: unknown };
export type RawResource = Raw & { readonly id: string; readonly type: string };

export const isRecord = (value: unknown): value is Raw =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The fallback for a value that is absent, null, false, 0 or empty, and where the transform fails. */
export const safelyTransformAttribute = <Value, Result = Value>(
  value: Value,
  fallback: Result,
  transform?: (value: NonNullable<Value>) => Result,
): Result => {
  if (!value) return fallback;
  try {
    return transform ? transform(value) : (value as unknown as Result);
  } catch {
    return fallback;
  }
};

/** "vordaMonthly" is "vorda_monthly", "plan12" is "plan_1_2", but "plan0" stays: the digit 0 takes no "_". */
export const toSnakeCase = (text: string) => text.replace(/[A-Z1-9]/g, '_$&').toLowerCase();

/** A deep copy with every key in camel case. */
export const hyphenatedObjectPropsToCamelCase = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(hyphenatedObjectPropsToCamelCase);
  return isRecord(value) ? toRecord(value) : value;
};

/** The same of one record; an empty one where there is none. */
export const toRecord = (value: unknown): Raw =>
  Object.fromEntries(
    Object.entries(isRecord(value) ? value : {}).map(([key, inner]) => [
      toCamelCase(key),
      hyphenatedObjectPropsToCamelCase(inner),
    ]),
  );

/** The backend sends feature flags as texts: only "true" is on. */
export const convertStringToBoolean = (map: Record<string, unknown> = {}): Record<string, boolean> =>
  Object.fromEntries(Object.entries(map).map(([key, value]) => [key, value === 'true']));

type Resource = {
  id: string;
  type: string;
  attributes?: Record<string, Json>;
  relationships?: Record<string, { data?: Resource | Resource[] | null } | null> | null;
};
/** What came is nothing that was asked for. That is no fault of ours, and asking again may help. */
export class UnfitAnswer extends Error {}

/** An answer in JSON:API form. */
export type Document = {
  data: Resource | Resource[] | null;
  included?: Resource[];
  meta?: Raw;
};

/**
 * Turns a JSON:API document into plain records: attributes as fields in camel case, related records in place of their
 * relationships. A record that the document does not include holds its id and type only, and so does one that
 * leads back to where it came from.
 */
export function deserializeJsonObject(document: Document): RawResource {
  if (!document.data) throw new UnfitAnswer('The answer holds no record');
  const revive = reviving(document);
  return Array.isArray(document.data) ? (document.data.map(revive) as Json) : revive(document.data);
}

function reviving(document: Document) {
  const included = new Map((document.included ?? []).map(each => [`${each.type}/${each.id}`, each]));

  const revive = (resource: Resource | null, above: string[]): Json => {
    if (!resource) return resource;
    const key = `${resource.type}/${resource.id}`;
    if (above.includes(key)) return { id: resource.id, type: resource.type };
    const full = resource.attributes ? resource : (included.get(key) ?? resource);
    const next = [...above, key];
    const related = Object.entries(full.relationships ?? {}).flatMap(([name, relation]) => {
      const data = relation?.data;
      if (data === undefined) return [];
      const value = Array.isArray(data) ? data.map(each => revive(each, next)) : revive(data, next);
      return [[toCamelCase(name), value]];
    });
    return { id: full.id, type: full.type, ...toRecord(full.attributes), ...Object.fromEntries(related) };
  };

  return (resource: Resource | null) => revive(resource, []);
}

/** The same for a document that must hold a list. */
export function deserializeJsonList(document: Document): RawResource[] {
  if (!Array.isArray(document.data)) throw new UnfitAnswer('The answer holds no list');
  return readEach(document.data, reviving(document));
}

/** The app's own records of such a list; those that can't be read are left out. */
export const readList = <Item>(document: Document, toItem: (raw: RawResource) => Item) =>
  readEach(deserializeJsonList(document), toItem);

/** Reads a list record by record: one that can't be read is reported and left out, and costs the others nothing. */
export const readEach = <Raw, Item>(records: readonly Raw[], toRecord: (record: Raw) => Item): Item[] =>
  records.flatMap(record => {
    try {
      return [toRecord(record)];
    } catch (error) {
      reportFault(error);
      return [];
    }
  });
