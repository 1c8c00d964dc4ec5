/** Of the heaviest headings' capital letters, as parts of the font's size. */
const LETTER = 0.53;
/** What "M" and "W" take beyond that. */
const WIDE = 0.21;

const widthOf = (line: string) => LETTER * line.length + WIDE * (line.match(/[mw]/gi)?.length ?? 0);

/** The size at which a heading's longest line still has room, in points. */
export const fittingSize = (text: string, size: number, room: number) =>
  Math.min(size, room / Math.max(...text.split('\n').map(widthOf)));
