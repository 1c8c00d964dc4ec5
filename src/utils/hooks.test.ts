/*
 * Draws a hook in a small component, draws it again with other inputs, and checks what it returned
 * or which mocks it called. The interval test runs on fake timers and puts the real ones back at
 * its end. The last group wraps hooks in `StrictMode`, which puts effects up, takes them down and
 * puts them up again. Where a hook waits for a microtask, an empty awaited `act` lets that run
 * before anything is counted.
 */
import { act, renderHook } from '@testing-library/react-native';
import { StrictMode, Suspense, startTransition, use } from 'react';
import { useInterval, useNewest, useOnChange, useOnOpen, useOnUnmount, usePrevious } from './hooks';

it('remembers the value of the draw before', () => {
  const { result, rerender } = renderHook(({ value }: { value: number }) => usePrevious(value), {
    initialProps: { value: 1 },
  });
  const seen = [result.current];
  for (const value of [2, 2, 3]) {
    rerender({ value });
    seen.push(result.current);
  }
  // The ref is read while drawing and written by an effect afterwards: the first 2 still returns
  // 1, the second returns 2, and so does 3.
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
  // 600 and 400 complete the first interval of 1000. Had the new callback restarted it, nothing
  // would be due before 1600.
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

it('calls the function of the first draw on leaving', async () => {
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
  await act(async () => {});
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
});

it('notes the newest value once it is shown, and not of a drawing that is thrown away', async () => {
  // It never settles, so the drawing stays suspended. In a transition React keeps what is shown,
  // and the insertion effect for "thrown away" does not run.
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

describe('while React takes effects down and up again, as its StrictMode does', () => {
  const draw = (hook: (value: number) => void) =>
    renderHook(({ value }: { value: number }) => hook(value), {
      initialProps: { value: 1 },
      wrapper: StrictMode,
    });

  it('opens once, and does again only what was taken down', () => {
    const [log, listen, stop] = [jest.fn(), jest.fn(), jest.fn()];
    const { unmount } = draw(() => {
      useOnOpen(() => log());
      useOnOpen(() => {
        listen();
        return stop;
      });
    });
    expect(log).toHaveBeenCalledTimes(1);
    // What gave back a cleanup is done again: two calls of `listen` less one of `stop` leave one
    // listener.
    expect(listen.mock.calls.length - stop.mock.calls.length).toBe(1);
    unmount();
    expect(stop).toHaveBeenCalledTimes(listen.mock.calls.length);
  });

  it('acts once for each value', () => {
    const act = jest.fn();
    const { rerender } = draw(value => useOnChange(() => act(value), [value]));
    for (const value of [1, 2, 2, 1]) rerender({ value });
    // Redraws that repeat 1 or 2 do nothing. Going back to 1 acts, as only the values just before
    // are compared.
    expect(act.mock.calls).toEqual([[1], [2], [1]]);
  });

  it('leaves only when the component goes', async () => {
    const leave = jest.fn();
    const { unmount } = draw(() => useOnUnmount(leave));
    // Lets the microtask of the first cleanup run; by then the effect is up again, which holds the
    // callback back.
    await act(async () => {});
    expect(leave).not.toHaveBeenCalled();
    unmount();
    await act(async () => {});
    expect(leave).toHaveBeenCalledTimes(1);
  });
});
