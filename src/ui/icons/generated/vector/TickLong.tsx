// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The box fits tightly: half the stroke, 1.2, takes the line from 0.6 to 19.4 across, close to the
 * edges.
 */
const art: Art = {
  size: [20, 13],
  shapes: [
    { d: 'M1.8 6.8l5 4.4 11.4-9.4', stroke: ['fillColor', '#000000'], strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const TickLong = (props: DrawingProps) => <Artwork art={art} {...props} />;
