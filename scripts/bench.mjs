// Measures how fast the app is. What is compared is measured in turns, so the ratios hold on any machine, also on a
// busy one:
//   npm run bench              all of it
//   npm run bench start chat   only these parts: start, daily, year, chat, flow, budget, roundup, store
import { dragToPrevious, openBudget } from './bench/budget.mjs';
import { buildAlone, buildApp } from './bench/build.mjs';
import { droppedFrames, openChat, timeToBubble } from './bench/chat.mjs';
import { printDailyStarts } from './bench/daily.mjs';
import { playFlow } from './bench/flow.mjs';
import { missedFrames, openBrowser, openPage, serve, signIn, start } from './bench/pages.mjs';
import { playRoundup } from './bench/roundup.mjs';
import { withoutData, withYearOfData, withYearOfTransactions } from './bench/year.mjs';
import { install } from './install.mjs';

/**
 * Odd, so that the median is a true middle. It also sets the number of drags in the budget part.
 */
const ROUNDS = 9;
/** The most that the start may take, as a multiple of what it is compared with. */
const AIM = 1.5;

const wanted = process.argv.slice(2);
const isWanted = part => wanted.length === 0 || wanted.includes(part);

/**
 * Sorts a copy, as callers still need their own order. Of an even number of values it takes the
 * upper of the middle two.
 */
const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Takes turns, and gives the median of the ratios of neighbours: what disturbs one disturbs the other. */
async function compare(measure, base) {
  // Each measurement waits for the one before, so the two sides never compete for the processor.
  // Ten rounds run and nine count.
  const rounds = [];
  // The first round only warms up.
  for (let round = 0; round <= ROUNDS; round++) rounds.push([await measure(), await base()]);
  rounds.shift();
  // The ratio is the median of each round's ratio, not the ratio of the two medians printed beside
  // it: rounds of 100 to 100, 200 to 50 and 300 to 200 give 1.50, next to "200 to 100". The scale
  // changes only the printed numbers, such as bytes to kB.
  return (name, key, unit, scale = 1) => {
    const ratio = median(rounds.map(([ours, theirs]) => ours[key] / theirs[key]));
    const [ours, theirs] = [0, 1].map(i => Math.round(median(rounds.map(round => round[i][key])) / scale));
    console.log(`${ratio <= AIM ? '✓' : '✗'} ${ratio.toFixed(2)}  ${name} (${ours} to ${theirs} ${unit})`);
  };
}

install();
const browser = await openBrowser();
/**
 * Filled as servers start, so that the end can stop every one of them, also after a part has
 * failed.
 */
const servers = [];
const open = async folder => {
  const server = await serve(folder);
  servers.push(server);
  return server;
};

try {
  // Builds take long, so each is made only if a chosen part uses it; the store part needs neither
  // this one nor the shell.
  const app = ['start', 'daily', 'year', 'chat', 'flow', 'budget', 'roundup'].some(isWanted)
    ? await open(await buildApp())
    : undefined;

  const shell = ['start', 'daily'].some(isWanted) ? await open(await buildAlone('shell')) : undefined;

  if (isWanted('start')) {
    console.log(`\nStart, against a bare shell of the same libraries; ${AIM} is the aim`);
    const print = await compare(
      () => start(browser, app),
      () => start(browser, shell),
    );
    print('compressed script before the first screen', 'size', 'kB', 1000);
    print('time until the splash screen shows', 'splash', 'ms');
    print('time until the first screen after it shows', 'time', 'ms');
  }

  // Signs in once, and the parts below make their own stored data from this state. The start part
  // does without, since it measures a visitor.
  const state = ['daily', 'year', 'chat', 'flow', 'budget', 'roundup'].some(isWanted)
    ? await signIn(browser, app, 'saver')
    : undefined;

  if (isWanted('daily')) {
    console.log(
      '\nThe daily start with a year of stored data, until the tabs show, by network; against the same shell',
    );
    // Switches the app's backend between networks and sets it back after each round, so the parts
    // below find it answering normally again.
    await printDailyStarts(browser, app, shell, withYearOfTransactions(withYearOfData(state)));
  }

  if (isWanted('year')) {
    console.log(`\nCold start of a signed-in user, against one without stored data; ${AIM} is the aim`);
    const [full, empty] = [withYearOfData(state), withoutData(state)];
    // Both sides run the same app on the same server, so the ratio shows what the stored data
    // costs.
    const print = await compare(
      () => start(browser, app, full),
      () => start(browser, app, empty),
    );
    print('time until the tabs show, with a year of stored data', 'time', 'ms');
  }

  if (isWanted('chat')) {
    console.log('\nChat with 5,000 messages, on a processor slowed down four times');
    const page = await openChat(browser, app, withYearOfData(state));
    const times = [];
    // The texts must differ: the bubble counts as seen once the conversation contains its text,
    // and a repeated one would be found at once.
    for (const text of ['One more coffee', 'And a bun', 'Then home'])
      times.push(await timeToBubble(page, text));
    console.log(`  ${Math.round(median(times))} ms from the tap on "send" to the bubble`);
    // A speed of 0 leaves the list where it is, which shows how many frames the machine itself
    // drops.
    const atRest = await droppedFrames(page, 0);
    const scrolling = await droppedFrames(page);
    console.log(
      `  ${Math.round(scrolling)} % of frames dropped in a fast scroll, ${Math.round(atRest)} % at rest`,
    );
    // An open page would go on working and disturb the parts that follow.
    await page.context().close();
  }

  if (isWanted('flow')) {
    console.log('\nA scripted flow in the chat, on a processor slowed down four times');
    for (const [act, dropped] of Object.entries(await playFlow(browser, app, state))) {
      console.log(`  ${Math.round(dropped)} % of frames dropped: ${act}`);
    }
  }

  if (isWanted('budget')) {
    console.log('\nBudget with 52 weeks and 10,000 transactions, on a processor slowed down four times');
    const page = await openBudget(browser, app, withYearOfTransactions(state));
    const drags = [];
    // Each drag starts from the period the last one reached, so nine of them go nine weeks back,
    // well within the 52.
    for (let i = 0; i < ROUNDS; i++) drags.push(await dragToPrevious(page));
    // The two medians are taken apart from each other and may come from different drags.
    const [dropped, waited] = ['dropped', 'waited'].map(key =>
      Math.round(median(drags.map(each => each[key]))),
    );
    const atRest = Math.round(await missedFrames(page));
    console.log(`  ${dropped} % of frames dropped while the periods follow a finger, ${atRest} % at rest`);
    console.log(`  ${waited} ms from then until the new period is there`);
    await page.context().close();
  }

  if (isWanted('roundup')) {
    console.log('\nThe story of the last budget, on a processor slowed down four times');
    const { dropped, atRest } = await playRoundup(browser, app, state);
    const [usual, most] = [median(dropped), Math.max(...dropped)].map(Math.round);
    console.log(
      `  ${usual} % of frames dropped as it goes on, ${most} % at most, ${Math.round(atRest)} % at rest`,
    );
  }

  if (isWanted('store')) {
    console.log('\nHeavy paths of the store, against a plain loop over the same records');
    const page = await openPage(browser);
    await page.goto((await open(await buildAlone('store'))).origin);
    // The page sets this when it has its results, so waiting for it comes before reading it. The
    // undefined fills the place of the function's argument; the options come third.
    await page.waitForFunction(() => window.heavyPaths, undefined, { timeout: 120_000 });
    for (const [name, { ratio, ours }] of Object.entries(await page.evaluate(() => window.heavyPaths))) {
      console.log(`  ${ratio.toFixed(2)}  ${name} (${ours.toFixed(1)} ms)`);
    }
  }
} finally {
  // The servers run in process groups of their own and would outlive this script if they were not
  // stopped here, whether the parts succeed or throw.
  await browser.close();
  for (const server of servers) server.stop();
}
