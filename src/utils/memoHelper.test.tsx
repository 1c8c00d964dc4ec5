/*
 * Counts the draws of a memoized component, and scales lengths against a window whose width is
 * fixed at 375, so that the results don't depend on the test device.
 */
import { render } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { memoHelper } from './memoHelper';
import { scaledValue } from './scaledValue';

it('redraws a component only when its inputs differ in what they hold', () => {
  const draw = jest.fn((_: { goal: { tags: string[] } }) => null);
  const Goal = memoHelper(draw);
  const { rerender } = render(<Goal goal={{ tags: ['a'] }} />);
  rerender(<Goal goal={{ tags: ['a'] }} />);
  expect(draw).toHaveBeenCalledTimes(1);
  rerender(<Goal goal={{ tags: ['b'] }} />);
  expect(draw).toHaveBeenCalledTimes(2);
});

it('scales a length to the window, halves upwards', () => {
  const window = { ...Dimensions.get('window'), width: 375 };
  const getDimensions = jest.spyOn(Dimensions, 'get').mockImplementation(() => window);
  expect(scaledValue(40)).toBe(36);
  // -5 and 5 come to -2.5 and 2.5, and `Math.round` takes both upwards. A design width of 0 falls
  // back to 414.
  expect([scaledValue(-5, 750), scaledValue(5, 750), scaledValue(-5, 0)]).toEqual([-2, 3, -5]);
  getDimensions.mockRestore();
});
