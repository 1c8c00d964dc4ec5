// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Fill and stroke name the same two colours in opposite order, so either one on its own appears in
 * both lists. The backing rectangle covers the full box.
 */
const art: Art = {
  size: [10, 16],
  shapes: [
    { d: 'M0 0H10V16H0Z', fill: ['backgroundColor', 'none'] },
    { d: 'M1.7 1.2L8.8 8 1.7 14.8 1.2 14.3 7.7 8 1.2 1.7Z', fill: ['fillColor', 'strokeColor', '#000000'], stroke: ['strokeColor', 'fillColor', '#000000'], strokeLinejoin: 'round' },
  ],
};

export const Chevron = (props: DrawingProps) => <Artwork art={art} {...props} />;
