// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Caps of 2.1 stretch the arms from 1.9 to 22.1 in the 24 box. Fixed white needs a darker
 * background.
 */
const art: Art = {
  size: [24, 24],
  shapes: [
    { d: 'M12 4V20M4 12H20', stroke: '#FFFFFF', strokeWidth: 4.2, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const PlusThick = (props: DrawingProps) => <Artwork art={art} {...props} />;
