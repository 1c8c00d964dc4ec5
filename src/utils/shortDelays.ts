/** Named pauses, in milliseconds. */
export const shortDelays = { tiny: 500, small: 1000, medium: 1500 } as const;
