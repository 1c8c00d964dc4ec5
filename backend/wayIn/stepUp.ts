/*
 * Holds a call back until a texted code comes with it. `backend.challenge` returns quietly when
 * the code fits; otherwise it stores a checkpoint, sends its code and throws a 401 that carries
 * the checkpoint's id. The caller repeats the call with both, and the resend route reads the same
 * kept checkpoints.
 */
import { type BackendModule, open, refuse } from '../backend';
import { people } from '../people';
import type { Incoming } from '../transport';
import { randomDigits } from './sessions';

/**
 * The body goes first, and the query string serves calls that carry none.
 */
const codeIn = ({ body, query }: Incoming) => ({
  code: body?.additional_authentication?.code ?? query['additional_authentication[code]'],
  checkpointId:
    body?.additional_authentication?.checkpoint_id ?? query['additional_authentication[checkpoint_id]'],
});

/** Demands a code by text message before a call goes on, and checks the one that the repeated call brings. */
export const stepUp: BackendModule = backend => {
  const checkpoints = backend.keep(
    'checkpoints',
    () => ({}) as Record<string, { code: string; phone: string }>,
  );

  const sendCode = (id: string) => {
    const { phone, code } = checkpoints[id]!;
    backend.send({ to: phone, kind: 'sms', text: `Your Fenu code is ${code}`, code });
  };

  backend.challenge = (request, userId) => {
    const { code, checkpointId } = codeIn(request);
    const asked = checkpoints[checkpointId ?? ''];
    if (asked && code === asked.code) {
      // Deleted before returning, so that a code lets one call through.
      delete checkpoints[checkpointId];
      return;
    }
    const id = String(Object.keys(checkpoints).length + 1);
    const phone = (userId && people(backend).find(userId)?.phone) || '2025550100';
    checkpoints[id] = { code: randomDigits(backend, 4), phone };
    sendCode(id);
    throw refuse(
      401,
      {
        data: {
          id,
          type: 'checkpoint',
          attributes: { 'authentication-strategy': { 'sms-otp': { 'last-four': phone.slice(-4) } } },
        },
      },
      { 'addditional-authentication-required': 'true' },
    );
  };

  return {
    'POST api/v1/checkpoints/:id/resend_code': open(({ params }) => {
      // Sends the same code again; an unknown or used checkpoint gets a 404.
      if (!checkpoints[params.id!]) throw refuse(404, { error: 'not_found' });
      sendCode(params.id!);
    }),
  };
};
