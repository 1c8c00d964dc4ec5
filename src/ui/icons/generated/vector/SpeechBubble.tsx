// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The lower left corner is left square as the bubble's tail. The text bars are 16 and 10 wide; the
 * v0 between two quarter arcs has no length, so their ends are half circles.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M10.5 5h11a8 8 0 0 1 8 8v6a8 8 0 0 1-8 8h-19v-14a8 8 0 0 1 8-8z', fill: '#C279FB' },
    { d: 'M9.2 11.5h13.6a1.2 1.2 0 0 1 1.2 1.2v0a1.2 1.2 0 0 1-1.2 1.2h-13.6a1.2 1.2 0 0 1-1.2-1.2v0a1.2 1.2 0 0 1 1.2-1.2z m0 6h7.6a1.2 1.2 0 0 1 1.2 1.2v0a1.2 1.2 0 0 1-1.2 1.2h-7.6a1.2 1.2 0 0 1-1.2-1.2v0a1.2 1.2 0 0 1 1.2-1.2z', fill: '#FFFFFF' },
  ],
};

export const SpeechBubble = (props: DrawingProps) => <Artwork art={art} {...props} />;
