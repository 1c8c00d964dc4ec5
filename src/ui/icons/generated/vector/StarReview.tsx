// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The panel is twice as wide as tall, with a square lower left corner. The three stars are the
 * same path with tops at x 14, 32 and 50, a step of 18, so edits belong in all three.
 */
const art: Art = {
  size: [64, 32],
  shapes: [
    { d: 'M10 3h44a9 9 0 0 1 9 9v8a9 9 0 0 1-9 9h-53v-17a9 9 0 0 1 9-9z', fill: '#21248D' },
    { d: 'M14 8.6l2.12 5.09 5.49 0.44-4.19 3.58 1.28 5.36-4.7-2.87-4.7 2.87 1.28-5.36-4.19-3.58 5.49-0.44z', fill: '#FFE36D' },
    { d: 'M32 8.6l2.12 5.09 5.49 0.44-4.19 3.58 1.28 5.36-4.7-2.87-4.7 2.87 1.28-5.36-4.19-3.58 5.49-0.44z', fill: '#FFE36D' },
    { d: 'M50 8.6l2.12 5.09 5.49 0.44-4.19 3.58 1.28 5.36-4.7-2.87-4.7 2.87 1.28-5.36-4.19-3.58 5.49-0.44z', fill: '#FFE36D' },
  ],
};

export const StarReview = (props: DrawingProps) => <Artwork art={art} {...props} />;
