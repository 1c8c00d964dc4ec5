/*
 * Shows a small circle with a throbbing emoji over passing colours, which fades in while the
 * assistant types and glides to its place below the messages. It stays mounted when typing ends
 * and is merely transparent, so both motions loop on. The emoji is exchanged after each spell of
 * typing, once the circle has had time to fade.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { Animated } from '@/ui/animation/css';
import { bounce } from '@/ui/animation/curves';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { pickOf } from '../chance';

const SIZE = 35;
const thoughts = ['🧠', '💭', '🎱'];

const { white, jollyOrange, blue, hotPink, litLavendar, green } = rebrandColors;
/**
 * Six squares make seven steps, from 0 to -210 points, at which the strip has left the circle. The
 * first square is white like the circle, so the loop starts over unnoticed. The colours are also
 * the squares' keys and must differ.
 */
const ground = [white, jollyOrange, blue, hotPink, litLavendar, green];

/** One square at a time, until the circle's own white shows. */
const passing: Motion = {
  keyframes: Object.fromEntries(
    Array.from({ length: ground.length + 1 }, (_, step) => [
      `${(100 * step) / ground.length}%`,
      { transform: [{ translateX: -step * SIZE }] },
    ]),
  ),
  duration: ground.length * AnimationDurations.normal,
  isLoop: true,
};

const popping: Motion = {
  keyframes: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 2 }] } },
  duration: AnimationDurations.normal,
  easing: bounce,
  isLoop: true,
};

type Props = {
  isTyping: boolean;
  /** Below what has been said, in points. */
  top: number;
  style?: StyleProp<ViewStyle>;
};

/** What goes through the assistant's head before the next bubble. */
export function ChatThinking({ isTyping, top, style }: Props) {
  const [thought, setThought] = useState(() => pickOf(thoughts));
  const change = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Returns no cleanup on purpose: typing may begin again before the timer is due, and a cleanup
  // would then cancel the change and show the same emoji again.
  useEffect(() => {
    // The next thought is another one, also when it follows at once.
    if (isTyping) return;
    clearTimeout(change.current);
    // Waits as long as the fade takes, or the emoji would be seen to change. The current one is
    // left out of the draw, so the list needs at least two.
    change.current = setTimeout(
      () => setThought(current => pickOf(thoughts.filter(each => each !== current))),
      AnimationDurations.short,
    );
  }, [isTyping]);
  // Runs on unmounting only, when no state may be set any more.
  useEffect(() => () => clearTimeout(change.current), []);

  return (
    <Animated.View
      aria-hidden
      style={[styles.circle, style, { opacity: isTyping ? 1 : 0, transform: [{ translateY: top }] }]}
    >
      <Clip motion={passing} style={styles.strip}>
        {ground.map(backgroundColor => (
          <View key={backgroundColor} style={[styles.square, { backgroundColor }]} />
        ))}
      </Clip>
      <Clip motion={popping}>
        <Text style={styles.thought}>{thought}</Text>
      </Clip>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    top: 0,
    zIndex: -1,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: white,
    pointerEvents: 'none',
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: AnimationDurations.short,
  } as object,
  strip: { position: 'absolute', left: 0, top: 0, flexDirection: 'row' },
  square: { width: SIZE, height: SIZE },
  thought: { fontSize: 12 },
});
