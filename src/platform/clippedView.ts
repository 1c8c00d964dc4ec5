import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type ClippedViewProps = {
  /** What is seen of it, as an SVG path in points. */
  path: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Shows its content inside a shape only: what lies behind it is seen, and touched, beside that. */
export declare const ClippedView: ComponentType<ClippedViewProps>;
