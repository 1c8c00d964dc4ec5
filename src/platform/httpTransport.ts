export type HttpRequest = {
  method: 'get' | 'post' | 'put' | 'patch' | 'delete';
  url: string;
  headers: Record<string, string>;
  body?: string;
  /** In place of a body. It says itself what it holds. */
  form?: FormData;
  /** It asks for a file: the body of a good answer comes in Base64. A text would ruin the bytes. */
  asBase64?: boolean;
  /** Ends it: a request that nobody waits for would keep its connection. */
  signal?: AbortSignal;
};

/** A file on the device, and what the receiver is told of it. */
export type SentFile = { address: string; name: string; type: string };

/** Header names are in lower case; "set-cookie" is a list. */
export type HttpResponse = {
  status: number;
  headers: Record<string, string | string[]>;
  body: string;
  /** The address that answered in the end, after redirects. */
  url: string;
};

export type HttpTransport = {
  /** Fails only when no answer came. It attaches no cookies of the device's own. */
  send(request: HttpRequest): Promise<HttpResponse>;
  /** A part of a form. */
  toPart(file: SentFile): Promise<Blob>;
};

export declare const httpTransport: HttpTransport;
