import type { Backend } from '../../backend';
import { formatMoney } from '../../money/ledger/amounts';
import { type Person, people } from '../../people';
import { hasMoved } from '../book';

/** For each of the two, in their own currency. */
export const INVITATION_REWARD = 5;

export type Party = 'referrer' | 'invited_user';
type Invitation = { referrer: string; invited: string };

/** Jordan came by Maya's link. */
export function invitations(backend: Backend) {
  const kept = backend.keep('invitations', () => ({}) as { list?: Invitation[] });
  kept.list ??= [{ referrer: '1001', invited: '1002' }];
  return kept.list;
}

export const inviteCodeOf = ({ firstName, id }: Person) => `${firstName || 'FENU'}${id}`.toUpperCase();

/** Whoever joins with somebody's code was invited by them. Returns who that is. */
export function noteInvitation(backend: Backend, invited: Person, code?: unknown) {
  // The name in it may have changed since: links that are out there go on counting.
  const written = String(code ?? '').trim();
  const referrer = people(backend).all.find(({ id }) => written.endsWith(id));
  if (!referrer || referrer === invited) return undefined;
  invitations(backend).push({ referrer: referrer.id, invited: invited.id });
  return referrer;
}

/** What somebody gets for invitations, their own and that by which they came. */
export const invitationsOf = (backend: Backend, userId: string) =>
  invitations(backend).flatMap(({ referrer, invited }): { party: Party; order: string }[] => [
    ...(referrer === userId ? [{ party: 'referrer' as const, order: `invitation-${invited}-referrer` }] : []),
    ...(invited === userId ? [{ party: 'invited_user' as const, order: `invitation-${invited}` }] : []),
  ]);

export const invitationText = ({ currency }: Pick<Person, 'currency'>) =>
  `Join me on Fenu and we both get ${formatMoney(INVITATION_REWARD * 100, currency)}`;

export const invitationLink = (host = 'localhost:8080', person: Person) => {
  const query = new URLSearchParams({
    referral_code: inviteCodeOf(person),
    ...(person.firstName && { referrer_name: person.firstName }),
  });
  return `http://${host}/?${query}`;
};

/** Whether what somebody gets for having been invited still waits for their wallet. */
export const hasUnpaidInvitation = (backend: Backend, userId: string) =>
  invitationsOf(backend, userId).some(
    ({ party, order }) => party === 'invited_user' && !hasMoved(backend, userId, order),
  );
