// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * fillColor changes just the disc; the hand stays white and would vanish on a white fill. Cuff and
 * hand are separate contours in one path, with the disc showing between x 11.8 and 13.2.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: ['fillColor', '#FFA800'] },
    { d: 'M8.6 14.7h2.3a0.9 0.9 0 0 1 0.9 0.9v6.8a0.9 0.9 0 0 1-0.9 0.9h-2.3a0.9 0.9 0 0 1-0.9-0.9v-6.8a0.9 0.9 0 0 1 0.9-0.9z m4.6 0.4l2.9-6.3c0.3-0.6 0.8-0.9 1.4-0.9 1.3 0 2.2 1.1 2 2.4l-0.5 3.2h3.7c1.4 0 2.4 1.3 2 2.7l-1.3 5.2c-0.3 1.1-1.2 1.9-2.4 1.9h-5c-1.6 0-2.8-1.3-2.8-2.8z', fill: '#FFFFFF' },
  ],
};

export const ThumbCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
