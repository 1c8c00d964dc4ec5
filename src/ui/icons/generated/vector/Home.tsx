// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Three roles colour three layers: backgroundColor the disc, fillColor the house, accentColor the
 * door. The door comes last because it lies wholly on the house; giving it the same colour as
 * fillColor makes it disappear.
 */
const art: Art = {
  size: [50, 50],
  shapes: [
    { d: 'M0 25a25 25 0 1 0 50 0 25 25 0 1 0-50 0z', fill: ['backgroundColor', '#341CFF'] },
    { d: 'M23.2 12.7a2.7 2.7 0 0 1 3.6 0l10.3 9.2c1.2 1.1 0.4 3.1-1.2 3.1h-0.9v9.5a2.5 2.5 0 0 1-2.5 2.5h-15a2.5 2.5 0 0 1-2.5-2.5v-9.5h-0.9c-1.6 0-2.4-2-1.2-3.1z', fill: ['fillColor', '#FFFFFF'] },
    { d: 'M21.5 37v-6.5a3.5 3.5 0 0 1 7 0v6.5z', fill: ['accentColor', '#4C50F6'] },
  ],
};

export const Home = (props: DrawingProps) => <Artwork art={art} {...props} />;
