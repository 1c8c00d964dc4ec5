// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Thickness is part of the outline: the shaft runs from y 11.5 to 20.5, 9 units, with no
 * strokeWidth to adjust.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M4.5 11.5H15V6.8C15 5.1 17 4.2 18.3 5.4L28.5 14.6A1.9 1.9 0 0 1 28.5 17.4L18.3 26.6C17 27.8 15 26.9 15 25.2V20.5H4.5A1.5 1.5 0 0 1 3 19V13A1.5 1.5 0 0 1 4.5 11.5Z', fill: '#341CFF' },
  ],
};

export const ArrowExtraThick = (props: DrawingProps) => <Artwork art={art} {...props} />;
