// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The sheet covers the left half of the roll's end, so it is painted after it. The brown core
 * shares the end's centre, 25.03,14, and goes last to stay visible over both.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M15.03 14h10v10h-10z', fill: '#9296C4' },
    { d: 'M25.03 24c2.76 0 5-4.48 5-10s-2.24-10-5-10h-5v10c0 5.52 2.24 10 5 10', fill: '#F4F6FF' },
    { d: 'M7.03 4h18c-2.76 0-5 4.48-5 10v14a1 1 0 0 1-1 1h-16a1 1 0 0 1-1-1v-14c0-9 4.5-10 5-10', fill: '#D3D9F6' },
    { d: 'M27.03 14c0 2.21-0.9 4-2 4s-2-1.79-2-4 0.9-4 2-4 2 1.79 2 4', fill: '#7d4533' },
  ],
};

export const ToiletPaper = (props: DrawingProps) => <Artwork art={art} {...props} />;
