// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * One chevron is repeated 10.5 units lower each time, at y 6, 16.5 and 27, in a stronger blue at
 * every step, which leads the eye downwards. The box is taller than wide.
 */
const art: Art = {
  size: [24, 40],
  shapes: [
    { d: 'M5 6l7 7 7-7', stroke: '#C2D2FD', strokeWidth: 3.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M5 16.5l7 7 7-7', stroke: '#8A9EFB', strokeWidth: 3.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M5 27l7 7 7-7', stroke: '#4C50F6', strokeWidth: 3.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ScrollIndicator = (props: DrawingProps) => <Artwork art={art} {...props} />;
