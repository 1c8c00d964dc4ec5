/*
 * Builds a backend whose every call comes from one chosen person, and gives tests a short way to
 * ask it things. An answer other than 200 is thrown as it is, so a test can catch it and look at
 * its status and body.
 */
import { type BackendModule, type BackendOptions, createBackend } from './backend';
import { people } from './people';

/** A backend in which one person is signed in, for tests of what it answers. */
export function signIn(who: string, modules: BackendModule[], options: BackendOptions = {}) {
  const backend = createBackend(modules, { print: console.error, ...options });
  const person = people(backend).find(who)!;
  // Replaces the real check, so requests need no token or headers.
  backend.identify = () => ({ userId: person.id, mayWrite: true });

  return {
    backend,
    person,
    /** "GET api/v1/logins?include=accounts" */
    async ask(request: string, body: Record<string, unknown> = {}): Promise<any> {
      const [method = '', address = ''] = request.split(' ');
      const { pathname, searchParams } = new URL(address, 'http://fenu.test/');
      const query = Object.fromEntries(searchParams);
      const path = pathname.slice(1);
      const answer = await backend.handle({ method: method.toLowerCase(), path, query, headers: {}, body });
      if (answer.status !== 200) throw answer;
      return answer.body;
    },
  };
}
