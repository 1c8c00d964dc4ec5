type Direction = -1 | 0 | 1;

/**
 * From where an item of a grid comes in: -1 is from the left or above, 1 from the right or below. Below is only for a
 * last row that is not full.
 */
export function getItemPosition(index: number, count: number, perRow = 2) {
  const row = Math.floor(index / perRow);
  const horizontal: Direction = index % perRow === 0 ? -1 : 1;
  const vertical: Direction = row === 0 ? -1 : row === Math.floor(count / perRow) ? 1 : 0;
  return { horizontal, vertical };
}
