/*
 * Turns plain facts about a user into the kind of Borrow tab and the list of its inner pages. The
 * functions are pure, so they can be tested without hooks or a store. The page list is meant for
 * the 'pages' kind, and isOnBetterBorrowSide switches both from the subscribed flag to the
 * subscription record.
 */
import { type RouteKey, Routes } from '@/navigation/routes';

/** What the Borrow tab decides by. */
export type BorrowFacts = {
  isUSUser: boolean;
  hasSubscribedFlag: boolean;
  subscription?: { terminated?: unknown } | null;
  canUseInstallmentLoan: boolean;
  canUseAdvance: boolean;
  hasActiveLoan: boolean;
  isInPremiumTest: boolean;
  isOnBetterBorrowSide: boolean;
};

/** No subscription counts as one that has not ended. */
export const seesAdvanceTab = (facts: BorrowFacts) =>
  facts.hasActiveLoan || (facts.isOnBetterBorrowSide ? !facts.subscription?.terminated : facts.canUseAdvance);

/**
 * A missing subscription counts as not subscribed here, while seesAdvanceTab treats it as one that
 * has not ended.
 */
const isSubscribed = ({ isOnBetterBorrowSide, subscription, hasSubscribedFlag }: BorrowFacts) =>
  isOnBetterBorrowSide ? Boolean(subscription) && !subscription?.terminated : hasSubscribedFlag;

/** What the tab is for this user. */
export function chooseBorrowTab(facts: BorrowFacts): 'discover' | 'pages' | 'plans' {
  if (!facts.isUSUser) return 'discover';
  return facts.isInPremiumTest || facts.hasActiveLoan || isSubscribed(facts) ? 'pages' : 'plans';
}

/** The pages behind the frame, in order. */
export function chooseInnerPages(facts: BorrowFacts): RouteKey[] {
  // This comes before the loan is looked at: an active loan without the flag gives 'pages', but
  // with the upsell as the sole page.
  if (!facts.isOnBetterBorrowSide && !facts.hasSubscribedFlag) return [Routes.PlusUpsellScreen];
  const pages: [RouteKey, boolean][] = [
    [Routes.PlusSalaryAdvanceScreen, seesAdvanceTab(facts) || facts.isInPremiumTest],
    [Routes.PlusCreditScoreScreen, true],
    [Routes.BorrowInstallmentLoanScreen, facts.canUseInstallmentLoan],
    [Routes.PlusCashbackScreen, true],
  ];
  return pages.flatMap(([page, isThere]) => (isThere ? [page] : []));
}
