// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Each darker strip follows the wall it shades, and the side turrets follow the main tower so that
 * they stand in front. The sand comes after walls and door to cover their lower edges at y 27 and
 * 28. The pole starts at the tower's top, y 12.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M8 12h2v2h2v-2h2v2h4v-2h2v2h2v-2h2v15h-16z', fill: '#FFC766' },
    { d: 'M20 12v2h2v-2h2v15h-5v-13h1z', fill: '#E89A35' },
    { d: 'M4 18H5.8V19.6H7.6V18H9.4V19.6H11.2V18H13V28H4Z', fill: '#FFD588' },
    { d: 'M19 18h1.8v1.6h1.8v-1.6h1.8v1.6h1.8v-1.6h1.8v10h-9z', fill: '#FFD588' },
    { d: 'M25 18H26.2V19.6H28V28H25Z', fill: '#E89A35' },
    { d: 'M13.5 28v-4a2.5 2.5 0 0 1 5 0v4z', fill: '#B56A1C' },
    { d: 'M1.5 29.5c2.5-3.5 6.5-3 8.5-2.3 3-1.4 9-1.4 12 0 2-0.7 6-1.2 8.5 2.3z', fill: '#FFB547' },
    { d: 'M16 12V4', stroke: '#00005E', strokeWidth: 1.2, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M16.4 3.4l6 2.3-6 2.3z', fill: '#FF3C4D' },
  ],
};

export const Sandcastle = (props: DrawingProps) => <Artwork art={art} {...props} />;
