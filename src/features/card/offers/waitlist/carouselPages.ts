/** Between two pages, in points. */
export const CAROUSEL_ITEM_MARGIN = 10;
/** Before the first page and after the last. */
export const CAROUSEL_INSET = 50;

export const carouselItemWidth = (windowWidth: number) => windowWidth - 2 * CAROUSEL_INSET;

/** Where the row comes to rest. Each later page rests a little further right, so that the one before peeks in. */
export const snapOffsets = (count: number, windowWidth: number) =>
  Array.from(
    { length: count },
    (_, index) => CAROUSEL_INSET / 2 + index * (carouselItemWidth(windowWidth) + CAROUSEL_ITEM_MARGIN / 2),
  );

/** The page whose place is nearest; of two that are equally near, the earlier. */
export function pageAt(x: number, offsets: readonly number[]) {
  const distances = offsets.map(offset => Math.abs(offset - x));
  return distances.indexOf(Math.min(...distances));
}
