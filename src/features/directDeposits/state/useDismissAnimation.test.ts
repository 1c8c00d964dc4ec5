/*
 * Steps through a dismissal on fake timers and reads both values on the way.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useDismissAnimation } from './useDismissAnimation';

it('fades, folds a little later, and then says that it is done', () => {
  jest.useFakeTimers();
  const onDone = jest.fn();
  const { result } = renderHook(() => useDismissAnimation(70, onDone));
  const { onDismiss, animatedHeight, animatedOpacity } = result.current;
  const read = () => [animatedOpacity, animatedHeight].map(value => JSON.parse(JSON.stringify(value)));

  act(() => onDismiss());
  // 90 ms in: the opacity is on its way down, the height has not begun.
  act(() => jest.advanceTimersByTime(90));
  expect(read()).toEqual([expect.any(Number), 70]);
  expect(read()[0]).toBeLessThan(1);
  // 270 ms in: faded, but the fold still runs and holds `onDone` back.
  act(() => jest.advanceTimersByTime(180));
  expect(read()[0]).toBe(0);
  expect(onDone).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(80));
  expect(read()).toEqual([0, 0]);
  expect(onDone).toHaveBeenCalledTimes(1);
});
