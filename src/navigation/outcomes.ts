import type { RouteKey } from './routes';

/** Those whose names don't say so. */
const others: readonly RouteKey[] = [
  'BudgetAllSetScreen',
  'CreditBuilderCardAddCardToWalletAlreadyAddedScreen',
  'CreditBuilderCardBlocked',
  'CreditBuilderCardPasscodeResetSentScreen',
  'CreditBuilderCardRecurringPaymentCancelledScreen',
  'CreditBuilderCardStatementPaidScreen',
  'IncomeDoneScreen',
  'PlusOnboardingSubscriptionWelcomeScreen',
  'WalletSetupFinishScreen',
];

/** The backend's own links and pushes lead there once a bank works again. */
const OPENED_BY_LINK: RouteKey = 'BankReconnectSuccessScreen';

/**
 * Whether a page says that something was done. Only what did it may open it: by a link, which anybody can write, it
 * would tell of money that never moved.
 */
export const tellsOfSuccess = (route: RouteKey) =>
  route !== OPENED_BY_LINK && (route.includes('Success') || others.includes(route));
