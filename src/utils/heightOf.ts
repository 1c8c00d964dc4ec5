import type { LayoutChangeEvent } from 'react-native';

/**
 * For `onLayout`. In browsers a view has no size while another page covers it. The last one counts: what follows it would
 * fold up otherwise, and unfold when somebody comes back.
 */
export const heightOf =
  (use: (height: number) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width || layout.height) use(layout.height);
  };
