/*
 * Sends requests from a browser with `fetch`, forms and plain bodies alike. Cookies travel under
 * names of their own: `toSendable` renames the header that goes out, and `fromReceived` turns the
 * one that comes in back into the list that callers expect.
 */
import type { HttpResponse, HttpTransport } from './httpTransport';
import { readBody } from './responseBody';

// A browser lets no script set "Cookie" or read "Set-Cookie": the server of the local backend knows these names.
const COOKIE = 'X-Fenu-Cookie';
/**
 * In lower case, because `Headers` hands out names that way and `fromReceived` compares them
 * exactly.
 */
const SET_COOKIE = 'x-fenu-set-cookie';

const toSendable = (headers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase() === 'cookie' ? COOKIE : name, value]),
  );

const fromReceived = (received: Headers) => {
  const headers: HttpResponse['headers'] = {};
  received.forEach((value, name) => {
    // The value is a JSON list, so commas in a cookie's date need no care here.
    if (name === SET_COOKIE) headers['set-cookie'] = JSON.parse(value);
    else headers[name] = value;
  });
  return headers;
};

export const httpTransport: HttpTransport = {
  async send({ method, url, headers, body, form, asBase64, signal }) {
    const response = await fetch(url, {
      method: method.toUpperCase(),
      headers: toSendable(headers),
      body: method === 'get' ? undefined : (form ?? body),
      credentials: 'omit',
      signal,
    });
    return {
      status: response.status,
      headers: fromReceived(response.headers),
      body: await readBody(response, asBase64),
      url: response.url,
    };
  },

  toPart: async ({ address, name, type }) => new File([await (await fetch(address)).blob()], name, { type }),
};
