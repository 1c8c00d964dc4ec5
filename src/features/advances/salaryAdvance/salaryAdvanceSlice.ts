/*
 * Holds what the app knows about the user's advance: eligibility, the current loan, repayment,
 * history, quick cover and the choices made on the way to a loan. Requests raise a flag, and their
 * success or failure lowers it and stores what came back. Results of eligibility checks, and of
 * failed loan requests, pass through one helper that also stamps the time, on which
 * `canCheckEligibility` relies. Part of the state is persisted.
 */
import type { SliceModule } from '@/navigation/feature';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { setBaseURL } from '@/state/shared/actions';
import type { EligibilityData } from './eligibilityRecords';
import type { LoanAgreement, PayoutOptions } from './loanRequestRecords';
import * as actions from './salaryAdvanceActions';
import { type PayoutType, RepaymentStatus, SalaryAdvanceState } from './salaryAdvanceEnums';
import type {
  OdcRanges,
  PastLoan,
  QuickCoverSettings,
  RepaymentStatusData,
  SalaryAdvanceData,
} from './salaryAdvanceRecords';

/** What the pages at the end of the way to an advance want to know of its beginning. */
export type JourneyData = {
  entryPoint?: string;
  currentAmountHigherThanPrevious?: boolean;
  loanFailureReason?: string;
  loanCreationFailureReasonCause?: string;
  cardLinkingErrorCategory?: string;
};

/**
 * Lets the fields of the loan agreement lie in the state from the start, as null, before there is
 * an agreement.
 */
type Nullable<Fields> = { [Name in keyof Fields]: Fields[Name] | null };

/**
 * `eligible` is taken out and declared anew because intersecting two declarations of a field
 * narrows its type and could not add null.
 */
export type SalaryAdvanceSliceState = Omit<EligibilityData, 'eligible'> & {
  /** Null until somebody has asked. */
  eligible: boolean | null;
  /** When the last result came, in ISO 8601. */
  eligibleLastChecked?: string;
  checkingEligibility: boolean;
  data: SalaryAdvanceData;
  repaymentStatus: RepaymentStatusData;
  /** The newest first. */
  history: PastLoan[];
  isLoading: boolean;
  selectedAmount: number | null;
  selectedPayoutType: PayoutType | null;
  /** "YYYY-MM-DD" */
  selectedRepaymentDate: string | null;
  payoutOptions: PayoutOptions | null;
  odcRanges: OdcRanges | null;
  /** Null while they are not known. */
  quickCoverSettings: QuickCoverSettings | null;
  journeyData?: JourneyData;
} & Nullable<LoanAgreement>;

/**
 * Merges this slice into the root type from here, so that the root state file need not know the
 * feature.
 */
declare module '@/state/rootState' {
  interface RootState {
    salaryAdvance: SalaryAdvanceSliceState;
  }
}

/**
 * `eligibleLastChecked` is absent on purpose of the check: without it `canCheckEligibility` is
 * true, and a new user is checked at once.
 */
const initialState: SalaryAdvanceSliceState = {
  eligible: null,
  checkingEligibility: false,
  possibleLoanAmounts: [],
  unlockableAmount: 0,
  badgeUnlockableAmount: 0,
  loanAmountModifiers: [],
  data: { state: SalaryAdvanceState.CHECK_ELIGIBILITY },
  repaymentStatus: {
    lastRepaymentAttemptDate: null,
    lastRepaymentFailureReason: null,
    repaymentDate: null,
    status: RepaymentStatus.NO_ACTIVE_LOAN,
  },
  history: [],
  isLoading: false,
  selectedAmount: null,
  selectedPayoutType: null,
  selectedRepaymentDate: null,
  payoutOptions: null,
  idempotencyRecordId: null,
  loanAgreementUrl: null,
  totalAmountRepayable: null,
  odcRanges: null,
  quickCoverSettings: null,
};

/**
 * A result of undefined spreads to nothing, so the earlier amounts stay, but the time is still
 * renewed and the check counts as made. The time and the flag come after the spread so that the
 * payload can't override them.
 */
const withResult = (state: SalaryAdvanceSliceState, result?: EligibilityData): SalaryAdvanceSliceState => ({
  ...state,
  ...result,
  eligibleLastChecked: new Date().toISOString(),
  checkingEligibility: false,
});

const reducer = createReducer(initialState, on => {
  const { checkSalaryAdvanceEligibility, getAccountsAndCheckEligibility } = actions;
  // Both actions end in an eligibility result, so they share the same three cases.
  for (const { request, success, failure } of [
    checkSalaryAdvanceEligibility,
    getAccountsAndCheckEligibility,
  ]) {
    on.addCase<unknown>(request, state => ({ ...state, checkingEligibility: true }));
    on.addCase<EligibilityData | undefined>(success, (state, { payload }) => withResult(state, payload));
    // Leaves the time of the last result alone: a failed check doesn't use up the hour.
    on.addCase<unknown>(failure, state => ({ ...state, checkingEligibility: false }));
  }
  // A change of backend allows a new check at once.
  on.addCase<unknown>(setBaseURL, state => ({ ...state, eligibleLastChecked: undefined }));

  on.set(actions.getSalaryAdvanceData.success, 'data');
  on.set(actions.getRepaymentStatus.success, 'repaymentStatus');
  on.set(actions.getSalaryAdvanceHistory.success, 'history');
  on.set(actions.getPayoutOptions.success, 'payoutOptions');
  on.set(actions.setSalaryAdvanceIsLoading, 'isLoading');
  on.set(actions.setSelectedAmount, 'selectedAmount');
  on.set(actions.setSelectedPayoutType, 'selectedPayoutType');
  on.set(actions.setSelectedRepaymentDate, 'selectedRepaymentDate');

  const { postLoanAgreements, postLoan, getOdcRanges, submitQuickCoverSettings } = actions;
  // One flag serves these four requests. A request added here also needs its success and failure
  // handled below, or the flag stays true.
  for (const { request } of [postLoanAgreements, postLoan, getOdcRanges, submitQuickCoverSettings]) {
    on.addCase<unknown>(request, state => ({ ...state, isLoading: true }));
  }
  // Of the eight endings of those requests, these four have nothing to store. The other four have
  // cases of their own below.
  for (const done of [
    postLoanAgreements.failure,
    getOdcRanges.failure,
    submitQuickCoverSettings.success,
    submitQuickCoverSettings.failure,
  ]) {
    on.addCase<unknown>(done, state => ({ ...state, isLoading: false }));
  }
  // The agreement has been made use of. After a failure the next try sends the same one.
  on.addCase(postLoan.success, state => ({ ...state, isLoading: false, idempotencyRecordId: null }));
  // The agreement's fields are spread flat into the slice, where the selectors read them, and not
  // kept under one key.
  on.addCase(postLoanAgreements.success, (state, { payload }) => ({
    ...state,
    ...payload,
    isLoading: false,
  }));
  on.addCase(getOdcRanges.success, (state, { payload }) => ({
    ...state,
    odcRanges: payload,
    isLoading: false,
  }));
  // A refused loan may bring a new eligibility result, so it is stored like one and renews the
  // time of the last check.
  on.addCase(postLoan.failure, (state, { payload }) => ({ ...withResult(state, payload), isLoading: false }));

  on.set(actions.getQuickCoverSettings.success, 'quickCoverSettings');
  // Drops settings kept from earlier instead of showing old ones. `getQuickCoverStatus` then
  // answers UPSELL.
  on.addCase(actions.getQuickCoverSettings.failure, state => ({ ...state, quickCoverSettings: null }));
  // Merges changed fields into what is stored. Spreading null is allowed, so with no settings yet
  // a payload of `{ optedIn: true }` becomes the whole record.
  on.addCase(actions.updateQuickCoverSettings, (state, { payload }) => ({
    ...state,
    quickCoverSettings: { ...state.quickCoverSettings, ...payload },
  }));

  // `satisfies` rejects a name that `JourneyData` doesn't have. It won't report a missing one,
  // because the mapped type keeps the fields optional.
  const journeyFacts = {
    entryPoint: actions.setJourneyEntryPoint,
    currentAmountHigherThanPrevious: actions.setCurrentAmountHigherThanPrevious,
    loanFailureReason: actions.setLoanFailureReason,
    loanCreationFailureReasonCause: actions.setloanCreationFailureReasonCause,
    cardLinkingErrorCategory: actions.setCardLinkingErrorCategory,
  } satisfies { [Name in keyof JourneyData]: unknown };
  for (const [name, creator] of Object.entries(journeyFacts)) {
    // Keeps the facts stored before and creates the record on the first one.
    on.addCase<unknown>(creator, (state, { payload }) => ({
      ...state,
      journeyData: { ...state.journeyData, [name]: payload },
    }));
  }
});

/**
 * The whitelist names what outlives a restart. `isLoading` and `checkingEligibility` must stay
 * out: restored as true, they would have no running request to lower them. Selections and journey
 * facts also start afresh.
 */
export const salaryAdvanceSlice = {
  reducer,
  initialState,
  persist: {
    whitelist: [
      'eligible',
      'eligibleLastChecked',
      'data',
      'possibleLoanAmounts',
      'eligibleAmounts',
      'ineligibleReason',
      'repaymentStatus',
      'history',
      'unlockableAmount',
      'badgeUnlockableAmount',
      'quickCoverSettings',
    ],
  },
} satisfies SliceModule<SalaryAdvanceSliceState>;

/**
 * Repeated here because the selectors file imports from this one, and importing back would make a
 * cycle.
 */
const slice = (state: RootState) => state.salaryAdvance;
/** What the first page and the tabs ask; all else stands in `salaryAdvanceSelectors`. */
export const selectRepaymentStatus = (state: RootState) => slice(state).repaymentStatus;
export const selectHasActiveLoan = (state: RootState) =>
  slice(state).data.state === SalaryAdvanceState.ACTIVE_LOAN;
/** The newest past advances, or all. */
export const selectSalaryAdvanceHistory = (state: RootState, count?: number) =>
  count ? slice(state).history.slice(0, count) : slice(state).history;
