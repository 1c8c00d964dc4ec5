// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * The nose runs in the same direction as the head, so the default rule would fill it in; evenodd
 * is what makes it a hole. The eyes are holes too, and the stroke outlines them along with the
 * head.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M6 5.5l6 3.7a15 15 0 0 1 8 0l6-3.7c0.7-0.4 1.5 0.1 1.5 0.9v11.6c0 5.8-5 9.5-11.5 9.5s-11.5-3.7-11.5-9.5v-11.6c0-0.8 0.8-1.3 1.5-0.9z m3.4 11.5a1.9 1.9 0 1 0 3.8 0 1.9 1.9 0 1 0-3.8 0z m9.4 0a1.9 1.9 0 1 0 3.8 0 1.9 1.9 0 1 0-3.8 0z m-4.5 4h3.4l-1.7 2z', fill: ['fillColor', 'none'], stroke: ['strokeColor', 'fillColor', '#000000'], strokeWidth: 2.3, strokeLinejoin: 'round', fillRule: 'evenodd' },
  ],
};

export const Cat = (props: DrawingProps) => <Artwork art={art} {...props} />;
