import { type Behaviour, BrokenConnection, createSwitches, type Switch } from './switches';
import type { Incoming, Outgoing } from './transport';

/** What a route knows of the call it answers. */
export type Call = Incoming & {
  params: Record<string, string>;
  /** The signed-in user's id. Routes that are not `open` are only called with one. */
  userId: string;
  deviceId: string;
};

type Answer = Outgoing | object | string | number | boolean | null | undefined;
type Handler = (call: Call) => Answer | Promise<Answer>;
type OpenRoute = { open: true; answer: Handler };
/** "METHOD path", with ":name" for the parts of the path that vary. */
type Routes = Record<string, Handler | OpenRoute>;
export type BackendModule = (backend: Backend) => Routes;

/** Whether a call is the repetition of one that was answered with the demand for a code. */
const carriesCode = ({ body, query }: Incoming) =>
  Boolean(body?.additional_authentication ?? query['additional_authentication[code]']);

type Message = { to: string; kind: 'email' | 'sms'; text: string; link?: string; code?: string };

export type Backend = {
  handle(request: Incoming): Promise<Outgoing>;
  /** Whether an address begins like one of its own: what else is there belongs to the app. */
  owns(path: string): boolean;
  now(): Date;
  /** A number from 0 to 1, given in tests. */
  random(): number;
  /** Plain data under a name: it survives a restart of the server, so it must be JSON. */
  keep<T extends object>(name: string, initial: () => T): T;
  /** Drops all that is kept under somebody's id. */
  forget(id: string): void;
  /** Sends an e-mail or a text message: it lands in the outbox and on the console. */
  send(message: Message): void;
  outbox: Message[];
  switches: Switch[];
  force(path: string, behaviour: Behaviour, options?: Partial<Switch>): void;
  /** Who is behind a request, and whether it proved that it may write. Set by the sessions module. */
  identify: (request: Incoming) => { userId?: string; mayWrite: boolean };
  /** Demands a code before the call goes on. Set by the step-up module. */
  challenge: (request: Incoming, userId?: string) => void;
  /** Does what has fallen due since the last call. Set by the jobs module. */
  catchUp: () => void;
  snapshot(): string;
};

/** Ends a call with a status of its own: `throw refuse(422, { errors: [...] })`. */
class Refusal extends Error {
  constructor(readonly answer: Outgoing) {
    super(`Refused with ${answer.status}`);
  }
}
export const refuse = (status: number, body: unknown = {}, headers = {}) =>
  new Refusal({ status, body, headers });

/** An answer with headers or a status of its own. */
export const reply = (body: unknown, { status = 200, headers = {} } = {}): Outgoing => ({
  status,
  headers,
  body,
});

/** A route that visitors may call too. */
export const open = (answer: Handler): OpenRoute => ({ open: true, answer });

export type BackendOptions = {
  now?: () => Date;
  random?: () => number;
  print?: (line: string) => void;
  saved?: string;
};

export function createBackend(
  modules: BackendModule[],
  { now = () => new Date(), random = Math.random, print = () => {}, saved }: BackendOptions = {},
): Backend {
  const kept: Record<string, object> = saved ? JSON.parse(saved) : {};
  const switches = createSwitches();

  const backend: Backend = {
    handle,
    owns: path => roots.has(rootOf(path)),
    now,
    random,
    keep<T extends object>(name: string, initial: () => T) {
      kept[name] ??= initial();
      return kept[name] as T;
    },
    forget(id) {
      for (const records of Object.values(kept) as Record<string, unknown>[]) {
        if (!Array.isArray(records)) delete records[id];
      }
    },
    send(message) {
      backend.outbox.push(message);
      print(
        `✉  ${message.kind} to ${message.to}: ${message.text}${message.link ? `\n   ${message.link}` : ''}`,
      );
    },
    outbox: [],
    switches: switches.list,
    force: switches.force,
    identify: () => ({ mayWrite: true }),
    challenge: () => {},
    catchUp: () => {},
    snapshot: () => JSON.stringify(kept),
  };

  const routes = modules.flatMap(module => Object.entries(module(backend)).map(toRoute));
  // A fixed path goes before one with parameters, whichever module came first.
  routes.sort((a, b) => a.params.length - b.params.length);
  const roots = new Set(routes.map(({ path }) => rootOf(path)));

  async function handle(request: Incoming): Promise<Outgoing> {
    try {
      const askForCode = () => backend.challenge(request, backend.identify(request).userId);
      if (carriesCode(request)) askForCode();
      const forced = await switches.apply(request, carriesCode(request));
      if (forced === 'challenge') askForCode();
      else if (forced && forced !== 'lost') return forced;
      backend.catchUp();

      const found = findRoute(request);
      if (!found) return { status: 404, headers: {}, body: { error: 'not_found' } };
      const { userId, mayWrite } = backend.identify(request);
      if (!found.open && !userId) return { status: 401, headers: {}, body: { error: 'unauthenticated' } };
      if (!mayWrite && !found.open && request.method !== 'get') {
        return { status: 403, headers: {}, body: { error: 'csrf' } };
      }
      const call = {
        ...request,
        params: found.params,
        userId: userId ?? '',
        deviceId: request.headers['device-id'] ?? '',
      };
      const answer = toOutgoing(await found.answer(call));
      if (forced === 'lost') throw new BrokenConnection();
      return answer;
    } catch (error) {
      if (error instanceof Refusal) return error.answer;
      if (error instanceof BrokenConnection) throw error;
      print(
        `✗  ${request.method.toUpperCase()} /${request.path}: ${error instanceof Error ? error.stack : error}`,
      );
      return { status: 500, headers: {}, body: { error: 'internal' } };
    }
  }

  function findRoute({ method, path }: Incoming) {
    for (const route of routes) {
      const match = route.method === method && route.pattern.exec(path.replace(/^\/+/, ''));
      if (match) {
        const params = Object.fromEntries(
          route.params.map((name, i) => [name, decodeURIComponent(match[i + 1]!)]),
        );
        return { ...route, params };
      }
    }
    return undefined;
  }

  return backend;
}

const rootOf = (path: string) => path.replace(/^\/+/, '').split(/[/?]/)[0]!;

function toRoute([name, route]: [string, Handler | OpenRoute]) {
  const [method = '', path = ''] = name.split(' ');
  const params = [...path.matchAll(/:(\w+)/g)].map(match => match[1]!);
  const source = path
    .replace(/^\/+/, '')
    .split(/:\w+/)
    .map(text => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('([^/]+)');
  const { open: isOpen, answer } = typeof route === 'function' ? { open: false, answer: route } : route;
  return {
    method: method.toLowerCase(),
    path,
    pattern: new RegExp(`^${source}/?$`),
    params,
    open: isOpen,
    answer,
  };
}

function toOutgoing(answer: Answer): Outgoing {
  const isOutgoing =
    typeof answer === 'object' && answer && 'status' in answer && 'headers' in answer && 'body' in answer;
  return isOutgoing ? (answer as Outgoing) : { status: 200, headers: {}, body: answer ?? {} };
}

/** What a request says of the thing that it makes or changes, wrapped up or not. */
export const attributesOf = ({ body }: Pick<Incoming, 'body'>): Record<string, any> =>
  body.data?.attributes ?? body;
