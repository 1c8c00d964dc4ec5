// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The border is not a stroke but the blue shape showing 2 units around the white one: the tube's
 * edges are at 32.5 and 34.5.
 */
const art: Art = {
  size: [120, 470],
  shapes: [
    { d: 'M60 0A55 55 0 0 1 87.5 99.6V442.5A27.5 27.5 0 0 1 32.5 442.5V99.6A55 55 0 0 1 60 0Z', fill: '#C2D2FD' },
    { d: 'M60 2A53 53 0 0 1 85.5 98.4V442.5A25.5 25.5 0 0 1 34.5 442.5V98.4A53 53 0 0 1 60 2Z', fill: '#FFFFFF' },
  ],
};

export const StrengthContainer = (props: DrawingProps) => <Artwork art={art} {...props} />;
