/*
 * Keeps track of how far a person has come in proving their phone, email, identity number and
 * document photos. A request checks what was sent, writes a state such as 'processing' or
 * 'verified' into the record that proofsOf returns, and answers with an item or refuses with a
 * 422. What can't be settled at once is settled later by another path: a phone by its code, an
 * email by the opened link, a photo by the end of a job. The GET routes under the verification
 * root read the same record, so they show what was written last.
 */
import { type BackendModule, open, refuse } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import { document, resource } from '../jsonApi';
import { page } from '../pages';
import { people } from '../people';
import { receiveDocument } from '../saving/book';
import { sendPush } from '../shell/pushes';
import type { SentFile } from '../transport';
import { randomDigits } from '../wayIn/sessions';
import { PHONE, PHONE_2FA, proofStates, proofsOf, type State } from './proofs';
import { completeStage } from './stages';
import { checkDetails, saveDetails } from './user';

const MOST_TRIES = 3;

/** Practice numbers, by their last four digits. All others are right. */
const practiceNumbers: Record<string, State | 'submit_documents'> = {
  '9991': 'failed',
  '9992': 'processing',
  '9993': 'submit_documents',
};

const photoTypes = [
  'unit_id_document_front',
  'unit_id_document_back',
  'unit_address_document',
  'unit_ssn_document',
];
const LOOKING_TIME = 15_000;
/** In bytes. A photo with less in it is blurred, or shows next to nothing. */
const LEAST_DETAIL = 60_000;

export const verification: BackendModule = backend => {
  const { find } = people(backend);
  // This gives back a function that makes job endings. takePhoto hands its result to startJob as
  // atEnd, so the user and photo type travel with the job and are still known when it ends.
  const lookedAt = whenJobEnds(
    backend,
    'documentPhotoLookedAt',
    ({ userId, type }: { userId: string; type: string }) => {
      proofsOf(backend, userId).states[type] = 'verified';
      sendPush(backend, userId, 'direct_deposit_document_updated');
    },
  );
  const item = (type: string, state: State, more: object = {}) =>
    document(resource('verification-item', type, { state, ...more }));

  // The phone and 2FA routes differ only in the type that is kept with the code. There is room for
  // one open request per person, so asking again, even for the other type, replaces the earlier
  // code.
  const askForPhone = (type: string) => (call: { userId: string; body: any }) => {
    // Only digits are kept: "(555) 010-0199" becomes ten digits and passes, while the same number
    // with a leading country code has eleven and is refused.
    const phone = String(call.body?.value ?? '').replace(/\D/g, '');
    if (phone.length !== 10) throw refuse(422, { errors: [{ code: 'invalid' }] });
    const proofs = proofsOf(backend, call.userId);
    const code = randomDigits(backend, 4);
    proofs.asked = { phone, code, type };
    proofs.states[type] = 'processing';
    backend.send({ to: phone, kind: 'sms', text: `Your Fenu code is ${code}`, code });
    return item(type, 'processing', { details: [{ value: phone, state: 'processing' }] });
  };

  const takePhoto =
    (type: string) =>
    ({ userId, body }: { userId: string; body: any }) => {
      const photo: Partial<SentFile> = body?.value ?? {};
      const { states } = proofsOf(backend, userId);
      // The size test is negated on purpose: a missing size compares as false and is refused,
      // which a plain "less than" would let through. Exactly 60,000 bytes is enough.
      if (!photo.type?.startsWith('image/') || !(photo.size! >= LEAST_DETAIL)) {
        throw refuse(422, { errors: [{ code: 'unreadable' }] });
      }
      states[type] = 'processing';
      startJob(backend, { takes: LOOKING_TIME, atEnd: lookedAt({ userId, type }) });
      // The front alone counts as the received document, so sending the back as well does not
      // report a second one.
      if (type === 'unit_id_document_front') receiveDocument(backend, userId);
      return item(type, 'processing');
    };

  const root = 'api/v1/verification';
  return {
    [`GET ${root}/items/:type`]: ({ userId, params: { type = '' } }) =>
      item(type, proofsOf(backend, userId).states[type] ?? 'unverified'),

    [`POST ${root}/items/${PHONE}`]: askForPhone(PHONE),
    [`POST ${root}/items/${PHONE_2FA}`]: askForPhone(PHONE_2FA),
    // Settles a code for either type, since asked.type says which item it was sent for. The new
    // number is put on the person only here, not when the code is asked for.
    [`POST ${root}/items/${PHONE}/verify`]: ({ userId, body }) => {
      const proofs = proofsOf(backend, userId);
      const { asked } = proofs;
      const isRight = asked?.code === body?.token && asked?.phone === body?.phone_number;
      // Without the test for asked, a body with neither token nor number would match a request
      // that was never made, as undefined equals undefined.
      if (!asked || !isRight) return { success: false };
      proofs.states[asked.type] = 'verified';
      find(userId)!.phone = asked.phone;
      proofs.asked = undefined;
      return { success: true };
    },

    [`POST ${root}/items/email`]: call => {
      const email = String(call.body?.value ?? '');
      const owner = find(email);
      // People may confirm the address they already have; one that belongs to somebody else is
      // refused like a malformed one.
      if (!/^\S+@\S+\.\S+$/.test(email) || (owner && owner.id !== call.userId)) {
        throw refuse(422, { errors: [{ code: 'invalid' }] });
      }
      const proofs = proofsOf(backend, call.userId);
      // The token starts with the user's id because the link is opened without a session, and the
      // id is how the confirming route finds the record. That route cuts at the first hyphen, so
      // ids must not contain one. A newer token makes earlier links too old.
      proofs.emailToken = `${call.userId}-${randomDigits(backend, 12)}`;
      proofs.states.email = 'processing';
      const link = `http://${call.headers.host ?? 'localhost:8080'}/users/confirm_email?token=${proofs.emailToken}`;
      backend.send({ to: email, kind: 'email', text: 'Is this your address? Then open the link:', link });
      return item('email', 'processing');
    },
    'GET users/confirm_email': open(({ query }) => {
      const token = query.token ?? '';
      const proofs = proofsOf(backend, token.split('-')[0] ?? '');
      const isRight = Boolean(token) && proofs.emailToken === token;
      if (isRight) proofs.states.email = 'verified';
      return page({
        title: 'Your email',
        emoji: isRight ? '💌' : '🤔',
        heading: isRight ? 'That’s you, then' : 'This link is too old',
        content: `<p>${isRight ? 'Go back to the app, it knows.' : 'Ask for a new one in the app.'}</p>`,
      });
    }),

    [`POST ${root}/items/vorda-kyc`]: ({ userId, body }) => {
      const proofs = proofsOf(backend, userId);
      // Counts numbers that did not match, not requests: after three of them the next request gets
      // a 429, even with a right number.
      if (proofs.refusedNumbers >= MOST_TRIES) throw refuse(429, {});
      const ssn = String(body?.value ?? find(userId)!.ssn ?? '');
      // Nine digits ending in 9992 give 'processing', nine with an unlisted ending give
      // 'verified', and eight digits give 'failed' whatever they end in.
      const outcome = /^\d{9}$/.test(ssn) ? (practiceNumbers[ssn.slice(-4)] ?? 'verified') : 'failed';
      if (outcome === 'verified' || outcome === 'processing') {
        proofs.states['vorda-kyc'] = outcome;
        return item('vorda-kyc', outcome);
      }
      proofs.states['vorda-kyc'] = 'failed';
      // Being asked for documents also leaves the item 'failed', but uses up none of the tries.
      if (outcome === 'failed') proofs.refusedNumbers++;
      throw refuse(422, { errors: [{ code: outcome === 'failed' ? 'no_match' : outcome }] });
    },
    [`POST ${root}/items/socure_documents`]: ({ userId, body }) => {
      const isGood = String(body?.value ?? '').startsWith('good');
      // The result is written to 'vorda-kyc', so good documents lift the failure that the number
      // check left there.
      proofsOf(backend, userId).states['vorda-kyc'] = isGood ? 'verified' : 'failed';
      if (!isGood) throw refuse(422, { errors: [{ code: 'unreadable' }] });
      return item('socure_documents', 'verified');
    },

    ...Object.fromEntries(photoTypes.map(type => [`POST ${root}/items/${type}`, takePhoto(type)])),

    [`GET ${root}/:flow`]: ({ userId, params: { flow = '' } }) =>
      document(resource('verification-flow', flow, { items: proofStates(backend, find(userId)!) })),

    /** The same details as in the profile, checked as a job. */
    'POST api/v1/kyc/users': ({ userId, body }) => {
      // The product and stage are split off so that they are neither checked nor saved as personal
      // details.
      const { product: _, stage, ...sent } = body?.data?.attributes ?? {};
      const person = find(userId)!;
      const errors = checkDetails(backend, person, sent).map(({ field, detail }) => ({
        field: /^(line_|city|us_state|postcode)/.test(field) ? `address.${field}` : field,
        detail: [detail],
      }));
      // One bad field stops everything: the job fails with the whole list, and nothing is saved. A
      // fault in "city" is reported there as "address.city".
      if (errors.length) {
        return startJob(backend, { takes: 1500, failure: { reason: 'user_update_failed', errors } });
      }
      saveDetails(person, sent);
      if (stage === 'address') completeStage(backend, userId, 'user_details');
      return startJob(backend, { takes: 1500 });
    },
  };
};
