// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Three corners have a 22-unit radius; the lower left stays square because the path runs straight
 * to 0 61 and up.
 */
const art: Art = {
  size: [101, 61],
  shapes: [
    { d: 'M22 0H79A22 22 0 0 1 101 22V39A22 22 0 0 1 79 61H0V22A22 22 0 0 1 22 0Z', fill: '#FFFFFF' },
  ],
};

export const ChatBubble = (props: DrawingProps) => <Artwork art={art} {...props} />;
