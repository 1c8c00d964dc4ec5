import { useEffect, useState } from 'react';
import { AnimationDurations } from '@/ui/tokens/durations';

/** Whether a layer is there: once its section is over, until the next layer has covered it. */
export function useBaseAnimation(animateIn: boolean) {
  const [isThere, setIsThere] = useState(animateIn);
  useEffect(() => {
    if (animateIn) {
      setIsThere(true);
      return;
    }
    const end = setTimeout(() => setIsThere(false), AnimationDurations.normal);
    return () => clearTimeout(end);
  }, [animateIn]);
  return animateIn || isThere;
}
