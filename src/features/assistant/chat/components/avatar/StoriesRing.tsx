/*
 * Draws a turning ring picture around the children it is given. They sit in a round, clipped box
 * inset by the gap, and the ring is drawn above them in a layer that takes no touches, so presses
 * still reach what is inside. Without children only the ring is drawn.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { chatConfig } from '../../chatConfig';

const GAP = 4;
/**
 * The gap counts on both sides: an avatar of 40 points would give a ring of 48, with the content
 * starting 4 points in.
 */
const SIZE = chatConfig.avatarDiameter + 2 * GAP;

/** Turns around a picture behind which stories wait. */
export const StoriesRing = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.frame, style]}>
    {children && <View style={styles.content}>{children}</View>}
    <Animated.View pointerEvents="none" style={motion.ring}>
      <Image source={screenPictures.storiesRing} width={SIZE} height={SIZE} />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  content: {
    position: 'absolute',
    top: GAP,
    left: GAP,
    width: chatConfig.avatarDiameter,
    height: chatConfig.avatarDiameter,
    borderRadius: chatConfig.avatarDiameter / 2,
    overflow: 'hidden',
  },
});

// Style sheets take no animations in a browser.
const motion = {
  ring: {
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: AnimationDurations.delayed,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
} as const;
