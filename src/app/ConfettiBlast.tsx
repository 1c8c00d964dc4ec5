import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { selectShouldFireConfetti } from '@/state/shared/selectors';

/** Confetti over every screen, once for each time a feature fires it. Touches pass through. */
export function ConfettiBlast() {
  const isFiring = useAppSelector(selectShouldFireConfetti);
  const dispatch = useAppDispatch();
  const [Confetti, setConfetti] = useState<ComponentType<{ onFinish: () => void }>>();

  useEffect(() => {
    if (!isFiring || Confetti) return;
    // Most sessions fire none: the player and its frames come with the first blast, or with a later one.
    import('@/ui/animation/BaseConfetti').then(
      ({ default: loaded }) => setConfetti(() => loaded),
      () => dispatch(setShouldFireConfetti(false)),
    );
  }, [isFiring, Confetti, dispatch]);

  if (!isFiring || !Confetti) return null;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Confetti onFinish={() => dispatch(setShouldFireConfetti(false))} />
    </View>
  );
}
