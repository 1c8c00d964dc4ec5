import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';
import type { Lifecycle } from './lifecycle';

type StartTiming = { rnStartupTiming?: { startTime?: number } };

export const lifecycle: Lifecycle = {
  currentState: () => AppState.currentState,

  subscribe(onChange) {
    const subscription = AppState.addEventListener('change', onChange);
    return () => subscription.remove();
  },

  // The phone's clock runs since it was switched on.
  sinceStart: () => performance.now() - ((performance as StartTiming).rnStartupTiming?.startTime ?? 0),

  async restart() {
    const updates: typeof import('expo-updates') = require('expo-updates');
    // Only this kind of restart goes on with an update that has been downloaded.
    if (updates.isEnabled) await updates.reloadAsync();
    else await reloadAppAsync();
  },

  exit: () => BackHandler.exitApp(),
};
