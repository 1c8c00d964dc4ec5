/*
 * Lays out what is kept about direct deposits and what it starts from. The details of the record
 * lie at the top level, and beside them two tables hold, for each key of `DirectDepositsRequest`,
 * how that request stands and its last errors.
 */
import { RequestState } from '@/config/enumerations';
import {
  type AdvanceablePayment,
  type DirectDepositDetails,
  type DirectDepositStatement,
  type DirectDepositUserDetails,
  noDetails,
} from './directDepositsRecords';

/** What can be under way, and how it stands. */
export const DirectDepositsRequest = {
  DIRECT_DEPOSIT_DETAILS: 'direct_deposit_details',
  GET_PAID_EARLY: 'get_paid_early',
  DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS: 'direct_deposits_advanceable_payments',
  GET_STATEMENTS: 'get_statements',
  GET_STATEMENT_PDF: 'get_statement_pdf',
  CLOSE_ACCOUNT: 'close_account',
  GET_USER_DETAILS: 'get_user_details',
  COMPLETE_DIRECT_DEPOSITS_SETUP: 'complete_direct_deposits_setup',
  UPLOAD_KYC_VERIFICATION_ITEM: 'upload_kyc_verification_item',
  UPDATE_DIRECT_DEPOSIT_SETTINGS: 'update_direct_deposit_settings',
} as const;
export type DirectDepositsRequest = (typeof DirectDepositsRequest)[keyof typeof DirectDepositsRequest];

export type RequestError = { message: string };

/** What the user has chosen within the payroll kit, as the kit says it. */
export type AtomicUserInput = {
  depositOption?: unknown;
  distributionAmount?: unknown;
  distributionType?: unknown;
};

export type DirectDepositsState = DirectDepositDetails & {
  /**
   * Null until a set-up has succeeded; a later one that fails leaves it.
   */
  publicToken: string | null;
  /**
   * Stands apart because the set-up has no key in `DirectDepositsRequest`.
   */
  directDepositSetupLoading: boolean;
  requests: Record<DirectDepositsRequest, RequestState>;
  /** What went wrong last. */
  errors: Record<DirectDepositsRequest, RequestError[]>;
  /**
   * One of the two fields in the slice's whitelist, the other being `status`.
   */
  isSalaryAdvanceRepaymentTooltipVisible: boolean;
  /** The latest first. */
  advanceablePayments: AdvanceablePayment[];
  statements: DirectDepositStatement[];
  userDetails: DirectDepositUserDetails | null;
  atomicUserInput: AtomicUserInput;
};

/**
 * Each key gets the very same value, not a copy. The one empty array is thus shared by all the
 * errors, and must be replaced, never pushed to.
 */
const forEach = <Value>(value: Value) =>
  Object.fromEntries(Object.values(DirectDepositsRequest).map(key => [key, value])) as Record<
    DirectDepositsRequest,
    Value
  >;

export const initialState: DirectDepositsState = {
  ...noDetails,
  publicToken: null,
  directDepositSetupLoading: false,
  requests: forEach<RequestState>(RequestState.NONE),
  errors: forEach<RequestError[]>([]),
  isSalaryAdvanceRepaymentTooltipVisible: true,
  advanceablePayments: [],
  statements: [],
  userDetails: null,
  atomicUserInput: {},
};
