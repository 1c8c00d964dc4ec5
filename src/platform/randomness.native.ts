/*
 * Takes UUIDs and bytes from expo-crypto; `number` is plain `Math.random`, unfit for secrets.
 */
import { getRandomBytes, randomUUID } from 'expo-crypto';
import type { Randomness } from './randomness';

export const randomness: Randomness = {
  uuid: () => randomUUID(),
  bytes: getRandomBytes,
  number: Math.random,
};
