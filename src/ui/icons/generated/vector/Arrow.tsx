// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The shaft ends at 26 16, the same point where the head turns, so the two strokes meet at the
 * tip.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M5 16H26M17.5 7.5L26 16 17.5 24.5', stroke: '#341CFF', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

/**
 * Props are spread after art, so a key of that name among them would win.
 */
export const Arrow = (props: DrawingProps) => <Artwork art={art} {...props} />;
