/*
 * Shows a panel with optional components and a column of buttons, kept out of sight until isDone
 * turns true. One shared value then runs from 0 to 1 after a pause and drives both the fade and
 * the slide, while a timer of the same total length calls onInteractive. Until isDone, the panel
 * is also hidden from screen readers and takes no touches.
 */
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useStackNavigation } from '@/navigation/navigationHooks';
import type { ButtonProps } from '@/ui/buttons/BaseButton';
import { Button } from '@/ui/buttons/Button';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';

export type PanelProps = {
  /** One that does nothing of its own closes the page. */
  buttons: (Omit<ButtonProps, 'onPress'> & Partial<Pick<ButtonProps, 'onPress'>>)[];
  /** Drawn before the buttons. */
  buttonComponents?: ComponentType[];
  /**
   * Has no default: without it the panel gets no ground of its own.
   */
  backgroundColor?: string;
  /** All has been said. */
  isDone: boolean;
  /** The buttons can be pressed. */
  onInteractive: () => void;
};

/** They come up once all has been said. */
export function ButtonPanel({
  buttons,
  buttonComponents = [],
  backgroundColor,
  isDone,
  onInteractive,
}: PanelProps) {
  const { bottom } = useSafeArea();
  const navigation = useStackNavigation();
  // Reads the newest onInteractive, so a parent that passes a new function at each render doesn't
  // restart the effect below and its timer.
  const tell = useEffectEvent(onInteractive);
  const arrival = useSharedValue(0);
  useEffect(() => {
    if (!isDone) return;
    arrival.value = withDelay(700, withTiming(1, { duration: AnimationDurations.normal }));
    const timer = setTimeout(() => tell(), 700 + AnimationDurations.normal);
    // Without this, onInteractive could still be called after the panel has gone.
    return () => clearTimeout(timer);
  }, [isDone, arrival]);
  // Begins transparent and 200 points too low; at an arrival of 0.25 it is still 150 points low,
  // with a quarter of its opacity.
  const panelStyle = useAnimatedStyle(() => ({
    opacity: arrival.value,
    transform: [{ translateY: 200 * (1 - arrival.value) }],
  }));

  // Every second button is white with blue text. A button's own style comes last, so it wins over
  // these. The labels serve as keys and must differ within one panel.
  return (
    <Animated.View
      aria-hidden={!isDone}
      style={[
        styles.panel,
        { paddingBottom: bottom, backgroundColor },
        !isDone && styles.untouchable,
        panelStyle,
      ]}
    >
      {buttonComponents.map((ButtonComponent, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they have nothing else of their own
        <ButtonComponent key={index} />
      ))}
      {buttons.map(({ onPress = () => navigation.pop(), ...button }, index) => (
        <Button
          key={button.label}
          {...button}
          onPress={onPress}
          style={[index > 0 && styles.next, index % 2 === 1 && styles.white, button.style]}
          textStyle={[index % 2 === 1 && styles.blueText, button.textStyle]}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { width: '100%', padding: Spacing.XS, ...sharedStyles.shadow.cardShadow },
  untouchable: { pointerEvents: 'none' },
  next: { marginTop: Spacing.XXS },
  white: { backgroundColor: rebrandColors.white },
  blueText: { color: rebrandColors.blue },
});
