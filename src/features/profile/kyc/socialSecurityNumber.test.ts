/*
 * Checks, case by case, how typed and pasted text is spread over the three boxes, how a single
 * field reads it, and which numbers are possible.
 */
import { isSSN, readSSN, typeIntoBoxes } from './socialSecurityNumber';

// Each row gives the boxes before, the changed box, its new text, the boxes after and where the
// focus goes. '1234' over '123' passes the 4 on only while the next box is empty.
it.each<[string, string[], number, string, string[], number]>([
  ['a digit', ['12', '', ''], 0, '123', ['123', '', ''], 1],
  ['one typed before the focus has moved', ['123', '', ''], 0, '1234', ['123', '4', ''], 1],
  ['one too many, at the end of a full box', ['123', '45', ''], 0, '1239', ['123', '45', ''], 1],
  ['one too many, in the middle', ['123', '45', ''], 0, '1923', ['192', '45', ''], 1],
  ['one too many, at the very end', ['123', '45', '6789'], 2, '67891', ['123', '45', '6789'], 2],
  ['a pasted number', ['', '', ''], 0, '900-45-1001', ['900', '45', '1001'], 2],
  ['a pasted number over another', ['123', '45', '6789'], 0, '900451001', ['900', '45', '1001'], 2],
  ['a letter', ['1', '', ''], 0, '1a', ['1', '', ''], 0],
])('takes %s', (_, before, index, text, boxes, goOnAt) =>
  expect(typeIntoBoxes(before, index, text)).toEqual({ boxes, goOnAt }),
);

// Nine digits count as a whole number and give their last four; '12345' is no whole number and
// gives its first four.
it.each([
  ['900-45-1001', 4, '1001'],
  ['900-45-1001', 9, '900451001'],
  ['12345', 4, '1234'],
  ['12 a', 4, '12'],
])('takes %s for %d digits', (text, length, ssn) => expect(readSSN(text, length)).toBe(ssn));

it.each([
  ['900451001', true],
  ['000000000', false],
  ['000451001', false],
  ['900001001', false],
  ['900450000', false],
  ['90045100', false],
])('knows whether %s can be a number: %s', (digits, isPossible) => expect(isSSN(digits)).toBe(isPossible));
