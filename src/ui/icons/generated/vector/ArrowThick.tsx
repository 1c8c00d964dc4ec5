// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Half of the 2.4 stroke reaches 1.2 past the tip at x 16, to 17.2, which still fits the width of
 * 18.
 */
const art: Art = {
  size: [18, 12],
  shapes: [
    { d: 'M1.6 6H15.9M11.6 1.7L16 6 11.6 10.3', stroke: ['fillColor', '#000000'], strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ArrowThick = (props: DrawingProps) => <Artwork art={art} {...props} />;
