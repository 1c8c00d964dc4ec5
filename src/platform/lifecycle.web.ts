import type { Lifecycle } from './lifecycle';

const state = () => (document.visibilityState === 'visible' ? 'active' : 'background');

export const lifecycle: Lifecycle = {
  currentState: state,

  subscribe(onChange) {
    const report = () => onChange(state());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },

  sinceStart: () => performance.now(),

  restart() {
    window.location.reload();
    // The page runs on for a moment: nothing may follow a restart.
    return new Promise(() => {});
  },

  // Closes only a page that a script has opened, like a phone that lets no app end itself.
  exit: () => window.close(),
};
