import { redactSensitiveParams } from '@/analytics/redaction';
import type { LinkExit } from '@/platform/bankLink';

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

/** How the user left the bank's pages, with all that the service says about it. That may repeat tokens, too. */
export function exitWithoutSecrets(exit: LinkExit) {
  const { metadata, ...record } = withoutSecrets(exit);
  return {
    ...record,
    metadata: { ...(metadata as object), metadataJson: redacted(exit.metadata.metadataJson) },
  };
}

function redacted(text = '') {
  try {
    return JSON.stringify(redactSensitiveParams(JSON.parse(text)));
  } catch {
    return undefined;
  }
}
