// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

const art: Art = {
  size: [20, 20],
  shapes: [
    { d: 'M6 0h8a6 6 0 0 1 6 6v8a6 6 0 0 1-6 6h-14v-14a6 6 0 0 1 6-6z', fill: ['fillColor', '#341CFF'] },
    { d: 'M10.94 15.96l-2.23 0 0-6.71-1.2 0 0-1.71 1.2 0 0-0.93q0-0.69 0.23-1.22 0.23-0.54 0.75-0.84 0.51-0.3 1.36-0.31 0.24 0 0.5 0.04 0.26 0.03 0.51 0.08 0.25 0.06 0.43 0.12l0 1.48-0.8 0q-0.38 0-0.57 0.19-0.18 0.19-0.18 0.56l0 0.83 1.55 0 0 1.71-1.55 0', fill: '#FFFFFF' },
  ],
};

export const ChatIconLarge = (props: DrawingProps) => <Artwork art={art} {...props} />;
