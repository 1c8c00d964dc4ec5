// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * An outline by default, since fill ends in none. A lone fillColor also reaches the stroke, unless
 * strokeColor is given, which comes first there.
 */
const art: Art = {
  size: [24, 24],
  shapes: [
    { d: 'M12 3.2l2.7 5.5 6.1 0.9-4.4 4.3 1 6.1-5.4-2.9-5.4 2.9 1-6.1-4.4-4.3 6.1-0.9z', fill: ['fillColor', 'none'], stroke: ['strokeColor', 'fillColor', '#000000'], strokeWidth: 1.75, strokeLinejoin: 'round' },
  ],
};

export const StarLineIcon = (props: DrawingProps) => <Artwork art={art} {...props} />;
