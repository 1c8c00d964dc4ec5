// The brand's own objects, drawn around (0, 0) unless a place is asked for.
import {
  at,
  C,
  cast,
  clip,
  ellipse,
  emoji,
  fill,
  gloss,
  line,
  linear,
  path,
  puff,
  radial,
  rect,
  shade,
  starPath,
  text,
  thick,
} from './kit.mjs';

// ---- logo ----

const BUBBLE =
  'M-35 -6C-35 -16 -27 -20 -17 -20H19C29 -20 35 -14 35 -5V1C35 11 28 16 19 16H-12C-17 16 -21 22 -29 21C-25 17 -26 14 -29 12C-33 9 -35 5 -35 -1Z';
/** The speech bubble with the product's name; 70 × 41 at scale 1. */
export const logo = (x, y, width, { fill: body = C.white, ink = C.blue, rot = 0 } = {}) =>
  at(x, y, fill(body, path(BUBBLE)) + text('fenu', 0, 7, 27, { colour: ink, stretch: 100, spacing: -1.2 }), {
    rot,
    scale: width / 70,
  });

// ---- payment cards ----

const CARD_SHAPE = rect(-87.5, -50, 175, 100, 9);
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
  const { base, one, two } = CARD_LOOKS[look];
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
  const m = [
    k * (Math.cos(r) * a - Math.sin(r) * b),
    k * (Math.sin(r) * a + Math.cos(r) * b),
    k * (Math.cos(r) * c - Math.sin(r) * d),
    k * (Math.sin(r) * c + Math.cos(r) * d),
  ];
  const det = m[0] * m[3] - m[1] * m[2];
  const [ex, ey] = edge.map(v => v * k);
  const local = [(m[3] * ex - m[2] * ey) / det, (m[0] * ey - m[1] * ex) / det];
  const art = `<g transform="matrix(${m} ${x} ${y})">${thick(CARD_SHAPE, CARD_LOOKS[face.look ?? 'blue'].edge, ...local, cardFace(face))}</g>`;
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
  'M-9 -1.6C-9 -5 -7 -6.5 -4 -6.5H4.5C7.5 -6.5 9 -4.8 9 -2V.6C9 3.6 7.4 5 4.5 5H-2.5C-4 5 -5 7 -7.6 6.8C-6.6 5.6 -6.8 4.4 -7.6 3.8C-8.6 3 -9 1.8 -9 0Z';
/** A coin: `squash` 1 faces us, 0.3 nearly lies flat; `rim` is its thickness. */
export const coin = (
  x,
  y,
  r,
  { look = 'gold', squash = 1, rim = r * 0.2, rot = 0, back = false, sign } = {},
) => {
  const [light, body, deep, dark] = COINS[look];
  const ry = r * squash;
  const lift = rim / 2;
  const side = `M${-r} ${-lift}V${lift}A${r} ${ry} 0 0 0 ${r} ${lift}V${-lift}Z`;
  const notches = [...Array(23)]
    .map((_, i) => {
      const a = Math.PI * (0.04 + (i / 22) * 0.92);
      const [px, py] = [Math.cos(a) * r, Math.sin(a) * ry];
      return `M${px.toFixed(2)} ${(py - lift + rim * 0.15).toFixed(2)}V${(py + lift - rim * 0.12).toFixed(2)}`;
    })
    .join('');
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
                    fill(linear([light, shade(body, 0.3)]), path(EMBOSS)),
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
  return at(x, y, art, { rot, sx: (flip ? -1 : 1) * (width / 100), sy: width / 100 });
};

// ---- wings, parachutes, rainbows ----

/** A pair of wings spread to both sides of x; each `size` wide, their roots `gap` apart. */
export const wings = (x, y, size, gap = 0, { rot = 0 } = {}) => {
  const feather = (d, tone) => fill(linear(['#FFFFFF', '#EDEBFF', tone], 70), path(d));
  const wing = puff(
    feather('M2 10C-8 26 -26 34 -44 31C-50 30 -50 24 -44 22C-28 18 -16 10 -6 0Z', '#B9B2F2') +
      feather('M2 4C-12 20 -38 24 -58 16C-65 13 -63 6 -56 6C-36 7 -18 2 -4 -8Z', '#C6C0F6') +
      feather('M2 -2C-14 12 -48 10 -67 -4C-73 -9 -69 -16 -62 -13C-42 -6 -20 -6 -4 -16Z', '#D2CDF9') +
      feather(
        'M4 2C-12 4 -46 -6 -66 -28C-71 -35 -64 -40 -57 -36C-34 -22 -14 -24 -2 -22C8 -20 10 0 4 2Z',
        '#DCD8FC',
      ),
    2.2,
    { dark: '#5b4bd0', darkness: 0.35, lightness: 0.9 },
  );
  const k = size / 72;
  return at(x, y, at(-gap / 2, 0, wing, { scale: k }) + at(gap / 2, 0, wing, { sx: -k, sy: k }), { rot });
};

/** A parachute 100 wide whose lines meet at (0, 82). */
export const parachute = (
  x,
  y,
  width,
  colours = [C.blue, C.purple, C.green, C.purple, C.blue],
  { rot = 0, lines = 82, spread = 9 } = {},
) => {
  const n = colours.length;
  const edge = i => -50 + (100 * i) / n;
  const panels = colours
    .map((colour, i) => {
      const [l, r] = [edge(i), edge(i + 1)];
      const top = v => v * 0.12;
      return fill(
        linear([shade(colour, 0.35), colour, shade(colour, -0.22)], 65),
        path(
          `M${top(l)} -46C${l * 0.75} -44 ${l} -20 ${l} 4Q${(l + r) / 2} -8 ${r} 4C${r} -20 ${r * 0.75} -44 ${top(r)} -46Z`,
        ),
      );
    })
    .join('');
  const cords = [...Array(n + 1)].map((_, i) => `M${edge(i)} 3L${(edge(i) / 50) * spread} ${lines}`).join('');
  return at(x, y, line(cords, '#8D86C9', 1.1) + puff(panels, 3.4, { darkness: 0.42 }), {
    rot,
    scale: width / 100,
  });
};

/** A rainbow as bands between two radii, over the upper half of a circle. */
export const rainbow = (
  x,
  y,
  outer,
  inner,
  { rot = 0, span = 180, colours = [C.pink, C.orange, C.yellow, C.green, C.blue, C.purple] } = {},
) => {
  const w = (outer - inner) / colours.length;
  const bands = colours
    .map((colour, i) => {
      const r = outer - w * (i + 0.5);
      const a = ((180 + span) * Math.PI) / 180;
      return `<path d="M${-r} 0A${r} ${r} 0 ${span > 180 ? 1 : 0} 1 ${Math.cos(a) * r} ${Math.sin(a) * r}" fill="none" stroke="${colour}" stroke-width="${w + 0.4}"/>`;
    })
    .join('');
  return at(x, y, puff(bands, (outer - inner) / 12, { darkness: 0.35 }), { rot });
};

// ---- eyes ----

/** The white of an eye, `width` by `width` / 1.6. */
export const sclera = (x, y, width) => {
  const h = width / 1.6;
  return at(
    x,
    y,
    fill(
      radial(['#FFFFFF', ['#FBFAFF', 0.5], ['#D6D1F8', 0.82], '#9F95E6'], [0.42, 0.36, 0.64]),
      ellipse(0, 0, width / 2, h / 2),
    ) +
      fill(
        linear(
          [
            ['#fff', 0, 0.9],
            ['#fff', 1, 0],
          ],
          90,
        ),
        ellipse(-width * 0.07, -h * 0.31, width * 0.27, h * 0.1),
      ),
  );
};
/** A round iris with its pupil and a gleam. */
export const iris = (x, y, size, colour = C.blue) =>
  at(
    x,
    y,
    fill(shade(colour, -0.55), ellipse(0, 0, 50)) +
      fill(
        radial([shade(colour, 0.6), [colour, 0.55], shade(colour, -0.35)], [0.62, 0.7, 0.72]),
        ellipse(0, 0, 46),
      ) +
      fill(radial(['#2b1560', '#07001f'], [0.4, 0.35, 0.7]), ellipse(0, 0, 26)) +
      fill('#fff', ellipse(-17, -18, 12.5)) +
      fill('#fff', ellipse(18, 20, 5), 'opacity=".75"'),
    { scale: size / 100 },
  );
/** A whole eye; `look` shifts the iris, from -1 to 1 each way. */
export const eye = (x, y, width, { look = [0, 0], colour = C.blue, rot = 0 } = {}) =>
  at(
    x,
    y,
    sclera(0, 0, width) + iris(look[0] * width * 0.22, look[1] * width * 0.12, width / 1.6 / 1.75, colour),
    { rot },
  );

// ---- stars, sparkles, badges ----

/** A four-pointed sparkle, higher than it is wide. */
export const sparkle = (x, y, width, colour = C.yellow, { rot = 0, height = width / 0.75 } = {}) =>
  at(
    x,
    y,
    puff(
      fill(
        linear([shade(colour, 0.55), colour, shade(colour, -0.12)]),
        path(
          'M-3 -62Q0 -68 3 -62C9 -26 20 -14 46 -3Q51 0 46 3C20 14 9 26 3 62Q0 68 -3 62C-9 26 -20 14 -46 3Q-51 0 -46 -3C-20 -14 -9 -26 -3 -62Z',
        ),
      ),
      5,
      { darkness: 0.3 },
    ),
    { rot, sx: width / 100, sy: height / 133.3 },
  );
export const star = (x, y, size, colour = C.yellow, { rot = 0 } = {}) =>
  at(x, y, puff(fill(gloss(colour), path(starPath(5, 52, 27, 0.42))), 6, { darkness: 0.42 }), {
    rot,
    scale: size / 100,
  });
/** A scalloped badge with lettering on it. */
export const badge = (
  x,
  y,
  size,
  colour,
  lines = [],
  { ink = C.white, rot = 0, points = 14, ring = true } = {},
) =>
  at(
    x,
    y,
    puff(fill(gloss(colour), path(starPath(points, 50, 43.5, 0.36))), 3.4, { darkness: 0.4 }) +
      (ring
        ? `<circle r="37.5" fill="none" stroke="${ink}" stroke-opacity=".75" stroke-width="1.5" stroke-dasharray=".1 4.1" stroke-linecap="round"/>`
        : '') +
      lines
        .map(([words, dy, fontSize, more]) => text(words, 0, dy, fontSize, { colour: ink, ...more }))
        .join(''),
    { rot, scale: size / 100 },
  );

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
  const leg = (lx, tone) => puff(fill(gloss(tone, 90), rect(lx - 13, 30, 26, 42, 10)), 4);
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

// ---- tiles, phones, sheets ----

/** A rounded tile with a mark or letters on it, as app symbols look. */
export const tile = (size, paint, art) =>
  clip(rect(0, 0, size, size, size * 0.23), fill(paint, rect(0, 0, size, size)) + art) +
  `<rect x=".75" y=".75" width="${size - 1.5}" height="${size - 1.5}" rx="${size * 0.22}" fill="none" stroke="#000" stroke-opacity=".08" stroke-width="1.5"/>`;

/** A phone, 100 × 190, with `screen` drawn in its 88 × 176 field from (-44, -88). */
export const phone = (x, y, height, screen, { rot = 0, body = '#20124d' } = {}) =>
  at(
    x,
    y,
    thick(
      rect(-50, -95, 100, 190, 17),
      body,
      3,
      4,
      puff(fill(gloss(body), rect(-50, -95, 100, 190, 17)), 3, { lightness: 0.5 }),
    ) +
      clip(
        rect(-44, -88, 88, 176, 12),
        fill(linear(['#6A6BFF', C.blue, '#1B0AB8']), rect(-44, -88, 88, 176)) + screen,
      ) +
      fill('#20124d', rect(-13, -84, 26, 7, 3.5)),
    { rot, scale: height / 190 },
  );

export const envelope = (x, y, width, { paper = '#FFFFFF', inner = '#DAD6FA', rot = 0 } = {}) =>
  at(
    x,
    y,
    puff(
      fill(linear([paper, shade(inner, 0.3)]), rect(-50, -34, 100, 68, 9)) +
        fill(
          linear([inner, shade(inner, -0.12)]),
          path('M-47 30L-8 -2H8L47 30C45 33 44 34 41 34H-41C-44 34 -45 33 -47 30Z'),
        ) +
        fill(
          linear([paper, shade(inner, 0.5)]),
          path('M-47 -31C-45 -34 -43 -34 -41 -34H41C43 -34 45 -34 47 -31L9 5C4 10 -4 10 -9 5Z'),
          'stroke="#b9b2ea" stroke-width="1.4"',
        ),
      2.4,
      { darkness: 0.25 },
    ),
    { rot, scale: width / 100 },
  );

/** A cardboard box, open or shut, from the emoji set. */
export const box = (x, y, size, more) => emoji('package', x, y, size, more);

/** A bank with openings between its columns, 100 × 96 at scale 1. */
export const bank = (x, y, size, { colour = '#8F86F7' } = {}) => {
  const column = cx =>
    puff(
      fill(
        linear([shade(colour, 0.62), [shade(colour, 0.3), 0.4], shade(colour, -0.1)], 0),
        rect(cx - 5.5, -8, 11, 36, 2),
      ),
      1.4,
    );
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
