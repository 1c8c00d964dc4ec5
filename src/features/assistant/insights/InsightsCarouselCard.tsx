/*
 * Shows insights as tiles that appear one at a time, then a survey link once the last has come. A
 * single number, count, drives it all: a timer raises it, and from it follow which tiles are
 * mounted, which are told to animate in, and whether the link is shown. The tiles' measured height
 * is handed to the area around them, which moves to it with a transition.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getItemPosition } from '@/features/assistant/chat/components/message/getItemPosition';
import { InsightTileGroup } from '@/features/assistant/chat/components/message/InsightTileGroup';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { Moving } from '@/ui/animation/Moving';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { heightOf } from '@/utils/heightOf';
import { groupItems } from '@/utils/lists';
import { InsightTileWrapper } from './InsightTileWrapper';
import type { Insight } from './insight';
import type { FeedbackSurvey } from './insightsSlice';
import { tilesWidth } from './tilesWidth';

type Props = { insights?: readonly Insight[]; feedbackSurvey?: FeedbackSurvey };

/** The findings as tiles, which come in one after the other, by groups where all of them have one. */
export function InsightsCarouselCard({ insights = [], feedbackSurvey }: Props) {
  const dispatch = useAppDispatch();
  const [count, setCount] = useState(0);
  const [height, setHeight] = useState(0);
  // True at once for an empty list, so no timer starts. If more insights arrive later it turns
  // false again and the counting goes on from where it stopped.
  const isComplete = count >= insights.length;
  // One timer per run: raising count runs the effect again, which sets the next. The cleanup stops
  // a pending one when the card goes away or the list turns out to be complete.
  useEffect(() => {
    if (isComplete) return;
    const next = setTimeout(() => setCount(count + 1), AnimationDurations.short);
    return () => clearTimeout(next);
  }, [count, isComplete]);

  // Flags go by place alone, so they fit the grouped order as well. With count 1, both tiles of
  // the first row are mounted but only the first is told to come in.
  const animatedInArray = insights.map((_, index) => index < count);
  const groups = toGroups(insights);
  /** Two to a row; the next row makes room as its first tile comes. */
  const inRows = insights.slice(0, 2 * Math.ceil(count / 2));
  return (
    <View style={{ width: tilesWidth(insights.length) }}>
      <Animated.View style={[styles.area, { height }]}>
        <View style={styles.tiles} onLayout={heightOf(setHeight)}>
          {groups
            ? groups
                .filter(({ indexStart }) => indexStart < count)
                .map(({ type, title, tiles, indexStart }) => (
                  <InsightTileGroup key={type} insights={tiles} {...{ title, indexStart, animatedInArray }} />
                ))
            : inRows.map((insight, index) => (
                <InsightTileWrapper
                  key={insight.id}
                  insight={insight}
                  animateIn={animatedInArray[index] ?? false}
                  directions={getItemPosition(index, insights.length)}
                />
              ))}
        </View>
      </Animated.View>
      {feedbackSurvey && insights.length > 0 && isComplete && (
        <Moving motion="fadeIn" delay={AnimationDurations.normal}>
          <Text
            centered
            numberOfLines={1}
            accessibilityRole="link"
            weight={TextWeight.BOLD}
            color={rebrandColors.blue}
            onPress={() => dispatch(openWebviewURL({ url: feedbackSurvey.link }))}
            style={styles.survey}
          >
            {feedbackSurvey.text}
          </Text>
        </Moving>
      )}
    </View>
  );
}

/**
 * indexStart is how many tiles stand in the groups before this one; the group is mounted once
 * count exceeds it.
 */
type Group = { type: string; title: string; tiles: Insight[]; indexStart: number };

const groupOf = ({ categoryGroupName }: Insight) => categoryGroupName?.type;

function toGroups(insights: readonly Insight[]): Group[] | undefined {
  // A single insight without a group type turns grouping off for the whole card, which then falls
  // back to rows.
  if (!insights.length || !insights.every(groupOf)) return undefined;
  let indexStart = 0;
  return Object.entries(groupItems(insights, groupOf)).map(([type, tiles]) => {
    // Raised before the return, hence the subtraction there: groups of 2, 3 and 1 tiles start at
    // 0, 2 and 5.
    indexStart += tiles.length;
    // The first tile's text names the whole group; differing texts on the others are not looked
    // at.
    const title = tiles[0]?.categoryGroupName?.text ?? '';
    return { type, title, tiles, indexStart: indexStart - tiles.length };
  });
}

const styles = StyleSheet.create({
  area: {
    transitionProperty: 'height',
    transitionDuration: AnimationDurations.normal,
    transitionTimingFunction: 'ease-in-out',
  } as object,
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  survey: { paddingVertical: 8 },
});
