/*
 * Exports web builds for the benchmarks, either of the whole app or of a single script. For a
 * script it first writes a small project into the cache, whose files point back to the root for
 * sources and settings. Both ways end in the same export, which gives back the folder it wrote to,
 * ready to be served.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { exportWeb } from '../run.mjs';

const root = resolve(import.meta.dirname, '../..');

async function build(projectRoot, folder) {
  // A failed export is reported by its code, so it is turned into an error here; otherwise the
  // benchmark would go on with an unfinished folder.
  const outcome = await exportWeb(folder, projectRoot);
  if (outcome.code !== 0) throw new Error(outcome.output);
  return folder;
}

export const buildApp = () => build(root, join(root, 'dist/bench/app'));

/** Builds a script of this folder like the app itself: a small project around it takes over the app's settings. */
export function buildAlone(script) {
  const project = join(root, '.cache/bench', script);
  // From .cache/bench/shell this is '../../..'.
  const up = relative(project, root);
  const files = {
    'index.js': `import '${up}/scripts/bench/${script}';`,
    'package.json': JSON.stringify({ name: script, version: '1.0.0', main: 'index.js' }),
    'app.json': JSON.stringify({
      expo: { name: script, slug: script, web: { output: 'single' }, experiments: { tsconfigPaths: true } },
    }),
    'tsconfig.json': JSON.stringify({
      compilerOptions: { baseUrl: '.', paths: { '@/*': [`${up}/src/*`] } },
    }),
    // A copy: the bundler's cache does not look behind a reference.
    'babel.config.js': readFileSync(join(root, 'babel.config.js')),
    'metro.config.js': `
      const { getDefaultConfig } = require('expo/metro-config');
      const config = require('${up}/scripts/bundler/settings')(getDefaultConfig(__dirname));
      module.exports = { ...config, watchFolders: ['${root}'] };`,
  };
  mkdirSync(project, { recursive: true });
  for (const [name, text] of Object.entries(files)) writeFileSync(join(project, name), text);
  return build(project, join(root, 'dist/bench', script));
}
