/*
 * Signs a seeded person in against the test backend and writes the resulting session to the
 * device's storage, which must happen before the app starts and reads it.
 */
import type { Backend } from '@backend/backend';
import { people } from '@backend/people';
import { device } from '@/platform/testing/device';

/** Leaves on the device what an earlier sign-in would have left. */
export async function signIn(backend: Backend, who: string) {
  const person = people(backend).find(who);
  if (!person) throw new Error(`Nobody is called ${who}`);
  const ask = (path: string, body: object) =>
    backend.handle({ method: 'post', path, query: {}, headers: { 'device-id': 'device-1' }, body });

  await ask('api/v1/email_authentications', { email: person.email, device_token: 'd' });
  // Must follow the request above, which leaves the code in the outbox; pop takes the newest.
  const session = await ask('mobile_sessions', {
    fallback_code: backend.outbox.pop()!.code,
    device_token: 'd',
  });
  const [cookie = ''] = session.headers['set-cookie'] as string[];
  device.storage.set('shared', JSON.stringify({ authenticated: 'true', deviceId: '"app-device"' }));
  // Takes what stands between the first equals sign and the next semicolon: 'a=b; Path=/' gives
  // 'b'.
  device.secureStorage.set('fenu_shared_apiAuthToken', /=([^;]+)/.exec(cookie)![1]!);
  device.secureStorage.set('fenu_shared_csrfToken', (session.body as { csrfToken: string }).csrfToken);
}
