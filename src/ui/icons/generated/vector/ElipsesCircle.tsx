// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The inner circle runs opposite to the outer one, which opens the middle and leaves a ring 2.3
 * wide. The dots are filled inside that opening, centred at x 10.3, 16 and 21.7.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 30c-7.73 0-14-6.27-14-14 0-7.73 6.27-14 14-14 7.73 0 14 6.27 14 14 0 7.73-6.27 14-14 14z m-11.7-14c0 6.46 5.24 11.7 11.7 11.7 6.46 0 11.7-5.24 11.7-11.7 0-6.46-5.24-11.7-11.7-11.7-6.46 0-11.7 5.24-11.7 11.7z m4 0a2 2 0 1 0 4 0 2 2 0 1 0-4 0z m5.7 0a2 2 0 1 0 4 0 2 2 0 1 0-4 0z m5.7 0a2 2 0 1 0 4 0 2 2 0 1 0-4 0z', fill: ['fillColor', '#000000'] },
  ],
};

export const ElipsesCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
