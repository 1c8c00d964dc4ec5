import { emoji, outline, SKIN } from '../kit.mjs';
import { pic } from './recipe.mjs';

/** What says how it stands, in which colour, and whether it has to be turned round to face the middle. */
const levels = {
  thriving: ['flexed-biceps', SKIN.purple],
  prettygood: ['ok-hand', SKIN.blue],
  doingok: ['thumbs-up', SKIN.green],
  getting: ['backhand-index-pointing-left', SKIN.pink, true],
  surviving: ['crossed-fingers', SKIN.purple],
};
/** Lighter than what is painted, and than what lies on top. */
const INK = '#AFBEFC';
const HEIGHT = 150;
const WIDTH = 750;
const SIZE = 104;
/** From the middle, which the track hides, in heights. Only small phones show the outer ones. */
const places = [-1.92, -0.84, 0.84, 1.92];

const row = (draw, isTurned = false) =>
  pic(
    WIDTH,
    HEIGHT,
    () =>
      places
        .map(place => draw(WIDTH / 2 + place * HEIGHT, HEIGHT / 2, SIZE, { flip: place > 0 !== isTurned }))
        .join(''),
    { density: 2 },
  );

export const finStrength = Object.fromEntries(
  Object.entries(levels).flatMap(([level, [hand, map, isTurned]]) => [
    [`outline/${level}`, row((...place) => outline(hand, INK, ...place), isTurned)],
    [`fill/${level}`, row((x, y, size, more) => emoji(hand, x, y, size, { ...more, map }), isTurned)],
  ]),
);
