// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The first path starts at the tail, 94 86, and its relative curves add up to 12 13, close to the
 * head's corner at 11 10. Changing one curve step moves that end away from the head.
 */
const art: Art = {
  size: [100, 93],
  shapes: [
    { d: 'M94 86c-16 4-33-2-37-17-3-12 6-22 15-18 9 4 5 18-8 19-23 2-40-22-52-57', stroke: ['strokeColor', 'fillColor', '#000000'], strokeWidth: 6.5, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M7 34l4-24 22 11', stroke: ['strokeColor', 'fillColor', '#000000'], strokeWidth: 6.5, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ArrowSwiggle = (props: DrawingProps) => <Artwork art={art} {...props} />;
