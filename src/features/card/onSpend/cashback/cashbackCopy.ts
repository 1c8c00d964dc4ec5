/*
 * The words of both cashback drawers, with the amount to spend taken from the maths module so that
 * text and calculation can't drift apart.
 */
import { CASHBACK_SPEND_AMOUNT_PER_UNLOCK } from '@/features/card/state/creditBuilderCardMath';

export const cashbackCopy = {
  CASHBACK_ACTIVE_CARD: {
    TITLE: 'Your cashback',
    DESCRIPTION: `For every <user_currency>${CASHBACK_SPEND_AMOUNT_PER_UNLOCK} spent on the card each month, you'll get <user_currency>1 added to your credit limit. So, move your bills over and save cash`,
    // The currency mark stays in the string as it is, so whatever shows this line must render it
    // as rich text, as the drawer's monthly line does.
    AMOUNT_SPENT_SO_FAR: (month: string, spent: string) => `${month} · <user_currency>${spent} spent`,
  },
  CASHBACK_ONBOARDING: {
    TITLE: 'Shift bills,\nsave cash',
    DESCRIPTION: `You get <user_currency>1 added to your credit limit for every <user_currency>${CASHBACK_SPEND_AMOUNT_PER_UNLOCK} you spend in a month. Put all your monthly spending on the card (rent, bills, unneccessary takeaways) and you could save some serious cash`,
    MOVE_MORE_CASH: 'Move more cash 💸',
  },
} as const;
