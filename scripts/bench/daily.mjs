import { start } from './pages.mjs';

const ROUNDS = 5;
/** The first page of whoever has used the app before, as a multiple of a visitor's. */
const AIM = 1.5;
/** How much later it may come than on a fast network, in milliseconds, whatever the network does. */
const LATEST = 1000;

/** By what the backend does with each call. */
const networks = {
  fast: undefined,
  '200 ms an answer': { behaviour: 'slow', delayMs: 200 },
  '1 s an answer': { behaviour: 'slow', delayMs: 1000 },
  '3 s an answer': { behaviour: 'slow', delayMs: 3000 },
  'connected, but nothing answers': { behaviour: 'silent' },
  none: { behaviour: 'offline' },
};

const noConnection = () => Object.defineProperty(Navigator.prototype, 'onLine', { get: () => false });

async function behave({ origin }, behaviour) {
  const address = `${origin}/_backend/switches`;
  await fetch(address, { method: 'DELETE' });
  if (behaviour) await fetch(address, { method: 'POST', body: JSON.stringify({ path: '', ...behaviour }) });
}

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/**
 * Opens the app again and again with what it has stored, on every network in turn, beside the shell and a visitor's
 * start.
 */
export async function printDailyStarts(browser, app, shell, storageState) {
  const rounds = [];
  // The first round only warms up.
  for (let round = 0; round <= ROUNDS; round++) {
    const times = { shell: (await start(browser, shell)).time, visitor: (await start(browser, app)).time };
    for (const [name, behaviour] of Object.entries(networks)) {
      await behave(app, behaviour);
      const prepare = name === 'none' ? noConnection : undefined;
      times[name] = (await start(browser, app, storageState, prepare)).time;
    }
    await behave(app);
    rounds.push(times);
  }
  rounds.shift();

  const print = (isReached, name, note) => {
    const toShell = median(rounds.map(times => times[name] / times.shell));
    const time = Math.round(median(rounds.map(times => times[name])));
    console.log(`${isReached ? '✓' : '✗'} ${toShell.toFixed(2)}  ${name} (${time} ms; ${note})`);
  };
  const toVisitor = median(rounds.map(({ fast, visitor }) => fast / visitor));
  print(toVisitor <= AIM, 'fast', `${toVisitor.toFixed(2)} times a visitor's first screen`);
  for (const name of Object.keys(networks).slice(1)) {
    const later = Math.round(median(rounds.map(times => times[name] - times.fast)));
    print(later <= LATEST, name, `${later} ms later than on a fast one`);
  }
}
