// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M21.3 4.6a3.3 3.3 0 0 1 4.7 0l1.4 1.4a3.3 3.3 0 0 1 0 4.7l-15.1 15.1-7.5 1.4 1.4-7.5z', fill: '#000000' },
    { d: 'M18 8l6 6', stroke: '#FFFFFF', strokeWidth: 1.8, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Selected = (props: DrawingProps) => <Artwork art={art} {...props} />;
