/*
 * Tries the ways into the app: signing up, logging in with codes, and opening a link to a page.
 * Codes are read from the backend's outbox, as if the person had looked at their messages. The
 * tests share only helpers, and each opens an app of its own, which lets them run at the same
 * time.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import type { Page } from 'playwright-core';
import { declinePushes, openInBrowser } from './app';

type App = Awaited<ReturnType<typeof openInBrowser>>;

/**
 * The whole text must match here, while see below is content with a part of it.
 */
const tap = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();
const see = (page: Page, text: string) => page.getByText(text).last().waitFor();
/**
 * The outbox may hold several messages of a kind, and the search from its end finds the latest. It
 * throws when there is none, so the message must have been sent before.
 */
const newestCode = async ({ ask }: App, kind: 'email' | 'sms') =>
  (await ask('outbox')).findLast((message: any) => message.kind === kind).code;

/** Asks for the e-mail, and opens the screen that takes its code. */
async function askForCode({ page }: App, email: string) {
  await tap(page, 'I already have an account');
  await page.getByLabel('Email address').fill(email);
  await tap(page, 'Send me the magic (link)');
  await tap(page, 'I’ll put the code in');
  await page.getByTestId('code_input').waitFor();
}

describe('the way in', { concurrency: true }, () => {
  test('a newcomer fills in the form, mistypes the code, and comes in with the right one', async t => {
    const app = await openInBrowser(t);
    const { page } = app;
    await tap(page, 'Sign up');
    await page.getByLabel('First name').fill('Ada');
    await page.getByLabel('Last name').fill('Lovelace');
    await page.getByLabel('Email address').fill('ada@fenu.test');
    await page.getByTestId('register_dob_input').click();
    await page.locator('input[type=date]').fill('1990-05-04');
    await tap(page, 'Done');
    await tap(page, 'Friend / Family');
    await tap(page, 'Next 👉');

    await tap(page, 'I’ll put the code in');
    // After the wrong code the way leads back to the beginning, so a new e-mail is asked for below
    // and its code is the one that counts.
    await page.getByTestId('code_input').fill('000000');
    await tap(page, 'K let’s go again');

    await askForCode(app, 'ada@fenu.test');
    await page.getByTestId('code_input').fill(await newestCode(app, 'email'));
    await tap(page, 'Next 👉');
    await declinePushes(page);
    await see(page, 'Connect me');
    assert.deepEqual(app.errors, []);
  });

  test('neither a lost connection nor a demand for a second code stops a log-in', async t => {
    const app = await openInBrowser(t);
    const { page } = app;
    await askForCode(app, 'maya@fenu.test');
    // This comes after the e-mail was asked for and before its code goes in, so that the log-in
    // itself meets the demand, and meets it once.
    await app.ask('switches', { path: 'mobile_sessions', behaviour: 'challenge', times: 1 });

    await page.context().setOffline(true);
    await see(page, 'You have no internet connection');
    await page.getByTestId('code_input').fill(await newestCode(app, 'email'));
    // Nothing is tapped or typed again for the e-mailed code: the log-in has to go on once the
    // connection is back.
    await page.context().setOffline(false);

    await page.getByTestId('wrap-0').click();
    await page.keyboard.type('0000');
    // The wrong code must have been cleared and focus be on the first box again, or the right
    // digits would be typed into the old ones.
    await page.getByTestId('wrap-0').and(page.locator(':focus')).and(page.locator('[value=""]')).waitFor();
    await page.keyboard.type(await newestCode(app, 'sms'));
    await tap(page, 'Next 👉');
    await declinePushes(page);
    for (const tab of ['Spend', 'Budget', 'Chat', 'Save', 'Borrow']) await tap(page, tab);
    assert.deepEqual(app.errors, []);
  });

  test('a link opens its page for who is signed in, and for nobody else; the browser leads back', async t => {
    const link = '/?deep_link_value=app_route&app_route=SecurityScreen';
    const app = await openInBrowser(t, link);
    // Signed out, the same link shows the way in instead of the security page.
    await see(app.page, 'I already have an account');
    await app.signIn('maya@fenu.test');

    await app.page.goto(app.origin + link);
    await see(app.page, '2-Step Verification');
    await app.page.goBack();
    await see(app.page, 'Borrow');
    assert.deepEqual(app.errors, []);
  });
});
