// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Four tiles share one path, and each later tile starts relative to the one before, so moving the
 * first moves all. Gaps are 2 units: the first tile ends at y 18, the next begins at 20.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M6 3h6a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3z m0 17h6a3 3 0 0 1 3 3v3a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-3a3 3 0 0 1 3-3z m14-17h6a3 3 0 0 1 3 3v3a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-3a3 3 0 0 1 3-3z m0 11h6a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3z', fill: '#341CFF' },
  ],
};

export const NavBarDashboardTab = (props: DrawingProps) => <Artwork art={art} {...props} />;
