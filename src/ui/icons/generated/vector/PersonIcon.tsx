// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * With no colours given this is a black outline. The stroke tries strokeColor, then fillColor, so
 * a lone fillColor paints inside and edge alike.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M11 11.5a5 5 0 1 0 10 0 5 5 0 1 0-10 0z m5 7c5.4 0 9 3.3 9 7.2a1.3 1.3 0 0 1-1.3 1.3h-15.4a1.3 1.3 0 0 1-1.3-1.3c0-3.9 3.6-7.2 9-7.2z', fill: ['fillColor', 'none'], stroke: ['strokeColor', 'fillColor', '#000000'], strokeWidth: 2.3, strokeLinejoin: 'round' },
  ],
};

export const PersonIcon = (props: DrawingProps) => <Artwork art={art} {...props} />;
