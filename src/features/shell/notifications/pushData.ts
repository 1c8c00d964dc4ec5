/*
 * Turns a data message from the backend into fresh requests and, where it names a screen, into
 * navigation. The key is looked up in a table of functions, each of which builds the actions to
 * dispatch; the features that own those actions do the loading. The handler logs the key,
 * dispatches the requests, and only then checks for a signed-in user before it navigates. The push
 * worker calls it both for messages that arrive in the foreground and for tapped ones, and the
 * flag it passes decides whether a service notification may open anything.
 */
import { addMonths, endOfMonth, format, startOfMonth } from 'date-fns';
import { delay, put } from 'typed-redux-saga';
import { FenuActionCategory } from '@/analytics/analyticsEventNames';
import { logFenuAction } from '@/analytics/analyticsLogging';
import {
  checkSalaryAdvanceEligibility,
  getQuickCoverSettings,
  getSalaryAdvanceData,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { getChatHistory } from '@/features/assistant/chat/state/actions';
import { getRichChatFlowInsight } from '@/features/assistant/insights/insightsSlice';
import { getFenuStories } from '@/features/assistant/stories/storiesSlice';
import { getCurrentCreditScore } from '@/features/card/creditScore/creditScoreSlice';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { getAccounts, getMainAccount } from '@/features/money/accounts/accountsSlice';
import { getBillCandidates, getBills } from '@/features/money/bills/billsSlice';
import { getBudgets } from '@/features/money/budget/budgetActions';
import { getSmartBudgets } from '@/features/money/budget/smartBudgetSlice';
import { getIncome } from '@/features/money/income/incomeActions';
import {
  getCategories,
  getPendingTransactions,
  getTransactions,
} from '@/features/money/transactions/state/actions';
import {
  getActiveSubscriptionState,
  getSubscriptionState,
} from '@/features/plus/subscription/subscriptionActions';
import { getRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { getAutoSaveRules, getPendingAutoSaves } from '@/features/saving/savings/savingsSlice';
import {
  getDwollaVerificationStatus,
  getWallets,
  getWalletTransactions,
} from '@/features/saving/wallet/walletSlice';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import type { AnyAction } from '@/state/reducer';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { AnimationDurations } from '@/ui/tokens/durations';
import { getServiceNotifications } from './center/notificationsCenterSlice';
import {
  extractAppRoutePayload,
  extractRunInBackgroundPayload,
  extractServiceNotificationPayload,
} from './launchPayload';

/** What the backend sends when something has changed: a key that names it, and for most keys a JSON text. */
export type PushDataMessage = { key?: string; payload?: string };

/**
 * Three values have two names each, for example BUDGET_UPDATED and BETA_BUDGET_UPDATED, so one
 * entry in the request table serves both. A key without an entry there, such as
 * LOAN_AMOUNT_ALTERATION_STATE_CHANGE, refreshes nothing but can still lead to a screen.
 */
const FcmDataPayloadKeys = {
  LOGINS_UPDATED: 'logins_updated',
  REFRESH_TRANSACTIONS: 'refresh_transactions',
  GET_CURRENT_CREDIT_SCORE: 'get_current_credit_score',
  REFRESH_CHAT: 'refresh_chat',
  GET_FENU_STORY: 'custom_story_created',
  CUSTOM_STORY_CREATED: 'custom_story_created',
  SMART_BUDGETS_UPDATED: 'smart_budgets_updated',
  BILLS_UPDATED: 'bills_updated',
  INCOMES_UPDATED: 'incomes_updated',
  WALLET_UPDATED: 'wallet_updated',
  PLUS_SUBSCRIBED: 'subscription_payment_succeeded',
  SUBSCRIPTION_PAYMENT_SUCCEEDED: 'subscription_payment_succeeded',
  ENVIRONMENT_CONFIGURATION_UPDATED: 'environment_configuration_updated',
  CREDIT_BUILDER_CARD_BALANCE_UPDATE: 'credit_builder_card_balance_update',
  CREDIT_BUILDER_CARD_ACCOUNT_CLOSURE_COMPLETED: 'credit_builder_card_account_closure_completed',
  USER_SALARY_ADVANCE_ELIGIBILITY_UPDATE: 'user_salary_advance_eligibility_update',
  BUDGET_UPDATED: 'budget_updated',
  BETA_BUDGET_UPDATED: 'budget_updated',
  REFRESH_SERVICE_NOTIFICATIONS: 'refresh_service_notifications',
  SERVICE_NOTIFICATION_PAYLOAD: 'service_notification_payload',
  SUBSCRIPTION_STATE_CHANGE: 'subscription_state_change',
  DIRECT_DEPOSIT_ADVANCEABLE_PAYMENT_UPDATE: 'direct_deposit_advanceable_payment_update',
  DIRECT_DEPOSIT_DOCUMENT_UPDATED: 'direct_deposit_document_updated',
  LOAN_STATE_CHANGE: 'loan_state_change',
  QUICK_COVER_SETTINGS_VALIDITY_CHANGE: 'quick_cover_settings_validity_change',
  RICH_CHAT_PAYLOAD: 'rich_chat_payload',
  DIRECT_DEPOSIT_SETTINGS_STATE_CHANGE: 'direct_deposit_settings_state_change',
  LOAN_AMOUNT_ALTERATION_STATE_CHANGE: 'loan_amount_alteration_state_change',
} as const;

const Keys = FcmDataPayloadKeys;

/** For a feature that the app does not have yet: the type that it will answer to. */
const ask = (...types: string[]): AnyAction[] => types.map(type => ({ type }));

/** The transactions of this month and the two before it. */
function askForTransactions() {
  // Days are written in the device's own time zone, without a time.
  const toDay = (date: Date) => format(date, 'yyyy-MM-dd');
  // Read once, so that both ends of the range are counted from the same month. On 30 April, two
  // months back is clamped to the last day of February, and the range runs from 1 February to 30
  // April.
  const now = new Date();
  return getTransactions.request({
    from: toDay(startOfMonth(addMonths(now, -2))),
    to: toDay(endOfMonth(now)),
  });
}

/**
 * A function and not a fixed list, because the range of transactions must be worked out when the
 * message arrives: the app may have been running since last month.
 */
const refreshBank = () => [
  getAccounts.request(),
  getBillCandidates.request(),
  getCategories.request(),
  askForTransactions(),
  getPendingTransactions.request(),
  getMainAccount.request(),
];

/** What to ask for again, by what has changed. The features that own the types answer them. */
const requests: Record<string, (payload?: string) => AnyAction[]> = {
  [Keys.LOGINS_UPDATED]: refreshBank,
  [Keys.REFRESH_TRANSACTIONS]: refreshBank,
  [Keys.GET_CURRENT_CREDIT_SCORE]: () => [getCurrentCreditScore.request()],
  [Keys.REFRESH_CHAT]: () => [getChatHistory.request({ direction: 'future' })],
  [Keys.CUSTOM_STORY_CREATED]: () => [getFenuStories.request()],
  [Keys.SMART_BUDGETS_UPDATED]: () => [getSmartBudgets.request()],
  // Bills bear on more than their own list, so the candidates, the budgets and the transactions
  // are asked for along with them.
  [Keys.BILLS_UPDATED]: () => [
    getBills.request(),
    getBillCandidates.request(),
    getBudgets.request(),
    askForTransactions(),
  ],
  [Keys.INCOMES_UPDATED]: () => [getIncome.request(), getBudgets.request(), askForTransactions()],
  [Keys.WALLET_UPDATED]: () => [
    getWalletTransactions.request(),
    getAutoSaveRules.request(),
    getPendingAutoSaves.request(),
    getWallets.request(),
    getDwollaVerificationStatus.request(),
  ],
  // A payment reloads the environment variables; the state of the subscription has a key of its
  // own further down.
  [Keys.SUBSCRIPTION_PAYMENT_SUCCEEDED]: () => [getEnvironmentVariables.request()],
  [Keys.ENVIRONMENT_CONFIGURATION_UPDATED]: () => [getEnvironmentVariables.request()],
  [Keys.CREDIT_BUILDER_CARD_BALANCE_UPDATE]: () => [getCreditBuilderCardDetails.request()],
  [Keys.CREDIT_BUILDER_CARD_ACCOUNT_CLOSURE_COMPLETED]: () => [getCreditBuilderCardDetails.request()],
  // One of the two entries that read the payload: it says whether the eligibility check is to run
  // in the background.
  [Keys.USER_SALARY_ADVANCE_ELIGIBILITY_UPDATE]: payload => [
    checkSalaryAdvanceEligibility.request({
      getDetails: true,
      doEligibilityCheckInBackground: extractRunInBackgroundPayload(payload),
    }),
  ],
  [Keys.BUDGET_UPDATED]: () => [getIncome.request(), getBudgets.request()],
  [Keys.REFRESH_SERVICE_NOTIFICATIONS]: () => [getServiceNotifications.request()],
  [Keys.SUBSCRIPTION_STATE_CHANGE]: () => [
    getActiveSubscriptionState.request(),
    getSubscriptionState.request(),
  ],
  // Dispatched by its bare type, with no payload; it has an effect only if something listens for
  // that type.
  [Keys.DIRECT_DEPOSIT_ADVANCEABLE_PAYMENT_UPDATE]: () =>
    ask('GET_DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS_REQUEST'),
  // The flow is fixed here, so whatever the payload says about the document plays no part in the
  // request.
  [Keys.DIRECT_DEPOSIT_DOCUMENT_UPDATED]: () => [
    getRegistrationFlow.request({ registrationFlowId: 'direct_deposits_kyc' }),
  ],
  [Keys.LOAN_STATE_CHANGE]: () => [getSalaryAdvanceData.request()],
  [Keys.QUICK_COVER_SETTINGS_VALIDITY_CHANGE]: () => [getQuickCoverSettings.request()],
  // Here the payload is the id of a conversation, and no JSON.
  [Keys.RICH_CHAT_PAYLOAD]: payload => [
    getRichChatFlowInsight.request({ insightTypeData: { value: payload } }),
  ],
};

/** Asks again for what has changed, and opens what the message names. */
export function* handleNotificationData({ key, payload }: PushDataMessage, isForeground: boolean) {
  // A missing or empty key ends it before anything is logged, even if the payload names a route.
  if (!key) return;
  // Logged before the lookup, so keys that the table does not know are recorded too.
  logFenuAction(FenuActionCategory.DATA_NOTIFICATION_RECEIVED, { key });
  // The key comes from outside, and a plain object also answers to inherited names: without the
  // own-property check, "toString" would find a function and its result would be taken for a list
  // of requests.
  const refresh = Object.hasOwn(requests, key) ? requests[key]!(payload) : [];
  // Each put only dispatches, so navigation does not wait for the answers. This runs before the
  // sign-in check, which therefore holds back the navigation alone.
  for (const request of refresh) yield* put(request);
  // A late message to somebody who has logged out leads nowhere.
  if (!(yield* select(isAuthenticatedUser))) return;

  if (key === Keys.SERVICE_NOTIFICATION_PAYLOAD) {
    // Only a tap on a service notification leads anywhere.
    if (isForeground) return;
    // Only a tap gets this far, so a message in the foreground never waits here.
    yield* delay(AnimationDurations.normal);
    // The center goes first so that the named screen lies on top of it and going back leads there.
    // If the payload names no screen, the user stays in the center.
    navigatorNavigate(Routes.NotificationsCenterScreen, sideways);
    const named = extractServiceNotificationPayload(payload);
    if (named) navigatorNavigate(Routes[named]);
  }
  // Unlike service notifications, other messages may navigate in the foreground too:
  // budget_updated with the app_route AccountScreen opens that screen at once. The payload may be
  // undefined here or, for rich_chat_payload, a bare id, so the extractor must cope with text that
  // is not JSON.
  const route = extractAppRoutePayload(payload);
  if (route) navigatorNavigate(Routes[route]);
}
