/*
 * Signs a newcomer up straight through the backend, then clicks through linking a bank and looks
 * for it on the Spend tab. Errors thrown in the page along the way fail the test at its end.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { declinePushes, openInBrowser } from './app';

/**
 * The birthday has the form of a printed `Date`, of which the backend reads the first 15
 * characters, "Tue Jan 02 1990".
 */
const ada = {
  email: 'ada@fenu.test',
  first_name: 'Ada',
  last_name: 'Lovelace',
  date_of_birth: 'Tue Jan 02 1990 14:35:12 GMT+0000',
  device_token: 'browser',
};

test('a newcomer links a bank, and finds its money on the tabs', async t => {
  const { page, origin, ask, errors } = await openInBrowser(t);
  await fetch(`${origin}/api/v1/users`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'device-id': 'browser', origin },
    body: JSON.stringify(ada),
  });
  // The newest message is the login e-mail that signing up has just sent.
  await page.goto((await ask('outbox')).at(-1).link);
  await page.getByText('Next 👉').click();
  await declinePushes(page);

  await page.getByText('Connect me').click();
  await page.getByText('Bluebonnet Bank').click();
  await page.getByLabel('User name').fill('ada');
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByText('Share with Fenu').click();
  await page.getByText('Unleash Fenu').click();

  await page.getByText('Spend', { exact: true }).last().click();
  await page.getByText('Bluebonnet Bank').first().waitFor();
  assert.deepEqual(errors, []);
});
