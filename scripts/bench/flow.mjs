import { droppedFrames, openChat } from './chat.mjs';

const ACTS = ['Words', 'Drawings', 'Charts'];
const UNTIL_ANSWERED = 6000;

/** Plays the flow that shows everything. Gives how many of a hundred frames each of its acts misses. */
export async function playFlow(browser, app, storageState) {
  const page = await openChat(browser, app, storageState);
  await page.getByPlaceholder('Say something').fill('insights');
  await page.getByLabel('Send message').click();
  await page.waitForTimeout(UNTIL_ANSWERED);
  const dropped = { 'at rest': await droppedFrames(page, 0) };
  await page.getByText('Showing off', { exact: true }).last().click();
  for (const act of ACTS) {
    // An act ends with the choice of the next one.
    await page.getByText(act, { exact: true }).last().click({ timeout: 120_000 });
    dropped[act] = await droppedFrames(page, 0);
  }
  await page.context().close();
  return dropped;
}
