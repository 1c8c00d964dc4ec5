/** "address_line_1" and "address-line-1" become "addressLine1". */
export function toCamelCase(text: string): string {
  return text.replace(/[-_]([a-z1-9])/g, (_, character: string) => character.toUpperCase());
}

const toDigits = (text: string) => text.replace(/\D/g, '');

/** Phones put the country's code before a number that they fill in. No area code begins with a 1. */
export const unmaskUSPhoneNumber = (text: string) => toDigits(text).replace(/^1(?=\d{10}$)/, '');

/**
 * "(123) 456-7890", as far as the number has been typed. One with more digits is no number of the US, and stays as it
 * is: cut to that form, it would be somebody else's.
 */
export function maskUSPhoneNumber<T>(text: T): T | string {
  if (typeof text !== 'string') return text;
  const digits = unmaskUSPhoneNumber(text);
  if (digits.length > 10) return text;
  const [area, exchange, line] = digitGroups(digits, 3, 3, 4);
  return [area && `(${area}`, area.length === 3 && ') ', exchange, exchange.length === 3 && '-', line]
    .filter(Boolean)
    .join('');
}

/**
 * What a field that shows `digits` masked holds after a change. The mask puts a deleted "-" back at once, so whoever
 * deletes one means the digit before it.
 */
export function typedUSPhoneNumber(text: string, digits = ''): string {
  const typed = unmaskUSPhoneNumber(text);
  const before = maskUSPhoneNumber(digits);
  if (typed !== unmaskUSPhoneNumber(digits) || text.length !== before.length - 1) return typed;
  const cut = [...before].findIndex((character, index) => character !== text[index]);
  const kept = toDigits(before.slice(0, cut));
  return kept.slice(0, -1) + typed.slice(kept.length);
}

/** "123-45-6789", as far as the number has been typed. */
export function maskSSNNumber<T>(text: T): T | string {
  if (typeof text !== 'string') return text;
  const [area, group, serial] = digitGroups(text, 3, 2, 4);
  return [area, area.length === 3 && '-', group, group.length === 2 && '-', serial].filter(Boolean).join('');
}

function digitGroups(text: string, first: number, second: number, third: number): [string, string, string] {
  const digits = toDigits(text);
  return [
    digits.slice(0, first),
    digits.slice(first, first + second),
    digits.slice(first + second, first + second + third),
  ];
}

/** "dateOfBirth" becomes "Date Of Birth", "credit_union" becomes "Credit Union". */
export const toStartCase = (name: string) =>
  (name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? [])
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export function capitalizeFirstLetterOfWord(text: string): string {
  return text.replace(/^[a-z]/, letter => letter.toUpperCase());
}

export function toBoldMarkdown(text: string): string {
  return `**${text}**`;
}

/** Web pages of ours put the app's name before their title. */
export function stripFenuTitle(title: string): string {
  return title.replace(/^Fenu - /, '');
}

export function truncateAndAppend(text: string, maximumLength: number, suffix = '...'): string {
  if (text.length <= maximumLength) return text;
  return text.slice(0, Math.max(0, maximumLength - suffix.length)) + suffix;
}

export function pluralise(count: number, word: string, suffix = 's'): string {
  return count === 1 ? word : word + suffix;
}

export function joinDefinedStringsOrUndefined(
  texts: (string | null | undefined)[],
  separator = ', ',
): string | undefined {
  return texts.filter(Boolean).join(separator) || undefined;
}

export function imageResponsePathToFileURI(path: string): string {
  return `file://${path}`;
}

/** "Link 2 banks!" becomes "Link__banks": only letters and spaces are kept, for names that others sort by. */
export function replaceSpacesAndSpecialChars(text: string): string {
  return text.replace(/[^A-Za-z ]/g, '').replaceAll(' ', '_');
}
