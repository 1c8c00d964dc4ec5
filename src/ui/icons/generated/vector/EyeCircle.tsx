// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Concentric parts around 16,16 build an eye, painted from the disc inward, so a different order
 * would hide the smaller parts. The small white highlight sits up and left, centred at 14.3,14.3.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: '#C279FB' },
    { d: 'M4.5 16c3-5 7-7.3 11.5-7.3s8.5 2.3 11.5 7.3c-3 5-7 7.3-11.5 7.3s-8.5-2.3-11.5-7.3z', fill: '#FFFFFF' },
    { d: 'M11 16a5 5 0 1 0 10 0 5 5 0 1 0-10 0z', fill: '#341CFF' },
    { d: 'M13.4 16a2.6 2.6 0 1 0 5.2 0 2.6 2.6 0 1 0-5.2 0z', fill: '#00005E' },
    { d: 'M13.1 14.3a1.2 1.2 0 1 0 2.4 0 1.2 1.2 0 1 0-2.4 0z', fill: '#FFFFFF' },
  ],
};

export const EyeCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
