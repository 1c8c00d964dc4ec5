// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The board's inner outline runs opposite to the outer one, so the default fill rule leaves a
 * frame 2.6 units wide with an open middle. The two text lines start at x 11.5 within that
 * opening. They are strokes but name fillColor, the same as the frame's fill, so the shapes agree
 * in colour.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M9 5h14c2.21 0 4 1.79 4 4v16c0 2.21-1.79 4-4 4h-14c-2.21 0-4-1.79-4-4v-16c0-2.21 1.79-4 4-4z m13.8 2.6h-13.6c-0.88 0-1.6 0.72-1.6 1.6v15.6c0 0.88 0.72 1.6 1.6 1.6h13.6c0.88 0 1.6-0.72 1.6-1.6v-15.6c0-0.88-0.72-1.6-1.6-1.6z m-10.3-5.1h7c1.38 0 2.5 1.12 2.5 2.5v2.5c0 1.38-1.12 2.5-2.5 2.5h-7c-1.38 0-2.5-1.12-2.5-2.5v-2.5c0-1.38 1.12-2.5 2.5-2.5z m5.9 2.5h-4.8c-0.55 0-1 0.45-1 1v0.4c0 0.55 0.45 1 1 1h4.8c0.55 0 1-0.45 1-1v-0.4c0-0.55-0.45-1-1-1z', fill: ['fillColor', '#000000'] },
    { d: 'M11.5 15.5h9m-9 5h6', stroke: ['fillColor', '#000000'], strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Clipboard = (props: DrawingProps) => <Artwork art={art} {...props} />;
