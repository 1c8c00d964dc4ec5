import type { ComponentProps, ComponentType } from 'react';
import { Text, View } from 'react-native';
import Library from 'react-native-reanimated';
import { withReadableColours } from './readableColours';

// Motions that a style describes, by keyframes or a transition. Those that follow a finger or a calculation need the
// animation library itself.
export { cubicBezier, useReducedMotion } from 'react-native-reanimated';

/** The library throws for a colour that it can't read, which would take the whole page away. */
const createAnimatedComponent = ((Component: ComponentType<any>) => {
  const Moving = Library.createAnimatedComponent(Component);
  return function Moved({ style, ...props }: ComponentProps<typeof Moving>) {
    return <Moving {...props} style={withReadableColours(style)} />;
  };
}) as typeof Library.createAnimatedComponent;

export const Animated = {
  View: createAnimatedComponent(View),
  Text: createAnimatedComponent(Text),
  createAnimatedComponent,
};
