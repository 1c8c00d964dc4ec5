/*
 * Shows rows of sample tiles, shrunk and without interaction, that drift sideways in a loop. Sizes
 * follow from the scale and the number of samples; together with the window's width they give how
 * far a row may travel. Even rows take one motion and odd rows its mirror image, so neighbours
 * move against each other.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import { AnimationDurations } from '@/ui/tokens/durations';
import { InsightTileWrapper } from '../InsightTileWrapper';
import { TILE_HEIGHT, TILES_WIDTH } from '../tilesWidth';
import { sampleTiles } from './sampleTiles';

const { splashScreenRedirect: LEG } = AnimationDurations;
const inPlace = { horizontal: 0, vertical: 0 };

const ROWS = 2;

type Props = { isSmall?: boolean | null; numberOfRows?: number | null };

/** Rows of sample tiles that slide past each other. */
export default function TilePreviewCarousel({ isSmall, ...props }: Props) {
  const numberOfRows = props.numberOfRows ?? ROWS;
  const scale = isSmall ? 0.3 : 0.8;
  // A transform shrinks only what is drawn, not the room it takes, so each tile sits in a slot of
  // the scaled size. With a tiles width of 320 and a scale of 0.3 the slot is 48 wide. Scaling
  // from the top left corner makes the tile fill it.
  const slot = { width: (TILES_WIDTH / 2) * scale, height: TILE_HEIGHT * scale };
  const rowWidth = slot.width * sampleTiles.length;
  const { width } = useWindowDimensions();
  const [there, back] = useMemo(() => {
    // Rows are centred, so this shift brings a row's end just to the edge of the window: a row of
    // 1000 in a window of 400 overhangs by 300 on either side.
    const reach = (rowWidth - width) / 2;
    // A single row starts in the middle; with more rows they start at opposite ends.
    const start = numberOfRows === 1 ? 0 : -1;
    return [reach, -reach].map(distance =>
      timeline(
        place => ({ transform: [{ translateX: distance * place }] }),
        [start, { to: 1, over: LEG }, { to: -1, over: LEG }],
        { isLoop: true },
      ),
    );
  }, [rowWidth, width, numberOfRows]);

  return (
    <View aria-hidden style={styles.carousel}>
      {Array.from({ length: numberOfRows }, (_, row) => (
        <Clip
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows differ by nothing else
          key={row}
          motion={row % 2 ? back : there}
          style={[styles.row, { width: rowWidth }]}
        >
          {sampleTiles.map(insight => (
            <View key={insight.id} style={slot}>
              <InsightTileWrapper
                insight={insight}
                noInteraction
                animateIn
                directions={inPlace}
                style={{ transform: [{ scale }], transformOrigin: 'top left' }}
              />
            </View>
          ))}
        </Clip>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { alignItems: 'center', marginVertical: 16 },
  row: { flexDirection: 'row' },
});
