/*
 * Supplies the launch pad's remaining groups, from budgets, login and payment methods to receipts
 * and modals. Small helpers turn a path, a card purpose or a card's last digits into a launch
 * function, so the table below stays mostly labels and routes. Pages reach the user in three ways:
 * replacing the launch pad, coming over it, or opening as a web page through the store. Where a
 * page depends on store state, the button dispatches that first.
 */
import type { CardLinkDrawerParams } from '@/features/advances/payments/cardLinkDrawer/cardLinkDrawerParams';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import {
  setMatchedEmailDetails,
  setVerifiedPhoneNumber,
} from '@/features/wayIn/authentication/authenticationSlice';
import { LoginDrawerStage } from '@/features/wayIn/loginHelp/loginDrawerStage';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { InterstitialTemplates } from '../../interstitials/interstitialTemplates';
import { type Launch, type Launcher, type LaunchpadGroup, leadsTo, opens } from './launcher';
import { launchpadCopy as copy } from './launchpadCopy';

const { SUBSCRIPTION, SALARY_ADVANCE } = CardLinkPurpose;
/**
 * Used by both login buttons that need a verified number in the store.
 */
const PHONE = '2025550147';

/**
 * The address is worked out on the press, not on load. Neither navigate nor replace is called, so
 * the launch pad keeps its place in the stack, and void drops what dispatch returns because a
 * launch gives nothing back.
 */
const opensPage =
  (path: string) =>
  ({ dispatch }: Launcher) =>
    void dispatch(openWebviewURL({ url: externalLinks(path) }));

/**
 * The given params are spread last, so they win over the defaults: confirmsCard turns ADD_NEW into
 * CONFIRM_EXISTING this way. The drawer comes over the launch pad, and its success route is the
 * eligibility journey's success page unless a caller replaces it.
 */
const linksCard = (cardLinkPurpose: CardLinkPurpose[], params: Partial<CardLinkDrawerParams> = {}) =>
  leadsTo(Routes.CardLinkDrawer, {
    cardLinkPurpose,
    cardLinkingIntent: CardLinkingIntent.ADD_NEW,
    onSuccessGoToRoute: Routes.EligibilityChecklistJourneySuccessScreen,
    ...params,
  });
/**
 * Both confirming buttons differ only in the digits: 5556 is what the sample cards in
 * samplePayments end in, and 1234 is not.
 */
const confirmsCard = (last4Digits: string) =>
  linksCard([SUBSCRIPTION], { cardLinkingIntent: CardLinkingIntent.CONFIRM_EXISTING, last4Digits });

/**
 * Shared by the notifications group and the group of modals shown on opening the app.
 */
const opensModal = opens(Routes.NotificationsModal);

/**
 * The interstitials get one button for each template, all with the same label, so a new template
 * adds a button without a change here but does change the counts in the test. The return type on
 * that map keeps each pair a tuple, as a group requires. The receipts can't use leadsTo, whose
 * params are fixed on load, because the loan id is known only from the launcher; their third
 * element is the optional fyi text.
 */
export const otherGroups: LaunchpadGroup[] = [
  [
    copy.BUDGET,
    [copy.BUDGET_BILLS, opens(Routes.BillsIntroScreen)],
    [copy.BUDGET_INCOME, opens(Routes.IncomeIntroScreen)],
    [copy.BUDGET_NO_INCOME, opens(Routes.BudgetNoIncomeScreen)],
    [copy.BUDGET_INCOME_NOT_FOUND, opens(Routes.IncomeNotFoundScreen)],
    [copy.BUDGET_BREAKDOWN, leadsTo(Routes.BudgetBreakdownScreen)],
    [copy.UNMATCHED_INCOME, opens(Routes.IncomeUnmatchedScreen)],
    [copy.BUDGET_ROUNDUP, opens(Routes.BudgetRoundupScreen)],
    [copy.BUDGET_SOMETHING_WRONG, opens(Routes.BudgetSomethingWrongDrawer)],
  ],
  [
    copy.NOTIFICATIONS,
    [copy.NOTIFICATIONS_MODAL, opensModal],
    [copy.NOTIFICATIONS_CENTER, opens(Routes.NotificationsCenterScreen)],
  ],
  [
    copy.ONBOARDING,
    [copy.CAROUSEL, opens(Routes.IntroductionScreen)],
    [
      copy.LOGIN_DRAWER_IS_THIS_YOU,
      ({ dispatch, replace }) => {
        // The number and the masked email go into the store before the drawer replaces the launch
        // pad, so its first render can already read them.
        dispatch(setVerifiedPhoneNumber(PHONE));
        dispatch(setMatchedEmailDetails({ maskedEmail: 'r***@example.com', lastUsed: '2021-10-23' }));
        replace(Routes.LoginDrawer, { stageKey: LoginDrawerStage.IS_THIS_YOU });
      },
    ],
    [
      copy.LOGIN_DRAWER_CS_INFO,
      opens(Routes.LoginDrawer, { transitionDirection: 'vertical', stageKey: LoginDrawerStage.CS_INFO }),
    ],
    [
      copy.LOGIN_DRAWER_TROUBLESHOOTING_TIPS,
      ({ dispatch, replace }) => {
        // This stage gets the number only; an email matched by the button above stays in the store
        // as it was.
        dispatch(setVerifiedPhoneNumber(PHONE));
        replace(Routes.LoginDrawer, {
          transitionDirection: 'vertical',
          stageKey: LoginDrawerStage.TROUBLESHOOTING_TIPS,
        });
      },
    ],
    [copy.SIGN_UP_WITH_CELL, opens(Routes.VerifyPhoneNumberScreen, { isInSignInFlow: true })],
  ],
  [
    copy.PAYMENT_METHODS_WEB,
    [copy.PAYMENT_METHODS, opensPage(externalURL.PAYMENT_METHODS)],
    [copy.CVV_REENTRY_ENTER, opensPage(externalURL.PLUS_CVC_REENTRY)],
    [copy.CVV_REENTRY_ADD_NEW_CARD, opensPage(externalURL.PAYMENT_METHODS_ADD_SUB_CARD)],
    [copy.CVV_REENTRY_SELECT_CARD, opensPage(`${externalURL.PLUS_CVC_REENTRY}/select`)],
    [copy.CVV_REENTRY_SUCCESS, opensPage(`${externalURL.PLUS_CVC_REENTRY}/success`)],
  ],
  [
    copy.PAYMENT_METHODS_NATIVE,
    [copy.PAYMENT_METHODS, opens(Routes.PaymentMethodsScreen)],
    [copy.CARD_DETAILS_SCREEN, opens(Routes.PaymentMethodsCardDetailsScreen)],
    [copy.ACCOUNT_DETAILS_SCREEN, opens(Routes.PaymentMethodsAccountDetailsScreen)],
    [
      copy.SUBSCRIPTION_CARD_TYPE_WARNING_SCREEN,
      opens(Routes.PaymentMethodsSubscriptionCardTypeWarningScreen),
    ],
    [copy.CARD_LINK_DRAWER_ADD_PLUS_SA, linksCard([SUBSCRIPTION, SALARY_ADVANCE])],
    [copy.CARD_LINK_DRAWER_ADD_PLUS, linksCard([SUBSCRIPTION])],
    [copy.CARD_LINK_DRAWER_ADD_SA, linksCard([SALARY_ADVANCE])],
    [copy.CARD_LINK_DRAWER_CONFIRM_PLUS, confirmsCard('5556')],
    [copy.CARD_LINK_DRAWER_CONFIRM_PLUS_NON_MATCHING_CARD, confirmsCard('1234')],
  ],
  [
    copy.INTERSTITIALS,
    ...Object.values(InterstitialTemplates).map((interstitial): [string, Launch] => [
      copy.AN_EXAMPLE,
      leadsTo(Routes.InterstitialDemoScreen, { interstitial }),
    ]),
  ],
  [copy.TESTS, [copy.PITCH_ME, leadsTo(Routes.PitchMeScreen)]],
  [
    copy.TWO_FA,
    [
      'Enter code',
      leadsTo(Routes.TwoFAEnterCodeScreen, {
        checkpointId: '123',
        sentToDigits: '4567',
        // Turns down whatever code is typed, without asking a server.
        onCodeEntry: () => false,
      }),
    ],
  ],
  [
    copy.RECEIPT,
    [
      copy.RECEIPT_CA_DISBURSEMENT,
      ({ navigate, loanId }) => navigate(Routes.ReceiptDisbursementScreen, { loanId }),
      copy.RECEIPT_CA_DISBURSEMENT_FYI,
    ],
    [
      copy.RECEIPT_CA_REPAYMENT,
      ({ navigate, loanId }) => navigate(Routes.ReceiptRepaymentScreen, { loanId }),
      copy.RECEIPT_CA_REPAYMENT_FYI,
    ],
  ],
  [
    copy.APP_OPEN_MODALS,
    [copy.NOTIFICATIONS_MODAL, opensModal],
    [copy.ADVANCE_REPAYMENT_FAILED, opens(Routes.AdvanceRepaymentModal)],
    [copy.SUBSCRIPTION_PAYMENT_FAILED, opens(Routes.SubscriptionPaymentModal)],
    [copy.RECONNECT_BANK, opens(Routes.ReconnectModal)],
  ],
  [
    'CodePush',
    [
      'CodePush Deployments',
      leadsTo(Routes.CodePushScreen, { deploymentName: 'test-deployment', deploymentKey: '0123456789' }),
    ],
  ],
];
