import type { DotLottie } from '@lottiefiles/dotlottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import engineUrl from './engineUrl';
import type { LottiePlayerProps } from './player';
import { recolour } from './recolour';

// The engine is large: it comes as a file of its own when the first animation is shown.
const loadEngine = async () => {
  const { DotLottie: Engine } = await import('@lottiefiles/dotlottie-web');
  Engine.setWasmUrl(engineUrl);
  return Engine;
};

const playSegment = (lottie: DotLottie, [from, to]: [number, number]) => {
  lottie.setSegment(from, to);
  lottie.setFrame(from);
  lottie.play();
};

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
  const canvas = useRef<HTMLCanvasElement>(null);
  const player = useRef<DotLottie>(null);
  /** Asked for before the engine was there. */
  const waiting = useRef<[from: number, to: number]>(null);
  const finish = useRef(onFinish);
  finish.current = onFinish;
  const colours = JSON.stringify(colorFilters);

  useEffect(() => {
    let isGone = false;
    loadEngine().then(Engine => {
      if (isGone || !canvas.current) return;
      const lottie = new Engine({
        canvas: canvas.current,
        data: recolour(source, JSON.parse(colours ?? '[]')),
        autoplay: autoPlay,
        loop,
        speed,
        layout: { fit: resizeMode, align: [0.5, 0.5] },
        renderConfig: { autoResize: true },
      });
      player.current = lottie;
      lottie.addEventListener('load', () => {
        if (waiting.current) playSegment(lottie, waiting.current);
        waiting.current = null;
      });
      lottie.addEventListener('complete', () => finish.current?.());
    });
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
        if (player.current?.isLoaded) playSegment(player.current, [from, to]);
        else waiting.current = [from, to];
      },
    }),
    [source],
  );

  return (
    <View style={style} testID={testID} aria-hidden>
      <canvas ref={canvas} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
