/*
 * Draws the shell that tiles share and turns a touch into an insight press. A press dispatches
 * `onInsightPress`; the store then marks the insight as pressed today or loading, and the changed
 * `insight` comes back as a prop that switches the badge and the loading cover. Appearing and
 * leaving are style transitions driven by `animateIn`. The time of the last press is kept outside
 * the component, so all tiles on the screen share one guard against double taps.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { addMetadata, SessionRecordingEventName } from '@/analytics/sessionRecording';
import { onInsightPress } from '@/features/assistant/chat/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { styleConstants } from '@/ui/tokens/sharedStyles';
import type { Insight } from '../insight';
import { TILE_HEIGHT, TILES_WIDTH } from '../tilesWidth';
import { contrastTo } from './contrastTo';

export type TileProps = {
  insight: Insight;
  /** False: it waits outside, unseen. */
  animateIn: boolean;
  /** From where it comes, see `getItemPosition`. */
  directions: { horizontal: number; vertical: number };
  /** A sample: a press is only noted. */
  noInteraction?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * How far off a hidden tile waits, in points, for a direction of 1: horizontal -1 and vertical 0
 * put it 100 points to the left.
 */
const DISTANCE = 100;
/** The second tap of a double tap means the same as the first, in milliseconds. */
const DOUBLE_TAP = 500;
/** On any tile: what the first tap brings into the conversation moves another one under the finger. */
let pressedAt = Number.NEGATIVE_INFINITY;
/** Told by the touch itself: a busy script hears of it late. */
const timeOf = (event?: GestureResponderEvent) =>
  event?.nativeEvent?.timestamp ?? event?.timeStamp ?? Date.now();

/** What all tiles have in common: their ground, what kind of finding it is, whether it was pressed today. */
export function BaseTile({ children, ...props }: TileProps & { children: ReactNode }) {
  const { insight, animateIn, directions, noInteraction = false, style } = props;
  const { backgroundColor, secondaryBackgroundColor, backgroundUrl, triggeredToday, tileTypeKey } = insight;
  const dispatch = useAppDispatch();

  const press = (event?: GestureResponderEvent) => {
    // Returns before the double tap guard, so pressing a sample neither reaches the store nor
    // blocks a real tile.
    if (noInteraction) {
      logEventDeprecated(AnalyticEvents.INSIGHTS_TILE_FAKE_BUTTON_PRESSED, { key: tileTypeKey });
      return;
    }
    const time = timeOf(event);
    // After a press at 1000, a tap at 1300 is dropped. One at 1600 counts, since a dropped tap
    // doesn't move `pressedAt` and the distance is 600. The absolute value matters when the
    // event's time and `Date.now()` run on different clocks: a time far behind the last one is
    // then a new press, where a plain difference would be negative and block it. The very first
    // press is infinitely far from the starting value.
    if (Math.abs(time - pressedAt) < DOUBLE_TAP) return;
    pressedAt = time;
    dispatch(onInsightPress(insight));
    // `triggeredToday` is the value from before this press: `insight` is the one this render was
    // given, and the dispatch above doesn't change it.
    logEventDeprecated(AnalyticEvents.INSIGHTS_TILE_BUTTON_PRESSED, {
      key: tileTypeKey,
      triggeredToday,
      data: insight,
    });
    addMetadata(SessionRecordingEventName.INSIGHT_TILE_PRESSED, { key: tileTypeKey });
  };

  const { horizontal, vertical } = directions;
  // With reduced motion the tile waits in its final place, so only its opacity changes.
  const distance = useReducedMotion() ? 0 : DISTANCE;
  // The same two steps in the same order as the resting transform, so that the transition has
  // matching values to run between.
  const away = [{ translateX: horizontal * distance }, { translateY: vertical * distance }];
  const Area = noInteraction ? Pressable : Touchable;
  return (
    <Animated.View
      aria-hidden={!animateIn}
      style={[
        styles.frame,
        {
          opacity: animateIn ? 1 : 0,
          transform: animateIn ? [{ translateX: 0 }, { translateY: 0 }] : away,
          pointerEvents: animateIn ? 'auto' : 'none',
        },
        style,
      ]}
    >
      <Area
        accessibilityRole="button"
        onPress={press}
        style={[styles.tile, { backgroundColor: backgroundColor ?? rebrandColors.white }]}
      >
        <View style={styles.ground}>
          {backgroundColor && secondaryBackgroundColor && (
            <CustomGradient
              gradient={[backgroundColor, secondaryBackgroundColor]}
              start={{ x: 0, y: 0.25 }}
              end={{ x: 0, y: 0.75 }}
              style={StyleSheet.absoluteFill}
            />
          )}
          {backgroundUrl && <ImageRemote src={backgroundUrl} style={styles.picture} />}
        </View>
        <Header
          uppercase
          numberOfLines={1}
          size={12}
          lineHeight={12}
          weight={HeaderWeight.BOLD}
          color={contrastTo(backgroundColor)}
          style={[styles.category, { textAlign: insight.alignCategoryText ?? 'center' }]}
        >
          {insight.categoryText}
        </Header>
        <View style={styles.content}>{children}</View>
        <Badge isDone={Boolean(triggeredToday)} align={insight.alignArrowIcon} />
        <CardLoading isLoading={Boolean(insight.isLoading)} />
      </Area>
    </Animated.View>
  );
}

const { green, black, white } = rebrandColors;

/** An arrow, and a tick once the finding was pressed today. */
const Badge = ({ isDone, align }: { isDone: boolean; align?: Insight['alignArrowIcon'] }) => (
  <Bubble size={24} color={isDone ? green : black} style={[styles.badge, { alignSelf: align ?? 'center' }]}>
    {isDone ? (
      <SVGComponent
        name={SVGName.TICK_THIN_CIRCLE}
        width={16}
        height={16}
        fillColor={green}
        strokeColor={black}
      />
    ) : (
      <SVGComponent name={SVGName.ARROW_THICK} width={14} height={14} fillColor={white} />
    )}
  </Bubble>
);

/**
 * The cover stays mounted, as its opacity could not fade otherwise. The spinner is there only
 * while loading, so it is gone at once when the cover begins to fade. The cover takes no touches;
 * they go to the tile beneath.
 */
const CardLoading = ({ isLoading }: { isLoading: boolean }) => (
  <Animated.View style={[styles.cover, { opacity: isLoading ? 1 : 0 }]}>
    {isLoading && <LoadingSpinner style={styles.spinner} />}
  </Animated.View>
);

const RADIUS = styleConstants.bubbleRadius;
/**
 * Rounded down so that two tiles always fit side by side: a width of 325 gives 162 each, 324
 * together.
 */
const WIDTH = Math.floor(TILES_WIDTH / 2);
/**
 * Tile, ground and cover share these corners, or one would show past another. The clipping sits on
 * the ground and not on the tile, because on iOS it would cut off the tile's shadow too.
 */
const shape = { borderRadius: RADIUS, borderBottomLeftRadius: 0 };

/**
 * The frame's padding of 10 to the right and below is the gap between tiles: in a frame 162 wide
 * the visible tile measures 152.
 */
const styles = StyleSheet.create({
  frame: {
    width: WIDTH,
    height: TILE_HEIGHT,
    paddingRight: 10,
    paddingBottom: 10,
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: 250,
    transitionTimingFunction: 'ease-out',
  } as object,
  tile: {
    flex: 1,
    ...shape,
    ...castShadow({ color: black, x: 0, y: 0, blur: 10, opacity: 0.25 }, { elevation: 0 }),
  },
  ground: { ...StyleSheet.absoluteFill, ...shape, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  category: { width: '100%', paddingTop: 12, paddingHorizontal: 12 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: { marginBottom: 8, marginHorizontal: 12 },
  cover: {
    ...StyleSheet.absoluteFill,
    ...shape,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.normal,
  } as object,
  spinner: { width: 50, height: 50 },
});
