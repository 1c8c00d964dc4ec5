// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Dashes of 0.010 with round caps look like dots 3 wide, about 7 apart, which makes ten over the
 * 70-unit line.
 */
const art: Art = {
  size: [74, 4],
  shapes: [
    { d: 'M2 2H72', stroke: '#8A9EFB', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round', strokeDasharray: '0.010 7' },
  ],
};

export const DottedLine = (props: DrawingProps) => <Artwork art={art} {...props} />;
