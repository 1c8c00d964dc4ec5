/** In the background, nothing is drawn at all. A slow phone takes its time for a frame, too. In milliseconds. */
const LONGEST_WAIT = 500;

/** Resolves once what has changed just now can be seen: for work that would hold it up. */
export const untilDrawn = () =>
  new Promise<void>(resolve => {
    const tooLate = setTimeout(resolve, LONGEST_WAIT);
    requestAnimationFrame(() => {
      clearTimeout(tooLate);
      // The frame itself is drawn after this.
      setTimeout(resolve);
    });
  });
