/*
 * Runs `untilTold` on a fake clock with books that answer by the time waited, and checks both what
 * it gives and when.
 */
import { endVisit } from '@/state/visits';
import { untilTold } from './untilTold';

const MINUTE = 60_000;
beforeEach(() => void jest.useFakeTimers({ now: new Date('2027-03-10T10:00:00Z') }));

it.each<[string, (waited: number) => string | false | undefined, string | false | undefined, number]>([
  ['what is found after a while', waited => waited > MINUTE && 'it', 'it', MINUTE],
  ['that it isn’t there, once that counts', () => false, false, 2 * MINUTE],
  [
    'what the books say after a long silence',
    waited => (waited > 4 * MINUTE ? 'it' : undefined),
    'it',
    4 * MINUTE,
  ],
  ['nothing where nobody ever answers', () => undefined, undefined, 10 * MINUTE],
  ['nothing to whoever comes next', waited => void (waited > MINUTE && endVisit()), undefined, MINUTE + 3000],
])('tells %s', async (_, books, told, after) => {
  const start = Date.now();
  let took = 0;
  const end = untilTold(async () => books(Date.now() - start)).then(found => {
    took = Date.now() - start;
    return found;
  });
  // Longer than the longest wait, 200 unanswered looks of 3 seconds each, so `end` has settled
  // before it is awaited.
  await jest.advanceTimersByTimeAsync(20 * MINUTE);
  expect(await end).toBe(told);
  // Looks come every 3 seconds: what shows after 60,000 ms is found at 63,000.
  expect(Math.abs(took - after)).toBeLessThan(6000);
});

it('waits no longer where the clock is set back meanwhile', async () => {
  const end = untilTold(async () => false);
  await jest.advanceTimersByTimeAsync(MINUTE);
  jest.setSystemTime(Date.now() - 60 * MINUTE);
  // Makes 132 seconds in all. The clock now lies before `since`, so the 40 pauses counted by then
  // make the no valid.
  await jest.advanceTimersByTimeAsync(1.2 * MINUTE);
  expect(await Promise.race([end, 'still waiting'])).toBe(false);
});
