/*
 * Finds a Chrome or Chromium to run and gives its path. CHROME_PATH goes first and is not checked,
 * then the known command names in their order, then the usual place on a Mac. Failing these, root
 * on a system with apt-get installs Chromium and the search runs again; anybody else gets a
 * message and the process ends with 1.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const names = ['chromium', 'google-chrome', 'google-chrome-stable', 'chromium-browser'];

const onPath = () => {
  for (const name of names) {
    const { stdout, status } = spawnSync('which', [name], { encoding: 'utf8' });
    if (status === 0) return stdout.trim();
  }
  const onMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
  return existsSync(onMac) ? onMac : undefined;
};

/** The path of an installed Chrome or Chromium; Debian's is installed where that is allowed. */
export function findBrowser() {
  const found = process.env.CHROME_PATH ?? onPath();
  if (found) return found;
  // Windows has no `getuid`: the optional call gives undefined there, and nothing is installed.
  if (process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0) {
    console.log('Installing Chromium…');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    // The package lists come first, as a fresh container often has none. Either command throws if
    // it fails.
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore', env });
    execFileSync(
      'apt-get',
      ['install', '-y', '-qq', 'chromium', 'fonts-liberation', 'fonts-noto-color-emoji'],
      {
        stdio: 'ignore',
        env,
      },
    );
    return onPath();
  }
  console.error('The journeys run in a real browser: install Chrome or Chromium, or name it in CHROME_PATH.');
  process.exit(1);
}
