import { openPage } from './pages.mjs';

const FRAME = 1000 / 60;
const SCROLLED_FOR = 5000;
/** A quick flick of the thumb, in points a frame. */
const SPEED = 30;

// Long enough for the assistant to have said all that it has to say.
const UNTIL_ANSWERED = 5000;

/** Opens the chat on what the device has kept. */
export async function openChat(browser, { origin }, storageState) {
  const page = await openPage(browser, storageState);
  await page.goto(origin);
  await page.getByTestId('conversation').waitFor({ timeout: 60_000 });
  // The start's requests, and the messages that arrive with them.
  await page.waitForTimeout(UNTIL_ANSWERED);
  return page;
}

/** How many of a hundred frames are missed while the conversation runs back through the year. */
export const droppedFrames = (page, speed = SPEED) =>
  page.getByTestId('conversation').evaluate(
    (list, { speed, duration, frame }) =>
      new Promise(resolve => {
        const start = performance.now();
        let drawn = 0;
        const draw = now => {
          drawn++;
          list.scrollTop -= speed;
          if (now - start < duration) requestAnimationFrame(draw);
          else {
            const due = (now - start) / frame;
            resolve(Math.max(0, 100 * (1 - drawn / due)));
          }
        };
        requestAnimationFrame(draw);
      }),
    { speed, duration: SCROLLED_FOR, frame: FRAME },
  );

/** Milliseconds from the tap on "send" until the bubble can be seen. */
export async function timeToBubble(page, text) {
  await page.getByPlaceholder('Say something').fill(text);
  const time = await page.getByLabel('Send message').evaluate(
    (button, text) =>
      new Promise(resolve => {
        const start = performance.now();
        const list = document.querySelector('[data-testid="conversation"]');
        // What is there when a frame begins can be seen once that frame has been drawn.
        const look = () => {
          if (list.textContent.includes(text)) setTimeout(() => resolve(performance.now() - start));
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
        button.click();
      }),
    text,
  );
  await page.waitForTimeout(UNTIL_ANSWERED);
  return time;
}
