import type { Incoming, Outgoing } from './transport';

/** What a path can be made to do instead of its work. */
export const behaviours = {
  challenge: 'demands a code by text message first',
  refuse: 'answers 422 with a list of errors',
  unauthorised: 'answers 401',
  error: 'answers 500',
  nonsense: 'answers 200 with a body that fits nothing',
  empty: 'answers 200 with an empty record',
  slow: 'does its work after delayMs',
  silent: 'never answers',
  offline: 'breaks the connection',
  lost: 'does its work, and breaks the connection before it answers',
};
export type Behaviour = keyof typeof behaviours;

export type Switch = {
  /** The start of a path, without its leading slash; "" is every path. */
  path: string;
  behaviour: Behaviour;
  method?: string;
  /** How many calls it holds for; without it, until it is taken off. */
  times?: number;
  delayMs?: number;
  body?: unknown;
};

const answers: Partial<Record<Behaviour, Outgoing>> = {
  refuse: { status: 422, headers: {}, body: { errors: [{ field: 'base', code: 'refused' }] } },
  unauthorised: { status: 401, headers: {}, body: { error: 'unauthenticated' } },
  error: { status: 500, headers: {}, body: '<html>Internal Server Error</html>' },
  nonsense: { status: 200, headers: {}, body: { surprise: [null, 7, { data: 'x' }] } },
  empty: { status: 200, headers: {}, body: {} },
};

export class BrokenConnection extends Error {}

export function createSwitches() {
  const list: Switch[] = [];

  return {
    list,
    force(path: string, behaviour: Behaviour, options: Partial<Switch> = {}) {
      list.push({ ...options, path: path.replace(/^\/+/, ''), behaviour });
    },
    /** The forced answer, or nothing when the call may go on. After "challenge" and "lost" it goes on, too. */
    async apply(
      { method, path }: Incoming,
      hasCode = false,
    ): Promise<Outgoing | 'challenge' | 'lost' | undefined> {
      const plainPath = path.replace(/^\/+/, '');
      // Whoever has turned everything off must be able to turn it on again.
      if (plainPath.startsWith('_backend')) return undefined;
      const found = list.find(
        each =>
          plainPath.startsWith(each.path) &&
          (!each.method || each.method.toLowerCase() === method.toLowerCase()) &&
          // Whoever brings a code has been challenged already.
          !(hasCode && each.behaviour === 'challenge'),
      );
      if (!found) return undefined;
      if (found.times !== undefined && --found.times <= 0) list.splice(list.indexOf(found), 1);

      const { behaviour, delayMs = 5000, body } = found;
      if (behaviour === 'challenge' || behaviour === 'lost') return behaviour;
      if (behaviour === 'silent') return new Promise(() => {});
      if (behaviour === 'offline') throw new BrokenConnection();
      if (behaviour === 'slow') {
        await new Promise(resolve => setTimeout(resolve, delayMs));
        return undefined;
      }
      const answer = answers[behaviour];
      return answer && { ...answer, body: body ?? answer.body };
    },
  };
}
