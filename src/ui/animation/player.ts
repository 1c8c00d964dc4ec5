import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A Lottie document: frames from `ip` to `op`, `fr` a second, on a field of `w` by `h`. */
export type LottieAnimation = {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  assets: unknown[];
  layers: unknown[];
};

/** Paints the layer called `keypath` in another colour. */
export type ColorFilter = { keypath: string; color: string };

export type LottiePlayerHandle = {
  /** Plays from one frame to another; without them from the first to the last. */
  play: (from?: number, to?: number) => void;
};

export type LottiePlayerProps = {
  source: LottieAnimation;
  autoPlay?: boolean;
  loop?: boolean;
  /** 2 plays twice as fast as the animation was made. */
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  colorFilters?: ColorFilter[];
  /** Called when the last frame has been shown; never by a loop, nor once the player is gone. */
  onFinish?: () => void;
  /** Gives the size. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<LottiePlayerHandle>;
};
