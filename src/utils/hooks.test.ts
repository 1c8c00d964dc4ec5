import { act, renderHook } from '@testing-library/react-native';
import { Suspense, startTransition, use } from 'react';
import { useInterval, useNewest, useOnUnmount, usePrevious } from './hooks';

it('remembers the value of the draw before', () => {
  const { result, rerender } = renderHook(({ value }: { value: number }) => usePrevious(value), {
    initialProps: { value: 1 },
  });
  const seen = [result.current];
  for (const value of [2, 2, 3]) {
    rerender({ value });
    seen.push(result.current);
  }
  expect(seen).toEqual([1, 1, 2, 2]);
});

it('calls the newest callback without starting the interval again', () => {
  jest.useFakeTimers();
  const [old, fresh] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = renderHook(
    ({ callback, delay }: { callback: () => void; delay: number }) => useInterval(callback, delay),
    {
      initialProps: { callback: old, delay: 1000 },
    },
  );
  jest.advanceTimersByTime(600);
  rerender({ callback: fresh, delay: 1000 });
  jest.advanceTimersByTime(400);
  expect([old.mock.calls.length, fresh.mock.calls.length]).toEqual([0, 1]);

  rerender({ callback: fresh, delay: 0 });
  jest.advanceTimersByTime(5000);
  expect(fresh).toHaveBeenCalledTimes(1);

  rerender({ callback: fresh, delay: 1000 });
  unmount();
  jest.advanceTimersByTime(5000);
  expect(fresh).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('calls the function of the first draw on leaving', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = renderHook(
    ({ callback }: { callback: () => void }) => useOnUnmount(callback),
    {
      initialProps: { callback: first },
    },
  );
  rerender({ callback: second });
  expect(first).not.toHaveBeenCalled();
  unmount();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
});

it('notes the newest value once it is shown, and not of a drawing that is thrown away', async () => {
  const never = new Promise<void>(() => {});
  const { result, rerender } = renderHook(
    ({ value, isMissing }: { value: string; isMissing?: boolean }) => {
      const newest = useNewest(value);
      if (isMissing) use(never);
      return newest;
    },
    { initialProps: { value: 'shown' }, wrapper: Suspense },
  );
  await act(async () => startTransition(() => rerender({ value: 'thrown away', isMissing: true })));
  expect(result.current.current).toBe('shown');
  await act(async () => rerender({ value: 'next' }));
  expect(result.current.current).toBe('next');
});
