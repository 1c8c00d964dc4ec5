/** Of a capital letter of the headings, as a part of the font's size. */
const LETTER_WIDTH = 0.5;

/** The size at which a heading's longest line still has room, in points. */
export function fittingSize(text: string, size: number, room: number): number {
  const longest = Math.max(...text.split('\n').map(({ length }) => length));
  return Math.min(size, room / (longest * LETTER_WIDTH));
}
