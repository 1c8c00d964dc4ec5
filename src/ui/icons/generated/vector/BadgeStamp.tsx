// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Sixteen equal arcs run round a circle of radius 24.6 centred on 28 28, and their steps cancel
 * out, so an edit to one needs a matching edit opposite. The stroke list names fillColor after
 * strokeColor, so the edge can share the body's colour.
 */
const art: Art = {
  size: [56, 56],
  shapes: [
    { d: 'M28 3.4a4.99 4.99 0 0 1 9.41 1.87 4.99 4.99 0 0 1 7.99 5.34 4.99 4.99 0 0 1 5.33 7.98 4.99 4.99 0 0 1 1.87 9.41 4.99 4.99 0 0 1-1.87 9.41 4.99 4.99 0 0 1-5.33 7.99 4.99 4.99 0 0 1-7.99 5.33 4.99 4.99 0 0 1-9.41 1.87 4.99 4.99 0 0 1-9.41-1.87 4.99 4.99 0 0 1-7.98-5.33 4.99 4.99 0 0 1-5.34-7.99 4.99 4.99 0 0 1-1.87-9.41 4.99 4.99 0 0 1 1.87-9.41 4.99 4.99 0 0 1 5.34-7.98 4.99 4.99 0 0 1 7.98-5.34 4.99 4.99 0 0 1 9.41-1.87z', fill: ['fillColor', '#00FF7F'], stroke: ['strokeColor', 'fillColor', '#00FF7F'], strokeLinejoin: 'round' },
  ],
};

export const BadgeStamp = (props: DrawingProps) => <Artwork art={art} {...props} />;
