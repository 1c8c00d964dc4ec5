import type { CardShippingDetails, TabSections } from '@/navigation/tabSections';

/** What the Spend tab decides by. */
export type SpendFacts = {
  isUSUser: boolean;
  selectedAccountId?: string;
  isViewingCard: boolean;
  cancellationState?: string;
  shippingDetails?: CardShippingDetails;
  isReadyForPin: boolean;
  canSeeGroceryChallenge: boolean;
  canSeeWallOfFame: boolean;
  shouldPromoteAdvanceOnCard: boolean;
  hasActiveLoanOnCard: boolean;
  directDepositStatus?: string;
  kycStatus?: string;
  canGetPaidEarly: boolean;
  shouldResumeManualSetup: boolean;
  isDirectDepositPending: boolean;
  canUpsellDirectDeposit: boolean;
};

/** Choosing one of the placeholders among the account cards offers the credit-builder card. */
const upsellVariants: Record<string, 'no_subscription' | 'order_card'> = {
  builder_upsell_card_no_sub_account_id: 'no_subscription',
  builder_upsell_card_account_id: 'order_card',
};

export const getUpsellVariant = (selectedAccountId = '') => upsellVariants[selectedAccountId];

/** At most one banner at a time, and only for who looks at a card that is to stay. */
export function chooseBanner(facts: SpendFacts) {
  if (facts.cancellationState || !facts.isViewingCard) return undefined;
  if (facts.shouldPromoteAdvanceOnCard) return 'SalaryAdvanceOnCardUpsellBanner';
  if (facts.directDepositStatus === 'onboarding' && facts.kycStatus) return 'DirectDepositKycBannerSmall';
  if (facts.canGetPaidEarly) return 'GetPaidEarlyBanner';
  if (facts.shouldResumeManualSetup) return 'DirectDepositResumeManualSetupBanner';
  if (facts.isDirectDepositPending) return 'DirectDepositPendingBanner';
  return facts.canUpsellDirectDeposit ? 'DirectDepositUpsellBanner' : undefined;
}

/** The parts of the page, from top to bottom. */
export function choosePieces(facts: SpendFacts): (keyof TabSections)[] {
  const variant = getUpsellVariant(facts.selectedAccountId);
  const { isViewingCard, shippingDetails } = facts;
  const isCardOnItsWay = Boolean(shippingDetails) && shippingDetails?.shippingState !== 'activated';
  const pieces: [keyof TabSections | undefined, boolean][] = [
    ['Accounts', true],
    ['CreditBuilderCardUpsellExplainer', Boolean(variant) && facts.isUSUser],
    [chooseBanner(facts), true],
    ['CardShippingStatus', isViewingCard && isCardOnItsWay],
    // Whichever account is looked at.
    ['SetPin', facts.isReadyForPin],
    ['GrocerySpendStreakCard', facts.canSeeGroceryChallenge],
    ['TransactionsWindow', !variant],
    ['SpendScreenActiveLoan', isViewingCard && facts.hasActiveLoanOnCard],
    ['WallOfFame', facts.canSeeWallOfFame],
  ];
  return pieces.flatMap(([piece, isShown]) => (piece && isShown ? [piece] : []));
}
