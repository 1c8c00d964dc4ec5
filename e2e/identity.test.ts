/*
 * Takes a signed-in customer through photographing a passport, first with a blurred picture and
 * then with a good one. The blurred one must end in the problem message, and retaking it must lead
 * on to the checking message in the same visit.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { declinePushes, openInBrowser } from './app';

test('a photo of an ID goes out as a file, and only a good one counts', async t => {
  const app = await openInBrowser(t);
  await app.page.goto(await app.requestLink('jordan@fenu.test'));
  await app.page.getByText('familiar', { exact: false }).first().waitFor();
  const page = await app.reopen();
  await declinePushes(page);

  await page.getByText('Save', { exact: true }).last().click();
  // The texts are the buttons in the order in which the screens show them; the last match is
  // tapped because earlier screens can hold the same text.
  for (const text of ['Upload your ID →', 'Got it 🤳', 'Passport', 'Get the shot 📸', 'Allow'])
    await page.getByText(text, { exact: true }).last().click();
  await page.getByLabel('Take the photo').click();
  await page.getByText('Take a blurred photo').click();
  await page.getByText('Use this photo 👍').click();
  await page.getByText('There was a problem saving those details').waitFor();

  await page.getByText('Retake photo').click();
  await page.getByLabel('Take the photo').click();
  await page.getByText('Take a good photo').click();
  await page.getByText('Use this photo 👍').click();
  await page.getByText('Checking your details, we’ll be back').waitFor();
  assert.deepEqual(app.errors, []);
});
