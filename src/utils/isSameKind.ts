/** Whether a value can stand in the place of another one: a list for a list, a record for a record. */
export const isSameKind = (value: unknown, example: unknown) =>
  example === undefined ||
  example === null ||
  (value !== null && typeof value === typeof example && Array.isArray(value) === Array.isArray(example));
