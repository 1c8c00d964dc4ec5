/*
 * Makes the backend calls for advances and turns the answers into the app's own records. Plain
 * calls go through endpoint, which gets a reader for the answer; calls that the backend finishes
 * as a job go through endpointWithJob, and their result is read afterwards. Request bodies are
 * spelled out field by field in snake_case. Taking an advance is a payment of its own, which
 * shares the remembered details with getDetails in order to see whether a loan has come about.
 */
import { type ApiResponse, buildApiPayload, endpoint } from '@/api/endpoint';
import { decimalOf } from '@/api/fields';
import { http } from '@/api/http';
import { payment } from '@/api/payment';
import { type Document, deserializeJsonObject, type Raw, readList, toRecord } from '@/api/records';
import { remembering } from '@/api/remembering';
import { endpointWithJob, type JobDocument, type JobFailure } from '@/api/serverJobs';
import type { UserData } from '@/features/profile/user/userData';
import { type EligibilityData, extractEligibilityData } from './eligibilityRecords';
import {
  type LoanAgreement,
  type LoanAgreementRequest,
  type LoanFailureDetails,
  type LoanRequest,
  toLoanAgreement,
  transformRawPayoutOptions,
} from './loanRequestRecords';
import { SalaryAdvanceState } from './salaryAdvanceEnums';
import {
  extractRawSalaryAdvanceStateData,
  type OdcRanges,
  type QuickCoverSettings,
  toQuickCoverSettings,
  toRepaymentStatus,
  transformRawPastLoan,
} from './salaryAdvanceRecords';

/**
 * Not a prefix for every address: the details, the ranges and the quick cover settings are under
 * v1 and are written out in full.
 */
const plus = '/api/v2/fenu_plus';
export const salaryAdvanceUrls = {
  details: '/api/v1/odc_details',
  eligibility: `${plus}/cover_eligibility_snapshot`,
  repaymentStatus: `${plus}/loans/repayment_status`,
  history: `${plus}/loans/past_loans`,
  updateUserDetails: `${plus}/onboarding/user_details`,
  repaymentOptions: `${plus}/onboarding/loan_repayment_options`,
  loanAgreements: `${plus}/loan_agreements`,
  loans: `${plus}/loans`,
  odcRanges: '/api/v1/odc_ranges',
  quickCoverSettings: '/api/v1/quick_cover/settings',
};

/**
 * Hands the error on unchanged. The calls that use it belong to actions whose failure payload is
 * typed as unknown.
 */
const asError = (error: unknown) => error;

/** What is owed. */
export const repaymentBooks = remembering(() =>
  endpoint(http.get<Raw>(salaryAdvanceUrls.repaymentStatus), toRepaymentStatus, asError),
);
/**
 * One instance serves both getDetails and the loan payment below; a second one would remember
 * separately.
 */
const advanceBooks = remembering(() =>
  endpoint(
    http.get<Document>(salaryAdvanceUrls.details),
    document => extractRawSalaryAdvanceStateData(deserializeJsonObject(document)),
    asError,
  ),
);

/** The agreement's id makes a second try safe: it never makes a second loan. */
export const loan = payment({
  name: 'advance',
  // The payout type must already be in the backend's spelling here, and the idempotency id must be
  // the one from the agreement, or the backend can't tell a second try from a new loan.
  send: (request: LoanRequest) =>
    http.post(
      salaryAdvanceUrls.loans,
      buildApiPayload({
        amount: request.loanAmount,
        idempotency_record_id: request.idempotencyRecordId,
        payout_priority: request.selectedPayoutType,
        specified_repayment_on: request.selectedRepaymentDate,
        loan_collection_reminders: request.smsReminder,
        user_has_agreed_to_mass_ach: request.userHasAgreedToMassACH,
        specified_repayment_method: request.specifiedRepaymentMethod,
      }),
    ),
  books: advanceBooks,
  // Notes where the user stood, for the comparison below. From 'sticky-eligibility' to
  // 'active-loan' the advance has gone through; if it was 'active-loan' before, the state proves
  // nothing, since that may be an earlier loan.
  note: ({ state }) => state,
  hasGoneThrough: ({ state }, before) =>
    state === SalaryAdvanceState.ACTIVE_LOAN && before !== SalaryAdvanceState.ACTIVE_LOAN,
  isKnownByKey: true,
});

/** What the refusal of an advance says of its reasons. */
export function toLoanFailure(errors: unknown): LoanFailureDetails | undefined {
  // The cast checks nothing at run time. Without errors the result is undefined, and without a
  // subscription only the cause is.
  const failure = errors as (JobFailure & { subscription?: { state?: string } }) | undefined;
  return (
    failure && {
      eligibilityData: extractEligibilityData(failure),
      failureReason: failure.failureReason,
      failureReasonCause: failure.subscription?.state,
    }
  );
}

export const salaryAdvanceApi = {
  getDetails: advanceBooks.ask,

  /** The check's own word counts, however its job has ended. */
  async checkEligibility(): Promise<ApiResponse<EligibilityData | undefined>> {
    const { success, data, errors, kind } = await endpointWithJob(
      http.get<JobDocument>(salaryAdvanceUrls.eligibility),
    );
    // A refusal arrives as a failed job with the eligibility data in its errors, so it is read
    // from there and returned as a success. Only a failure without such data stays a failure; a
    // success without it gives undefined data.
    const result = extractEligibilityData(success ? data : errors);
    return success || result ? { success: true, data: result } : { success: false, errors, kind };
  },

  repaymentStatus: repaymentBooks.ask,

  history: () =>
    endpoint(
      http.get<Document>(salaryAdvanceUrls.history),
      document => readList(document, transformRawPastLoan),
      asError,
    ),

  // The address is taken apart because the backend wants its fields beside the user's: zip goes
  // out as postcode and state as us_state.
  updateUserDetails: ({
    address,
    ...user
  }: Pick<UserData, 'firstName' | 'lastName' | 'phoneNumber' | 'email' | 'dateOfBirth' | 'address'>) =>
    endpointWithJob(
      http.post<JobDocument>(
        salaryAdvanceUrls.updateUserDetails,
        buildApiPayload({
          first_name: user.firstName,
          last_name: user.lastName,
          phone_number: user.phoneNumber,
          email: user.email,
          date_of_birth: user.dateOfBirth,
          line_1: address.line1,
          line_2: address.line2,
          city: address.city,
          postcode: address.zip,
          us_state: address.state,
        }),
      ),
    ),

  // Payouts that can't be read are dropped one by one, so a success may offer fewer than the
  // backend sent.
  repaymentOptions: () =>
    endpoint(http.get<object>(salaryAdvanceUrls.repaymentOptions), transformRawPayoutOptions),

  async postLoanAgreements(request: LoanAgreementRequest): Promise<ApiResponse<LoanAgreement>> {
    const answer = await endpointWithJob<Raw>(
      http.post<JobDocument>(
        salaryAdvanceUrls.loanAgreements,
        buildApiPayload({
          repayment_date: request.repaymentDate,
          cover_amount: request.coverAmount,
          payout_priority: request.payoutPriority,
          partial_repayments_enabled: request.partialRepaymentsEnabled,
        }),
      ),
    );
    // A failed job goes back as it is, with its errors and kind. From here on the data is there to
    // be read.
    if (!answer.success) return answer;
    const agreement = toLoanAgreement(answer.data);
    // An agreement without its idempotency id counts as a failure, even though the job succeeded,
    // because a loan must not be sent without that id.
    return agreement ? { success: true, data: agreement } : { success: false, kind: 'nonsense' };
  },

  getOdcRanges: () =>
    endpoint(
      http.get<object>(salaryAdvanceUrls.odcRanges),
      (ranges): OdcRanges => {
        // The number is made only for the test, and the value goes back as decimalOf gave it. A
        // missing maximum becomes NaN, which is not above zero, so it ends as undefined, just as
        // "0" does.
        const localeMax = decimalOf(toRecord(ranges).localeMax);
        // Where nobody is lent anything, there is no amount to praise.
        return { localeMax: Number(localeMax) > 0 ? localeMax : undefined };
      },
      asError,
    ),

  getQuickCoverSettings: () =>
    endpoint(http.get<Document>(salaryAdvanceUrls.quickCoverSettings), document =>
      toQuickCoverSettings(deserializeJsonObject(document)),
    ),

  // The answer's body is ignored and success carries undefined, so the stored settings have to
  // come from what was sent or from a new getQuickCoverSettings.
  submitQuickCoverSettings: (
    settings: Pick<QuickCoverSettings, 'optedIn' | 'balanceThreshold' | 'termsAndConditionsAccepted'>,
  ) =>
    endpoint(
      http.put(
        salaryAdvanceUrls.quickCoverSettings,
        buildApiPayload({
          opted_in: settings.optedIn,
          balance_threshold: settings.balanceThreshold,
          terms_and_conditions_accepted: settings.termsAndConditionsAccepted,
        }),
      ),
      () => undefined,
    ),
};
