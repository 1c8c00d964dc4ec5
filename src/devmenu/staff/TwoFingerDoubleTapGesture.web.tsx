import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { hasMenu, openMenu } from './openMenu';

/** Milliseconds between two taps that belong together. */
const LONGEST_PAUSE = 500;

/** Opens the menu when two fingers tap twice on what it holds. The kit that does so on phones would delay the start. */
export function TwoFingerDoubleTapGesture({ children }: { children: ReactNode }) {
  const lastTap = useRef(0);
  const onTouchStart = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    // The first finger of the two comes alone.
    if (touches.length !== 2) return;
    const isSecond = Date.now() - lastTap.current < LONGEST_PAUSE;
    lastTap.current = isSecond ? 0 : Date.now();
    if (isSecond) openMenu();
  };
  if (!hasMenu()) return children;
  return (
    <View onTouchStart={onTouchStart} style={styles.none}>
      {children}
    </View>
  );
}

// The page lies as it would without it.
const styles = StyleSheet.create({ none: { display: 'contents' } });
