/*
 * Holds the pages for the reasons an advance is refused, each one a configuration of
 * FailureScreen: a picture, copy looked up by reason, details for analytics and the actions behind
 * its buttons. The ineligible reason is read from the store for the details alone; which page
 * appears is settled by whoever renders it. Actions lead to another route, a web page, a help
 * conversation or the support chat, and some pages give just an event. Two of the pages also serve
 * SalaryAdvanceFailureScreen, so they depend on no props.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logActionEvent } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import { IneligibleReason } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { selectIneligibleReason } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openIntercomWithInitialMessage } from '@/state/shared/actions';
import { selectIsNotificationsEnabled } from '@/state/shared/selectors';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { referralParam } from '@/utils/referral';
import { eligibilityCopy } from '../eligibilityCopy';
import { useHelpFlow } from '../useHelpFlow';
import { DefaultFailure } from './DefaultFailure';
import { FailureScreen } from './FailureScreen';

const { REASON } = eligibilityCopy.EligibilityFailureScreen;
const {
  ERROR_SCREEN_MANAGE_ACCOUNTS_PRESS,
  ERROR_SCREEN_CHAT_TO_FENU_PRESS,
  ERROR_SCREEN_GO_TO_CHAT_PRESS,
  ERROR_SCREEN_CLOSE_PRESS,
} = AnalyticEvents;

/**
 * Reads the store through a hook, so it has to be called while a component renders and never from
 * a press handler. The pages below call it inside their JSX, which still counts as rendering as
 * long as no condition stands in front of it.
 */
const useDetails = () => ({ ineligibleReason: useAppSelector(selectIneligibleReason) });

/**
 * Rendered for a loan failure as well, when SalaryAdvanceFailureScreen meets USER_HAS_ACTIVE_LOAN.
 * The details carry the ineligible reason in that case too, not the loan failure reason.
 */
export function UserHasActiveLoanScreen() {
  const navigation = useStackNavigation();
  return (
    <FailureScreen
      name="UserHasActiveLoanScreen"
      testId="user_has_loan_active"
      imageName={ImageName.EYE}
      copy={REASON[IneligibleReason.USER_HAS_LOAN_ACTIVE]}
      details={useDetails()}
      primary={{
        event: AnalyticEvents.ERROR_SCREEN_SEE_MY_ADVANCE_PRESS,
        act: () => {
          // The stack is emptied down to its first screen before BorrowScreen is opened, so going
          // back does not lead into the request again. In the opposite order the pop would come
          // after the navigation and could undo it.
          navigation.popToTop();
          navigation.navigate(Routes.BorrowScreen);
        },
      }}
    />
  );
}

export function InsufficientTransactionsOnLoginsScreen() {
  const navigation = useStackNavigation();
  return (
    <FailureScreen
      name="InsufficientTransactionsOnLoginsScreen"
      separator=""
      testId="insufficient_transactions_on_logins"
      imageName={ImageName.TOILET_PAPER_POO}
      copy={REASON[IneligibleReason.INSUFFICIENT_TRANSACTIONS_ON_LOGINS]}
      details={useDetails()}
      primary={{
        event: ERROR_SCREEN_MANAGE_ACCOUNTS_PRESS,
        // navigate keeps this page in the stack, so the user can return to it from the accounts;
        // EligibilityProbabilityBelowThresholdScreen uses replace and does not allow that.
        act: () => navigation.navigate(Routes.AccountsScreen),
      }}
    />
  );
}

/**
 * Shares its press event with the other pages that lead to the accounts; the details are what tell
 * the reasons apart in analytics.
 */
export function SelectedLoginDisconnectedScreen() {
  const navigation = useStackNavigation();
  return (
    <FailureScreen
      name="SelectedLoginDisconnectedScreen"
      testId="selected_login_disconnected"
      imageName={ImageName.BANK}
      copy={REASON[IneligibleReason.SELECTED_LOGIN_DISCONNECTED]}
      details={useDetails()}
      primary={{
        event: ERROR_SCREEN_MANAGE_ACCOUNTS_PRESS,
        act: () => navigation.navigate(Routes.AccountsScreen),
      }}
    />
  );
}

export function FailureCanNotFindAccountForUserScreen() {
  const dispatch = useAppDispatch();
  // The referral travels in the query of the payment methods page, so that page can tell which
  // failure sent the user there.
  const referral = referralParam(WebReferral.ELIGIBILITY_CAN_NOT_FIND_ACCOUNT_FOR_USER);
  return (
    <FailureScreen
      name="FailureCanNotFindAccountForUserScreen"
      testId="can_not_find_account_for_user"
      imageName={ImageName.BANK}
      copy={REASON[IneligibleReason.CAN_NOT_FIND_ACCOUNT_FOR_USER]}
      details={useDetails()}
      primary={{
        event: AnalyticEvents.ERROR_SCREEN_ADD_PAYMENT_METHOD_PRESS,
        // The link is built on press, not on render, and opening it is left to the dispatched
        // action.
        act: () =>
          dispatch(openWebviewURL({ url: externalLinks(externalURL.PAYMENT_METHODS, false, referral) })),
      }}
    />
  );
}

/**
 * The conversation is fetched by a hook inside the JSX. That works because the arrow function is
 * itself a component and reaches the call on every render; it must not become conditional.
 */
export const DuplicateFingerprintOrActiveLoanScreen = () => (
  <FailureScreen
    name="DuplicateFingerprintOrActiveLoanScreen"
    testId="duplicate_funding_source_fingerprint"
    imageName={ImageName.EYE}
    copy={REASON[IneligibleReason.DUPLICATE_FUNDING_SOURCE_FINGERPRINT]}
    details={useDetails()}
    primary={{
      event: ERROR_SCREEN_CHAT_TO_FENU_PRESS,
      act: useHelpFlow(ChatFlowMessageTypes.DUPLICATE_ACCOUNTS_NOT_SUBSCRIBED),
    }}
  />
);

/**
 * There is nothing the user can do here, so primary has an event and no act. What a press does
 * beyond logging is then up to FailureScreen.
 */
export const DeletedUserFundingSourceFingerprintScreen = () => (
  <FailureScreen
    name="DeletedUserFundingSourceFingerprintScreen"
    testId="deleted_user_funding_source_fingerprint"
    imageName={ImageName.EYE}
    copy={REASON[IneligibleReason.DELETED_USER_FUNDING_SOURCE_FINGERPRINT]}
    details={useDetails()}
    primary={{ event: ERROR_SCREEN_CLOSE_PRESS }}
  />
);

export function UserIsFraudBlockedScreen() {
  const dispatch = useAppDispatch();
  // Kept in a variable because it is used twice: for the page's text and for INTERCOM_MESSAGE, the
  // first message of the support chat.
  const copy = REASON[IneligibleReason.USER_IS_FRAUD_BLOCKED];
  return (
    <FailureScreen
      name="UserIsFraudBlockedScreen"
      testId="user_is_fraud_blocked"
      imageName={ImageName.SKULL_PURPLE}
      copy={copy}
      details={useDetails()}
      primary={{
        event: AnalyticEvents.ERROR_SCREEN_TALK_TO_A_HUMAN_PRESS,
        // The chat opens with the message from the copy as its initial text, and popRoute is
        // passed along with it in the same action.
        act: () =>
          dispatch(openIntercomWithInitialMessage({ initialMessage: copy.INTERCOM_MESSAGE, popRoute: true })),
      }}
    />
  );
}

/** Whoever gets notifications anyway is only offered company. */
export function EligibilityClassifierNotAvailableScreen() {
  const navigation = useStackNavigation();
  // The setting decides isSecondaryOnly, while both actions are passed in either case. Boolean
  // turns a missing value into false, so someone whose setting is not known counts as having no
  // notifications and keeps the offer to turn them on.
  const hasNotifications = useAppSelector(selectIsNotificationsEnabled);
  return (
    <FailureScreen
      name="EligibilityClassifierNotAvailableScreen"
      testId="eligibility_classifier_not_available"
      imageName={ImageName.PHONE_WITH_STARS}
      copy={REASON[IneligibleReason.ELIGIBILITY_CLASSIFIER_NOT_AVAILABLE]}
      details={useDetails()}
      isSecondaryOnly={Boolean(hasNotifications)}
      primary={{
        event: AnalyticEvents.ERROR_SCREEN_TURN_ON_NOTIFICATIONS_PRESS,
        act: () => navigation.navigate(Routes.NotificationsModal),
      }}
      secondary={{
        event: ERROR_SCREEN_GO_TO_CHAT_PRESS,
        act: useHelpFlow(ChatFlowMessageTypes.NO_RECENT_TRANSACTIONS),
      }}
    />
  );
}

/**
 * One page for two situations, going by its name, but the copy is always that of
 * USER_HAS_LOAN_TOO_RECENTLY. As on the other pages without an act, the button only names its
 * event.
 */
export const LoanTooRecentOrMaxLoanLimitScreen = () => (
  <FailureScreen
    name="LoanTooRecentOrMaxLoanLimitScreen"
    testId="user_has_loan_too_recently"
    imageName={ImageName.TOILET_PAPER_HEART}
    copy={REASON[IneligibleReason.USER_HAS_LOAN_TOO_RECENTLY]}
    details={useDetails()}
    primary={{ event: ERROR_SCREEN_CLOSE_PRESS }}
  />
);

/**
 * Also the page for USER_IS_NOT_ELIGIBLE in SalaryAdvanceFailureScreen, so it must go on working
 * without props.
 */
export function EligibilityProbabilityBelowThresholdScreen() {
  const navigation = useStackNavigation();
  // One conversation serves two controls: the secondary button and the close button both run it.
  // Closing therefore leads to the explanation as well, and just the logged event shows which one
  // was used.
  const explain = useHelpFlow(ChatFlowMessageTypes.WHY_NOT_ELIGIBLE);
  return (
    <FailureScreen
      name="EligibilityProbabilityBelowThresholdScreen"
      testId="eligibility_probability_below_threshold"
      imageName={ImageName.CLOUD}
      copy={REASON[IneligibleReason.ELIGIBILITY_PROBABILITY_BELOW_THRESHOLD]}
      details={useDetails()}
      shown={null}
      primary={{
        event: ERROR_SCREEN_MANAGE_ACCOUNTS_PRESS,
        // replace puts the accounts in the place of this page, so going back from them does not
        // show the refusal again.
        act: () => navigation.replace(Routes.AccountsScreen),
      }}
      secondary={{ event: ERROR_SCREEN_GO_TO_CHAT_PRESS, act: explain }}
      close={{ event: AnalyticEvents.ERROR_SCREEN_CLOSE_X_PRESS, act: explain }}
    />
  );
}

/**
 * Each call fixes the action and the route once, when the module loads, and returns a logger that
 * takes the name of the control and optional details. The route is EligibilityFailureScreen, so
 * events from the page below are recorded under that one and not under its own name.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.EligibilityFailureScreen);
const logClosed = logActionEvent(AnalyticsEventAction.CLOSED, Routes.EligibilityFailureScreen);

export function DirectDepositRubyRulesGenericFailureScreen() {
  const navigation = useStackNavigation();
  const firstName = useAppSelector(selectUserFirstName);
  // Read once during render and kept, because the press handler needs the details too and may not
  // call a hook itself.
  const details = useDetails();
  // MESSAGES is a function of the first name in this entry. It is called below and its result
  // replaces it in a copied object, so FailureScreen receives finished text and the shared copy
  // stays unchanged.
  const copy = REASON.GENERIC_DIRECT_DEPOSIT_INELIGIBLE_REASON;
  return (
    <FailureScreen
      name="DirectDepositRubyRulesGenericFailureScreen"
      testId="direct_deposit_rr_generic_failure_screen"
      imageName={ImageName.SKULL_STARS}
      copy={{ ...copy, MESSAGES: copy.MESSAGES(firstName) }}
      details={details}
      primary={{
        // The event is a function here where the other pages give the name of an event. The tap is
        // logged with the details, the closing without them.
        event: () => logTapped('primary_cta', details),
        act: () => navigation.navigate(Routes.BorrowScreen),
      }}
      close={{ event: () => logClosed('close_button') }}
    />
  );
}

/**
 * Leaves picture and text to DefaultFailure and adds just the name and the reason, so a refusal
 * without its own page can still be told apart in analytics.
 */
export const DefaultFailureScreen = () => (
  <DefaultFailure name="DefaultFailureScreen" details={useDetails()} />
);
