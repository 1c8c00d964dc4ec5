/*
 * Shows insights as tiles that come in one by one, and then an optional link to a survey. One
 * counter drives it: a timer raises `count` until it reaches the number of insights, and the tiles
 * at positions below it are animated in. `toGroups` decides between titled groups and one plain
 * grid of two columns. The survey appears only once the count is complete and there was at least
 * one insight.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getItemPosition } from '@/features/chat/components/message/getItemPosition';
import { InsightTileGroup } from '@/features/chat/components/message/InsightTileGroup';
import { openWebviewURL } from '@/features/notifications/webview';
import type { Insight } from '@/features/richChat/insight';
import { useAppDispatch } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { Fold } from '@/ui/lists/Fold';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { InsightTileWrapper } from './InsightTileWrapper';
import type { FeedbackSurvey } from './insightsSlice';
import { tilesWidth } from './tilesWidth';

type Props = { insights: readonly Insight[]; feedbackSurvey?: FeedbackSurvey };

/** The findings as tiles, which come in one after the other, by groups where all of them have one. */
export function InsightsCarouselCard({ insights, feedbackSurvey }: Props) {
  const dispatch = useAppDispatch();
  const [count, setCount] = useState(0);
  const isComplete = count >= insights.length;
  // Each run sets one timer, and the raised `count` brings the next run, so the chain ends by
  // itself when complete. The cleanup cancels a pending timer on unmount. If more insights arrive
  // later, `isComplete` turns false and the count goes on from where it stood.
  useEffect(() => {
    if (isComplete) return;
    const next = setTimeout(() => setCount(count + 1), AnimationDurations.short);
    return () => clearTimeout(next);
  }, [count, isComplete]);

  // With four insights and a `count` of 2 this is true, true, false, false.
  const animatedInArray = insights.map((_, index) => index < count);
  const groups = toGroups(insights);
  // The plain grid grows by whole rows of two and starts with one row: a `count` from 0 to 2 gives
  // two tiles, and 3 gives 2 * ceil(1.5) = 4. With an odd number of insights, `slice` simply stops
  // at the last one.
  const rowsShown = insights.slice(0, Math.max(2 * Math.ceil(count / 2), 2));
  return (
    <View style={{ width: tilesWidth(insights.length) }}>
      <Fold duration={AnimationDurations.normal}>
        {groups ? (
          groups.map(({ title, tiles, indexStart }) => (
            <InsightTileGroup key={title} insights={tiles} {...{ title, indexStart, animatedInArray }} />
          ))
        ) : (
          <View style={styles.tiles}>
            {rowsShown.map((insight, index) => (
              <InsightTileWrapper
                key={insight.id}
                insight={insight}
                animateIn={animatedInArray[index] ?? false}
                directions={getItemPosition(index, insights.length)}
              />
            ))}
          </View>
        )}
      </Fold>
      {feedbackSurvey && insights.length > 0 && isComplete && (
        <Moving motion="fadeIn" delay={AnimationDurations.normal}>
          <Text
            centered
            numberOfLines={1}
            accessibilityRole="link"
            color={colors.blue}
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
 * `indexStart` is the position of the group's first tile counted across all groups, which lets a
 * group find its tiles in `animatedInArray`.
 */
type Group = { title: string; tiles: Insight[]; indexStart: number };

/**
 * Gives undefined for an empty list, or as soon as one insight has no category text, and the card
 * then falls back to the plain grid. Groups stand in the order in which their titles first occur,
 * since a `Set` keeps insertion order.
 */
function toGroups(insights: readonly Insight[]): Group[] | undefined {
  const titleOf = ({ categoryGroupName: name }: Insight) => (name as { text?: string } | undefined)?.text;
  if (!insights.length || !insights.every(titleOf)) return undefined;
  let indexStart = 0;
  return [...new Set(insights.map(insight => titleOf(insight)!))].map(title => {
    const tiles = insights.filter(insight => titleOf(insight) === title);
    // Already moved on to the next group here, hence the subtraction below: groups of 3 and 2
    // tiles start at 0 and 3.
    indexStart += tiles.length;
    return { title, tiles, indexStart: indexStart - tiles.length };
  });
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  survey: { padding: 12 },
});
