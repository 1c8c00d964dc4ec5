// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The backing has radius 14. The disc has radius 12 plus half its 2-wide stroke, 13 in all, which
 * leaves a 1-unit rim of backing. The mark's dot is a 0.1 line widened by round caps.
 */
const art: Art = {
  size: [28, 28],
  shapes: [
    { d: 'M0 14a14 14 0 1 0 28 0 14 14 0 1 0-28 0z', fill: ['backgroundColor', 'none'] },
    { d: 'M2 14a12 12 0 1 0 24 0 12 12 0 1 0-24 0z', fill: ['fillColor', '#FFA800'], stroke: ['strokeColor', '#000000'], strokeWidth: 2 },
    { d: 'M14 8v6.7m0 4.9v0.1', stroke: ['strokeColor', '#000000'], strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Bang = (props: DrawingProps) => <Artwork art={art} {...props} />;
