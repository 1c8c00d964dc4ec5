/*
 * Cuts its children with CSS clip-path, which React Native's style types don't know, hence the
 * cast.
 */
import { View } from 'react-native';
import type { ClippedViewProps } from './clippedView';

export const ClippedView = ({ path, style, children }: ClippedViewProps) => (
  <View style={[style, { clipPath: `path('${path}')` } as object]}>{children}</View>
);
