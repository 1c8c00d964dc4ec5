// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

/**
 * Evenodd keeps the porthole open even when fillColor fills the body, while the stroke still
 * outlines it. Strokes try strokeColor before fillColor, so a lone fillColor colours everything,
 * including the trail, which has no fill of its own.
 */
const art: Art = {
  size: [32, 32],
  shapes: [
    { d: 'M27.5 4.5c-7.5-0.6-13 2.2-16.5 8.3l-5.2 0.8a1 1 0 0 0-0.6 1.6l11.6 11.6a1 1 0 0 0 1.6-0.6l0.8-5.2c6.1-3.5 8.9-9 8.3-16.5z m-9.9 7.2a2.7 2.7 0 1 0 5.4 0 2.7 2.7 0 1 0-5.4 0z', fill: ['fillColor', 'none'], stroke: ['strokeColor', 'fillColor', '#000000'], strokeWidth: 2.3, strokeLinejoin: 'round', fillRule: 'evenodd' },
    { d: 'M8 21.5c-2.3 1-3.3 3.5-3.5 6 2.5-0.2 5-1.2 6-3.5', stroke: ['strokeColor', 'fillColor', '#000000'], strokeWidth: 2.3, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const Rocket = (props: DrawingProps) => <Artwork art={art} {...props} />;
