import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { after, type TestContext } from 'node:test';
import { type Browser, chromium, type Page } from 'playwright-core';

const phone = { viewport: { width: 414, height: 896 }, hasTouch: true, isMobile: true };

let browser: Promise<Browser> | undefined;

/** Test files run side by side. */
async function findFreePort() {
  const probe = createServer().listen(0);
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  probe.close();
  return port;
}

/** The exported app with a backend of its own, in a fresh browser. */
export async function openInBrowser(t: TestContext, path = '/') {
  const port = await findFreePort();
  const server = spawn('npx', ['tsx', 'backend/serve.ts'], {
    env: { ...process.env, PORT: String(port), BACKEND_STATE: '' },
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
  });
  await once(server.stdout, 'data');
  t.after(() => process.kill(-server.pid!));

  browser ??= chromium.launch({ executablePath: process.env.CHROME_PATH });
  const context = await (await browser).newContext(phone);
  const origin = `http://localhost:${port}`;
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  await page.goto(origin + path);

  return {
    page,
    origin,
    errors,
    /** Reads or sets something of the backend: `ask('outbox')`. */
    async ask(what: string, body?: object): Promise<any> {
      const init = body && { method: 'POST', body: JSON.stringify(body) };
      return (await fetch(`${origin}/_backend/${what}`, init)).json();
    },
    /** The link that the backend e-mails to whoever asks to sign in. */
    async requestLink(email: string): Promise<string> {
      await fetch(`${origin}/api/v1/email_authentications`, {
        method: 'POST',
        headers: { 'content-type': 'application/json', 'device-id': 'browser', origin },
        body: JSON.stringify({ email, device_token: 'browser' }),
      });
      return (await this.ask('outbox')).at(-1).link;
    },
    /** Signs in by such a link, and goes on to the tabs. */
    async signIn(email: string) {
      await page.goto(await this.requestLink(email));
      await page.getByText('Next 👉').last().click();
      await declinePushes(page);
    },
    /** The same phone after the app was killed. */
    async reopen(): Promise<Page> {
      const again = await context.newPage();
      await page.close();
      await again.goto(origin);
      return again;
    },
  };
}

after(async () => (await browser)?.close());

/** Puts away the question about push messages. On a slow machine it gives way by itself before anybody can answer. */
export const declinePushes = (page: Page) =>
  page
    .getByText('Not now')
    .last()
    .click({ timeout: 12_000 })
    .catch(() => {});
