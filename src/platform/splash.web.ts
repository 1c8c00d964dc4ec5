import type { NativeSplash } from './splash';

/** The page itself shows the splash screen's colour until the app draws. */
export const splash: NativeSplash = { keep: () => {}, hide: async () => {} };
