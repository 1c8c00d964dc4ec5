/** Hands something to a sink. The sink's failure, thrown or rejected, stays with it, and nobody waits. */
export const quietly = (toSink: () => unknown) => {
  try {
    Promise.resolve(toSink()).catch(() => {});
  } catch {}
};
