/*
 * Draws the pictures for the periods near the one in view and flies each towards its place as that
 * period comes in. periodsNear limits which pictures are mounted, and each PeriodPicture turns the
 * shared motion into its own visibility, from which position, tilt and opacity follow.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { randomness } from '@/platform/randomness';
import { Image } from '@/ui/pictures/Image';
import type { Budget } from '../budgetRecords';
import { getHeaderTheme } from '../budgetVisualConstants';
import { type PeriodMotion, periodsNear, useVisibility } from './periodMotion';

const WIDTH = 80;
const HEIGHT = 60;

type Props = {
  budgets: readonly Budget[];
  /** The period in view. */
  index: number;
  motion: PeriodMotion;
  carouselWidth: number;
};

/** Says with a picture how the period goes. Each flies in as its period comes into view. */
export const BudgetBreakdownIcon = ({ budgets, index: shown, motion, carouselWidth }: Props) => (
  <View aria-hidden style={styles.row}>
    {periodsNear(budgets, shown).map(({ period, index }) => (
      <PeriodPicture key={period.id} budget={period} index={index} motion={motion} width={carouselWidth} />
    ))}
  </View>
);

type PictureProps = { budget: Budget; index: number; motion: PeriodMotion; width: number };

const PeriodPicture = memo(function PeriodPicture({ budget, index, motion, width }: PictureProps) {
  const visibility = useVisibility(motion, index, width);
  // Chosen once per mounted picture: a new random start on each render would make the picture jump
  // in mid-flight.
  const [start] = useState(() => ({ x: -100 * randomness.number(), y: -50 * randomness.number() }));
  const flight = useAnimatedStyle(() => {
    // Visibility 0.75 gives half the start offset and a tilt of 10 degrees, still with opacity 0.
    // At 0.95 the tilt is 2 degrees and the opacity 0.5, so the picture shows for just the last
    // stretch.
    const between = (from: number, to: number) =>
      interpolate(visibility.value, [0.5, 1], [from, to], 'clamp');
    return {
      opacity: interpolate(visibility.value, [0.9, 1], [0, 1], 'clamp'),
      transform: [
        { translateX: between(start.x, 0) },
        { translateY: between(start.y, 0) },
        { rotate: `${between(20, 0)}deg` },
      ],
    };
  });
  return (
    <Animated.View style={[styles.picture, flight]}>
      <Image name={getHeaderTheme(budget).image} width={WIDTH} height={HEIGHT} />
    </Animated.View>
  );
});

/**
 * The picture starts 30 above the row, so half of its height of 60 lies over the head, and the
 * row's 34 leave 4 below it.
 */
const styles = StyleSheet.create({
  // On the edge of the card.
  row: { height: HEIGHT / 2 + 4, alignItems: 'center', pointerEvents: 'none' },
  picture: { position: 'absolute', top: -HEIGHT / 2 },
});
