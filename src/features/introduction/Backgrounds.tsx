import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { animations } from '@/ui/animation/animations';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import { DURATIONS } from './motion';
import type { IntroductionSlide } from './slides';

type Props = { features: IntroductionSlide[]; activeIndex: number };

/** What lies behind the slides. The next background covers the last, which stays until it is covered. */
export function Backgrounds({ features, activeIndex }: Props) {
  const isNear = (index: number) => {
    const distance = Math.abs(index - activeIndex);
    return distance <= 1 || distance === features.length - 1;
  };
  return (
    <View style={StyleSheet.absoluteFill}>
      {features.map(({ id, background }, index) => (
        <Animated.View
          key={id}
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: background.colour },
            index === activeIndex ? styles.coming : styles.leaving,
          ]}
        >
          {background.animation && isNear(index) && (
            <LottiePlayer
              source={animations[background.animation]}
              autoPlay
              loop
              resizeMode="cover"
              style={styles.animation}
            />
          )}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = {
  ...StyleSheet.create({ animation: { flex: 1 } }),
  coming: { opacity: 1, zIndex: 1, transitionProperty: 'opacity', transitionDuration: DURATIONS.BACKGROUND },
  leaving: {
    opacity: 0,
    zIndex: 0,
    transitionProperty: 'opacity',
    transitionDuration: 1,
    transitionDelay: DURATIONS.BACKGROUND,
  },
} as const;
