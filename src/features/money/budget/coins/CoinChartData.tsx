/*
 * Lays labels beside the coin stacks and the two totals under them, and lets both appear as
 * `animationState` nears 1. The budget is split into segments for money in and money out; each
 * segment becomes a section as high as its share of the graph, so that its label lies level with
 * its coins. The totals start to show before the labels, and both are fully there at 1.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { memoHelper } from '@/utils/memoHelper';
import { budgetCopy } from '../budgetCopy';
import { BudgetSections } from '../budgetEnums';
import { type CoinSegment, getAttributes, MAX_SEGMENTS } from '../budgetHelpers';
import { COIN_GRAPH_HEIGHT, COIN_STACK_GAP, COIN_WIDTH } from '../budgetVisualConstants';
import type { CoinChart } from './CoinChartVisualisation';
import { coinLooks } from './coinLooks';
import { SpeechBubble } from './SpeechBubble';

type Props = CoinChart & {
  /** From 0 to 1, how far the chart is what the user looks at. Without it nothing is drawn. */
  animationState?: SharedValue<number>;
  testID?: string;
};

/** What the coins stand for, and their sums. It is laid over the coins. */
export const CoinChartData = memoHelper(function CoinChartData({ animationState, testID, ...chart }: Props) {
  // `Data` calls hooks that read the shared value, so the check is made out here: hooks must not
  // be skipped between renders. When the value is there, `Data` is mounted with it.
  return animationState ? <Data {...chart} state={animationState} testID={testID} /> : null;
});

function Data({ state, testID, ...chart }: CoinChart & { state: SharedValue<number>; testID?: string }) {
  // `CoinChartVisualisation` splits its chart with the same function, which is what keeps labels
  // and coins in step.
  const { inSegments, outSegments } = getAttributes(chart);
  // At 0.95 the labels are half visible, and below 0.9 not at all. The clamp keeps the opacity
  // between 0 and 1 if the state goes beyond its range.
  const labels = useAnimatedStyle(() => ({ opacity: interpolate(state.value, [0.9, 1], [0, 1], 'clamp') }));
  // The rise starts at 0.5, before anything can be seen: at 0.75 the captions are still
  // transparent and 7.5 points too low, at 0.875 they are half visible and 3.75 too low.
  const captions = useAnimatedStyle(() => ({
    opacity: interpolate(state.value, [0.75, 1], [0, 1], 'clamp'),
    transform: [{ translateY: interpolate(state.value, [0.5, 1], [15, 0], 'clamp') }],
  }));
  return (
    <View testID={testID}>
      <Animated.View style={[styles.graph, labels]}>
        <CoinLabels segments={inSegments} side="left" />
        <CoinLabels segments={outSegments} side="right" />
      </Animated.View>
      <Animated.View style={[styles.captions, captions]}>
        <ColumnLabel caption={budgetCopy.MONEY_IN} total={chart.moneyInTotal} />
        <ColumnLabel caption={budgetCopy.MONEY_OUT} total={chart.moneyOutTotal} />
      </Animated.View>
    </View>
  );
}

/** News about an advance is said aloud. */
const spoken: readonly BudgetSections[] = [
  BudgetSections.PENDING_SALARY_ADVANCE,
  BudgetSections.NEWLY_MATCHED_SALARY_ADVANCE,
  BudgetSections.NEWLY_NON_MATCHED_SALARY_ADVANCE,
];

type LabelsProps = { segments: readonly CoinSegment[]; side: 'left' | 'right' };

/**
 * Sections run from top to bottom in the order of the segments, and the column rests on the bottom
 * of the graph. The type is the key, so it may occur only once on a side. Earlier sections lie
 * above later ones: three get the z-indexes 3, 2 and 1.
 */
const CoinLabels = ({ segments, side }: LabelsProps) => (
  <View style={styles.column}>
    {segments.map(({ type, segmentCount }, index) => {
      // The label of the target stays at the top edge of its section; others are centred in
      // theirs.
      const { label, labelColor, labelBackground } = coinLooks[type];
      return (
        <View
          key={type}
          style={[
            { height: getCoinSectionHeight(segmentCount), zIndex: segments.length - index },
            type !== BudgetSections.TARGET && styles.middle,
          ]}
        >
          <View
            style={[
              styles.label,
              side === 'left' ? styles.leftLabel : styles.rightLabel,
              { backgroundColor: labelBackground },
            ]}
          >
            <Text size={TextSize.FOOTNOTE} lineHeight={15} weight={TextWeight.BOLD} color={labelColor}>
              {label}
            </Text>
          </View>
          {spoken.includes(type) && (
            <SpeechBubble fadeOut text={budgetCopy.BUBBLE_TEXT(type)} style={styles.bubble} />
          )}
        </View>
      );
    })}
  </View>
);

/**
 * A segment with half of `MAX_SEGMENTS` is 90 points high, as the whole graph has 180.
 */
const getCoinSectionHeight = (count: number) => (count / MAX_SEGMENTS) * COIN_GRAPH_HEIGHT;

/**
 * The least width and the margins repeat the measures of the stacks, so two captions of equal
 * width stand 36 points apart, each under its own stack.
 */
const ColumnLabel = ({ caption, total }: { caption: string; total: number }) => (
  <View style={styles.caption}>
    <Text centered size={TextSize.HEADLINE} color={rebrandColors.white}>
      {caption}
    </Text>
    <Currency
      amount={total}
      decimalDigits={0}
      size={TextSize.SMALL_TITLE}
      currencyStyles={styles.total}
      wrapStyles={styles.centred}
    />
  </View>
);

/** From the middle of the graph. */
const BESIDE_COINS = COIN_WIDTH + COIN_STACK_GAP + 5;

/**
 * Each column fills half of the graph, so the label margins count from its middle: 63 + 18 + 5 =
 * 86 points, which is 5 beyond the outer edge of the coins.
 */
const styles = StyleSheet.create({
  graph: { height: COIN_GRAPH_HEIGHT, flexDirection: 'row' },
  column: { flex: 1, justifyContent: 'flex-end' },
  middle: { justifyContent: 'center' },
  label: { height: 15, paddingHorizontal: 5, borderRadius: 5, justifyContent: 'center' },
  leftLabel: { alignSelf: 'flex-end', marginRight: BESIDE_COINS },
  rightLabel: { alignSelf: 'flex-start', marginLeft: BESIDE_COINS },
  bubble: { position: 'absolute', top: -38, alignSelf: 'center' },
  captions: { flexDirection: 'row', justifyContent: 'center' },
  caption: { minWidth: COIN_WIDTH, marginHorizontal: COIN_STACK_GAP, marginVertical: 10 },
  total: { color: rebrandColors.white, fontFamily: getHeadingFontFamily(HeaderWeight.BOLD) },
  centred: { justifyContent: 'center' },
});
