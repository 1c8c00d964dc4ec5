// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Both bars share one path and mirror each other about x 16: they span 10.5 to 14.5 and 17.5 to
 * 21.5, each 4 wide with a gap of 3.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M0 16a16 16 0 1 0 32 0 16 16 0 1 0-32 0z', fill: '#341CFF' },
    { d: 'M12 9.5H13A1.5 1.5 0 0 1 14.5 11V21A1.5 1.5 0 0 1 13 22.5H12A1.5 1.5 0 0 1 10.5 21V11A1.5 1.5 0 0 1 12 9.5ZM19 9.5H20A1.5 1.5 0 0 1 21.5 11V21A1.5 1.5 0 0 1 20 22.5H19A1.5 1.5 0 0 1 17.5 21V11A1.5 1.5 0 0 1 19 9.5Z', fill: '#FFFFFF' },
  ],
};

export const PauseCircle = (props: DrawingProps) => <Artwork art={art} {...props} />;
