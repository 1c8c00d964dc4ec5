/*
 * Maps names to recipes for food pictures, some taken from emoji and some drawn by hand. A recipe
 * keeps its size and a function that returns markup, so nothing is painted while the table is
 * built. Pieces are joined in paint order, and later ones cover earlier ones. The burger parts are
 * drawn around their own origin and scaled, so the loose parts and the stacked burger share the
 * same shapes.
 */
import { star } from '../decorations.mjs';
import {
  at,
  C,
  cast,
  clip,
  dye,
  ellipse,
  emoji,
  fill,
  gloss,
  ground,
  line,
  linear,
  path,
  puff,
  rect,
  text,
  toPurple,
} from '../kit.mjs';
import { note } from '../objects.mjs';
import { pic, solo } from './recipe.mjs';

/**
 * Drawn about 100 wide around 0, 0, then scaled by w / 100. At w 124 its height, from -32 to 20,
 * becomes -39.7 to 24.8; placed at y 42 that just fits a picture 70 high. The seeds stay outside
 * puff, so they get none of its shading.
 */
const bunTop = (x, y, w) =>
  at(
    x,
    y,
    puff(
      fill(
        linear(['#FFD58A', '#F5A33C', '#D9761B'], 70),
        path('M-50 14C-52 -18 -30 -32 0 -32S52 -18 50 14Q50 20 43 20H-43Q-50 20 -50 14Z'),
      ),
      5,
    ) +
      [
        [-26, -10, -30],
        [-8, -20, 10],
        [14, -12, -20],
        [30, -2, 30],
        [-36, 4, 20],
        [2, 0, -8],
      ]
        .map(([sx, sy, r]) => at(sx, sy, fill('#FFF4D8', ellipse(0, 0, 3.6, 2.1)), { rot: r }))
        .join(''),
    { scale: w / 100 },
  );
/**
 * The slab is 104 wide before scaling, so w 122 makes it 126.9 and leaves about 1.5 on either side
 * of a 130 picture.
 */
const patty = (x, y, w) =>
  at(
    x,
    y,
    puff(fill(linear(['#A3583A', '#7A3420', '#4F1B12'], 80), rect(-52, -10, 104, 20, 10)), 3.4) +
      [-34, -12, 12, 32]
        .map((px, i) => fill('#3c120c', ellipse(px, i % 2 ? 2 : -2, 3, 1.8), 'opacity=".5"'))
        .join(''),
    { scale: w / 100 },
  );
const bunBottom = (x, y, w) =>
  at(
    x,
    y,
    puff(
      fill(
        linear(['#FFD08A', '#EFA044', '#C96E1C'], 80),
        path('M-50 -12H50V-2C50 10 40 14 28 14H-28C-40 14 -50 10 -50 -2Z'),
      ),
      4,
    ),
    { scale: w / 100 },
  );
/**
 * Its flat top is 108 wide against the patty's 104, so at the same w it sticks out on both sides.
 */
const lettuce = (x, y, w) =>
  at(
    x,
    y,
    puff(
      fill(
        gloss('#3DDC84'),
        path(
          'M-54 -6H54Q58 2 48 4Q40 12 32 4Q24 12 16 4Q8 12 0 4Q-8 12 -16 4Q-24 12 -32 4Q-40 12 -48 4Q-58 2 -54 -6Z',
        ),
      ),
      2.2,
    ),
    { scale: w / 100 },
  );

/**
 * The stacked burger is listed from the bottom up, from y 132 to 34, so that each layer lies on
 * the one below. Change the order and a lower layer covers a higher one.
 */
export const food = {
  AUBERGINE: pic(340, 170, () => emoji('eggplant', 168, 74, 214, { rot: -32 })),
  BANANA: solo('banana', 230),
  BURGER: solo('hamburger', 120),
  CAKE: solo('birthday-cake', 130),
  CHEESE: solo('cheese-wedge', 120),
  CHILLI: solo('hot-pepper', 130),
  FORTUNE: pic(130, 120, () => fortuneCookie()),
  MARTINI: solo('cocktail-glass', 130),
  MARTINI_WITH_STAR: pic(
    130,
    130,
    () =>
      emoji('cocktail-glass', 58, 70, 118, { map: dye(325, { from: 90, reach: 60 }) }) +
      star(98, 34, 46, '#FFC629', { rot: 12 }),
  ),
  MUSHROOM: solo('mushroom', 120),
  TOMATO: solo('tomato', 120),
  BURGER_BUN_TOP: pic(130, 70, () => bunTop(65, 42, 124)),
  BURGER_PATTY: pic(130, 34, () => patty(65, 17, 122)),
  BURGER_BUN_BOTTOM: pic(130, 44, () => bunBottom(65, 21, 124)),
  MONEY_BURGER: pic(
    104,
    150,
    () =>
      bunBottom(52, 132, 92) +
      patty(52, 112, 92) +
      note(53, 92, 90, { rot: -3 }) +
      lettuce(52, 78, 92) +
      patty(52, 66, 90) +
      note(51, 50, 90, { rot: 4, flip: true }) +
      bunTop(52, 34, 92),
  ),
  MONEY_CAKE: pic(
    130,
    130,
    () =>
      note(40, 36, 48, { rot: -78 }) +
      note(66, 31, 48, { rot: 92 }) +
      note(92, 36, 48, { rot: 76 }) +
      emoji('birthday-cake', 65, 76, 112, { crop: [0, 9, 32, 23] }),
  ),
  MONEY_SUSHI: pic(
    150,
    110,
    () =>
      puff(
        fill(
          linear(['#FFFFFF', '#F4F2FF', '#CFCBEF'], 70),
          path('M18 66C18 50 40 46 75 46S132 50 132 66V84C132 98 112 102 75 102S18 98 18 84Z'),
        ),
        5,
        { darkness: 0.3 },
      ) +
      note(75, 42, 134, { rot: -2 }) +
      puff(fill(gloss('#1d2b52'), path('M62 20C68 14 84 14 90 20V98C82 104 70 104 62 98Z')), 3),
  ),
  ICE_LOLLY: pic(
    90,
    140,
    () =>
      puff(fill(gloss('#F3C58B'), rect(38, 96, 14, 42, 7)), 2) +
      puff(
        clip(
          path('M16 40C16 16 28 4 45 4S74 16 74 40V98Q74 106 66 106H24Q16 106 16 98Z'),
          fill(C.pink, rect(10, 0, 70, 42)) +
            fill('#FFB84D', path('M10 40Q22 48 34 40T58 40T82 40V76H10Z')) +
            fill(C.purple, path('M10 74Q22 82 34 74T58 74T82 74V110H10Z')),
        ),
        6,
      ) +
      line('M33 26V86M57 26V86', '#fff', 5, 'opacity=".35"'),
  ),
  DONUT: pic(300, 200, () => donut()),
  BANANA_SKIN: pic(300, 170, () => bananaSkin()),
  LIFESAVER_CHEESE: pic(
    130,
    130,
    () => emoji('cheese-wedge', 66, 50, 96) + emoji('ring-buoy', 65, 88, 84, { map: toPurple(350) }),
  ),
  POPCORN_BOMB: pic(90, 129, () => emoji('bomb', 48, 36, 66, { rot: -8 }) + emoji('popcorn', 45, 80, 96)),
  ICE_CUBE: pic(244, 229, () => emoji('ice', 122, 114, 228), { density: 4 }),
};

function donut() {
  // Makes a closed outline of 120 points, 3 degrees apart. The wave runs at full strength in the
  // lower half, where sin(a) is above 0, and at a quarter elsewhere, so the icing drips mainly
  // downwards. With wave 0.06 and n 9, the lowest middle point is 92 + 72 * 1.06 = 168.3. Keep n
  // whole, or the ends meet with a jump.
  const around = (rx, ry, cx, cy, wave, n) =>
    `M${[...Array(120)]
      .map((_, i) => {
        const a = (i / 120) * Math.PI * 2;
        const k = 1 + wave * Math.sin(a * n) * (Math.sin(a) > 0 ? 1 : 0.25);
        return `${(cx + Math.cos(a) * rx * k).toFixed(1)} ${(cy + Math.sin(a) * ry * k).toFixed(1)}`;
      })
      .join('L')}Z`;
  // The inner wall reaches from y 75 to 109, but the mask cuts only 94 to 108. More wall stays
  // visible at the back than in front, as when seen from above.
  const hole = 'M112 92A38 17 0 0 0 188 92A38 17 0 0 0 112 92Z';
  const colours = [C.yellow, C.white, C.blue, C.green, '#FFB84D'];
  const sprinkles = [...Array(34)]
    .map((_, i) => {
      // About 137.5 degrees per step, so the sprinkles don't line up in spokes.
      const a = i * 2.399;
      // Runs from 0.46 to 0.89 in a scattered but repeatable order: 0.46, 0.83, 0.76. The lower
      // limit keeps sprinkles off the hole, the upper one keeps them on the icing.
      const r = 0.46 + ((i * 37) % 44) / 100;
      return at(
        150 + Math.cos(a) * 132 * r,
        88 + Math.sin(a) * 66 * r + 2,
        fill(colours[i % 5], rect(-6.5, -2.2, 13, 4.4, 2.2)),
        { rot: (i * 67) % 180 },
      );
    })
    .join('');
  // Black in the mask cuts through everything in the group, so the background shows in the hole.
  // The id must match the url.
  return (
    `<mask id="donuthole"><rect width="300" height="200" fill="#fff"/><ellipse cx="150" cy="101" rx="27" ry="7" fill="#000"/></mask><g mask="url(#donuthole)">` +
    puff(
      fill(
        linear(['#FFD79A', '#EFA650', '#C26B1E'], 80),
        path('M8 104C8 54 70 24 150 24S292 54 292 104S230 192 150 192S8 154 8 104Z'),
      ),
      9,
    ) +
    puff(fill(linear(['#FFB3D2', '#FF5F9E', '#E23A80'], 70), path(around(134, 72, 150, 92, 0.06, 9))), 8) +
    sprinkles +
    fill(linear(['#a84a18', '#E9A14E'], 90), path(hole)) +
    line('M112 92A38 17 0 0 1 188 92', '#ffd3e6', 4, 'opacity=".7"') +
    '</g>'
  );
}

function bananaSkin() {
  const flap = (d, tones = ['#FFE97A', '#FFC929', '#E39A10'], angle = 60) =>
    puff(fill(linear(tones, angle), path(d)), 4);
  const inside = ['#FFFBE0', '#FFF0B0', '#F2D27A'];
  // The pale insides come first, so the yellow flaps lie over them. Left and right flaps mirror
  // each other around x 150: when a point moves on one side, give the other 300 - x.
  return (
    ground(150, 154, 140, 13) +
    flap('M152 46C112 54 92 44 66 62C54 72 62 84 76 82C106 82 136 92 156 82Z', inside) +
    flap('M148 46C188 54 208 44 234 62C246 72 238 84 224 82C194 82 164 92 144 82Z', inside) +
    flap('M146 28C104 36 48 74 10 122C4 132 14 142 26 136C66 112 118 104 152 96Z') +
    flap('M154 28C196 36 252 74 290 122C296 132 286 142 274 136C234 112 182 104 148 96Z') +
    flap(
      'M138 28C120 66 106 104 112 150C114 162 132 164 138 154C146 130 152 118 160 108C168 118 172 134 184 150C192 160 206 154 204 142C200 104 182 64 162 28Z',
    ) +
    line('M150 44C146 68 144 84 148 100', '#c98500', 2.4, 'opacity=".5"') +
    flap('M136 34C138 18 140 8 144 4H158C160 10 162 20 164 34C156 42 144 42 136 34Z', [
      '#C9A24A',
      '#8a6420',
      '#5c3f10',
    ]) +
    fill('#6b4a14', ellipse(19, 131, 6, 4)) +
    fill('#6b4a14', ellipse(281, 131, 6, 4))
  );
}

/**
 * The paper slip is painted between the two halves, so the front half hides its left end and it
 * seems to stick out of the cookie.
 */
function fortuneCookie() {
  const dough = ['#FFE0A0', '#F9B650', '#D9801F'];
  return (
    puff(
      fill(linear(dough, 40), path('M62 14C104 12 128 46 122 82C119 98 101 98 93 84C86 70 76 62 60 60Z')),
      5,
      { dark: '#8a3d00' },
    ) +
    cast(
      at(
        74,
        86,
        fill(linear(['#FFFFFF', '#EDEBFF'], 90), path('M-36 -9C-16 -13 12 -5 38 -10V9C12 14 -16 6 -36 10Z')) +
          text('$ $ $', 4, 6, 16, { colour: C.blue, stretch: 100 }),
        { rot: 14 },
      ),
      { dy: 2, blur: 2 },
    ) +
    puff(
      fill(
        linear(dough, 60),
        path('M70 14C28 8 2 44 8 82C11 100 31 100 39 86C47 72 58 64 70 60C80 48 80 28 70 14Z'),
      ),
      6,
      { dark: '#8a3d00' },
    )
  );
}
