// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The dark line stops at 13.4,18.8 and resumes at 17.6,13.2. The gap is centred on 15.5,16, where
 * the blue line crosses, so the blue one appears to pass over it.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M3.5 9.5h4c7.5 0 8.5 13 16 13h3.5m-4-4.5l4.5 4.5-4.5 4.5', stroke: '#341CFF', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M3.5 22.5h4c2.6 0 4.4-1.6 5.9-3.7m4.2-5.6c1.5-2.1 3.3-3.7 5.9-3.7h3.5m-4-4.5l4.5 4.5-4.5 4.5', stroke: '#00005E', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Shuffle = (props: DrawingProps) => <Artwork art={art} {...props} />;
