/*
 * Draws the score history as a row of twelve month columns, with a score card over the chosen bar
 * and a legend of ranges beside them. Two shared values drive the motion: growth scales the bars,
 * card fades in the score card and the white month letter. An effect restarts both when the screen
 * gains focus and tells the parent, by a timer, when they are done. The parent holds the
 * selection; a press reports the entry's id, and the new selectedId comes back as a prop.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { Touchable } from '@/ui/buttons/Touchable';
import { Gradient } from '@/ui/decoration/Gradient';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { type DateArgument, formatDate, getFirstCharacterOfMonth, MONTH_YEAR_FORMAT } from '@/utils/dates';
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreRange } from '../creditScoreEnums';
import type { CreditScoreHistoryEntry } from '../creditScoreRecords';
import { creditScoreRangeColors, getCreditScoreCategory } from '../scoreRanges';
import { bars, CHART_HEIGHT, getBarHeight, getMonths } from './chart';

export const testIds = { bar: 'bar', month: 'month' };

const { tiny, normal, long } = AnimationDurations;
/**
 * Delay before the score card: the bars wait for normal, grow for long, and tiny is a pause after
 * that. A change to the growth's timing below must be made in this sum too, or the card would
 * appear over moving bars.
 */
const CARD_IN = normal + long + tiny;
const legend = Object.values(CreditScoreRange).reverse();

type Props = {
  /** The oldest month first. */
  history: CreditScoreHistoryEntry[];
  selectedId?: string;
  onSelect: (id: string | undefined) => void;
  onAnimationsComplete: () => void;
};

/** The last twelve months, which grow each time the page is opened. */
export function CreditScoreHistoryBarChart({ history, selectedId, onSelect, onAnimationsComplete }: Props) {
  const isFocused = useIsFocused();
  const growth = useSharedValue(0);
  const card = useSharedValue(0);
  // Together these fill twelve columns: nine months of history give nine bars and three bare
  // letters, and an empty history gives twelve letters, starting with the month after today.
  const { shown, toCome } = getMonths(history);
  // Effect events call the latest callbacks without being dependencies. The timeline screen makes
  // a new onAnimationsComplete on every render, so as a dependency it would clear the choice and
  // replay the growth after each tap.
  const select = useEffectEvent(onSelect);
  const tellEnd = useEffectEvent(onAnimationsComplete);

  // Resetting both values before the focus check leaves the bars flat when the page is left, so
  // the next opening grows them from nothing. Clearing the choice lets the parent fall back to its
  // own default month.
  useEffect(() => {
    select(undefined);
    growth.value = 0;
    card.value = 0;
    if (!isFocused) return;
    growth.value = withDelay(normal, withTiming(1, { duration: long, easing: Easing.out(Easing.quad) }));
    card.value = withDelay(CARD_IN, withTiming(1, { duration: normal }));
    // Fires when the card's fade ends, by the same sum of delay and duration. Losing focus or
    // unmounting clears it, so the parent is not told of an animation that was cut short.
    const timer = setTimeout(() => tellEnd(), CARD_IN + normal);
    return () => clearTimeout(timer);
  }, [isFocused, growth, card]);

  // The index counts from the oldest shown month, 0 at the left, and totalBars leaves out the
  // months to come.
  const press = (entry: CreditScoreHistoryEntry, barIndex: number) => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_TIMELINE_BAR_GRAPH_TAPPED, {
      barDate: entry.generatedAt,
      barScore: entry.score,
      barIndex,
      totalBars: shown.length,
    });
    onSelect(entry.id);
  };

  return (
    <View style={styles.chart}>
      <View style={styles.columns}>
        {shown.map((entry, index) => {
          const isSelected = entry.id === selectedId;
          return (
            // The score card lies over taller neighbours.
            <View key={entry.id} style={isSelected && styles.inFront}>
              {isSelected && <ScoreCard item={entry} animationRef={card} />}
              <Touchable
                testID={testIds.bar}
                accessibilityRole="button"
                aria-selected={isSelected}
                aria-label={`${formatDate(entry.generatedAt, MONTH_YEAR_FORMAT)}: ${entry.score}`}
                onPress={() => press(entry, index)}
                style={styles.column}
              >
                <Bar entry={entry} growth={growth} />
                <Month date={entry.generatedAt} isSelected={isSelected} animationRef={card} />
              </Touchable>
            </View>
          );
        })}
        {toCome.map(date => (
          <View key={date.getTime()} style={styles.column}>
            <Month date={date} />
          </View>
        ))}
      </View>
      <View style={styles.space} />
      <View style={styles.legend} aria-hidden>
        {legend.map(range => (
          <Text key={range} size={10} color={rebrandColors.white} allowFontScaling={false}>
            {range}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * Only the outer view grows; the gradient keeps its full height, is held to the bottom and
 * clipped, so it is uncovered rather than stretched. A FAIR score 30 points above its range's low
 * has height 35 + 30 / 3 = 45, and at growth 0.5 shows the lowest 22.5 of it.
 */
function Bar({ entry, growth }: { entry: CreditScoreHistoryEntry; growth: SharedValue<number> }) {
  const range = getCreditScoreCategory(entry.score);
  const height = getBarHeight(entry.score, range);
  const grown = useAnimatedStyle(() => ({ height: growth.value * height }));
  return (
    <Animated.View style={[styles.bar, grown]}>
      <Gradient gradient={bars[range].gradient} style={{ height }} />
    </Animated.View>
  );
}

type MonthProps = { date: DateArgument; isSelected?: boolean; animationRef?: SharedValue<number> };

/** The letter of the chosen month turns white as its card comes in. */
export function Month({ date, isSelected = false, animationRef }: MonthProps) {
  const letter = getFirstCharacterOfMonth(date);
  // Two copies of the letter cross-fade, with opacities that add up to 1: at 0.25 the white one
  // has 0.25 and the blue one 0.75. Months to come pass no animationRef and keep the plain letter.
  const lit = useAnimatedStyle(() => ({ opacity: isSelected ? (animationRef?.value ?? 0) : 0 }));
  const unlit = useAnimatedStyle(() => ({ opacity: isSelected ? 1 - (animationRef?.value ?? 0) : 1 }));
  return (
    <View testID={testIds.month} style={styles.month}>
      <Animated.View style={unlit}>
        <Text
          centered
          size={TextSize.FOOTNOTE}
          weight={isSelected ? TextWeight.BOLD : TextWeight.REGULAR}
          color={rebrandColors.blueTint2}
        >
          {letter}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.litMonth, lit]} aria-hidden>
        <Text centered size={TextSize.FOOTNOTE} weight={TextWeight.BOLD} color={rebrandColors.white}>
          {letter}
        </Text>
      </Animated.View>
    </View>
  );
}

type ScoreCardProps = { item: CreditScoreHistoryEntry; animationRef: SharedValue<number> };

/**
 * Stands on top of its bar: a GOOD score at the range's low has a bar of 65, so the card's bottom
 * lies at 65 + 22 = 87. This is the bar's full height, not the growing one, which fits because the
 * fade begins after the growth.
 */
function ScoreCard({ item, animationRef }: ScoreCardProps) {
  const range = getCreditScoreCategory(item.score);
  const backgroundColor = creditScoreRangeColors[range];
  const { textColor } = bars[range];
  const shown = useAnimatedStyle(() => ({ opacity: animationRef.value }));
  return (
    <Animated.View
      aria-hidden
      style={[styles.card, { bottom: getBarHeight(item.score, range) + MONTH_HEIGHT }, shown]}
    >
      <View style={[styles.cardFace, { backgroundColor }]}>
        <Text centered size={10} lineHeight={11} weight={TextWeight.BOLD} color={textColor}>
          {creditScoreCopy.CREDIT_SCORE_HISTORY_SCORE_CARD.SCORE}
        </Text>
        <Text centered size={TextSize.HEADLINE} lineHeight={20} weight={TextWeight.BOLD} color={textColor}>
          {item.score}
        </Text>
      </View>
      <View style={[styles.cardPointer, { backgroundColor }]} />
      <View style={[styles.cardLine, { backgroundColor }]} />
    </Animated.View>
  );
}

const MONTH_HEIGHT = 22;
const CARD_WIDTH = 46;
/**
 * Twice the face's least width, centred on the column: left is (16 - 92) / 2 = -38, so the card
 * spans -38 to 54 around the column's middle at 8.
 */
const CARD_ROOM = 2 * CARD_WIDTH;
const COLUMN_WIDTH = 16;

const styles = StyleSheet.create({
  chart: {
    width: '100%',
    height: CHART_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    backgroundColor: rebrandColors.naughtyNavy,
  },
  // Beside the first bar there is room for its score card.
  columns: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: scaleWidth(4, 6),
    marginLeft: (CARD_WIDTH - COLUMN_WIDTH) / 2,
  },
  // On a narrow phone there is next to none.
  space: { width: 6, flexShrink: 1 },
  column: {
    width: COLUMN_WIDTH,
    height: CHART_HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  inFront: { zIndex: 1 },
  bar: { width: 14, borderRadius: 7, overflow: 'hidden', justifyContent: 'flex-end' },
  month: { height: MONTH_HEIGHT, width: COLUMN_WIDTH, justifyContent: 'flex-end' },
  litMonth: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  legend: { paddingBottom: MONTH_HEIGHT, gap: 16 },
  card: {
    position: 'absolute',
    // Larger text widens the face to both sides.
    left: (COLUMN_WIDTH - CARD_ROOM) / 2,
    width: CARD_ROOM,
    minHeight: 80,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  cardFace: {
    minWidth: CARD_WIDTH,
    minHeight: 33,
    paddingHorizontal: 3,
    borderRadius: 5,
    justifyContent: 'center',
  },
  cardPointer: { width: 8, height: 8, marginTop: -4, transform: [{ rotate: '45deg' }] },
  cardLine: { width: 1, flexGrow: 1, minHeight: 20, marginTop: -4 },
});
