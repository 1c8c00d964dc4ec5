/*
 * Follows a request for deletion through to its two ends: the account goes when the time is up, or
 * stays because its owner signed in again. Both tests start from asked(), whose clock is a
 * variable that wait moves forward.
 */
import { addDays } from 'date-fns';
import { modules } from '../modules';
import { people } from '../people';
import { signIn } from '../testing';

const page = 'users/current/delete';
const device = { device_token: 'phone' };

/** The saver has asked for their account to be deleted, on the first of March. */
async function asked() {
  let now = new Date(2027, 2, 1, 10);
  const { backend, person, ask } = signIn('saver', modules, { now: () => now, print: () => {} });
  // The redirect after the form reaches the test as a rejection, so a 303 here means success.
  await expect(ask(`POST ${page}`)).rejects.toMatchObject({ status: 303 });
  const { email, id } = person;
  const find = () => people(backend).find(email);
  // Moving the clock calls nothing by itself; the request after it gives the backend occasion to
  // end what is due.
  const wait = async (days: number) => {
    now = addDays(now, days);
    await ask('GET _backend/people');
  };
  return { backend, ask, id, email, find, wait };
}

it('deletes an account once nobody can change their mind, with all that was in it', async () => {
  const { backend, id, email, find, wait } = await asked();
  expect(backend.outbox).toHaveLength(1);
  // The deletion job takes 31 days, so after 30 the account still stands.
  await wait(30);
  expect(find()?.firstName).toBe('Maya');
  await wait(1);
  expect(find()).toBeUndefined();
  expect(backend.snapshot()).not.toMatch(/Torres|maya@fenu|900451001/);

  const { ask } = signIn('spender', modules, { saved: backend.snapshot(), now: backend.now });
  for (const list of ['loans', 'builder', 'direct_deposits'])
    await ask(`GET _backend/${list}`).catch(() => {});
  // The same email gets a new id, so nothing kept under the old one can pass to the newcomer.
  const newcomer = people(backend).add({ email });
  expect(newcomer.id).not.toBe(id);
  expect(find()).toBe(newcomer);
});

it('keeps the account of whoever signs in again', async () => {
  const { ask, email, find, wait } = await asked();
  await wait(20);
  const { token } = await ask('POST api/v1/personas/email_authentications', { ...device, email });
  await ask('POST mobile_sessions', { ...device, auth_token: token });
  // That makes 80 days since the request, well beyond the 31.
  await wait(60);
  expect(find()?.firstName).toBe('Maya');
});
