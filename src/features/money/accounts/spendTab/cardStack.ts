import type { Institution } from '../accountsSlice';
import type { BankAccount, BankLogin } from '../bankRecords';

/** The kinds of cards in the stack on the Spend tab. */
export const CardTypes = {
  BANK_CONNECT: 'bank_connect',
  DISCONNECTED: 'disconnected',
  ACCOUNT: 'account',
  CONNECTING: 'connecting',
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  CREDIT_BUILDER_CARD_UPSELL_NO_CARD_BUT_SUBSCRIPTION: 'credit_builder_card_upsell_no_card_but_subscription',
  CREDIT_BUILDER_CARD_UPSELL_NO_CARD_NO_SUBSCRIPTION: 'credit_builder_card_upsell_no_card_no_subscription',
} as const;

/** The ids of cards that stand for no account. */
const CardTypeId = {
  BUILDER_UPSELL_CARD_ACCOUNT_ID: 'builder_upsell_card_account_id',
  BUILDER_UPSELL_CARD_NO_SUB_ACCOUNT_ID: 'builder_upsell_card_no_sub_account_id',
  CONNECT_BANK_ID: 'connect_bank_id',
} as const;

const offers: (string | undefined)[] = [
  CardTypeId.BUILDER_UPSELL_CARD_ACCOUNT_ID,
  CardTypeId.BUILDER_UPSELL_CARD_NO_SUB_ACCOUNT_ID,
];
/** Whether a card offers the credit-builder card, and is no account. */
export const isCardOffer = (id?: string) => offers.includes(id);

export const AccountConstants = {
  MAX_ACCOUNTS: 20,
  /** Height to width. */
  CREDIT_CARD_RATIO: 0.628,
  /** How far a card swings beyond its place: one that comes back under the others, and one that was let go. */
  SWITCH_ELASTICITY: 1,
  CANCEL_ELASTICITY: 2.5,
} as const;

export type CardEntry =
  | (BankAccount & { cardType: typeof CardTypes.ACCOUNT })
  | (BankLogin & { cardType: typeof CardTypes.DISCONNECTED })
  | (Institution & { cardType: typeof CardTypes.CONNECTING })
  | {
      id: string;
      cardType: Exclude<
        (typeof CardTypes)[keyof typeof CardTypes],
        'account' | 'disconnected' | 'connecting'
      >;
    };

/** The offer of a credit-builder card, for those who have none. */
function getTopOfStackCard(hasSubscriptionWithNoCard: boolean, hasNoSubscription: boolean): CardEntry[] {
  if (hasSubscriptionWithNoCard) {
    return [
      {
        cardType: CardTypes.CREDIT_BUILDER_CARD_UPSELL_NO_CARD_BUT_SUBSCRIPTION,
        id: CardTypeId.BUILDER_UPSELL_CARD_ACCOUNT_ID,
      },
    ];
  }
  if (!hasNoSubscription) return [];
  return [
    {
      cardType: CardTypes.CREDIT_BUILDER_CARD_UPSELL_NO_CARD_NO_SUBSCRIPTION,
      id: CardTypeId.BUILDER_UPSELL_CARD_NO_SUB_ACCOUNT_ID,
    },
  ];
}

/** The cards from top to bottom. */
export function getCardsArray(
  creditBuilderCardAccountId: string | undefined,
  accounts: readonly BankAccount[],
  disconnectedBanks: readonly BankLogin[],
  connectingBanks: readonly Institution[],
  hasSubscriptionWithNoCard: boolean,
  hasNoSubscription: boolean,
): CardEntry[] {
  const cards: CardEntry[] = getTopOfStackCard(hasSubscriptionWithNoCard, hasNoSubscription);
  if (creditBuilderCardAccountId) {
    cards.push({ cardType: CardTypes.CREDIT_BUILDER_CARD, id: creditBuilderCardAccountId });
  }
  cards.push(
    ...connectingBanks.map(bank => ({ ...bank, cardType: CardTypes.CONNECTING })),
    ...accounts
      .slice(0, AccountConstants.MAX_ACCOUNTS)
      .map(account => ({ ...account, cardType: CardTypes.ACCOUNT })),
    ...disconnectedBanks.map(bank => ({ ...bank, cardType: CardTypes.DISCONNECTED })),
  );
  // A lone card would be no stack.
  if (cards.length <= (creditBuilderCardAccountId ? 2 : 1)) {
    cards.push({ cardType: CardTypes.BANK_CONNECT, id: CardTypeId.CONNECT_BANK_ID });
  }
  return cards;
}

/**
 * How a card tilts under a finger, in degrees: the more, the farther from the middle it is held and the farther it is
 * pulled up or down. `moveX` is where the finger is in the window, `dx` and `dy` how far it has moved.
 */
export function calculateRotation(
  { moveX, dx, dy }: { moveX: number; dx: number; dy: number },
  width: number,
): number {
  'worklet';
  const half = width / 2;
  const fromMiddle = moveX - dx - half;
  const side = fromMiddle < 0 ? -1 : 1;
  const pull = Math.asin(dy / Math.hypot(fromMiddle, dy)) * (180 / Math.PI);
  // Held exactly in the middle, and not pulled yet.
  return (pull * side * (Math.abs(fromMiddle) / half)) / 2 || 0;
}
