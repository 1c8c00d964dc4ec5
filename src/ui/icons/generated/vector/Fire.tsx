// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The smaller amber flame must follow the orange one or it would be covered. Both outlines return
 * to their starting point without z, the outer one to 26,19.34, so the shapes have no cut edge.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M26 19.34c0 6.1-5.05 11.01-11.15 10.64-6.27-0.37-10.56-6.4-9.75-12.7 0.49-3.83 2.29-7.12 4.24-9.67 0.34-0.45 0.69 3.14 1.04 2.74 0.35-0.41 3.59-6.02 4.72-7.99a0.69 0.69 0 0 1 1.03-0.22c2.27 1.71 9.87 8.13 9.87 17.2', fill: '#FF6A3D' },
    { d: 'M23 21.85c0 4.04-3.52 7.29-7.8 7.14-4.62-0.16-7.79-4.38-7.11-8.73 0.98-6.24 7.39-10.26 7.39-10.26s7.52 4.71 7.52 11.85', fill: '#FFA800' },
  ],
};

export const Fire = (props: DrawingProps) => <Artwork art={art} {...props} />;
