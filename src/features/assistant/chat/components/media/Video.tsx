import { lazy, Suspense } from 'react';
import type { VideoProps } from './videoProps';

// Few conversations have one: the player's code waits until then.
const VideoPlayer = lazy(() => import('./VideoPlayer'));

export const Video = (props: VideoProps) => (
  <Suspense>
    <VideoPlayer {...props} />
  </Suspense>
);
