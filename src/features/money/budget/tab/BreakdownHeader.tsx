import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { Budget } from '../budgetRecords';
import { getHeaderTheme } from '../budgetVisualConstants';
import type { PeriodMotion } from './periodMotion';

type Props = {
  budgets: readonly Budget[];
  motion: PeriodMotion;
  carouselWidth: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The ground of the page's head: each period brings its own colour, which comes in with it. */
export const BreakdownHeader = ({ children, style, ...colours }: Props) => (
  <View style={[styles.header, style]}>
    <PeriodColours {...colours} />
    {children}
  </View>
);

const PeriodColours = memo(function PeriodColours({ budgets, motion, carouselWidth: width }: Props) {
  const { offset } = motion;
  const furthest = -width * Math.max(budgets.length - 1, 0);
  const row = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.min(Math.max(offset.value, furthest), 0) }],
  }));
  return (
    <View style={styles.ground}>
      <Animated.View style={[styles.row, row]}>
        {budgets.map(budget => (
          <View key={budget.id} style={{ width, backgroundColor: getHeaderTheme(budget).backgroundColor }} />
        ))}
      </Animated.View>
    </View>
  );
});

/** The card lies over the head by as much as its corners are round. */
export const CARD_CORNER = 30;

const styles = StyleSheet.create({
  // A browser would scroll to what sticks out at the sides.
  header: { paddingBottom: CARD_CORNER + 10, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  row: { flexDirection: 'row', height: '100%' },
});
