/*
 * Keeps a passcode for each user and tokens for resetting it, both in the backend's store. Both
 * routes that set a passcode read it through `readNew`, as `choosePasscode` itself checks nothing.
 * A reset takes two calls: the first stores a token and mails a link with it, the second uses the
 * token up.
 */
import { addHours } from 'date-fns';
import { type Backend, type BackendModule, type Call, refuse } from '../backend';
import { people } from '../people';
import { linkTo } from '../wayIn/sessions';

const passcodes = (backend: Backend) => backend.keep('passcodes', () => ({}) as Record<string, string>);
const resets = (backend: Backend) =>
  backend.keep('passcodeResets', () => ({}) as Record<string, { userId: string; until: string }>);

export const hasPasscode = (backend: Backend, userId: string) => userId in passcodes(backend);
export const forgetPasscode = (backend: Backend, userId: string) => {
  delete passcodes(backend)[userId];
};
export const choosePasscode = (backend: Backend, userId: string, passcode: string) => {
  passcodes(backend)[userId] = passcode;
};

/**
 * Throws and returns nothing, so callers put it before their changes. It reads the passcode from
 * the top of the body, whereas `readNew` expects an object there.
 */
export function demandPasscode(backend: Backend, { userId, body }: Pick<Call, 'userId' | 'body'>) {
  if (passcodes(backend)[userId] !== body?.passcode) throw refuse(422, { error: 'wrong_passcode' });
}

function readNew({ body }: Call): string {
  const { passcode, passcode_confirmation: confirmation } = body?.passcode ?? {};
  if (!/^\d{4}$/.test(passcode ?? '') || passcode !== confirmation) {
    throw refuse(422, { errors: [{ field: 'passcode', code: 'invalid' }] });
  }
  return passcode;
}

/** The four digits without which the card does nothing that matters. */
export const passcodeRoutes: BackendModule = backend => ({
  'POST api/v1/passcode': call => {
    const chosen = readNew(call);
    // A first choice needs no current passcode; a change to a different one does.
    const current = passcodes(backend)[call.userId];
    // An answer that got lost is asked for again.
    if (current && current !== chosen && current !== call.body.passcode.current_passcode) {
      throw refuse(422, { error: 'wrong_passcode' });
    }
    choosePasscode(backend, call.userId, chosen);
  },

  'POST api/v1/passcode/send_reset': call => {
    const { email } = people(backend).find(call.userId)!;
    const token = `reset-${Math.floor(backend.random() * 1e12).toString(36)}`;
    resets(backend)[token] = { userId: call.userId, until: addHours(backend.now(), 1).toISOString() };
    backend.send({
      to: email,
      kind: 'email',
      text: 'Choose another passcode for your card:',
      link: linkTo(call, { deep_link_value: 'reset_passcode', token }),
    });
  },

  'POST api/v1/passcode/confirm_reset': call => {
    const token = String(call.body?.passcode?.reset_token);
    // Looking at own keys alone keeps a text such as "constructor" from finding what every object
    // inherits.
    const reset = Object.hasOwn(resets(backend), token) ? resets(backend)[token] : undefined;
    if (reset?.userId !== call.userId || Date.parse(reset.until) < backend.now().getTime()) {
      throw refuse(422, { error: 'invalid_token' });
    }
    // A mistyped confirmation throws here, before the token is deleted, so the same link can be
    // tried again.
    choosePasscode(backend, call.userId, readNew(call));
    delete resets(backend)[token];
  },
});
