import { useMemo } from 'react';
import { useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import { platformUtils } from '@/state/deviceInformation';
import { AnimationDurations } from '@/ui/tokens/durations';
import { SubscriptionTitle } from '../planEnums';
import type { PaidPlan } from './fighterLook';

/** In degrees, one after the other. */
const turns = [6, -4, 2, -1, 0];

/** Rocks a card, so that the eye finds it. `swings` are the angles, in degrees. */
export function useSwing() {
  const builder = useSharedValue(0);
  const plus = useSharedValue(0);

  return useMemo(() => {
    const swings = { [SubscriptionTitle.BUILDER]: builder, [SubscriptionTitle.PLUS]: plus };
    const swing = (plan: PaidPlan, delay: number) => {
      if (!platformUtils.isIOS()) return;
      const duration = AnimationDurations.delayed / turns.length;
      swings[plan].value = withDelay(
        delay,
        withSequence(...turns.map(angle => withTiming(angle, { duration }))),
      );
    };
    return { swings, swing };
  }, [builder, plus]);
}
