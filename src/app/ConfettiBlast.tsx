import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { selectShouldFireConfetti } from '@/state/shared/selectors';

// Most sessions fire none: the player and its frames load with the first blast.
const BaseConfetti = lazy(() => import('@/ui/animation/BaseConfetti'));

/** Confetti over every screen, once for each time a feature fires it. Touches pass through. */
export function ConfettiBlast() {
  const isFiring = useAppSelector(selectShouldFireConfetti);
  const dispatch = useAppDispatch();
  if (!isFiring) return null;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Suspense fallback={null}>
        <BaseConfetti onFinish={() => dispatch(setShouldFireConfetti(false))} />
      </Suspense>
    </View>
  );
}
