/*
 * Draws one insight as a tile of half the available width that fades and slides into its place.
 * The parent sets the moment: when `animateIn` turns true, opacity and offset change together and
 * the transition in the styles carries the tile across. A press dispatches `onInsightPress` with
 * the whole insight.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { Insight } from '@/features/richChat/insight';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { styleConstants } from '@/ui/tokens/sharedStyles';
import { onInsightPress } from './insightPress';

type Props = {
  insight: Insight;
  animateIn: boolean;
  /** From where it comes, see `getItemPosition`. */
  directions: { horizontal: number; vertical: number };
};

/** One finding, to press. */
export function InsightTileWrapper({ insight, animateIn, directions }: Props) {
  const dispatch = useAppDispatch();
  const { horizontal, vertical } = directions;
  // The directions are factors of `DISTANCE`: a horizontal -1 with a vertical 0 starts the tile
  // 100 points to the left of its place.
  const away = [{ translateX: horizontal * DISTANCE }, { translateY: vertical * DISTANCE }];
  // Lists the same transforms in the same order as `away`, so each can be animated into its
  // counterpart.
  const here = [{ translateX: 0 }, { translateY: 0 }];
  return (
    <Animated.View style={[styles.frame, { opacity: animateIn ? 1 : 0, transform: animateIn ? here : away }]}>
      <Touchable
        accessibilityRole="button"
        onPress={() => dispatch(onInsightPress(insight))}
        style={styles.tile}
      >
        <Text weight={TextWeight.SEMIBOLD} numberOfLines={3}>
          {insight.displayName ?? insight.name}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const DISTANCE = 100;

/**
 * Reanimated's view reads the transition fields in `frame`; without them the tile would jump into
 * place.
 */
const styles = StyleSheet.create({
  frame: {
    width: '50%',
    padding: 4,
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: 250,
  } as object,
  tile: {
    height: 96,
    padding: 12,
    justifyContent: 'flex-end',
    borderRadius: styleConstants.bubbleRadius,
    backgroundColor: rebrandColors.trustyBlue,
  },
});
