import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps } from './player';
import { recolour } from './recolour';

export function LottiePlayer({
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  resizeMode = 'contain',
  colorFilters,
  onFinish,
  style,
  testID,
  ref,
}: LottiePlayerProps) {
  const view = useRef<View>(null);
  const player = useRef<AnimationItem>(null);
  /** Asked for before the engine was there. */
  const waiting = useRef<[from: number, to: number]>(null);
  const finish = useEffectEvent(() => onFinish?.());
  const colours = JSON.stringify(colorFilters ?? []);

  useEffect(() => {
    let isGone = false;
    // The engine comes as a file of its own when the first animation is shown.
    const play = ({ default: engine }: typeof import('lottie-web/build/player/lottie_light')) => {
      if (isGone) return;
      const item = engine.loadAnimation({
        container: view.current as unknown as Element,
        renderer: 'svg',
        // The engine writes into what it plays.
        animationData: structuredClone(recolour(source, JSON.parse(colours))),
        autoplay: autoPlay,
        loop,
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      player.current = item;
      item.setSpeed(speed);
      item.addEventListener('complete', () => finish());
      if (waiting.current) item.playSegments(waiting.current, true);
      waiting.current = null;
    };
    // Whoever waits for the end of an animation that can't be played goes on.
    import('lottie-web/build/player/lottie_light').then(play, () => isGone || finish());
    return () => {
      isGone = true;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, colours, autoPlay, loop, speed, resizeMode]);

  useImperativeHandle(
    ref,
    () => ({
      play: (from = source.ip, to = source.op) => {
        if (player.current) player.current.playSegments([from, to], true);
        else waiting.current = [from, to];
      },
    }),
    [source],
  );

  return <View ref={view} style={style} testID={testID} aria-hidden />;
}
