// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The purple bubble comes first because the blue one overlaps it between x 11 and 25 and y 11 and
 * 17. The three white dots sit at x 9, 14 and 19, evenly spaced around the blue bubble's middle,
 * 14.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16.5 4H23.5A5.5 5.5 0 0 1 29 9.5V11.5A5.5 5.5 0 0 1 23.5 17H11V9.5A5.5 5.5 0 0 1 16.5 4Z', fill: '#C279FB' },
    { d: 'M9 11h10a6 6 0 0 1 6 6v4a6 6 0 0 1-6 6h-16v-10a6 6 0 0 1 6-6z', fill: '#341CFF' },
    { d: 'M7.4 19a1.6 1.6 0 1 0 3.2 0 1.6 1.6 0 1 0-3.2 0z', fill: '#FFFFFF' },
    { d: 'M12.4 19a1.6 1.6 0 1 0 3.2 0 1.6 1.6 0 1 0-3.2 0z', fill: '#FFFFFF' },
    { d: 'M17.4 19a1.6 1.6 0 1 0 3.2 0 1.6 1.6 0 1 0-3.2 0z', fill: '#FFFFFF' },
  ],
};

export const Chat = (props: DrawingProps) => <Artwork art={art} {...props} />;
