import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** At the bottom, where every game begins. */
const START = 1;

/** What a drawing needs to know of the moving value: it is drawn anew when that changes, not at every step. */
export function useReading<Reading>(value: SharedValue<number>, read: (value: number) => Reading) {
  const [reading, setReading] = useState(() => read(START));
  const report = (next: Reading) => setReading(() => next);
  useAnimatedReaction(
    () => read(value.value),
    (next, former) => {
      if (next !== former) scheduleOnRN(report, next);
    },
  );
  return reading;
}
