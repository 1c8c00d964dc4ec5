// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The line is 70 long, so the 5 5 pattern gives seven dashes and ends on a gap.
 */
const art: Art = {
  size: [3, 74],
  shapes: [
    { d: 'M1.5 2V72', stroke: '#8A9EFB', strokeWidth: 1.5, strokeDasharray: '5 5' },
  ],
};

export const Dashes = (props: DrawingProps) => <Artwork art={art} {...props} />;
