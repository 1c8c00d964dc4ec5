/*
 * Measures where things lie on a screen of 320 by 568, where headlines, messages and buttons have
 * little room. Positions are compared only after the relevant parts have appeared, and for screens
 * that move, after a button has come to rest. The helpers turn Playwright's boxes into whole top
 * and bottom edges, which the assertions then compare.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { openInBrowser } from './app';

const edges = async (part: Locator) => {
  // An element that isn't visible has no box, and reading it throws. A y of 100.4 with a height of
  // 48.3 gives top 100 and bottom 149.
  const { y, height } = (await part.boundingBox())!;
  return { top: Math.round(y), bottom: Math.round(y + height) };
};

test('on a low phone headlines stay in view, and what is said above its buttons', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await page.setViewportSize({ width: 320, height: 568 });
  await app.signIn('maya@fenu.test');
  await page.getByRole('tab').first().waitFor();

  /** Until all has been said, and the buttons have come in. */
  const open = async (route: string, button: string): Promise<(text: string) => Locator> => {
    await page.goto(`${app.origin}/?deep_link_value=app_route&app_route=${route}`);
    await untilStill(page, page.getByRole('button', { name: button }).last());
    return text => page.getByText(text).last();
  };

  const failure = await open('NoIncomeFoundFailure', 'Add new bank account');
  assert.ok((await edges(failure('found'))).top > 0);
  const said = await edges(failure('Maybe try a different account?'));
  const add = await edges(page.getByRole('button', { name: 'Add new bank account' }));
  // The message must end above the button, yet less than 100 away from it, so that the two still
  // read as belonging together.
  assert.ok(said.bottom < add.top && add.top - said.bottom < 100, JSON.stringify({ said, add }));

  await open('CardLinkACHErrorScreen', 'Manage my accounts');
  const retry = await edges(page.getByTestId('countdown_button'));
  const manage = await edges(page.getByRole('button', { name: 'Manage my accounts' }));
  assert.equal(manage.top - retry.bottom, 8);

  const upsell = await open('BudgetUpsellScreen', 'See ins and outs');
  const invitation = await edges(upsell('get you back on track'));
  const see = await edges(page.getByRole('button', { name: 'See ins and outs' }));
  assert.ok(invitation.bottom < see.top, JSON.stringify({ invitation, see }));
});

test('a failed repayment is told above the tabs, and covers none of their buttons', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await page.setViewportSize({ width: 320, height: 568 });
  await app.signIn('dana@fenu.test');
  await page.getByRole('tab', { name: 'Chat' }).click();
  const told = await edges(page.getByRole('button', { name: 'Repayment failed' }));
  await untilStill(page, page.getByRole('button', { name: 'Profile' }));
  const profile = await edges(page.getByRole('button', { name: 'Profile' }));
  // Touching is allowed here, overlapping isn't.
  assert.ok(told.bottom <= profile.top, JSON.stringify({ told, profile }));
});

async function untilStill(page: Page, part: Locator) {
  await part.waitFor({ timeout: 60_000 });
  // Four readings in a row must equal the one before, and any movement starts the count again.
  // Tops of 500, 480, 480, 480, 480, 480 end the loop at the sixth reading, after about 4.2
  // seconds.
  for (let before = -1, now = 0, still = 0; still < 4; before = now) {
    await page.waitForTimeout(700);
    now = (await edges(part)).top;
    still = now === before ? still + 1 : 0;
  }
}
