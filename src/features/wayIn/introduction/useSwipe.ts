import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

/** How far a finger travels before it means another slide, in points. */
const SWIPE_DISTANCE = 80;

type Options = {
  /** Any finger that moves, however little. */
  onMove: () => void;
  /** To the slide before (-1) or after (1). */
  onSwipe: (step: -1 | 1) => void;
};

/** Tells fingers that swipe from those that tap, which it leaves to others. */
export function useSwipe({ onMove, onSwipe }: Options): GestureResponderHandlers {
  const start = useRef(0);
  const place = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX;

  return {
    onStartShouldSetResponderCapture: event => {
      start.current = place(event);
      return false;
    },
    onMoveShouldSetResponder: () => true,
    onResponderGrant: onMove,
    onResponderMove: onMove,
    onResponderRelease: event => {
      const travel = place(event) - start.current;
      if (Math.abs(travel) >= SWIPE_DISTANCE) onSwipe(travel > 0 ? -1 : 1);
    },
  };
}
