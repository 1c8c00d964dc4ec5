/*
 * Registers the introduction's screen, whose module is imported only when asked for.
 */
import type { Feature } from '@/navigation/feature';

export const introduction: Feature = {
  screens: {
    IntroductionScreen: () => import('./IntroductionScreen'),
  },
};
