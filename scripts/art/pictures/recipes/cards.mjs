/*
 * Builds a table of pictures of payment cards, papers and notifications, each made by `pic` from a
 * width, a height and a function that returns SVG markup. A payment card comes either from `card`,
 * lying in space with an edge and a shadow, or from `face`, flat and stretched over the whole
 * picture. Markup is joined with `+`, so a later term is painted over the earlier ones and the
 * order of terms is the depth. Drawings that take several steps have functions of their own below
 * the table, and the broken card there gets its cracks from `crack`.
 */
import { parachute, poop, rainbow, sparkle, wings } from '../decorations.mjs';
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
  radial,
  rect,
  text,
  thick,
} from '../kit.mjs';
import { card, cardFace, coin, logo } from '../objects.mjs';
import { pic } from './recipe.mjs';

// The plane of a card that lies turned away from us, and of one that stands a little askew.
const LYING = [0.88, 0.34, -0.52, 0.74];
const ASKEW = [0.96, 0.1, -0.2, 0.94];
/**
 * Width and height are scaled apart, so the face also fills a picture that is not quite 175 to
 * 100: 228 × 130 gives 1.303 and 1.3. There is no edge and no shadow, for the card ends where the
 * picture does.
 */
const face = (w, h, more) => at(w / 2, h / 2, cardFace(more), { sx: w / 175, sy: h / 100 });
/**
 * The dark part sits 2 right of and 1 below the middle of the white in both eyes, so they look the
 * same way.
 */
const eyes = (x, y, s) =>
  at(
    x,
    y,
    [-13, 13]
      .map(
        dx =>
          fill(C.white, ellipse(dx, 0, 10, 12)) +
          fill('#12004a', ellipse(dx + 2, 1, 5, 6.5)) +
          fill(C.white, ellipse(dx, -2, 2)),
      )
      .join(''),
    { scale: s },
  );

/**
 * Functions named here may stand below the table because function declarations are hoisted.
 * `notice` is even called while the table is being built, so as a `const` further down it would
 * throw.
 */
export const cards = {
  CARD: pic(160, 126, () => card(80, 62, 138, { rot: -16, lean: ASKEW, edge: [2, 5] })),
  CARD_BLANK: pic(228, 130, () => face(228, 130, { details: false, name: false })),
  CARD_OUTLINE: pic(
    175,
    100,
    () =>
      `<rect x="3" y="3" width="169" height="94" rx="10" fill="${C.white}" fill-opacity=".35" stroke="${C.lavender}" stroke-width="4" stroke-dasharray="13 8" stroke-linecap="round"/>` +
      line('M18 34H157', C.lavender, 4, 'opacity=".5"') +
      line('M20 74H62M74 74H92', C.lavender, 4.5, 'opacity=".8"'),
  ),
  CARD_WINGED: pic(444, 258, () => wings(222, 112, 176, 96) + card(222, 132, 220, { rot: -9, edge: [2, 5] })),
  CARD_KING: pic(
    380,
    400,
    () =>
      card(190, 236, 280, { rot: 82, look: 'purple', details: false, name: false, edge: [5, 7] }) +
      at(
        194,
        224,
        eyes(0, 0, 2.3) +
          line('M-26 52Q0 78 26 52', '#3b0a6b', 8) +
          puff(
            fill(
              gloss(C.yellow),
              path('M0 40C-14 24 -46 28 -56 48C-38 56 -16 54 0 44C16 54 38 56 56 48C46 28 14 24 0 40Z'),
            ),
            3,
          ),
        { rot: -8 },
      ) +
      emoji('crown', 174, 78, 156, { rot: -9 }) +
      sparkle(44, 130, 44) +
      sparkle(336, 104, 56) +
      sparkle(330, 320, 38, C.green) +
      sparkle(50, 300, 34, C.blueLight),
  ),
  CARD_PARACHUTE: pic(
    132,
    186,
    () =>
      parachute(66, 60, 126, undefined, { lines: 68, spread: 16 }) +
      card(66, 150, 88, { rot: -10, look: 'purple' }),
  ),
  PARACHUTE_CARD: pic(
    100,
    138,
    () =>
      parachute(50, 46, 96, [C.pink, C.yellow, C.pink, C.yellow], { lines: 66, spread: 22 }) +
      card(50, 110, 66, { rot: 8 }),
  ),
  POOP_PARACHUTE: pic(
    120,
    166,
    () =>
      parachute(60, 54, 114, [C.green, C.white, C.green, C.white, C.green], { lines: 70, spread: 8 }) +
      poop(60, 128, 66),
  ),
  CARD_QUILL_AND_SCROLL: pic(
    160,
    140,
    () =>
      emoji('scroll', 72, 66, 128) +
      card(62, 104, 84, { rot: -8 }) +
      emoji('feather', 118, 62, 92, { map: dye(268, { from: 25, l: 0.12, s: 1.1 }) }),
  ),
  CARD_RAINBOW: pic(
    160,
    140,
    () =>
      rainbow(80, 88, 76, 40) +
      emoji('cloud', 28, 92, 58) +
      emoji('cloud', 134, 92, 54, { flip: true }) +
      card(80, 100, 92, { rot: -6 }),
  ),
  // Stands 27 points wide in a menu.
  CARD_RAINBOW_ALTERNATIVE: pic(90, 90, () => {
    // Strokes of 16.5 set 16 apart overlap by half a point, so no gap shows between the colours.
    const stripe = (colour, y) =>
      `<path d="M4 ${y}C20 ${y - 9} 34 ${y + 7} 56 ${y - 2}" fill="none" stroke="${colour}" stroke-width="16.500"/>`;
    return (
      puff(stripe(C.pink, 26) + stripe('#FFC629', 42) + stripe(C.green, 58), 2.4, { darkness: 0.3 }) +
      card(51, 54, 66, { rot: -12, details: false, edge: [3, 6] })
    );
  }),
  CAKE_CARD: pic(
    160,
    160,
    () => card(88, 58, 98, { rot: 68, edge: [2, 3] }) + emoji('shortcake', 76, 100, 124),
  ),
  FROZEN_CARD: pic(150, 150, () => {
    // The ice is painted twice, solid behind the card and at 0.38 over it, which makes the card
    // look frozen inside. The snowflakes come last and stay clear of that veil.
    const cube = emoji('ice', 75, 75, 146);
    return (
      cube +
      at(0, 0, card(74, 82, 92, { rot: -14, look: 'ice' }), { opacity: 0.92 }) +
      `<g opacity=".38">${emoji('ice', 75, 75, 146)}</g>` +
      emoji('snowflake', 26, 28, 34) +
      emoji('snowflake', 128, 120, 26)
    );
  }),
  FLOATING_CARD: pic(
    100,
    106,
    () => ground(50, 96, 32, 5) + card(50, 46, 84, { rot: -22, lean: ASKEW, edge: [2, 6] }),
  ),
  DAMAGED_CARD: pic(320, 200, () => damagedCard()),
  CREDIT_BUILDER_CARD: pic(220, 140, () => card(110, 66, 200, { edge: [1.5, 4] })),
  CREDIT_BUILDER_CARD_TILT: pic(240, 190, () => card(120, 92, 206, { rot: 18, edge: [2.5, 6] })),
  // The balance is written over the middle.
  CREDIT_BUILDER_CARD_BALANCE: pic(
    394,
    250,
    () =>
      face(394, 250, { details: false, name: false }) +
      logo(48, 34, 56) +
      coin(352, 212, 24, { rot: -18, rim: 7 }) +
      sparkle(316, 228, 13),
  ),
  CREDIT_BUILDER_CARD_LEDGE: pic(343, 91, () => ledge('blue')),
  CREDIT_BUILDER_CARD_LEDGE_UPSELL: pic(
    343,
    91,
    () => ledge('purple') + sparkle(18, 34, 22) + sparkle(326, 30, 26) + sparkle(318, 70, 15, C.green),
  ),
  CREDIT_BUILDER_CARD_PERSPECTIVE: pic(
    400,
    310,
    () => ground(206, 290, 160, 16, 0.22) + card(200, 138, 306, { lean: LYING, edge: [0, 9], rot: -8 }),
  ),
  CREDIT_BUILDER_CARD_LARGE_WITHOUT_USER_NAME: pic(343, 196, () => face(343, 196)),

  // Papers and identity cards
  SSN_CARD: pic(
    254,
    172,
    () =>
      cast(
        fill(linear(['#FFFFFF', '#E9ECFF', '#C9D1FF']), rect(10, 12, 234, 140, 12)) +
          clip(
            rect(10, 12, 234, 140, 12),
            fill(linear([C.blue, '#6A6BFF'], 0), rect(10, 12, 234, 32)) +
              fill(
                radial(
                  [
                    [C.blueLight, 0, 0.4],
                    [C.blueLight, 1, 0],
                  ],
                  [0.5, 0.5, 0.5],
                ),
                ellipse(127, 100, 90, 66),
              ),
          ) +
          text('SOCIAL SECURITY', 127, 35, 20, { stretch: 85, weight: 800, spacing: 1 }) +
          text('•••  ••  ••••', 127, 102, 40, { colour: C.navy, stretch: 100, spacing: 1 }) +
          line('M42 128H132M150 128H212', C.lavender, 4, 'opacity=".55"'),
        { dy: 6, blur: 6, opacity: 0.24 },
      ) + emoji('locked', 226, 140, 50),
  ),
  DRIVERS_LICENSE: pic(
    160,
    120,
    () =>
      cast(
        fill(linear(['#E8FFF4', '#A8F5CF', '#63DDA4']), rect(8, 10, 144, 94, 10)) +
          fill(C.greenDeep, path('M8 30V20Q8 10 18 10H142Q152 10 152 20V30Z')) +
          text('DRIVER LICENSE', 80, 25, 12.5, { stretch: 100, weight: 800 }) +
          fill(C.white, rect(18, 40, 42, 52, 6)) +
          line('M72 48H140M72 62H126M72 76H134', '#00713F', 5, 'opacity=".6"') +
          line('M74 92C84 82 88 98 98 88S112 92 122 88', C.navy, 2.6),
        { dy: 4, blur: 4, opacity: 0.24 },
      ) +
      clip(
        rect(18, 40, 42, 52, 6),
        emoji('slightly-smiling-face', 39, 62, 34) + fill(gloss(C.blue), ellipse(39, 98, 22, 18)),
      ),
  ),
  DIRECT_DEPOSIT_AUTHORIZATION_FORM: pic(
    130,
    160,
    () =>
      cast(
        fill(
          linear(['#FFFFFF', '#F1EFFF', '#DAD6FA']),
          path('M20 8H90L114 32V142Q114 150 106 150H20Q12 150 12 142V16Q12 8 20 8Z'),
        ) + fill(linear(['#B3ABEC', '#DAD6FA']), path('M90 8L114 32H98Q90 32 90 24Z')),
        { dy: 5, blur: 5, opacity: 0.24 },
      ) +
      puff(fill(gloss(C.green), ellipse(36, 34, 13)), 2) +
      text('$', 36, 41.5, 20, { stretch: 100 }) +
      line('M58 28H78M58 40H98M28 62H98M28 76H98M28 90H76', '#9B93DE', 5) +
      line('M28 128C38 108 42 132 52 118S62 126 76 116', C.blue, 3.4) +
      line('M26 136H84', '#9B93DE', 2) +
      emoji('pencil', 98, 118, 52),
  ),
  NATIVE_WALLET: pic(
    92,
    108,
    () =>
      [
        ['#FF7A84', 0],
        [C.yellow, 9],
        [C.green, 18],
        [C.blue, 27],
      ]
        .map(([c, y]) => puff(fill(gloss(c), rect(12, 12 + y, 68, 60, 8)), 1.6))
        .join('') +
      puff(
        fill(
          gloss('#2A1B78'),
          path('M6 54H30C36 54 36 64 46 64S56 54 62 54H86V90Q86 100 76 100H16Q6 100 6 90Z'),
        ),
        3,
      ),
  ),
  TICKET: pic(343, 150, () =>
    cast(
      fill(
        linear(['#FFFFFF', '#F4F2FF', '#E1DFFC'], 25),
        path(
          'M20 6H323Q335 6 335 18V58A16 16 0 0 0 335 90V128Q335 140 323 140H20Q8 140 8 128V90A16 16 0 0 0 8 58V18Q8 6 20 6Z',
        ),
        `stroke="${C.lilac}" stroke-width="1.5"`,
      ),
      { dx: 0, dy: 3, blur: 3, opacity: 0.2 },
    ),
  ),
  NOTIFICATIONS_EXAMPLE_BUDGET: notice(
    ['You’re $42 under budget', 'Treat yourself. A small treat.'],
    'eyes',
    C.blue,
  ),
  NOTIFICATIONS_EXAMPLE_CASH_ADVANCE: notice(
    ['Your advance has landed', '$100 is in your account'],
    'money-with-wings',
    C.greenDeep,
  ),
};

function ledge(look) {
  // The card is 300 wide and so about 171 high; centred at y 100 it starts near y 14, and the clip
  // cuts it at 91. That keeps the logo, near y 50, and drops the chip, which would begin near 96.
  // The dark gradient covers the last 25 points, across the card's width.
  return clip(
    rect(0, 0, 343, 91),
    card(171.5, 100, 300, { look, lean: [1, 0, 0, 1], edge: [0, 4] }) +
      fill(
        linear(
          [
            ['#12004a', 0, 0],
            ['#12004a', 1, 0.28],
          ],
          90,
        ),
        rect(21, 66, 301, 25),
      ),
  );
}

/** A card that has snapped in two, with cracks running from the break like those in glass. */
function damagedCard() {
  // The break, in the coordinates of the unbroken card of 320 × 200. Its first point has to lie on
  // y 0 and its last on y 200, where the outlines of the halves join it.
  const snap = [
    [186, 0],
    [170, 34],
    [190, 66],
    [162, 104],
    [184, 138],
    [166, 200],
  ];
  // Both halves use this same text, so the two torn sides fit each other exactly.
  const edge = snap.map(p => p.join(' ')).join('L');
  // `d` serves twice, as the shape that gets thickness and as the clip of a whole grey face, so
  // each half shows its own part of one card. The shadow is cast after the move and so is not
  // tilted with the half.
  const half = (d, move) =>
    cast(
      `<g transform="${move}">${thick(path(d), '#8f8fa6', 2, 5, clip(path(d), face(320, 200, { look: 'grey' })))}</g>`,
      { dy: 5, blur: 5, opacity: 0.25 },
    );
  // Takes points in the coordinates of the finished picture, not of the halves, which have been
  // moved. Whoever changes those moves has to move the points too.
  const cracks = paths => {
    const art = paths.map(points => path(crack(points))).join('');
    // A white copy, shifted 1.2 right and 1.6 down, lies under the dark one and shows as a lit
    // lower edge.
    return `<g fill="#fff" opacity=".6" transform="translate(1.2 1.6)">${art}</g><g fill="#37334f">${art}</g>`;
  };
  // The halves shrink to 0.87 and lean apart, the left by -3 degrees and the right by 3.5, so the
  // break gapes by about 31 points at the top and 11 at the bottom. The cracks follow last, on top
  // of both. A branch begins at a corner of an earlier crack, such as 122 133.
  return (
    half(`M9 0H186L${edge}H9Q0 200 0 191V9Q0 0 9 0Z`, 'translate(9 13) rotate(-3 80 100) scale(.87)') +
    half(
      `M186 0L${edge}H311Q320 200 320 191V9Q320 0 311 0Z`,
      'translate(28 10) rotate(3.500 240 100) scale(.87)',
    ) +
    cracks([
      '154 109 136 116 122 133 98 138 82 154 56 160',
      '122 133 118 152 104 166 102 182',
      '136 116 116 110 104 99 88 98',
      '173 63 160 60 146 46 128 42',
      '194 72 216 64 226 46 250 40 262 22',
      '226 46 222 30 228 16',
      '216 64 240 72 254 88 284 90',
      '254 88 256 108 270 124',
      '184 142 204 146 216 160 236 164',
    ])
  );
}

/** A line through points ("x y x y …") that gets thinner to its end. */
function crack(points) {
  // Even positions are x and odd ones y: "154 109 136 116" gives x [154, 136] and y [109, 116].
  const [x, y] = [0, 1].map(axis =>
    points
      .split(' ')
      .map(Number)
      .filter((_, i) => i % 2 === axis),
  );
  const side = sign =>
    x.map((px, i) => {
      // The direction at a point is taken from its neighbours on both sides; the ends have just
      // one, so the index is held within the list.
      const [from, to] = [Math.max(i - 1, 0), Math.min(i + 1, x.length - 1)];
      const [dx, dy] = [x[to] - x[from], y[to] - y[from]];
      // The line reaches 2.3 to each side at the start and falls evenly to 0 at the last point.
      // Dividing by the length makes (-dy, dx) times `half` a sideways step of just that size. It
      // needs at least two points, and neighbours that differ, or it divides by 0.
      const half = (sign * 2.3 * (1 - i / (x.length - 1))) / Math.hypot(dx, dy);
      // A crack that starts at 154 109 in the direction (-18, 7) gets the corners 153.2 106.9 and
      // 154.8 111.1.
      return `${(px - dy * half).toFixed(1)} ${(y[i] + dx * half).toFixed(1)}`;
    });
  // Down one side and back along the other, hence `reverse`; without it the outline would cross
  // itself. Both sides meet in the last point, where the width is 0.
  return `M${[...side(1), ...side(-1).reverse()].join('L')}Z`;
}

/** A notification as it stands on a locked phone, to be read at 320 points. */
function notice([title, words], emojiName, colour) {
  // `colour` fills the tile and also writes the logo's text, so the word looks cut out of the
  // white bubble.
  return pic(
    320,
    88,
    () =>
      cast(fill(linear(['#FFFFFF', '#F7F6FF']), rect(6, 4, 308, 76, 18)), {
        dx: 0,
        dy: 2,
        blur: 2.4,
        opacity: 0.22,
      }) +
      fill(gloss(colour), rect(18, 20, 44, 44, 11)) +
      logo(40, 42, 33, { ink: colour }) +
      text(title, 73, 37, 16, { colour: '#12004a', weight: 700, stretch: 96, anchor: 'start' }) +
      text(words, 73, 59, 14.5, { colour: '#4E5969', weight: 450, stretch: 96, anchor: 'start' }) +
      emoji(emojiName, 292, 54, 19) +
      text('now', 302, 34, 11.5, { colour: '#6A6D85', weight: 500, stretch: 96, anchor: 'end' }),
    { density: 4 },
  );
}
