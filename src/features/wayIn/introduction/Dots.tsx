/*
 * Draws one dot for each slide in a centred row that fades in with the slide's first items. It
 * keeps no state of its own: a press hands the dot's index to the parent, and the new active index
 * comes back as a prop. The dot's style then moves colour and opacity over 300 milliseconds.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { slideLabel } from './introductionCopy';
import { DELAYS, DURATIONS, Entrance, fadeIn } from './motion';
import type { IntroductionSlide } from './slides';

type Props = {
  features: IntroductionSlide[];
  activeIndex: number;
  colour: string;
  setActiveFeatureIndex: (index: number) => void;
};

/** A dot for each slide, to go there at once. */
export const Dots = ({ features, activeIndex, colour, setActiveFeatureIndex }: Props) => (
  <Entrance motion={fadeIn} delay={DELAYS.INITAL_ITEMS} duration={DURATIONS.INITAL_ITEMS} style={styles.row}>
    {features.map(({ id }, index) => (
      <Pressable
        key={id}
        accessibilityRole="button"
        accessibilityLabel={slideLabel(index + 1, index === activeIndex)}
        onPress={() => setActiveFeatureIndex(index)}
        style={styles.touchable}
      >
        <Animated.View
          style={[styles.dot, { backgroundColor: colour, opacity: index === activeIndex ? 1 : 0.24 }]}
        />
      </Pressable>
    ))}
  </Entrance>
);

const SIZE = 8;
/** Above and below a dot, so that a finger finds it. */
const REACH = 18;

/**
 * The row's margins take back what REACH adds. A dot's touch area is 18 + 8 + 18 = 44 points high,
 * but with margins of 12 - 18 = -6 and -18 the row takes up 20: a gap of 12 and the dot.
 */
const styles = {
  ...StyleSheet.create({
    row: {
      flexDirection: 'row',
      justifyContent: 'center',
      marginTop: 12 - REACH,
      marginBottom: -REACH,
    },
    touchable: { paddingHorizontal: 5, paddingVertical: REACH },
  }),
  dot: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    transitionProperty: ['backgroundColor', 'opacity'] as ('backgroundColor' | 'opacity')[],
    transitionDuration: 300,
  },
};
