// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The two ribbon tails come first because their tops, from y 17, lie under the rosette, which
 * reaches down to about 22.1. The rosette is twelve arcs whose steps sum to zero, so changing one
 * opens the ring. The pale disc shares its centre, 16 12.5.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M10 17L6 28.5 10.7 27.3 13.3 31 17 20Z', fill: '#C2D2FD' },
    { d: 'M22 17l4 11.5-4.7-1.2-2.6 3.7-3.7-11z', fill: '#A9BAF8' },
    { d: 'M16 2.9a2.58 2.58 0 0 1 4.8 1.29 2.58 2.58 0 0 1 3.51 3.51 2.58 2.58 0 0 1 1.29 4.8 2.58 2.58 0 0 1-1.29 4.8 2.58 2.58 0 0 1-3.51 3.51 2.58 2.58 0 0 1-4.8 1.29 2.58 2.58 0 0 1-4.8-1.29 2.58 2.58 0 0 1-3.51-3.51 2.58 2.58 0 0 1-1.29-4.8 2.58 2.58 0 0 1 1.29-4.8 2.58 2.58 0 0 1 3.51-3.51 2.58 2.58 0 0 1 4.8-1.29z', fill: '#8A9EFB' },
    { d: 'M8.8 12.5a7.2 7.2 0 1 0 14.4 0 7.2 7.2 0 1 0-14.4 0z', fill: '#E6EAFC' },
  ],
};

export const BadgeEmpty = (props: DrawingProps) => <Artwork art={art} {...props} />;
