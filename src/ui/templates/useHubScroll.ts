import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import type Animated from 'react-native-reanimated';
import {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Hub = {
  /** The coloured area's height once it has shrunk, and before. */
  collapsed: number;
  expanded: number;
  /** Returning to the top ends where the area has just collapsed. */
  stopsAtRange?: boolean;
};

/** All that moves with the content of a hub. It runs on the interface thread, and changes no view's size. */
export function useHubScroll({ collapsed, expanded, stopsAtRange }: Hub) {
  const range = expanded - collapsed;
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const [isCollapsed, setIsCollapsed] = useState(false);

  const onScroll = useAnimatedScrollHandler(event => {
    offset.value = event.contentOffset.y;
  });
  useAnimatedReaction(
    () => offset.value > collapsed / 2,
    (isPast, wasPast) => {
      if (isPast !== Boolean(wasPast)) scheduleOnRN(setIsCollapsed, isPast);
    },
    [collapsed],
  );

  const fadingOut = (y: number) => {
    'worklet';
    return interpolate(y, [0, Math.max(range, 1)], [1, 0], Extrapolation.CLAMP);
  };

  const motion = {
    area: useAnimatedStyle(() => ({ transform: [{ translateY: -Math.min(offset.value, range) }] })),
    /** Undoes the area's own way, for what stays where it is while the area shrinks over it. */
    still: useAnimatedStyle(() => ({ transform: [{ translateY: Math.min(offset.value, range) }] })),
    pictures: useAnimatedStyle(() => ({
      opacity: fadingOut(offset.value),
      transform: [{ translateY: -offset.value / 2 }],
    })),
    tabsHeading: useAnimatedStyle(() => ({
      opacity: fadingOut(offset.value),
      transform: [{ translateY: -offset.value / 3 }],
    })),
    heading: useAnimatedStyle(() => ({
      opacity: fadingOut(offset.value),
      transform: [{ translateY: Math.max(offset.value / expanded, 0) * (range / 10) }],
    })),
    fixedHeader: useAnimatedStyle(() => ({
      opacity: interpolate(offset.value, [0, collapsed], [0, 1], Extrapolation.CLAMP),
    })),
  };

  const scrollToTop = (animated: boolean) =>
    scroller.current?.scrollTo({ x: 0, y: stopsAtRange ? Math.min(offset.value, range) : 0, animated });

  const onFocus = useEffectEvent(() => scrollToTop(false));
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);

  return { scroller, onScroll, motion, isCollapsed, scrollToTop };
}
