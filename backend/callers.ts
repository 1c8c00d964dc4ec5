import { isIP } from 'node:net';

type Headers = { host?: string; origin?: string };

const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).host : undefined);

/**
 * Any web site can send requests to this machine, also under a name of its own that it lets stand for it. Its own pages
 * are answered, and what is no page: phones, `curl`. `ownName` is one more name of the machine.
 */
export function isWelcome({ host = '', origin }: Headers, ownName = ''): boolean {
  const address = `http://${host}`;
  const name = URL.canParse(address) ? new URL(address).hostname.replace(/^\[|\]$/g, '') : '';
  const isOwn = name === 'localhost' || isIP(name) > 0 || name.endsWith('.local');
  if (!isOwn && (!name || name !== ownName.toLowerCase())) return false;
  return origin === undefined || hostOf(origin) === hostOf(address);
}

const ownAddresses = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];
export const isOnThisMachine = (caller = '') => ownAddresses.includes(caller);

/**
 * The bundler takes whoever is sent on to it for a program of this machine. These run code, open files, read services.
 */
const ownersPages = /^\/+(json|inspector|debugger|launch-|open-|_expo)/i;

export function isOwnersPage(path: string) {
  try {
    return ownersPages.test(
      decodeURIComponent(new URL(path.replace(/^\/+/, '/'), 'http://localhost').pathname),
    );
  } catch {
    return true;
  }
}

/** The one socket of the bundler's that phones need: it tells them which scripts have changed. */
export const isLiveReload = (path = '') => /^\/hot(\?|$)/.test(path);
