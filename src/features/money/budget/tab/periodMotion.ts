import { useMemo } from 'react';
import { type SharedValue, useDerivedValue, useSharedValue } from 'react-native-reanimated';

/**
 * The periods lie side by side, each as wide as the window. Charts, colours and pictures all follow this one movement,
 * on the interface thread.
 */
export type PeriodMotion = {
  /** Of the row of periods, in points: 0 shows the first one, minus the width the second. */
  offset: SharedValue<number>;
  /** What is left of a period that is out of view: half after a press on an arrow, nothing while a finger drags. */
  rest: SharedValue<number>;
};

export const HALF_GONE = 0.5;

export function usePeriodMotion(): PeriodMotion {
  const offset = useSharedValue(0);
  const rest = useSharedValue(HALF_GONE);
  return useMemo(() => ({ offset, rest }), [offset, rest]);
}

/** From 0 to 1, how far a period is the one that the user looks at. */
export const useVisibility = ({ offset, rest }: PeriodMotion, index: number, width: number) =>
  useDerivedValue(() => {
    const inView = Math.max(0, 1 - Math.abs(offset.value / width + index));
    return rest.value + (1 - rest.value) * inView;
  });

/** A year of weekly pay has 52 periods. Only those that the next move can reach are drawn. */
export const periodsNear = <T>(periods: readonly T[], centre: number) =>
  periods.map((period, index) => ({ period, index })).slice(Math.max(centre - 1, 0), Math.max(centre + 2, 1));
