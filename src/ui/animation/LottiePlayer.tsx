import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';
import type { LottiePlayerProps } from './player';

export function LottiePlayer({
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  resizeMode = 'contain',
  onFinish,
  ref,
  ...props
}: LottiePlayerProps) {
  const view = useRef<LottieView>(null);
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
      onAnimationFinish={isCancelled => !isCancelled && onFinish?.()}
      {...props}
    />
  );
}
