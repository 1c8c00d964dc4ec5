/*
 * Makes pictures for single screens: tinted copies of other recipes, octopus arms, score faces,
 * backgrounds for tips and tiles. Drawing waits until a recipe's art is called, but the tinted
 * copies look up their source while the table is built. The recipes they copy must be loaded by
 * then, and the helpers must stand above the table. In each drawing later pieces cover earlier
 * ones, and the arms rely on this to lie in front of what they hold.
 */
import { cowboyHat, eye, sparkle, star } from '../decorations.mjs';
import { at, C, ellipse, emoji, fill, ground, line, linear, path, puff, starPath, tone } from '../kit.mjs';
import { card, coin, logo, note, pile } from '../objects.mjs';
import { characters } from './characters.mjs';
import { pic } from './recipe.mjs';
import { things } from './things.mjs';

/**
 * One flat colour for all circles, so that they merge into a single arm; the shading comes from
 * puff around the whole.
 */
const arm = '#A44FE8';
/** Tapers along a list of points [x, y, radius], with suckers on its inner side. */
const tentacle = (points, suckers) =>
  puff(points.flatMap((from, i) => limb(from, points[i + 1])).join(''), 6, { darkness: 0.45 }) +
  suckers
    .map(([x, y, r]) => fill('#E9C9FF', ellipse(x, y, r)) + fill('#C98BFC', ellipse(x, y, r * 0.5)))
    .join('');
/**
 * Fills the way to the next point with circles at most 3 apart, so the outline looks smooth. From
 * 0, 0, 10 to 9, 0, 4 that takes 3 steps: x 0, 3, 6 with radius 10, 8, 6. The next point itself is
 * left to the following call, and the last point, which has no next, gets its one circle here. Two
 * equal points give 0 steps and draw nothing twice.
 */
const limb = ([x, y, r], next) => {
  if (!next) return [fill(arm, ellipse(x, y, r))];
  const steps = Math.ceil(Math.hypot(next[0] - x, next[1] - y) / 3);
  return [...Array(steps)].map((_, i) => {
    const mix = (a, b) => (a + ((b - a) * i) / steps).toFixed(1);
    return fill(arm, ellipse(mix(x, next[0]), mix(y, next[1]), mix(r, next[2])));
  });
};
/**
 * Gives count + 1 points, because t includes both 0 and 1: a count of 20 gives 21 points, 0.05
 * apart. The count must be at least 1, since 0 / 0 would make t NaN.
 */
const curve = (count, at_) => [...Array(count + 1)].map((_, i) => at_(i / count));

/**
 * All faces share one size and centre, so the gauge can swap them without a jump. 86 in 120 leaves
 * 17 free on every side.
 */
const face = name => pic(120, 120, () => emoji(name, 60, 60, 86));

/** A background that leaves the upper left to the words over it. */
const tips = art => pic(390, 844, art, { density: 2, quality: 78 });

/** What lies under black words is light, and under white ones dark, so that they can be read. */
const pale = name => tinted(name, '#B4A6F6', '#FFFFFF');
const dark = name => tinted(name, '#0C0C66', '#6460CC');
const tinted = (name, ...colours) => {
  // A name found in both tables takes the character. One found in neither throws here, while the
  // table is being built. Only size and art are taken over; other options of the source, such as
  // density, are dropped.
  const { size, art } = characters[name] ?? things[name];
  return pic(...size, () => tone(art(), ...colours));
};

/** Pictures that single screens ask for by themselves; the backend doesn't know them. */
export const screens = {
  palePhone: pale('PHONE'),
  paleSkull: pale('SKULL_PURPLE'),
  paleMouth: pale('MOUTH_WITH_HEARTS'),
  paleIris: pale('EYE_IRIS'),
  paleThumb: pale('THUMBS_UP'),
  darkSkulls: dark('SKULLS_STARS'),
  darkSkull: dark('SKULL'),

  // An arm of the octopus brings a drink: shadow, arm with cup, and the straw that drops into it.
  tentacle: pic(250, 175, () => {
    // The upper edge runs from 166 to 236, so its centre is 201 and half its width 35. The
    // opening, the rim line and the logo repeat these numbers and have to move along with it.
    const cup = 'M166 72H236L228 156Q227 166 217 166H185Q175 166 174 156Z';
    // The arm comes after the cup, so its tip lies across the front. Its two curves must meet: the
    // first ends at 170, 109.4 with radius 14, and the second starts at 170, 109 with radius 14. A
    // change to one end needs the same at the other, or the arm shows a step.
    return (
      puff(fill(linear(['#FF9DBB', C.pink, '#C41E5E'], 20), path(cup)), 5) +
      fill('#8c1040', ellipse(201, 72, 35, 8)) +
      line('M166 72A35 8 0 0 1 236 72', '#FFC9DD', 3) +
      logo(201, 95, 38, { ink: C.pink }) +
      tentacle(
        [
          ...curve(20, t => [t * 170, 116 + Math.sin(t * 3.4) * 26, 26 - t * 12]),
          ...curve(10, t => [170 + t * 66, 109 + t * 22 + Math.sin(t * 3) * 12, 14 - t * 6]),
        ],
        [
          [40, 152, 6],
          [70, 156, 5.5],
          [98, 152, 5],
          [124, 143, 4.5],
          [148, 131, 4],
        ],
      )
    );
  }),
  tentacleShadow: pic(250, 50, () => ground(190, 26, 58, 12, 0.4)),
  tentacleStraw: pic(
    50,
    125,
    () =>
      line('M25 122V26L44 12', C.white, 9) +
      line('M25 122V26L44 12', C.blue, 9, 'stroke-dasharray="9 9" style="stroke-linecap:butt"'),
  ),
  tentacleNecklace: pic(250, 450, () => {
    // Dashes of 0.1 with gaps of 11 make dots instead of a line. Both strokes need the same path
    // and dashes, so that each light dot sits on a dark one and leaves a rim of 1.2.
    const chain = d =>
      line(d, '#B86A00', 7, 'stroke-dasharray=".1 11"') + line(d, '#FFD75E', 4.6, 'stroke-dasharray=".1 11"');
    // Comes in from the right edge with radius 30 and ends near 100, 56 with radius 14, exactly
    // where the hook that follows begins.
    const arms = curve(26, t => [250 - t * 150, 54 + Math.sin(t * 3.1) * 46, 30 - t * 16]);
    // The coin covers the lower ends of both chains at y 318, and the arm, painted last, covers
    // their upper ends at y 70, so the necklace seems to hang over it.
    return (
      chain('M112 70C40 150 40 260 108 318') +
      chain('M116 70C190 150 180 260 112 318') +
      coin(110, 352, 38, { rim: 9, squash: 0.97, sign: '$' }) +
      tentacle(
        [...arms, ...curve(10, t => [100 - Math.sin(t * 3.4) * 16, 56 + t * 40, 14 - t * 6])],
        [
          [220, 104, 6.5],
          [190, 120, 6],
          [160, 116, 5],
        ],
      )
    );
  }),

  // The credit score's gauge: each stands on the polygon, which shows around it.
  scoreEmpty: face('melting-face'),
  scoreSadWithHat: pic(
    120,
    120,
    () => emoji('pensive-face', 60, 72, 78) + cowboyHat(60, 36, 96, { rot: -4 }),
  ),
  scoreNonplussed: face('neutral-face'),
  scoreHappy: face('smiling-face-with-smiling-eyes'),
  scoreRocket: pic(120, 120, () => emoji('rocket', 60, 60, 96)),
  scoreThinking: face('thinking-face'),
  scorePolygon: pic(140, 140, () =>
    at(70, 70, fill(linear(['#F1EFFE', '#DAD6FA']), path(starPath(9, 68, 62, 0.5)))),
  ),
  scoreSmallPlus: pic(15, 15, () => line('M7.500 2V13M2 7.500H13', C.lavender, 3), { density: 4 }),

  storiesRing: pic(
    58,
    58,
    () =>
      `<defs><linearGradient id="ring"><stop stop-color="${C.pink}"/><stop offset=".5" stop-color="${C.purple}"/><stop offset="1" stop-color="${C.green}"/></linearGradient></defs><circle cx="29" cy="29" r="27.2" fill="none" stroke="url(#ring)" stroke-width="2.800" stroke-linecap="round" stroke-dasharray="36 6.720"/>`,
  ),

  // Behind the card's tips
  tipsCash: tips(
    () =>
      note(326, 160, 128, { rot: 24 }) +
      coin(344, 244, 30, { squash: 0.8, rim: 10, rot: -22 }) +
      coin(190, 640, 34, { squash: 0.7, rim: 12, rot: 28 }) +
      pile(90, 850, 72, 4) +
      pile(290, 850, 84, 6),
  ),
  tipsThings: tips(
    () =>
      emoji('shopping-bags', 312, 760, 250) +
      emoji('headphone', 334, 150, 104, { rot: 16 }) +
      emoji('running-shoe', 70, 770, 150, { rot: -14 }) +
      sparkle(338, 268, 30) +
      sparkle(60, 640, 34, C.white),
  ),
  tipsBills: tips(
    () =>
      emoji('light-bulb', 326, 160, 120, { rot: 16 }) +
      emoji('mobile-phone', 60, 750, 150, { rot: -16 }) +
      emoji('house', 286, 744, 230) +
      star(346, 270, 40, '#FFC629', { rot: 12 }) +
      star(60, 620, 36, C.white, { rot: -10 }),
  ),
  tipsScore: tips(
    () =>
      eye(322, 244, 144, { look: [-0.5, 0.5], rot: 8 }) +
      eye(80, 764, 210, { look: [0.5, -0.6], rot: -8 }) +
      eye(316, 704, 150, { look: [-0.6, -0.5], colour: C.purple }) +
      sparkle(196, 640, 36),
  ),
  tipsBuilder: tips(
    () =>
      card(326, 148, 124, { rot: 24 }) +
      card(84, 770, 220, { rot: -18, look: 'purple' }) +
      emoji('rocket', 300, 706, 210) +
      sparkle(150, 620, 36, C.white) +
      sparkle(36, 660, 28, C.white),
  ),

  // On the tiles that lead to them. The lower end of the first two lies beside the words.
  hubCash: pic(
    152,
    224,
    () =>
      note(92, 34, 104, { rot: 14 }) +
      note(52, 62, 92, { rot: -16 }) +
      pile(50, 146, 33, 3) +
      pile(104, 146, 36, 5) +
      coin(14, 196, 11, { squash: 0.8, rot: -20 }) +
      coin(139, 184, 12, { squash: 0.8, rot: 24 }),
  ),
  hubThings: pic(
    133,
    213,
    () =>
      emoji('headphone', 98, 32, 58, { rot: 14 }) +
      emoji('shopping-bags', 64, 90, 118) +
      emoji('running-shoe', 32, 126, 58, { rot: -8 }) +
      sparkle(12, 178, 15, C.white) +
      sparkle(122, 190, 13),
  ),
  hubBills: pic(
    102,
    136,
    () =>
      emoji('light-bulb', 26, 30, 50, { rot: -12 }) +
      emoji('house', 56, 84, 92) +
      star(88, 26, 20, '#FFC629', { rot: 12 }),
  ),
  hubScore: pic(
    85,
    127,
    () =>
      eye(50, 26, 62, { look: [-0.4, 0.6], colour: C.purple, rot: 8 }) +
      eye(40, 78, 80, { look: [0.4, 0.4], rot: -6 }) +
      sparkle(74, 114, 12),
  ),
  hubBuilder: pic(
    121,
    137,
    () =>
      card(48, 100, 82, { rot: -14, look: 'purple' }) +
      emoji('rocket', 68, 58, 106) +
      sparkle(16, 36, 18, C.white),
  ),

  // What people wait for
  waitlistCard: pic(
    345,
    220,
    () =>
      card(172, 108, 250, { rot: -9, look: 'purple', edge: [2, 6] }) +
      star(44, 46, 44, '#FFC629', { rot: -14 }) +
      star(306, 172, 36, C.pink, { rot: 16 }) +
      sparkle(300, 36, 34, C.white) +
      sparkle(30, 176, 26, C.green),
  ),
};
