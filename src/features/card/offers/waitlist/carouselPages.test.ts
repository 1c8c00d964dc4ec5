/*
 * Checks the page offsets and the nearest-page rule, with a tie at 165, which is 140 from both 25
 * and 305.
 */
import { pageAt, snapOffsets } from './carouselPages';

it('rests at its pages, and shows the nearest', () => {
  const offsets = snapOffsets(3, 375);
  expect(offsets).toEqual([25, 305, 585]);
  expect([0, 25, 165, 166, 444, 446, 900].map(x => pageAt(x, offsets))).toEqual([0, 0, 0, 1, 1, 2, 2]);
});
