// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The card fills y 12 to 30 and comes first, as the rest lies on it. The dark stripe spans its
 * full width, x 2 to 30, without rounded ends. The grey line, y 21.5 to 22.5, has to follow the
 * pale panel at y 20 to 24 or it would be covered.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M27.75 30H4.25A2.25 2.25 0 0 1 2 27.75V14.25A2.25 2.25 0 0 1 4.25 12H27.75A2.25 2.25 0 0 1 30 14.25V27.75A2.25 2.25 0 0 1 27.75 30', fill: '#669EFF' },
    { d: 'M23.39 24H5.61A0.62 0.62 0 0 1 5 23.38V20.62C5 20.28 5.27 20 5.61 20H23.39C23.72 20 24 20.27 24 20.62V23.39A0.61 0.61 0 0 1 23.39 24', fill: '#F4F6FF' },
    { d: 'M25.35 28h1.8a0.85 0.85 0 0 0 0.85-0.85v-1.8a0.85 0.85 0 0 0-0.85-0.85h-1.8a0.85 0.85 0 0 0-0.85 0.85v1.8a0.86 0.86 0 0 0 0.85 0.85', fill: '#FFF3B8' },
    { d: 'M30 15H2V18H30Z', fill: '#00005E' },
    { d: 'M6 22a0.5 0.5 0 0 1 0.5-0.5h11a0.5 0.5 0 0 1 0 1h-11a0.5 0.5 0 0 1-0.5-0.5', fill: '#9296C4' },
  ],
};

export const CreditCard = (props: DrawingProps) => <Artwork art={art} {...props} />;
