/*
 * Checks how a step's completeness follows from its parts and how it opens the steps after it.
 */
import { type ChecklistItem, isItemActive, isItemComplete } from './checklist';

/** "+" is complete, "-" is not; what follows are the parts. */
const item = (marks: string): ChecklistItem => {
  // The first mark is the step's own status: "-++" is an incomplete step with two complete parts,
  // which outweigh it.
  const [status, ...parts] = [...marks].map(mark => (mark === '+' ? 'complete' : 'incomplete'));
  return { key: marks, title: marks, status: status!, subItems: parts.map(part => ({ status: part })) };
};

it.each([
  ['+', true],
  ['-', false],
  ['-++', true],
  ['++-', false],
])('a step marked %s is complete: %s', (marks, expected) =>
  expect(isItemComplete(item(marks))).toBe(expected),
);

it('opens a step when all steps before it are complete', () => {
  // The third step has an incomplete part, so it is open itself but closes both steps after it,
  // the complete one too.
  const items = ['+', '-+', '+-', '+', '-'].map(item);
  expect(items.map((_, index) => isItemActive(items, index))).toEqual([true, true, true, false, false]);
});
