/*
 * Plays a person chatting on a small page and checks what the conversation then holds, from sent
 * messages to reactions and scrolling. Each test opens an app of its own and works with the page
 * it gets from there. Messages go in through the shared composer helper, and what is visible is
 * read inside the conversation's own element. Most steps wait for a text or button first, because
 * the assistant answers in its own time.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { declinePushes, openInBrowser } from './app';

/**
 * Filling replaces what the field held and focuses it, so the Enter that follows lands in the
 * composer.
 */
const say = async (page: Page, text: string) => {
  await page.getByPlaceholder('Say something').fill(text);
  await page.keyboard.press('Enter');
};
const rows = (page: Page) => page.getByTestId('conversation');
/** What the conversation shows of some texts, from top to bottom. */
const order = async (page: Page, ...texts: string[]) => {
  // Each exact match becomes an entry of its own, so a doubled message shows up twice and a lost
  // one not at all. Matches at heights 300 for 'b' and 200 for 'a' give ['a', 'b'], whatever order
  // was asked for.
  const places = await Promise.all(
    texts.map(async text => {
      const found = await rows(page).getByText(text, { exact: true }).all();
      return Promise.all(found.map(async each => ({ text, top: (await each.boundingBox())!.y })));
    }),
  );
  return places
    .flat()
    .sort((a, b) => a.top - b.top)
    .map(({ text }) => text);
};

test('a conversation loses, doubles and mixes up nothing, whatever happens to the phone', async t => {
  const app = await openInBrowser(t);
  await app.page.goto(await app.requestLink('jordan@fenu.test'));
  await app.page.getByText('familiar', { exact: false }).first().waitFor();
  let page = await app.reopen();
  await declinePushes(page);

  // Typed faster than the assistant answers
  await say(page, 'tell me a joke');
  await say(page, 'who are you');
  await rows(page).getByText('I’m Fenu.', { exact: false }).waitFor();
  // The texts are asked for in the wrong order on purpose: only their places on the page can put
  // the joke first.
  assert.deepEqual(await order(page, 'who are you', 'tell me a joke'), ['tell me a joke', 'who are you']);

  // Two taps on one answer
  const answer = page.getByTestId('quick_reply').filter({ hasText: 'Upcoming bills' });
  await answer.dblclick();
  await page.getByTestId('quick_reply').filter({ hasText: 'When’s payday?' }).waitFor();
  // The next set of replies has come by now, so the first tap has been dealt with; a second
  // message would make this 2.
  assert.equal((await order(page, 'Upcoming bills')).length, 1);

  // No connection, and then one again
  await page.context().setOffline(true);
  await say(page, 'anybody there');
  // The failure must be seen before the connection returns, or the message might simply have gone
  // out late.
  await page.getByText('Unable to send your chat message', { exact: false }).waitFor();
  await page.context().setOffline(false);

  // Killed while the assistant is typing
  await say(page, 'what can you do');
  await rows(page).getByText('I know your balances', { exact: false }).waitFor();
  // The answer has begun but its later part is still to come. The steps below must use the page
  // that reopening returns.
  page = await app.reopen();
  await rows(page).getByText('Ask me like you’d ask a friend', { exact: false }).waitFor();
  const said = ['who are you', 'anybody there', 'what can you do'];
  // One comparison covers loss, doubling and order: a lost message leaves two entries, a doubled
  // one makes four.
  assert.deepEqual(await order(page, ...said), said);
  assert.deepEqual(app.errors, []);
});

test('whoever goes by keyboard can react to a message, and sees each answer that they come to', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await page.setViewportSize({ width: 320, height: 568 });
  await app.signIn('maya@fenu.test');
  await page.getByRole('tab', { name: 'Chat' }).click();
  await page.getByTestId('quick_reply').last().waitFor();

  // The replies have come to rest by then.
  await page.waitForTimeout(1000);
  await page.getByPlaceholder('Say something').focus();
  const focused = page.locator(':focus');
  const back = () => page.keyboard.press('Shift+Tab');
  // Starting from the composer, Shift+Tab walks back through the replies and stops at the first
  // element that isn't one. Each reply on the way must have scrolled wholly between the left and
  // right edges.
  for (await back(); (await focused.getAttribute('data-testid')) === 'quick_reply'; await back()) {
    await page.waitForFunction(() => {
      const { left, right } = document.activeElement!.getBoundingClientRect();
      return left >= 0 && right <= window.innerWidth;
    });
  }

  // Enter goes to the element where the loop stopped, which brings up the reactions; Tab and Enter
  // then choose one, and the buttons go away.
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Thumbs up' }).waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Thumbs down' }).waitFor({ state: 'detached' });
});

test('an answer that is longer than the page is read from its beginning', async t => {
  const app = await openInBrowser(t);
  const { page } = app;
  await page.setViewportSize({ width: 320, height: 480 });
  await app.signIn('maya@fenu.test');
  await page.getByRole('tab', { name: 'Chat' }).click();
  await page.getByTestId('quick_reply').last().waitFor();

  await say(page, 'What bills are coming up?');
  await page.getByTestId('quick_reply').filter({ hasText: 'When’s payday?' }).waitFor();
  await page.waitForTimeout(1000);
  const list = rows(page).getByText('Loopline Broadband', { exact: false }).last();
  assert.ok((await list.boundingBox())!.y > 56, 'It begins below the header');

  await say(page, 'thanks');
  await rows(page).getByText('thanks', { exact: true }).waitFor();
  await page.waitForTimeout(1000);
  assert.ok(
    (await rows(page).getByText('thanks', { exact: true }).boundingBox())!.y < 360,
    'The end is in view',
  );

  /** Reads further up, then looks at another page. */
  const comesBackFrom = async (distance: number) => {
    const top = () => rows(page).evaluate(({ scrollTop }) => scrollTop);
    // The wheel turns whatever lies under the mouse, so the pointer has to be over the
    // conversation.
    await rows(page).hover();
    await page.mouse.wheel(0, -distance);
    await page.waitForTimeout(1000);
    const place = await top();
    await page.getByRole('button', { name: 'Profile' }).click();
    await rows(page).waitFor({ state: 'hidden' });
    await page.goBack();
    await rows(page).waitFor();
    await page.waitForTimeout(1000);
    // Rows are measured in whole points.
    return place > 0 && Math.abs((await top()) - place) <= 1;
  };
  assert.ok(await comesBackFrom(900), 'It is read on where another page had covered it');
  await page.setViewportSize({ width: 414, height: 896 });
  await page.getByRole('button', { name: 'Home' }).click();
  await rows(page).getByText('Your money').last().waitFor();
  await page.waitForTimeout(4000);
  assert.ok(await comesBackFrom(100), 'What had unfolded above the end has stayed so');
});
