// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * After z the pen is back at 16 6.5, so the clapper's relative move lands on 13.2 23.7, just below
 * the bell's base at 22.4. The bell stays white; the disc alone names fillColor.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: ['fillColor', '#FF7A84'] },
    { d: 'M16 6.5a1.9 1.9 0 0 1 1.9 1.9v0.5a6.2 6.2 0 0 1 4.3 5.9v3.7l1.8 2.5a0.9 0.9 0 0 1-0.7 1.4h-14.6a0.9 0.9 0 0 1-0.7-1.4l1.8-2.5v-3.7a6.2 6.2 0 0 1 4.3-5.9v-0.5a1.9 1.9 0 0 1 1.9-1.9z m-2.8 17.2h5.6a2.8 2.8 0 0 1-5.6 0z', fill: '#FFFFFF' },
  ],
};

export const BellBackground = (props: DrawingProps) => <Artwork art={art} {...props} />;
