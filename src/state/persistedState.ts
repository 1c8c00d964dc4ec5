let flush: () => Promise<unknown> = async () => {};

export const bindPersistor = (persistor: { flush(): Promise<unknown> }) => {
  flush = () => persistor.flush();
};

/** Writes every pending change of every slice, and completes when all is written. */
export const flushPersistedState = () => flush();
