// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The layers go from largest to smallest, each covering the middle of the one before. The white
 * disc is 1 unit smaller in radius than the grey one, which leaves a thin rim. The highlight,
 * centred on 13.03 13, crosses the pupil's edge onto the brown.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16.18 1C7.81 1 1.03 7.79 1.03 16.16S7.81 31.31 16.18 31.31C24.55 31.31 31.34 24.53 31.34 16.16 31.34 7.79 24.55 1 16.18 1', fill: '#9296C4' },
    { d: 'M30.34 16.16C30.34 23.97 24 30.31 16.18 30.31S2.03 23.98 2.03 16.16C2.03 8.34 8.37 2 16.18 2S30.34 8.34 30.34 16.16', fill: '#FFFFFF' },
    { d: 'M25 15.98a8.98 8.98 0 1 1-17.97 0 8.98 8.98 0 0 1 17.97 0', fill: '#7d4533' },
    { d: 'M21.03 16a5 5 0 1 1-10 0 5 5 0 0 1 10 0', fill: '#00005E' },
    { d: 'M15.03 13a2 2 0 1 1-4 0 2 2 0 0 1 4 0', fill: '#FFFFFF' },
  ],
};

export const Eye = (props: DrawingProps) => <Artwork art={art} {...props} />;
