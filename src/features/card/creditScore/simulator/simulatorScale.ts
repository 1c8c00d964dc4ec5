import { CreditScoreRange } from '../creditScoreEnums';

/** Of the track, in percent, from poor to excellent. */
export const barWidths = [31, 20, 15, 15, 15];

/** Where each range but the first begins, in percent: after the bars before it and the gaps between them. */
const barWidthsPercentage = (bars: number) =>
  barWidths.slice(0, bars).reduce((total, width) => total + width, 0) + 3;

const ranges = Object.values(CreditScoreRange);

export const HANDLE_SIZE = 36;

/** The range under the handle's centre. The handle may stand half beyond either end of the track. */
export function getCreditScoreRange(position: number, trackWidth: number): CreditScoreRange {
  const percent = ((position + HANDLE_SIZE / 2) / trackWidth) * 100;
  const above = ranges.findLastIndex((_, bars) => bars > 0 && percent >= barWidthsPercentage(bars));
  return ranges[Math.max(above, 0)]!;
}

/** The place in the middle of a range, for whoever moves the handle without a finger. */
export function getPlaceOfRange(range: CreditScoreRange, trackWidth: number): number {
  const bars = ranges.indexOf(range);
  const start = bars === 0 ? 0 : barWidthsPercentage(bars);
  const end = bars === ranges.length - 1 ? 100 : barWidthsPercentage(bars + 1);
  return (((start + end) / 2) * trackWidth) / 100 - HANDLE_SIZE / 2;
}
