// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The inner disc is 2 units smaller in radius than the backing, 16 against 18, so the backing can
 * show as a ring. Both lists end in none, and the cross alone ends in a real colour.
 */
const art: Art = {
  size: [36, 36],
  shapes: [
    { d: 'M0 18a18 18 0 1 0 36 0 18 18 0 1 0-36 0z', fill: ['backgroundColor', 'none'] },
    { d: 'M2 18a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: ['fillColor', 'none'] },
    { d: 'M11.5 11.5l13 13m0-13l-13 13', stroke: ['strokeColor', '#000000'], strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Cross = (props: DrawingProps) => <Artwork art={art} {...props} />;
