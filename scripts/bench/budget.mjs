import { openPage } from './pages.mjs';
import { toWeeklyBudgets } from './year.mjs';

const UNTIL_SETTLED = 6000;
/** Points a second: a quick thumb. */
const SPEED = 900;

/** Opens the Budget tab of somebody who is paid by the week, and has been for a year. */
export async function openBudget(browser, { origin }, storageState) {
  const page = await openPage(browser, storageState);
  await page.route('**/api/v2/beta_budgets', async route => {
    const response = await route.fetch();
    await route.fulfill({ response, json: toWeeklyBudgets(await response.json()) });
  });
  await page.goto(origin);
  await page.getByRole('tab', { name: 'Budget' }).click({ timeout: 60_000 });
  await page.getByTestId('budget_charts').waitFor();
  await page.waitForTimeout(UNTIL_SETTLED);
  return page;
}

/**
 * Moves to the period before with a finger. Gives how many of a hundred frames were missed from the touch until the
 * periods came to rest, and the milliseconds from then until everything about the new one could be seen.
 */
export async function dragToPrevious(page) {
  const result = page.evaluate(watch);
  const devtools = await page.context().newCDPSession(page);
  const { x, y, width, height } = await page.getByTestId('budget_charts').boundingBox();
  await devtools.send('Input.synthesizeScrollGesture', {
    x: Math.round(x + width / 5),
    y: Math.round(y + height / 2),
    xDistance: Math.round(width * 0.75),
    speed: SPEED,
    preventFling: true,
    gestureSourceType: 'touch',
  });
  return result;
}

/** Runs in the page: the row of charts tells by its place where the periods are, the days above it which one shows. */
const watch = () =>
  new Promise(resolve => {
    const row = document.querySelector('[data-testid="budget_charts"]').firstElementChild;
    const days = document.querySelector('[data-testid="budget_days"]');
    const [place, period] = [row.style.transform, days.textContent];
    const moves = [];
    let drawn = 0;
    let last = place;
    const look = () => {
      // Not the frame's own time: after long work that is still the time at which it was due.
      const now = performance.now();
      if (moves.length === 0 || days.textContent === period) {
        if (row.style.transform !== last) {
          last = row.style.transform;
          moves.push({ now, drawn });
        }
        drawn++;
        requestAnimationFrame(look);
        return;
      }
      // The new period may come with the last, smallest movement.
      const [first, rest] = [moves[0], moves.at(-1)];
      const due = (rest.now - first.now) / (1000 / 60);
      resolve({
        dropped: Math.max(0, 100 * (1 - (rest.drawn - first.drawn) / due)),
        waited: now - rest.now,
      });
    };
    requestAnimationFrame(look);
  });
