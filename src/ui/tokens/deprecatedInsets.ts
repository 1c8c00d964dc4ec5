import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

// The insets at start-up, for the few places that need them outside a component. Others take `useSafeArea`.

/** Height of the status bar in points, cameras and notches included whether or not `safe` asks for them. */
export const getDeprecatedStatusBarHeight = (_safe?: boolean): number =>
  initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0;

/** Height in points of the system's own area at the bottom of the screen. */
export const getDeprecatedBottomSpace = (): number => initialWindowMetrics?.insets.bottom ?? 0;
