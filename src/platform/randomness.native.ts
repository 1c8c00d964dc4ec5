import { randomUUID } from 'expo-crypto';
import type { Randomness } from './randomness';

export const randomness: Randomness = { uuid: () => randomUUID(), number: Math.random };
