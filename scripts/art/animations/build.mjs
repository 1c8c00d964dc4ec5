// Writes the app's Lottie files:  node scripts/art/animations/build.mjs
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { animations } from './table.mjs';

const out = fileURLToPath(new URL('../../../assets/animations/', import.meta.url));
mkdirSync(out, { recursive: true });
for (const [name, draw] of Object.entries(animations)) {
  // Numbers at any depth are cut to two decimals, which keeps the files small: 33.3333 becomes
  // 33.33. Other values pass unchanged.
  const text = JSON.stringify(draw(), (_, v) => (typeof v === 'number' ? Math.round(v * 100) / 100 : v));
  writeFileSync(`${out}${name}.json`, `${text}\n`);
  // Counted in characters: 12345 of them print as 12.3 kB.
  console.log(`${name} ${Math.round(text.length / 100) / 10} kB`);
}
