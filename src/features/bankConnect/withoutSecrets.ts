const secrets = ['linkToken', 'publicToken', 'metadataJson'];

/** A record of the bank link as it may be logged: without tokens, and without the text that repeats them. */
export const withoutSecrets = (record: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([name]) => !secrets.includes(name))
      .map(([name, value]) => [
        name,
        name === 'metadata' && value && typeof value === 'object' ? withoutSecrets(value) : value,
      ]),
  );
