/*
 * Reads the advance slice for screens and hooks. Most selectors return one stored field, and those
 * for nested data go through the selector of the parent, so that a missing parent gives undefined
 * instead of an error. The ones that compute something are memoized and take the plain ones as
 * inputs. The repayment status selector lives in the slice file and is imported from there.
 */
import { differenceInHours, parseISO } from 'date-fns';
import { createSelector } from 'reselect';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { selectCanUseFeature, selectHasFeatureFlag, selectToday } from '@/state/shared/selectors';
import type { LoanAmountModifier } from './eligibilityRecords';
import {
  DisbursementMethods,
  PayoutType,
  QuickCoverInvalidReasons,
  RepaymentMethods,
} from './salaryAdvanceEnums';
import { selectRepaymentStatus } from './salaryAdvanceSlice';

const slice = (state: RootState) => state.salaryAdvance;

export const selectSalaryAdvanceData = (state: RootState) => slice(state).data;
export const selectPaidLoanNumber = (state: RootState) => slice(state).data.paidLoanNumber;
export const selectSalaryAdvanceDirectDepositData = (state: RootState) =>
  slice(state).data.directDepositsSetup;
/**
 * Undefined, not false, while there is no direct deposit setup, as during a cool-off.
 */
export const selectIsSalaryAdvanceDirectDepositEnabled = (state: RootState) =>
  selectSalaryAdvanceDirectDepositData(state)?.valid;
export const selectCbcLoanModifier = (state: RootState) => slice(state).data.potentialCbcLoanAmountModifier;
export const selectCbcLoanModifierValue = (state: RootState) => selectCbcLoanModifier(state)?.value;

/**
 * Null means that nobody has asked yet, so test for false explicitly before telling a user that
 * they are not eligible.
 */
export const selectEligible = (state: RootState) => slice(state).eligible;
export const selectEligibleLastCheck = (state: RootState) => slice(state).eligibleLastChecked;
export const isCheckingEligibility = (state: RootState) => slice(state).checkingEligibility;
export const selectPossibleAmounts = (state: RootState) => slice(state).possibleLoanAmounts;
export const selectEligibleAmounts = (state: RootState) => slice(state).eligibleAmounts;
export const selectUnlockableAmount = (state: RootState) => slice(state).unlockableAmount;
export const selectBadgeUnlockableAmount = (state: RootState) => slice(state).badgeUnlockableAmount;
export const selectEligibleReason = (state: RootState) => slice(state).eligibleReason;
export const selectIneligibleReason = (state: RootState) => slice(state).ineligibleReason;
export const selectClassifierEligibleAmount = (state: RootState) => slice(state).classifierEligibleAmount;
/**
 * One shared array for the missing case. A new `[]` on each call would be a different reference
 * each time and look like a change to whoever compares by reference.
 */
const none: LoanAmountModifier[] = [];
export const selectLoanAmountModifiers = (state: RootState) => slice(state).loanAmountModifiers ?? none;

export const selectSalaryAdvanceIsLoading = (state: RootState) => slice(state).isLoading;
export const selectPayoutOptions = (state: RootState) => slice(state).payoutOptions;
/**
 * Undefined until payout options are loaded, and also when they hold no express option or no
 * repayment window.
 */
export const selectIncomeDetectionConfidence = (state: RootState) =>
  selectPayoutOptions(state)?.loanRepaymentOptions[PayoutType.EXPRESS]?.repaymentWindow
    ?.incomeDetectionConfidence;
export const selectTotalAmountRepayable = (state: RootState) => slice(state).totalAmountRepayable;
export const selectIdempotencyRecordId = (state: RootState) => slice(state).idempotencyRecordId;
export const selectLoanAgreementUrl = (state: RootState) => slice(state).loanAgreementUrl;
export const selectSelectedAmount = (state: RootState) => slice(state).selectedAmount;
export const selectSelectedRepaymentDate = (state: RootState) => slice(state).selectedRepaymentDate;
export const selectSelectedPayoutType = (state: RootState) => slice(state).selectedPayoutType;
export const selectLocaleMax = (state: RootState) => slice(state).odcRanges?.localeMax;

/**
 * Undefined until one of the journey actions has stored a first fact, hence the optional access in
 * the selectors below.
 */
export const selectJourneyData = (state: RootState) => slice(state).journeyData;
export const selectJourneyEntryPoint = (state: RootState) => selectJourneyData(state)?.entryPoint;
export const selectCurrentAmountHigherThanPrevious = (state: RootState) =>
  selectJourneyData(state)?.currentAmountHigherThanPrevious;
export const selectLoanFailureReason = (state: RootState) => selectJourneyData(state)?.loanFailureReason;
/**
 * Reads the cause of a failed loan creation, which is stored apart from `loanFailureReason` and
 * set by an action of its own.
 */
export const selectNoSAAccesFailureReasonCause = (state: RootState) =>
  selectJourneyData(state)?.loanCreationFailureReasonCause;
export const selectCardLinkingErrorCategory = (state: RootState) =>
  selectJourneyData(state)?.cardLinkingErrorCategory;

/**
 * Null after a failed load too. The upsell selector at the end takes null as "not set up".
 */
export const selectQuickCoverSettings = (state: RootState) => slice(state).quickCoverSettings;
export const selectQuickCoverInactiveReason = (state: RootState) =>
  selectQuickCoverSettings(state)?.invalidReason;

/** The repayment is being collected by itself: the user can't repay by hand. */
export const selectIsAutoRepaymentProcessing = (state: RootState) =>
  selectRepaymentStatus(state).manualRepaymentEnabled !== true;
/**
 * False before a status has been loaded, since the initial status names no repayment method.
 */
export const selectIsDirectDepositRepaymentMethod = (state: RootState) =>
  selectRepaymentStatus(state).originalRepaymentMethod === RepaymentMethods.DIRECT_DEPOSIT;
export const selectIsQuickCoverDisbursementMethod = (state: RootState) =>
  selectRepaymentStatus(state).disbursementMethod === DisbursementMethods.QUICK_COVER;
export const selectHasPlusSubscription = (state: RootState) =>
  selectHasFeatureFlag(state, FeatureFlag.HAS_PLUS_SUBSCRIPTION);

/**
 * Whether a start may check by itself: when the last result is an hour older than this run of the app, which therefore
 * checks once at the most.
 */
export const canCheckEligibility = createDeepEqualSelector(
  [selectEligibleLastCheck, selectToday],
  (lastChecked, today) => {
    // No time is stored before the first result, and the slice clears it when the backend changes.
    // Either way a check may start.
    if (!lastChecked) return true;
    // Whole hours, cut off towards zero: 59 minutes give 0 and block the check, 60 minutes give 1
    // and allow it. A result that came after `today` gives 0 or less, so it blocks as well.
    const hours = differenceInHours(parseISO(today), parseISO(lastChecked));
    // A date that can't be parsed gives NaN, and `NaN > 0` is false. Without the first test, a
    // broken stored date would hold back checks until some other result replaced it.
    return Number.isNaN(hours) || hours > 0;
  },
);

/**
 * Takes the last amount without comparing, so the list has to be in rising order: [20, 50, 100]
 * gives 100. A missing or empty list gives undefined.
 */
export const selectHighestEligibleAmount = createSelector([selectEligibleAmounts], amounts =>
  amounts?.at(-1),
);

/**
 * The second input only hands on the argument, so that a different amount is computed anew. The
 * first modifier with exactly this amount wins, and undefined means that none changed it.
 */
export const selectLoanAmountModifier = createDeepEqualSelector(
  [selectLoanAmountModifiers, (_: RootState, amount: number) => amount],
  (modifiers, amount) => modifiers.find(({ modifiedAmount }) => modifiedAmount === amount),
);
/**
 * False while no modifiers are known, because `some` on an empty list is false.
 */
export const selectHasGroceryChallengeLoanModifier = createDeepEqualSelector(
  [selectLoanAmountModifiers],
  modifiers => modifiers.some(({ type }) => type === 'cbc_grocery_spend_challenge'),
);

/** Offered to whoever could have the cover that steps in by itself, and has not set it up or has switched it off. */
export const selectCanShowQuickCoverUpsell = createSelector(
  [(state: RootState) => selectCanUseFeature(state, FeatureAccess.QUICK_COVER), selectQuickCoverSettings],
  (canUse, settings) =>
    canUse &&
    (!settings ||
      (settings.valid === false && settings.invalidReason === QuickCoverInvalidReasons.OPTED_OUT)),
);
