// Takes a picture of a page at phone size:
//   node scripts/shot.mjs URL out.png [--size 414x896] [--full] [--wait ms] [--click "text"]... [--type "text"]...
// Clicks and texts are carried out in the order given. What the page logs as an error is printed.
import { existsSync } from 'node:fs';
import { chromium } from 'playwright-core';

const [url, out, ...rest] = process.argv.slice(2);
const steps = [];
let size = [414, 896];
let fullPage = false;
let wait = 800;
for (let i = 0; i < rest.length; i++) {
  if (rest[i] === '--size') size = rest[++i].split('x').map(Number);
  else if (rest[i] === '--full') fullPage = true;
  else if (rest[i] === '--wait') wait = Number(rest[++i]);
  else steps.push([rest[i].slice(2), rest[++i]]);
}

const executablePath =
  process.env.CHROME_PATH ??
  ['/usr/bin/chromium', '/usr/bin/google-chrome', '/usr/bin/chromium-browser'].find(existsSync);
const browser = await chromium.launch({ executablePath });
const page = await browser.newPage({ viewport: { width: size[0], height: size[1] }, hasTouch: true });
page.on('pageerror', error => console.error('page error:', error.message));
page.on('console', message => message.type() === 'error' && console.error('console:', message.text()));
await page.goto(url, { waitUntil: 'load', timeout: 120_000 });
await page.waitForTimeout(wait);
for (const [step, text] of steps) {
  if (step === 'click') await page.getByText(text, { exact: true }).last().click({ timeout: 10_000 });
  if (step === 'type') await page.keyboard.type(text);
  await page.waitForTimeout(wait);
}
await page.screenshot({ path: out, fullPage });
await browser.close();
