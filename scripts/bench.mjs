// Measures how fast the app is, as ratios of two things measured in turns: they hold on any machine.
//   npm run bench          all of it
//   npm run bench start    only what contains "start"
import { buildAlone, buildApp } from './bench/build.mjs';
import { openBrowser, serve, signIn, start } from './bench/pages.mjs';
import { withoutData, withYearOfData } from './bench/year.mjs';
import { install } from './install.mjs';

const AIM = 1.5;
const ROUNDS = 9;

install();

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Runs both in turns, and gives the median of the ratios of neighbours: what disturbs one disturbs the other. */
async function inTurns(measure, base) {
  const rounds = [];
  for (let round = -1; round < ROUNDS; round++) {
    const [ours, theirs] = [await measure(), await base()];
    // The first round warms up.
    if (round >= 0) rounds.push({ ours, theirs });
  }
  const of = key => ({
    ours: median(rounds.map(({ ours }) => ours[key])),
    theirs: median(rounds.map(({ theirs }) => theirs[key])),
    ratio: median(rounds.map(({ ours, theirs }) => ours[key] / theirs[key])),
  });
  return { time: of('time'), size: of('size') };
}

const print = (name, { ours, theirs, ratio }, unit) =>
  console.log(
    `${ratio <= AIM ? '✓' : '✗'} ${ratio.toFixed(2)}  ${name} (${Math.round(ours)} ${unit} to ${Math.round(theirs)})`,
  );
const inKilobytes = ({ ours, theirs, ratio }) => ({ ours: ours / 1000, theirs: theirs / 1000, ratio });

const shellFolder = await buildAlone('shell');
const appFolder = await buildApp();
const [app, shell, browser] = await Promise.all([serve(appFolder), serve(shellFolder), openBrowser()]);

try {
  const first = await inTurns(
    () => start(browser, app),
    () => start(browser, shell),
  );
  print('compressed script before the first screen, to a bare shell', inKilobytes(first.size), 'kB');
  print('time to the first screen, to a bare shell', first.time, 'ms');

  const state = await signIn(browser, app, 'saver');
  const [full, empty] = [withYearOfData(state), withoutData(state)];
  const kept = await inTurns(
    () => start(browser, app, full),
    () => start(browser, app, empty),
  );
  print('cold start with a year of stored data, to one without', kept.time, 'ms');
} finally {
  await browser.close();
  app.stop();
  shell.stop();
}
