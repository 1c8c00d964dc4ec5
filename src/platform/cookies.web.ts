import type { Cookies } from './cookies';

/** Requests go out without the browser's cookies, and leave none: there is nothing to clear. */
export const cookies: Cookies = { clearAll: async () => {} };
