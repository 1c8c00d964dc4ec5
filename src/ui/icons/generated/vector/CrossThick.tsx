// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The diagonals run from 7 to 17, so they cross at the box's centre, 12 12. The cross names
 * strokeColor and not fillColor, with red as the last entry.
 */
const art: Art = {
  size: [24, 24],
  shapes: [
    { d: 'M0 12a12 12 0 1 0 24 0 12 12 0 1 0-24 0z', fill: ['backgroundColor', 'none'] },
    { d: 'M7 7L17 17M17 7L7 17', stroke: ['strokeColor', '#FF3C4D'], strokeWidth: 3.6, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const CrossThick = (props: DrawingProps) => <Artwork art={art} {...props} />;
