// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The tilt is written into the coordinates: the long edges rise about 0.21 for each unit across,
 * as in the stripe's 5.52 over 25.94. A new or moved part has to follow that slope to look level
 * with the card. The card comes first, since the other three shapes lie on it.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M4.22 9.64L24.17 5.4A3.06 3.06 0 0 1 27.8 7.76L30.14 18.73A3.06 3.06 0 0 1 27.78 22.36L7.83 26.6A3.06 3.06 0 0 1 4.2 24.24L1.86 13.27A3.06 3.06 0 0 1 4.22 9.64Z', fill: '#341CFF' },
    { d: 'M2.08 14.27l25.94-5.52 0.76 3.6-25.94 5.51z', fill: '#00005E' },
    { d: 'M7.47 20.52l3.19-0.67a0.92 0.92 0 0 1 1.09 0.7l0.34 1.6a0.92 0.92 0 0 1-0.7 1.09l-3.2 0.68a0.92 0.92 0 0 1-1.09-0.71l-0.33-1.6a0.92 0.92 0 0 1 0.7-1.09z', fill: '#FFC533' },
    { d: 'M20.55 18.79l5.39-1.15a0.82 0.82 0 0 1 0.97 0.63v0a0.82 0.82 0 0 1-0.63 0.97l-5.39 1.14a0.82 0.82 0 0 1-0.96-0.63v0a0.82 0.82 0 0 1 0.62-0.96z', fill: '#8A9EFB' },
  ],
};

export const CardIcon = (props: DrawingProps) => <Artwork art={art} {...props} />;
