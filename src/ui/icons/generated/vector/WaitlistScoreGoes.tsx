// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The three coloured arcs lie on a circle of radius about 64 around 120,122, which is also where
 * the needle starts and the hub is centred; move them together. The gaps between the arcs leave
 * room for round caps, which add 9 at each end. The hub follows the needle to hide its lower end,
 * and the pale ellipse lies beneath everything.
 */
const art: Art = {
  size: [240, 160],
  shapes: [
    { d: 'M8 134a112 20 0 1 0 224 0 112 20 0 1 0-224 0z', fill: '#C2D2FD' },
    { d: 'M56 122A64 64 0 0 1 78 73.6', stroke: '#FF3C4D', strokeWidth: 18, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M92 64.5a64 64 0 0 1 38-5.8', stroke: '#FFC533', strokeWidth: 18, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M146 64.5A64 64 0 0 1 184 122', stroke: '#00DC6E', strokeWidth: 18, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M120 122l34-36', stroke: '#00005E', strokeWidth: 8, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M108 122a12 12 0 1 0 24 0 12 12 0 1 0-24 0z', fill: '#00005E' },
    { d: 'M115 122a5 5 0 1 0 10 0 5 5 0 1 0-10 0z', fill: '#FFFFFF' },
    { d: 'M206 26l20 24h-11v28a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-28h-11z', fill: '#341CFF' },
    { d: 'M36 30q3.08 10.92 14 14-10.92 3.08-14 14-3.08-10.92-14-14 10.92-3.08 14-14z', fill: '#FFE36D' },
    { d: 'M62 11q1.98 7.02 9 9-7.02 1.98-9 9-1.98-7.02-9-9 7.02-1.98 9-9z', fill: '#C279FB' },
  ],
};

export const WaitlistScoreGoes = (props: DrawingProps) => <Artwork art={art} {...props} />;
