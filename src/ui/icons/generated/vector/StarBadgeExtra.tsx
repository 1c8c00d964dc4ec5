// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The sparkle lies on the badge's upper right edge and so comes last. Its q curves have control
 * points near its centre 25.5,6.5, such as 26.49,5.51, which bends the sides inwards and leaves
 * four thin tips.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 0L19.21 4.02 24 2.14 24.77 7.23 29.86 8 27.98 12.79 32 16 27.98 19.21 29.86 24 24.77 24.77 24 29.86 19.21 27.98 16 32 12.79 27.98 8 29.86 7.23 24.77 2.14 24 4.02 19.21 0 16 4.02 12.79 2.14 8 7.23 7.23 8 2.14 12.79 4.02Z', fill: '#C279FB' },
    { d: 'M16 8l2.18 5.41 5.81 0.39-4.47 3.74 1.42 5.66-4.94-3.1-4.94 3.1 1.42-5.66-4.47-3.74 5.82-0.39z', fill: '#FFE36D' },
    { d: 'M25.5 2q0.99 3.51 4.5 4.5-3.51 0.99-4.5 4.5-0.99-3.51-4.5-4.5 3.51-0.99 4.5-4.5z', fill: '#00FF7F' },
  ],
};

export const StarBadgeExtra = (props: DrawingProps) => <Artwork art={art} {...props} />;
