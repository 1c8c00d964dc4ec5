import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';

type Props = {
  /** How far the page has been scrolled, in points. */
  animationRef: SharedValue<number>;
  /** 1 leaves the card where it lies; with less, it rises as the page is scrolled. */
  outputRange: number;
  style?: StyleProp<ViewStyle>;
};

export function AnimatedBuilderCard({ animationRef, outputRange, style }: Props) {
  const rising = useAnimatedStyle(() => ({
    transform: [{ translateY: 1 + (outputRange - 1) * animationRef.value }],
  }));
  return (
    <Animated.View aria-hidden style={[{ pointerEvents: 'none' }, style, rising]}>
      <Image name={ImageName.CREDIT_BUILDER_CARD_PERSPECTIVE} width={312} height={242} />
    </Animated.View>
  );
}
