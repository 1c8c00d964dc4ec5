import type { HttpResponse, HttpTransport } from './httpTransport';

// A phone joins several cookies with commas, which dates contain too: only "name=" starts a new cookie.
const toCookies = (joined: string) => joined.split(/,\s*(?=[^;,=\s]+=)/);

export const httpTransport: HttpTransport = {
  async send({ method, url, headers, body }) {
    const response = await fetch(url, {
      method: method.toUpperCase(),
      headers,
      body: method === 'get' ? undefined : body,
      credentials: 'omit',
    });
    const received: HttpResponse['headers'] = {};
    response.headers.forEach((value, name) => {
      const lowerCase = name.toLowerCase();
      received[lowerCase] = lowerCase === 'set-cookie' ? toCookies(value) : value;
    });
    return { status: response.status, headers: received, body: await response.text(), url: response.url };
  },
};
