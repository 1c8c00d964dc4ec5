// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The bell with its clapper is filled, while the two arcs beside it are stroked. Both parts read
 * fillColor, even the stroke, so one prop recolours the whole drawing and the arcs cannot drift
 * from the bell.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 5.81a2.13 2.13 0 0 1 2.13 2.13v0.56a6.94 6.94 0 0 1 4.81 6.6v4.15l2.02 2.8a1.01 1.01 0 0 1-0.78 1.57h-16.36a1.01 1.01 0 0 1-0.78-1.57l2.02-2.8v-4.15a6.94 6.94 0 0 1 4.81-6.6v-0.56a2.13 2.13 0 0 1 2.13-2.13z m-3.14 19.26h6.28a3.14 3.14 0 0 1-6.28 0z', fill: ['fillColor', '#341CFF'] },
    { d: 'M5.2 9.5a13 13 0 0 1 4.3-4.7m17.3 4.7a13 13 0 0 0-4.3-4.7', stroke: ['fillColor', '#341CFF'], strokeWidth: 1.9, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const FinStrengthBell = (props: DrawingProps) => <Artwork art={art} {...props} />;
