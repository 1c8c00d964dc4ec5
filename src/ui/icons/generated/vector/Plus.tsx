// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Round caps add half the stroke width, so each arm reaches from 4.6 to 27.4, not 6 to 26.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 6V26M6 16H26', stroke: '#341CFF', strokeWidth: 2.8, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Plus = (props: DrawingProps) => <Artwork art={art} {...props} />;
