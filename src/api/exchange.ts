import { type HttpResponse, httpTransport } from '@/platform/httpTransport';
import { getBaseURL } from '@/state/baseUrl';

export const METHOD = { POST: 'post', GET: 'get', PATCH: 'patch', PUT: 'put', DELETE: 'delete' } as const;
export type Method = (typeof METHOD)[keyof typeof METHOD];

export type Configuration = {
  method: Method;
  path: string;
  baseURL?: string;
  /** Absent and null values are left out of the address. */
  params?: Record<string, unknown>;
  headers?: Record<string, string>;
  body?: string;
  /** In place of a body, for files. */
  form?: FormData;
  /** It asks for a file, which comes in Base64. */
  asBase64?: boolean;
  /**
   * It may take as long as it needs, as an upload does. Any other call that gets no answer for long fails as it does
   * without a connection: nothing in the app is kept waiting for ever.
   */
  waits?: boolean;
  /** It signs somebody in, whoever is signed in now: it speaks for nobody else, and its session is the next one. */
  logsIn?: boolean;
};

export type Answer<Data = unknown> = {
  status: number;
  headers: HttpResponse['headers'];
  data: Data;
  url: string;
};

/** Why a call failed: nobody answered, or what the answer said. */
export type FailureKind = 'no_answer' | 'not_signed_in' | 'refused' | 'out_of_order' | 'nonsense';

/** After any other failure the money may have moved all the same. */
export const isPlainNo = (kind?: FailureKind) => kind === 'refused' || kind === 'not_signed_in';

export class HttpError extends Error {
  constructor(
    message: string,
    readonly configuration: Configuration,
    readonly answer?: Answer,
  ) {
    super(message);
  }

  get kind(): FailureKind {
    const status = this.answer?.status;
    if (!status) return 'no_answer';
    if (status < 300) return 'nonsense';
    if (status === 401) return 'not_signed_in';
    // Too late, or in the way of another: neither says that nothing has been done.
    return status >= 500 || status === 408 || status === 409 ? 'out_of_order' : 'refused';
  }
}

/** Sends one request and reads its answer. Without one, or with any but a good one, it fails. */
export async function exchange(configuration: Configuration): Promise<Answer> {
  const { method, headers, body, form, asBase64 } = configuration;
  const hasJsonBody = body !== undefined && !headers?.['Content-Type'];
  const silence = new AbortController();
  const sent = httpTransport.send({
    method,
    url: toUrl(configuration),
    headers: { ...headers, ...(hasJsonBody && { 'Content-Type': 'application/json' }) },
    body,
    form,
    asBase64,
    signal: silence.signal,
  });
  const response = await (configuration.waits ? sent : unlessSilent(sent, silence)).catch(error => {
    throw new HttpError(error?.message || 'Network Error', configuration);
  });

  const isGood = response.status >= 200 && response.status <= 299;
  const { isReadable, data } =
    asBase64 && isGood ? { isReadable: true, data: response.body } : parse(response.body);
  const answer = { ...response, data };
  if (!isGood) {
    throw new HttpError(`Request failed with status code ${response.status}`, configuration, answer);
  }
  // The page of a public network, say, that wants a log-in of its own first.
  if (!isReadable) throw new HttpError('The answer can not be read', configuration, answer);
  return answer;
}

const LONGEST_SILENCE = 20_000;

function unlessSilent<Result>(sent: Promise<Result>, silence: AbortController) {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error('No answer'));
      silence.abort();
    }, LONGEST_SILENCE);
  });
  return Promise.race([sent, end]).finally(() => clearTimeout(timer));
}

function toUrl({ baseURL = getBaseURL(), path, params = {} }: Configuration) {
  const query = Object.entries(params).flatMap(([name, value]) => {
    const values = Array.isArray(value) ? value.map(each => [`${name}[]`, each]) : [[name, value]];
    return values
      .filter(([, each]) => each != null)
      .map(([key, each]) => `${key}=${encodeURIComponent(each)}`);
  });
  const address = `${baseURL.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  return query.length ? `${address}${address.includes('?') ? '&' : '?'}${query.join('&')}` : address;
}

function parse(body: string): { isReadable: boolean; data: unknown } {
  if (!body) return { isReadable: true, data: undefined };
  try {
    return { isReadable: true, data: JSON.parse(body) };
  } catch {
    return { isReadable: false, data: body };
  }
}
