// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The stroke repeats the fill colour to round the corners, and widens the hexagon by 1.5 on every
 * side.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 3.5L27 9.8V22.2L16 28.5 5 22.2V9.8Z', fill: '#C279FB', stroke: '#C279FB', strokeWidth: 3, strokeLinejoin: 'round' },
  ],
};

export const Polygon = (props: DrawingProps) => <Artwork art={art} {...props} />;
