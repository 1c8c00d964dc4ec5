/*
 * Plays a video in the browser's own element. With controls, playback is left to the user;
 * otherwise an effect starts and pauses it through the ref. A story plays once with sound,
 * anything else loops muted.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './videoProps';

export function Video({
  url,
  style,
  hasControls = false,
  isStory = false,
  isPaused = false,
  onLoad,
  onEnd,
  onError,
}: VideoProps) {
  const { width = '100%', height = '100%' } = StyleSheet.flatten(style) ?? {};
  const view = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const video = view.current!;
    if (hasControls) return;
    if (isPaused) return video.pause();
    // A browser lets nothing be heard before the user has touched the page.
    video.play().catch(() => {
      // Set on the element itself, so the second try is silent. If that is refused too, the error
      // is swallowed.
      video.muted = true;
      video.play().catch(() => {});
    });
  }, [hasControls, isPaused]);

  // The element gives its duration in seconds: 2.5 becomes 2500 for `onLoad`.
  return (
    <video
      ref={view}
      src={url}
      controls={hasControls}
      loop={!hasControls && !isStory}
      muted={!hasControls && !isStory}
      playsInline
      onLoadedData={({ currentTarget }) => onLoad?.(currentTarget.duration * 1000)}
      onEnded={onEnd}
      onError={onError}
      style={{
        width: width as number,
        height: height as number,
        objectFit: isStory ? 'contain' : 'cover',
        display: 'block',
      }}
    />
  );
}
