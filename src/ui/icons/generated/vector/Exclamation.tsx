// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The fill can take strokeColor when listed after fillColor, but the outline never names fillColor
 * and ends in none. The dot's move counts from the bar's start, 2 3.5, giving 2.4 20.2.
 */
const art: Art = {
  size: [10, 24],
  shapes: [
    { d: 'M2 3.5a2.3 2.3 0 0 1 2.3-2.3h1.4a2.3 2.3 0 0 1 2.3 2.3l-0.8 10a1.7 1.7 0 0 1-1.7 1.6h-1a1.7 1.7 0 0 1-1.7-1.6z m0.4 16.7a2.6 2.6 0 1 0 5.2 0 2.6 2.6 0 1 0-5.2 0z', fill: ['fillColor', 'strokeColor', '#000000'], stroke: ['strokeColor', 'none'], strokeWidth: 0.6 },
  ],
};

export const Exclamation = (props: DrawingProps) => <Artwork art={art} {...props} />;
