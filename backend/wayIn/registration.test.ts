/*
 * Tests how new people sign up and log in by mailed link or code, by sending requests straight to
 * a backend and reading its outbox. Each test builds its own backend, so accounts and mails do not
 * carry over. The order of steps matters within a test, because links and codes are read from the
 * newest mail.
 */
import { createBackend } from '../backend';
import { modules } from '../modules';
import { people } from '../people';
import { experimentSides } from '../shell/environment';

/**
 * The date of birth is late evening at GMT-0800, which is already 3 January in UTC. The account
 * must still say 2 January, as the first test checks.
 */
const ada = {
  email: 'ada@fenu.test',
  first_name: 'Ada',
  last_name: 'Lovelace',
  date_of_birth: 'Tue Jan 02 1990 23:35:12 GMT-0800',
  device_token: 'd',
};

function newBackend() {
  const backend = createBackend(modules);
  const ask = (path: string, body: object) =>
    backend.handle({ method: 'post', path, query: {}, headers: { 'device-id': 'd' }, body });
  /** Asks for a way in with an address that nobody has, and returns the token of the invitation. */
  const invite = async (email: string) => {
    await ask('api/v1/email_authentications', { email, device_token: 'd' });
    return new URL(backend.outbox.at(-1)!.link!).searchParams.get('token')!;
  };
  const logIn = async (auth_token: string) =>
    (await ask('mobile_sessions', { auth_token, device_token: 'd' })).status;
  return { backend, ask, invite, logIn };
}

it('logs a new user in by the link that invited the same address, once the account is there', async () => {
  const { backend, ask, invite, logIn } = newBackend();
  const token = await invite(ada.email);
  // Counted after the invitation, to show that signing up with its token sends no further mail.
  const mails = backend.outbox.length;
  expect((await ask('api/v1/users', { ...ada, auth_token: token })).status).toBe(200);
  expect(people(backend).find(ada.email)?.dateOfBirth).toBe('1990-01-02');
  expect(backend.outbox).toHaveLength(mails);
  expect(await logIn(token)).toBe(200);
  // The same token a second time: it is good for one log-in.
  expect(await logIn(token)).toBe(401);
});

it.each([
  ['somebody else’s new account', 'eve@fenu.test'],
  ['an account that exists', 'maya@fenu.test'],
])('opens no way into %s', async (_, email) => {
  const { backend, ask, invite, logIn } = newBackend();
  const token = await invite('mallory@fenu.test');
  // An invitation alone opens nothing while its address has no account.
  expect(await logIn(token)).toBe(401);

  const again = await invite('mallory@fenu.test');
  expect((await ask('api/v1/users', { ...ada, email, auth_token: again })).status).toBe(200);
  // The address differs from the invited one, so a code goes to the account's own address, and the
  // invitation's token still does not log in.
  expect(backend.outbox.at(-1)).toMatchObject({ to: email, code: expect.any(String) });
  expect(await logIn(again)).toBe(401);
});

it('says in every link that the onboarding is to come, until the first log-in', async () => {
  const { backend, ask, logIn } = newBackend();
  // A function, because the newest mail is another one after each request.
  const lastLink = () => new URL(backend.outbox.at(-1)!.link!).searchParams;
  const askAgain = () => ask('api/v1/email_authentications', { email: ada.email, device_token: 'd' });
  await ask('api/v1/users', ada);
  await askAgain();
  expect(lastLink().get('is_onboarding')).toBe('true');
  await logIn(lastLink().get('token')!);
  await askAgain();
  // Null means that the parameter is missing from the link altogether.
  expect(lastLink().get('is_onboarding')).toBeNull();
});

it('lets a new address in with a code only where the app has promised one', async () => {
  const { backend, ask, invite } = newBackend();
  await invite(ada.email);
  expect(backend.outbox.at(-1)!.code).toBeUndefined();
  experimentSides(backend).better_login_ux = 'b_side';
  await invite(ada.email);
  const { code } = backend.outbox.at(-1)!;
  expect((await ask('mobile_sessions', { fallback_code: code, device_token: 'd' })).status).toBe(200);
  // No call to api/v1/users was made: logging in with the code created the account.
  expect(people(backend).find(ada.email)).toBeDefined();
});

it('refuses who is too young, and names the field', async () => {
  const { ask } = newBackend();
  const answer = await ask('api/v1/users', { ...ada, date_of_birth: 'Thu Jan 02 2020 12:00:00 GMT+0000' });
  expect(answer).toMatchObject({ status: 422, body: { errors: [{ field: 'date_of_birth' }] } });
});
