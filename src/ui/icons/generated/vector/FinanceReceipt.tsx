// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * After z, a relative move counts from the start of the closed outline. From 5,21 the step
 * 9.2,-12.3 lands at 14.2,8.7, so shifting the receipt also shifts the sign on it.
 */
const art: Art = {
  size: [24, 24],
  shapes: [
    { d: 'M5 21v-15.5a2.5 2.5 0 0 1 2.5-2.5h9a2.5 2.5 0 0 1 2.5 2.5v15.5l-2.3-1.7-2.4 1.7-2.3-1.7-2.3 1.7-2.4-1.7z m9.2-12.3c-0.5-0.7-1.2-1-2.2-1-1.3 0-2.2 0.7-2.2 1.7 0 2.4 4.5 1.1 4.5 3.5 0 1.1-1 1.7-2.3 1.7-1.1 0-1.9-0.4-2.4-1.1m2.4-7v1.2m0 6.9v1.2', stroke: '#000000', strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const FinanceReceipt = (props: DrawingProps) => <Artwork art={art} {...props} />;
