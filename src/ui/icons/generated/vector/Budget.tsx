// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The blue disc is the base, and wedges cover parts of it: green takes 120 degrees from the top,
 * purple the next 90, leaving 150 blue. The white centre goes last to hide where the wedges meet.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M3 16a13 13 0 1 0 26 0 13 13 0 1 0-26 0z', fill: '#341CFF' },
    { d: 'M16 16V3A13 13 0 0 1 27.26 22.5Z', fill: '#00FF7F' },
    { d: 'M16 16L27.26 22.5A13 13 0 0 1 9.5 27.26Z', fill: '#C279FB' },
    { d: 'M11 16a5 5 0 1 0 10 0 5 5 0 1 0-10 0z', fill: '#FFFFFF' },
  ],
};

export const Budget = (props: DrawingProps) => <Artwork art={art} {...props} />;
