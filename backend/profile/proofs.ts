import type { Backend } from '../backend';
import type { Person } from '../people';

export type State = 'unverified' | 'processing' | 'verified' | 'failed';
type Proofs = {
  states: Record<string, State>;
  /** The number that a code is under way to. */
  asked?: { phone: string; code: string; type: string };
  /** Whose link proves the address. */
  emailToken?: string;
  refusedNumbers: number;
};

export const PHONE = 'phone-number';
export const PHONE_2FA = 'phone-number-two-factor-authentication';

export const proofsOf = (backend: Backend, userId: string): Proofs => {
  const all = backend.keep('verification', () => ({}) as Record<string, Proofs>);
  all[userId] ??= { states: {}, refusedNumbers: 0 };
  return all[userId];
};

/** Signing in takes a code for whoever has proved a number for it. */
export const usesTwoFactor = (backend: Backend, userId: string) =>
  proofsOf(backend, userId).states[PHONE_2FA] === 'verified';

/** Before the bank opens an account for somebody's pay. An ID has been shown once its back has. */
export function depositDocumentsOf(backend: Backend, userId: string) {
  const { states } = proofsOf(backend, userId);
  return {
    unit_address_document: states.unit_address_document ?? 'unverified',
    unit_ssn_document: states.unit_ssn_document ?? 'unverified',
    unit_id_document: states.unit_id_document_back ?? 'unverified',
  };
}
export const hasShownDocuments = (backend: Backend, userId: string) =>
  Object.values(depositDocumentsOf(backend, userId)).every(state => state === 'verified');

/** What the stages of the sign-ups ask to have proved, and how far each has come. */
export const proofStates = (backend: Backend, { id }: Person, isSoft = false) => {
  const { states } = proofsOf(backend, id);
  return {
    email: states.email ?? 'unverified',
    [PHONE]: states[PHONE_2FA] ?? states[PHONE] ?? 'unverified',
    ...(!isSoft && { 'vorda-kyc': states['vorda-kyc'] ?? 'unverified' }),
  };
};
