// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Eyes and mouth are holes in the bubble's own path. They are drawn counterclockwise against its
 * clockwise outline, which the default nonzero fill rule needs; reversing one would fill it in.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M11 5h10c4.42 0 8 3.58 8 8v5c0 4.42-3.58 8-8 8h-18v-13c0-4.42 3.58-8 8-8z m-1.4 8c0 1.05 0.85 1.9 1.9 1.9 1.05 0 1.9-0.85 1.9-1.9 0-1.05-0.85-1.9-1.9-1.9-1.05 0-1.9 0.85-1.9 1.9z m9 0c0 1.05 0.85 1.9 1.9 1.9 1.05 0 1.9-0.85 1.9-1.9 0-1.05-0.85-1.9-1.9-1.9-1.05 0-1.9 0.85-1.9 1.9z m2.9 4.5h-11c0 2.76 2.46 5 5.5 5 3.04 0 5.5-2.24 5.5-5z', fill: '#341CFF' },
  ],
};

export const NavBarChatTab = (props: DrawingProps) => <Artwork art={art} {...props} />;
