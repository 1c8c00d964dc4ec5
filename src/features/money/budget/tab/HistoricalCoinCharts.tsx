import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { AnimationDurations } from '@/ui/tokens/durations';
import { untilDrawn } from '@/utils/untilDrawn';
import { BudgetSections } from '../budgetEnums';
import { MAX_SEGMENTS } from '../budgetHelpers';
import type { Budget } from '../budgetRecords';
import { CoinChartData } from '../coins/CoinChartData';
import { type CoinChart, CoinChartVisualisation } from '../coins/CoinChartVisualisation';
import { NextPrevious } from './NextPrevious';
import { HALF_GONE, type PeriodMotion, periodsNear, useVisibility } from './periodMotion';

/** Sideways points that make a touch a drag, and up or down, that leave it to the page to scroll. */
const MOVEMENT_BEFORE_ACTIVATED = 5;
const MOVEMENT_OF_SCROLLING = 15;

const move = { duration: AnimationDurations.standard, easing: Easing.out(Easing.quad) };

type Props = {
  budgets: readonly Budget[];
  /** The period to show. */
  initialBudgetIndex?: number;
  /** Told where a drag or an arrow has led, once it has arrived there. */
  onSelect: (index: number) => void;
  /** A drag begins, and ends: meanwhile the page must not scroll. */
  onDown: () => void;
  onUp: () => void;
  enableInteractions: boolean;
  /** The coins of the first chart fall. */
  startAnimation: boolean;
  motion: PeriodMotion;
  carouselWidth: number;
};

/** The periods as coin charts, one beside the other, to be moved by a finger or by two arrows. */
export const HistoricalCoinCharts = memo(function HistoricalCoinCharts({
  budgets,
  initialBudgetIndex = 0,
  onSelect,
  onDown,
  onUp,
  enableInteractions,
  startAnimation,
  motion,
  carouselWidth: width,
}: Props) {
  const dispatch = useAppDispatch();
  const { offset, rest } = motion;
  const last = budgets.length - 1;
  /** Where the latest move leads. */
  const target = useRef(initialBudgetIndex);
  const reported = useRef<number>(undefined);
  const placed = useRef({ budgets, width });
  const [centre, setCentre] = useState(initialBudgetIndex);

  useLayoutEffect(() => {
    // What was chosen here is in its place already, and the finger may have gone on. It shows before its other neighbour
    // is drawn, which is out of view; a move that begins at once draws that itself.
    const isPlaced = placed.current.budgets === budgets && placed.current.width === width;
    if (isPlaced && reported.current === initialBudgetIndex) {
      untilDrawn().then(() => setCentre(target.current));
      return;
    }
    setCentre(initialBudgetIndex);
    placed.current = { budgets, width };
    target.current = initialBudgetIndex;
    rest.value = HALF_GONE;
    offset.value = -initialBudgetIndex * width;
  }, [budgets, initialBudgetIndex, width, offset, rest]);

  const [hasFallen, setHasFallen] = useState(false);
  useEffect(() => {
    if (startAnimation && budgets.length > 0) setHasFallen(true);
  }, [startAnimation, budgets]);

  const tick = () => dispatch(triggerHapticFeedback('impactMedium'));
  const report = (index: number) => {
    reported.current = index;
    onSelect(index);
  };

  const startDrag = () => {
    setCentre(target.current);
    onDown();
  };
  const endDrag = (index: number) => {
    target.current = index;
    tick();
    onUp();
  };
  const settle = (index: number) => {
    report(index);
    logEventDeprecated(AnalyticEvents.BUDGET_SWIPE_HISTORY, { nextSection: index });
  };
  const start = useSharedValue(0);
  const drag = Gesture.Pan()
    .withTestId('budget_periods')
    .enabled(enableInteractions && budgets.length > 0)
    .activeOffsetX([-MOVEMENT_BEFORE_ACTIVATED, MOVEMENT_BEFORE_ACTIVATED])
    .failOffsetY([-MOVEMENT_OF_SCROLLING, MOVEMENT_OF_SCROLLING])
    .onStart(({ translationX }) => {
      // Also periods that are still on their way can be caught.
      start.value = offset.value - translationX;
      rest.value = 0;
      scheduleOnRN(startDrag);
    })
    .onUpdate(({ translationX }) => {
      offset.value = start.value + translationX;
    })
    .onEnd(() => {
      const index = Math.min(Math.max(Math.round(-offset.value / width), 0), last);
      scheduleOnRN(endDrag, index);
      offset.value = withTiming(-index * width, move, hasArrived => {
        if (hasArrived) scheduleOnRN(settle, index);
      });
    });

  const go = (step: 1 | -1) => {
    const next = target.current + step;
    if (next < 0 || next > last) return;
    setCentre(target.current);
    target.current = next;
    rest.value = HALF_GONE;
    offset.value = withTiming(-next * width, move, hasArrived => {
      if (hasArrived) scheduleOnRN(report, next);
    });
    logEventDeprecated(AnalyticEvents.BUDGET_TAP_HISTORY, { nextSection: next });
    tick();
  };

  const row = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  const near = periodsNear(budgets, centre);
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View collapsable={false} testID="budget_charts" style={styles.charts}>
        {budgets.length === 0 && (
          <View style={[styles.layer, styles.graph, styles.outline]}>
            <CoinChartVisualisation {...emptyChart} skipAnimation />
          </View>
        )}
        <Animated.View style={[styles.layer, styles.graph, row]}>
          {near.map(({ period, index }) => (
            <Coins
              key={period.id}
              chart={period}
              index={index}
              motion={motion}
              width={width}
              isFalling={!hasFallen && index === initialBudgetIndex}
              startAnimation={startAnimation}
            />
          ))}
        </Animated.View>
        {near.map(({ period, index }) => (
          <Labels
            key={period.id}
            chart={period}
            index={index}
            motion={motion}
            width={width}
            isShown={index === initialBudgetIndex}
          />
        ))}
        {budgets.length > 0 && (
          <>
            <NextPrevious animateIn={initialBudgetIndex > 0} onPress={() => go(-1)} />
            <NextPrevious isRight animateIn={initialBudgetIndex < last} onPress={() => go(1)} />
          </>
        )}
      </View>
    </GestureDetector>
  );
});

/** The outline of a chart, until there is one. */
const emptyChart: CoinChart = {
  id: '',
  moneyIn: [{ type: BudgetSections.TARGET, amount: 9 }],
  moneyInTotal: MAX_SEGMENTS,
  moneyOut: [{ type: BudgetSections.TARGET, amount: 6 }],
  moneyOutTotal: 6,
};

type PeriodProps = { chart: Budget; index: number; motion: PeriodMotion; width: number };

/** What a chart is drawn from. The rest of a budget changes with each refresh. */
const chartOf = (budget: Budget): CoinChart => ({
  id: budget.id,
  moneyIn: budget.moneyIn,
  moneyInTotal: budget.moneyInTotal,
  moneyOut: budget.moneyOut,
  moneyOutTotal: budget.moneyOutTotal,
  targetAmount: budget.targetAmount,
});

type CoinsProps = PeriodProps & { isFalling: boolean; startAnimation: boolean };

const Coins = memo(function Coins(props: CoinsProps) {
  const { chart, index, motion, width, isFalling, startAnimation } = props;
  // Coins that lie there once neither fall again nor jump.
  const [skipAnimation] = useState(!isFalling);
  const visibility = useVisibility(motion, index, width);
  const faded = useAnimatedStyle(() => ({
    opacity: visibility.value,
    transform: [{ scale: visibility.value }],
  }));
  return (
    <Animated.View style={[styles.period, { left: index * width, width }, faded]}>
      <CoinChartVisualisation
        {...chartOf(chart)}
        startAnimation={startAnimation}
        skipAnimation={skipAnimation}
      />
    </Animated.View>
  );
});

const Labels = memo(function Labels(props: PeriodProps & { isShown: boolean }) {
  const { chart, index, motion, width, isShown } = props;
  const visibility = useVisibility(motion, index, width);
  return (
    <View aria-hidden={!isShown} style={[styles.layer, styles.graph]}>
      <CoinChartData {...chartOf(chart)} animationState={visibility} />
    </View>
  );
});

const styles = StyleSheet.create({
  charts: { height: 280 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  graph: { top: 14 },
  outline: { opacity: 0.5 },
  period: { position: 'absolute' },
});
