import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';

/**
 * What a motion leaves behind, once it is over. A browser would play it again each time its page comes back into view:
 * by then this stands in its place.
 */
export function usePlayed(motion: CSSAnimationKeyframes, time: number) {
  const [played, setPlayed] = useState<CSSAnimationKeyframes>();
  useEffect(() => {
    if (Platform.OS !== 'web' || !Number.isFinite(time)) return;
    const timer = setTimeout(() => setPlayed(motion), time);
    return () => clearTimeout(timer);
  }, [motion, time]);
  return played === motion ? (motion.to ?? motion['100%']) : undefined;
}
