// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The same mark is drawn twice in one path. The second begins 22 units right of the first, at
 * 41,9.5, so both must be edited together.
 */
const art: Art = {
  size: [46, 46],
  shapes: [
    { d: 'M19 9.5c-5.8 2.7-9.3 7.4-9.3 12.8 0 0.4 0 0.8 0.1 1.1a7.2 7.2 0 1 1-5.8 6.1c-1-10 4.5-19 13.5-23z m22 0c-5.8 2.7-9.3 7.4-9.3 12.8 0 0.4 0 0.8 0.1 1.1a7.2 7.2 0 1 1-5.8 6.1c-1-10 4.5-19 13.5-23z', fill: ['fillColor', '#341CFF'] },
  ],
};

export const QuotationMark = (props: DrawingProps) => <Artwork art={art} {...props} />;
