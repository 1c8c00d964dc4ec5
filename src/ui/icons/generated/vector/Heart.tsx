// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * One closed outline, symmetric about x 16 and running from 3 to 29, with its notch at 16,8. A
 * given fillColor replaces the red.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 28c-6.5-4.8-13-9.7-13-16.2 0-4.1 3.1-7.1 6.9-7.1 2.5 0 4.7 1.2 6.1 3.3 1.4-2.1 3.6-3.3 6.1-3.3 3.8 0 6.9 3 6.9 7.1 0 6.5-6.5 11.4-13 16.2z', fill: ['fillColor', '#FF3C4D'] },
  ],
};

export const Heart = (props: DrawingProps) => <Artwork art={art} {...props} />;
