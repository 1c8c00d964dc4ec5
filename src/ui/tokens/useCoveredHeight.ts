import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformUtils } from '@/state/deviceInformation';
import { useAppSelector } from '@/state/hooks';
import { selectVirtualKeyboardHeight } from '@/state/shared/selectors';
import { useKeyboardHeight } from '@/state/useKeyboardHeight';

/** How much of a page that reaches to the screen's lower edge a keyboard covers, 0 while there is none. */
export function useCoveredHeight(): number {
  const keyboardHeight = useKeyboardHeight();
  const isOwnKeyboard = Boolean(useAppSelector(selectVirtualKeyboardHeight));
  const { bottom } = useSafeAreaInsets();
  // Android counts its keyboard from the navigation bar upwards.
  const isOverBar = keyboardHeight > 0 && !isOwnKeyboard && platformUtils.isAndroid();
  return isOverBar ? keyboardHeight + bottom : keyboardHeight;
}
