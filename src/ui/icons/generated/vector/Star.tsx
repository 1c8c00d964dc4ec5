// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Rounded tips and inner corners are part of the outline itself, so no stroke is needed to soften
 * them. The relative steps add up to zero and end at 18.7,4.63, the start, which closes the shape
 * without z.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M18.7 4.63l2.25 4.31a2.27 2.27 0 0 0 1.68 1.19l4.75 0.65c2.54 0.35 3.52 3.48 1.64 5.21l-3.25 3a2.23 2.23 0 0 0-0.68 2.04l0.79 4.4c0.44 2.45-2.11 4.36-4.34 3.24l-4.54-2.25a2.28 2.28 0 0 0-2 0l-4.54 2.25c-2.24 1.11-4.79-0.79-4.34-3.24l0.79-4.4c0.14-0.75-0.12-1.52-0.68-2.04l-3.25-3c-1.88-1.73-0.89-4.87 1.64-5.22l4.75-0.65a2.23 2.23 0 0 0 1.68-1.18l2.25-4.31c1.14-2.17 4.26-2.17 5.4 0', fill: '#FFE36D' },
  ],
};

export const Star = (props: DrawingProps) => <Artwork art={art} {...props} />;
