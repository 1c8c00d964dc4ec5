import { emoji } from '../kit.mjs';

/** A picture of w × h points. */
export const pic = (w, h, art, more) => ({ size: [w, h], art, ...more });
/** One emoji that fills a square picture. */
export const solo = (name, size, more) => pic(size, size, () => emoji(name, size / 2, size / 2, size, more));
