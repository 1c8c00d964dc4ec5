/*
 * Covers how the app starts, signs in, restarts and moves through the browser's history. Each test
 * opens its own app, and those about restarts go on with the page that reopening returns. Several
 * set up a wait or intercept a call before the action that sets it off, so the order of their
 * lines matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { declinePushes, openInBrowser } from './app';

test('a visitor sees the introduction, and the backend hears of it', async t => {
  const { page, errors, ask } = await openInBrowser(t);

  await page.getByText('Sign up').first().waitFor();
  // The logs follow the first screen.
  const log = async () => (await ask('log?kind=interaction')).map(({ record }: any) => record.category);
  // Up to 50 looks with pauses of 100 ms allow the log at least five seconds; the assertion below
  // then decides.
  for (let tries = 0; tries < 50 && !(await log()).includes('app_opened_app'); tries++) {
    await page.waitForTimeout(100);
  }
  assert.ok((await log()).includes('app_opened_app'));
  assert.deepEqual(errors, []);
});

test('another web site can’t steer the backend', async t => {
  const { origin } = await openInBrowser(t);
  // The request comes from Node, which lets the origin header be set freely; a browser wouldn't
  // let a script do that.
  const ask = async (site: string) =>
    (await fetch(`${origin}/_backend/people`, { headers: { origin: site } })).status;
  assert.equal(await ask(origin), 200);
  assert.equal(await ask('https://evil.test'), 403);
});

test('an e-mailed link signs in, and the tabs are there again after the app was killed', async t => {
  const app = await openInBrowser(t);
  await app.page.goto(await app.requestLink('maya@fenu.test'));
  await app.page.getByText('familiar', { exact: false }).first().waitFor();

  const page = await app.reopen();
  await declinePushes(page);
  const composer = page.getByPlaceholder('Say something');
  await composer.fill('What’s my balance?');
  await composer.press('Enter');
  await page.getByText('What’s my balance?').last().waitFor();
  await page.getByText('$', { exact: false }).last().waitFor();
  assert.deepEqual(app.errors, []);
});

test('what a web page had borrowed of the session is gone after the app was killed', async t => {
  const app = await openInBrowser(t);
  await app.page.goto(await app.requestLink('maya@fenu.test'));
  await app.page.getByText('familiar', { exact: false }).first().waitFor();
  await app.page.goto(`${app.origin}/?deep_link_value=webview&webview=/profile`);
  // The cookie has to be seen here first, or the comparison after the restart would prove nothing.
  await app.page.waitForFunction(() => document.cookie.includes('_fenu_session'));

  const page = await app.reopen();
  await declinePushes(page);
  // The tabs must be up before the cookies are read, so that a cookie set again during the start
  // would count.
  await page.getByText('Borrow', { exact: true }).first().waitFor();
  assert.equal(await page.evaluate(() => document.cookie), '');
});

test('a page that is opened while its files are on their way is there once they are', async t => {
  const { page, errors } = await openInBrowser(t);
  let release = () => {};
  // The promise runs its function at once, so release already holds the resolver when the route
  // and the click come to use it.
  const isReleased = new Promise<void>(resolve => {
    release = resolve;
  });
  await page.route('**/shared-*.js', async route => {
    await isReleased;
    await route.continue();
  });
  // Waiting starts before the reload, because the screen's own file may arrive very early. Once it
  // is complete, only the shared files are held back, and the tap falls into that gap.
  const ownFile = page.waitForResponse(/\/SignUpScreen-/);
  await page.reload();
  await (await ownFile).finished();
  await page.getByText('Sign up').first().click();
  release();
  await page.getByPlaceholder('Your first name', { exact: true }).waitFor({ timeout: 10_000 });
  assert.deepEqual(errors, []);
});

test('whoever goes back and on again at once is still in the app when they go back once more', async t => {
  const { page, origin } = await openInBrowser(t);
  // There is another page to fall back to.
  await page.goto(`${origin}/?platform=android`);
  const form = page.getByPlaceholder('Your first name', { exact: true });
  await page.getByText('Sign up').first().click();
  await form.waitFor();
  // A busy browser hasn't gone back yet when the next page opens.
  await page.evaluate(() => {
    // Going through history takes effect later, so the click that follows go runs while the old
    // page is still current. The first call puts the real method back, so that later ones aren't
    // caught. Binding is needed because the browser's method fails without its history object.
    const go = window.history.go.bind(window.history);
    window.history.go = steps => {
      window.history.go = go;
      go(steps);
      const buttons = [...document.querySelectorAll<HTMLElement>('[role=button], button')];
      buttons.find(({ textContent }) => textContent === 'Sign up')!.click();
    };
  });
  await page.getByLabel('Back').last().click();
  await page.waitForFunction(() => window.history.state?.entries === 1);
  await page.waitForTimeout(1000);
  await page.getByLabel('Back').last().click();
  await form.waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  // One step too many would have left for the page opened before, and the address would no longer
  // end like this.
  assert.equal(new URL(page.url()).search, '?platform=android');
  await page.getByText('Sign up').first().waitFor();
});

test('the way back closes the window with the card’s numbers, and nothing else', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await app.signIn('rosa@fenu.test');
  await page.getByRole('tab', { name: 'Spend' }).click();
  await page.getByText(/Card\s+details/).click();
  await page.getByText('I think I forgot the code').waitFor();
  await page.waitForTimeout(1000);
  await page.keyboard.type('1234');
  await page.getByRole('dialog').waitFor();
  // Going back must take away only the window: the card button is looked for again afterwards, on
  // the same screen.
  await page.goBack();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByText(/Card\s+details/).waitFor();
});
