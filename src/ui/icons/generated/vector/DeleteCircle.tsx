// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The whole bin is one path of relative moves: lid, handle, body, then the two ribs at x 14.5 and
 * 17.5. A change to an early step shifts what follows. Both colours are fixed.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: '#FF3C4D' },
    { d: 'M9.5 11.5h13m-9-0.5v-1.5a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1v1.5m-7.5 0.5l0.8 10.3a1.8 1.8 0 0 0 1.8 1.7h4.8a1.8 1.8 0 0 0 1.8-1.7l0.8-10.3m-6.5 3.5v5m3-5v5', stroke: '#FFFFFF', strokeWidth: 1.9, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const DeleteCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
