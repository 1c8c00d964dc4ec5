/*
 * Opens bank sessions through the Plaid kit and leaves the blanks out of what it tells. Success
 * and exit go to whoever opened the session, steps to all subscribers.
 */
import type { BankLink, LinkEvent } from './bankLink';

const kit = (): typeof import('react-native-plaid-link-sdk') => require('react-native-plaid-link-sdk');

const handlers = new Set<(event: LinkEvent) => void>();
const tell = (event: LinkEvent) => {
  // The copy fixes who hears this event, even if a handler subscribes or unsubscribes meanwhile.
  for (const handle of [...handlers]) handle(event);
};

/** The kit has no word for what is absent: it sends "" and {}. */
function told<Value>(value: Value): Value | undefined {
  if (value === '') return undefined;
  // Numbers, booleans, null and arrays pass unchanged, so blanks inside a list's items stay.
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return value;
  const fields = Object.entries(value).flatMap(([name, field]) => {
    const known = told(field);
    return known === undefined ? [] : [[name, known]];
  });
  // An object with nothing but blanks is blank too: { id: '', name: '' } becomes undefined.
  return fields.length ? Object.fromEntries(fields) : undefined;
}

export const bankLink: BankLink = {
  open({ token, onSuccess, onExit }) {
    const start = async () => {
      const onEvent = ({ eventName, metadata }: { eventName: string; metadata: object }) =>
        tell({ eventName, metadata: { ...told(metadata) } });
      const session = await kit().createPlaidLinkSession({
        token,
        onSuccess: success => onSuccess({ ...success, metadata: { ...told(success.metadata) } }),
        // Spreading undefined gives {}, so metadata is an object even when blank, while a blank
        // error becomes undefined.
        onExit: ({ error, metadata }) => onExit({ error: told(error), metadata: { ...told(metadata) } }),
        onEvent,
      });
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
