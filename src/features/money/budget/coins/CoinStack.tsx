/*
 * Draws a stack of coins that fall into place one after another, over a shadow that spreads as the
 * lowest one lands. CoinStack picks one random delay for the whole stack and hands it to the coins
 * and the shadow; startOf turns it, with a coin's order from the bottom, into the moment that coin
 * sets off. Ghost coins for the target fade in instead of falling, but wait for their turn in the
 * same sequence. The timer that reports completion is calculated from the same durations as the
 * motions, so a change to one must be made in the other as well.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { randomness } from '@/platform/randomness';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { easeIn } from '@/ui/animation/curves';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { BudgetSections } from '../budgetEnums';
import { MAX_SEGMENTS } from '../budgetHelpers';
import { COIN_GRAPH_HEIGHT, COIN_HEIGHT, COIN_WIDTH } from '../budgetVisualConstants';
import { coinLooks } from './coinLooks';

const { standard, normal, long, tiny, zip } = AnimationDurations;
/**
 * The height of one place in the stack: MAX_SEGMENTS of them fill the graph.
 */
const SLOT = COIN_GRAPH_HEIGHT / MAX_SEGMENTS;
const HEIGHT_ABOVE = 350;
const MOST_STRAY = 4;

type Props = {
  /** The top one first. */
  coins: readonly { type: BudgetSections }[];
  /**
   * While this and skipAnimation are both false, the coins are mounted but have opacity 0.
   */
  startAnimation: boolean;
  skipAnimation: boolean;
  /**
   * Comes only from a stack of exactly MAX_SEGMENTS coins, once its top coin has finished.
   */
  onComplete?: () => void;
};

/** Coins that drop onto each other, the lowest first, and their shadow. */
export function CoinStack({ coins, startAnimation, skipAnimation, onComplete }: Props) {
  // An effect event sees the latest onComplete without being a dependency, so a parent that passes
  // a new function on each render doesn't restart the timer.
  const complete = useEffectEvent(() => onComplete?.());
  // Both stacks begin a little apart, and never by the same distance.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each drop has its own
  const delay = useMemo(() => randomness.number() * standard, [startAnimation]);

  const isFull = coins.length === MAX_SEGMENTS;
  const topType = coins[0]?.type;
  useEffect(() => {
    // With skipAnimation a full stack keeps quiet, unless its top coin is a target: then the
    // callback still comes, after the usual time.
    const isDropping = !skipAnimation || topType === BudgetSections.TARGET;
    if (!isFull || !startAnimation || !isDropping) return;
    // In a full stack the top coin has the order MAX_SEGMENTS, so this is the end of its motion:
    // long + zip for a falling coin, or a wait of long and a fade of standard for a ghost.
    const end = setTimeout(
      () => complete(),
      startOf(MAX_SEGMENTS, delay) + long + (topType === BudgetSections.TARGET ? standard : zip),
    );
    return () => clearTimeout(end);
  }, [isFull, topType, startAnimation, skipAnimation, delay]);

  // This has to stay below the hooks, which React needs in the same order on each render.
  if (!coins.length) return null;
  return (
    <View style={styles.stack}>
      <Shadow isShown={startAnimation || skipAnimation} delay={skipAnimation ? 0 : delay} />
      {coins.map(({ type }, place) => (
        <Coin
          // biome-ignore lint/suspicious/noArrayIndexKey: a coin is its place
          key={place}
          type={type}
          place={place}
          order={coins.length - place}
          delay={delay}
          startAnimation={startAnimation}
          skipAnimation={skipAnimation}
        />
      ))}
    </View>
  );
}

/**
 * Order 1 is the lowest coin. Each coin above it starts one tiny later, so the third starts two
 * tiny after the first.
 */
const startOf = (order: number, delay: number) => order * tiny + normal + delay;

type CoinProps = Pick<Props, 'startAnimation' | 'skipAnimation'> & {
  type: BudgetSections;
  /** From the top, and from the bottom. */
  place: number;
  /**
   * Sets the start time, the height and the zIndex together: a later coin lies higher and in
   * front. In a stack of five, place 0 has order 5 and place 4 has order 1.
   */
  order: number;
  delay: number;
};

function Coin({ type, place, order, delay, startAnimation, skipAnimation }: CoinProps) {
  // Maps the random number to a shift around the middle: 0 gives -4, 0.5 gives 0 and 0.75 gives 2.
  // The empty dependencies keep it for as long as the coin is mounted, so a render doesn't make
  // the coin jump.
  const stray = useMemo(() => (2 * randomness.number() - 1) * MOST_STRAY, []);
  const isGhost = type === BudgetSections.TARGET;
  const motion = useMemo(
    () => (isGhost ? appear(stray, startOf(order, delay)) : drop(stray, startOf(order, delay))),
    [isGhost, stray, order, delay],
  );
  // Place 0 is the first coin when counted from one, so it takes the odd picture and place 1 the
  // even one.
  const [odd, even] = coinLooks[type].coins;
  const slot: ViewStyle = { bottom: (order - 1) * SLOT - 5, zIndex: order };
  const coin = (
    <Image name={place % 2 ? even : odd} width={COIN_WIDTH} height={COIN_HEIGHT} style={styles.picture} />
  );
  if (skipAnimation) return <View style={[styles.coin, slot, { left: stray }]}>{coin}</View>;
  return (
    <Clip motion={startAnimation ? motion : undefined} style={[styles.coin, slot, styles.unseen]}>
      {coin}
    </Clip>
  );
}

const at = (x: number, y: number) => ({ transform: [{ translateX: x }, { translateY: y }] });
/**
 * Rounds to two decimals: 1 of 3 becomes 33.33%.
 */
const percent = (time: number, of: number) => `${Math.round((1e4 * time) / of) / 100}%`;

/** Falls, and slips to where it lies. */
function drop(stray: number, delay: number): Motion {
  // The fall takes long, and the slip sideways takes the zip that is left. The keyframe at
  // standard only sets opacity, so a coin is fully visible while its fall goes on.
  const duration = long + zip;
  return {
    keyframes: {
      '0%': { opacity: 0, ...at(0, -HEIGHT_ABOVE), animationTimingFunction: easeIn },
      [percent(standard, duration)]: { opacity: 1 },
      [percent(long, duration)]: { opacity: 1, ...at(0, 0) },
      '100%': { opacity: 1, ...at(stray, 0) },
    },
    duration,
    delay,
  };
}

/** What is left of a limit doesn't fall: it fades in when its turn to land has come. */
const appear = (stray: number, delay: number): Motion => ({
  keyframes: { from: { opacity: 0, ...at(stray, 0) }, to: { opacity: 1, ...at(stray, 0) } },
  duration: standard,
  delay: delay + long,
});

/**
 * Squashes the round shadow into an ellipse: at size 1 it is 0.95 as wide and 0.2 as high, and at
 * size 0 nothing is left of it.
 */
const flat = (size: number) => ({ transform: [{ scaleX: 0.95 * size }, { scaleY: 0.2 * size }] });

function Shadow({ isShown, delay }: { isShown: boolean; delay: number }) {
  // normal + tiny + delay equals startOf(1, delay), and the duration equals the fall, so the
  // shadow is full when the lowest coin touches down.
  const grow = useMemo<Motion>(
    () => ({ keyframes: { from: flat(0), to: flat(1) }, duration: long, delay: normal + tiny + delay }),
    [delay],
  );
  return <Clip motion={isShown ? grow : undefined} style={[styles.shadow, !isShown && flat(0)]} />;
}

const styles = StyleSheet.create({
  stack: { width: COIN_WIDTH, height: '100%' },
  coin: { position: 'absolute' },
  // For each frame of a chart that moves, a browser looks at all that is moved or cut off within it.
  picture: { overflow: 'visible' },
  unseen: { opacity: 0 },
  shadow: {
    position: 'absolute',
    bottom: -2 * SLOT,
    width: COIN_WIDTH,
    height: COIN_WIDTH,
    borderRadius: COIN_WIDTH / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
});
