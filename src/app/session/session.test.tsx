/*
 * Drives the whole app against a test backend and checks the session code from outside: how a call
 * answered with a demand for a code is sent again, what a log-out drops, and which headers say who
 * is asking. A test forces a challenge, starts a call without awaiting it, and then plays the user
 * on the code screen. The order matters: a challenge must be forced before the call that should
 * meet it, and the code read from the outbox only after that.
 */
import { act } from '@testing-library/react-native';
import { buildApiPayload } from '@/api/endpoint';
import { http } from '@/api/http';
import { navigatorGoBack } from '@/navigation/navigationService';
import { device } from '@/platform/testing/device';
import { USER_CHANGED } from '@/state/reducer';
import { logOut } from '@/state/shared/actions';
import { timeout } from '@/utils/timeout';
import { openApp, type TestApp } from '../testing/openApp';

/**
 * Returns at once an object that is filled in later, so `{}` means that the call is still pending.
 * Awaiting a challenged call instead would block the test before it could enter the code. Handling
 * the rejection here also keeps a failed call from surfacing as an unhandled one.
 */
const settled = (call: Promise<unknown>) => {
  const outcome: { value?: any; error?: any } = {};
  call.then(
    value => Object.assign(outcome, { value }),
    error => Object.assign(outcome, { error }),
  );
  return outcome;
};

/**
 * Calls the callback that `stepUp` has put into the route's params, so the code screen must be
 * open. `stepUp` looks for a code every 250 ms; the rest of the 600 ms is for the answer.
 */
const enterCode = async (app: TestApp, code: string) => {
  (app.route()!.params as { onCodeEntry(code: string): void }).onCodeEntry(code);
  await app.wait(600);
};
const sentCode = (app: TestApp) => app.backend.outbox.at(-1)!.code!;

/**
 * The challenge is forced once only, so the repeated call is judged by its code and not challenged
 * regardless.
 */
const asked = async (path: string, method: 'get' | 'post', body?: object) => {
  const app = await openApp({ signedInAs: 'saver' });
  app.backend.force(path, 'challenge', { times: 1 });
  const call = settled(method === 'get' ? http.get(path) : http.post(path, body));
  await app.wait(1000);
  return { app, call };
};

it.each([
  ['a read, which carries no body', 'api/v1/users/me', 'get', undefined],
  ['a write, with what it wrote', 'api/v1/app_opens', 'post', buildApiPayload({ source: 'organic' })],
] as const)('sends again with the code: %s', async (_, path, method, body) => {
  const { app, call } = await asked(path, method, body);
  expect(app.route()).toMatchObject({ name: 'TwoFAEnterCodeScreen', params: { sentToDigits: '0101' } });

  await enterCode(app, '0');
  expect(app.state().shared.requests['2fa_code']).toBe('failure');
  // The refused code has led to a second demand, which the first call is waiting on. The caller
  // sees neither an answer nor an error.
  expect(call).toEqual({});

  await enterCode(app, sentCode(app));
  expect(call.value.status).toBe(200);
  expect(app.route()?.name).not.toBe('TwoFAEnterCodeScreen');
  // `findLast` picks the repeated call, not the first attempt. Its body also holds the code, hence
  // a match on part of it.
  if (body) expect(JSON.parse(app.sent.findLast(({ url }) => url.includes(path))!.body!)).toMatchObject(body);
});

it('fails the call with the demand when its code screen is left', async () => {
  const { app, call } = await asked('api/v1/users/me', 'get');
  // Longer than the 2000 ms that `stepUp` grants a screen to open: as long as the screen stands,
  // the call must go on waiting.
  await app.wait(5000);
  expect(call).toEqual({});

  act(navigatorGoBack);
  await app.wait(3000);
  expect(call.error.answer.status).toBe(401);
});

// A form has no JSON body to carry the code, so it travels in the query while the form itself is
// passed on unchanged.
it('sends a form again with the code, files and all', async () => {
  const form = new FormData();
  form.append('value', new File(['x'.repeat(100_000)], 'id.jpg', { type: 'image/jpeg' }));
  const { app, call } = await asked('api/v1/verification/items/unit_id_document_front', 'post', form);
  await enterCode(app, sentCode(app));
  expect(call.value.data.data.attributes.state).toBe('processing');
});

it('asks for one code when several calls need one, and sends all of them again', async () => {
  const { app, call } = await asked('api/v1/users/me', 'get');
  app.backend.force('api/v1/logins', 'challenge', { times: 1 });
  const later = settled(http.get('api/v1/logins'));
  await app.wait(5000);
  expect([call, later]).toEqual([{}, {}]);

  // The later call owns the screen, so the code goes out with that one. A refusal must not release
  // the earlier call, which waits for the round to end as accepted.
  await enterCode(app, '0');
  expect([call, later]).toEqual([{}, {}]);
  await enterCode(app, sentCode(app));
  await app.wait(500);
  expect([call.value.status, later.value.status]).toEqual([200, 200]);
  expect(app.route()?.name).not.toBe('TwoFAEnterCodeScreen');

  // One challenge for each of the two calls. They share a new round, since the accepted code has
  // ended the former one, and leaving the screen fails both.
  app.backend.force('api/v1', 'challenge', { times: 2 });
  const left = [settled(http.get('api/v1/users/me')), settled(http.get('api/v1/logins'))];
  await app.wait(1000);
  act(navigatorGoBack);
  await app.wait(3000);
  expect(left.map(({ error }) => error.answer.status)).toEqual([401, 401]);
});

// One code must do for all three: the calls that did not carry it go again without one, and pass
// because each path is challenged only once.
it('opens whole after a start whose calls all need a code', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      for (const path of ['api/v1/users/me', 'api/v1/logins', 'api/v1/transactions']) {
        backend.force(path, 'challenge', { times: 1 });
      }
    },
  });
  await enterCode(app, sentCode(app));
  await app.wait(3000);
  const { user, accounts, transactions } = app.state();
  expect(app.route()?.name).toBe('ChatScreen');
  expect(user.userData.firstName).toBe('Maya');
  expect(accounts.accountsFinishedSyncing).toBe(true);
  expect(transactions.data).not.toEqual([]);
});

it('asks for a code also for the session itself, while the app starts', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => backend.force('mobile_sessions', 'challenge', { times: 1 }),
  });
  // Outlasts both the 20 seconds that `stepUp` waits for the navigation and the 2 seconds for the
  // screen to open, so a round given up too early would show here.
  await app.wait(30_000);
  expect(app.route()?.name).toBe('TwoFAEnterCodeScreen');
  await enterCode(app, sentCode(app));
  await app.wait(2000);

  expect(app.route()?.name).toBe('ChatScreen');
  expect(app.state().shared).toMatchObject({ authenticated: true, csrfToken: expect.any(String) });
  expect(app.state().user.userData.firstName).toBe('Maya');
});

it('shows nobody the answers that a user who has left was waiting for', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { answer } = app.device;
  // The backend answers before the delay starts, while the session is still valid. Maya's data is
  // thus really on its way when the log-out comes 100 ms after the request.
  app.device.answer = async request => {
    const response = await answer(request);
    await timeout(2000);
    return response;
  };
  app.dispatch({ type: 'GET_USER_DATA_REQUEST' });
  await app.wait(100);
  app.dispatch(logOut.request({ restartApp: false }));
  await app.wait(4000);

  expect(app.state().user.userData.firstName).toBe('');
  expect([...app.device.storage.values()].join()).not.toContain('Maya');
});

it('removes what web pages know of a user as soon as somebody else may use the app, and not before', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { clear } = device.calls.websiteData;
  await app.wait(3000);
  expect(clear).toHaveLength(0);
  app.dispatch({ type: USER_CHANGED });
  // There is no wait before this: the clearing must have begun by the time the dispatch returns.
  expect(clear).toHaveLength(1);
  app.dispatch(logOut.request({ restartApp: false }));
  expect(clear).toHaveLength(2);
});

// A body that is no JSON record cannot take the code in, so `stepUp` throws the first error
// instead of sending something else.
it('does not send an upload again without its content', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.backend.force('api/v1/app_opens', 'challenge');
  const call = settled(http.post('api/v1/app_opens', 'not a record'));
  await app.wait(3000);

  expect(call.error.answer.status).toBe(401);
  expect(app.sent.filter(({ url }) => url.includes('app_opens'))).toHaveLength(1);
});

it('says on every request who is asking, and proves it on writes', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const headersOf = (method: string, path: string) =>
    app.sent.findLast(request => request.method === method && request.url.includes(path))!.headers;
  const { csrfToken, apiAuthToken } = app.state().shared;

  // A caller may add headers of its own, but cannot replace those that the app sets: `mine` gives
  // way to the app's version.
  await http.get('api/v1/users/me', { headers: { 'App-Version': 'mine', 'X-Own': 'kept' } });
  expect(headersOf('get', 'users/me')).toMatchObject({
    'App-Version': '1.207.0',
    'X-Own': 'kept',
    'Device-Id': 'device-1',
    'Is-Emulator': 'false',
    Cookie: expect.stringContaining(`_fenu_session=${apiAuthToken}; path=/; domain=http`),
  });
  expect(headersOf('get', 'users/me')).not.toHaveProperty('X-CSRF-Token');
  expect(headersOf('post', 'interactions')).toHaveProperty('X-CSRF-Token', csrfToken);
});

it('uses a bearer token in place of the cookie once the backend asks for it', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      backend.keep('configuration', () => ({ app_feature_flags: { token_based_auth_override: true } }));
    },
  });
  await app.wait(1000);
  const { authorisationBearerToken } = app.state().shared;
  await http.get('api/v1/users/me');

  const { headers } = app.sent.at(-1)!;
  expect(headers).toMatchObject({ Authorisation: `Bearer ${authorisationBearerToken}`, Cookie: '' });
  expect(headers).not.toHaveProperty('X-CSRF-Token');

  // Coming back online must leave the session as it was, with the same token as before.
  act(() => app.device.goOffline());
  await app.wait(100);
  act(() => app.device.goOnline());
  await app.wait(2000);
  expect(app.state().shared).toMatchObject({ authenticated: true, authorisationBearerToken });
});
