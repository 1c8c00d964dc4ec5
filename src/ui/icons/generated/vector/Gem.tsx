// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Facets are laid over a full octagon, and the areas they leave free, such as the left side, keep
 * its #FF4C7C. The last shape has opacity 0.75, so the pink beneath tints its white.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M11 4h10l7 7v10l-7 7h-10l-7-7v-10z', fill: '#FF4C7C' },
    { d: 'M11 4h10l-3 6h-4l-4 4-6-3z', fill: '#FFD3EE' },
    { d: 'M28 11v10l-7 7-3-6 4-4v-4z', fill: '#D42A67' },
    { d: 'M21 28h-10l-7-7 6-3 4 4h4z', fill: '#B01550' },
    { d: 'M13.5 10h5l3.5 3.5v5l-3.5 3.5h-5l-3.5-3.5v-5z', fill: '#FFD3EE' },
    { d: 'M13.5 10l-3.5 3.5v5l1 1 9-9.5z', fill: '#FFFFFF', opacity: 0.75 },
  ],
};

export const Gem = (props: DrawingProps) => <Artwork art={art} {...props} />;
