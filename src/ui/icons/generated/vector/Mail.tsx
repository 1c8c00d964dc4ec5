// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The envelope is stacked from back to front. The darker #9296C4 shape reaches slightly lower than
 * the flap painted over it, which leaves a shadow band. The badge is a white disc of radius 5.5
 * under a red one of 4.5, giving a ring 1 unit wide.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M2.5 5H29.5A1.5 1.5 0 0 1 31 6.5V25.5A1.5 1.5 0 0 1 29.5 27H2.5A1.5 1.5 0 0 1 1 25.5V6.5A1.5 1.5 0 0 1 2.5 5Z', fill: '#B3B8DE' },
    { d: 'M3 7H29A1 1 0 0 1 30 8V24A1 1 0 0 1 29 25H3A1 1 0 0 1 2 24V8A1 1 0 0 1 3 7Z', fill: '#CDD2F0' },
    { d: 'M30 23.4l-12.97-7.78a2 2 0 0 0-2.06 0l-12.97 7.78v1.6a1 1 0 0 0 1 1h26a1 1 0 0 0 1-1z', fill: '#DDE2FA' },
    { d: 'M2 9.77v-1.77h28v1.77l-12.46 7.47a3 3 0 0 1-3.08 0z', fill: '#9296C4' },
    { d: 'M2 8.6v-1.6a1 1 0 0 1 1-1h26a1 1 0 0 1 1 1v1.6l-12.97 7.78a2 2 0 0 1-2.06 0z', fill: '#F4F6FF' },
    { d: 'M20.5 9a5.5 5.5 0 1 0 11 0 5.5 5.5 0 1 0-11 0z', fill: '#FFFFFF' },
    { d: 'M21.5 9a4.5 4.5 0 1 0 9 0 4.5 4.5 0 1 0-9 0z', fill: '#FF3C4D' },
  ],
};

export const Mail = (props: DrawingProps) => <Artwork art={art} {...props} />;
