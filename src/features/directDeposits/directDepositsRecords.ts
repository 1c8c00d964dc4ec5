import { UnfitAnswer } from '@/api/records';
import type {
  DirectDepositCompletionMethod,
  DirectDepositsDistributionType,
  DirectDepositsPayCycle,
  DirectDepositsPaymentStatus,
  DirectDepositsStatus,
} from './directDepositsEnums';

type Raw = Record<string, any>;
type Maybe<Value> = Value | null | undefined;

/** Days are "YYYY-MM-DD". */
export type DirectDepositDetails = {
  status?: Maybe<DirectDepositsStatus>;
  distributionType?: Maybe<DirectDepositsDistributionType>;
  distributionAmountInCents?: Maybe<number>;
  /** From 0 to 100. */
  distributionPercentage?: Maybe<number>;
  payCycle?: Maybe<DirectDepositsPayCycle>;
  nextPayDate?: Maybe<string>;
  nextPayDateIsEstimated?: Maybe<boolean>;
  /** Between which days the first deposit is expected. */
  receiveByDateMin?: Maybe<string>;
  receiveByDateMax?: Maybe<string>;
  /** Whether there is an account at the bank that pay can go to. */
  hasUnitAccount?: Maybe<boolean>;
  /** What the employer is told. Neither may stand in a log. */
  accountNumber?: Maybe<string>;
  routingNumber?: Maybe<string>;
  /** The last step of the set-up that was logged. */
  lastOnboardingFlowLog?: Maybe<string>;
  completionMethod?: Maybe<DirectDepositCompletionMethod>;
};

export const noDetails = {
  status: null,
  distributionType: null,
  distributionAmountInCents: null,
  distributionPercentage: null,
  payCycle: null,
  nextPayDate: null,
  nextPayDateIsEstimated: false,
  receiveByDateMin: null,
  receiveByDateMax: null,
  hasUnitAccount: null,
  accountNumber: null,
  routingNumber: null,
  lastOnboardingFlowLog: null,
  completionMethod: null,
} satisfies Required<DirectDepositDetails>;

const detailNames = Object.keys(noDetails) as (keyof DirectDepositDetails)[];

/** These fields alone of a record that may hold others; those that it lacks are undefined. */
export const pickDetails = (record: Raw): DirectDepositDetails =>
  Object.fromEntries(detailNames.map(name => [name, record[name]]));

export const transformRawDirectDepositDetails = (raw: Raw): DirectDepositDetails =>
  pickDetails({ ...raw, status: raw.state });

export type DirectDepositAddress = {
  line1?: Maybe<string>;
  line2?: Maybe<string>;
  line3?: Maybe<string>;
  city?: Maybe<string>;
  state?: Maybe<string>;
  postcode?: Maybe<string>;
  countryCode?: Maybe<string>;
};

/** As whom the bank opens the account. */
export type DirectDepositUserDetails = {
  name?: Maybe<string>;
  /** "YYYY-MM-DD" */
  dateOfBirth?: Maybe<string>;
  email?: Maybe<string>;
  phone?: Maybe<string>;
  /** The number itself goes no further than the answer. */
  hasSsn: boolean;
  address: DirectDepositAddress;
};

export function transformRawDirectDepositUserDetails({ address, ...raw }: Raw): DirectDepositUserDetails {
  if (!address) throw new UnfitAnswer('The user’s details have no address');
  const { name, dateOfBirth, email, phone, ssn } = raw;
  const { line1, line2, line3, city, usState, postcode, countryCodeAlpha2 } = address;
  return {
    name,
    dateOfBirth,
    email,
    phone,
    hasSsn: Boolean(ssn),
    address: { line1, line2, line3, city, state: usState, postcode, countryCode: countryCodeAlpha2 },
  };
}

/** Pay that has been announced, and can be had before its day. */
export type AdvanceablePayment = {
  id: string;
  externalId: string;
  topUpAmountCents: number;
  /** What of it repays a cash advance. */
  loanRepaymentAmountCents?: Maybe<number>;
  status?: Maybe<DirectDepositsPaymentStatus>;
};

export type DirectDepositStatement = {
  id: string;
  /** A day of the month that it is about. */
  period: string;
};
