import { httpTransport } from '@/platform/httpTransport';

/** Posts to a service that is not the backend: nothing of the backend's session or headers goes there. */
export async function outsidePost(url: string, headers: Record<string, string>, body: unknown) {
  const { status } = await httpTransport.send({ method: 'post', url, headers, body: JSON.stringify(body) });
  if (status < 200 || status > 299) throw new Error(`Request failed with status code ${status}`);
}
