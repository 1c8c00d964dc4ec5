/*
 * Sends two urgent notices to a signed-in page, one after the other, and checks that each comes
 * into view. The page must be asking the backend for pushes before a notice is sent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { declinePushes, openInBrowser } from './app';

const isOnScreen = async (page: Page, text: string) => {
  // A notice can be in the document while still above the top edge, where its y is negative.
  const box = await page.getByText(text).boundingBox();
  return box !== null && box.y >= 0;
};

test('an urgent notification comes down over the tabs, and so does the one that takes its place', async t => {
  const app = await openInBrowser(t);
  // What the first page has asked for, the next one must hear.
  const isListening = (page: Page) => page.waitForRequest(/_backend\/pushes/, { timeout: 60_000 });
  // The wait begins before the navigation, so a request made while loading isn't missed.
  const wasListening = isListening(app.page);
  await app.page.goto(await app.requestLink('maya@fenu.test'));
  await app.page.getByText('familiar', { exact: false }).first().waitFor();
  await wasListening;
  const page = await app.reopen();
  await isListening(page);
  await declinePushes(page);

  for (const text of ['Your payment bounced', 'Your bank went away']) {
    await app.ask('notices', { who: 'saver', level: 'urgent', text });
    await page.getByText(text).waitFor({ state: 'attached' });
    await page.waitForTimeout(1500);
    assert.ok(await isOnScreen(page, text), text);
  }
  assert.deepEqual(app.errors, []);
});
