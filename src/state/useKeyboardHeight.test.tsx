/*
 * Drives the hook with hand-fired keyboard events and with store actions, and checks that the
 * height follows both. The fake `addListener` keeps the listeners by event name, so the test can
 * call them and later see that they are gone.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { device } from '@/platform/testing/device';
import { closeVirtualKeyboard, openVirtualKeyboard } from './shared/actions';
import { sharedReducer } from './shared/reducer';
import { useKeyboardHeight } from './useKeyboardHeight';

beforeEach(() => device.reset());

it.each([
  ['ios', 'keyboardWill'],
  ['android', 'keyboardDid'],
] as const)("follows the system's keyboard on %s, and the app's own", (os, event) => {
  // Must come before rendering: the hook picks its event names once, when it mounts.
  device.become({ os });
  const listeners = new Map<string, (event: any) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener as (event: any) => void);
    return { remove: () => listeners.delete(name) } as never;
  });
  const store = legacy_createStore(combineReducers({ shared: sharedReducer }) as never);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(useKeyboardHeight, { wrapper });
  expect(result.current).toBe(0);

  // Had the hook subscribed to the other platform's events, there would be no listener under this
  // name and the call would throw.
  act(() => listeners.get(`${event}Show`)!({ endCoordinates: { height: 300 } }));
  expect(result.current).toBe(300);
  act(() => listeners.get(`${event}Hide`)!({}));
  expect(result.current).toBe(0);

  act(() => void store.dispatch(openVirtualKeyboard({ height: 200 })));
  expect(result.current).toBe(200);
  act(() => void store.dispatch(closeVirtualKeyboard()));
  expect(result.current).toBe(0);

  unmount();
  // Each `remove` deletes its own entry, so a listener left behind would still be counted.
  expect(listeners.size).toBe(0);
});
