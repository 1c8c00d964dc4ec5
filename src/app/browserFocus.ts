import { navigationRef } from '@/navigation/navigationRefs';

/** Where pages that now lie under others had the focus, the uppermost last. */
const lost: { element: HTMLElement; page: HTMLElement }[] = [];

const isHidden = (element: HTMLElement) => element.inert || getComputedStyle(element).display === 'none';

function hiddenAround(element: HTMLElement | null) {
  let around = element;
  while (around && !isHidden(around)) around = around.parentElement;
  return around;
}

function giveBack() {
  const newest = lost.at(-1);
  if (!newest || (newest.element.isConnected && hiddenAround(newest.element))) return;
  lost.pop();
  if (!newest.element.isConnected) giveBack();
  else if (!newest.page.contains(document.activeElement)) newest.element.focus({ preventScroll: true });
}

/** In milliseconds. By then the page can be seen again. */
const SOON = 50;

/** While a key moves the focus, nothing takes it away. */
let isMoving = false;

/** Where it stands in the row once it has come to rest: it may still be on its way in. */
function placeIn(row: HTMLElement, element: HTMLElement) {
  let left = 0;
  for (
    let part: Element | null = element;
    part instanceof HTMLElement && part !== row;
    part = part.offsetParent
  )
    left += part.offsetLeft;
  return { left, right: left + element.offsetWidth };
}

/**
 * A browser is content when a part of what has the focus can be seen. In a row that scrolls sideways it may be a sliver.
 */
function showWhole(element: Element | null) {
  let row = element?.parentElement;
  while (row && !(row.scrollWidth > row.clientWidth && /auto|scroll/.test(getComputedStyle(row).overflowX)))
    row = row.parentElement;
  if (!(element instanceof HTMLElement) || !row || element.offsetWidth > row.clientWidth) return;
  // It moves also what nobody can scroll, to where it would stay.
  for (let part = row.parentElement; part; part = part.parentElement) {
    if (part.scrollLeft && getComputedStyle(part).overflowX === 'hidden') part.scrollLeft = 0;
  }
  const { left, right } = placeIn(row, element);
  const { scrollLeft, clientWidth } = row;
  row.scrollLeft +=
    Math.min(0, left - MARGIN - scrollLeft) + Math.max(0, right + MARGIN - scrollLeft - clientWidth);
}

/** Of the focus from the edge, in points. */
const MARGIN = 8;

/** What readers are told to pass by, such as a step that waits beside the screen, keys pass by as well. */
function passByHidden({ key }: KeyboardEvent) {
  if (key !== 'Tab') return;
  const hidden = document.querySelectorAll<HTMLElement>('[aria-hidden="true"]:not([inert])');
  for (const element of hidden) element.inert = true;
  isMoving = true;
  // By then the focus has moved. Fingers and mice find everything as it was.
  setTimeout(() => {
    isMoving = false;
    for (const element of hidden) element.inert = false;
    showWhole(document.activeElement);
  });
}

/** A browser takes the focus from a page that others cover. Whoever goes by keyboard finds it again on their way back. */
function keepFocusOfPages() {
  document.addEventListener('focusout', ({ target }) => {
    const element = target as HTMLElement;
    const page = !isMoving && element.isConnected && hiddenAround(element);
    if (page) lost.push({ element, page });
  });
  navigationRef.addListener('state', () => setTimeout(giveBack, SOON));
}

export function leadFocus() {
  document.addEventListener('keydown', passByHidden, true);
  keepFocusOfPages();
}
