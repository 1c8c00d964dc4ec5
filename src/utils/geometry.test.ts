/*
 * Compares arcs with exact path texts, then tries the check that guards them and the fallback it
 * leads to.
 */
import { checkValidSVG, drawEllipseSVG, drawEllipseSVGAndCheck, getAngleOfLine } from './geometry';

const { PI } = Math;

// The two flags before the end point are the large arc, set above half a turn, and the direction,
// 0 for a negative sweep. 109.99999999999999 is the rounding error of the cosine, kept since paths
// are compared as text.
it.each([
  [PI / 2, 0, 'M 210 110 A 100 100 0 0 1 110 210'],
  [(3 * PI) / 2, 0, 'M 210 110 A 100 100 0 1 1 109.99999999999999 10'],
  [-PI / 2, 0, 'M 210 110 A 100 100 0 0 0 110 10'],
  [PI / 2, -PI / 2, 'M 110 10 A 100 100 -90 0 1 210 110'],
])('draws an arc of %s, turned by %s', (sweep, rotation, path) => {
  expect(drawEllipseSVG(110, 110, 100, 100, 0, sweep, rotation)).toBe(path);
  expect(drawEllipseSVGAndCheck(110, 110, 100, 100, 0, sweep, rotation)).toBe(path);
});

it.each(['M NaN 0', '1 M 0', 'M 0 0,', 'M 0 0 AA 1', 'M 1e-7 0', '-1'])('refuses the path "%s"', path => {
  expect(() => checkValidSVG(path)).toThrow(`Malformed SVG path: ${path}`);
});

it('draws nothing in place of a malformed arc', () => {
  expect(drawEllipseSVGAndCheck(Number.NaN, 110, 100, 100, 0, 1, 0)).toBe('M 0 0 A 0 0 0 0 0 0 0');
});

it('measures the angle of a line in degrees', () => {
  expect(getAngleOfLine({ x: 1, y: 1 }, { x: 1, y: 3 })).toBe(90);
  expect(getAngleOfLine({ x: 1, y: 1 }, { x: 0, y: 1 })).toBe(180);
});
