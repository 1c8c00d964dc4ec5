/*
 * Plays an animation through the native Lottie view, passing on only readable colour filters and
 * reporting the end only of runs that weren't cancelled.
 */
import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';
import type { LottiePlayerProps } from './player';
import { isReadableColour } from './readableColours';

export function LottiePlayer({
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  resizeMode = 'contain',
  colorFilters,
  onFinish,
  ref,
  ...props
}: LottiePlayerProps) {
  const view = useRef<LottieView>(null);
  // Without arguments `play` runs from the source's `ip` to its `op`, hence the dependency; while
  // no view is mounted it does nothing.
  useImperativeHandle(
    ref,
    () => ({ play: (from = source.ip, to = source.op) => view.current?.play(from, to) }),
    [source],
  );

  return (
    <LottieView
      ref={view}
      source={source}
      autoPlay={autoPlay}
      loop={loop}
      speed={speed}
      resizeMode={resizeMode}
      // One that nobody can read would end the app.
      colorFilters={colorFilters?.filter(({ color }) => isReadableColour(color))}
      onAnimationFinish={isCancelled => !isCancelled && onFinish?.()}
      {...props}
    />
  );
}
