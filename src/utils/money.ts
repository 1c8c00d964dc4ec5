/** `part` of `whole` in percent, never above `maximum`. Nothing of nothing is 0. */
export function calculatePercentage(part: number, whole: number, maximum?: number): number {
  const percentage = whole === 0 ? 0 : (part / whole) * 100;
  return maximum ? Math.min(percentage, maximum) : percentage;
}
