import { type Backend, type BackendModule, type Call, open, refuse, reply } from '../backend';
import { deletionRequests, type Person, people } from '../people';
import { forgetPushToken } from '../shell/devices';
import { experimentSides } from '../shell/environment';

type Session = { userId: string | null; csrfToken: string; deviceId: string };
type Login = {
  /** Whom it logs in, by id; the address, while its link invites to sign up. */
  userId?: string;
  invited?: string;
  token: string;
  code: string;
  deviceToken: string;
  expiresAt: number;
};

const LOGIN_LIFETIME = 60 * 60 * 1000;

const letters = 'abcdefghijklmnopqrstuvwxyz0123456789';
const randomText = ({ random }: Backend, length: number) =>
  Array.from({ length }, () => letters[Math.floor(random() * letters.length)]).join('');
export const randomDigits = ({ random }: Backend, length: number) =>
  Array.from({ length }, () => Math.floor(random() * 10)).join('');

const keptSessions = (backend: Backend) =>
  backend.keep('sessions', () => ({
    byCookie: {} as Record<string, Session>,
    byBearer: {} as Record<string, { userId: string; deviceId: string }>,
    logins: [] as Login[],
  }));

const cookieOf = (headers: Record<string, string>) => /_fenu_session=([^;]+)/.exec(headers.cookie ?? '')?.[1];

/** Makes a token and a code, either of which logs the device in once. */
export function createLogin(
  backend: Backend,
  whose: Pick<Login, 'userId' | 'invited'>,
  deviceToken: string,
): Login {
  const login = {
    ...whose,
    deviceToken,
    token: randomText(backend, 24),
    code: randomDigits(backend, 6),
    expiresAt: backend.now().getTime() + LOGIN_LIFETIME,
  };
  keptSessions(backend).logins.push(login);
  return login;
}

export const linkTo = ({ headers }: Call, parameters: Record<string, string>) =>
  `http://${headers.host ?? 'localhost:8080'}/?${new URLSearchParams(parameters)}`;

/** Who has opened an account and not been in it yet, by id. */
const newcomers = (backend: Backend) => backend.keep('newcomers', () => [] as string[]);

/** Opens an account. Until its first log-in every link says that the onboarding is still to come. */
export function openAccount(backend: Backend, details: Parameters<ReturnType<typeof people>['add']>[0]) {
  const person = people(backend).add(details);
  newcomers(backend).push(person.id);
  return person;
}

const loginLink = (backend: Backend, call: Call, { id }: Person, token: string) =>
  linkTo(call, {
    deep_link_value: 'login',
    token,
    ...(newcomers(backend).includes(id) && { is_onboarding: 'true' }),
  });

export function sendLogin(backend: Backend, call: Call, person: Person, deviceToken: string) {
  const { token, code } = createLogin(backend, { userId: person.id }, deviceToken);
  backend.send({
    to: person.email,
    kind: 'email',
    text: `Your code is ${code}. Or open the link:`,
    link: loginLink(backend, call, person, token),
    code,
  });
}

/** What an address that nobody has gets in place of a way in. */
function sendInvitation(backend: Backend, call: Call, email: string, deviceToken: string) {
  const { token, code } = createLogin(backend, { invited: email }, deviceToken);
  const invite = (text: string, deep_link_value: string, more?: { code: string }) =>
    backend.send({
      to: email,
      kind: 'email',
      text: `Nobody signs in with this address. ${text}`,
      link: linkTo(call, { deep_link_value, token, email }),
      ...more,
    });
  invite('Look for your account by phone number:', 'find_user');
  // Where signing in also signs up, the app has promised a code.
  if (experimentSides(backend).better_login_ux !== 'b_side') invite('Open an account with it:', 'sign_up');
  else invite(`Open an account with the code ${code}, or with the link:`, 'sign_up', { code });
}

/** Lets the link that invited an address log in whoever signed up with it, and says whether it does. */
export function claimLogin(backend: Backend, token: string, { id, email }: Person) {
  const login = keptSessions(backend).logins.find(each => each.token === token);
  if (login?.invited?.toLowerCase() === email.toLowerCase()) login.userId ??= id;
  return login?.userId === id;
}

/** Begins a session on a device, which it knows by the answer's cookie. */
export function startSession(backend: Backend, userId: string | null, deviceId: string, body: object = {}) {
  const cookie = randomText(backend, 32);
  const session = { userId, deviceId, csrfToken: randomText(backend, 24) };
  keptSessions(backend).byCookie[cookie] = session;
  return reply(
    { authenticated: userId !== null, csrfToken: session.csrfToken, ...body },
    { headers: { 'set-cookie': [`_fenu_session=${cookie}; path=/; Secure; HttpOnly`] } },
  );
}

function endWhere(backend: Backend, isOver: (session: Pick<Session, 'userId' | 'deviceId'>) => boolean) {
  const { byCookie, byBearer } = keptSessions(backend);
  for (const sessions of [byCookie, byBearer]) {
    for (const [key, session] of Object.entries(sessions)) if (isOver(session)) delete sessions[key];
  }
}

/** On a device. */
export const endSessions = (backend: Backend, deviceId: string) =>
  endWhere(backend, session => session.deviceId === deviceId);

/** Somebody's on all devices, with what would log them in. */
export function endSessionsOf(backend: Backend, userId: string) {
  endWhere(backend, session => session.userId === userId);
  const kept = keptSessions(backend);
  kept.logins = kept.logins.filter(login => login.userId !== userId);
}

/** Who is asking: by cookie and CSRF token, or by bearer token; log-ins, refreshes and log-outs. */
export const sessions: BackendModule = backend => {
  const kept = keptSessions(backend);

  const bearerOf = ({ authorisation = '' }: Record<string, string>) =>
    kept.byBearer[authorisation.replace('Bearer ', '')];

  backend.identify = ({ headers }) => {
    const bearer = bearerOf(headers);
    if (bearer) return { userId: bearer.userId, mayWrite: true };
    const session = kept.byCookie[cookieOf(headers) ?? ''];
    return {
      userId: session?.userId ?? undefined,
      mayWrite: !session || headers['x-csrf-token'] === session.csrfToken,
    };
  };

  /** The code of an invitation proves the address, and opens the account without a form. */
  const accountOf = (email: string) => people(backend).find(email) ?? openAccount(backend, { email });

  const takeLogin = ({ auth_token: token, fallback_code: code, device_token: deviceToken }: Call['body']) => {
    const found = kept.logins.findIndex(
      login =>
        (token && login.token === token) ||
        (code && login.code === code && login.deviceToken === deviceToken),
    );
    // A link and its code serve once, together.
    const [login] = found < 0 ? [] : kept.logins.splice(found, 1);
    const isInTime = login && login.expiresAt >= backend.now().getTime();
    const userId = isInTime && (login.userId ?? (code && login.invited && accountOf(login.invited).id));
    if (!userId) throw refuse(401, { error: 'invalid_login' });
    const isFirst = newcomers(backend).indexOf(userId);
    if (isFirst >= 0) newcomers(backend).splice(isFirst, 1);
    // Whoever comes back has changed their mind.
    delete deletionRequests(backend)[userId];
    return userId;
  };

  return {
    'POST mobile_sessions': open(call => {
      const { body, headers, deviceId } = call;
      const cookie = cookieOf(headers) ?? '';
      if (body.auth_token || body.fallback_code) {
        const userId = takeLogin(body);
        endSessions(backend, deviceId);
        return startSession(backend, userId, deviceId);
      }
      const bearer = bearerOf(headers);
      if (bearer) {
        const session = Object.values(kept.byCookie).find(each => each.deviceId === deviceId);
        return { authenticated: true, csrfToken: session?.csrfToken };
      }
      const current = kept.byCookie[cookie];
      return current
        ? { authenticated: current.userId !== null, csrfToken: current.csrfToken }
        : startSession(backend, null, deviceId);
    }),

    // It comes without credentials: the device says which sessions end.
    'DELETE mobile_sessions': open(({ deviceId, query }) => {
      endSessions(backend, deviceId);
      forgetPushToken(backend, query.fcm_token);
    }),

    'POST api/v1/authentication_tokens': ({ userId, deviceId }) => {
      const token = randomText(backend, 40);
      kept.byBearer[token] = { userId, deviceId };
      return { token };
    },

    'POST api/v2/authentication/authentication_tokens': open(({ body, deviceId }) => {
      const userId = takeLogin(body);
      const token = randomText(backend, 40);
      kept.byBearer[token] = { userId, deviceId };
      return { token, encrypted_session_value: randomText(backend, 32) };
    }),
    'POST api/v2/authentication/authentication_tokens/refresh_cookie': () => ({
      encrypted_session_value: randomText(backend, 32),
    }),
    'DELETE api/v2/authentication/authentication_tokens': ({ deviceId, body }) => {
      endSessions(backend, deviceId);
      forgetPushToken(backend, body.fcm_token);
    },

    'POST api/v1/email_authentications': open(call => {
      const { email, phone_number: phone, device_token: deviceToken } = call.body;
      const person = people(backend).find(email ?? phone ?? '');
      // The answer is the same for an address that nobody has: it must not tell strangers who is a customer.
      if (person) sendLogin(backend, call, person, deviceToken);
      else if (email) sendInvitation(backend, call, email, deviceToken);
    }),

    // For testers, who have no mailbox for the addresses that they make up.
    'POST api/v1/personas/email_authentications': open(call => {
      const person = people(backend).find(call.body.email ?? '');
      if (!person) throw refuse(404, { error: 'not_found' });
      const { token } = createLogin(backend, { userId: person.id }, call.body.device_token);
      return { token, auth_deeplink: loginLink(backend, call, person, token) };
    }),
  };
};
