/*
 * Plays a video through expo-video, and reports through the callbacks when it is ready or has
 * failed.
 */
import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { VideoProps } from './videoProps';

export default function VideoPlayer({ url, style, hasControls = false, onLoad, onError }: VideoProps) {
  const player = useVideoPlayer(url, created => {
    // With controls the player stays as created, with its sound on and waiting for the user.
    if (hasControls) return;
    created.loop = true;
    created.muted = true;
    created.play();
  });

  useEffect(() => {
    // A new callback replaces the listener, so callers with stable callbacks spare the player that
    // work.
    const listener = player.addListener('statusChange', ({ status }: { status: VideoPlayerStatus }) => {
      if (status === 'readyToPlay') onLoad?.();
      if (status === 'error') onError?.();
    });
    return () => listener.remove();
  }, [player, onLoad, onError]);

  return <VideoView player={player} nativeControls={hasControls} contentFit="cover" style={style} />;
}
