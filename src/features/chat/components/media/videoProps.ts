import type { StyleProp, ViewStyle } from 'react-native';

export type VideoProps = {
  url: string;
  style?: StyleProp<ViewStyle>;
  /** Waits for the user to start it. Without them it plays by itself, silently and over and over. */
  hasControls?: boolean;
  onLoad?: () => void;
  onError?: () => void;
};
