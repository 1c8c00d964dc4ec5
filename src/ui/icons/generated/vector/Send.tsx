// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * backgroundColor paints the disc, fillColor the plane and accentColor the short line. That line
 * runs from 17.5 to 25.5 at y 25, starting just inside the plane's notch at 17,25, and must be
 * painted after it.
 */
const art: Art = {
  size: [50, 50],
  shapes: [
    { d: 'M0 25a25 25 0 1 0 50 0 25 25 0 1 0-50 0z', fill: ['backgroundColor', '#341CFF'] },
    { d: 'M13.5 15.2c-0.6-1.6 1-3.1 2.5-2.4l21.5 10.5a1.9 1.9 0 0 1 0 3.4l-21.5 10.5c-1.5 0.7-3.1-0.8-2.5-2.4l3.5-9.8z', fill: ['fillColor', '#FFFFFF'] },
    { d: 'M17.5 25h8', stroke: ['accentColor', '#8A9EFB'], strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Send = (props: DrawingProps) => <Artwork art={art} {...props} />;
