/*
 * Draws a block of one emoji and from time to time slides some tiles by one place. A single state,
 * the current move, drives it: one interval sets it, a second clears it, and a style transition
 * animates both ways. Each tile always carries four neighbours, which stay clipped until it moves.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { randomness } from '@/platform/randomness';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useInterval } from '@/utils/hooks';
import {
  EMOJI_GRID,
  EMOJI_SIZE,
  getLinearValue,
  getRandomBoolean,
  getRowOrColumnOfTiles,
} from './emojiTiles';

const PAUSE = 2000;
/**
 * Lies only below or to the right of some tiles. Tile 5 shows it when moving up, tile 3 when
 * moving left and tile 0 in both cases; a tile that moves down or right shows the plain emoji.
 */
const SURPRISE = '💩';
const [rows, columns] = EMOJI_GRID;
/**
 * A whole number from 0 to count - 1, as long as the random number stays below 1: 0.99 * 6 is
 * floored to 5.
 */
const pick = (count: number) => Math.floor(randomness.number() * count);

/**
 * The tiles are numbers within the grid. In the moves made below, one of x and y is 0 and the
 * other is 1 or -1, counted in tiles.
 */
type Move = { tiles: number[]; x: number; y: number };

/** Usually one tile moves, and now and then a whole line. */
function someMove(): Move {
  const direction = getRandomBoolean() ? 1 : -1;
  const [x, y] = getRandomBoolean() ? [direction, 0] : [0, direction];
  // True when the random number is below 0.1, about one time in ten if the numbers are evenly
  // spread.
  const isLine = randomness.number() * 10 < 1;
  const tiles = isLine
    ? getRowOrColumnOfTiles(getRandomBoolean(), columns, pick(rows))
    : [pick(rows * columns)];
  return { tiles, x, y };
}

/** A block of one emoji, whose tiles slide aside now and then to show what is beside them. */
export function EmojiGrid({ emoji }: { emoji: string }) {
  const [move, setMove] = useState<Move>();
  // With reduced motion the first interval gets no period, so no move is started and the block
  // rests.
  const isStill = useReducedMotion();
  useInterval(() => setMove(someMove()), isStill ? undefined : PAUSE);
  // Half way through its time the tile goes back.
  useInterval(() => setMove(undefined), move ? AnimationDurations.normal : undefined);

  return (
    <View aria-hidden>
      {Array.from({ length: rows }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place
        <View key={row} style={styles.row}>
          {Array.from({ length: columns }, (_, column) => {
            // The same numbering as in move.tiles, by which a tile finds out whether it takes
            // part.
            const index = getLinearValue(row, column, columns);
            // A tile at rest gets an explicit 0, 0, not a missing transform, so the way back is a
            // transition to a value like the way out.
            const { x, y } = move?.tiles.includes(index) ? move : { x: 0, y: 0 };
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              <View key={column} style={styles.tile}>
                <Animated.View
                  style={[
                    styles.content,
                    { transform: [{ translateX: EMOJI_SIZE * x }, { translateY: EMOJI_SIZE * y }] },
                  ]}
                >
                  <Text style={styles.emoji}>{emoji}</Text>
                  <Text style={[styles.emoji, styles.neighbour, { top: -EMOJI_SIZE }]}>{emoji}</Text>
                  <Text style={[styles.emoji, styles.neighbour, { top: EMOJI_SIZE }]}>
                    {index % 5 === 0 ? SURPRISE : emoji}
                  </Text>
                  <Text style={[styles.emoji, styles.neighbour, { left: -EMOJI_SIZE }]}>{emoji}</Text>
                  <Text style={[styles.emoji, styles.neighbour, { left: EMOJI_SIZE }]}>
                    {index % 3 === 0 ? SURPRISE : emoji}
                  </Text>
                </Animated.View>
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * The tile's hidden overflow is what keeps the neighbours out of sight. The cast lets the
 * transition properties past the style types.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  tile: { height: EMOJI_SIZE, overflow: 'hidden' },
  content: {
    transitionProperty: 'transform',
    transitionDuration: AnimationDurations.normal,
    transitionTimingFunction: 'ease-in-out',
  } as object,
  emoji: { fontSize: EMOJI_SIZE, lineHeight: 60 },
  neighbour: { position: 'absolute' },
});
