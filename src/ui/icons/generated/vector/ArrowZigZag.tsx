// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The zigzag ends at 22 2.9, and the head's relative move counts from there to 15.4 1.7, so
 * editing the zigzag also shifts the head.
 */
const art: Art = {
  size: [24, 17],
  shapes: [
    { d: 'M1.7 15.2l6.6-6.8 4.8 4.3 8.9-9.8m-6.6-1.2h6.8v6.8', stroke: ['fillColor', '#00AE57'], strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ArrowZigZag = (props: DrawingProps) => <Artwork art={art} {...props} />;
