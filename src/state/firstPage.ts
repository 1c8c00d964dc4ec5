import { timeout } from '@/utils/timeout';

let drawn: Promise<void> | undefined;
let startedAt = 0;
let tell = () => {};

/** The app starts: its first page goes before its logs, and before all else that this page can do without. */
export function awaitFirstPage() {
  startedAt = Date.now();
  drawn = new Promise<void>(resolve => {
    tell = () => {
      drawn = undefined;
      resolve();
    };
  });
}

export const firstPageIsDrawn = () => tell();
export const isFirstPageAwaited = () => Boolean(drawn);

const LONGEST_WAIT = 10_000;

/** Waits no longer than so many milliseconds from the start on, and once there is a page for nothing. */
export async function untilFirstPage(longest = LONGEST_WAIT) {
  const left = startedAt + longest - Date.now();
  if (drawn && left > 0) await Promise.race([drawn, timeout(left)]);
}
