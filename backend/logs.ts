/*
 * Keeps what the app reports in one list in memory, shared by the routes below, each of which
 * stamps its records with a kind and the backend's time.
 */
import { type BackendModule, open, refuse } from './backend';

/** What the app logs. It can be read back at _backend/log, the newest last. */
export const logs: BackendModule = backend => {
  const log: { kind: string; at: string; record: any }[] = [];
  const LONGEST = 5000;

  const keep = (kind: string) =>
    open(({ body }) => {
      // Takes the attributes of a JSON:API body, or else the body as it is.
      const record = body?.data?.attributes ?? body;
      if (!record || Object.keys(record).length === 0) throw refuse(422, { error: 'empty_record' });
      log.push({ kind, at: backend.now().toISOString(), record });
      // The limit counts all kinds together, so a busy kind can push out the records of a quiet
      // one.
      if (log.length > LONGEST) log.shift();
    });

  return {
    'POST api/v1/interactions': keep('interaction'),
    'POST api/v1/fenu_actions': keep('fenu_action'),
    'POST api/v1/app_opens': keep('app_open'),
    'POST api/v1/flow_logs': keep('flow_log'),
    'PATCH api/v1/flow_logs/finish': keep('flow_log_finished'),
    'POST api/v1/flow_tracking_events': keep('flow_tracking_event'),
    'GET _backend/log': open(({ query: { kind } }) => log.filter(entry => !kind || entry.kind === kind)),
  };
};
