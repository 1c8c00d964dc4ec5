// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The shackle is a closed loop down to y 17, and the body, starting at y 11, must be painted after
 * it to hide the lower part. Its inner contour runs the opposite way to leave the opening.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 2a6 6 0 0 0-6 6v3a6 6 0 0 0 12 0v-3a6 6 0 0 0-6-6m0 2.5a3.5 3.5 0 0 1 3.5 3.5v3a3.5 3.5 0 1 1-7 0v-3a3.5 3.5 0 0 1 3.5-3.5', fill: '#D3D9F6' },
    { d: 'M5 14a3 3 0 0 1 3-3h16a3 3 0 0 1 3 3v13a3 3 0 0 1-3 3h-16a3 3 0 0 1-3-3z', fill: '#FFC533' },
    { d: 'M17.5 20.5a2.5 2.5 0 1 0-3 0v3.5a1.5 1.5 0 0 0 3 0z', fill: '#21248D' },
  ],
};

export const Padlock = (props: DrawingProps) => <Artwork art={art} {...props} />;
