import { useEffect, useEffectEvent, useState } from 'react';
import { AnimationDurations } from '@/ui/tokens/durations';

/** For a press that eyes on the page turn to: gives them the time to. Further presses change nothing. */
export function useOnceAfterLook(action: () => void) {
  const act = useEffectEvent(action);
  const [isPressed, setIsPressed] = useState(false);
  useEffect(() => {
    if (!isPressed) return;
    const timer = setTimeout(() => act(), AnimationDurations.normal);
    return () => clearTimeout(timer);
  }, [isPressed]);
  return () => setIsPressed(true);
}
