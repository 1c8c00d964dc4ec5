/**
 * Makes a builder of sample records from what makes their usual fields. What a caller names takes a field's place as a
 * whole; a field that is named without a value goes.
 */
export const build =
  <Sample extends object>(toDefaults: () => Sample) =>
  (overrides: Partial<Sample> = {}): Sample =>
    Object.fromEntries(
      Object.entries({ ...toDefaults(), ...overrides }).filter(([, value]) => value !== undefined),
    ) as Sample;
