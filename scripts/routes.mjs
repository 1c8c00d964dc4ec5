// Lists the routes that no feature has handed in a screen for, and the screens that no navigator knows, which would open
// the page for unknown routes. Fails if there are any:
//   npm run routes
import { readdirSync, readFileSync } from 'node:fs';

const read = file => readFileSync(file, 'utf8');
const keysOf = text => [...text.matchAll(/^ {2}(\w+): /gm)].map(([, key]) => key);

const table = read('src/navigation/rootRoutes.ts').split('export const rootRoutes')[1];
const tabPages = [...read('src/navigation/tabPages.ts').matchAll(/\[Routes\.(\w+)\]/g)].map(([, key]) => key);
const routes = [...keysOf(table), ...tabPages];

// A feature names a screen as "Key: () => import(…)" or "Key: loadTab", with or without the sections that load with it.
const screens = /(\w+):\s*(?:\w+\(\s*)?(?:\(\)\s*=>\s*import\(|load\w+)/g;
const handedIn = new Set(
  ['src/features', 'src/app', 'src/devmenu']
    .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${file}`))
    .filter(file => file.endsWith('.ts') && !file.includes('.test.'))
    .flatMap(file => [...read(file).matchAll(screens)].map(([, key]) => key)),
);

/** Drawn by the Borrow tab itself, without a navigator. */
const drawnByTheirPage = ['DiscoverScreen'];

const names = keysOf(read('src/navigation/routes.ts').split('export const Routes')[1]);
const missing = routes.filter(route => !handedIn.has(route));
const unknown = names.filter(
  route => handedIn.has(route) && !routes.includes(route) && !drawnByTheirPage.includes(route),
);
for (const route of missing) console.log(`${route} has no screen: a feature.ts hands it in.`);
for (const route of unknown)
  console.log(`${route} has a screen, but no line in src/navigation/rootRoutes.ts.`);
console.log(`${routes.length} routes, ${missing.length + unknown.length} of them cannot be opened.`);
process.exit(missing.length + unknown.length ? 1 : 0);
