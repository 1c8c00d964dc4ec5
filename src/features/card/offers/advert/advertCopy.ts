/*
 * Holds the words of both adverts, as plain strings and as functions that fit in amounts which may
 * not have loaded yet.
 */
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';

type Amount = string | number;

/** The sides of the card’s advert. */
export const advertCopy = {
  CBC_DISCLAIMER: planUpsellCopy.CBC_DISCLAIMER,
  ADVANCE_DISCLAIMER: `${planUpsellCopy.ADVANCE_DISCLAIMER}.`,
  UP_SELL_B_SIDE: {
    HEADER: 'Spend better\nWith\nBuilder',
    CHAT_1:
      'The Zaduzaz subscription comes with a unique type of secured card, which helps you build credit while you spend as normal‡',
    /** The largest advance isn’t known at once. */
    CHAT_2: (localeMax?: Amount | null) =>
      `You could also get:\n\n💸 cash advance${localeMax ? ` up to <user_currency>${localeMax}` : ''}* (if eligible)\n🎯 cashback on shit you buy\n📈 your credit score and history`,
    // Number() turns null into 0 and undefined into NaN, so both give an empty string, as does
    // '0.00'. A price of '12.00' keeps its decimals, since the text uses the value as given.
    CHAT_3: (price?: Amount | null) => (Number(price) ? `Only <user_currency>${price}/ month` : ''),
    BUTTON: 'Get Zaduzaz 👉',
  },
  UPSELL_C_SIDE: {
    ULTIMATE_EXPERIENCE: 'The ultimate experience',
    HEADER: 'Spend better\nwith Zaduzaz',
    // Takes no missing price: the caller checks first, then adds PER_MONTH.
    PRICE: (price: Amount) => `<user_currency>${price}`,
    PER_MONTH: '/ month',
    CTA: 'Get Zaduzaz 👉',
  },
};
