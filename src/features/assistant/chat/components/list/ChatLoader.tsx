/*
 * Fades a spinner in and out near the bottom of the conversation, following one loading flag. The
 * flag sets the style at once, while a state of its own keeps the spinner turning until the way
 * out is over.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { DashboardSpinner } from '@/ui/spinners/DashboardSpinner';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';

/** Rises over the conversation while history is being fetched. */
export function ChatLoader({ isLoading }: { isLoading: boolean }) {
  const { bottom } = useSafeArea();
  const [isSpinning, setIsSpinning] = useState(isLoading);
  // Set while rendering, not in an effect, so React starts over before anything is drawn and the
  // spinner already turns when the fade begins.
  if (isLoading && !isSpinning) setIsSpinning(true);
  // Out of sight it would go on taking the screen's time.
  useEffect(() => {
    if (isLoading) return;
    // As long as the transition in the styles; a shorter wait would stop the spinner while it can
    // still be seen.
    const end = setTimeout(() => setIsSpinning(false), AnimationDurations.short);
    // Loading that starts again during the fade must not be stopped by the old timer.
    return () => clearTimeout(end);
  }, [isLoading]);
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.loader, { bottom: 200 + bottom }, isLoading ? styles.shown : styles.hidden]}
    >
      <DashboardSpinner isLoading={isSpinning} displayBlock />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  loader: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: AnimationDurations.short,
  } as object,
  shown: { opacity: 1, transform: [{ translateY: 0 }] },
  hidden: { opacity: 0, transform: [{ translateY: 30 }] },
});
