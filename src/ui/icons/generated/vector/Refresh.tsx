// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The second arc and arrowhead are the first ones turned by half about 16,16: 26.5,14 becomes
 * 5.5,18. Both strokes read fillColor, so strokeColor has no effect on this drawing.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M26.5 14A10.8 10.8 0 0 0 6.8 10.5M5.5 18A10.8 10.8 0 0 0 25.2 21.5', stroke: ['fillColor', '#000000'], strokeWidth: 2.6, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M6 4.5V11H12.5M26 27.5V21H19.5', stroke: ['fillColor', '#000000'], strokeWidth: 2.6, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Refresh = (props: DrawingProps) => <Artwork art={art} {...props} />;
