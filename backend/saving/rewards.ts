/*
 * Answers a user's questions about cashback offers and challenges, and keeps which shops they have
 * claimed. The claims sit in the list that `rewardsOf` hands out. A claim is open as long as it
 * has no `until`; ending one stamps that field and leaves the entry in the list. The routes for
 * users and those under `_backend` share the same two helpers for claiming and ending, so both
 * obey the same limit.
 */
import { type BackendModule, type Call, open, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { moneyOf } from '../money/ledger/money';
import { people } from '../people';
import { invitations } from './earning/invitations';
import { type Challenge, challenges, isShop, MOST_SHOPS, type Shop, shops } from './earning/offers';
import { daysTalked, metChallenges, rewardsOf, startPayouts } from './earning/payouts';
import { offerResource } from './earning/records';

/** Cashback at chosen shops, and challenges. */
export const rewards: BackendModule = backend => {
  startPayouts(backend);
  const claimOf = (userId: string, shop: Shop) =>
    rewardsOf(backend, userId).claims.find(claim => claim.shop === shop && !claim.until);

  const claim = (userId: string, shop: Shop) => {
    const { claims } = rewardsOf(backend, userId);
    const known = claimOf(userId, shop);
    // Looking for an open claim comes before counting, so sending the same shop again gives back
    // the first claim even when the limit has been reached.
    if (known) return known;
    if (claims.filter(({ until }) => !until).length >= MOST_SHOPS) {
      throw refuse(422, { errors: ['too_many_active_offers'] });
    }
    // The number goes by the length of the whole list, ended claims included: two ended and one
    // open make the next `-claim-4`. This holds because entries are not taken out of the list
    // here.
    const added = {
      id: `${userId}-claim-${claims.length + 1}`,
      shop,
      from: backend.now().toISOString(),
    };
    claims.push(added);
    return added;
  };
  const end = (userId: string, isMeant: (claim: { id: string }) => boolean) => {
    for (const each of rewardsOf(backend, userId).claims) {
      // A claim that has ended keeps its first end, since `??=` fills in only what is missing.
      if (isMeant(each)) each.until ??= backend.now().toISOString();
    }
  };
  const currencyOf = ({ userId }: Call) => people(backend).find(userId)!.currency;
  const shopResource = (call: Call, shop: Shop) => {
    const id = claimOf(call.userId, shop)?.id;
    return offerResource(call, shop, { id, claimed: Boolean(id), currency: currencyOf(call) });
  };

  return {
    'GET api/v1/fenu_rewards/claimed_offers': call => {
      // With twelve days talked, asked on the 3rd of a month, the week says 7 and the month 3.
      const { userId } = call;
      const met = metChallenges(backend, moneyOf(backend, userId));
      const talked = daysTalked(backend, userId);
      return document(
        [
          ...(Object.keys(shops) as Shop[]).map(shop => shopResource(call, shop)),
          ...(Object.keys(challenges) as Challenge[]).map(key =>
            offerResource(call, key, { claimed: met[key], currency: currencyOf(call) }),
          ),
        ],
        {
          user_week_interaction_count: Math.min(talked, 7),
          user_month_interaction_count: Math.min(talked, backend.now().getDate()),
        },
      );
    },
    'POST api/v1/fenu_rewards/claimed_offers': call => {
      const shop = call.body.offer_id;
      if (!isShop(shop)) throw refuse(422, { errors: ['unknown_offer'] });
      claim(call.userId, shop);
      return document(shopResource(call, shop));
    },
    'DELETE api/v1/fenu_rewards/claimed_offers/:id': ({ userId, params }): undefined => {
      // Only the caller's own claims are looked through, and an id that matches none changes
      // nothing.
      end(userId, ({ id }) => id === params.id);
    },

    // Points belong to an earlier form of the rewards: nobody has any, and nothing is to be had for them.
    'GET api/v1/fenu_rewards/reward_wallets/current': ({ userId }) =>
      document(resource('reward-wallet', userId, { balance: 0 })),
    'GET api/v1/fenu_rewards/rewards': () => document([]),
    'GET api/v1/fenu_rewards/reward_transactions': () => document([]),
    'POST api/v1/fenu_rewards/claimed_rewards': () => {
      throw refuse(422, { errors: ['unknown_reward'] });
    },

    /** Who has chosen which shops, and who was invited by whom. */
    'GET _backend/rewards': open(() => ({
      shops,
      claims: backend.keep('rewards', () => ({})),
      invitations: invitations(backend),
    })),
    /** Chooses shops for somebody, in place of those that they have: `{"who": "saver", "claimed": ["basketful"]}`. */
    'POST _backend/rewards': open(({ body }) => {
      const person = people(backend).find(String(body.who));
      const chosen: unknown[] = Array.isArray(body.claimed) ? body.claimed : ['?'];
      // The names are checked before anything ends, so a wrong one leaves the former choice alone.
      // An empty list passes, and just ends what was open.
      if (!person || !chosen.every(isShop)) throw refuse(422, { who: 'saver', claimed: Object.keys(shops) });
      end(person.id, () => true);
      for (const shop of chosen) claim(person.id, shop);
      return rewardsOf(backend, person.id);
    }),
  };
};
