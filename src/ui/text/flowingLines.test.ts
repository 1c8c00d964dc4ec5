/*
 * Checks when breaks within a sentence give way to flowing text, and which blanks beside a break
 * are dropped.
 */
import { Dimensions } from 'react-native';
import { withFlowingLines, withStraightEdge } from './flowingLines';

afterEach(() => jest.restoreAllMocks());

// The width divided by the font scale decides, against 360: 414 / 1 keeps the break, 414 / 1.3 is
// about 318 and loses it, and so does 320.
it.each([
  ['a usual phone', 414, 1, 'used for funds\nand repayment'],
  ['larger text', 414, 1.3, 'used for funds and repayment'],
  ['a narrow phone', 320, 1, 'used for funds and repayment'],
])('breaks a sentence where it was set to on %s', (_, width, fontScale, expected) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 2, fontScale });
  expect(withFlowingLines('used for funds\nand repayment')).toBe(expected);
  // Lines of their own stay.
  const address = '18 Juniper Street\nApt 4\n97205 Portland.\n\nand so on';
  expect(withFlowingLines(address)).toBe(address);
});

it('begins and ends lines at their words, and keeps what is indented', () => {
  expect(withStraightEdge('should have arrived\n by May 4 \n or so\n  - or later')).toBe(
    'should have arrived\nby May 4\nor so\n  - or later',
  );
});
