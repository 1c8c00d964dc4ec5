import { pathLength } from './pathLength';

const quarter = Math.PI / 2;

it.each([
  ['M0 0H3V4', 7],
  ['m1,1 3,4 3-4z', 16],
  ['M0 0C0 0 10 0 10 0', 10],
  ['M0 0 Q5 0 10 0 T20 0', 20],
  // A quarter of a circle, by a curve and by arcs in every spelling and direction.
  ['M10 0C10 5.523 5.523 10 0 10', 10 * quarter],
  ['M10 0A10 10 0 0 1 0 10', 10 * quarter],
  ['M10 0a10 10 0 01-10 10', 10 * quarter],
  ['M10 0A10 10 0 1 1 0 10', 30 * quarter],
  ['M10 0A10 10 0 1 0 0 10', 30 * quarter],
  ['M10 0A10 10 0 0 0 0 10', 10 * quarter],
  // Radii that don't reach are stretched to half a circle.
  ['M0 0A1 1 0 0 1 20 0', 20 * quarter],
  ['M 0 0 A 0 0 0 0 0 0 0', 0],
  ['nonsense', 0],
])('measures %s', (path, length) => {
  expect(Math.abs(pathLength(path) - length)).toBeLessThan(0.001 * length + 1e-9);
});
