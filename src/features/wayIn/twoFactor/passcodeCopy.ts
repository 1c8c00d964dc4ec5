/** For screen readers. */
export const passcodeCopy = {
  DIGIT: (place: number, count: number) => `Digit ${place} of ${count}`,
} as const;
