/*
 * Lets one card at a time be rated by a drag or a button, and flies it away before the caller
 * hears of it. A drag moves a shared distance off the script thread; letting go and pressing a
 * button both end in one action, which locks the stack, starts the flight and, on arrival, moves
 * the shared position on and reports the rating. The caller must then raise `currentIndex` by
 * exactly one, because the shared position has moved already and the cards go by both. Only the
 * places near the top are drawn, with the summary behind them.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { platformUtils } from '@/state/deviceInformation';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnOpen } from '@/utils/hooks';
import {
  StackThreshold,
  ZorbinDataType,
  ZorbinInteractionType,
  type ZorbinItem,
  ZorbinRating,
} from './swipeCardEnums';
import { MOVEMENT_BEFORE_ACTIVATED, playZorbinIntro } from './swipeMotion';
import type { CardPlace, StackMotion } from './ZorbinStackCard';
import { ZorbinSummaryCard } from './ZorbinSummaryCard';
import { ZorbinTransactionCard } from './ZorbinTransactionCard';

const { NONE, LEFT, RIGHT, BOTTOM } = StackThreshold;
const { SWIPE, PRESS } = ZorbinInteractionType;

type Props<Item extends ZorbinItem> = {
  /** Of the message that the game belongs to. */
  uuid: string;
  /** The last one lies on top. */
  data: readonly Item[];
  /** How many have been rated. */
  currentIndex: number;
  dataType?: ZorbinDataType;
  /** How far to either side a card must be dragged to be rated: a negative and a positive number of points. */
  leftThreshold: number;
  rightThreshold: number;
  /** A card has been rated. Of a bill it also gives the id. */
  onThresholdRelease: (rating: ZorbinRating, itemId?: string) => void;
  onSummaryPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * A neutral rating has no swipe of its own: the card goes to the bottom only from a button.
 */
const ratings = {
  [LEFT]: ZorbinRating.NEGATIVE,
  [BOTTOM]: ZorbinRating.NEUTRAL,
  [RIGHT]: ZorbinRating.POSITIVE,
};
type Flight = keyof typeof ratings;
/**
 * The reverse of `ratings`, for buttons: they know the rating and need the direction. Both tables
 * must agree, or a press would report another rating than the one chosen.
 */
const flights: Record<ZorbinRating, Flight> = {
  [ZorbinRating.NEGATIVE]: LEFT,
  [ZorbinRating.NEUTRAL]: BOTTOM,
  [ZorbinRating.POSITIVE]: RIGHT,
};

/** Cards to be swiped to one side or the other, or rated with a button. What remains tells that all are done. */
export function ZorbinStack<Item extends ZorbinItem>(props: Props<Item>) {
  const { data, currentIndex, leftThreshold, rightThreshold, style } = props;
  // Kept from the first render, so a later change of the prop has no effect on copy, keys or
  // logging.
  const [dataType] = useState(props.dataType ?? ZorbinDataType.TRANSACTIONS);
  const { width } = useWindowDimensions();
  // Decides the stamp and the lit button of the top card. It follows the drag, and is also set
  // when a button is pressed.
  const [currentThreshold, setCurrentThreshold] = useState<StackThreshold>(NONE);
  const [isAnimating, setIsAnimating] = useState(false);
  // Guards the script thread, where a ref changes at once; `isFlying` tells the same to the
  // gesture callbacks, which run elsewhere.
  const isLocked = useRef(false);
  const isDone = currentIndex >= data.length;

  // Both positions start at `currentIndex`, so a game that was left halfway opens on the right
  // card. Later renders don't reset them; only a flight moves them on.
  const motion: StackMotion = {
    distance: useSharedValue(0),
    top: useSharedValue(currentIndex),
    front: useSharedValue(currentIndex),
    isFalling: useSharedValue(false),
  };
  const { distance, top, front, isFalling } = motion;
  const isFlying = useSharedValue(false);
  const heldAt = useSharedValue(0);
  const touchedAt = useSharedValue(0);
  const threshold = useSharedValue<StackThreshold>(NONE);

  // The intro moves the same `distance` as a finger does, so touching the stack stops it.
  useOnOpen(() => {
    if (!isDone) playZorbinIntro(distance, leftThreshold, rightThreshold);
    return () => cancelAnimation(distance);
  });

  const onActionComplete = (flight: Flight, interaction: ZorbinInteractionType) => {
    const rating = ratings[flight];
    const isBill = dataType === ZorbinDataType.BILLS;
    setCurrentThreshold(NONE);
    // Items are rated from the end of the list: of three, the first to go is number 2, then 1,
    // then 0.
    props.onThresholdRelease(rating, isBill ? data[data.length - 1 - currentIndex]?.id : undefined);
    isLocked.current = false;
    setIsAnimating(false);
    if (isBill) logProgress(rating, interaction, currentIndex + 1, data.length);
  };

  /** From here to the end of the flight nothing else is taken. */
  const triggerAction = (flight: Flight, interaction: ZorbinInteractionType) => {
    // A second press, or a swipe let go during a flight, ends here, so one card can't be rated
    // twice.
    if (isLocked.current || isDone) return;
    isLocked.current = true;
    isFlying.value = true;
    isFalling.value = flight === BOTTOM;
    setIsAnimating(true);
    setCurrentThreshold(flight);
    // The card behind starts growing while the top one leaves. With `front` going from 0 to 1, the
    // card at position 1 grows from 0.75 to its full size.
    front.value = withSpring(currentIndex + 1, { duration: AnimationDurations.long });
    // Sideways the card travels a whole window width; downwards 100 points are enough, since it
    // has faded out by then.
    distance.value = withTiming(
      { [LEFT]: -width, [RIGHT]: width, [BOTTOM]: 100 }[flight],
      { duration: interaction === SWIPE ? AnimationDurations.short : AnimationDurations.normal },
      hasArrived => {
        // A flight that was cancelled or replaced reports no rating.
        if (!hasArrived) return;
        // All in one frame: the card that has gone must not be seen coming back.
        top.value += 1;
        distance.value = 0;
        isFalling.value = false;
        isFlying.value = false;
        scheduleOnRN(onActionComplete, flight, interaction);
      },
    );
  };
  const release = (distanceReached: number) => {
    // A button may have been pressed between the end of the drag and this call, which comes from
    // another thread.
    if (isLocked.current) return;
    if (distanceReached <= leftThreshold) triggerAction(LEFT, SWIPE);
    else if (distanceReached >= rightThreshold) triggerAction(RIGHT, SWIPE);
    else {
      // The system may have taken the card from the finger, as a call does, when it was stamped already.
      setCurrentThreshold(NONE);
      distance.value = withSpring(0, { duration: AnimationDurations.normal });
    }
  };

  const pan = Gesture.Pan()
    .withTestId('zorbin_stack')
    .enabled(!isDone)
    .onBegin(({ absoluteX }) => {
      // Touching a flying card must not cancel its flight, because the rating is reported only on
      // arrival.
      if (isFlying.value) return;
      cancelAnimation(distance);
      // The card may be away from its place, in the intro or springing back. Held at 10 and
      // touched at 200, it lies at 10 + 230 - 200 = 40 when the finger is at 230, instead of
      // jumping to 30.
      heldAt.value = distance.value;
      touchedAt.value = absoluteX;
    })
    .onUpdate(({ absoluteX }) => {
      if (isFlying.value) return;
      distance.value = heldAt.value + absoluteX - touchedAt.value;
      // A threshold counts as soon as it is reached: with -25 and 25, -25 is left, 24 is none and
      // 25 is right.
      const left = distance.value <= leftThreshold && LEFT;
      const reached = left || (distance.value >= rightThreshold ? RIGHT : NONE);
      // Goes to the script thread only when a threshold is crossed, not on each move.
      if (reached === threshold.value) return;
      threshold.value = reached;
      scheduleOnRN(setCurrentThreshold, reached);
    })
    .onFinalize((_, isDragged) => {
      threshold.value = NONE;
      // A touch that never became a drag, or was taken away, counts as 0. That lies between the
      // thresholds, so the card springs back unrated.
      if (!isFlying.value) scheduleOnRN(release, isDragged ? distance.value : 0);
    });
  // Android hands the stack every move that begins on it.
  const drag = platformUtils.isAndroid()
    ? pan.minDistance(MOVEMENT_BEFORE_ACTIVATED)
    : pan.activeOffsetX([-MOVEMENT_BEFORE_ACTIVATED, MOVEMENT_BEFORE_ACTIVATED]);

  const placeOf = (position: number): CardPlace => ({
    position,
    isActive: position === currentIndex,
    isNext: position === currentIndex + 1,
    willBecomeActive: position === currentIndex + 1 && isAnimating,
    willBecomeNext: position === currentIndex + 2 && isAnimating,
  });
  // At rest two places are drawn, in flight a third. With three items and `currentIndex` 0 these
  // are 0 and 1, then also 2; the summary, at 3, first appears during the second flight.
  const shouldCardRender = (place: CardPlace) => place.isActive || place.isNext || place.willBecomeNext;

  const summary = placeOf(data.length);
  const shared = { dataType, motion, leftThreshold, rightThreshold, style };
  return (
    <GestureDetector gesture={drag} touchAction={platformUtils.isAndroid() ? 'none' : 'pan-y'}>
      <View collapsable={false} style={styles.area}>
        {shouldCardRender(summary) && (
          <ZorbinSummaryCard {...shared} place={summary} data={data} onPress={props.onSummaryPress} />
        )}
        {data.map((item, index) => {
          // Turns the list around: the last item gets position 0. As later children are drawn over
          // earlier ones, it also lies on top.
          const place = placeOf(data.length - 1 - index);
          if (!shouldCardRender(place)) return null;
          return (
            <ZorbinTransactionCard
              {...shared}
              key={`${dataType}-${props.uuid}-${place.position}`}
              place={place}
              item={item}
              currentRating={
                place.isActive && currentThreshold !== NONE ? ratings[currentThreshold] : undefined
              }
              onActionPress={rating => triggerAction(flights[rating], PRESS)}
            />
          );
        })}
      </View>
    </GestureDetector>
  );
}

/**
 * Used for bills only. The count includes the card just rated, so the first of five gives 1/5 and
 * the fifth also logs the completion.
 */
function logProgress(rating: ZorbinRating, interaction: ZorbinInteractionType, count: number, total: number) {
  const { BILLS_ZWIDDLE_SWIPE_RATING, BILLS_ZWIDDLE_CLICK_RATING } = AnalyticEvents;
  logEventDeprecated(interaction === SWIPE ? BILLS_ZWIDDLE_SWIPE_RATING : BILLS_ZWIDDLE_CLICK_RATING, {
    rating,
    progress: `${count}/${total}`,
  });
  if (count === total) logEventDeprecated(AnalyticEvents.BILLS_ZWIDDLE_COMPLETED_RATINGS);
}

const styles = StyleSheet.create({ area: { width: '100%', height: 300 } });
