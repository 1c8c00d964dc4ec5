let report: (error: unknown) => void = () => {};

/** Reports a fault of our own that nobody else will see: a worker or a transform that threw. */
export const reportFault = (error: unknown) => report(error);

/** The app says where faults go; below it stands nothing that could send them. */
export const onFault = (handle: typeof report) => {
  report = handle;
};
