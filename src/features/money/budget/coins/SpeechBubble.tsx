/*
 * Shows a small bubble of text some time after its screen gains focus, and can hide it again. One
 * effect owns both timers and starts afresh whenever the focus or fadeOut changes, while the
 * opacity transition in the styles does the fading.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

/**
 * Used twice: as the wait before the bubble appears, and as the time it stays.
 */
const PAUSE = 3000;
const { normal } = AnimationDurations;

type Props = {
  text: string;
  /** It goes again by itself. */
  fadeOut?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A remark that appears once the user has had a look at the page. */
export function SpeechBubble({ text, fadeOut = false, style }: Props) {
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    // Coming back to the screen begins again from hidden, so the bubble is shown once per visit.
    setIsShown(false);
    if (!isFocused) return;
    const start = setTimeout(() => setIsShown(true), PAUSE);
    // The bubble starts to appear at 3000 and needs normal to fade in, so counting normal in
    // leaves it fully visible for another 3000.
    const end = fadeOut ? setTimeout(() => setIsShown(false), PAUSE + normal + PAUSE) : undefined;
    return () => {
      clearTimeout(start);
      // Without fadeOut there is no second timer; clearTimeout ignores undefined.
      clearTimeout(end);
    };
  }, [isFocused, fadeOut]);
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.bubble, { opacity: isShown ? 1 : 0 }, style]}>
      <Text size={TextSize.FOOTNOTE}>{text}</Text>
      <View style={styles.pointer} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    height: 24,
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.white,
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: normal,
  } as object,
  pointer: {
    position: 'absolute',
    bottom: -5,
    zIndex: -1,
    width: 10,
    height: 10,
    backgroundColor: rebrandColors.white,
    transform: [{ rotate: '45deg' }],
  },
});
