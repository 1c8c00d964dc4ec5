/*
 * Draws one picture, a square grid of copies or nine moving pieces, and can lay a block of emoji
 * over the corner. The size becomes known in two steps: the layout gives the row's width, and the
 * loaded image gives the aspect ratio. Until then the picture is mounted at a tiny size, since it
 * must load before it can be measured. In each case the outer Clip fades the whole in, and pieces
 * fly in within it.
 */
import { Image as CachedImage } from 'expo-image';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import { pictureNamed, toCachedSource } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { alignmentOptions, type FlowFields, ImageTransitions } from '../flow/richChatFlow';
import { EmojiGrid } from './EmojiGrid';
import { EMOJI_SIZE } from './emojiTiles';

const { second, normal } = AnimationDurations;
const options = { delay: normal };
/**
 * Shared with the options above by all the motions here, so the picture, its pieces and the emoji
 * start and arrive together.
 */
const course: Parameters<typeof timeline>[1] = [0, { to: 1, over: second }];

/**
 * Halfway the picture is turned by -1 degree at a scale of 0.95; at 1 both are back to rest.
 */
const appear = timeline(
  progress => ({
    opacity: progress,
    transform: [{ rotate: `${-2 * (1 - progress)}deg` }, { scale: 0.9 + 0.1 * progress }],
  }),
  course,
  options,
);
const fadeIn = timeline(opacity => ({ opacity }), course, options);

type Size = { width: number; height: number };
/**
 * Not zero and not absent: the image has to be mounted for onLoad to deliver the aspect ratio.
 */
const unknownSize: Size = { width: 1, height: 1 };

/** A picture, small copies of it side by side, or one that comes together from nine pieces. */
export function ImageMessage(props: FlowFields['image']) {
  const { url, name, emoji, align, fullWidth, gridSize, imageTransition } = props;
  const [rowWidth, setRowWidth] = useState(0);
  const [aspectRatio, setAspectRatio] = useState<number>();
  const isTiled = imageTransition === ImageTransitions.TILE;
  // The tile transition ignores gridSize and uses 3, which Piece counts on. Otherwise 2.7 gives 2,
  // and a missing, zero or negative size gives 1.
  const perSide = isTiled ? 3 : Math.max(1, Math.floor(gridSize || 1));

  const width = fullWidth ? rowWidth : 0.65 * rowWidth;
  const whole = aspectRatio && width ? { width, height: width / aspectRatio } : unknownSize;
  // The copies together fill the box of the single picture. A row of 400 without fullWidth gives a
  // width of 260; at a ratio of 2 the whole is 260 by 130, and with two per side each copy is 130
  // by 65.
  const tile = aspectRatio ? { width: whole.width / perSide, height: whole.height / perSide } : unknownSize;

  // A url wins over a name. With no source only the emoji can appear.
  const source = url ? { uri: url } : pictureNamed(name);
  // Pieces ask for the whole size, copies for the tile size. A reported width or height of 0 is
  // ignored, as it would give a useless ratio.
  const picture = (size: Size) => (
    <CachedImage
      source={toCachedSource(source)}
      accessibilityLabel=""
      contentFit="contain"
      onLoad={({ source: { width, height } }) => width && height && setAspectRatio(width / height)}
      style={size}
    />
  );

  return (
    <View
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      style={{ alignItems: alignmentOptions[align ?? 'left'] }}
    >
      {source && (
        <Clip motion={appear}>
          {places(perSide).map(row => (
            <View key={row} style={styles.row}>
              {places(perSide).map(column =>
                isTiled ? (
                  <Piece key={column} {...{ row, column, whole, tile }}>
                    {picture(whole)}
                  </Piece>
                ) : (
                  <View key={column}>{picture(tile)}</View>
                ),
              )}
            </View>
          ))}
        </Clip>
      )}
      {emoji && (
        <Clip motion={fadeIn} style={styles.emoji}>
          <EmojiGrid emoji={emoji} />
        </Clip>
      )}
    </View>
  );
}

const places = (count: number) => Array.from({ length: count }, (_, place) => place);

type PieceProps = { row: number; column: number; whole: Size; tile: Size; children: React.ReactNode };

/**
 * A window on one of nine parts of the picture. Its row decides from how far right it comes, its column, from how low.
 */
function Piece({ row, column, whole, tile, children }: PieceProps) {
  // In a whole of 260 by 130, the piece at row 1, column 2 starts 130 to the right and 0 below,
  // while row 2, column 2 only turns and grows in place. The sizes are dependencies because the
  // offsets must be worked out anew once the picture has been measured.
  const fly = useMemo<Motion>(() => {
    const [x, y] = [((2 - row) / 2) * whole.width, ((2 - column) / 2) * whole.height];
    return timeline(
      progress => ({
        transform: [
          { translateX: x * (1 - progress) },
          { translateY: y * (1 - progress) },
          { rotate: `${10 * (1 - progress)}deg` },
          { scale: progress },
        ],
      }),
      course,
      options,
    );
  }, [row, column, whole.width, whole.height]);
  // The window has the size of one tile, and the full picture is shifted behind it. With tiles of
  // 80 by 40, row 1 and column 2 give margins of -160 and -40.
  return (
    <Clip motion={fly} style={[styles.piece, tile]}>
      <View style={{ marginLeft: -column * tile.width, marginTop: -row * tile.height }}>{children}</View>
    </Clip>
  );
}

/**
 * The emoji block hangs over the right edge by half a tile and takes no room in the layout.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  piece: { overflow: 'hidden' },
  emoji: { position: 'absolute', top: 0, right: -EMOJI_SIZE / 2 },
});
