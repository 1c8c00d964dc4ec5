/** A copy in which one record has a new value; every other record stays the same object. */
export function updateObjectInListByIndex<T, Field extends keyof T>(
  index: number,
  field: Field,
  value: T[Field],
  list: T[],
): T[] {
  return list.map((record, position) => (position === index ? { ...record, [field]: value } : record));
}

/** As `updateObjectInListByIndex`, for the first record whose `matchField` holds `matchValue`. */
export function updateObjectInList<T, MatchField extends keyof T, Field extends keyof T>(
  matchField: MatchField,
  matchValue: T[MatchField],
  field: Field,
  value: T[Field],
  list: T[],
): T[] {
  const index = list.findIndex(record => record[matchField] === matchValue);
  return updateObjectInListByIndex(index, field, value, list);
}

/** For placeholders, such as the markers of steps. */
export function createEmptyArray(count: number): undefined[] {
  return Array.from({ length: Math.max(0, Math.round(count)) });
}

/** A copy without the first field that holds the value. */
export function omitByValue<T extends object>(record: T, value: unknown): Partial<T> {
  const omitted = getKeys(record).find(key => record[key] === value);
  if (omitted === undefined) return record;
  const { [omitted]: _, ...rest } = record;
  return rest as Partial<T>;
}

/** Sorts the given list itself, largest first. */
export function sortByAbsoluteAmount<T extends { amount: number }>(list: T[]): T[] {
  return list.sort((a, b) => Math.abs(b.amount) - Math.abs(a.amount));
}

/** Items by their key; those without one are left out. Keys that are whole numbers come first, ascending. */
export function groupItems<T>(
  list: readonly T[],
  getKey: (item: T) => string | number | boolean | null | undefined,
): Record<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const item of list) {
    const key = getKey(item);
    if (!key) continue;
    const group = groups.get(String(key));
    if (group) group.push(item);
    else groups.set(String(key), [item]);
  }
  return Object.fromEntries(groups);
}

export function getKeys<T extends object>(record: T): (keyof T)[] {
  return Object.keys(record) as (keyof T)[];
}
