// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The shaft ends at 18.5 7 and the head turns at 18.6 7, so move both points together or the arrow
 * comes apart. Both strokes carry the same colour list to stay matched.
 */
const art: Art = {
  size: [20, 14],
  shapes: [
    { d: 'M1.4 7.9c2.9-1.2 6.4-1.6 9.9-1.6 2.5 0 4.9 0.2 7.2 0.7', stroke: ['fillColor', '#000000'], strokeWidth: 1.7, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M12.7 1.3c1 2.5 2.9 4.5 5.9 5.7-2.7 1-4.7 2.8-6.2 5.7', stroke: ['fillColor', '#000000'], strokeWidth: 1.7, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ArrowSketch = (props: DrawingProps) => <Artwork art={art} {...props} />;
