import { dateOf, fieldsOf, flagOf, needed, numberOf, recordOf, textOf } from '@/api/fields';
import type { Raw, RawResource } from '@/api/records';
import type {
  DirectDepositCompletionMethod,
  DirectDepositsDistributionType,
  DirectDepositsPayCycle,
  DirectDepositsPaymentStatus,
  DirectDepositsStatus,
} from './directDepositsEnums';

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

/** These fields alone of a record that may hold others. */
export const pickDetails = fieldsOf({
  status: textOf<DirectDepositsStatus>,
  distributionType: textOf<DirectDepositsDistributionType>,
  distributionAmountInCents: numberOf,
  distributionPercentage: numberOf,
  payCycle: textOf<DirectDepositsPayCycle>,
  nextPayDate: dateOf,
  nextPayDateIsEstimated: flagOf,
  receiveByDateMin: dateOf,
  receiveByDateMax: dateOf,
  hasUnitAccount: flagOf,
  accountNumber: textOf,
  routingNumber: textOf,
  lastOnboardingFlowLog: textOf,
  completionMethod: textOf<DirectDepositCompletionMethod>,
});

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

const toAddress = (raw: Raw): DirectDepositAddress => ({
  line1: textOf(raw.line1),
  line2: textOf(raw.line2),
  line3: textOf(raw.line3),
  city: textOf(raw.city),
  state: textOf(raw.usState),
  postcode: textOf(raw.postcode),
  countryCode: textOf(raw.countryCodeAlpha2),
});

export function transformRawDirectDepositUserDetails(raw: Raw): DirectDepositUserDetails {
  return {
    name: textOf(raw.name),
    dateOfBirth: dateOf(raw.dateOfBirth),
    email: textOf(raw.email),
    phone: textOf(raw.phone),
    hasSsn: Boolean(raw.ssn),
    address: toAddress(needed(recordOf(raw.address), 'address')),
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

export const transformRawPayment = (raw: RawResource): AdvanceablePayment => ({
  id: raw.id,
  externalId: needed(textOf(raw.externalId), 'name'),
  topUpAmountCents: needed(numberOf(raw.topUpAmountCents), 'amount'),
  loanRepaymentAmountCents: numberOf(raw.loanRepaymentAmountCents),
  status: textOf<DirectDepositsPaymentStatus>(raw.status),
});

export type DirectDepositStatement = {
  id: string;
  /** A day of the month that it is about. */
  period: string;
};
export const transformRawStatement = (raw: RawResource): DirectDepositStatement => ({
  id: raw.id,
  period: needed(dateOf(raw.period), 'month'),
});
