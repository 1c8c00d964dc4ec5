import type { BankLink, LinkEvent } from './bankLink';

const kit = (): typeof import('react-native-plaid-link-sdk') => require('react-native-plaid-link-sdk');

const handlers = new Set<(event: LinkEvent) => void>();
const tell = (event: LinkEvent) => {
  for (const handle of [...handlers]) handle(event);
};

export const bankLink: BankLink = {
  open({ token, onSuccess, onExit }) {
    const start = async () => {
      const onEvent = ({ eventName, metadata }: { eventName: string; metadata: object }) =>
        tell({ eventName, metadata: { ...metadata } });
      const session = await kit().createPlaidLinkSession({ token, onSuccess, onExit, onEvent });
      await session.open();
    };
    // A session that can't begin has ended.
    start().catch(error => {
      const errorMessage = error instanceof Error ? error.message : String(error);
      onExit({ error: { errorCode: 'NOT_OPENED', errorType: 'API_ERROR', errorMessage }, metadata: {} });
    });
  },

  onEvent(handle) {
    handlers.add(handle);
    return () => void handlers.delete(handle);
  },
};
