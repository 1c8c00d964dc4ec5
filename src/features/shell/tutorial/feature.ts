/*
 * Plugs the tutorial's reducer and initial state into the app.
 */
import type { Feature } from '@/navigation/feature';
import { tutorialSlice } from './tutorialSlice';

export const tutorial: Feature = { slices: { tutorial: tutorialSlice } };
