/*
 * Turns a shop or a challenge into the one resource shape that the app reads. The key alone
 * decides the kind: isShop leads to a percentage and a merchant, anything else to a fixed amount
 * from the challenges table.
 */
import type { Call } from '../../backend';
import { resource } from '../../jsonApi';
import { formatMoney } from '../../money/ledger/amounts';
import { merchants } from '../../money/ledger/merchants';
import type { Person } from '../../people';
import { pictureUrl } from '../../pictures';
import { type Challenge, challenges, isShop, type Shop, shops } from './offers';

/**
 * Currency matters only to challenges, whose cents are formatted with it. An id that is missing
 * becomes the key with "offer-" before it.
 */
type Details = { id?: string; claimed: boolean; currency: Person['currency'] };

/** An offer as it travels, by its key. Until it is claimed, it has no id of its own. */
export const offerResource = (
  call: Pick<Call, 'headers'>,
  key: Shop | Challenge,
  { id = `offer-${key}`, claimed, currency }: Details,
) =>
  resource('claimed-offer', id, {
    offerId: key,
    points: 0,
    claimed,
    ...(isShop(key)
      ? {
          category: 'merchant_offer',
          merchantName: merchants[key].name,
          merchantLogoUrlFullSize: pictureUrl(call, `pictures/merchant-${key}.svg`),
          cashbackPercentage: shops[key],
          description: `${shops[key]}% back at ${merchants[key].name}`,
        }
      : {
          category: 'fenu_offer',
          fenuOfferCategory: key,
          amountFormatted: formatMoney(challenges[key].cents, currency),
          description: challenges[key].text,
        }),
  });
