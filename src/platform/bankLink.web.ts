/*
 * Loads the bank's pages when a session is opened, and hands them the function that tells
 * subscribers of each step. If loading fails, the session ends through onExit with NOT_OPENED.
 */
import type { BankLink, LinkEvent } from './bankLink';

const handlers = new Set<(event: LinkEvent) => void>();
const tell = (event: LinkEvent) => {
  for (const handle of [...handlers]) handle(event);
};

export const bankLink: BankLink = {
  open(session) {
    import('./bankLinkPages.web').then(
      ({ openBankPages }) => openBankPages(session, tell),
      ({ message }: Error) =>
        session.onExit({
          error: { errorCode: 'NOT_OPENED', errorType: 'API_ERROR', errorMessage: message },
          metadata: {},
        }),
    );
  },

  onEvent(handle) {
    handlers.add(handle);
    return () => void handlers.delete(handle);
  },
};
