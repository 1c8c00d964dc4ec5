/*
 * Feeds the hook a system keyboard event and then the height of the app's own keyboard through a
 * store, reading the result after each step. The order matters: the second height has to replace
 * the first although no event has closed the system keyboard.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { device } from '@/platform/testing/device';
import { openVirtualKeyboard } from '@/state/shared/actions';
import { sharedReducer } from '@/state/shared/reducer';
import { useCoveredHeight } from './useCoveredHeight';

beforeEach(() => device.reset());

const metrics = {
  frame: { x: 0, y: 0, width: 320, height: 640 },
  insets: { top: 0, left: 0, right: 0, bottom: 48 },
};

it.each([
  ['ios', 'keyboardWillShow', 300],
  ['android', 'keyboardDidShow', 348],
] as const)('counts the bar under the keyboard of %s', (os, event, height) => {
  device.become({ os });
  const store = legacy_createStore(combineReducers({ shared: sharedReducer }) as never);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>{children}</Provider>
    </SafeAreaProvider>
  );
  const { result } = renderHook(useCoveredHeight, { wrapper });
  expect(result.current).toBe(0);
  act(() => void DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } }));
  expect(result.current).toBe(height);
  // On Android this gives 200 and not 248: the 48 points of the bar are added for the system
  // keyboard only, as in 300 + 48 = 348.
  act(() => void store.dispatch(openVirtualKeyboard({ height: 200 })));
  expect(result.current).toBe(200);
});
