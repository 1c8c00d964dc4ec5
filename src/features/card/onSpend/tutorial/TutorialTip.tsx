import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { SlideInLeft, SlideInRight, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import type { TutorialElement } from '@/features/shell/tutorial/tutorialSlice';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { scaleOnCard } from '../card/useCardScale';
import { placeTip, type TutorialStageMap } from './spendTutorial';

const { second, long, standard } = AnimationDurations;

type Props = {
  element: TutorialElement;
  map: TutorialStageMap;
  rightAlign?: boolean;
  marginLeft?: number;
  marginTop?: number;
  children: string;
};

/** Says what it is that the arrow points at. */
export function TutorialTip({ element, map, rightAlign, marginLeft = 0, marginTop, children }: Props) {
  const window = useWindowDimensions();
  const [SlideIn, SlideOut] = rightAlign ? [SlideInRight, SlideOutLeft] : [SlideInLeft, SlideOutRight];
  return (
    <Animated.View
      entering={SlideIn.duration(long).delay(second)}
      exiting={SlideOut.duration(standard).delay(second)}
      style={[
        styles.tip,
        { top: placeTip(element, map.arrowPosition, children, window, marginTop) },
        !rightAlign && { left: Spacing.S + marginLeft * scaleOnCard(window.width) },
      ]}
    >
      <Text
        size={21}
        lineHeight={24}
        weight={TextWeight.BOLD}
        color={rebrandColors.white}
        style={rightAlign && styles.rightText}
      >
        {children}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tip: { position: 'absolute', left: Spacing.S, right: Spacing.S, pointerEvents: 'none' },
  rightText: { textAlign: 'right' },
});
