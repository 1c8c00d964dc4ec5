// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The grey band comes last on purpose of order: the orange body and the red end both have bent
 * edges that meet beneath it, at 21.15 10.12 and 21.28 10.29. Listed earlier, it would let those
 * bends show.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16.64 7.58l4.51 2.54 2.56 4.54-14.34 14.33-4.86-2.57-2.21-4.5z', fill: '#FF8A3D' },
    { d: 'M1.39 28.07l0.58 1.31 1.26 0.52 6.13-0.92-7.04-7.04z', fill: '#FFE4B2' },
    { d: 'M1.06 30.23l0.33-2.17 1.84 1.84z', fill: '#00005E' },
    { d: 'M22.28 1.94a2 2 0 0 1 2.82 0l4.25 4.25a2 2 0 0 1 0 2.82l-3.54 3.54-4.53-2.26-2.54-4.81z', fill: '#FF3C4D' },
    { d: 'M18.74 5.48l7.07 7.07-2.12 2.12-7.07-7.07z', fill: '#D3D9F6' },
  ],
};

export const Edit = (props: DrawingProps) => <Artwork art={art} {...props} />;
