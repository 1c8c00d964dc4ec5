/*
 * Draws one white arrow and carries it from target to target. The outer view holds place and turn
 * in its transform, so new values glide there over the duration, while the inner view bounces in
 * once, on mounting. Keep it mounted between targets: a fresh mount would bounce in at the new
 * place and not travel.
 */
import { StyleSheet } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { Animated as Styled } from '@/ui/animation/css';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { Point } from '@/utils/geometry';
import { ARROW } from './spendTutorial';

const { normal, second } = AnimationDurations;

/** From the upper left corner of the page, turned by so many degrees. */
export type ArrowTransition = Point & { rotation: number; duration?: number };

/** Swings from one thing to the next. */
export const AnimatedArrow = ({
  transitionTo: { x, y, rotation, duration = normal } = { x: 0, y: 0, rotation: 0 },
}: {
  transitionTo?: ArrowTransition;
}) => (
  <Styled.View
    style={[
      styles.arrow,
      {
        transform: [{ translateX: x }, { translateY: y }, { rotate: `${rotation}deg` }],
        transitionProperty: 'transform',
        transitionDuration: duration,
        transitionTimingFunction: 'ease-in-out',
      },
    ]}
  >
    <Animated.View entering={BounceIn.duration(normal).delay(second)}>
      <SVGComponent
        name={SVGName.ARROW_SWIGGLE}
        {...ARROW}
        fillColor={rebrandColors.white}
        strokeColor={rebrandColors.white}
      />
    </Animated.View>
  </Styled.View>
);

/**
 * The zero edges make the translation count from the page's corner, and since it comes before the
 * turn, it runs along the page's axes.
 */
const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: 0, left: 0, ...ARROW, pointerEvents: 'none' },
});
