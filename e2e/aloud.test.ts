/*
 * Walks through the app in a browser and checks that it works without sight or mouse.
 * `expectReadable` runs axe on whatever page is open and fails with the offending markup, so each
 * test first brings up a screen and waits for something on it. The last test uses the keyboard and
 * follows the focus instead.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import axe from 'axe-core';
import type { Locator, Page } from 'playwright-core';
import { openInBrowser } from './app';

/** What a screen reader would stumble over. Colours are given, so their contrast isn't judged. */
async function expectReadable(page: Page, name: string) {
  // Pages slide in, and what they fetch comes after them.
  await page.waitForTimeout(1500);
  // Axe lives on the page's `window` and is lost when a new document loads, so it is put in afresh
  // for each check.
  await page.evaluate(axe.source);
  const faults = await page.evaluate(async () => {
    const { violations } = await (window as any).axe.run({
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
      rules: { 'color-contrast': { enabled: false }, 'link-in-text-block': { enabled: false } },
    });
    // One line per element: a rule broken by three elements gives three entries.
    return violations.flatMap(({ id, nodes }: any) => nodes.map(({ html }: any) => `${id}: ${html}`));
  });
  assert.deepEqual(faults, [], name);
}

const tap = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();

test('the way in can be read out', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await page.getByText('Sign up').first().waitFor();
  await expectReadable(page, 'the introduction');
  await tap(page, 'Sign up');
  await page.getByLabel('First name').waitFor();
  await expectReadable(page, 'the form');
  await page.goBack();
  await tap(page, 'I already have an account');
  await page.getByLabel('Email address').fill('maya@fenu.test');
  await expectReadable(page, 'the e-mail address');
  await tap(page, 'Send me the magic (link)');
  await tap(page, 'I’ll put the code in');
  await page.getByTestId('code_input').waitFor();
  await expectReadable(page, 'the code');
});

test('the tabs can be read out, and controls of every kind', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await app.signIn('maya@fenu.test');
  for (const tab of ['Spend', 'Budget', 'Chat', 'Save', 'Borrow']) {
    await page.getByRole('tab', { name: tab }).click();
    await expectReadable(page, tab);
  }
  // Chips, a calendar, a box whose text holds a link, and fields that open a list.
  for (const route of [
    'CreditBuilderCardOnboardingRecurringTopupAmountScreen',
    'CreditBuilderCardOnboardingScheduleTopupScreen',
    'PlusOnboardingConfirmSubscriptionScreen',
    'PlusOnboardingAddRecurringSubCardScreen',
  ]) {
    await page.goto(`${app.origin}/?deep_link_value=app_route&app_route=${route}`);
    await page.getByRole('button', { name: 'Back' }).last().waitFor();
    await expectReadable(page, route);
  }
});

test('who goes by keyboard gets into a drawer, out of it to where they were, and along a link', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await app.signIn('maya@fenu.test');
  await page.getByRole('tab', { name: 'Budget' }).click();
  const settings = page.getByRole('button', { name: 'Budget Settings' });
  await settings.waitFor();
  // An element contains itself, so this holds for a focused button as well as for a drawer with
  // the focus somewhere inside.
  const hasFocus = (place: Locator) => place.evaluate(element => element.contains(document.activeElement));
  // Tabs on until the button has the focus. After 60 tries it goes on regardless, and the wait for
  // the drawer then fails.
  for (let tries = 0; tries < 60 && !(await hasFocus(settings)); tries++) await page.keyboard.press('Tab');

  await page.keyboard.press('Enter');
  const drawer = page.getByRole('dialog', { name: 'Budget settings' });
  await drawer.waitFor();
  // Eight stops in a row must stay inside, which shows that Tab doesn't lead out to the page
  // behind.
  for (let stops = 0; stops < 8; stops++) {
    await page.keyboard.press('Tab');
    assert.ok(await hasFocus(drawer));
  }
  await page.keyboard.press('Escape');
  await drawer.waitFor({ state: 'detached' });
  // Waits for one element that is both the settings button and focused, as the focus may return a
  // moment after the drawer has gone.
  await settings.and(page.locator(':focus')).waitFor();

  await page.goto(
    `${app.origin}/?deep_link_value=app_route&app_route=CreditBuilderCardOnboardingSubscribeScreen`,
  );
  await page.getByRole('link', { name: 'terms and conditions' }).press('Enter');
  await page.locator('object').waitFor();
});
