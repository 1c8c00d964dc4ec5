import type { Screenshots } from './screenshots';

/** A browser tells no page that a picture of it was taken. */
export const screenshots: Screenshots = { subscribe: () => () => {} };
