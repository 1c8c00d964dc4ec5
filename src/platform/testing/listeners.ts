const every: Set<unknown>[] = [];

/** Those who wait to hear of one thing that happens to the device. */
export function listeners<T>() {
  const handlers = new Set<(value: T) => void>();
  every.push(handlers);

  return {
    add(handler: (value: T) => void) {
      handlers.add(handler);
      return () => void handlers.delete(handler);
    },
    tell(value: T) {
      for (const handler of [...handlers]) handler(value);
    },
    has: (handler: (value: T) => void) => handlers.has(handler),
    get areListening() {
      return handlers.size > 0;
    },
  };
}

export function dropListeners() {
  for (const handlers of every) handlers.clear();
}
