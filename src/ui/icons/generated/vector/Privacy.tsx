// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The darker half repeats the shield's right edge and closes along x 16, so a change to that curve
 * must be made in both paths. In the padlock, evenodd keeps the shackle opening clear, showing the
 * two blues behind.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 3.5c3.4 2.4 6.6 3.5 10 3.7a1 1 0 0 1 1 1v6.8c0 6.4-4 10.9-10.5 13.4a1.5 1.5 0 0 1-1 0c-6.5-2.5-10.5-7-10.5-13.4v-6.8a1 1 0 0 1 1-1c3.4-0.2 6.6-1.3 10-3.7z', fill: '#341CFF' },
    { d: 'M16 3.5c3.4 2.4 6.6 3.5 10 3.7a1 1 0 0 1 1 1v6.8c0 6.4-4 10.9-10.5 13.4a1.5 1.5 0 0 1-0.5 0.1z', fill: '#1E0DCD' },
    { d: 'M12.7 14v-1.93a3.3 3.3 0 0 1 6.6 0v1.93h0.28a1.38 1.38 0 0 1 1.37 1.38v4.4a1.38 1.38 0 0 1-1.37 1.37h-7.15a1.38 1.38 0 0 1-1.38-1.37v-4.4a1.38 1.38 0 0 1 1.38-1.38z m1.65 0h3.3v-1.93a1.65 1.65 0 0 0-3.3 0z', fill: '#FFFFFF', fillRule: 'evenodd' },
  ],
};

export const Privacy = (props: DrawingProps) => <Artwork art={art} {...props} />;
