/** The boxes that a social security number is typed in, by how many digits each holds. */
export const SSN_GROUPS = [3, 2, 4] as const;
export const SSN_TOTAL_LENGTH = 9;
export const IMPOSSIBLE_SSN = 'Please enter your SSN again';

/** Nobody has a number in which a group is all zeros. */
export const isSSN = (digits: string) => /^(?!000)\d{3}(?!00)\d{2}(?!0000)\d{4}$/.test(digits);

const readDigits = (text: string) => text.replace(/\D/g, '');

/**
 * What the boxes hold once the text of one of them has changed, and where the typist goes on. A pasted number fills the
 * boxes after this one, too, and so does a digit that was typed faster than the focus could move.
 */
export function typeIntoBoxes(boxes: readonly string[], index: number, text: string) {
  const before = boxes[index]!;
  let rest = readDigits(text);
  if (rest.length === SSN_GROUPS[index]! + 1) {
    const isMeantForNext = rest.startsWith(before) && boxes[index + 1] === '';
    // Nobody would see a digit that was typed into a full box push others about.
    if (!isMeantForNext) rest = rest.startsWith(before) ? before : rest.slice(0, -1);
  }
  const next = [...boxes];
  let goOnAt = index;
  for (let at = index; at === index || (rest && at < next.length); at++) {
    const length = SSN_GROUPS[at]!;
    next[at] = rest.slice(0, length);
    if (rest.length >= length) goOnAt = Math.min(at + 1, next.length - 1);
    rest = rest.slice(length);
  }
  return { boxes: next, goOnAt };
}

/** The same for a single field, which may want the last four digits only: those of a whole number, if one is pasted. */
export function readSSN(text: string, length: number) {
  const digits = readDigits(text);
  return digits.length === SSN_TOTAL_LENGTH ? digits.slice(-length) : digits.slice(0, length);
}
