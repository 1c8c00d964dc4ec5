import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { findBrowser } from '../browser.mjs';

const SLOWER = 4;
const phone = { viewport: { width: 414, height: 896 }, hasTouch: true, isMobile: true };

let lastPort = 4300 + (process.pid % 300);

/** Serves an exported app with a local backend of its own. */
export async function serve(folder) {
  const port = ++lastPort;
  const server = spawn('npx', ['tsx', 'backend/serve.ts'], {
    env: { ...process.env, PORT: String(port), BACKEND_STATE: '', APP_FOLDER: folder },
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
  });
  await once(server.stdout, 'data');
  server.stdout.resume();
  return { folder, origin: `http://localhost:${port}`, stop: () => process.kill(-server.pid) };
}

export const openBrowser = () => chromium.launch({ executablePath: findBrowser() });

/** A page on a cheap phone: a fresh browser profile, or one that has kept something, and a slow processor. */
export async function openPage(browser, storageState) {
  const context = await browser.newContext({ ...phone, storageState });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return page;
}

/**
 * How many of a hundred frames are missed in the next milliseconds. While nothing moves, that is the machine's own
 * share.
 */
export const missedFrames = (page, duration = 2000) =>
  page.evaluate(
    duration =>
      new Promise(resolve => {
        const start = performance.now();
        let drawn = 0;
        const draw = now => {
          drawn++;
          if (now - start < duration) requestAnimationFrame(draw);
          else resolve(Math.max(0, 100 * (1 - (drawn * 1000) / 60 / (now - start))));
        };
        requestAnimationFrame(draw);
      }),
    duration,
  );

/**
 * Notes when the app has drawn its first thing, which is the splash screen's logo, and its first screen: a visitor's is
 * the first one with a text, and everybody else's has the tabs. A message may lie over their splash.
 */
const noteFirstScreen = isSignedIn => {
  const seek = () => {
    const root = document.getElementById('root');
    if (root?.querySelector('svg') || root?.textContent) window.splashAt ??= performance.now();
    if (isSignedIn ? root?.querySelector('[role=tablist]') : root?.textContent) {
      requestAnimationFrame(() =>
        setTimeout(() => {
          window.firstScreenAt = performance.now();
        }),
      );
    } else requestAnimationFrame(seek);
  };
  document.addEventListener('DOMContentLoaded', seek);
};

/**
 * Opens an app, and says how long the first screen took and which scripts had come until then. What is to be prepared
 * runs in the page before the app does.
 */
export async function start(browser, { origin, folder }, storageState, prepare) {
  const page = await openPage(browser, storageState);
  if (prepare) await page.addInitScript(prepare);
  await page.addInitScript(noteFirstScreen, Boolean(storageState));
  await page.goto(origin);
  await page.waitForFunction(() => window.firstScreenAt, undefined, { timeout: 60_000 });
  const { time, scripts, splash } = await page.evaluate(() => ({
    time: window.firstScreenAt,
    splash: window.splashAt,
    scripts: performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < window.firstScreenAt)
      .map(({ name }) => new URL(name).pathname),
  }));
  await page.context().close();
  const size = scripts.reduce((sum, path) => sum + compressedSize(join(folder, path)), 0);
  return { time, splash, size };
}

const sizes = new Map();
const compressedSize = file => {
  if (!sizes.has(file)) sizes.set(file, gzipSync(readFileSync(file)).length);
  return sizes.get(file);
};

/** What the browser keeps of somebody who has signed in and let the app load everything. */
export async function signIn(browser, { origin }, who) {
  const ask = async (path, body, headers) => {
    const init = { method: body ? 'POST' : 'GET', headers, body: body && JSON.stringify(body) };
    return fetch(`${origin}/${path}`, init);
  };
  const person = (await (await ask('_backend/people')).json()).find(({ name }) => name === who);
  const headers = { 'content-type': 'application/json', 'device-id': 'bench' };
  await ask('api/v1/email_authentications', { email: person.email, device_token: 'bench' }, headers);
  const { code } = (await (await ask('_backend/outbox')).json()).at(-1);
  const session = await ask('mobile_sessions', { fallback_code: code, device_token: 'bench' }, headers);
  const [cookie] = JSON.parse(session.headers.get('x-fenu-set-cookie'));
  const { csrfToken } = await session.json();

  const context = await browser.newContext(phone);
  const page = await context.newPage();
  // A page of the same address that runs no app.
  await page.goto(`${origin}/_backend/people`);
  await page.evaluate(keep, {
    fenu: { shared: JSON.stringify({ authenticated: 'true' }) },
    'fenu-secrets': {
      fenu_shared_apiAuthToken: /=([^;]+)/.exec(cookie)[1],
      fenu_shared_csrfToken: csrfToken,
    },
  });
  await page.goto(origin);
  // Everything has been asked for, answered and written by then.
  await page.waitForTimeout(8000);
  const state = await context.storageState({ indexedDB: true });
  await context.close();
  return state;
}

/** Writes texts into the app's databases (src/platform/textDatabase.web.ts). */
const keep = async databases => {
  for (const [name, texts] of Object.entries(databases)) {
    await new Promise((resolve, reject) => {
      const opening = indexedDB.open(name, 1);
      opening.onupgradeneeded = () => opening.result.createObjectStore('texts');
      opening.onerror = reject;
      opening.onsuccess = () => {
        const transaction = opening.result.transaction('texts', 'readwrite');
        for (const [key, text] of Object.entries(texts)) transaction.objectStore('texts').put(text, key);
        transaction.oncomplete = () => {
          opening.result.close();
          resolve();
        };
      };
    });
  }
};
