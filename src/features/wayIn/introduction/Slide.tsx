/*
 * Draws one visit to a slide as layers that each cover the whole carousel, with the conversation
 * on top. While it is current it takes touches, and CarouselItem gets the callback that moves the
 * carousel on. Once it is leaving it is hidden from screen readers, lets touches through and fades
 * out.
 */
import { StyleSheet, View } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Spacing } from '@/ui/tokens/spacing';
import { CarouselItem } from './CarouselItem';
import { DELAYS, DURATIONS, Entrance, slideIn, vanish } from './motion';
import type { IntroductionSlide } from './slides';

type Props = {
  slide: IntroductionSlide;
  /** Another slide has taken its place. */
  isLeaving: boolean;
  onEnd: () => void;
};

/** The title, the picture and the conversation, one over the other. */
export const Slide = ({ slide, isLeaving, onEnd }: Props) => (
  <Animated.View
    aria-hidden={isLeaving}
    pointerEvents={isLeaving ? 'none' : 'auto'}
    style={[StyleSheet.absoluteFill, isLeaving && styles.leaving]}
  >
    <FeatureTitles Title={slide.Title} />
    <View style={StyleSheet.absoluteFill}>{slide.Icons}</View>
    <CarouselItem item={slide} isLeaving={isLeaving} animationCallback={onEnd} />
  </Animated.View>
);

const FeatureTitles = ({ Title }: Pick<IntroductionSlide, 'Title'>) => (
  <Entrance
    motion={slideIn}
    delay={DELAYS.INITAL_ITEMS}
    duration={DURATIONS.INITAL_ITEMS}
    style={[StyleSheet.absoluteFill, styles.title]}
  >
    {Title}
  </Entrance>
);

/**
 * A slide that has left stays mounted until the next change. The fill mode keeps it at opacity 0
 * after its 250 milliseconds; without it the old slide would show again.
 */
const styles = {
  ...StyleSheet.create({ title: { paddingHorizontal: Spacing.S } }),
  leaving: { animationName: vanish, animationDuration: DURATIONS.EXIT, animationFillMode: 'both' },
} as const;
