import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { drawEllipseSVGAndCheck } from '@/utils/geometry';

/** The side of the square that the gauge is drawn on, and the ring's radius. */
export const SIZE = 220;
const RADIUS = 100;

/** From the lowest range to the highest. A range beyond the fifth looks like the fifth. */
const speedoSegments = [
  { color: 'rgb(231, 15, 0)', picture: () => screenPictures.scoreEmpty },
  { color: 'rgb(239, 108, 0)', picture: () => screenPictures.scoreSadWithHat },
  { color: 'rgb(251, 175, 0)', picture: () => screenPictures.scoreNonplussed },
  { color: 'rgb(192, 211, 0)', picture: () => screenPictures.scoreHappy },
  { color: 'rgb(19, 159, 49)', picture: () => screenPictures.scoreRocket },
];
export const segmentAt = (index: number) => speedoSegments[index] ?? speedoSegments.at(-1)!;

export type Range = { low: number; high: number };

/** The range that holds the score, the first where several do. Without a score or ranges the whole ring is in colour. */
export function getActiveSegment(score?: number, ranges?: readonly Range[]): number {
  if (!score || !ranges) return speedoSegments.length - 1;
  return Math.max(
    ranges.findIndex(({ low, high }) => low <= score && score <= high),
    0,
  );
}

const arc = (start: number, sweep: number) =>
  drawEllipseSVGAndCheck(SIZE / 2, SIZE / 2, RADIUS, RADIUS, start, sweep, 0);

/** Clockwise from the lower left; the ring is open at the bottom. */
function measures(count: number) {
  const step = (2 * Math.PI) / (count + 1);
  return { step, rotation: Math.PI / 2 + Math.PI / (count + 1) - 0.1 };
}

export function segmentPath(index: number, count: number): string {
  const { step, rotation } = measures(count);
  return arc(rotation + 0.2 + index * step, step - 0.2);
}

/** Covers the segments up to the active one, from its far end back to the ring's start. */
export function veilPath(active: number, count: number): string {
  const { step, rotation } = measures(count);
  const start = rotation + 0.1;
  const end = rotation + (active + 1) * step + 0.1;
  return arc(end, start - end);
}
