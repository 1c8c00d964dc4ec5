import { type Backend, type BackendModule, type Call, open, refuse, reply } from '../backend';

type Entry = {
  kind: string;
  /** When it arrived. */
  at: string;
  userId?: string;
  record: any;
};

// Not among what is kept over a restart: the log is long, and would be written anew with every request.
const entries = new WeakMap<Backend, Entry[]>();
const LONGEST = 5000;

/** Everything that this backend was told of what its users do, the newest last. */
export function logOf(backend: Backend): Entry[] {
  if (!entries.has(backend)) entries.set(backend, []);
  return entries.get(backend)!;
}

type Listener = (entry: Entry) => void;
const listeners = new WeakMap<Backend, Listener[]>();

/** Some things that the app logs change what the backend says afterwards. */
export const onLog = (backend: Backend, listener: Listener) =>
  void listeners.set(backend, [...(listeners.get(backend) ?? []), listener]);

export function addToLog(backend: Backend, kind: string, record: object, call: Call) {
  const log = logOf(backend);
  const { userId } = backend.identify(call);
  const entry = { kind, at: backend.now().toISOString(), userId, record };
  log.push(entry);
  for (const listener of listeners.get(backend) ?? []) listener(entry);
  if (log.length > LONGEST) log.shift();
}

/** What the app logs. It can be read at _backend/log, all or one kind: _backend/log?kind=interaction. */
export const logs: BackendModule = backend => {
  const keep = (kind: string, ...required: string[]) =>
    open(call => {
      const record = call.body?.data?.attributes ?? call.body;
      const missing = required.filter(field => !record?.[field]);
      if (missing.length)
        throw refuse(422, { errors: missing.map(field => ({ field, message: 'missing' })) });
      addToLog(backend, kind, record, call);
    });

  return {
    'POST api/v1/interactions': keep('interaction', 'category'),
    'POST api/v1/fenu_actions': keep('fenu_action', 'category'),
    'POST api/v1/app_opens': keep('app_open', 'source'),
    'POST api/v1/flow_logs': keep('flow_log', 'name'),
    'PATCH api/v1/flow_logs/finish': keep('flow_log_finished', 'name', 'finished_at'),
    'POST api/v1/flow_tracking_events': keep('flow_tracking_event', 'stage', 'flow'),
    // Written out for people: browsers show it as it stands.
    'GET _backend/log': open(({ query: { kind } }) =>
      reply(
        JSON.stringify(
          logOf(backend).filter(entry => !kind || entry.kind === kind),
          null,
          2,
        ),
      ),
    ),
  };
};
