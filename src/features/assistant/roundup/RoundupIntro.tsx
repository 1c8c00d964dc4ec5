/*
 * Opens the story with a centred stack: a slowly turning picture behind three headlines, and a
 * coin chart below them. Control runs one way: the chart starts at once, its completion sets a
 * flag, and the flag sends the first headline off to the left. The other state is the measured
 * height, which keeps the stack in the middle of the window. With reduced motion the headline
 * leaves without a transition.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { headingColors, type IntroOptions } from '@/features/assistant/richChat/flow/richChatFlow';
import { BudgetSections } from '@/features/money/budget/budgetEnums';
import { COIN_GRAPH_HEIGHT } from '@/features/money/budget/budgetVisualConstants';
import { type CoinChart, CoinChartVisualisation } from '@/features/money/budget/coins/CoinChartVisualisation';
import { Clip } from '@/ui/animation/Clip';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { timeline } from '@/ui/animation/timeline';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { heightOf } from '@/utils/heightOf';
import { IntroHeader } from './IntroHeader';
import { Skew } from './Skew';

/**
 * One turn takes 6.5 seconds. 360 degrees look the same as 0 and the pace is even, so the loop
 * shows no seam.
 */
const turn = timeline(
  degrees => ({ transform: [{ rotate: `${degrees}deg` }] }),
  [0, { to: 360, over: 6500 }],
  { easing: 'linear', isLoop: true },
);

/** Nobody's budget: it fills the left stack, and most of the right one. */
const sample: CoinChart = {
  id: 'roundup_intro',
  moneyIn: [{ type: BudgetSections.INCOME, amount: 100 }],
  moneyOut: [
    { type: BudgetSections.DUE, amount: 20 },
    { type: BudgetSections.SPENT, amount: 30 },
    { type: BudgetSections.SAVED, amount: 10 },
  ],
  moneyInTotal: 100,
  moneyOutTotal: 40,
  targetAmount: 0,
};

/** On a window lower than this, in points, the coins leave room for what is said below them. */
const LOW = 600;
/**
 * Scaling from the bottom edge leaves the top 30% of the graph's height empty, and the negative
 * margin in `lowChart` takes up just that: a graph of 200 points would shrink to 140 and move up
 * by 60.
 */
const LOW_SCALE = 0.7;

/** Three lines over a chart that fills with coins. Once it is full, the first line leaves. */
export default function RoundupIntro({ animatesOutTitle, title, loopingTitle, outcome }: IntroOptions) {
  const window = useWindowDimensions();
  const isStill = useReducedMotion();
  // Zero until the first layout, so the stack starts half a window down. Then 600 points in a
  // window of 800 give a margin of 100, and a stack taller than the window gets 0, not a negative
  // margin.
  const [height, setHeight] = useState(0);
  const [isFull, setIsFull] = useState(false);
  return (
    <View onLayout={heightOf(setHeight)} style={{ marginTop: Math.max((window.height - height) / 2, 0) }}>
      <Clip aria-hidden motion={turn} style={styles.art}>
        <SVGComponent name={SVGName.GREENGROCER_PRICE_THING} width={window.width} height={300} />
      </Clip>
      <View style={styles.titles}>
        <Animated.View
          style={[!isStill && styles.leaving, { transform: [{ translateX: isFull ? -window.width : 0 }] }]}
        >
          <IntroHeader color={rebrandColors.blueTint3} style={styles.line}>
            {animatesOutTitle}
          </IntroHeader>
        </Animated.View>
        <IntroHeader color={rebrandColors.blueTint3} style={[styles.line, styles.next]}>
          {title}
        </IntroHeader>
        <Skew>
          <IntroHeader color={headingColors[outcome]} style={[styles.line, styles.next]}>
            {loopingTitle}
          </IntroHeader>
        </Skew>
      </View>
      <View style={window.height < LOW && styles.lowChart}>
        <CoinChartVisualisation {...sample} startAnimation onComplete={() => setIsFull(true)} />
      </View>
    </View>
  );
}

/**
 * The margin of `next` takes back the 24 points of padding in `line`, so the headlines follow each
 * other closely.
 */
const styles = StyleSheet.create({
  art: { position: 'absolute', alignSelf: 'center' },
  titles: { padding: 12 },
  line: { paddingTop: 24 },
  next: { marginTop: -24 },
  lowChart: {
    marginTop: (LOW_SCALE - 1) * COIN_GRAPH_HEIGHT,
    transform: [{ scale: LOW_SCALE }],
    transformOrigin: 'bottom',
  },
  leaving: {
    transitionProperty: 'transform',
    transitionDuration: AnimationDurations.second,
    transitionTimingFunction: 'ease-in-out',
  } as object,
});
