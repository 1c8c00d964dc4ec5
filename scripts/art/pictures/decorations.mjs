// What many pictures share, drawn around (0, 0) and put at a place.
import {
  at,
  C,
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

// ---- wings, parachutes, rainbows ----

/** A pair of wings spread to both sides of x; each `size` wide, their roots `gap` apart. */
export const wings = (x, y, size, gap = 0, { rot = 0 } = {}) => {
  const feather = (d, tone) => fill(linear(['#FFFFFF', '#EDEBFF', tone], 70), path(d));
  const wing = puff(
    feather('M2 10C-8 26 -26 34 -44 31C-50 30 -50 24 -44 22C-28 18 -16 10 -6 0Z', '#A79EEE') +
      feather('M2 4C-12 20 -38 24 -58 16C-65 13 -63 6 -56 6C-36 7 -18 2 -4 -8Z', '#B5ADF2') +
      feather('M2 -2C-14 12 -48 10 -67 -4C-73 -9 -69 -16 -62 -13C-42 -6 -20 -6 -4 -16Z', '#C4BDF6') +
      feather(
        'M4 2C-12 4 -46 -6 -66 -28C-71 -35 -64 -40 -57 -36C-34 -22 -14 -24 -2 -22C8 -20 10 0 4 2Z',
        '#D2CCFA',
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

/** The pile, in the brand's purple wherever it turns up. */
export const poop = (x, y, size) =>
  emoji('pile-of-poo', x, y, size, {
    map: ([h, s, l]) =>
      s > 0.1 && h < 60
        ? [282 - h * 0.6, Math.min(0.85, s + 0.38), Math.min(0.86, l * 1.12 + 0.16)]
        : [h, s, l],
  });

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
      puff(fill(gloss(body), rect(-50, -95, 100, 190, 17)), 3, { lightness: 0.25 }),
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

/** A hat, 170 × 110 at its own size. */
export const cowboyHat = (x, y, width, { rot = 0 } = {}) =>
  at(
    x,
    y,
    `<g transform="translate(-85 -55)">${
      puff(
        fill(
          linear(['#C98A5E', '#9A5A34', '#6B371C'], 70),
          path(
            'M4 70C14 62 26 78 44 80C70 86 100 86 126 80C144 78 156 62 166 70C170 84 132 104 85 104S0 84 4 70Z',
          ),
        ),
        4,
      ) +
      puff(
        fill(
          linear(['#D99A6C', '#A9663D', '#7A4325'], 60),
          path(
            'M40 82C42 44 46 14 62 10C72 6 78 18 85 18S98 6 108 10C124 14 128 44 130 82C104 92 66 92 40 82Z',
          ),
        ),
        5,
      ) +
      fill(C.purple, path('M41 66C66 76 104 76 129 66L130 82C104 92 66 92 40 82Z')) +
      star(85, 80, 18, '#FFC629')
    }</g>`,
    { rot, scale: width / 170 },
  );
