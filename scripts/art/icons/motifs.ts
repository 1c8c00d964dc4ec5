/*
 * Draws the pieces that icons are put together from, on a field of 32 by 32 units with y growing
 * downwards. Some functions return bare path data, such as letters, star, bubble and scallops,
 * which shape or line then wraps in an element with a colour; others, such as coin, note and
 * emoji, return finished markup that put can move. The emoji data load at import, while fonts load
 * on first use and stay in a shared map. Pieces joined later in a string paint over earlier ones.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype from 'opentype.js';
import { circle, rect } from './flatten';
import { ink, repaint } from './palette';

const require = createRequire(import.meta.url);
const emojis = require('@iconify-json/fluent-emoji-flat/icons.json').icons;

type Place = { x?: number; y?: number; scale?: number; turn?: number; isMirrored?: boolean };

/** Puts a piece of 32 by 32 art somewhere else: scaled and turned about its centre, which goes to (x, y). */
export const put = (art: string, { x = 16, y = 16, scale = 1, turn = 0, isMirrored = false }: Place) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${isMirrored ? -scale : scale} ${scale}) translate(-16 -16)">${art}</g>`;

export function emoji(name: string, recolour: Record<string, string> = {}): string {
  if (!emojis[name]) throw new Error(`No emoji "${name}"`);
  // Recolouring comes after repaint, so the keys of recolour must be colours as repaint leaves
  // them, matched letter for letter, case included. The pattern takes a colour only where it fills
  // the whole quoted value; colours without an entry stay as they are.
  return repaint(emojis[name].body).replace(/"(#\w+)"/g, (text, colour) =>
    recolour[colour] ? `"${recolour[colour]}"` : text,
  );
}

const fonts = new Map<string, opentype.Font>();

/** Outlines of a text whose visible middle lies at (x, y). */
export function letters(text: string, x: number, y: number, size: number, file = 'Archivo-Bold'): string {
  if (!fonts.has(file)) {
    // A Buffer may be a view into a larger shared pool, and its buffer property would then hold
    // foreign bytes. Copying into a new Uint8Array gives an ArrayBuffer with exactly the font,
    // starting at byte 0.
    const { buffer } = new Uint8Array(
      readFileSync(new URL(`../../../assets/fonts/${file}.ttf`, import.meta.url)),
    );
    fonts.set(file, opentype.parse(buffer));
  }
  const font = fonts.get(file)!;
  // Measured with the pen at the origin, then drawn again shifted. A box from x 1 to 9 and y -10
  // to 0, meant for (16, 16), puts the pen at (11, 21), so the ink spans 12 to 20 and 11 to 21.
  const box = font.getPath(text, 0, 0, size).getBoundingBox();
  return font.getPath(text, x - (box.x1 + box.x2) / 2, y - (box.y1 + box.y2) / 2, size).toPathData(3);
}

export const disc = (colour: string, r = 16) => `<circle cx="16" cy="16" r="${r}" fill="${colour}"/>`;

export const line = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const shape = (d: string, colour: string, more = '') => `<path d="${d}" fill="${colour}" ${more}/>`;

/** The brand's speech bubble: round but for the corner that it speaks from. */
export const bubble = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${r - width}v${r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** A star or, with many points, a burst. */
export function star(x: number, y: number, points: number, outer: number, inner: number, turn = 0) {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    // Corner 0 points straight up, and the rest follow clockwise, outer and inner radius in turn.
    // Five points make ten corners 36 degrees apart. Here turn is in radians, whereas put takes
    // degrees.
    const angle = (Math.PI * i) / points - Math.PI / 2 + turn;
    const r = i % 2 ? inner : outer;
    return `${(x + r * Math.cos(angle)).toFixed(3)} ${(y + r * Math.sin(angle)).toFixed(3)}`;
  });
  return `M${corners.join('L')}z`;
}

/** A round stamp with a scalloped edge. */
export function scallops(x: number, y: number, count: number, r: number) {
  const at = (i: number) => {
    const angle = (2 * Math.PI * i) / count - Math.PI / 2;
    return `${(x + r * Math.cos(angle)).toFixed(3)} ${(y + r * Math.sin(angle)).toFixed(3)}`;
  };
  // Half the gap between neighbouring points is the smallest radius that can span it; 4% more
  // makes the bows a little flatter than half circles. With r 9.6 and 12 bows, 2.485 becomes
  // 2.584, and the edge swells to about 11.15 from the centre, beyond r.
  const bow = (r * Math.sin(Math.PI / count) * 1.04).toFixed(3);
  return `M${at(0)}${Array.from({ length: count }, (_, i) => `A${bow} ${bow} 0 0 1 ${at(i + 1)}`).join('')}z`;
}

/** Four-pointed sparkle with hollow sides. */
export const sparkle = (x: number, y: number, r: number, colour: string = ink.yellow) => {
  // The control points sit this far from the centre on both axes. At half of r the sides would be
  // straight; a smaller share hollows them more.
  const k = r * 0.22;
  return shape(
    `M${x} ${y - r}Q${x + k} ${y - k} ${x + r} ${y}Q${x + k} ${y + k} ${x} ${y + r}Q${x - k} ${y + k} ${x - r} ${y}Q${x - k} ${y - k} ${x} ${y - r}z`,
    colour,
  );
};

// Objects that return all over the set. Light falls from the upper left: shade lies below and to the right.

export const coin = (x: number, y: number, r: number, sign = '$') =>
  shape(circle(x, y, r), ink.orange) +
  shape(circle(x - r * 0.05, y - r * 0.05, r * 0.93), ink.gold) +
  shape(circle(x, y, r * 0.72), ink.orange) +
  shape(circle(x + r * 0.05, y + r * 0.05, r * 0.67), ink.yellow) +
  shape(letters(sign, x, y, r * 1.3), ink.amber);

/** A banknote of 26 by 15 in the middle of the 32 by 32 field. */
export const note = (body: string = ink.greenDeep, face: string = ink.leaf, mark: string = '#E4FFF1') =>
  shape(rect(3, 8.5, 26, 15, 2.5), body) +
  shape(rect(4.8, 10.3, 22.4, 11.4, 1.4), face) +
  shape(circle(16, 16, 4.4), mark) +
  shape(letters('$', 16, 16, 7.2), body) +
  shape(circle(8, 16, 1.2), mark) +
  shape(circle(24, 16, 1.2), mark);

/** A bank card of 26 by 17 in the middle of the 32 by 32 field. */
export const bankCard = (front: string = ink.blue, band: string = ink.navy, text: string = ink.blueSoft) =>
  shape(rect(3, 7.5, 26, 17, 3), front) +
  shape('M3 11.5h26v3.6h-26z', band) +
  shape(rect(6, 18.6, 5, 3.4, 0.9), ink.gold) +
  shape(rect(19, 19.6, 7, 1.6, 0.8), text);

export const receipt = (paper: string = ink.cream, text: string = ink.blueSoft, total: string = ink.pink) =>
  shape(
    'M8 5.5A2.5 2.5 0 0 1 10.500 3h11A2.500 2.500 0 0 1 24 5.500V29l-2.670-2.200L18.670 29 16 26.800 13.330 29l-2.660-2.200L8 29z',
    paper,
  ) +
  shape(rect(11, 7, 6, 2, 1), ink.blue) +
  shape(rect(11, 11.4, 10, 1.6, 0.8), text) +
  shape(rect(11, 14.8, 10, 1.6, 0.8), text) +
  shape(rect(11, 19.4, 4, 2.2, 1.1), total) +
  shape(rect(17, 19.4, 4, 2.2, 1.1), total);

export const bell =
  'M16 6.5a1.900 1.900 0 0 1 1.900 1.900v.5A6.200 6.200 0 0 1 22.200 14.800v3.700l1.800 2.500a.9.9 0 0 1-.7 1.400H8.700a.9.9 0 0 1-.7-1.400l1.800-2.500v-3.700a6.200 6.200 0 0 1 4.300-5.900v-.5A1.900 1.900 0 0 1 16 6.500zM13.200 23.700h5.600a2.800 2.800 0 0 1-5.600 0z';

/**
 * The shackle's opening starts with a relative move, which counts from (10, 14), where the closing
 * z returned. Callers that pass a hole also set the evenodd fill rule, so the hole cuts through
 * whichever way its outline runs.
 */
export const padlock = (hole: string) =>
  `M10 14v-3.500a6 6 0 0 1 12 0V14h.5a2.500 2.500 0 0 1 2.500 2.500v8a2.500 2.500 0 0 1-2.500 2.500h-13A2.500 2.500 0 0 1 7 24.500v-8A2.500 2.500 0 0 1 9.500 14zm3 0h6v-3.500a3 3 0 0 0-6 0z${hole}`;

export const shield =
  'M16 3.500c3.400 2.400 6.600 3.500 10 3.700a1 1 0 0 1 1 1V15c0 6.400-4 10.900-10.500 13.400a1.500 1.500 0 0 1-1 0C9 25.900 5 21.400 5 15V8.200a1 1 0 0 1 1-1c3.400-.2 6.600-1.300 10-3.700z';

export const heart =
  'M16 28C9.500 23.200 3 18.300 3 11.800 3 7.700 6.100 4.700 9.900 4.700c2.500 0 4.700 1.200 6.100 3.300 1.400-2.100 3.600-3.300 6.100-3.300 3.800 0 6.900 3 6.900 7.100C29 18.300 22.500 23.200 16 28z';
