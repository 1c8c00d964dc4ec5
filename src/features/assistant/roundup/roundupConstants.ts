import { AnimationDurations } from '@/ui/tokens/durations';

const { normal, long } = AnimationDurations;

/** What sweeps over a section comes, stays and goes; until then the section waits. In milliseconds. */
export const BACKGROUND_COVER_TRANSITION_TIME = normal + long + normal;
