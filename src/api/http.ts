import { type Answer, type Configuration, exchange, HttpError, METHOD, type Method } from './exchange';
import { requestHeaders } from './headers';

type Interceptors = {
  beforeSend(configuration: Configuration): Promise<Configuration>;
  afterAnswer(answer: Answer, configuration: Configuration): Promise<Answer>;
  /** May turn the failure into an answer, or throw it on. */
  afterFailure(error: HttpError): Promise<Answer>;
};

let interceptors: Interceptors = {
  // Until the session's machinery is installed, a request only says which app it comes from.
  beforeSend: async configuration => ({
    ...configuration,
    headers: { ...configuration.headers, ...requestHeaders({}) },
  }),
  afterAnswer: async answer => answer,
  afterFailure: async error => {
    throw error;
  },
};

type Options = Pick<Configuration, 'params' | 'headers' | 'waits' | 'logsIn' | 'asBase64'>;

const toContent = (body: unknown): Pick<Configuration, 'body' | 'form'> => {
  if (body === undefined) return {};
  if (body instanceof FormData) return { form: body };
  return { body: typeof body === 'string' ? body : JSON.stringify(body) };
};

const send =
  (method: Method) =>
  <Data>(path: string, body?: unknown, options?: Options) =>
    request<Data>({ ...options, method, path, ...toContent(body) });

/** The one client through which the app reaches its backend. It never retries. */
export const http = {
  get: <Data>(path: string, options?: Options) => request<Data>({ ...options, method: METHOD.GET, path }),
  delete: <Data>(path: string, { body, ...options }: Options & { body?: unknown } = {}) =>
    request<Data>({ ...options, method: METHOD.DELETE, path, ...toContent(body) }),
  post: send(METHOD.POST),
  put: send(METHOD.PUT),
  patch: send(METHOD.PATCH),
  /** Sends what an earlier call's configuration describes. */
  request,
  intercept(installed: Interceptors) {
    interceptors = installed;
  },
};

async function request<Data>(configuration: Configuration): Promise<Answer<Data>> {
  const prepared = await interceptors.beforeSend(configuration);
  try {
    return (await interceptors.afterAnswer(await exchange(prepared), prepared)) as Answer<Data>;
  } catch (error) {
    if (!(error instanceof HttpError)) throw error;
    return (await interceptors.afterFailure(error)) as Answer<Data>;
  }
}
