/*
 * Declares the actions by which direct deposits are set up, changed, paid out early and closed.
 * Most come as a trio of request, success and failure: the request carries the input, the success
 * the result, and the failure usually a `RequestFailure` naming the request it belongs to. The
 * empty first call fixes the payload types and the second takes the action names. Some trios also
 * get a `cancel`, and a few plain actions set a single value.
 */
import type { RequestState } from '@/config/enumerations';
import type {
  VerificationStatus,
  VerificationType,
} from '@/features/profile/verification/verificationStatus';
import { action, asyncAction } from '@/state/actions';
import type {
  DirectDepositCompletionMethod,
  DirectDepositsDistributionType,
  DirectDepositsStatus,
} from './directDepositsEnums';
import type {
  AdvanceablePayment,
  DirectDepositDetails,
  DirectDepositStatement,
  DirectDepositUserDetails,
} from './directDepositsRecords';
import type { AtomicUserInput, DirectDepositsRequest, RequestError } from './directDepositsState';

/** Which request failed. The words are for developers. */
export type RequestFailure = { key: DirectDepositsRequest; error: RequestError };
/** Why the backend's job has failed, where it says so. */
export type JobFailure = { errors?: unknown; failureReason?: string };

/**
 * The failure payload may be undefined and names no request, so handlers must cope with having no
 * reason at all. Progress has its own flag, read by `selectIsDirectDepositSetupLoading`.
 */
export const setupDirectDeposit = asyncAction<undefined, string, JobFailure | undefined>()(
  'SETUP_DIRECT_DEPOSIT_REQUEST',
  'SETUP_DIRECT_DEPOSIT_SUCCESS',
  'SETUP_DIRECT_DEPOSIT_FAILURE',
);
/** With false it also ends the set-up that is under way. */
export const setDirectDepositSetupLoading = action<boolean>()('SET_DIRECT_DEPOSIT_SETUP_LOADING');
/**
 * Changes one field at a time. As `value` is unknown, the compiler does not check it against
 * `key`; the sender has to make sure that the two fit. The action's name in logs differs from the
 * creator's.
 */
export const updateAtomicUserInput = action<{ key: keyof AtomicUserInput; value: unknown }>()(
  'SAVE_SDK_USER_INPUTTED_DATA',
);
/**
 * The success carries full details, like those of loading and of saving settings. The
 * authorization form goes through a server job in the API, whose answer is not transformed into
 * such details there.
 */
export const completeDirectDepositsSetup = asyncAction<
  DirectDepositCompletionMethod,
  DirectDepositDetails,
  RequestFailure
>()(
  'COMPLETE_DIRECT_DEPOSITS_SETUP_REQUEST',
  'COMPLETE_DIRECT_DEPOSITS_SETUP_SUCCESS',
  'COMPLETE_DIRECT_DEPOSITS_SETUP_FAILURE',
);

export const getDirectDepositsDetails = asyncAction<undefined, DirectDepositDetails, RequestFailure>()(
  'GET_DIRECT_DEPOSITS_DETAILS_REQUEST',
  'GET_DIRECT_DEPOSITS_DETAILS_SUCCESS',
  'GET_DIRECT_DEPOSITS_DETAILS_FAILURE',
);
/**
 * The amount stays in dollars up to the API call, which turns it into whole cents: 19.99 becomes
 * 1999, the rounding taking care of floating point. An amount of 0 is sent as null, just like a
 * missing one.
 */
export const updateDirectDepositSettings = asyncAction<
  {
    distributionType: DirectDepositsDistributionType;
    /** In dollars. */
    distributionAmount?: number | null;
    /**
     * Sent on by the API call as it stands, with no scaling, unlike the amount.
     */
    distributionPercentage?: number | null;
    /** Completes the set-up with it, once the settings are saved. */
    completionMethod?: DirectDepositCompletionMethod;
  },
  DirectDepositDetails,
  RequestFailure
>()(
  'UPDATE_DIRECT_DEPOSIT_SETTINGS_REQUEST',
  'UPDATE_DIRECT_DEPOSIT_SETTINGS_SUCCESS',
  'UPDATE_DIRECT_DEPOSIT_SETTINGS_FAILURE',
);
/**
 * Carries the status alone, without the other details. Its type has no null, so it cannot take
 * somebody back to having no status.
 */
export const setDirectDepositStatus = action<DirectDepositsStatus>()('SET_DIRECT_DEPOSIT_STATUS');
export const setDirectDepositsRequestState = action<{ key: DirectDepositsRequest; value: RequestState }>()(
  'SET_DIRECT_DEPOSITS_REQUEST_STATE',
);

/** Takes the `externalId` of a payment. */
export const getPaidEarly = {
  ...asyncAction<string, undefined, JobFailure | undefined>()(
    'GET_PAID_EARLY_REQUEST',
    'GET_PAID_EARLY_SUCCESS',
    'GET_PAID_EARLY_FAILURE',
  ),
  cancel: action()('GET_PAID_EARLY_CANCEL'),
};
/**
 * The spread keeps the trio's usual members and sets `cancel` beside them, so it is used like any
 * other trio and can also be called off.
 */
export const getAdvanceablePayments = {
  ...asyncAction<undefined, AdvanceablePayment[], RequestFailure>()(
    'GET_DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS_REQUEST',
    'GET_DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS_SUCCESS',
    'GET_DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS_FAILURE',
  ),
  cancel: action()('GET_DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS_CANCEL'),
};

export const getStatements = asyncAction<undefined, DirectDepositStatement[], RequestFailure>()(
  'GET_DIRECT_DEPOSITS_STATEMENTS_REQUEST',
  'GET_DIRECT_DEPOSITS_STATEMENTS_SUCCESS',
  'GET_DIRECT_DEPOSITS_STATEMENTS_FAILURE',
);
/** Takes the id of a statement. */
export const getStatementPdf = {
  ...asyncAction<string, undefined, RequestFailure>()(
    'GET_DIRECT_DEPOSITS_STATEMENT_PDF_REQUEST',
    'GET_DIRECT_DEPOSITS_STATEMENT_PDF_SUCCESS',
    'GET_DIRECT_DEPOSITS_STATEMENT_PDF_FAILURE',
  ),
  cancel: action()('GET_DIRECT_DEPOSITS_STATEMENT_PDF_CANCEL'),
};

/** Takes the id of the account that gets what is left on the card; an empty one stands for the main account. */
export const closeAccount = {
  ...asyncAction<string, undefined, RequestFailure>()(
    'CLOSE_DIRECT_DEPOSITS_ACCOUNT_REQUEST',
    'CLOSE_DIRECT_DEPOSITS_ACCOUNT_SUCCESS',
    'CLOSE_DIRECT_DEPOSITS_ACCOUNT_FAILURE',
  ),
  cancel: action()('CLOSE_DIRECT_DEPOSITS_ACCOUNT_CANCEL'),
};

export const getUserDetails = asyncAction<undefined, DirectDepositUserDetails, RequestFailure>()(
  'GET_DIRECT_DEPOSITS_USER_DETAILS_REQUEST',
  'GET_DIRECT_DEPOSITS_USER_DETAILS_SUCCESS',
  'GET_DIRECT_DEPOSITS_USER_DETAILS_FAILURE',
);

/**
 * The type of document comes back with both outcomes, so that uploads of different documents can
 * be told apart. The failure is nested: `error` holds a `RequestFailure`, and the request's own
 * error is the `error` inside that.
 */
export const uploadKycVerificationItem = asyncAction<
  { type: VerificationType; photoFilePath: string },
  { verificationStatus: VerificationStatus; type: VerificationType },
  { error: RequestFailure; type: VerificationType }
>()(
  'UPLOAD_KYC_VERIFICATION_ITEM_REQUEST',
  'UPLOAD_KYC_VERIFICATION_ITEM_SUCCESS',
  'UPLOAD_KYC_VERIFICATION_ITEM_FAILURE',
);

/** Whether the advance's card still says that it is repaid from the user's pay. */
export const setIsSalaryAdvanceRepaymentTooltipVisible = action<boolean>()(
  'SET_IS_SALARY_ADVANCE_REPAYMENT_TOOLTIP_VISIBLE',
);
