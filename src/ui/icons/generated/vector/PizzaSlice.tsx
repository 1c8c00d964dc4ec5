// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The crust follows the cheese so that it covers its upper edge. The three red circles are one
 * path with relative moves: shifting the first, centred at 22.5,14.5, carries the other two along.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M23.5 29.4l-15.76-9.09-1.74-4.31 19-11.5 3 3v19.31c0 2.31-2.5 3.75-4.5 2.59', fill: '#FFE36D' },
    { d: 'M28 8.02C19.36 8.38 11.89 13.3 7.96 20.44L4.64 18.52C3.19 17.69 2.7 15.81 3.7 14.46 10.38 5.44 20.06 2.69 24.94 1.86 26.61 1.57 28 2.9 28 4.59Z', fill: '#f3ad61' },
    { d: 'M26 14.5a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0m-8 6a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0m5 4.5a2 2 0 1 0 0-4 2 2 0 0 0 0 4', fill: '#FF3C4D' },
  ],
};

export const PizzaSlice = (props: DrawingProps) => <Artwork art={art} {...props} />;
