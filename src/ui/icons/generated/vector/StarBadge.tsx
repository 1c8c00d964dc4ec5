// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * No strokeWidth is set here, so the path inherits the width from the Svg around it. The tips lie
 * 2 units inside the 74 box, which leaves room for a stroke up to 4 wide.
 */
const art: Art = {
  size: [74, 74],
  shapes: [
    { d: 'M37 2l5.56 7.05 7.83-4.39 2.44 8.64 8.92-1.05-1.05 8.92 8.64 2.44-4.39 7.83 7.05 5.56-7.05 5.56 4.39 7.83-8.64 2.44 1.05 8.92-8.92-1.05-2.44 8.64-7.83-4.39-5.56 7.05-5.56-7.05-7.83 4.39-2.44-8.64-8.92 1.05 1.05-8.92-8.64-2.44 4.39-7.83-7.05-5.56 7.05-5.56-4.39-7.83 8.64-2.44-1.05-8.92 8.92 1.05 2.44-8.64 7.83 4.39z', fill: ['fillColor', '#C2D2FD'], stroke: ['strokeColor', 'fillColor', '#C2D2FD'], strokeLinejoin: 'round' },
  ],
};

export const StarBadge = (props: DrawingProps) => <Artwork art={art} {...props} />;
