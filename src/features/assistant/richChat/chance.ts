/*
 * Picks a random item: of four, a 0.6 gives index 2. The list must not be empty.
 */
import { randomness } from '@/platform/randomness';

export const pickOf = <Item>(items: readonly Item[]) =>
  items[Math.floor(randomness.number() * items.length)]!;
