// Cards, coins, notes, banks and piggy banks, drawn around (0, 0) and put at a place.
import {
  at,
  C,
  cast,
  clip,
  ellipse,
  fill,
  gloss,
  line,
  linear,
  path,
  puff,
  radial,
  rect,
  shade,
  text,
  thick,
} from './kit.mjs';

// ---- logo ----

/** The brand's speech bubble around (0, 0), 101 × 61: round but for the corner that it speaks from. */
const BUBBLE =
  'M-28.5 -30.5H28.5A22 22 0 0 1 50.5 -8.5V8.5A22 22 0 0 1 28.5 30.5H-50.5V-8.5A22 22 0 0 1 -28.5 -30.5Z';
/**
 * The bubble is 101 wide, so `width / 101` is the scale, and width 50.5 draws it at half size. The
 * option `fill` is renamed to `body` because it would otherwise hide the imported `fill` that
 * paints here.
 */
export const logo = (x, y, width, { fill: body = C.white, ink = C.blue, rot = 0 } = {}) =>
  at(x, y, fill(body, path(BUBBLE)) + text('fenu', 0, 11, 36, { colour: ink, weight: 700, stretch: 100 }), {
    rot,
    scale: width / 101,
  });

// ---- payment cards ----

const CARD_SHAPE = rect(-87.5, -50, 175, 100, 9);
/**
 * `base` runs from light to dark over the face, `one` is the glow at the lower right, `two` the
 * broad stripe and `edge` the side of the card. The last of `base` also writes the logo on looks
 * other than blue.
 */
const CARD_LOOKS = {
  blue: { base: ['#6A6BFF', C.blue, '#1B0AB8'], one: C.purple, two: C.green, edge: '#12067f' },
  purple: { base: ['#DDA6FF', '#A95BF0', '#6B22C9'], one: C.pink, two: C.yellow, edge: '#4a1590' },
  green: { base: ['#7BFFC0', '#00DC78', '#00985A'], one: C.blue, two: C.yellow, edge: '#006b40' },
  navy: { base: ['#3A2FD0', '#12067F', C.navy], one: C.lavender, two: C.pink, edge: '#00002e' },
  pink: { base: ['#FF9DBB', C.pink, '#C41E5E'], one: C.yellow, two: C.purple, edge: '#8c1040' },
  ice: { base: ['#E4F6FF', '#A8DCFF', '#63AEF5'], one: C.white, two: '#3E8CF0', edge: '#3b7fd0' },
  grey: { base: ['#D3D3E2', '#9A9AB4', '#676779'], one: C.white, two: '#C9C9D8', edge: '#45455c' },
};
export const chip = (x, y, w = 24) =>
  at(
    x,
    y,
    fill(linear(['#FFF3C4', '#FFD35A', '#E39A10']), rect(-12, -9, 24, 18, 4)) +
      line('M-12 -3H-5V-9M-12 3H-5V9M12 -3H5V-9M12 3H5V9M-5 -3V3M5 -3V3', '#9a5f00', 0.9, 'opacity=".65"'),
    { scale: w / 24 },
  );
/** The face of a card, 175 × 100. */
export const cardFace = ({ look = 'blue', details = true, name = true } = {}) => {
  // A look that is not in the table makes this line throw.
  const { base, one, two } = CARD_LOOKS[look];
  // The glow and the stripes reach past the card, the glow as far as x 162 where the card ends at
  // 87.5, and the clip cuts them to its round corners. The pale rim comes after the clip and is
  // set in by 0.8, which leaves its stroke of 1.4 just inside the edge.
  return (
    clip(
      CARD_SHAPE,
      fill(linear(base, 35), CARD_SHAPE) +
        fill(
          radial(
            [
              [one, 0, 0.95],
              [one, 0.55, 0.55],
              [one, 1, 0],
            ],
            [0.5, 0.5, 0.5],
          ),
          ellipse(74, 52, 88, 70),
        ) +
        line('M-6 62C14 8 58 -14 112 -12', two, 7, 'opacity=".95"') +
        line('M12 68C30 24 68 4 112 6', C.white, 2.4, 'opacity=".55"') +
        fill(
          linear(
            [
              ['#fff', 0, 0.34],
              ['#fff', 0.6, 0],
            ],
            60,
          ),
          path('M-90 -52H20L-56 52H-90Z'),
        ),
    ) +
    `<rect x="-86.7" y="-49.2" width="173.4" height="98.4" rx="8.4" fill="none" stroke="#fff" stroke-opacity=".38" stroke-width="1.4"/>` +
    (details
      ? chip(-64, 6, 22) +
        line('M-44 1Q-41.5 6 -44 11M-39 -2Q-35 6 -39 14M-34 -5Q-28.5 6 -34 17', C.white, 1.9, 'opacity=".85"')
      : '') +
    (name ? logo(-61, -29, 35, { ink: look === 'blue' ? C.blue : base[2] }) : '')
  );
};
/**
 * A card lying in space. `lean` is the matrix of its plane; `edge` how far its thickness shows, in the
 * picture's own directions whichever way the card is turned.
 */
export const card = (
  x,
  y,
  width,
  { rot = 0, lean = [1, 0, 0, 1], edge = [1.5, 4], shadow = true, ...face } = {},
) => {
  const k = width / 175;
  const r = (rot * Math.PI) / 180;
  const [a, b, c, d] = lean;
  // The card is leaned first, then turned, then scaled. As in SVG, the first two numbers say where
  // its x axis goes and the last two where its y axis goes.
  const m = [
    k * (Math.cos(r) * a - Math.sin(r) * b),
    k * (Math.sin(r) * a + Math.cos(r) * b),
    k * (Math.cos(r) * c - Math.sin(r) * d),
    k * (Math.sin(r) * c + Math.cos(r) * d),
  ];
  // Must not be 0: a width of 0, or a `lean` whose two axes are parallel, leaves no inverse for
  // the next step.
  const det = m[0] * m[3] - m[1] * m[2];
  const [ex, ey] = edge.map(v => v * k);
  // Puts `edge` through the inverse of the matrix, because the thickness is drawn inside the
  // transformed group. At width 175 and rot 90 the matrix is [0, 1, -1, 0], and edge [1.5, 4]
  // becomes (4, -1.5), which the group turns back into (1.5, 4).
  const local = [(m[3] * ex - m[2] * ey) / det, (m[0] * ey - m[1] * ex) / det];
  // The default look here has to match the one in `cardFace`, or edge and face would differ in
  // colour.
  const art = `<g transform="matrix(${m} ${x} ${y})">${thick(CARD_SHAPE, CARD_LOOKS[face.look ?? 'blue'].edge, ...local, cardFace(face))}</g>`;
  // Cast outside the group, so the shadow falls down the picture even when the card is turned.
  return shadow ? cast(art, { dy: 4 * k, blur: 4 * k, opacity: 0.26 }) : art;
};
export const CARD_OUTLINE = CARD_SHAPE;

// ---- coins and notes ----

const COINS = {
  gold: ['#FFF0A8', '#FFC629', '#F09A00', '#B85F00'],
  silver: ['#FFFFFF', '#D6DAEE', '#A4AACB', '#6A7098'],
  green: ['#C9FFE4', '#2BEB8E', '#00B565', '#00713F'],
  purple: ['#F3DFFF', '#C98BFC', '#9A4FE0', '#5C1FA0'],
  blue: ['#CAD3FF', '#7A82FF', '#4030F0', '#1B0AA0'],
};
const EMBOSS =
  'M-5.3 -5.6H5.3A4.1 4.1 0 0 1 9.4 -1.5V1.5A4.1 4.1 0 0 1 5.3 5.6H-9.4V-1.5A4.1 4.1 0 0 1 -5.3 -5.6Z';
/** A coin: `squash` 1 faces us, 0.3 nearly lies flat; `rim` is its thickness. */
export const coin = (
  x,
  y,
  r,
  { look = 'gold', squash = 1, rim = r * 0.2, rot = 0, back = false, sign } = {},
) => {
  const [light, body, deep, dark] = COINS[look];
  const ry = r * squash;
  // Half the thickness goes above the centre and half below, so the coin stays centred on (x, y)
  // whatever its rim.
  const lift = rim / 2;
  // Sweep flag 0 takes the arc through the bottom, the near side of the rim. The straight closing
  // line at the top disappears behind the face.
  const side = `M${-r} ${-lift}V${lift}A${r} ${ry} 0 0 0 ${r} ${lift}V${-lift}Z`;
  const notches = [...Array(23)]
    .map((_, i) => {
      // From about 7 to 173 degrees, which is the near half of the rim, since y grows downwards.
      // Even steps of the angle crowd the notches towards the sides, as on a round edge.
      const a = Math.PI * (0.04 + (i / 22) * 0.92);
      const [px, py] = [Math.cos(a) * r, Math.sin(a) * ry];
      return `M${px.toFixed(2)} ${(py - lift + rim * 0.15).toFixed(2)}V${(py + lift - rim * 0.12).toFixed(2)}`;
    })
    .join('');
  // With a rim of 0, as for the coin in the piggy bank, there is no side and the face sits at the
  // centre. The narrow ring inside the face has its gradient reversed, which makes it look like a
  // step. Sign or emblem is drawn for radius 17.5 and scaled by `r` across and `ry` down, so it
  // flattens with the coin.
  const art =
    (rim > 0
      ? fill(linear([body, [light, 0.22], [deep, 0.6], dark], 0), path(side)) +
        fill(linear([body, [light, 0.22], [deep, 0.6], dark], 0), ellipse(0, lift, r, ry)) +
        line(notches, dark, r * 0.025, 'opacity=".45"')
      : '') +
    at(
      0,
      -lift,
      fill(linear([light, [body, 0.45], deep], 50), ellipse(0, 0, r, ry)) +
        fill(linear([deep, [body, 0.5], light], 50), ellipse(0, 0, r * 0.83, ry * 0.83)) +
        fill(
          linear([shade(body, 0.18), [body, 0.5], deep], 50),
          ellipse(r * 0.012, ry * 0.03, r * 0.78, ry * 0.78),
        ) +
        (back
          ? ''
          : at(
              0,
              0,
              sign
                ? text(sign, 0.6, 7.6, 21, { colour: dark, stretch: 100 }) +
                    text(sign, 0, 7, 21, { colour: light, stretch: 100 })
                : at(0.5, 0.7, fill(dark, path(EMBOSS), 'opacity=".75"')) +
                    fill(linear([light, shade(body, 0.3)]), path(EMBOSS)) +
                    text('fenu', 0, 2.1, 6.9, { colour: deep, weight: 700, stretch: 100 }),
              { sx: r / 17.5, sy: ry / 17.5 },
            )) +
        clip(
          ellipse(0, 0, r, ry),
          fill(
            linear(
              [
                ['#fff', 0, 0],
                ['#fff', 0.5, 0.55],
                ['#fff', 1, 0],
              ],
              0,
            ),
            path(`M${-r * 0.75} ${-ry}H${-r * 0.35}L${-r * 0.85} ${ry}H${-r * 1.25}Z`),
          ),
        ),
    );
  return at(x, y, art, { rot });
};
/** A pile of coins with its foot at y. */
export const pile = (x, y, r, count, { look = 'gold', squash = 0.34, rim = r * 0.3 } = {}) =>
  [...Array(count)]
    .map((_, i) =>
      coin(x + [0, 0.06, -0.05, 0.03][i % 4] * r, y - i * rim - rim / 2 - r * squash, r, {
        look,
        squash,
        rim,
      }),
    )
    .join('');

const NOTE = 'M-50 -21C-32 -31 -16 -12 4 -20C22 -27 36 -30 50 -23V25C36 18 22 21 4 28C-16 36 -32 17 -50 27Z';
/** A bank note that waves a little; 100 × 56 at scale 1. */
export const note = (x, y, width, { rot = 0, look = 'green', flip = false, sign = '$' } = {}) => {
  // Notes take their colours from the coins' table, in the same order from light to dark.
  const [light, body, deep, dark] = COINS[look];
  const art = puff(
    thick(
      path(NOTE),
      deep,
      0.5,
      2.2,
      fill(linear([light, [body, 0.3], [deep, 0.62], [body, 0.85], light], 5), path(NOTE)),
    ) +
      at(
        0,
        3,
        line(
          'M-42 -16C-28 -24 -14 -7 4 -14.5C20 -21 30 -23 42 -19V14C30 10 20 13 4 19.5C-14 27 -28 10 -42 17Z',
          dark,
          1.5,
          'opacity=".55"',
        ),
      ) +
      fill(light, ellipse(0, 4, 12.5, 13.5), 'opacity=".92"') +
      text(sign, 0, 12, 22, { colour: dark, stretch: 100 }) +
      fill(light, ellipse(-31, 3, 3.4)) +
      fill(light, ellipse(31, 0, 3.4)),
    1.6,
    { darkness: 0.3 },
  );
  // The outline is 100 wide: width 52 gives a scale of 0.52, and `flip` makes just the horizontal
  // one negative.
  return at(x, y, art, { rot, sx: (flip ? -1 : 1) * (width / 100), sy: width / 100 });
};

// ---- piggy bank ----

/** A piggy bank that looks to the right, about 190 × 160. */
export const piggy = (
  x,
  y,
  width,
  { colour = '#FF8FB4', money = true, dead = false, rot = 0, flip = false, slot = true, ...face } = {},
) => {
  const deep = shade(colour, -0.18);
  const eyeArt = dead
    ? line('M-7 -7L7 7M7 -7L-7 7', '#2b0a3d', 4.6)
    : fill('#2b0a3d', ellipse(0, 0, 6.2, 7.4)) + fill('#fff', ellipse(-2, -2.6, 2.3));
  // The top at y 30 lies within the body, which reaches down to 60. Far legs are drawn before the
  // body and near ones after it, so the body covers the tops of the far ones alone.
  const leg = (lx, tone) => puff(fill(gloss(tone, 90), rect(lx - 13, 30, 26, 42, 10)), 4);
  // The order of the terms is the depth. The coin comes before the body, which hides its lower
  // part and makes it stick out of the back. `extra` comes last, on top, in the pig's own
  // coordinates before scaling.
  const art =
    line('M-76 -8C-94 -10 -96 -28 -84 -28C-74 -28 -76 -14 -92 -16', deep, 6) +
    (money ? coin(-14, -68, 25, { squash: 1, rim: 0, rot: 12 }) : '') +
    leg(-34, deep) +
    leg(44, deep) +
    puff(fill(gloss(deep), path('M18 -44C14 -66 22 -78 32 -76C42 -74 48 -62 50 -48Z')), 3) +
    puff(
      fill(
        radial([shade(colour, 0.5), [colour, 0.5], shade(colour, -0.16)], [0.36, 0.24, 0.85]),
        path('M-80 4C-80 -38 -44 -58 -4 -58C50 -58 86 -36 86 4C86 42 48 60 0 60C-46 60 -80 42 -80 4Z'),
      ),
      7,
    ) +
    leg(-54, colour) +
    leg(22, colour) +
    (slot ? fill('#8c1f52', rect(-40, -52, 50, 6, 3), 'transform="rotate(-4)"') : '') +
    puff(fill(gloss(colour), path('M44 -40C40 -66 52 -80 64 -76C76 -72 78 -56 74 -40Z')), 4) +
    fill(shade(colour, -0.28), path('M53 -44C51 -58 56 -66 62 -64C68 -62 69 -54 67 -44Z'), 'opacity=".6"') +
    at(46, -12, eyeArt) +
    (dead ? at(72, -20, eyeArt, { scale: 0.85 }) : at(72, -16, eyeArt, { scale: 0.9 })) +
    fill('#FF4C7C', ellipse(40, 8, 9, 5.5), 'opacity=".45"') +
    puff(fill(gloss(shade(colour, 0.06)), ellipse(80, 6, 17, 15)), 4) +
    fill('#a12c62', ellipse(75, 6, 3, 4.4)) +
    fill('#a12c62', ellipse(86, 5, 3, 4.4)) +
    (face.extra ?? '');
  return at(x, y, art, { rot, sx: ((flip ? -1 : 1) * width) / 190, sy: width / 190 });
};

/** A bank with openings between its columns, 100 × 96 at scale 1. */
export const bank = (x, y, size, { colour = '#8F86F7' } = {}) => {
  // Columns stand 22 apart and are 11 wide, so the openings are 11 wide too. Nothing is painted
  // behind them, and the background shows through.
  const column = cx =>
    puff(
      fill(
        linear([shade(colour, 0.62), [shade(colour, 0.3), 0.4], shade(colour, -0.1)], 0),
        rect(cx - 5.5, -8, 11, 36, 2),
      ),
      1.4,
    );
  // The even-odd rule leaves the disc of radius 8.5 in the gable open, like the gaps between the
  // columns.
  return at(
    x,
    y,
    [-33, -11, 11, 33].map(column).join('') +
      puff(
        fill(
          gloss(colour),
          '<path fill-rule="evenodd" d="M-3.5 -46.5Q0 -48.5 3.5 -46.5L46 -23Q49 -21 49 -17V-13Q49 -9.500 45.500 -9.500H-45.500Q-49 -9.500 -49 -13V-17Q-49 -21 -46 -23ZM0 -35A8.500 8.500 0 1 0 0 -18A8.500 8.500 0 1 0 0 -35Z"/>',
        ),
        2.6,
      ) +
      puff(
        fill(gloss(colour), rect(-45, 28, 90, 8.5, 3)) +
          fill(gloss(shade(colour, -0.1)), rect(-50, 36.5, 100, 10.5, 4)),
        1.8,
      ),
    { scale: size / 100 },
  );
};
