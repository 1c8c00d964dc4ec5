// Lays all icons out on one page, to look at: on light and on dark, large and at the sizes that screens use.
//   npx tsx scripts/art/icons/sheet.ts /tmp/icons.html [vector|line] [NAME...]
import { writeFileSync } from 'node:fs';
import { flatten } from './flatten';
import { lineIcons } from './line';
import { vectorIcons } from './vector';

const [file = '/tmp/icons.html', set = 'vector', ...names] = process.argv.slice(2);

/**
 * There is no caller here to supply colours, so the last part of the chain is shown:
 * "strokeColor:fillColor:#000000" gives #000000, a plain colour gives itself, and a missing one
 * gives none.
 */
const paint = (colour = 'none') => colour.split(':').at(-1);
const vector = (key: string, height: number) => {
  const { size, svg } = vectorIcons[key as keyof typeof vectorIcons];
  // Wide icons are held to 1.25 times the asked height in width. A 101 by 61 icon at 56 scales by
  // 56 / 80.8 and comes out 70 wide and about 42 high.
  const scale = height / Math.max(size[1], size[0] * 0.8);
  const shapes = flatten(svg).map(({ fill, stroke, ...rest }) => {
    const attributes = Object.entries(rest).map(([name, value]) => `${name}="${value}"`);
    return `<path ${attributes.join(' ')} fill="${paint(fill)}" stroke="${paint(stroke)}"/>`;
  });
  return `<svg width="${size[0] * scale}" height="${size[1] * scale}" viewBox="0 0 ${size.join(' ')}">${shapes.join('')}</svg>`;
};
const line = (key: string, height: number) =>
  `<svg width="${height}" height="${height}" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"><path d="${lineIcons[key as keyof typeof lineIcons]}"/></svg>`;

const draw = set === 'line' ? line : vector;
const keys = names.length ? names : Object.keys(set === 'line' ? lineIcons : vectorIcons);
/**
 * Named vector icons are few, so they are drawn larger. The size also sets the minimum column
 * width below.
 */
const big = set === 'line' ? 40 : names.length ? 150 : 56;
/**
 * The large drawing stands on the light page and two small ones on the dark panel, where line
 * icons turn white through currentColor.
 */
const cells = keys.map(
  key =>
    `<div><p>${draw(key, big)}</p><p class="dark">${draw(key, set === 'line' ? 24 : 36)}${draw(key, set === 'line' ? 16 : 20)}</p>${key.toLowerCase().replaceAll('_', ' ')}</div>`,
);
writeFileSync(
  file,
  `<style>body{margin:8px;font:10px sans-serif;display:grid;grid-template-columns:repeat(auto-fill,minmax(${big + 34}px,1fr));gap:6px}div{text-align:center}p{margin:0 0 2px;padding:5px;display:flex;align-items:center;justify-content:center;gap:6px}.dark{background:#21248d;color:#fff;border-radius:6px}</style>${cells.join('')}`,
);
