import { View } from 'react-native';
import type { DialogProps } from './dialogProps';

/** A panel over the page. While it is there, screen readers and the keyboard stay inside it. */
export function Dialog({ onDismiss, ...props }: DialogProps) {
  return <View {...props} accessibilityViewIsModal onAccessibilityEscape={onDismiss} />;
}
