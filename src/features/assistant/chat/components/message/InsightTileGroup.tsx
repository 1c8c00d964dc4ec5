import { StyleSheet, View } from 'react-native';
import { InsightTileWrapper } from '@/features/assistant/insights/InsightTileWrapper';
import type { Insight } from '@/features/assistant/insights/insight';
import { tilesWidth } from '@/features/assistant/insights/tilesWidth';
import { Animated } from '@/ui/animation/css';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { AnimationDurations } from '@/ui/tokens/durations';
import { getItemPosition } from './getItemPosition';

type Props = {
  /** For each tile of the whole card, whether it has come in. */
  animatedInArray: readonly boolean[];
  insights: readonly Insight[];
  title: string;
  /** The place of the group's first tile in the card. */
  indexStart: number;
};

/** Findings of one kind. The title comes in with the first of them. */
export const InsightTileGroup = ({ animatedInArray, insights, title, indexStart }: Props) => (
  <View style={{ width: tilesWidth(insights.length) }}>
    <Animated.View style={[styles.title, { opacity: animatedInArray[indexStart] ? 1 : 0 }]}>
      <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD} numberOfLines={1}>
        {title}
      </Header>
    </Animated.View>
    <View style={styles.tiles}>
      {insights.map((insight, index) => (
        <InsightTileWrapper
          key={`insight_tile_${insight.id}`}
          insight={insight}
          animateIn={animatedInArray[indexStart + index] ?? false}
          directions={getItemPosition(indexStart + index, animatedInArray.length)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: {
    paddingTop: 14,
    paddingBottom: 8,
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.normal,
  } as object,
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
});
