import { useEffect, useMemo, useRef, useState } from 'react';
import { Gesture, type NativeGesture } from 'react-native-gesture-handler';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useNewest } from '@/utils/hooks';

/** A bounciness of 8 at a speed of 8, in the terms of a spring. */
const spring = { mass: 1, stiffness: 257, damping: 21.3 };
const slideDown = { duration: AnimationDurations.short, easing: Easing.inOut(Easing.ease) };

/** The part of its height that a sheet must be pulled down to leave. */
const PULL_TO_CLOSE = 0.1;

type Sheet = {
  /** The way from out of view to fully open, in points. */
  height: number;
  /** False until the height is known. */
  isMeasured?: boolean;
  openingDelay?: number;
  onCloseStart?: () => void;
  /** Called once, when the sheet has slid out of view. */
  onClosed: () => void;
};

/**
 * How a sheet rises from below, follows the finger and leaves. All of it runs on the interface thread. A sheet
 * closes once: until it has gone, neither it nor the page below it takes touches meant for the other.
 */
export function useSheetMotion({
  height,
  isMeasured = true,
  openingDelay = 0,
  onCloseStart,
  onClosed,
}: Sheet) {
  /** How far the sheet stands below its place. */
  const offset = useSharedValue(height);
  const [isClosing, setIsClosing] = useState(false);
  const hasClosed = useRef(false);
  /** The same for the interface thread, where a finger may still hold the sheet. */
  const isLeaving = useSharedValue(false);
  const newest = useNewest({ height, onCloseStart, onClosed });

  useEffect(() => {
    if (!isMeasured || hasClosed.current) return;
    offset.value = newest.current.height;
    offset.value = withDelay(openingDelay, withSpring(0, spring));
  }, [isMeasured, openingDelay, offset]);

  const close = useMemo(() => {
    const finish = () => newest.current.onClosed();
    /** False when the sheet is on its way already. */
    return () => {
      if (hasClosed.current) return false;
      hasClosed.current = true;
      setIsClosing(true);
      newest.current.onCloseStart?.();
      isLeaving.value = true;
      offset.value = withTiming(newest.current.height, slideDown, isFinished => {
        if (isFinished) scheduleOnRN(finish);
      });
      return true;
    };
  }, [offset, isLeaving]);

  const sheetStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(Math.max(offset.value, 0), height) }],
  }));
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(Math.max(offset.value / height, 0), 1),
  }));

  return { offset, isClosing, isLeaving, close, sheetStyle, backdropStyle };
}

type Pull = {
  isEnabled?: boolean;
  /** A part of the sheet that scrolls: it is pulled only by what goes beyond that part's top. */
  scroller?: { gesture: NativeGesture; offset: SharedValue<number> };
};

/** The drag that pulls a sheet down. */
export function usePull(
  { offset, isLeaving, close }: Pick<ReturnType<typeof useSheetMotion>, 'offset' | 'isLeaving' | 'close'>,
  height: number,
  { isEnabled = true, scroller }: Pull = {},
) {
  const touchedAt = useSharedValue(0);
  const start = useSharedValue(0);
  const scrolled = scroller?.offset;
  const scrolling = scroller?.gesture;

  return useMemo(() => {
    const pan = Gesture.Pan()
      .enabled(isEnabled)
      .activeOffsetY([-10, 10])
      .onBegin(({ absoluteY }) => {
        touchedAt.value = absoluteY;
      })
      .onStart(({ absoluteY, translationY }) => {
        // The translation counts from where the drag was recognised, the sheet follows from where it was touched.
        start.value = translationY - (absoluteY - touchedAt.value);
      })
      .onUpdate(({ translationY }) => {
        if (isLeaving.value) return;
        if (scrolled && scrolled.value > 0) start.value = translationY;
        offset.value = Math.max(translationY - start.value, 0);
      })
      .onEnd(({ translationY }, isComplete) => {
        if (isLeaving.value) return;
        const pulled = translationY - start.value;
        if (isComplete && pulled > height * PULL_TO_CLOSE) scheduleOnRN(close);
        else if (pulled > 0) offset.value = withSpring(0, spring);
      });
    return scrolling ? pan.simultaneousWithExternalGesture(scrolling) : pan;
  }, [isEnabled, scrolled, scrolling, height, offset, isLeaving, close, touchedAt, start]);
}
