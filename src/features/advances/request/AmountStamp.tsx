/*
 * Puts an AmountCard in the middle of a round of turning stamp artwork. The rotation is a
 * CSS-style animation on the stamp's own layer, and the card is a sibling of that layer, so it
 * stays still while the stamp turns behind it. Props that are not the stamp's own go on to the
 * card.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { AmountCard, type AmountCardProps } from './AmountCard';

/**
 * 0 and 360 degrees look the same, so the loop has no visible seam, and linear timing keeps the
 * speed even across it.
 */
const turning: CSSStyle<ViewStyle> = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: AnimationDurations.stampRotate,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

/**
 * An unlocked card without an amount, or with 0, is left out altogether and the bare stamp
 * remains, even if isLoading is set. A rotation given by the caller replaces the default 11
 * degrees, because the card's props are spread after it.
 */
type Props = AmountCardProps & {
  size?: number;
  stampColor: string;
  /** The stamp rests. */
  isStill?: boolean;
};

/** An amount on a stamp that turns without end. */
export function AmountStamp({ size = 160, stampColor, isStill, ...card }: Props) {
  // The hook stands first so that it runs on each render; behind isStill it would be skipped
  // whenever the stamp rests.
  const isResting = useReducedMotion() || isStill;
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <Animated.View style={[StyleSheet.absoluteFill, !isResting && turning]}>
        <SVGComponent
          name={SVGName.BADGE_STAMP}
          width={size}
          height={size}
          fillColor={stampColor}
          strokeColor={rebrandColors.blueTint3}
        />
      </Animated.View>
      {(Boolean(card.amount) || card.locked) && <AmountCard rotation={11} {...card} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
