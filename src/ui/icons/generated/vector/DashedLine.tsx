// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Round caps add 1 unit to both ends of a dash, so the 10 10 pattern looks like 12 on and 8 off.
 */
const art: Art = {
  size: [2, 76],
  isUnscaled: true,
  shapes: [
    { d: 'M1 1V75', stroke: '#C2D2FD', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round', strokeDasharray: '10 10' },
  ],
};

export const DashedLine = (props: DrawingProps) => <Artwork art={art} {...props} />;
