import { missedFrames, openPage } from './pages.mjs';

const UNTIL_ANSWERABLE = 60_000;
/** Milliseconds in which the next section comes in. */
const ENTRANCE = 4000;

/** Plays the story of the last budget. Gives how many of a hundred frames are missed after each answer to it. */
export async function playRoundup(browser, { origin }, storageState) {
  const page = await openPage(browser, storageState);
  await page.goto(`${origin}/?deep_link_value=app_route&app_route=BudgetRoundupScreen`);
  const story = page.getByTestId('budget_roundup');
  await story.waitFor({ timeout: UNTIL_ANSWERABLE });
  const dropped = [];
  for (;;) {
    const answer = story.getByRole('button').last();
    await answer.waitFor({ timeout: UNTIL_ANSWERABLE });
    const missed = missedFrames(page, ENTRANCE);
    // Not a tap: the cards of the quiz would have to be dragged.
    await answer.press('Enter');
    const share = await missed;
    if (!(await story.isVisible())) break;
    dropped.push(share);
  }
  const atRest = await missedFrames(page);
  await page.context().close();
  return { dropped, atRest };
}
