import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { platformUtils } from './deviceInformation';
import { useAppSelector } from './hooks';
import { selectVirtualKeyboardHeight } from './shared/selectors';

/** The height of the system's keyboard or of the app's own, 0 while there is none. */
export function useKeyboardHeight(): number {
  const virtualKeyboardHeight = useAppSelector(selectVirtualKeyboardHeight);
  const [height, setHeight] = useState(0);

  useEffect(() => setHeight(virtualKeyboardHeight ?? 0), [virtualKeyboardHeight]);

  useEffect(() => {
    // Only iOS announces the keyboard before it moves.
    const [showEvent, hideEvent] = platformUtils.isIOS()
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const listeners = [
      Keyboard.addListener(showEvent, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(hideEvent, () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return height;
}
