import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { SlideInLeft, SlideInRight, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import type { TutorialElement } from '@/features/shell/tutorial/tutorialSlice';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { scaleOnCard } from '../card/useCardScale';
import { BUTTON_ROOM, placeTip, type TutorialStageMap } from './spendTutorial';
import { useExit } from './useExit';

const { second, long, standard } = AnimationDurations;

type Props = {
  element: TutorialElement;
  map: TutorialStageMap;
  rightAlign?: boolean;
  marginLeft?: number;
  marginTop?: number;
  /** Told the tip's upper edge on the page. */
  onPlaced?: (top: number) => void;
  children: string;
};

/** Says what it is that the arrow points at. */
export function TutorialTip({
  element,
  map,
  rightAlign,
  marginLeft = 0,
  marginTop,
  onPlaced,
  children,
}: Props) {
  const { width } = useWindowDimensions();
  const [SlideIn, SlideOut] = rightAlign ? [SlideInRight, SlideOutLeft] : [SlideInLeft, SlideOutRight];
  return (
    <Animated.View
      entering={SlideIn.duration(long).delay(second)}
      exiting={useExit(SlideOut.duration(standard).delay(second))}
      style={[styles.tip, !rightAlign && { left: Spacing.S + marginLeft * scaleOnCard(width) }]}
    >
      <View style={[styles.above, { height: placeTip(element, map.arrowPosition, marginTop) }]} />
      <View
        onLayout={({ nativeEvent }) => onPlaced?.(nativeEvent.layout.y)}
        style={[styles.plate, rightAlign && styles.rightPlate]}
      >
        <Text
          // On the narrowest phones it would need a line that has no room.
          size={width < 360 ? 18 : 21}
          lineHeight={24}
          // It is large already, and the arrow needs room above it.
          maxFontSizeMultiplier={1.1}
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
  tip: {
    position: 'absolute',
    top: 0,
    right: Spacing.S,
    bottom: BUTTON_ROOM,
    left: Spacing.S,
    pointerEvents: 'none',
  },
  // Gives way to a tip that needs more room than there is below.
  above: { flexShrink: 1 },
  // The page's own words show through everywhere else.
  plate: {
    alignSelf: 'flex-start',
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.blue,
  },
  rightPlate: { alignSelf: 'flex-end' },
  rightText: { textAlign: 'right' },
});
