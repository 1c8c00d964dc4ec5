// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Moves in the face are relative to the start of the previous part, so shifting the first eye
 * carries the second eye and the mouth along. The mouth is half an ellipse centred on x 10, midway
 * between the eyes.
 */
const art: Art = {
  size: [20, 20],
  shapes: [
    { d: 'M6 0h8a6 6 0 0 1 6 6v8a6 6 0 0 1-6 6h-14v-14a6 6 0 0 1 6-6z', fill: ['fillColor', '#341CFF'] },
    { d: 'M5.45 7.6a1.45 1.45 0 1 0 2.9 0 1.45 1.45 0 1 0-2.9 0z m6.2 0a1.45 1.45 0 1 0 2.9 0 1.45 1.45 0 1 0-2.9 0z m-6.45 3.7h9.6a4.8 4.4 0 0 1-9.6 0z', fill: '#FFFFFF' },
  ],
};

export const ChatIconLarge = (props: DrawingProps) => <Artwork art={art} {...props} />;
