/*
 * Holds the pages for an advance that could not be created, built on FailureScreen like the
 * eligibility pages but reporting mostly the loan failure reason. For a subscription problem a
 * second value from the store, the cause, decides text, button and conversation. The table of
 * conversations is exported because SubscriptionNotActiveCatchEarlyScreen offers the same ones
 * before the request gets this far.
 */
import { AnalyticEvents } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import {
  loanCreationFailureReasonCause as Cause,
  LoanFailureReason,
} from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectIneligibleReason,
  selectLoanFailureReason,
  selectNoSAAccesFailureReasonCause,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { referralParam } from '@/utils/referral';
import { eligibilityCopy, type FailureCopy } from '../eligibilityCopy';
import { useHelpFlow } from '../useHelpFlow';
import { DefaultFailure } from './DefaultFailure';
import { FailureScreen } from './FailureScreen';

const { REASON } = eligibilityCopy.EligibilityFailureScreen;

/**
 * The loan counterpart of the hook of the same name in eligibilityFailures. It reads the store, so
 * it belongs in render and outside any condition.
 */
const useDetails = () => ({ loanFailureReason: useAppSelector(selectLoanFailureReason) });

export const DefaultLoanCreationFailureScreen = () => (
  <DefaultFailure name="DefaultLoanCreationFailureScreen" details={useDetails()} />
);

export function NoAccountScreen() {
  const dispatch = useAppDispatch();
  // Reports the ineligible reason instead of the loan failure reason that useDetails would give.
  const details = { ineligibleReason: useAppSelector(selectIneligibleReason) };
  // Runs as the act of the primary button and is given a callback by FailureScreen. The callback
  // goes on to the web view as onClose, so the page learns when the bank list is closed.
  const chooseBank = (onClose: () => void) => {
    // The options for the bank list travel as query parameters, among them the route to take after
    // success, which is the choice of an amount. The referral is spread last, so its keys would
    // win over equal ones above.
    const query = {
      hideBackArrow: true,
      closeOnClosePress: true,
      onSuccessRoute: Routes.SalaryAdvanceAmountScreen,
      ...referralParam(WebReferral.ADVANCE_LOAN_CREATION_ERROR_NO_ACCOUNT),
    };
    const url = externalLinks(externalURL.SALARY_ADVANCE_BANK_LIST, false, query);
    dispatch(openWebviewURL({ url, onClose }));
  };
  return (
    <FailureScreen
      name="NoAccountScreen"
      testId="can_not_find_account_for_user"
      imageName={ImageName.BANK}
      copy={REASON[LoanFailureReason.NO_ACCOUNT]}
      details={details}
      shown={{ event: AnalyticEvents.SALARY_ADVANCE_LOAN_CREATION_ERROR_NO_ACCOUNT }}
      primary={{
        event: AnalyticEvents.SALARY_ADVANCE_LOAN_CREATION_ERROR_FIX_IT_PRESS,
        act: chooseBank,
      }}
      close={{ event: AnalyticEvents.SALARY_ADVANCE_LOAN_CREATION_ERROR_CLOSE_X_PRESS }}
    />
  );
}

/**
 * Reached in two ways: as a route of its own through the default export in
 * SubscriptionPaymentPendingScreen, and from the table in SalaryAdvanceFailureScreen. Both work
 * because it takes no props.
 */
export const SubscriptionPaymentPendingScreen = () => (
  <FailureScreen
    name="SubscriptionPaymentPendingScreen"
    testId="subscription_payment_pending"
    imageName={ImageName.PHONE_WITH_STARS}
    copy={REASON[LoanFailureReason.SUBSCRIPTION_PAYMENT_PENDING]}
    details={useDetails()}
    primary={{ event: AnalyticEvents.ERROR_SCREEN_OK_GOT_IT_PRESS }}
  />
);

/** The conversation that brings a subscription back. */
export const subscriptionFlows: Partial<Record<string, ChatFlowMessageTypes>> = {
  [Cause.ACTIVE_PENDING_LAPSE]: ChatFlowMessageTypes.TRANSITION_TO_ACTIVE_PENDING_LAPSE,
  [Cause.PENDING_LAPSE]: ChatFlowMessageTypes.TRANSITION_TO_PENDING_LAPSE,
  [Cause.ACTIVE_PENDING_CANCELLATION]: ChatFlowMessageTypes.REQUEST_TO_RESUME_CANCELLED_SUBSCRIPTION,
};
/**
 * For these causes the button leads to BorrowScreen and not into a chat. None of them has an entry
 * in subscriptionFlows. The type admits undefined so that includes accepts a cause that is not
 * set.
 */
const ended: (string | undefined)[] = [Cause.LAPSED, Cause.CANCELLED, Cause.GRACE_PERIOD_CANCELLED];

export function CancelledOrLapsedSubscriptionScreen() {
  const navigation = useStackNavigation();
  const cause = useAppSelector(selectNoSAAccesFailureReasonCause);
  // The general reason and the cause are sent together, since the reason alone would be the same
  // for each kind of subscription problem.
  const details = { ...useDetails(), detailedFailureReason: cause };
  // Three outcomes follow. PENDING_LAPSE has a flow and opens that conversation. LAPSED has none
  // but is in ended, so the button leads to BorrowScreen. A cause in neither list opens the chat
  // without a particular flow and logs the default chat event. The hook below runs in all three
  // cases, even when its result is not used.
  const flow = subscriptionFlows[cause ?? ''];
  const chat = useHelpFlow(flow, ChatFlowFeatures.SUBSCRIPTION);
  // A cause without its own text falls back to the DEFAULT entry. The assertion below relies on
  // that entry being in the copy; TypeScript would not notice its removal.
  const byCause: Partial<Record<string, FailureCopy>> =
    REASON[LoanFailureReason.USER_DOESNT_HAVE_ACCESS_TO_SALARY_ADVANCE];
  const chatEvent = flow
    ? AnalyticEvents.ERROR_SCREEN_GO_TO_CHAT_PRESS
    : AnalyticEvents.ERROR_SCREEN_DEFAULT_GO_TO_CHAT_PRESS;
  return (
    <FailureScreen
      name="CancelledOrLapsedSubscriptionScreen"
      imageName={ImageName.BANK}
      copy={byCause[cause ?? ''] ?? byCause[Cause.DEFAULT]!}
      details={details}
      primary={
        ended.includes(cause)
          ? {
              event: AnalyticEvents.ERROR_SCREEN_SHOW_ME_MY_OPTIONS_PRESS,
              // navigate leaves the stack as it is, unlike UserHasActiveLoanScreen, which empties
              // it before going to the same route.
              act: () => navigation.navigate(Routes.BorrowScreen),
            }
          : { event: chatEvent, act: chat }
      }
    />
  );
}
