/*
 * Decides which data is requested for a user and dispatches the matching request actions, without
 * waiting for any answer. getAuthorisedUserData sends a fixed list and is called by initialize in
 * startUpWorker.ts for a signed-in session. The other two generators read access and feature flags
 * from the store first, so they give the right result only once the configuration is there. The
 * three share no state of their own, and a request can be sent by more than one of them.
 */
import { put } from 'typed-redux-saga';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import { getAwards } from '@/features/advances/awards/awardsSlice';
import {
  checkSalaryAdvanceEligibility,
  getOdcRanges,
  getQuickCoverSettings,
  getSalaryAdvanceData,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { canCheckEligibility } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { getChatHistory } from '@/features/assistant/chat/state/actions';
import { getDiscoverPageData } from '@/features/assistant/discover/discoverSlice';
import { getInsights } from '@/features/assistant/insights/insightsSlice';
import { getFenuStories } from '@/features/assistant/stories/storiesSlice';
import { getCreditScoreHistory, getCurrentCreditScore } from '@/features/card/creditScore/creditScoreSlice';
import {
  fetchRecurringPaymentSchedule,
  getCreditBuilderCardCurrentStatement,
  getCreditBuilderCardDetails,
  getCreditBuilderCardTopupSources,
} from '@/features/card/state/cardActions';
import { selectHasCreditBuilderCard } from '@/features/card/state/cardSelectors';
import { getAccounts, getMainAccount } from '@/features/money/accounts/accountsSlice';
import { getBillCandidates, getBills } from '@/features/money/bills/billsSlice';
import { getBudgets, getLimitSetup } from '@/features/money/budget/budgetActions';
import { getSmartBudgets } from '@/features/money/budget/smartBudgetSlice';
import { getIncome } from '@/features/money/income/incomeActions';
import {
  getCategories,
  getPendingTransactions,
  getRunningBalance,
  getTransactionsSinceLastUpdated,
} from '@/features/money/transactions/state/actions';
import {
  getActiveSubscriptionState,
  getSubscriptionPlans,
  getSubscriptionState,
} from '@/features/plus/subscription/subscriptionActions';
import { getAddresses } from '@/features/profile/addresses/addressesSlice';
import { getAttributions, getUserData } from '@/features/profile/user/userSlice';
import { getRewardsOffers, getRewardsWallet } from '@/features/saving/rewards/rewardsSlice';
import {
  getAutoSaveRules,
  getPendingAutoSaves,
  getRoastLockEnabled,
  getSavingsGoals,
  getSavingsGoalTemplates,
} from '@/features/saving/savings/savingsSlice';
import {
  getDwollaVerificationStatus,
  getWallets,
  getWalletTransactions,
} from '@/features/saving/wallet/walletSlice';
import { getServiceNotifications } from '@/features/shell/notifications/center/notificationsCenterSlice';
import type { AnyAction } from '@/state/reducer';
import { getUpcomingHolidays } from '@/state/shared/actions';
import { selectCanUseFeature, selectHasFeatureFlag } from '@/state/shared/selectors';
import { select } from '@/state/workers';

/** What a signed-in user's data is asked for with, in this order. */
const authorisedUserRequests: AnyAction[] = [
  getChatHistory.request({ direction: 'either', source: 'app_open' }),
  getInsights.request(),
  getRunningBalance.request(),
  getTransactionsSinceLastUpdated(),
  getPendingTransactions.request(),
  getUserData.request(),
  getAccounts.request(),
  getMainAccount.request(),
  getWalletTransactions.request(),
  getWallets.request(),
  getDwollaVerificationStatus.request(),
  getCategories.request(),
  getBills.request(),
  getIncome.request(),
  getAutoSaveRules.request(),
  getPendingAutoSaves.request(),
  getDiscoverPageData.request(),
  getFenuStories.request(),
  getSmartBudgets.request(),
  getBillCandidates.request(),
  getBudgets.request(),
  getAddresses.request(),
  getAttributions.request(),
  getOdcRanges.request(),
  getUpcomingHolidays.request(),
  getLimitSetup.request({ frequency: 'monthly', source: 'upsell_drawer' }),
  getServiceNotifications.request(),
];

/**
 * The actions are built once, when the module loads, and the same objects are dispatched on every
 * call. Their payloads therefore have to be constant: a date or a user's id put into the list
 * would keep its first value for the life of the process.
 */
export function* getAuthorisedUserData() {
  for (const request of authorisedUserRequests) yield* put(request);
}

/** The paid tier's data, on every new configuration. */
export function* getFenuPlusData() {
  // The four answers are taken before the first request goes out, so every branch below judges the
  // same moment, even if a request changes the store on the way.
  const canUse = {
    goals: yield* select(selectCanUseFeature, FeatureAccess.GOALS),
    rewards: yield* select(selectCanUseFeature, FeatureAccess.REWARDS),
    creditScore: yield* select(selectCanUseFeature, FeatureAccess.CREDIT_SCORE),
    quickCover: yield* select(selectCanUseFeature, FeatureAccess.QUICK_COVER),
  };
  // Outside every check, so it is sent even when all four answers are false. With only goals true
  // and no US_USER flag, four requests go out in all: this one and the three for goals.
  yield* put(getSubscriptionPlans.request());
  if (canUse.goals) {
    yield* put(getSavingsGoalTemplates.request());
    yield* put(getSavingsGoals.request());
    yield* put(getRoastLockEnabled.request());
  }
  if (canUse.rewards) {
    yield* put(getRewardsOffers.request());
    yield* put(getRewardsWallet.request());
  }
  if (canUse.creditScore) {
    yield* put(getCurrentCreditScore.request());
    yield* put(getCreditScoreHistory.request());
  }
  // Everything below is for users with the US_USER flag. For others the generator ends here, so
  // canUse.quickCover has no effect for them, whatever its value.
  if (!(yield* select(selectHasFeatureFlag, FeatureFlag.US_USER))) return;

  // Guards the eligibility check alone; the requests after it go out either way. With this
  // selector true and quick cover allowed, six requests follow the flag check, and with all the
  // other features allowed too the whole run sends fourteen.
  if (yield* select(canCheckEligibility)) {
    yield* put(
      checkSalaryAdvanceEligibility.request({ getDetails: false, doEligibilityCheckInBackground: true }),
    );
  }
  yield* put(getAwards.request({ intent: 'app-initialize' }));
  yield* put(getActiveSubscriptionState.request());
  yield* put(getSubscriptionState.request());
  yield* put(getSalaryAdvanceData.request());
  // Needs both the flag checked above and access to the feature.
  if (canUse.quickCover) yield* put(getQuickCoverSettings.request());
}

/** The card's data, on every new configuration. A subscriber's score history is asked for once more. */
export function* getVordaData() {
  // A phone that was off when the card was closed still holds it, though nobody has access to it any more.
  const hasCard = yield* select(selectHasCreditBuilderCard);
  // Either condition is enough, and access is looked up only when no card is held. With a card in
  // the store and access gone, all four card requests are still sent, which lets the stored card
  // be brought up to date. With neither, the run goes straight on to the score.
  if (hasCard || (yield* select(selectCanUseFeature, FeatureAccess.CREDIT_BUILDER_CARD))) {
    yield* put(getCreditBuilderCardDetails.request());
    yield* put(getCreditBuilderCardTopupSources.request());
    yield* put(getCreditBuilderCardCurrentStatement.request());
    yield* put(fetchRecurringPaymentSchedule.request());
  }
  const isSubscriber = yield* select(selectHasFeatureFlag, FeatureFlag.HAS_VORDA_SUBSCRIPTION);
  // Stands outside the card check, so a subscriber without a card gets here too. Both the
  // subscription flag and access to the score are needed; since getFenuPlusData sends the same
  // request on that access alone, such a user has it sent by both generators.
  if (isSubscriber && (yield* select(selectCanUseFeature, FeatureAccess.CREDIT_SCORE))) {
    yield* put(getCreditScoreHistory.request());
  }
}
