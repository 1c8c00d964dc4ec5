// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The relative steps mirror about y 16: the upper edge runs from 4.1 to 13.9, the lower from 18.1
 * to 27.9.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M9 6.2c0-1.9 2.1-3.1 3.7-2.1l15 9.8a2.5 2.5 0 0 1 0 4.2l-15 9.8c-1.6 1-3.7-0.2-3.7-2.1z', fill: '#341CFF' },
  ],
};

export const ArrowPolygon = (props: DrawingProps) => <Artwork art={art} {...props} />;
