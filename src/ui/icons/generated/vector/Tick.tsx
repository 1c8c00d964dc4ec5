// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * fillColor is tried before strokeColor here, so it wins when both are given, although the shape
 * is a line.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M6 17l7 7 13.5-15.5', stroke: ['fillColor', 'strokeColor', '#000000'], strokeWidth: 4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Tick = (props: DrawingProps) => <Artwork art={art} {...props} />;
