// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The letter is a gap in the disc, so whatever lies behind shows through it. The path has no
 * closing z, because a fill closes the outline by itself. #341CFF applies when no fillColor is
 * given.
 */
const art: Art = {
  size: [24, 24],
  isUnscaled: true,
  shapes: [
    { d: 'M9.1 23.69v-7.98h-2.47v-3.67h2.47v-1.58c0-4.08 1.85-5.98 5.86-5.97 0.4 0 0.95 0.04 1.47 0.1a9 9 0 0 1 1.14 0.19v3.33a9 9 0 0 0-0.66-0.04 27 27 0 0 0-0.73-0.01c-0.71 0-1.26 0.1-1.67 0.31a1.7 1.7 0 0 0-0.68 0.62c-0.26 0.42-0.37 0.99-0.38 1.76v1.29h3.92l-0.38 2.11-0.29 1.56h-3.25v8.25c5.94-0.72 10.55-5.78 10.55-11.92 0-6.63-5.37-12-12-12s-12 5.37-12 12c0 5.63 3.87 10.35 9.1 11.65', fill: ['fillColor', '#341CFF'] },
  ],
};

export const Facebook = (props: DrawingProps) => <Artwork art={art} {...props} />;
