/*
 * Declares the Redux actions through which screens ask for advances, payout options, agreements
 * and quick cover, and through which the answers come back. For the asynchronous ones the type
 * arguments give the payloads of request, success and failure, in that order, and the three
 * strings name the action types in the same order. The plain actions at the end carry the choices
 * and failure reasons of the journey. Nothing is fetched here; the actions only describe what is
 * asked and answered.
 */
import type { FailureKind } from '@/api/exchange';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import type { CheckingEligibilityScreenEntryEvents } from './eligibilityEntryEventEnums';
import type { EligibilityData } from './eligibilityRecords';
import type { LoanAgreement, LoanAgreementRequest, LoanRequest, PayoutOptions } from './loanRequestRecords';
import type { PayoutType } from './salaryAdvanceEnums';
import type {
  OdcRanges,
  PastLoan,
  QuickCoverSettings,
  RepaymentStatusData,
  SalaryAdvanceData,
} from './salaryAdvanceRecords';

/**
 * Each option may be left out, so code that reads them has to treat undefined as a case of its
 * own.
 */
export type EligibilityCheckOptions = {
  getDetails?: boolean;
  /** Opens no page when the user is eligible. */
  doEligibilityCheckInBackground?: boolean;
  getHigherEligibilityRegistrationFlow?: boolean;
  /** Where the page of good news leads on to. */
  onSuccessGoToRoute?: RouteName;
  onFailureGoToErrorScreen?: boolean;
};

export const getSalaryAdvanceData = asyncAction<undefined, SalaryAdvanceData, unknown>()(
  'GET_SALARY_ADVANCE_DETAILS_REQUEST',
  'GET_SALARY_ADVANCE_DETAILS_SUCCESS',
  'GET_SALARY_ADVANCE_DETAILS_FAILURE',
);
/**
 * Success may carry undefined: the check can succeed without eligibility data that could be read.
 * Whoever handles it must not take the data for granted.
 */
export const checkSalaryAdvanceEligibility = asyncAction<
  EligibilityCheckOptions,
  EligibilityData | undefined,
  unknown
>()(
  'CHECK_SALARY_ADVANCE_ELIGIBILITY_REQUEST',
  'CHECK_SALARY_ADVANCE_ELIGIBILITY_SUCCESS',
  'CHECK_SALARY_ADVANCE_ELIGIBILITY_FAILURE',
);
/** Waits for banks that are importing, then checks. */
export const getAccountsAndCheckEligibility = asyncAction<EligibilityCheckOptions, EligibilityData>()(
  'GET_ACCOUNTS_AND_CHECK_SALARY_ADVANCE_ELIGIBILITY_REQUEST',
  'GET_ACCOUNTS_AND_CHECK_SALARY_ADVANCE_ELIGIBILITY_SUCCESS',
  'GET_ACCOUNTS_AND_CHECK_SALARY_ADVANCE_ELIGIBILITY_FAILURE',
);
export const getRegistrationFlowAndCheckEligibility = asyncAction<EligibilityCheckOptions | undefined>()(
  'GET_REGISTRATION_FLOW_AND_CHECK_ELIGIBILITY_REQUEST',
  'GET_REGISTRATION_FLOW_AND_CHECK_ELIGIBILITY_SUCCESS',
  'GET_REGISTRATION_FLOW_AND_CHECK_ELIGIBILITY_FAILURE',
);
/**
 * The same payload as the action above, but types of its own, so that a handler can tell the end
 * of the journey from any other moment.
 */
export const getRegistrationFlowAndCheckEligibilityAtJourneyEnd = asyncAction<
  EligibilityCheckOptions | undefined
>()(
  'GET_REGISTRATION_FLOW_AND_CHECK_ELIGIBILITY_AT_JOURNEY_END_REQUEST',
  'GET_REGISTRATION_FLOW_AND_CHECK_ELIGIBILITY_AT_JOURNEY_END_SUCCESS',
  'GET_REGISTRATION_FLOW_AND_CHECK_ELIGIBILITY_AT_JOURNEY_END_FAILURE',
);
export const getRepaymentStatus = asyncAction<undefined, RepaymentStatusData, unknown>()(
  'GET_REPAYMENT_STATUS_REQUEST',
  'GET_REPAYMENT_STATUS_SUCCESS',
  'GET_REPAYMENT_STATUS_FAILURE',
);
/**
 * The request takes no payload, which lets the history screen build it once and use it again.
 */
export const getSalaryAdvanceHistory = asyncAction<undefined, PastLoan[], unknown>()(
  'GET_SALARY_ADVANCE_HISTORY_REQUEST',
  'GET_SALARY_ADVANCE_HISTORY_SUCCESS',
  'GET_SALARY_ADVANCE_HISTORY_FAILURE',
);
export const getPayoutOptions = asyncAction<undefined, PayoutOptions>()(
  'GET_PAYOUT_OPTIONS_REQUEST',
  'GET_PAYOUT_OPTIONS_SUCCESS',
  'GET_PAYOUT_OPTIONS_FAILURE',
);
/**
 * A success doesn't promise an amount: localeMax is undefined where the backend's maximum is
 * missing or not above zero.
 */
export const getOdcRanges = asyncAction<undefined, OdcRanges, unknown>()(
  'GET_ODC_RANGES_REQUEST',
  'GET_ODC_RANGES_SUCCESS',
  'GET_ODC_RANGES_FAILURE',
);

export const postLoanAgreements = asyncAction<
  Omit<LoanAgreementRequest, 'payoutPriority'> & {
    /**
     * In the app's spelling, while LoanAgreementRequest wants the backend's, so it has to be
     * translated before the call: 'creditBuilderCardExpress' becomes
     * 'credit_builder_card_express'. The other two payouts are spelled alike in both.
     */
    payoutPriority: PayoutType;
    /** Asks for the user's cards, too. */
    getPaymentMethods?: boolean;
    /**
     * A function can't be serialised, so it should live no longer than the handling of the action.
     */
    onSuccessCallback?: () => void;
    onSuccessGoToRoute?: RouteName;
  },
  LoanAgreement
>()('POST_LOAN_AGREEMENT_REQUEST', 'POST_LOAN_AGREEMENT_SUCCESS', 'POST_LOAN_AGREEMENT_FAILURE');
/** Takes the advance. */
export const postLoan = asyncAction<
  Omit<LoanRequest, 'selectedPayoutType' | 'specifiedRepaymentMethod'> & { selectedPayoutType: PayoutType },
  undefined,
  EligibilityData | undefined
>()('POST_LOAN_REQUEST', 'POST_LOAN_SUCCESS', 'POST_LOAN_FAILURE');

export const getQuickCoverSettings = asyncAction<undefined, QuickCoverSettings>()(
  'GET_QUICK_COVER_SETTINGS_REQUEST',
  'GET_QUICK_COVER_SETTINGS_SUCCESS',
  'GET_QUICK_COVER_SETTINGS_FAILURE',
);
/**
 * The request's type has no _REQUEST at its end, unlike the other asynchronous actions here. The
 * success carries the callback along, so that its handler can reach it without the request.
 */
export const submitQuickCoverSettings = asyncAction<
  Pick<QuickCoverSettings, 'optedIn' | 'balanceThreshold' | 'termsAndConditionsAccepted'> & {
    /** What was stored before the change: a refused one is taken back. */
    previousSettings?: QuickCoverSettings | null;
    onSuccessCallback?: () => void;
  },
  { onSuccessCallback?: () => void },
  /** Why it failed, where that is known. */
  FailureKind | undefined
>()(
  'SUBMIT_QUICK_COVER_SETTINGS',
  'SUBMIT_QUICK_COVER_SETTINGS_SUCCESS',
  'SUBMIT_QUICK_COVER_SETTINGS_FAILURE',
);
/**
 * Takes the complete settings, whereas a submit carries just the three fields that are sent to the
 * backend.
 */
export const updateQuickCoverSettings = action<QuickCoverSettings>()('UPDATE_QUICK_COVER_SETTINGS');

export const setSalaryAdvanceIsLoading = action<boolean>()('SET_SALARY_ADVANCE_IS_LOADING');
/**
 * Null stands for no choice, as it does for the payout type and the repayment date below.
 */
export const setSelectedAmount = action<number | null>()('SET_SELECTED_AMOUNT');
export const setSelectedPayoutType = action<PayoutType | null>()('SET_SELECTED_PAYOUT_TYPE');
/** "YYYY-MM-DD" */
export const setSelectedRepaymentDate = action<string | null>()('SET_SELECTED_REPAYMENT_DATE');

export const setJourneyEntryPoint = action<CheckingEligibilityScreenEntryEvents | undefined>()(
  'SET_JOURNEY_ENTRY_POINT',
);
export const setCurrentAmountHigherThanPrevious = action<boolean>()('CURRENT_AMOUNT_HIGHER_THAN_PREVIOUS');
/**
 * Plain text rather than LoanFailureReason, since the backend may name a reason that the app
 * doesn't know. Undefined means that there is none.
 */
export const setLoanFailureReason = action<string | undefined>()('SET_LOAN_FAILURE_REASON');
/**
 * The action's type is shorter than its name, so look for 'SET_FAILURE_REASON_CAUSE' in a log.
 */
export const setloanCreationFailureReasonCause = action<string | undefined>()('SET_FAILURE_REASON_CAUSE');
export const setCardLinkingErrorCategory = action<string | undefined>()('SET_CARD_LINKING_FAILURE_REASON');
