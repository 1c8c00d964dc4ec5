/*
 * Plays a video through an expo-video player. Looping and sound are set as the player is created;
 * one effect then passes its events on to the callbacks, and another starts and pauses it unless
 * the user has controls.
 */
import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import type { VideoProps } from './videoProps';

export default function VideoPlayer({
  url,
  style,
  hasControls = false,
  isStory = false,
  isPaused = false,
  ...events
}: VideoProps) {
  const player = useVideoPlayer(url, created => {
    if (hasControls) return;
    created.loop = !isStory;
    created.muted = !isStory;
  });

  // Effect events call the latest callbacks, so a parent passing new functions on each render
  // doesn't cause the listeners to be added again. The duration comes in seconds and is passed on
  // in milliseconds.
  const onStatus = useEffectEvent((status: VideoPlayerStatus) => {
    if (status === 'readyToPlay') events.onLoad?.(player.duration * 1000);
    if (status === 'error') events.onError?.();
  });
  const onEnd = useEffectEvent(() => events.onEnd?.());
  useEffect(() => {
    const listeners = [
      player.addListener('statusChange', ({ status }) => onStatus(status)),
      player.addListener('playToEnd', () => onEnd()),
    ];
    // Runs when the player is replaced as well as on unmounting.
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [player]);

  useEffect(() => {
    if (hasControls) return;
    if (isPaused) player.pause();
    else player.play();
  }, [player, hasControls, isPaused]);

  return (
    <VideoView
      player={player}
      nativeControls={hasControls}
      contentFit={isStory ? 'contain' : 'cover'}
      // On Android, a picture of the screen would lack any other.
      surfaceType={hasControls ? 'surfaceView' : 'textureView'}
      style={style}
    />
  );
}
