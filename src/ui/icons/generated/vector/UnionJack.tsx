// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The red cross lies on a white one that is 5 units wider on each side: 51 to 67 inside 46 to 72.
 * The rounded panel must come first.
 */
const art: Art = {
  size: [118, 85],
  shapes: [
    { d: 'M10 0h98c5.52 0 10 4.48 10 10v65c0 5.52-4.48 10-10 10h-98c-5.52 0-10-4.48-10-10v-65c0-5.52 4.48-10 10-10z', fill: '#21248D' },
    { d: 'M46 0h26v29.5l46 0v26h-46v29.5h-26v-29.5l-46 0v-26h46z', fill: '#FFFFFF' },
    { d: 'M51 0h16v34.5l51 0v16l-51 0v34.5h-16v-34.5l-51 0v-16l51 0z', fill: '#FF3C4D' },
  ],
};

export const UnionJack = (props: DrawingProps) => <Artwork art={art} {...props} />;
