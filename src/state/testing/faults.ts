// In tests this stands in the place of `@/state/faults`: a fault that nobody expected fails the test it happens in.
const faults: unknown[] = [];
let report: (error: unknown) => void = () => {};

export const reportFault = (error: unknown) => {
  faults.push(error);
  report(error);
};

export const onFault = (handle: typeof report) => {
  report = handle;
};

/** What has gone wrong since it was last asked for. A test that breaks something on purpose looks at it, and is fine. */
export const takeFaults = () => faults.splice(0);
