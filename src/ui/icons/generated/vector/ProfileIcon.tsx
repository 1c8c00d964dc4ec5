// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The shoulders' lower edge follows the disc's own edge, so no clipping is needed. Their corner at
 * 26.89,27.72 lies 16 from the centre, exactly the disc's radius; resizing the disc means
 * redrawing them.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M16 32c-8.84 0-16-7.16-16-16 0-8.84 7.16-16 16-16 8.84 0 16 7.16 16 16 0 8.84-7.16 16-16 16z', fill: '#C2D2FD' },
    { d: 'M16 18c-3.04 0-5.5-2.46-5.5-5.5 0-3.04 2.46-5.5 5.5-5.5 3.04 0 5.5 2.46 5.5 5.5 0 3.04-2.46 5.5-5.5 5.5z', fill: '#341CFF' },
    { d: 'M16 20C21.54 20 26.13 23.36 26.89 27.72 24.03 30.38 20.21 32 16 32 11.79 32 7.97 30.38 5.11 27.72 5.87 23.36 10.46 20 16 20Z', fill: '#341CFF' },
  ],
};

export const ProfileIcon = (props: DrawingProps) => <Artwork art={art} {...props} />;
