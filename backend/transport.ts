/** A request as it reaches the backend. Header names are in lower case; a JSON body is parsed. */
export type Incoming = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: Record<string, any>;
  /** Whoever asked waits for the answer no more. */
  isGone?: () => boolean;
};

export type Outgoing = { status: number; headers: Record<string, string | string[]>; body: unknown };

type Request = {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
  form?: FormData;
};

/** What a form brings for a file. */
export type SentFile = { name: string; type: string; size: number };

const readForm = (form: FormData) => {
  const fields: Record<string, string | SentFile> = {};
  form.forEach((value, field) => {
    fields[field] =
      typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size };
  });
  return fields;
};

const parse = (body?: string) => {
  if (!body) return {};
  try {
    return JSON.parse(body);
  } catch {
    return {};
  }
};

export function toIncoming({ method, url, headers, body, form }: Request): Incoming {
  const { pathname, searchParams } = new URL(url, 'http://localhost');
  return {
    method: method.toLowerCase(),
    path: pathname.replace(/^\/+/, ''),
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])),
    body: form ? readForm(form) : parse(body),
  };
}

/** Texts and files go as they stand, everything else as JSON. */
export const toBody = ({ body }: Outgoing) =>
  typeof body === 'string' || body instanceof Uint8Array ? body : JSON.stringify(body);

/** Answers the app's requests in its own process, for tests. */
export const inProcess =
  (backend: { handle(request: Incoming): Promise<Outgoing> }) =>
  async (
    request: Request,
  ): Promise<{ status: number; headers: Outgoing['headers']; body: string; url: string }> => {
    const answer = await backend.handle(toIncoming(request));
    return { status: answer.status, headers: answer.headers, body: String(toBody(answer)), url: request.url };
  };
