// Exports a small app for two environments, one after the other, as updates over the air are published.
import assert from 'node:assert/strict';
import { mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, test } from 'node:test';
import { quietExpo, run } from '../run.mjs';

/**
 * The project lies outside the repository, in a folder of its own that goes when the tests end,
 * passed or not.
 */
const folder = mkdtempSync(join(tmpdir(), 'fenu-exports-'));
after(() => rmSync(folder, { recursive: true }));

/**
 * The script's one line carries the environment's name into the bundle. The bundler's settings are
 * the app's real ones, loaded by absolute path, and the repository is watched because the packages
 * are reached there through a link.
 */
const files = {
  'app.json':
    '{ "expo": { "name": "Small", "slug": "small", "web": { "bundler": "metro", "output": "single" } } }',
  'package.json': '{ "name": "small", "main": "index.js", "dependencies": { "expo": "*" } }',
  'index.js': 'console.log("made for " + process.env.EXPO_PUBLIC_ENV);',
  'metro.config.js': `const { getDefaultConfig } = require('expo/metro-config');
    const config = getDefaultConfig(__dirname);
    config.watchFolders = [${JSON.stringify(resolve('.'))}];
    module.exports = require(${JSON.stringify(resolve('scripts/bundler/settings'))})(config);`,
};

// Both exports share one project and the same source text; only EXPO_PUBLIC_ENV differs. If the
// second took over the file made for the first, it would still say staging and fail.
test('an export knows nothing of the one before', async () => {
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  for (const environment of ['staging', 'production']) {
    // The variable is set for the child process alone, and each export writes to a folder named
    // after its environment, so the scripts of the two never mix.
    const { code, output } = await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', environment], {
      cwd: folder,
      env: { ...quietExpo, EXPO_PUBLIC_ENV: environment },
    });
    assert.equal(code, 0, output);
    const scripts = readdirSync(join(folder, environment), { recursive: true }).filter(name =>
      /\.js$/.test(name),
    );
    const text = scripts.map(name => readFileSync(join(folder, environment, name), 'utf8')).join();
    // Up to nine characters may stand between the words, as the bundler may or may not join the
    // two strings: `made for staging` has one, `made for " + "staging` has six.
    assert.ok(new RegExp(`made for.{0,9}${environment}`).test(text), `It is not made for ${environment}`);
  }
});
