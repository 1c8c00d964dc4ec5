/** Nothing waits for the first page any longer, in milliseconds from the start. */
const LONGEST_WAIT = 3000;

let drawn: Promise<unknown> | undefined;
let tell = () => {};

/** The app starts: its first page goes before its logs, and before all else that this page can do without. */
export function awaitFirstPage() {
  drawn = new Promise<void>(resolve => {
    tell = resolve;
    setTimeout(resolve, LONGEST_WAIT);
  });
}

export const firstPageIsDrawn = () => tell();

/** What the app does after its start waits for nothing here. */
export const untilFirstPage = async () => {
  await drawn;
};
