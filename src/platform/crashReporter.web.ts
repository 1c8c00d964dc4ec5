import type { CrashReporter } from './crashReporter';

/** Handled failures go to the browser's console, without what is known of the user. */
export const crashReporter: CrashReporter = {
  start: () => {},
  notify: error => console.error(error),
  leaveBreadcrumb: () => {},
  setUser: () => {},
};
