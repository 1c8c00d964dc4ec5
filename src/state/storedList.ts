/** Of records, and of whole lists as they were read. */
const texts = new WeakMap<object, string>();

/** A single emoji would have a browser take twice the room, and the time to read it, for the whole list. */
const withoutWideLetters = (text: string) =>
  text.replace(/[\u0100-\uFFFF]/g, letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Records hardly ever change: each is written out once, however often its list is stored. */
function write(item: unknown) {
  if (typeof item !== 'object' || !item) return JSON.stringify(item) ?? 'null';
  const text = texts.get(item) ?? withoutWideLetters(JSON.stringify(item));
  texts.set(item, text);
  return text;
}

/** The fields are written out first, each by itself, and then the entry that holds their texts. */
const isEntry = (value: object): value is Record<string, string> => '_persist' in value;

/**
 * How a slice with a long list lies on the device: the list stands as it is, behind the line with the other fields. With
 * thousands of records, writing all anew for every change would make the screen falter. Such a slice has no secrets.
 */
export const storedWithList = <State>(
  list: keyof State & string,
  others: readonly (keyof State & string)[],
) => ({
  whitelist: [list, ...others],

  serialize(value: unknown) {
    if (Array.isArray(value)) return texts.get(value) ?? `[${value.map(write).join(',')}]`;
    if (typeof value !== 'object' || !value || !isEntry(value)) return JSON.stringify(value);
    const { [list]: records = '[]', ...rest } = value;
    return `${withoutWideLetters(JSON.stringify(rest))}\n${records}`;
  },

  deserialize(text: string) {
    const end = text.indexOf('\n');
    if (end >= 0) return { ...JSON.parse(text.slice(0, end)), [list]: text.slice(end + 1) };
    const value = JSON.parse(text);
    // Each start writes it out once more, unchanged.
    if (Array.isArray(value)) texts.set(value, text);
    return value;
  },
});
