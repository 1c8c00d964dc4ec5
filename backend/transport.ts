import type { Backend, Incoming, Outgoing } from './backend';

type Request = { method: string; url: string; headers: Record<string, string>; body?: string };

const parse = (body?: string) => {
  if (!body) return {};
  try {
    return JSON.parse(body);
  } catch {
    return {};
  }
};

export function toIncoming({ method, url, headers, body }: Request): Incoming {
  const { pathname, searchParams } = new URL(url, 'http://localhost');
  return {
    method: method.toLowerCase(),
    path: pathname.replace(/^\/+/, ''),
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])),
    body: parse(body),
  };
}

/** A text goes as it stands, everything else as JSON. */
export const toBody = ({ body }: Outgoing) => (typeof body === 'string' ? body : JSON.stringify(body));

/** Answers the app's requests in its own process, for tests. */
export const inProcess =
  (backend: Backend) =>
  async (
    request: Request,
  ): Promise<{ status: number; headers: Outgoing['headers']; body: string; url: string }> => {
    const answer = await backend.handle(toIncoming(request));
    return { status: answer.status, headers: answer.headers, body: toBody(answer), url: request.url };
  };
