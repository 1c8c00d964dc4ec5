// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The red ring is a disc of radius 10.5 with a white one of radius 8 on top, leaving 2.5 visible.
 * The cross spans 12.9 to 19.1, centred on 16.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: '#FFD1D5' },
    { d: 'M5.5 16a10.5 10.5 0 1 0 21 0 10.5 10.5 0 1 0-21 0z', fill: '#FF3C4D' },
    { d: 'M8 16a8 8 0 1 0 16 0 8 8 0 1 0-16 0z', fill: '#FFFFFF' },
    { d: 'M12.9 12.9l6.2 6.2m0-6.2l-6.2 6.2', stroke: '#00005E', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const SaHistoryDeclined = (props: DrawingProps) => <Artwork art={art} {...props} />;
