import { View } from 'react-native';
import type { ClippedViewProps } from './clippedView';

export const ClippedView = ({ style, children }: ClippedViewProps) => <View style={style}>{children}</View>;
