/*
 * Checks the drop zone's edges and the name lengths at which the lines shrink.
 */
import { isInDropZone, successLineHeight } from './earlyPayLayout';

// 142 + 158 is exactly 300, which only touches the box.
it.each([
  [142, false],
  [143, true],
  [599, true],
  [600, false],
])('takes a card that was moved by %d for dropped: %s', (moved, expected) => {
  expect(isInDropZone(moved, { y: 300, height: 300 }, 158)).toBe(expected);
});

it.each([
  [undefined, 64],
  ['x'.repeat(15), 64],
  ['x'.repeat(16), 44],
  ['x'.repeat(26), 24],
])('gives the name “%s” lines of %d', (name, expected) => {
  expect(successLineHeight(name)).toBe(expected);
});
