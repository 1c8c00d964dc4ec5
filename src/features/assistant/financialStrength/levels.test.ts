/*
 * Checks how places on the track become levels and scores, above all on the boundaries.
 */
import { getActiveItem, getActiveValueOrNull, getScore } from './levels';

it.each([
  ['above the top', -0.2, 0],
  ['at the top', 0, 0],
  ['on a boundary, which belongs to the stronger level', 0.2, 0],
  ['just below it', 0.201, 1],
  ['on a boundary, reckoned in points', ((100 - 80) / 100) * (898 - 120) * (1 / (898 - 120)) + 4e-17, 0],
  ['in the middle', 0.6, 2],
  ['at the bottom', 1, 4],
  ['below the bottom', 1.3, 4],
])('finds the level %s', (_, value, level) => {
  expect(getActiveItem(value, 5)).toBe(level);
  expect(getActiveValueOrNull(value)).toBe(value < 1 ? level : null);
});

// Without rounding, 0.8 would give 19.999999999999996 and so a score of 19.
it.each([
  [0, 100],
  [0.995, 0],
  [0.42, 58],
  [0.8, 20],
  [1, 0],
])('turns the place %p into a score of %p', (value, score) => expect(getScore(value)).toBe(score));
