// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The pale disc has radius 50 and the red one 39, which leaves a halo 11 wide. The mark must come
 * last to show, and its bar and dot are both centred on x 50.
 */
const art: Art = {
  size: [100, 100],
  shapes: [
    { d: 'M0 50A50 50 0 1 0 100 50 50 50 0 1 0 0 50Z', fill: '#FFADB5' },
    { d: 'M11 50a39 39 0 1 0 78 0 39 39 0 1 0-78 0z', fill: '#FF3C4D' },
    { d: 'M43.5 29a5.5 5.5 0 0 1 5.5-5.5h2a5.5 5.5 0 0 1 5.5 5.5l-1.8 24a4.7 4.7 0 0 1-9.4 0z m0.5 40.5a6 6 0 1 0 12 0 6 6 0 1 0-12 0z', fill: '#FFFFFF' },
  ],
};

export const ExclamationCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
