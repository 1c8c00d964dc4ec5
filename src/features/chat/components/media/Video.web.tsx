/*
 * Plays a video in the browser's own element. Without controls it starts by itself and loops, and
 * it is muted because browsers tend to block autoplay with sound.
 */
import { StyleSheet } from 'react-native';
import type { VideoProps } from './videoProps';

export function Video({ url, style, hasControls = false, onLoad, onError }: VideoProps) {
  // A size that the style doesn't give fills the parent.
  const { width = '100%', height = '100%' } = StyleSheet.flatten(style) ?? {};
  return (
    <video
      src={url}
      controls={hasControls}
      autoPlay={!hasControls}
      loop={!hasControls}
      muted={!hasControls}
      playsInline
      onLoadedData={onLoad}
      onError={onError}
      style={{ width: width as number, height: height as number, objectFit: 'cover', display: 'block' }}
    />
  );
}
