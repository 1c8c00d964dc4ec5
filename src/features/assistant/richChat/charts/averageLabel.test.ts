/*
 * Checks which side of its line an average's label takes; with equally many numbers hidden, it
 * stays below.
 */
import { placeAverage } from './averageLabel';

it.each([
  ['below its line', 100, [140, 150, 155], false],
  ['above, where low bars have their numbers below', 62, [108, 155, 4, 28, 4], true],
  ['below, where as many numbers stand above', 60, [10, 60], false],
])('puts the label of an average %s', (_, average, bars, isAbove) => {
  expect(placeAverage(average, bars).isAbove).toBe(isAbove);
});
