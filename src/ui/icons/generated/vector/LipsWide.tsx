// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The box is wider than tall, 48 by 38. Layers go from the lips to the dark mouth and then the
 * white teeth, so reordering hides the inner ones. The highlight at opacity 0.6 lets the lip red
 * through.
 */
const art: Art = {
  size: [48, 38],
  shapes: [
    { d: 'M2 17C7 15 11 7 17.5 7 20.5 7 22 8.5 24 8.5S27.5 7 30.5 7C37 7 41 15 46 17 41 27 33 32 24 32S7 27 2 17Z', fill: '#FF3C4D' },
    { d: 'M5.5 17.2C13 15 18 14.5 24 15.8 30 14.5 35 15 42.5 17.2 37 21.5 31 24 24 24S11 21.5 5.5 17.2Z', fill: '#8F1238' },
    { d: 'M9.5 16.3C15 15.1 19.5 15 24 15.8 28.5 15 33 15.1 38.5 16.3 35 19 30 20 24 20S13 19 9.5 16.3Z', fill: '#FFFFFF' },
    { d: 'M13 12.5c1.5-1.8 3-2.8 4.8-3 0.9-0.1 1 1 0.2 1.3-1.6 0.6-2.8 1.4-4 2.6-0.7 0.6-1.6-0.1-1-0.9z', fill: '#FFFFFF', opacity: 0.6 },
  ],
};

export const LipsWide = (props: DrawingProps) => <Artwork art={art} {...props} />;
