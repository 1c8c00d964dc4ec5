/*
 * Gives the tutorial screens their common ground: a red gradient, their own content, the arrow and
 * a cross. These are drawn in that order, so the arrow passes over the content, and the cross lies
 * over everything and can't be covered. The page fades in as a whole and holds no state; the
 * screen decides on arrow, gradient and what closing does.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Moving } from '@/ui/animation/Moving';
import { Touchable } from '@/ui/buttons/Touchable';
import { Gradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { AnimatedArrow, type ArrowTransition } from './AnimatedArrow';

type Props = PropsWithChildren<{
  /**
   * Left out, the arrow stands unturned in the upper left corner until it gets a target.
   */
  arrow?: ArrowTransition;
  /** The red grows denser towards the top, and not towards the bottom. */
  isReversed?: boolean;
  /**
   * Called by the cross; the page doesn't navigate by itself.
   */
  onClose: () => void;
}>;

/** Lies over a page that still shows through, with an arrow and a way out. */
export function TutorialPage({ arrow, isReversed = false, onClose, children }: Props) {
  // Keeps the cross below the status bar or notch.
  const { top } = useSafeArea();
  return (
    <Moving motion="fadeIn" style={StyleSheet.absoluteFill}>
      <AnimatedGradientTransition isReversed={isReversed} />
      {children}
      <AnimatedArrow transitionTo={arrow} />
      <Touchable
        accessibilityRole="button"
        accessibilityLabel="Close"
        reach={5}
        onPress={onClose}
        style={[styles.close, { top }]}
      >
        <SVGComponent name={SVGName.CROSS} width={32} height={32} />
      </Touchable>
    </Moving>
  );
}

/** One gradient fades into the other. */
const AnimatedGradientTransition = ({ isReversed }: { isReversed: boolean }) => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    {[GRADIENT.TUTORIAL_RED, GRADIENT.TUTORIAL_RED_REVERSED].map((gradient, index) => (
      <Animated.View
        key={gradient}
        style={[StyleSheet.absoluteFill, fading, { opacity: isReversed === Boolean(index) ? 1 : 0 }]}
      >
        <Gradient gradient={gradient} style={StyleSheet.absoluteFill} />
      </Animated.View>
    ))}
  </View>
);

/**
 * Both gradients stay mounted and trade opacity: the first is at 1 while isReversed is false, the
 * second while it is true. With the same time and a linear pace, their opacities add up to 1
 * throughout, such as 0.5 and 0.5 halfway.
 */
const fading = {
  transitionProperty: 'opacity' as const,
  transitionDuration: AnimationDurations.second,
  transitionTimingFunction: 'linear' as const,
};

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    right: Spacing.S,
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: rebrandColors.white,
  },
});
