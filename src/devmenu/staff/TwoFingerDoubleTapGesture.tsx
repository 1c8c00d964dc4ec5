import { type ReactNode, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { hasMenu, openMenu } from './openMenu';

/** Opens the menu when two fingers tap twice on what it holds. All other touches go on as they are. */
export function TwoFingerDoubleTapGesture({ children }: { children: ReactNode }) {
  const [twoFingerDoubleTap] = useState(() =>
    Gesture.Tap()
      .withTestId('two_finger_double_tap')
      .numberOfTaps(2)
      .minPointers(2)
      .runOnJS(true)
      .onStart(openMenu),
  );
  return hasMenu() ? <GestureDetector gesture={twoFingerDoubleTap}>{children}</GestureDetector> : children;
}
