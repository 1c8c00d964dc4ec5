// Draws every picture of the table, packs it as WebP and writes the app's import table:
//   node scripts/art/pictures/build.mjs [NAME...]     (names: only these are drawn again)
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { openEasel } from './easel.mjs';
import { fileOf, nameOf } from './names.mjs';
import { extras, finStrength, pictures, screens } from './table.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '../../..');
const out = join(root, 'assets/pictures');
const only = new Set(process.argv.slice(2));
const DENSITY = 3;

const jobs = [
  ...Object.entries(pictures).map(([key, recipe]) => ({ key, file: fileOf(key), ...recipe })),
  ...Object.entries(screens).map(([key, recipe]) => ({ key, file: `screens/${key}.webp`, ...recipe })),
  ...Object.entries(extras).map(([key, recipe]) => ({ key, file: `${key}.webp`, ...recipe })),
  ...Object.entries(finStrength).map(([key, recipe]) => ({
    key,
    file: `../finStrength/${key}.webp`,
    ...recipe,
  })),
].filter(({ key }) => !only.size || only.has(key));

const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH ?? '/usr/bin/chromium' });
let bytes = 0;
const work = async draw => {
  for (let job = jobs.shift(); job; job = jobs.shift()) {
    const { key, file, size, art, quality = 82, density = DENSITY } = job;
    const picture = await draw(art(), size, density);
    const packed = await picture
      .webp({ quality, alphaQuality: 90, effort: 6, smartSubsample: true })
      .toBuffer();
    mkdirSync(dirname(join(out, file)), { recursive: true });
    writeFileSync(join(out, file), packed);
    bytes += packed.length;
    if (packed.length > 70_000) console.log(`${key}: ${Math.round(packed.length / 1000)} kB`);
  }
};
await Promise.all([...Array(6)].map(async () => work(await openEasel(browser))));
await browser.close();
console.log(`${Math.round(bytes / 1000)} kB drawn`);

if (!only.size) {
  const keys = Object.keys(pictures);
  const named = key => (nameOf(key).includes('-') ? `'${nameOf(key)}'` : nameOf(key));
  const lazy = (name, file) =>
    `  get ${name}() {\n    return require('../../../../assets/pictures/${file}');\n  },`;
  const typed = (name, file) => lazy(name, file).replace('() {', '(): ImageSourcePropType {');
  const target = join(root, 'src/ui/pictures/generated');
  mkdirSync(target, { recursive: true });
  writeFileSync(
    join(target, 'pictureTable.ts'),
    `// Made by scripts/art/pictures/build.mjs.
import type { ImageSourcePropType } from 'react-native';

/** The built-in pictures. The backend chooses among them by these values. */
export const ImageName = {
${keys.map(key => `  ${key}: '${nameOf(key)}',`).join('\n')}
} as const;
export type ImageName = (typeof ImageName)[keyof typeof ImageName];

/** Each picture is looked up when it is first asked for, so that starting the app touches none. */
export const Images: Readonly<Record<ImageName, ImageSourcePropType>> = {
${keys.map(key => lazy(named(key), fileOf(key))).join('\n')}
};

/** Pictures that controls use themselves; the backend doesn't know them. */
export const controlPictures = {
${Object.keys(extras)
  .map(key => typed(key, `${key}.webp`))
  .join('\n')}
};

/** Pictures that a single screen draws by itself. */
export const screenPictures = {
${Object.keys(screens)
  .map(key => typed(key, `screens/${key}.webp`))
  .join('\n')}
};
`,
  );
}
