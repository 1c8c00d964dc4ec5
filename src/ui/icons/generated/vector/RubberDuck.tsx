// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Body and head share #FFE36D and merge where they overlap. The head comes after the amber
 * shading, then the beak over the head's right edge, then the eye with its glint. The eye is
 * centred at 21.5,9 and the glint slightly up and left at 21,8.5.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M3.5 17.5c2 1.8 4.5 1.8 7 0.8l8-1.3c6 0 9.5 2.5 9.5 6 0 4-4.5 6-12 6s-12-2.5-12.5-11.5z', fill: '#FFE36D' },
    { d: 'M28 23c0 4-4.5 6-12 6-6 0-10-1.5-11.7-6 2.5 2.8 6.5 3.5 11.7 3.5 6 0 10.5-1 12-3.5z', fill: '#FFA800' },
    { d: 'M11.7 11a7.8 7.8 0 1 0 15.6 0 7.8 7.8 0 1 0-15.6 0z', fill: '#FFE36D' },
    { d: 'M25.5 9.8c2.2-0.6 4.6-0.4 5.5 0.7 0.6 0.8-0.2 1.6-1.2 1.8 0.8 0.5 0.9 1.4 0 1.9-1.5 0.8-4 0.5-5.5-0.7z', fill: '#FF7A1F' },
    { d: 'M20 9a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0z', fill: '#00005E' },
    { d: 'M20.5 8.5a0.5 0.5 0 1 0 1 0 0.5 0.5 0 1 0-1 0z', fill: '#FFFFFF' },
    { d: 'M10 20.5c3.5-1.3 8-0.8 9.5 1-1 3-7 4-10 1.5-0.8-0.8-0.5-2 0.5-2.5z', fill: '#FFC533' },
  ],
};

export const RubberDuck = (props: DrawingProps) => <Artwork art={art} {...props} />;
