/** For what must never disturb its caller: a failure, thrown or rejected, ends here. */
export function quietly(act: () => unknown) {
  try {
    Promise.resolve(act()).catch(() => {});
  } catch {}
}
