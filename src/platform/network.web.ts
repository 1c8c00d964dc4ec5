/*
 * Tells from `navigator.onLine` whether the browser is connected, and listens for changes.
 */
import type { Network } from './network';

/** Chrome on phones tells the kind of connection, other browsers do not. */
type WithConnection = Navigator & { connection?: { type?: string } };

export const network: Network = {
  current: async () => ({
    type: navigator.onLine ? ((navigator as WithConnection).connection?.type ?? 'other') : 'none',
    isConnected: navigator.onLine,
  }),

  subscribe(onChange) {
    const report = () => onChange(navigator.onLine);
    // Reports the present state without waiting for a change, but only after `subscribe` has
    // returned. Stopping before then cancels it.
    const first = setTimeout(report);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    return () => {
      clearTimeout(first);
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
