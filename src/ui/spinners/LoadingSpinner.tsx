/*
 * Plays one of two Lottie spinners in a loop, at double speed, from mounting until the parent
 * removes it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { ColorFilter } from '@/ui/animation/player';
import { TestIds } from '@/utils/testIds';
import spinner from '../../../assets/animations/spinner.json';
import spinnerAlternate from '../../../assets/animations/spinnerAlternate.json';

type Props = {
  /**
   * Picks the other animation file; the speed and the test ID stay the same.
   */
  isAlternate?: boolean;
  /** Gives the size. */
  style?: StyleProp<ViewStyle>;
  /** For the layers "green ring 1" and "flamingo ring 1" to 3 of the normal spinner. */
  colorFilters?: ColorFilter[];
};

/**
 * Sets no size itself, so the caller's style has to.
 */
export function LoadingSpinner({ isAlternate = false, style, colorFilters }: Props) {
  return (
    <LottiePlayer
      testID={TestIds.LOADING_SPINNER}
      source={isAlternate ? spinnerAlternate : spinner}
      autoPlay
      loop
      speed={2}
      colorFilters={colorFilters}
      style={style}
    />
  );
}
