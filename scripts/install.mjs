// Installs what package-lock.json names, unless it is there already.
import { spawnSync } from 'node:child_process';
import { existsSync, lstatSync, statSync } from 'node:fs';

const installed = 'node_modules/.package-lock.json';

// npm would empty the folder of the copy of the project that the link leads to.
const isBorrowed = () => lstatSync('node_modules', { throwIfNoEntry: false })?.isSymbolicLink();

export function install() {
  if (isBorrowed()) return;
  const isCurrent =
    existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs;
  if (isCurrent) return;
  console.log('Installing packages…');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
