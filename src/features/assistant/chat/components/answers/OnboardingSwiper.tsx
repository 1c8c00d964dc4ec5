/*
 * Turns a sideways drag or a press on a thumb into a yes or no answer, and animates a small deck
 * of cards along with it. The drag writes the card's offset, then hands the final distance to
 * release, which springs the card back or calls answer. Answer flies the card out, moves the two
 * cards behind it forward and sends the message when the flight is over. If that message fails,
 * the cards return to their places and the question can be answered again.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  FadeIn,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  calculateRotateIntopolation,
  MOVEMENT_BEFORE_ACTIVATED,
  playZorbinIntro,
} from '@/features/assistant/richChat/swipe/swipeMotion';
import { randomness } from '@/platform/randomness';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { ChatMessageRecord } from '../../chatMessage';
import { sendMessage } from '../../state/actions';
import { selectHasFailed } from '../../state/selectors';
import { LoadingCard, OnboardingSwiperCard, SWIPER_RATING } from './OnboardingSwiperCard';

/** Sideways points that make a drag an answer. */
const THRESHOLD = 25;

type Props = {
  message: ChatMessageRecord;
  /** The first question of a deck shows how it is done. */
  isFirstSwiperMessage: boolean;
};

/** A question to swipe: right for yes, left for no. */
export function OnboardingSwiper({ message, isFirstSwiperMessage }: Props) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  const next = useSharedValue(0);
  const afterNext = useSharedValue(-1);
  // Read by the drag's own callbacks, where it keeps a finger from pulling at a card that is
  // flying out. The timer in sending is the matching guard for answer and release.
  const isAnswered = useSharedValue(false);
  const touchedAt = useSharedValue(0);
  const start = useSharedValue(0);
  // Keeps its id after the timer has fired, and so blocks a second answer until a failure clears
  // it.
  const sending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [answerUuid, setAnswerUuid] = useState<string>();
  const hasFailed = useAppSelector(state => selectHasFailed(state, answerUuid));

  useEffect(() => {
    if (isFirstSwiperMessage) playZorbinIntro(offset, -THRESHOLD, THRESHOLD);
  }, [isFirstSwiperMessage, offset]);
  // Leaving during the flight drops the answer, since it has not been dispatched yet.
  useEffect(() => () => clearTimeout(sending.current), []);
  useEffect(() => {
    if (!hasFailed) return;
    // The question is still open: its card comes back.
    sending.current = undefined;
    isAnswered.value = false;
    offset.value = withSpring(0);
    // Undoes the moves made by answer: the next card goes from 1 back to 0, the one after it from
    // 0 back to -1.
    next.value = withTiming(0);
    afterNext.value = withTiming(-1);
  }, [hasFailed, isAnswered, offset, next, afterNext]);

  const answer = (rating: SWIPER_RATING) => {
    if (sending.current) return;
    isAnswered.value = true;
    const fly = { duration: AnimationDurations.normal };
    offset.value = withTiming(rating === SWIPER_RATING.YES ? width : -width, fly);
    next.value = withTiming(1, fly);
    // Starts later than the other two, so that the next card is on its way before another one
    // grows behind it.
    afterNext.value = withDelay(AnimationDurations.standard, withTiming(0, fly));
    // Waits exactly as long as the flight lasts, so the message goes out once the card is off the
    // screen.
    sending.current = setTimeout(() => {
      // Stays undefined when no quick reply reads like the rating; the thumb is sent as text all
      // the same.
      const postback = message.quickReplies?.find(({ text }) => text === rating)?.postback;
      // A new id for each attempt, so that hasFailed asks about this one and not about an earlier
      // failure.
      const uuid = randomness.uuid();
      setAnswerUuid(uuid);
      const baseMessage = { uuid, jsonPayload: message.jsonPayload, hidden: true, hideFenuTyping: true };
      dispatch(sendMessage.request({ text: rating, postback, baseMessage }));
    }, AnimationDurations.normal);
  };
  const release = (distance: number) => {
    // A press on a thumb answers when the finger comes down, and the gesture ends when it lifts.
    // Without this check the spring would pull the flying card back.
    if (sending.current) return;
    if (Math.abs(distance) > THRESHOLD) answer(distance > 0 ? SWIPER_RATING.YES : SWIPER_RATING.NO);
    else offset.value = withSpring(0);
  };

  const drag = Gesture.Pan()
    .withTestId('onboarding_swiper')
    .activeOffsetX([-MOVEMENT_BEFORE_ACTIVATED, MOVEMENT_BEFORE_ACTIVATED])
    .onBegin(({ absoluteX }) => {
      // Kept for onStart, which needs the place of the touch to find out how far the finger had
      // gone before the drag was recognised.
      touchedAt.value = absoluteX;
    })
    .onStart(({ absoluteX, translationX }) => {
      // The translation counts from where the drag was recognised, the card follows from where it was touched.
      start.value = translationX - (absoluteX - touchedAt.value);
    })
    .onUpdate(({ translationX }) => {
      // With a touch at 200 and recognition at 206, start is 0 - 6 = -6; a translation of 20 then
      // puts the card at 26, the finger's full way.
      if (!isAnswered.value) offset.value = translationX - start.value;
    })
    .onFinalize(({ translationX }, isDone) => {
      // Also runs for gestures that were cancelled or never became a drag. They count as 0,
      // because start may still hold the value of an earlier drag.
      scheduleOnRN(release, isDone ? translationX - start.value : 0);
    });

  const question = useAnimatedStyle(() => {
    const rotate = calculateRotateIntopolation(offset.value, -THRESHOLD, THRESHOLD);
    return { transform: [{ translateX: offset.value }, { translateY: LOWERED }, { rotate }] };
  });
  const nextCard = usePlaceInDeck(next);
  const cardAfterNext = usePlaceInDeck(afterNext);

  return (
    <Animated.View entering={FadeIn.duration(AnimationDurations.normal)} style={styles.panel}>
      <LoadingCard styles={cardAfterNext} />
      <LoadingCard styles={nextCard} />
      <GestureDetector gesture={drag} touchAction="pan-y">
        <View collapsable={false} style={styles.stack}>
          <OnboardingSwiperCard message={message} styles={question} onRatingPress={answer} />
        </View>
      </GestureDetector>
    </Animated.View>
  );
}

/**
 * The question rests this far down, and a card behind it this far up. At -1 and 0 the height is
 * the same, so a card grows in place from nothing to 0.8; at 0.5 it is halfway, at height 0 and
 * scale 0.9.
 */
const LOWERED = 20;

/** From out of sight (-1) over half hidden behind the question (0) to the question's own place (1). */
const usePlaceInDeck = (place: SharedValue<number>) =>
  useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(place.value, [-1, 0, 1], [-LOWERED, -LOWERED, LOWERED]) },
      { scale: interpolate(place.value, [-1, 0, 1], [0, 0.8, 1]) },
    ],
  }));

const styles = StyleSheet.create({
  panel: { height: 300, marginTop: 20, alignItems: 'center' },
  stack: { width: '100%', alignItems: 'center' },
});
