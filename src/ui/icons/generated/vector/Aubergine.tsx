// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Order matters: the green cap comes after the purple body, so its scalloped lower edge covers the
 * body's flat top at y 9. The highlight, a circle of radius 2 around 25 19, must follow the body
 * to show. The fills close their open paths by themselves.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M19.5 30c-15.02 0-17-11.5-17-21h10c1 3 2.26 7.62 9 6.5 6-1 8.5 3.73 8.5 6.5 0 2-0.5 8-10.5 8', fill: '#9B4FE0' },
    { d: 'M7.5 2a1.5 1.5 0 0 0-1.5 1.5v0.77c-2.32 0.74-4 2.91-4 5.48v0.25c0 0.55 0.49 1.02 0.92 0.66 0.22-0.18 0.4-0.42 0.58-0.66 0.38-0.5 0.75-1 1.5-1s1.13 0.5 1.5 1 0.75 1 1.5 1 1.13-0.5 1.5-1 0.75-1 1.5-1c0.74 0 1.09 0.48 1.45 0.98l0.16 0.21c0.35 0.46 0.9 0.13 0.89-0.44a5.75 5.75 0 0 0-4.5-5.61v-0.64a1.5 1.5 0 0 0-1.5-1.5', fill: '#00DC6E' },
    { d: 'M27 19a2 2 0 1 1-4 0 2 2 0 0 1 4 0', fill: '#E2BEFD' },
  ],
};

export const Aubergine = (props: DrawingProps) => <Artwork art={art} {...props} />;
