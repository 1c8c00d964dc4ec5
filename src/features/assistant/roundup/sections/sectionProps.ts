import type { BudgetRoundupSection } from '@/features/assistant/richChat/flow/flowTransforms';
import { useReducedMotion } from '@/ui/animation/css';
import { BACKGROUND_COVER_TRANSITION_TIME } from '../roundupConstants';
import { BackgroundTransitionTypes } from '../roundupEnums';

/** What each section of the story is given. */
export type SectionProps = BudgetRoundupSection & {
  /** Its turn has come. The next one is laid out ahead, and says nothing until then. */
  isActive: boolean;
  /** With what the user said to it. */
  onNextSection: (reply?: { text: string }) => void;
  /** What the user said to the one before. */
  lastMessage?: string;
};

/** Milliseconds for which a section waits, because something still sweeps over it. */
export function useInitialDelay({ presentation }: Pick<SectionProps, 'presentation'>) {
  const isStill = useReducedMotion();
  const isCovered = presentation?.transition === BackgroundTransitionTypes.COVER;
  return isCovered && !isStill ? BACKGROUND_COVER_TRANSITION_TIME : 0;
}
