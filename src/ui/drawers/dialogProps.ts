import type { ViewProps } from 'react-native';

export type DialogProps = Pick<ViewProps, 'children' | 'pointerEvents' | 'style' | 'testID'> & {
  /** Escape on a keyboard, the gesture for "back" with a screen reader. */
  onDismiss?: () => void;
};
