// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

const art: Art = {
  size: [24, 40],
  shapes: [
    { d: 'M12 2h0a10 10 0 0 1 10 10v7a10 10 0 0 1-10 10h0a10 10 0 0 1-10-10v-7a10 10 0 0 1 10-10z', stroke: '#341CFF', strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M12 8.5v5', stroke: '#341CFF', strokeWidth: 2.8, strokeLinecap: 'round', strokeLinejoin: 'round' },
    { d: 'M7.5 33.5l4.5 4 4.5-4', stroke: '#8A9EFB', strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ScrollIndicator = (props: DrawingProps) => <Artwork art={art} {...props} />;
