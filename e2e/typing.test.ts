/*
 * Follows the keyboard's focus through the sign-up form, a deposit and an address form. Text is
 * mostly typed at whatever has focus, as a person would, so each wait for the right field comes
 * before the typing.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { declinePushes, openInBrowser } from './app';

/** Which field or button the keyboard is at. */
const inUse = (page: Page, label: string | RegExp) =>
  page.getByLabel(label).and(page.locator(':focus')).last().waitFor({ timeout: 10_000 });

test('the keyboard is where one goes on typing', async t => {
  const app = await openInBrowser(t, '/?deep_link_value=app_route&app_route=SignUpScreen');
  const { page } = app;
  await page.getByText('Sign up', { exact: true }).click();
  await page.getByLabel('First name').fill('Ada');
  await page.keyboard.press('Enter');
  await inUse(page, 'Last name');
  // This goes to the focused element rather than to a named field; without the wait above, the
  // name could end up in the first field.
  await page.keyboard.type('Byron');
  await page.keyboard.press('Enter');
  await inUse(page, 'Email address');
  await page.keyboard.type('ada@fenu.test');
  await page.keyboard.press('Enter');
  await page.getByText('Done', { exact: true }).click();
  // The next question asks itself, and leads nobody back to the address.
  await page.getByRole('radio').first().click();
  // Focus must have moved on to the next question's button after the choice, not back to the
  // e-mail field.
  const question = page.getByTestId('register_attribution_input').getByRole('button');
  await question.and(page.locator(':focus')).waitFor();

  await page.goto(await app.requestLink('dana@fenu.test'));
  await page.getByText(/^Next/).first().click();
  await declinePushes(page);
  await page.getByText('Save', { exact: true }).last().click();
  await page.getByText('Deposit', { exact: true }).click();
  await inUse(page, '5.00');
  await page.keyboard.type('12');
  await page.keyboard.press('Enter');
  await page.getByText('into your savings?', { exact: false }).waitFor();

  await page.goto(`${app.origin}/?deep_link_value=app_route&app_route=WalletSetupAddressScreen`);
  await page.getByLabel('Address line 1').click();
  for (const next of ['Address line 2 (optional)', 'City', 'State', 'Zip']) {
    await page.keyboard.press('Enter');
    await inUse(page, next);
  }
  assert.deepEqual(app.errors, []);
});
