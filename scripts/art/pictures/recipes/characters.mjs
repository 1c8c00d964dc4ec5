/*
 * Builds a table of hands, skulls, eyes, faces, stars and a few creatures by recolouring emoji and
 * stacking them with drawn shapes. A `map` gets a colour of the art as hue in degrees with
 * saturation and lightness from 0 to 1, and returns the colour to use instead; `SKIN`, `dye` and
 * functions here supply such maps. Markup joined later lies on top, which the stitches, stars and
 * jaws rely on. `foamHand` is a `const` that is called while the table is built, so it has to
 * stand above it; the larger drawings are hoisted functions below.
 */
import { eye, iris, poop, sclera, sparkle, star } from '../decorations.mjs';
import {
  at,
  C,
  dye,
  ellipse,
  emoji,
  fill,
  gloss,
  line,
  linear,
  path,
  puff,
  rect,
  SKIN,
  shade,
  starPath,
  text,
} from '../kit.mjs';
import { coin } from '../objects.mjs';
import { pic, solo } from './recipe.mjs';

/** The set's reds run into magenta. */
const plainRed = ([_h, s, l]) => [354, s, l * 0.98];
/**
 * Gives every colour the same hue and at most 0.12 of saturation, but keeps the order of light and
 * dark: [20, 0.5, 0.9] becomes [250, 0.12, 0.738].
 */
const grey = ([_h, s, l]) => [250, Math.min(s, 0.12), l * 0.82];
/**
 * Makes a map that dyes a skull in hue `to`. Lightness below 0.3, the dark hollows, goes down to
 * 0.6 of itself and the rest to 0.86: with `l` 0, 0.2 becomes 0.12 and 0.9 becomes 0.774. `l`
 * lifts just the lighter part, and the cap of 0.95 keeps that short of white.
 */
const bony =
  (to, l = 0) =>
  ([_h, _s, light]) =>
    light < 0.3 ? [to, 0.5, light * 0.6] : [to, 0.72, Math.min(0.95, light * 0.86 + l)];
const skull = (x, y, size, more) => emoji('skull', x, y, size, more);
/**
 * A seam 18 long with three threads across it, turned by `rot` about its middle. It has to come
 * after the hand in the sum to be seen on the skin.
 */
const stitches = (x, y, rot = 0) =>
  at(x, y, line('M-9 0H9M-6 -3.500V3.500M0 -3.500V3.500M6 -3.500V3.500', '#0b4a2c', 1.8), { rot });
/** The undead's forearm, 44 wide, up to a hand at (0, 0), out of what moths and graves have left of a sleeve. */
const zombieArm = (x, y, { rot = 0, scale = 1, colour = C.purple } = {}) =>
  at(
    x,
    y,
    fill(
      gloss(shade(colour, -0.55)),
      path('M-33 34L-27 25L-18 30L-9 22L2 29L12 23L20 30L28 24L33 34V50H-33Z'),
    ) +
      puff(fill(linear(['#78EB97', '#4FE07F', '#22B072'], 10), path('M-23 -22H23L25 52H-25Z')), 5, {
        dark: '#00503a',
      }) +
      puff(
        fill(
          gloss(colour),
          path('M-33 34L-25 45L-17 36L-8 48L1 37L10 46L18 35L26 44L33 33L38 74Q0 83 -38 74Z'),
        ),
        4,
      ) +
      line('M-24 62H-10M-21 58.500V65.500M-15 58.500V65.500', shade(colour, -0.6), 1.8),
    { rot, scale },
  );

/**
 * A foam hand as waved at a match, with a star: there may be several. The one with a `bar`, which hides its cheek, says
 * "number one".
 */
const foamHand = (colour, bar) =>
  pic(
    120,
    150,
    () =>
      puff(
        fill(
          gloss(colour),
          path(
            'M24 70V20C24 2 50 2 50 20V58C58 50 74 50 80 58C92 56 100 64 100 76V84C112 76 122 88 112 100L98 118C92 138 78 147 58 147C34 147 20 132 20 108V84Q20 76 24 70Z',
          ),
        ),
        6,
      ) +
      line('M50 60V78M66 56V76M82 62V78', shade(colour, -0.35), 3.4, 'opacity=".5"') +
      (bar ? text('#1', 57, 122, 36, { stretch: 100 }) : star(57, 111, 42)) +
      (bar
        ? at(
            40,
            30,
            fill('#12004a', rect(-34, -9, 68, 18, 4.5)) + text('CENSORED', 0, 4, 11, { stretch: 75 }),
            { rot: -9 },
          )
        : ''),
  );

export const characters = {
  // Hands
  FINGER: pic(150, 150, () => emoji('index-pointing-up', 75, 75, 148, { map: SKIN.blue })),
  FINGER_PIXEL: pic(120, 120, () => pixelHand()),
  MIDDLE_FINGER: foamHand(C.lavender, true),
  MIDDLE_FINGER_UNCENSORED: foamHand(C.pink, false),
  HAND_WAVE: pic(225, 225, () => emoji('waving-hand', 112, 112, 222, { map: SKIN.pink })),
  MOSH: pic(280, 300, () => emoji('sign-of-the-horns', 140, 152, 292, { flip: true })),
  ROCK_ON_HAND: pic(
    118,
    110,
    () =>
      line('M14 34L6 22M30 18L26 6M104 34L112 22M88 18L92 6', C.yellow, 5) +
      emoji('love-you-gesture', 59, 58, 100, { map: SKIN.pink }),
  ),
  OK_HAND_PINK: pic(120, 120, () => emoji('ok-hand', 60, 62, 112, { flip: true, rot: 10, map: SKIN.pink })),
  PERFECT: pic(80, 80, () => emoji('ok-hand', 40, 42, 76) + sparkle(13, 14, 15, C.white)),
  OK_ZOMBIE_HAND: pic(
    121,
    190,
    () =>
      zombieArm(57, 125, { scale: 0.8 }) +
      emoji('ok-hand', 62, 67, 138, { flip: true, map: SKIN.green }) +
      stitches(45, 103, 24) +
      stitches(34, 71, 100),
  ),
  OPEN_PALM_HAND: pic(130, 130, () => emoji('palm-up-hand', 65, 65, 128, { map: SKIN.purple })),
  PEACE: pic(130, 130, () => emoji('victory-hand', 65, 65, 128, { map: SKIN.blue })),
  // White sleeves, for it stands on pink.
  PRAY: pic(130, 130, () =>
    emoji('folded-hands', 65, 65, 128, {
      // Hues between 200 and 320 with some saturation are the sleeves; they turn to a pale
      // lavender, and other colours stay. Lightness 0.2 becomes 0.67 and 0.5 becomes 0.862; from
      // about 0.7 the cap of 0.985 holds, which keeps a trace of colour.
      map: ([h, s, l]) =>
        h > 200 && h < 320 && s > 0.2 ? [250, 0.75, Math.min(0.985, 0.67 + (l - 0.2) * 0.64)] : [h, s, l],
    }),
  ),
  THUMBS_UP: pic(200, 196, () => emoji('thumbs-up', 100, 98, 194, { map: SKIN.purple }), { density: 4 }),
  THUMBS_UP_SHAPES: pic(
    346,
    191,
    () =>
      puff(fill(gloss(C.green), ellipse(62, 108, 52)), 5) +
      at(282, 92, puff(fill(gloss('#FFC629'), path(starPath(9, 62, 46, 0.4))), 5)) +
      puff(fill(gloss(C.pink), path('M176 8Q186 -4 196 8L262 146Q266 160 252 160H120Q106 160 110 146Z')), 5) +
      emoji('thumbs-up', 62, 112, 96, { rot: -12, map: SKIN.purple }) +
      emoji('thumbs-up', 284, 96, 104, { rot: 12, map: SKIN.pink }) +
      emoji('thumbs-up', 182, 106, 150, { map: SKIN.blue }),
  ),
  ZOMBIE_HAND_POINTER: pic(
    130,
    110,
    () =>
      zombieArm(56, 62, { rot: 90, scale: 0.72 }) +
      emoji('backhand-index-pointing-left', 82, 58, 92, { flip: true, map: SKIN.green }) +
      stitches(62, 62, 80),
  ),
  ZOMBIE_HAND_POINTER_LARGE: pic(
    200,
    220,
    () =>
      zombieArm(94, 82, { rot: 180 }) +
      emoji('backhand-index-pointing-down', 104, 136, 160, { map: SKIN.green }) +
      stitches(104, 96, 10) +
      stitches(78, 122, 76),
  ),

  // Skulls
  SKULL: pic(200, 200, () => skull(100, 100, 196), { density: 4 }),
  SKULL_PURPLE: pic(255, 221, () => skull(127, 110, 216, { map: bony(272) })),
  SKULL_STARS: pic(
    120,
    120,
    () =>
      skull(60, 60, 118) + star(40, 57, 35, C.yellow, { rot: -10 }) + star(81, 57, 35, C.yellow, { rot: 10 }),
  ),
  SKULLS_STARS: pic(
    210,
    220,
    () =>
      skull(62, 76, 112, { rot: -12, map: bony(272) }) +
      skull(136, 132, 146, { rot: 8 }) +
      star(112, 125, 40, C.yellow, { rot: -4 }) +
      star(163, 132, 40, C.yellow, { rot: 16 }) +
      star(158, 34, 46, C.pink, { rot: 14 }) +
      star(34, 176, 38, C.green, { rot: -12 }),
  ),
  GREY_SKULL_DEFAULT: pic(134, 134, () => skull(67, 67, 126, { rot: -10, map: grey })),
  GREY_SKULL_REVERSED: pic(
    134,
    134,
    () =>
      skull(67, 67, 126, { rot: 10, flip: true, map: grey }) +
      line('M74 16L82 30L76 38L86 50', '#4b4866', 3.4),
  ),

  // Eyes
  EYE: pic(225, 141, () => eye(112.5, 70.5, 224, { look: [-0.55, 0.2] })),
  EYE_RIGHT: pic(170, 107, () => eye(85, 53.5, 169, { look: [0.7, -0.25], colour: C.purple })),
  EYE_SCLERA: pic(240, 150, () => sclera(120, 75, 239)),
  EYE_IRIS: pic(96, 96, () => iris(48, 48, 95)),
  EYE_WRAPPER: pic(240, 160, () => {
    // Two closed outlines: the outer lid, and within it the opening from x 33 to 207.
    const lid =
      'M14 96C46 42 86 28 120 28S194 42 226 96C194 142 158 154 120 154S46 142 14 96ZM33 96C62 132 92 140 120 140S178 132 207 96C178 58 148 43 120 43S62 58 33 96Z';
    // The even-odd rule leaves the opening empty, so what is put behind the picture shows through.
    // The lashes are drawn first, and the lid lies over their roots.
    return (
      line('M50 54L37 35M84 34L77 13M120 27V5M156 34L163 13M190 54L203 35', C.navy, 6.5) +
      puff(fill(gloss(C.purple), `<path fill-rule="evenodd" d="${lid}"/>`), 4)
    );
  }),
  EYES: pic(80, 50, () => eye(20.5, 25, 39, { look: [0.5, 0.2] }) + eye(59.5, 25, 39, { look: [0.5, 0.2] })),
  TAKE_AWAY_EYES: pic(160, 200, () => takeAway()),

  // Mouths, hearts, faces
  MOUTH_WITH_HEARTS: pic(
    143,
    137,
    () =>
      emoji('mouth', 70, 84, 108) +
      emoji('red-heart', 116, 34, 44, { rot: 14 }) +
      emoji('pink-heart', 30, 30, 34, { rot: -16 }) +
      emoji('purple-heart', 72, 18, 26),
  ),
  HEART: pic(
    145,
    143,
    () =>
      emoji('red-heart', 72, 72, 142, { map: dye(334, { from: 345, reach: 60 }) }) +
      sparkle(112, 36, 20, C.white),
  ),
  RED_HEART: pic(90, 90, () => emoji('red-heart', 45, 45, 88, { map: plainRed })),
  GHOST: solo('ghost', 120),
  SAD: solo('crying-face', 110),
  POOP: pic(200, 200, () => poop(100, 100, 198), { density: 4 }),
  DUCK: pic(100, 94, () => emoji('duck', 50, 47, 98)),
  OCTOPUS_DRINK: pic(
    260,
    250,
    () =>
      emoji('octopus', 116, 134, 226, {
        // Strong colours that are not too dark turn violet; dark and greyish ones stay. Red lies
        // on both sides of hue 0, so the two ends are treated apart to land close together: 355
        // gives 282 and 5 gives 258.
        map: ([h, s, l]) =>
          s > 0.3 && l > 0.25 ? [h > 180 ? 282 : 256 + h * 0.4, s * 0.86, l * 1.04] : [h, s, l],
      }) +
      emoji('sunglasses', 116, 112, 168, {
        // Dark parts stay dark but take on hue 250; the added 0.02 gives even pure black a little
        // light, without which no hue could show. Lightness 0.5 and up is left alone.
        map: ([h, s, l]) => (l < 0.5 ? [250, 0.8, l * 1.1 + 0.02] : [h, s, l]),
      }) +
      line('M96 152Q116 170 138 150', '#4b1490', 6) +
      emoji('tropical-drink', 214, 86, 118, { rot: 12 }) +
      puff(
        fill(
          gloss('#a44fe8'),
          path('M150 200C176 214 226 200 230 158C232 142 212 140 208 154C204 174 182 180 160 172Z'),
        ),
        4,
      ),
  ),
  PIRANHA_PLANT: pic(140, 170, () => flytrap()),

  // Stars and sparkles
  SPARKLE: pic(60, 80, () => sparkle(30, 40, 58, C.purple)),
  SPARKLE_YELLOW: pic(66, 88, () => sparkle(33, 44, 64, '#FFD12E')),
  SPARKLE_BLUE: pic(84, 112, () => sparkle(42, 56, 81, '#5A5CFF')),
  SPARKLES: pic(
    110,
    110,
    () =>
      sparkle(66, 60, 62, '#FFD12E', { height: 84 }) +
      sparkle(26, 30, 26, C.pink) +
      sparkle(28, 86, 30, C.green),
  ),
  GOLD_STAR: pic(80, 80, () => star(40, 42, 77, '#FFC629')),
  BLUE_STAR: pic(75, 100, () => star(37.5, 54, 70, '#5A5CFF', { rot: -12 }) + sparkle(60, 14, 15, '#8A9EFB')),
  RED_STAR: pic(80, 80, () => star(40, 41, 74, C.red, { rot: 12 })),
  BADGE_GREEN: pic(180, 180, () =>
    at(90, 90, puff(fill(gloss(C.green), path(starPath(12, 88, 72, 0.3))), 5, { darkness: 0.35 })),
  ),
};

/**
 * Twelve rows of twelve characters at 10 points each fill the 120 × 120 that the table gives this
 * picture; another count of rows or columns needs another size there.
 */
function pixelHand() {
  // One character a pixel: d outline, s skin, l lit skin, k shade.
  const rows = [
    '....dd......',
    '...dlsd.....',
    '...dlsd.....',
    '...dlsd.....',
    '...dlsddd...',
    '...dlsdsdd..',
    '.dddlssssdd.',
    'dlsdlssssskd',
    'dlssssssskkd',
    '.dlsssssskd.',
    '..dlsssskkd.',
    '...dddddddd.',
  ];
  // A character without an entry here, such as the dot, draws nothing and stays transparent.
  const tone = { d: C.navy, s: C.purple, l: '#EED8FE', k: '#8b3fd0' };
  // The squares are 10.1 wide on a grid of 10, and the overlap hides the fine seams that smoothing
  // would leave between them. The first d of the top row, in column 4 counted from 0, starts at
  // (40, 0).
  return rows
    .flatMap((row, y) =>
      [...row].map((c, x) => (tone[c] ? fill(tone[c], rect(x * 10, y * 10, 10.1, 10.1)) : '')),
    )
    .join('');
}

function takeAway() {
  // The same path twice, 9 wide in the darker tone and 5.5 in the lighter, which leaves an outline
  // of 1.75 on each side.
  const noodle = d => line(d, '#F2A200', 9) + line(d, '#FFD869', 5.5);
  // Painted from back to front: noodles, eyes, box, rim, heart. The noodles end at y 92 and the
  // box begins at 84, so the rim, from 72 to 94, hides both the loose ends and the upper edge of
  // the box.
  return (
    noodle('M36 92C24 54 58 46 56 76C54 50 84 44 82 78C84 42 116 44 108 78C118 50 140 64 126 92') +
    eye(56, 46, 62, { look: [0.4, 0.6] }) +
    eye(112, 40, 66, { look: [-0.4, 0.7] }) +
    puff(
      fill(
        linear(['#FFFFFF', '#F0EEFF', '#CFCBEF'], 30),
        path('M20 84H140L124 186Q122 194 114 194H46Q38 194 36 186Z'),
      ),
      5,
      { darkness: 0.3 },
    ) +
    puff(fill(linear([C.white, '#E1DFFC']), path('M12 78Q12 72 18 72H142Q148 72 148 78L144 94H16Z')), 2.5, {
      darkness: 0.3,
    }) +
    puff(
      fill(
        gloss(C.pink),
        path(
          'M80 164C52 146 56 122 70 122C76 122 80 128 80 132C80 128 84 122 90 122C104 122 108 146 80 164Z',
        ),
      ),
      3,
    )
  );
}

function flytrap() {
  // Draws one tooth for each point, which is the middle of its root: 12 wide there and 2 near the
  // tip. With `up`, [30, 84] gives a tooth from y 84 up to about 69. The root bulges a little the
  // other way, into the jaw.
  const teeth = (points, up) =>
    fill(
      C.white,
      path(
        points
          .map(
            ([x, y]) =>
              `M${x - 6} ${y}Q${x} ${y + (up ? 4 : -4)} ${x + 6} ${y}L${x + 1} ${y + (up ? -14 : 15)}Q${x} ${y + (up ? -16 : 17)} ${x - 1} ${y + (up ? -14 : 15)}Z`,
          )
          .join(''),
      ),
    );
  // Each row of teeth is painted before its jaw, so the lips cover the roots, and after the coin,
  // so the teeth seem to hold it in the dark mouth. The spots follow the upper jaw that they lie
  // on, and the pot comes last to cover the foot of the stem at y 140.
  return (
    puff(
      line('M70 140C60 122 84 112 70 92', C.greenDeep, 10) +
        fill(
          gloss('#2BEB8E'),
          path(
            'M68 130C44 106 22 114 14 126C34 138 52 138 68 132ZM72 126C92 102 116 108 126 118C108 134 90 134 72 128Z',
          ),
        ),
      3,
    ) +
    fill('#4A0F63', path('M14 58C24 30 116 24 126 50L124 80C112 100 28 100 16 80Z')) +
    coin(72, 66, 19, { rim: 6, rot: 10, squash: 0.94 }) +
    teeth(
      [
        [30, 84],
        [46, 88],
        [94, 88],
        [110, 84],
      ],
      true,
    ) +
    puff(fill(gloss('#A34CF0'), path('M11 74C24 92 116 92 129 74C134 98 104 116 70 116S6 98 11 74Z')), 5) +
    teeth(
      [
        [27, 46],
        [43, 40],
        [100, 35],
        [115, 38],
      ],
      false,
    ) +
    puff(fill(gloss('#B864FF'), path('M9 52C4 18 38 2 70 2S134 14 130 44C104 30 38 34 9 52Z')), 5) +
    [
      [40, 22, 6],
      [66, 14, 5],
      [98, 22, 7],
    ]
      .map(([x, y, r]) => fill('#E2BEFD', ellipse(x, y, r, r * 0.8), 'opacity=".8"'))
      .join('') +
    puff(
      fill(gloss('#FF9A62'), path('M38 138H102L94 164Q92 168 88 168H52Q48 168 46 164Z')) +
        fill(gloss('#FFB185'), rect(32, 130, 76, 13, 5)),
      3,
    )
  );
}
