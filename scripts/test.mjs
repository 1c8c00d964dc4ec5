// Checks everything: types, lint and folder borders, unit and feature tests, and the journeys in a real browser.
import { readdirSync } from 'node:fs';
import { findBrowser } from './browser.mjs';
import { install } from './install.mjs';
import { exportWeb, run } from './run.mjs';

install();
const browser = findBrowser();

const APP = 'dist/web';
const journeyFiles = readdirSync('e2e')
  .filter(name => name.endsWith('.test.ts'))
  .map(name => `e2e/${name}`);
let failed = 0;

async function step(name, work) {
  const { code, output, seconds } = await work;
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (code !== 0) {
    failed++;
    console.log(output);
  }
  return output;
}

const count = (output, pattern) => Number(pattern.exec(output)?.[1] ?? 0);

const [, , , , , unit] = await Promise.all([
  step('types', run('npx', ['tsc', '--noEmit'])),
  step('lint, borders and cycles', run('npx', ['biome', 'check', '--error-on-warnings', '.'])),
  step('file names', run('node', ['scripts/sameNames.mjs'])),
  step('a screen for every route', run('node', ['scripts/routes.mjs'])),
  step('browser build', exportWeb(APP)),
  step('unit and feature tests', run('npx', ['jest', '--ci'])),
]);
const journeys = await step(
  'journeys',
  run('npx', ['tsx', '--test', '--test-reporter=tap', ...journeyFiles], {
    env: { APP_FOLDER: APP, CHROME_PATH: browser },
  }),
);

const passed = count(unit, /Tests:.*?(\d+) passed/) + count(journeys, /# pass (\d+)/);
const broken = count(unit, /Tests:\s+(\d+) failed/) + count(journeys, /# fail (\d+)/);
console.log(`\n${passed} passed, ${broken} failed`);
process.exit(failed ? 1 : 0);
