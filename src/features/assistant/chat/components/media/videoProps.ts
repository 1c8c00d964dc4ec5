import type { StyleProp, ViewStyle } from 'react-native';

export type VideoProps = {
  url: string;
  style?: StyleProp<ViewStyle>;
  /** Waits for the user to start it. Without them it plays by itself, silently and over and over. */
  hasControls?: boolean;
  /** Plays by itself, but only once, shown whole and heard. */
  isStory?: boolean;
  /** Holds what plays by itself. */
  isPaused?: boolean;
  /** With its length in milliseconds. */
  onLoad?: (duration: number) => void;
  /** Never called by what plays over and over. */
  onEnd?: () => void;
  onError?: () => void;
};
