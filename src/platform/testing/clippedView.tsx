/*
 * Draws a plain, unclipped view: `path` is taken out and the other props pass through.
 */
import { View } from 'react-native';
import type { ClippedViewProps } from '../clippedView';

export const ClippedView = ({ path, ...props }: ClippedViewProps) => <View {...props} />;
