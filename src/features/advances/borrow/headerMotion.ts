/** Before anything scrolls, in points. */
export const HEADER_HEIGHT = 200;
const COLLAPSED = 70;

/** How the header follows the page: the further that has moved up, the lower and emptier it is. */
export function headerMotion(offset: number, topInset: number) {
  'worklet';
  const range = 130 + topInset;
  const way = Math.min(offset / range, 1);
  return {
    height: HEADER_HEIGHT - way * (HEADER_HEIGHT - COLLAPSED - topInset),
    /** How far the title has moved up. */
    rise: offset / 3,
    opacity: 1 - Math.max(way, 0),
  };
}
