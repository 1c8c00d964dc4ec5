/*
 * Gives callers their view of the direct deposits state, so that they need not know its shape.
 * Fields are read through `slice`, request states through `requestOf`, while the KYC stage comes
 * from the registration flow slice. The banner selectors at the end build on these: each asks for
 * feature access and a matching status, and some for one thing more. They are worked out
 * separately, so two banners can be allowed at once.
 */
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { FeatureAccess } from '@/config/features';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { selectRegistrationFlowStage } from '@/features/profile/stages/registrationFlowSlice';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { selectCanUseFeature } from '@/state/shared/selectors';
import { DirectDepositsStatus } from './directDepositsEnums';
import { pickDetails } from './directDepositsRecords';
import { DirectDepositsRequest as Request } from './directDepositsState';
import { getDirectDepositKycStatus } from './kyc/kycStatus';

const { ONBOARDING, ACTIVE, PENDING, PENDING_MANUALLY, CANCELLED, PROCESSING } = DirectDepositsStatus;

const slice = (state: RootState) => state.directDeposits;

export const selectCanUseDirectDepositsFeature = (state: RootState) =>
  selectCanUseFeature(state, FeatureAccess.DIRECT_DEPOSITS);

/** Account numbers among it: nothing of it is logged as it stands. */
export const selectDirectDepositDetails = createDeepEqualSelector(
  [(state: RootState) => pickDetails(slice(state))],
  details => details,
);
/**
 * Folds null into undefined, so that having no status is one value; the upsell banner lists that
 * undefined among the statuses it accepts.
 */
export const selectDirectDepositStatus = (state: RootState) => slice(state).status ?? undefined;

/** What the bank has asked for to know who somebody is, once it has. */
export const selectDirectDepositKycStage = (state: RootState) =>
  selectRegistrationFlowStage(
    state,
    RegistrationFlowId.DIRECT_DEPOSITS_KYC,
    RegistrationFlowStageName.DIRECT_DEPOSITS_KYC,
  );
/**
 * Derived from the KYC stage alone, so the direct deposit status has no say in it.
 */
export const selectDirectDepositKyc = createDeepEqualSelector(
  [selectDirectDepositKycStage],
  getDirectDepositKycStatus,
);
/** None while there is nothing to show of the identity documents. */
export const selectDirectDepositKycStatus = (state: RootState) => selectDirectDepositKyc(state).status;

export const selectIsDirectDepositSetupLoading = (state: RootState) => slice(state).directDepositSetupLoading;
export const selectDirectDepositsAtomicUserInput = (state: RootState) => slice(state).atomicUserInput;
export const selectDirectDepositsStatements = (state: RootState) => slice(state).statements;
export const selectDirectDepositsUserDetails = (state: RootState) => slice(state).userDetails;
export const selectDirectDepositsAdvanceablePayments = (state: RootState) => slice(state).advanceablePayments;
/**
 * Takes the first payment in stored order and sorts nothing, so it is the latest only if the list
 * is kept newest first. An empty list gives undefined, which the banner for early pay relies on.
 */
export const selectLatestAdvanceablePayment = (state: RootState) =>
  selectDirectDepositsAdvanceablePayments(state)[0];
/** Whether the advance's card still says that it is repaid from the user's pay. */
export const selectIsSalaryAdvanceRepaymentTooltipVisible = (state: RootState) =>
  slice(state).isSalaryAdvanceRepaymentTooltipVisible;

/**
 * Builds a selector bound to one key of `requests`, so a new request needs just another line
 * below. It returns the stored entry itself, not a copy.
 */
const requestOf = (key: Request) => (state: RootState) => slice(state).requests[key];
export const selectDirectDepositsDetailsRequestStatus = requestOf(Request.DIRECT_DEPOSIT_DETAILS);
export const selectCompleteDirectDepositRequestStatus = requestOf(Request.COMPLETE_DIRECT_DEPOSITS_SETUP);
export const selectUpdateDirectDepositSettingsRequestStatus = requestOf(
  Request.UPDATE_DIRECT_DEPOSIT_SETTINGS,
);
export const selectGetPaidEarlyRequestStatus = requestOf(Request.GET_PAID_EARLY);
export const selectDirectDepositsAdvanceablePaymentsRequestStatus = requestOf(
  Request.DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS,
);
export const selectDirectDepositsStatementsRequestStatus = requestOf(Request.GET_STATEMENTS);
export const selectDirectDepositsStatementPdfRequestStatus = requestOf(Request.GET_STATEMENT_PDF);
export const selectDirectDepositsCloseAccountRequestStatus = requestOf(Request.CLOSE_ACCOUNT);
export const selectDirectDepositsUserDetailsRequest = requestOf(Request.GET_USER_DETAILS);
export const selectDirectDepositsUploadKycVerificationItemRequest = requestOf(
  Request.UPLOAD_KYC_VERIFICATION_ITEM,
);

// Which banner shows. Every page that has one takes these as they are.

const isUsableWhile = (state: RootState, ...statuses: (DirectDepositsStatus | undefined)[]) =>
  selectCanUseDirectDepositsFeature(state) &&
  statuses.includes(selectDirectDepositStatus(state) || undefined);

/**
 * Having no status yet counts like a cancelled set-up: both get the offer. ACTIVE is left out, so
 * nobody whose deposits are running is asked to set them up.
 */
export const selectCanShowDirectDepositsUpsellBanner = (state: RootState) =>
  isUsableWhile(state, undefined, ONBOARDING, CANCELLED);
export const selectCanShowDirectDepositsPendingBanner = (state: RootState) =>
  isUsableWhile(state, PENDING, PROCESSING, PENDING_MANUALLY);
/**
 * Narrower than the upsell banner, which is also allowed during ONBOARDING. Whenever this is true
 * that one is too, so a page showing one banner has to ask this first.
 */
export const selectShouldResumeDirectDepositsManualSetup = (state: RootState) =>
  isUsableWhile(state, ONBOARDING) &&
  slice(state).lastOnboardingFlowLog === FlowLogName.DIRECT_DEPOSIT_MANUAL_FALLBACK;
/**
 * PENDING_MANUALLY is left out here though the pending banner takes it. With PENDING and one
 * payment in the list, both banners are allowed; with an empty list, only the pending one is.
 */
export const selectCanShowGetPaidEarlyBanner = (state: RootState) =>
  isUsableWhile(state, ACTIVE, PENDING, PROCESSING) && selectLatestAdvanceablePayment(state) !== undefined;
