// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The curve stops at x 25.5, half a unit short of the head's corner at 26, and the 3-wide stroke
 * covers the gap.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M5 26C5.5 15 12 9.5 25.5 9.5M19 3L26 9.5 19 16', stroke: '#341CFF', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ArrowCurved = (props: DrawingProps) => <Artwork art={art} {...props} />;
