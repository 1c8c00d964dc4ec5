// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The stripe is a gap between two pieces, from y 11 to 14.6, so the background shows through. The
 * small slot is drawn in the opposite direction to the body, which cuts it out under the default
 * fill rule.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M7 6h18c2.49 0 4.5 2.01 4.5 4.5v0.5h-27v-0.5c0-2.49 2.01-4.5 4.5-4.5z m22.5 8.6v6.9c0 2.49-2.01 4.5-4.5 4.5h-18c-2.49 0-4.5-2.01-4.5-4.5v-6.9z m-18.3 4.4h-3.4c-0.72 0-1.3 0.58-1.3 1.3 0 0.72 0.58 1.3 1.3 1.3h3.4c0.72 0 1.3-0.58 1.3-1.3 0-0.72-0.58-1.3-1.3-1.3z', fill: ['fillColor', '#000000'] },
  ],
};

export const Card = (props: DrawingProps) => <Artwork art={art} {...props} />;
