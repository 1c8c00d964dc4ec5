// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Three spokes of length 18 cross at 16,16, turned 60 degrees from one another, and each path
 * holds one spoke with the barbs at both ends. The slanted coordinates are rounded results of that
 * turn, so change all three paths together.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: '#341CFF' },
    { d: 'M16 7v18m-3-16.2l3 2.6 3-2.6m-6 14.4l3-2.6 3 2.6', stroke: '#FFFFFF', strokeWidth: 1.9, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M23.79 11.5l-15.58 9m12.53-10.7l-0.76 3.9 3.76 1.3m-15.48 2l3.76 1.3-0.76 3.9', stroke: '#FFFFFF', strokeWidth: 1.9, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M23.79 20.5l-15.58-9m15.53 5.5l-3.76 1.3 0.76 3.9m-9.48-12.4l0.76 3.9-3.76 1.3', stroke: '#FFFFFF', strokeWidth: 1.9, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const SnowflakeCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
