// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * A point in the shackle opening lies inside two contours, an even count, so evenodd leaves it
 * unpainted and the background shows. Without fillRule, contour direction would decide.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M10 14v-3.5a6 6 0 0 1 12 0v3.5h0.5a2.5 2.5 0 0 1 2.5 2.5v8a2.5 2.5 0 0 1-2.5 2.5h-13a2.5 2.5 0 0 1-2.5-2.5v-8a2.5 2.5 0 0 1 2.5-2.5z m3 0h6v-3.5a3 3 0 0 0-6 0z m1 5.3a2 2 0 1 0 4 0 2 2 0 1 0-4 0z m0.9 1.2h2.2v3.3h-2.2z', fill: ['fillColor', '#FFFFFF'], fillRule: 'evenodd' },
  ],
};

export const PadlockWithCutout = (props: DrawingProps) => <Artwork art={art} {...props} />;
