// Building blocks of the pictures: every one returns a piece of SVG. Light falls from the top left.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const icons = name =>
  JSON.parse(readFileSync(require.resolve(`@iconify-json/${name}/icons.json`), 'utf8')).icons;
const emojis = icons('fluent-emoji');
const flatEmojis = icons('fluent-emoji-flat');
const marks = icons('simple-icons');

export const C = {
  blue: '#341CFF',
  blueLight: '#8A9EFB',
  navy: '#00005E',
  indigo: '#1E0DCD',
  lavender: '#7766F1',
  purple: '#C279FB',
  lilac: '#E2BEFD',
  green: '#00E874',
  greenDeep: '#00A65A',
  mint: '#99FFCB',
  red: '#FF3C4D',
  pink: '#FF4C7C',
  rose: '#FFADB5',
  yellow: '#FFE36D',
  orange: '#FFA800',
  cream: '#FFF0D5',
  white: '#FFFFFF',
  grey: '#A8A8B5',
};

let serial = 0;
const id = () => `k${(serial++).toString(36)}`;

// ---- colour ----

const toHsl = hex => {
  const [r, g, b] = [1, 3, 5].map(i => Number.parseInt(hex.slice(i, i + 2), 16) / 255);
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const d = max - min;
  const l = (max + min) / 2;
  const s = d ? d / (1 - Math.abs(2 * l - 1)) : 0;
  const h = !d ? 0 : max === r ? ((g - b) / d + 6) % 6 : max === g ? (b - r) / d + 2 : (r - g) / d + 4;
  return [h * 60, s, l];
};
const toHex = ([h, s, l]) => {
  const f = n => {
    const k = (n + (((h % 360) + 360) % 360) / 30) % 12;
    const v = l - s * Math.min(l, 1 - l) * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(Math.min(1, Math.max(0, v)) * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${f(0)}${f(8)}${f(4)}`;
};
const long = hex => (hex.length === 4 ? `#${[...hex.slice(1)].map(c => c + c).join('')}` : hex);

/** Moves a colour towards white (amount above 0) or towards deep navy (below 0). */
export const shade = (hex, amount) => {
  const a = long(hex);
  const b = amount > 0 ? '#ffffff' : '#12004a';
  const t = Math.abs(amount);
  return `#${[1, 3, 5]
    .map(i => {
      const [x, y] = [a, b].map(c => Number.parseInt(c.slice(i, i + 2), 16));
      return Math.round(x + (y - x) * t)
        .toString(16)
        .padStart(2, '0');
    })
    .join('')}`;
};

/** A colour mapping that paints everything of hue `from` (give or take `reach`) in another hue. */
export const dye =
  (to, { from = 40, reach = 50, spread = 0.35, s = 1, l = 0 } = {}) =>
  ([h, sat, light]) => {
    const away = ((h - from + 540) % 360) - 180;
    if (sat < 0.12 || Math.abs(away) > reach) return [h, sat, light];
    return [to + away * spread, Math.min(1, sat * s), Math.min(0.97, Math.max(0.03, light + l))];
  };
/** The same purple for whatever comes in blue, red or orange and should look like ours. */
export const toPurple = (from, more) => dye(264, { from, reach: 60, ...more });
/**
 * Hands come in yellow that turns to orange where they lie in shadow. In one other hue that would look flat, so the
 * orange becomes dark.
 */
const skin =
  (hue, { s = 1, l = 0.7, turn = 0 } = {}) =>
  ([h, sat, light]) => {
    if (sat < 0.12 || (h > 75 && h < 330)) return [h, sat, light];
    const shadow = 42 - (((h + 30) % 360) - 30);
    const out = l + (light - 0.63) * 0.55 - shadow * 0.0085;
    return [hue - shadow * turn, s, Math.min(0.94, Math.max(0.12, out))];
  };
export const SKIN = {
  purple: skin(272, { s: 0.92, l: 0.72, turn: 0.5 }),
  pink: skin(341, { l: 0.72, turn: 0.3 }),
  green: skin(142, { s: 0.74, l: 0.64, turn: -0.9 }),
  blue: skin(241, { l: 0.76, turn: -0.2 }),
};

const recolour = (body, map) =>
  body
    .replace(/#([0-9a-f]{6}|[0-9a-f]{3})\b(?!\))/gi, hex => toHex(map(toHsl(long(hex)))))
    .replace(/values="0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+) /g, (_, ...rgb) => {
      const hex = `#${rgb
        .slice(0, 3)
        .map(v =>
          Math.round(v * 255)
            .toString(16)
            .padStart(2, '0'),
        )
        .join('')}`;
      const out = toHex(map(toHsl(hex)));
      return `values="${[1, 3, 5].map(i => `0 0 0 0 ${Number.parseInt(out.slice(i, i + 2), 16) / 255}`).join(' ')} `;
    });

// ---- placing ----

/** Puts art drawn around (0, 0) at a place. */
export const at = (x, y, art, { rot = 0, scale = 1, sx = scale, sy = scale, opacity = 1 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${rot}) scale(${sx} ${sy})"${opacity < 1 ? ` opacity="${opacity}"` : ''}>${art}</g>`;

/** An emoji centred at a place. `map` recolours it; `crop` keeps [x, y, w, h] of its 32 × 32 field. */
export const emoji = (name, x, y, size, { rot = 0, flip = false, map, crop, opacity } = {}) => {
  const found = emojis[name];
  if (!found) throw new Error(`There is no emoji called ${name}`);
  const prefix = `${id()}_`;
  let body = found.body.replace(/(\sid="|url\(#|href="#)/g, `$1${prefix}`);
  if (map) body = recolour(body, map);
  const [cx, cy, cw, ch] = crop ?? [0, 0, 32, 32];
  const k = size / 32;
  const art = `<svg x="${(cx - 16) * k}" y="${(cy - 16) * k}" width="${cw * k}" height="${ch * k}" viewBox="${cx} ${cy} ${cw} ${ch}" overflow="${crop ? 'hidden' : 'visible'}">${body}</svg>`;
  return at(x, y, art, { rot, sx: flip ? -1 : 1, sy: 1, opacity });
};

/** An emoji as it is drawn before it is painted: its outline, and the lines within. */
export const outline = (name, colour, x, y, size, { flip = false, width = 0.7 } = {}) => {
  const [shape, ...inside] = flatEmojis[name].body.match(/<path[^>]*>/g);
  const edge = shape.replace(
    /fill="[^"]*"/,
    `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`,
  );
  const lines = inside.map(each => each.replace(/fill="[^"]*"/, `fill="${colour}"`));
  const k = size / 32;
  return at(x, y, `<g transform="scale(${k}) translate(-16 -16)">${edge}${lines.join('')}</g>`, {
    sx: flip ? -1 : 1,
    sy: 1,
  });
};

export const mark = (name, x, y, size, fill) => {
  if (!marks[name]) throw new Error(`There is no mark called ${name}`);
  return `<svg x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}" viewBox="0 0 24 24" color="${fill}">${marks[name].body}</svg>`;
};

// ---- paint ----

const stops = colours =>
  colours
    .map((c, i) => {
      const [colour, offset = i / (colours.length - 1), opacity = 1] = Array.isArray(c) ? c : [c];
      return `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
    })
    .join('');

/** A gradient as [definition, reference]; angle 0 runs left to right, 90 top to bottom. */
export const linear = (colours, angle = 60) => {
  const key = id();
  const a = (angle * Math.PI) / 180;
  const [dx, dy] = [Math.cos(a) / 2, Math.sin(a) / 2];
  return [
    `<linearGradient id="${key}" x1="${0.5 - dx}" y1="${0.5 - dy}" x2="${0.5 + dx}" y2="${0.5 + dy}">${stops(colours)}</linearGradient>`,
    `url(#${key})`,
  ];
};
export const radial = (colours, [cx, cy, r] = [0.35, 0.3, 0.8]) => {
  const key = id();
  return [
    `<radialGradient id="${key}" cx="${cx}" cy="${cy}" r="${r}">${stops(colours)}</radialGradient>`,
    `url(#${key})`,
  ];
};

/** The glossy body of a colour: lighter where the light falls, deeper and cooler away from it. */
export const gloss = (colour, angle = 55) =>
  linear([shade(colour, 0.32), [colour, 0.5], shade(colour, -0.2)], angle);

/** Any shape filled with a gradient pair or a plain colour. */
export const fill = (paint, shape, more = '') => {
  const [defs, ref] = Array.isArray(paint) ? paint : ['', paint];
  return `${defs}${shape.replace(/\/>$/, ` fill="${ref}" ${more}/>`)}`;
};

export const path = d => `<path d="${d}"/>`;
export const rect = (x, y, w, h, r = 0) => `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}"/>`;
export const ellipse = (cx, cy, rx, ry = rx) => `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}"/>`;
export const line = (d, colour, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** Gives flat shapes a soft, rounded body: a lit rim at the top left, a cool one at the bottom right. */
export const puff = (
  art,
  depth = 3,
  { dark = '#2a0a7a', darkness = 0.5, light = '#ffffff', lightness = 0.42 } = {},
) => {
  const key = id();
  const rim = (sign, colour, opacity, out, blur) => `
    <feGaussianBlur in="SourceAlpha" stdDeviation="${depth * blur}"/>
    <feOffset dx="${sign * depth * 0.7}" dy="${sign * depth}" result="${out}o"/>
    <feFlood flood-color="${colour}" flood-opacity="${opacity}"/>
    <feComposite in2="${out}o" operator="out"/>
    <feComposite in2="SourceAlpha" operator="in" result="${out}"/>`;
  return `<filter id="${key}" x="-70%" y="-70%" width="240%" height="240%" color-interpolation-filters="sRGB">${rim(-1, dark, darkness, 'a', 0.75)}${rim(1, light, lightness, 'b', 0.5)}
    <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="a"/><feMergeNode in="b"/></feMerge></filter><g filter="url(#${key})">${art}</g>`;
};

/** A soft shadow that art throws on what lies under it. */
export const cast = (art, { dx = 1, dy = 3, blur = 3, colour = '#12004a', opacity = 0.3 } = {}) => {
  const key = id();
  return `<filter id="${key}" x="-30%" y="-30%" width="160%" height="160%" color-interpolation-filters="sRGB"><feDropShadow dx="${dx}" dy="${dy}" stdDeviation="${blur}" flood-color="${colour}" flood-opacity="${opacity}"/></filter><g filter="url(#${key})">${art}</g>`;
};
/** A flat oval shadow on the ground. */
export const ground = (cx, cy, rx, ry = rx / 7, opacity = 0.28) =>
  fill(
    radial(
      [
        ['#12004a', 0, opacity],
        ['#12004a', 0.5, opacity * 0.6],
        ['#12004a', 1, 0],
      ],
      [0.5, 0.5, 0.5],
    ),
    ellipse(cx, cy, rx, ry),
  );

export const clip = (shape, art) => {
  const key = id();
  return `<clipPath id="${key}">${shape}</clipPath><g clip-path="url(#${key})">${art}</g>`;
};
/** Paints art between two colours, which its black and its white become. */
export const tone = (art, black, white) => {
  const key = id();
  const mix = ['R', 'G', 'B'].map((channel, i) => {
    const [from, to] = [black, white].map(c => Number.parseInt(c.slice(1 + 2 * i, 3 + 2 * i), 16) / 255);
    return `<feFunc${channel} type="linear" slope="${(to - from).toFixed(3)}" intercept="${from.toFixed(3)}"/>`;
  });
  return `<filter id="${key}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feComponentTransfer>${mix.join('')}</feComponentTransfer></filter><g filter="url(#${key})">${art}</g>`;
};
export const filter = (css, art) => `<g style="filter:${css}">${art}</g>`;

/** A body with a thickness: copies of `shape` under the face, shifted step by step. */
export const thick = (shape, colour, dx, dy, face) => {
  const steps = Math.ceil(Math.hypot(dx, dy) * 2);
  let out = '';
  for (let i = steps; i > 0; i--) {
    const t = i / steps;
    out += `<g transform="translate(${dx * t} ${dy * t})">${fill(shade(colour, -0.15 - 0.3 * t), shape)}</g>`;
  }
  return out + face;
};

/** Lettering in the app's typeface; `stretch` 62 is the condensed heading cut. */
export const text = (
  words,
  x,
  y,
  size,
  { colour = '#fff', weight = 900, stretch = 62, anchor = 'middle', spacing = 0, more = '' } = {},
) =>
  `<text x="${x}" y="${y}" fill="${colour}" text-anchor="${anchor}" font-size="${size}" letter-spacing="${spacing}" style="font-family:Archivo;font-weight:${weight};font-stretch:${stretch}%" ${more}>${words
    .replace(/&/g, '&amp;')
    .replace(/</g, '&lt;')}</text>`;

// ---- geometry ----

/** A star or a scalloped badge around (0, 0) with rounded tips and valleys. */
export const starPath = (points, outer, inner, round = 0.3, turn = -90) => {
  const p = [...Array(points * 2)].map((_, i) => {
    const a = ((turn + (i * 180) / points) * Math.PI) / 180;
    const r = i % 2 ? inner : outer;
    return [Math.cos(a) * r, Math.sin(a) * r];
  });
  const mix = ([ax, ay], [bx, by], t) => [ax + (bx - ax) * t, ay + (by - ay) * t].map(v => v.toFixed(2));
  return `${p
    .map((q, i) => {
      const before = p.at(i - 1);
      const after = p[(i + 1) % p.length];
      return `${i ? 'L' : 'M'}${mix(q, before, round)}Q${q.map(v => v.toFixed(2))} ${mix(q, after, round)}`;
    })
    .join('')}Z`;
};
