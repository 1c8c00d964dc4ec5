/*
 * Shows a spinner 200 points above the bottom safe area. It stays mounted when loading ends and
 * only switches between two styles, so that the transition can play in both directions. Touches
 * pass through it to the conversation.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { DashboardSpinner } from '@/ui/spinners/DashboardSpinner';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';

/** Rises over the conversation while history is being fetched. */
export function ChatLoader({ isLoading }: { isLoading: boolean }) {
  const { bottom } = useSafeArea();
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.loader, { bottom: 200 + bottom }, isLoading ? styles.shown : styles.hidden]}
    >
      <DashboardSpinner isLoading displayBlock />
    </Animated.View>
  );
}

/**
 * The hidden style lies 30 points lower, which gives the rise as it fades in.
 */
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
