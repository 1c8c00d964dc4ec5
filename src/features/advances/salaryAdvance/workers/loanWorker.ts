/*
 * Takes a salary advance in two steps: the agreement is posted first, and the loan is paid on a
 * later action. Each step sends its payload with the payout type in snake case and ends in a
 * success or a failure action, with toasts, pages and analytics around it. What came of a loan
 * goes through `tellOfLoan`, both after a fresh payment and for one picked up by `resuming`, and
 * it sorts the outcome into made, unknown or refused. Within these branches the order of actions
 * and navigation matters, since pages and buttons depend on the store.
 */
import { call, put, take } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logEventApiResponse, logEventDeprecated } from '@/analytics/analyticsLogging';
import { toSnakeCase } from '@/api/records';
import { resuming, telling } from '@/api/settle';
import { getPaymentMethods } from '@/features/advances/payments/paymentActions';
import { sayThatPaymentIsUnknown } from '@/features/advances/payments/paymentNotices';
import { requestCopy } from '@/features/advances/request/requestCopy';
import {
  screenTemplatesApi,
  UserPromptLocation,
} from '@/features/shell/notifications/prompts/screenTemplatesApi';
import { navigateFrom, navigatorNavigate, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { send } from '@/notices/toasts';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { briefly, on, onFirst, select, startAll, whileLoading } from '@/state/workers';
import { getAsyncJobErrorMessage } from '../getAsyncJobErrorMessage';
import type { LoanFailureDetails } from '../loanRequestRecords';
import * as actions from '../salaryAdvanceActions';
import { loan, salaryAdvanceApi, toLoanFailure } from '../salaryAdvanceApi';
import {
  LoanFailureReason,
  type PayoutType,
  type PayoutTypePayload,
  RepaymentMethods,
  SalaryAdvanceLoanErrorCause,
} from '../salaryAdvanceEnums';
import {
  selectCanShowQuickCoverUpsell,
  selectIsSalaryAdvanceDirectDepositEnabled,
} from '../salaryAdvanceSelectors';

const { TOASTS } = requestCopy[Routes.SalaryAdvancePaymentOptionsScreen];
/**
 * The cast isn't checked: a new payout type whose snake case form is missing from
 * `PayoutTypePayload` still compiles.
 */
const toPayload = (type: PayoutType) => toSnakeCase(type) as PayoutTypePayload;

const logAgreement = (name: string, statusType: AnalyticsStatusType, extra?: object) =>
  logEventApiResponse({ name, statusType, extra: { ...extra } });

function* onPostLoanAgreements({ payload }: ReturnType<typeof actions.postLoanAgreements.request>) {
  // The three names taken out here serve the app alone, and all the rest is sent to the backend. A
  // new field that only the app needs must be taken out here, too.
  const { getPaymentMethods: wantsCards, onSuccessCallback, onSuccessGoToRoute, ...request } = payload;
  // Read before the call, so that it names the page that asked and not one opened while the answer
  // was under way.
  const page = pageInFront();
  logAgreement(AnalyticEvents.SA_SEND_LOAN_AGREEMENT_REQUEST, AnalyticsStatusType.REQUEST);
  if (wantsCards) yield* put(getPaymentMethods.request());

  const { data, errors } = yield* call(salaryAdvanceApi.postLoanAgreements, {
    ...request,
    payoutPriority: toPayload(request.payoutPriority),
  });
  // Nobody borrows without having read the agreement and the sum.
  if (data?.idempotencyRecordId && data.totalAmountRepayable) {
    // Reached only with an id and a sum that isn't zero. An answer without either counts as a
    // failure even if it carries no errors, and the fixed toast text is then used. The URL isn't
    // checked here.
    const { idempotencyRecordId, loanAgreementUrl, totalAmountRepayable } = data;
    logAgreement(AnalyticEvents.SA_SEND_LOAN_AGREEMENT_SUCCESS, AnalyticsStatusType.SUCCESS);
    yield* put(
      actions.postLoanAgreements.success({ idempotencyRecordId, loanAgreementUrl, totalAmountRepayable }),
    );
    // The success action is put first, so neither the callback nor the next page runs ahead of it.
    onSuccessCallback?.();
    if (onSuccessGoToRoute) navigateFrom(page, onSuccessGoToRoute, sideways);
    return;
  }
  logAgreement(AnalyticEvents.SA_SEND_LOAN_AGREEMENT_FAILURE, AnalyticsStatusType.FAILED, {
    detail: 'API failure',
  });
  const text = errors ? getAsyncJobErrorMessage(errors.errors) : TOASTS.LOAN_AGREEMENT_FAILURE;
  yield* put(send({ text }));
  yield* put(actions.postLoanAgreements.failure());
}

/** After these the user may simply try again. */
const LOAN_RETRIABLE_FAILURE_REASONS: (string | undefined)[] = [
  LoanFailureReason.DISBURSEMENT_FAILED,
  LoanFailureReason.HANDLE_STATE_FAILURE,
];

/**
 * Eligibility data in the refusal means that a rule turned the user down; without it, the making
 * of the loan itself failed.
 */
const getLoanErrorCause = ({ eligibilityData }: LoanFailureDetails) =>
  eligibilityData
    ? SalaryAdvanceLoanErrorCause.RUBY_RULE_FAILURE
    : SalaryAdvanceLoanErrorCause.LOAN_CREATION_ERROR;

function* onPostLoan({ payload }: ReturnType<typeof actions.postLoan.request>) {
  const isByDirectDeposit = yield* select(selectIsSalaryAdvanceDirectDepositEnabled);
  // The repayment method is spread last, so with direct deposit on it replaces one that the
  // payload brought along. With it off, `false` is spread, which adds nothing.
  const request = {
    ...payload,
    selectedPayoutType: toPayload(payload.selectedPayoutType),
    ...(isByDirectDeposit && { specifiedRepaymentMethod: RepaymentMethods.DIRECT_DEPOSIT }),
  };
  // The payment is awaited first. `tellOfLoan(…)` then only builds a generator, whose body doesn't
  // run until `telling` runs it.
  yield* telling(loan, tellOfLoan(yield* call(loan.pay, request)));
}

function* tellOfLoan({ success, errors, kind }: Awaited<ReturnType<typeof loan.pay>>) {
  if (success) yield* onLoanMade();
  else if (kind === 'no_answer') {
    // No answer is kept apart from a refusal, since the loan may have been made. The request ends
    // as failed, but the user hears that the outcome is unknown.
    yield* put(actions.postLoan.failure());
    yield* sayThatPaymentIsUnknown();
  } else yield* onLoanRefused(toLoanFailure(errors));
}

function* onLoanMade() {
  yield* put(
    actions.checkSalaryAdvanceEligibility.request({ getDetails: true, doEligibilityCheckInBackground: true }),
  );
  yield* call(briefly(refreshConfiguration));
  const content = yield* call(
    briefly(() => screenTemplatesApi.getContentForLocation(UserPromptLocation.POST_CASH_ADVANCE_SUCCESS)),
  );
  // Neither content nor prompt is certain to be there. A prompt with a route wins, even where the
  // upsell could be shown; then comes the upsell, and last the plain success page.
  const prompt = content?.data?.postCashAdvanceSuccess;
  if (prompt?.route) navigatorNavigate(prompt.route, { screenTemplateData: prompt });
  else if (yield* select(selectCanShowQuickCoverUpsell)) {
    navigatorNavigate(Routes.SalaryAdvanceSuccessQuickCoverUpsellScreen, sideways);
  } else navigatorNavigate(Routes.SalaryAdvanceSuccessScreen, sideways);
  // Last, so that the button stays busy until the next page is there.
  yield* put(actions.postLoan.success());
}

function* refreshConfiguration() {
  yield* put(getEnvironmentVariables.request());
  // A failed refresh ends the wait as well. So does the outcome of a request made elsewhere, as
  // the action types are all that is compared.
  yield* take([getEnvironmentVariables.success.type, getEnvironmentVariables.failure.type]);
}

function* onLoanRefused(details?: LoanFailureDetails) {
  if (!details) {
    yield* put(actions.postLoan.failure());
    yield* put(send({ text: TOASTS.LOAN_FAILURE }));
  } else {
    const loanErrorCause = getLoanErrorCause(details);
    logEventDeprecated(AnalyticEvents.SA_SEND_LOAN_FAILURE, { loanErrorCause });
    // Asked before the cause: a refusal with DISBURSEMENT_FAILED leads to the retriable page even
    // if it holds eligibility data.
    if (LOAN_RETRIABLE_FAILURE_REASONS.includes(details.failureReason)) {
      yield* put(actions.postLoan.failure());
      navigatorNavigate(Routes.SalaryAdvanceRetriableFailureScreen);
    } else if (loanErrorCause === SalaryAdvanceLoanErrorCause.LOAN_CREATION_ERROR) {
      // Both reasons are stored before the failure page opens, so that they are there when it is
      // drawn.
      yield* put(actions.setLoanFailureReason(details.failureReason));
      yield* put(actions.setloanCreationFailureReasonCause(details.failureReasonCause));
      navigatorNavigate(Routes.SalaryAdvanceFailureScreen, sideways);
      yield* put(actions.postLoan.failure());
    } else {
      navigatorNavigate(Routes.EligibilityFailureScreen, sideways);
      yield* put(actions.postLoan.failure(details.eligibilityData));
    }
  }
  logEventDeprecated(AnalyticEvents.SA_SEND_LOAN_FAILURE, { detail: 'API failure' });
}

export function* loanWorker() {
  // Only the last agreement that was asked for may stand beside the choices.
  yield* on(
    actions.postLoanAgreements.request,
    whileLoading(actions.setSalaryAdvanceIsLoading, onPostLoanAgreements),
  );
  yield* onFirst(actions.postLoan.request, onPostLoan);
  // A resumed loan ends in the same actions and pages as a fresh one, so a change to `tellOfLoan`
  // must suit both.
  yield* startAll([resuming(loan, tellOfLoan)]);
}
