/*
 * Answers what invitations are worth and which of them have been paid. Nothing is stored here: the
 * rewards follow from the list of invitations, and whether one is used is looked up in the book by
 * its order.
 */
import type { BackendModule } from '../backend';
import { document, resource } from '../jsonApi';
import { people } from '../people';
import { hasMoved } from './book';
import {
  INVITATION_REWARD,
  invitationLink,
  invitationsOf,
  invitationText,
  type Party,
} from './earning/invitations';

/**
 * The same fields serve the templates and the rewards themselves. The amount is in whole units of
 * currency, not cents.
 */
const reward = (party: Party) => ({
  party,
  category: 'wallet_payout',
  amount: INVITATION_REWARD,
});

/** Money for bringing friends. */
export const referrals: BackendModule = backend => ({
  'GET api/v1/reward_templates': ({ userId, headers }) => {
    const person = people(backend).find(userId)!;
    // One template for each side of an invitation, with the person's own text and link alongside.
    return document(
      (['referrer', 'invited_user'] as const).map((party, i) =>
        resource('reward-template', String(i + 1), {
          templateId: `invitation-${party}`,
          key: `invitation_${party}`,
          ...reward(party),
        }),
      ),
      {
        referralText: invitationText(person),
        referralLink: invitationLink(headers.host, person),
      },
    );
  },
  'GET api/v1/invitation_rewards': ({ userId }) =>
    document(
      invitationsOf(backend, userId).map(({ party, order }) =>
        resource('invitation-reward', order, { ...reward(party), used: hasMoved(backend, userId, order) }),
      ),
    ),
});
