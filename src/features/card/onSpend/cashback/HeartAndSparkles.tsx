/*
 * The heart with its two sparkles, laid over the edge of a cashback drawer at a height that the
 * caller picks; a negative top lifts it above its container.
 */
import { StyleSheet } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaledValue } from '@/utils/scaledValue';
import { AnimatedSparkles, type Sparkle } from '../drawers/AnimatedSparkles';

const fade = { delay: AnimationDurations.short, duration: AnimationDurations.long };
/**
 * The heart and the first sparkle's distance from the right are scaled alike, so the two keep
 * their places to each other on different screens. The second sparkle has fixed measures. All of
 * it is computed once, when the module loads.
 */
const pictures: Sparkle[] = [
  {
    ...fade,
    name: ImageName.HEART,
    width: scaledValue(145),
    height: scaledValue(143),
    style: { top: 0, right: 6 },
  },
  {
    ...fade,
    name: ImageName.SPARKLE_YELLOW,
    width: 23,
    height: 30,
    style: { top: 0, right: scaledValue(120) },
  },
  { ...fade, name: ImageName.SPARKLE_YELLOW, width: 23, height: 30, style: { top: 65, right: 8 } },
];

/** Above the edge of the drawers about cashback. */
export const HeartAndSparkles = ({ top }: { top: number }) => (
  <AnimatedSparkles sparkles={pictures} style={[styles.place, { top }]} />
);

const styles = StyleSheet.create({ place: { position: 'absolute' } });
