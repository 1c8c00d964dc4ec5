/*
 * Registers the configuration call; its result lives in the shared state.
 */
import type { Feature } from '@/navigation/feature';
import { environmentApi } from './environmentApi';

export const environment: Feature = { api: { environment: environmentApi } };
