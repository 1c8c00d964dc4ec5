// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * fillColor affects just the disc behind the plus, and strokeColor both ring and plus. The ring's
 * outer edge is 14.5 + 0.9 = 15.4 from the centre, inside the box.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M1.5 16a14.5 14.5 0 1 0 29 0 14.5 14.5 0 1 0-29 0z', fill: ['fillColor', 'none'], stroke: ['strokeColor', '#000000'], strokeWidth: 1.8 },
    { d: 'M10 16h12m-6-6v12', stroke: ['strokeColor', '#000000'], strokeWidth: 2.2, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const PlusCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
