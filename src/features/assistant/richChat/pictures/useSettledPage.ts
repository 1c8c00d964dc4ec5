import { useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Browsers don't say when a scroll has come to rest: it has when nothing moves for so many milliseconds. */
const REST = 120;

/** Tells on which page a scroller has come to rest, each time that it does. */
export function useSettledPage(width: number, onSettle: (page: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const settle = (offset: number) => onSettle(width ? Math.round(offset / width) : 0);

  if (Platform.OS !== 'web') {
    return {
      onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => settle(nativeEvent.contentOffset.x),
    };
  }
  return {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: ScrollEvent) => {
      const { x } = nativeEvent.contentOffset;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => settle(x), REST);
    },
  };
}
