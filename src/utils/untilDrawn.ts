/** Nobody looks at a page that takes longer: in the background, none is drawn at all. In milliseconds. */
const LONGEST_WAIT = 100;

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
