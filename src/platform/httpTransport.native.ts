/*
 * Sends requests from a phone and brings the answers into one shape, with lower-case header names
 * and cookies as a list. `send` hands a request with a form to `sendForm`, which uses
 * `XMLHttpRequest`, and any other to `fetch`; both pass their headers through `toReceived`. An
 * error status is no failure on either path: a 500 resolves like a 200.
 */
import type { HttpRequest, HttpResponse, HttpTransport } from './httpTransport';
import { readBody } from './responseBody';

// A phone joins several cookies with commas, which dates contain too: only "name=" starts a new cookie.
const toCookies = (joined: string) => joined.split(/,\s*(?=[^;,=\s]+=)/);

function toReceived(headers: Iterable<[name: string, value: string]>) {
  const received: HttpResponse['headers'] = {};
  for (const [name, value] of headers) {
    const lowerCase = name.toLowerCase();
    received[lowerCase] = lowerCase === 'set-cookie' ? toCookies(value) : value;
  }
  return received;
}

/** `fetch` can't read files of the device; this request does so while it sends them. */
const sendForm = ({ method, url, headers, form, signal }: HttpRequest) =>
  new Promise<HttpResponse>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method.toUpperCase(), url);
    // Like `credentials: 'omit'` for `fetch`: cookies go out only as the caller's own header.
    request.withCredentials = false;
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.onload = () => {
      const lines = request.getAllResponseHeaders().split(/\r?\n/);
      const received = lines.flatMap((line): [string, string][] => {
        // Only the first colon separates, since a value may hold more: "Date: 10:30" gives "Date"
        // and "10:30". The empty line after the last header has no colon and drops out.
        const colon = line.indexOf(':');
        return colon > 0 ? [[line.slice(0, colon), line.slice(colon + 1).trim()]] : [];
      });
      resolve({
        status: request.status,
        headers: toReceived(received),
        body: request.responseText,
        url: request.responseURL || url,
      });
    };
    // A timeout and an abort reject with this same error, so callers can't tell them from a lost
    // connection.
    request.onerror = () => reject(new TypeError('Network request failed'));
    request.ontimeout = request.onerror;
    request.onabort = request.onerror;
    signal?.addEventListener('abort', () => request.abort());
    request.send(form);
  });

export const httpTransport: HttpTransport = {
  async send(request) {
    if (request.form) return sendForm(request);
    const { method, url, headers, body, signal } = request;
    // A body that comes with "get" is dropped, because `fetch` refuses such a request.
    const response = await fetch(url, {
      method: method.toUpperCase(),
      headers,
      body: method === 'get' ? undefined : body,
      credentials: 'omit',
      signal,
    });
    // Pairs are the shape in which `toReceived` takes the headers of both paths.
    const received: [string, string][] = [];
    response.headers.forEach((value, name) => void received.push([name, value]));
    return {
      status: response.status,
      headers: toReceived(received),
      body: await readBody(response, request.asBase64),
      url: response.url,
    };
  },

  /** A phone's form takes the file by its address. */
  toPart: async ({ address, ...file }) => ({ uri: address, ...file }) as unknown as Blob,
};
