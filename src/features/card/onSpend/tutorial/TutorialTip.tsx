import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { SlideInLeft, SlideInRight, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import type { TutorialElement } from '@/features/shell/tutorial/tutorialSlice';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { scaleOnCard } from '../card/useCardScale';
import { placeTip, TIP_PADDING, type TutorialStageMap } from './spendTutorial';
import { useExit } from './useExit';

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
      exiting={useExit(SlideOut.duration(standard).delay(second))}
      style={[
        styles.tip,
        { top: placeTip(element, map.arrowPosition, children, window, marginTop) },
        !rightAlign && { left: Spacing.S + marginLeft * scaleOnCard(window.width) },
      ]}
    >
      <View style={[styles.plate, rightAlign && styles.rightPlate]}>
        <Text
          // On the narrowest phones it would need a line that has no room.
          size={window.width < 360 ? 18 : 21}
          lineHeight={24}
          weight={TextWeight.BOLD}
          color={rebrandColors.white}
          style={rightAlign && styles.rightText}
        >
          {children}
        </Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tip: { position: 'absolute', left: Spacing.S, right: Spacing.S, pointerEvents: 'none' },
  // The page's own words show through everywhere else.
  plate: {
    alignSelf: 'flex-start',
    paddingVertical: TIP_PADDING,
    paddingHorizontal: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.blue,
  },
  rightPlate: { alignSelf: 'flex-end' },
  rightText: { textAlign: 'right' },
});
