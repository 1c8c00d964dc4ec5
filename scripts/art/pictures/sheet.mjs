// A contact sheet of pictures, to look at:
//   node scripts/art/pictures/sheet.mjs out.png [NAME...] [--cell 150] [--on '#341CFF']
import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { fileOf } from './names.mjs';
import { extras, pictures, screens } from './table.mjs';

const [out, ...rest] = process.argv.slice(2);
/**
 * Cuts the option and its value out of rest, so both options must be read before what is left
 * counts as names: of ['coin', '--cell', '150'], '150' comes back and ['coin'] stays.
 */
const option = (name, fallback) => {
  const i = rest.indexOf(name);
  return i < 0 ? fallback : rest.splice(i, 2)[1];
};
const cell = Number(option('--cell', 116));
const on = option('--on', '#F1F5FF');
const folder = join(dirname(fileURLToPath(import.meta.url)), '../../../assets/pictures');
const keys = rest.length ? rest : [...Object.keys(pictures), ...Object.keys(screens), ...Object.keys(extras)];
const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH ?? '/usr/bin/chromium' });
const page = await browser.newPage({ viewport: { width: 1560, height: 800 } });
// A page that starts out on a file address may show images from files; a blank one may not,
// whatever base its content sets.
await page.goto(`file://${folder}/`);
await page.setContent(
  `<base href="file://${folder}/"><style>body{margin:6px;background:${on};font:10px sans-serif;color:#888}
  div{display:inline-block;width:${cell}px;margin:3px;text-align:center;vertical-align:top;overflow:hidden}img{width:${cell}px;height:${cell}px;object-fit:contain}</style>${keys
    .map(key => {
      const file = pictures[key] ? fileOf(key) : `${screens[key] ? 'screens/' : ''}${key}.webp`;
      return `<div>${existsSync(join(folder, file)) ? `<img src="${file}">` : '?'}<br>${key.toLowerCase()}</div>`;
    })
    .join('')}`,
);
await page.waitForLoadState('networkidle');
// The sheet grows past the 800 pixels of the window with the number of pictures, hence fullPage.
await page.screenshot({ path: out, fullPage: true });
await browser.close();
