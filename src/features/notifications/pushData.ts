/*
 * Answers a data message by dispatching requests for whatever its key says has changed, and then,
 * for a logged-in user, by opening the screens its payload names. The key picks a function from
 * the requests table, which builds plain actions by type, so the features that answer them need
 * not be imported. The requests go out in the order listed and before the login check, so that
 * check holds back only the navigation. Routes are read from the payload by the extractors, which
 * give undefined for text they cannot use.
 */
import { addMonths, endOfMonth, format, startOfMonth } from 'date-fns';
import { delay, put } from 'typed-redux-saga';
import { FenuActionCategory } from '@/analytics/analyticsEventNames';
import { logFenuAction } from '@/analytics/analyticsLogging';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { AnyAction } from '@/state/reducer';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { AnimationDurations } from '@/ui/tokens/durations';
import {
  extractAppRoutePayload,
  extractRunInBackgroundPayload,
  extractServiceNotificationPayload,
} from './launchPayload';

/** What the backend sends when something has changed: a key that names it, and for most keys a JSON text. */
export type PushDataMessage = { key?: string; payload?: string };

/**
 * Some names share one text: GET_FENU_STORY and CUSTOM_STORY_CREATED are both
 * 'custom_story_created', and PLUS_SUBSCRIBED and BETA_BUDGET_UPDATED repeat another name's text
 * in the same way. One entry in requests therefore serves both names, and a second entry for the
 * twin would replace the first.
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

/**
 * Builds actions that carry no payload: ask('A', 'B') gives [{ type: 'A' }, { type: 'B' }].
 */
const ask = (...types: string[]): AnyAction[] => types.map(type => ({ type }));

/** The transactions of this month and the two before it. */
function askForTransactions(): AnyAction {
  const toDay = (date: Date) => format(date, 'yyyy-MM-dd');
  const now = new Date();
  // On 15 March 2024 the range is 2024-01-01 to 2024-03-31, so the days still to come this month
  // are included. From 30 April, addMonths stops at the last day of February, and startOfMonth
  // then makes it the first, so a short month is not skipped.
  const payload = { from: toDay(startOfMonth(addMonths(now, -2))), to: toDay(endOfMonth(now)) };
  return { type: 'GET_TRANSACTIONS_REQUEST', payload };
}

/**
 * This is a function and not a ready list so that the dates are worked out when a message arrives.
 * A list built at load time would keep asking for the old months in an app left open past the end
 * of a month.
 */
const refreshBank = () => [
  ...ask('GET_ACCOUNTS_REQUEST', 'GET_BILL_CANDIDATES_REQUEST', 'GET_CATEGORIES_REQUEST'),
  askForTransactions(),
  ...ask('GET_PENDING_TRANSACTIONS_REQUEST', 'GET_MAIN_ACCOUNT_REQUEST'),
];

/** What to ask for again, by what has changed. The features that own the types answer them. */
const requests: Record<string, (payload?: string) => AnyAction[]> = {
  [Keys.LOGINS_UPDATED]: refreshBank,
  [Keys.REFRESH_TRANSACTIONS]: refreshBank,
  [Keys.GET_CURRENT_CREDIT_SCORE]: () => ask('GET_CREDIT_SCORES_REQUEST'),
  [Keys.REFRESH_CHAT]: () => [{ type: 'CHAT_GET_CHAT_HISTORY_REQUEST', payload: { direction: 'future' } }],
  [Keys.CUSTOM_STORY_CREATED]: () => ask('GET_FENU_STORIES_REQUEST'),
  [Keys.SMART_BUDGETS_UPDATED]: () => ask('GET_SMART_BUDGETS_REQUEST'),
  // Unlike refreshBank, this leaves out accounts and categories but asks for the budgets too.
  [Keys.BILLS_UPDATED]: () => [
    ...ask('GET_BILLS_REQUEST', 'GET_BILL_CANDIDATES_REQUEST', 'GET_BUDGETS_REQUEST'),
    askForTransactions(),
  ],
  [Keys.INCOMES_UPDATED]: () => [...ask('GET_INCOME_REQUEST', 'GET_BUDGETS_REQUEST'), askForTransactions()],
  [Keys.WALLET_UPDATED]: () =>
    ask(
      'GET_WALLET_TRANSACTIONS_REQUEST',
      'GET_AUTO_SAVE_RULES_REQUEST',
      'GET_PENDING_AUTOSAVES_REQUEST',
      'GET_WALLETS_REQUEST',
      'GET_DWOLLA_VERIFICATION_STATUS_REQUEST',
    ),
  // A successful payment reloads the environment variables, the same request that a changed
  // configuration leads to.
  [Keys.SUBSCRIPTION_PAYMENT_SUCCEEDED]: () => ask('GET_ENVIRONMENT_VARS_REQUEST'),
  [Keys.ENVIRONMENT_CONFIGURATION_UPDATED]: () => ask('GET_ENVIRONMENT_VARS_REQUEST'),
  [Keys.CREDIT_BUILDER_CARD_BALANCE_UPDATE]: () => ask('GET_CREDIT_BUILDER_CARD_DETAILS_REQUEST'),
  [Keys.CREDIT_BUILDER_CARD_ACCOUNT_CLOSURE_COMPLETED]: () => ask('GET_CREDIT_BUILDER_CARD_DETAILS_REQUEST'),
  [Keys.USER_SALARY_ADVANCE_ELIGIBILITY_UPDATE]: payload => [
    {
      type: 'CHECK_SALARY_ADVANCE_ELIGIBILITY_REQUEST',
      payload: {
        getDetails: true,
        doEligibilityCheckInBackground: extractRunInBackgroundPayload(payload),
      },
    },
  ],
  [Keys.BUDGET_UPDATED]: () => ask('GET_INCOME_REQUEST', 'GET_BUDGETS_REQUEST'),
  [Keys.REFRESH_SERVICE_NOTIFICATIONS]: () => ask('GET_NOTIFICATIONS_REQUEST'),
  [Keys.SUBSCRIPTION_STATE_CHANGE]: () =>
    ask('GET_ACTIVE_SUBSCRIPTION_STATE_REQUEST', 'GET_SUBSCRIPTION_STATE_REQUEST'),
  [Keys.DIRECT_DEPOSIT_ADVANCEABLE_PAYMENT_UPDATE]: () =>
    ask('GET_DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS_REQUEST'),
  [Keys.DIRECT_DEPOSIT_DOCUMENT_UPDATED]: () => [
    { type: 'GET_REGISTRATION_FLOW_REQUEST', payload: { registrationFlowId: 'direct_deposits_kyc' } },
  ],
  [Keys.LOAN_STATE_CHANGE]: () => ask('GET_SALARY_ADVANCE_DETAILS_REQUEST'),
  [Keys.QUICK_COVER_SETTINGS_VALIDITY_CHANGE]: () => ask('GET_QUICK_COVER_SETTINGS_REQUEST'),
  // Here the payload is the id of a conversation, and no JSON.
  [Keys.RICH_CHAT_PAYLOAD]: payload => [
    { type: 'GET_RICH_CHAT_FLOW_INSIGHT_REQUEST', payload: { insightTypeData: { value: payload } } },
  ],
};

/** Asks again for what has changed, and opens what the message names. */
export function* handleNotificationData({ key, payload }: PushDataMessage, isForeground: boolean) {
  // Without a key nothing is logged, asked for or opened, even when the payload names a route.
  if (!key) return;
  logFenuAction(FenuActionCategory.DATA_NOTIFICATION_RECEIVED, { key });
  // Object.hasOwn keeps a key such as 'toString' from finding a function that the table inherits
  // from Object.prototype. A key with no entry, such as 'loan_amount_alteration_state_change',
  // gives an empty list, yet its payload can still open a route further down.
  const refresh = Object.hasOwn(requests, key) ? requests[key]!(payload) : [];
  for (const request of refresh) yield* put(request);
  // A late message to somebody who has logged out leads nowhere.
  if (!(yield* select(isAuthenticatedUser))) return;

  if (key === Keys.SERVICE_NOTIFICATION_PAYLOAD) {
    // Only a tap on a service notification leads anywhere.
    if (isForeground) return;
    // The wait delays only the navigation, since the requests have already been dispatched.
    yield* delay(AnimationDurations.normal);
    navigatorNavigate(Routes.NotificationsCenterScreen, { transitionDirection: 'horizontal' });
    // The center is opened first and the named screen after it. A payload whose call to action is
    // not 'app_route', or whose value is no known route, opens nothing more at this point.
    const named = extractServiceNotificationPayload(payload);
    if (named) navigatorNavigate(Routes[named]);
  }
  // Reached for each key, whether or not the app is in the foreground, except for a service
  // notification that arrives there. A payload that is not JSON, as a conversation id may be,
  // gives no route.
  const route = extractAppRoutePayload(payload);
  if (route) navigatorNavigate(Routes[route]);
}
