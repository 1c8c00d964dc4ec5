import { AnimationDirection } from '@/config/enumerations';

/** Along which axis a movement goes, and whether it goes towards the greater numbers. */
export const getDirectionDetails = (direction: AnimationDirection) => ({
  translate:
    direction === AnimationDirection.UP || direction === AnimationDirection.DOWN
      ? ('translateY' as const)
      : ('translateX' as const),
  isArrayPositionReversed: direction === AnimationDirection.DOWN || direction === AnimationDirection.RIGHT,
});

/** Turns the list itself round, if asked to. */
export const reverseArray = <T>(list: T[], isReversed: boolean): T[] => (isReversed ? list.reverse() : list);
