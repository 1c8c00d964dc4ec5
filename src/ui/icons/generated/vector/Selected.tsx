// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The disc of radius 14.5 leaves a margin of 1.5 around it. The white tick must follow it to be
 * seen.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M1.5 16a14.5 14.5 0 1 0 29 0 14.5 14.5 0 1 0-29 0z', fill: '#4C50F6' },
    { d: 'M9.5 16.6l4.3 4.3 8.7-9.4', stroke: '#FFFFFF', strokeWidth: 3.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Selected = (props: DrawingProps) => <Artwork art={art} {...props} />;
