// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The circle has radius 16 and touches all four sides of the box. Its list ends in none, while the
 * arrow ends in black, so the arrow has a colour of its own without the disc.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: ['fillColor', 'none'] },
    { d: 'M23.5 16H8.8M15.2 9.3L8.5 16 15.2 22.7', stroke: ['strokeColor', '#000000'], strokeWidth: 2.2, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const BackButton = (props: DrawingProps) => <Artwork art={art} {...props} />;
