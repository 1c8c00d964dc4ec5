/**
 * Does small sums without keeping state: zeros in front of a text that is never shortened, bounds,
 * steps and random whole numbers.
 */
export function pad(value: number | string, length = 2): string {
  return String(value).padStart(length, '0');
}

export function isEven(value: number): boolean {
  return value % 2 === 0;
}

export function forceBetweenMinMax(minimum = 0, maximum: number | undefined, value: number): number {
  // The maximum is checked first, so it wins for a value above it even if the minimum is higher.
  if (maximum !== undefined && value > maximum) return maximum;
  return Math.max(value, minimum);
}

/** The next multiple of the step, upwards unless told otherwise. */
export function roundToIncrement(value: number, step: number, isRoundingDown?: boolean): number {
  return (isRoundingDown ? Math.floor : Math.ceil)(value / step) * step;
}

/** Never gives the maximum itself. */
export function getRandomInt(minimum: number, maximum: number): number {
  // Rounding the bounds inwards keeps fractions out: 0.5 starts at 1.
  const lowest = Math.ceil(minimum);
  return lowest + Math.floor(Math.random() * (Math.floor(maximum) - lowest));
}
