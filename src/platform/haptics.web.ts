/*
 * Does nothing for either call: browsers get no haptic feedback here.
 */
import type { Haptics } from './haptics';

export const haptics: Haptics = { generate: () => {}, prepare: () => {} };
