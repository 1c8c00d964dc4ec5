import { type ApiResponse, buildApiPayload, endpoint } from '@/api/endpoint';
import type { HttpError } from '@/api/exchange';
import { http } from '@/api/http';
import { payment } from '@/api/payment';
import { type Document, UnfitAnswer } from '@/api/records';
import { remembering } from '@/api/remembering';
import { endpointWithJob, type JobDocument } from '@/api/serverJobs';
import { paymentMethodsUrls } from '@/features/advances/payments/paymentsApi';
import {
  type DwollaVerificationStatus,
  WalletTransactionCategory,
  WalletTransactionStatus,
} from './walletEnums';
import {
  transformRawWallets,
  transformRawWalletTransactions,
  type WalletTransactionRecord,
} from './walletRecords';

const urls = {
  transactions: 'api/v1/wallet_transactions?include=reward_transaction.claimed_offer',
  wallets: '/api/v1/wallets?include_inactive=true',
  verificationStatus: '/api/v1/payments/us/wallets/dwolla_verification_status',
  createDwollaUser: '/api/v1/payments/us/wallets',
  deposit: '/api/v1/wallets/current/deposit',
};

type WithStatus = { status?: DwollaVerificationStatus };
function readStatus({ status }: WithStatus) {
  if (!status) throw new UnfitAnswer('The answer has no status');
  return status;
}

const getDwollaVerificationStatus = () => endpoint(http.get<WithStatus>(urls.verificationStatus), readStatus);

/** One request for all who link a bank: some read the owner's state in its answer, others follow its job. */
const linkBank = (accountId: string) =>
  http.post<WithStatus & JobDocument>(paymentMethodsUrls.linkBank, { account_uuid: accountId });

type Refusal = { errorMessage?: string };
const toRefusal = (error: HttpError): Refusal | undefined => {
  const { errors } = (error.answer?.data ?? {}) as { errors?: { detail?: string }[] };
  return Array.isArray(errors) ? { errorMessage: errors[0]?.detail } : undefined;
};

const transactionsBooks = remembering(() =>
  endpoint(http.get<Document>(urls.transactions), transformRawWalletTransactions),
);

const neverCame: string[] = [WalletTransactionStatus.FAILED, WalletTransactionStatus.CANCELLED];

/** The books keep only the day of a movement: what is new among them is told by its id. */
export const isDepositOf =
  (amount: number, known: readonly string[]) => (movement: WalletTransactionRecord) =>
    movement.category === WalletTransactionCategory.DEPOSIT &&
    movement.amount === amount &&
    !known.includes(movement.id) &&
    !neverCame.includes(movement.status);

/** Fills the wallet from the bank. The backend moves money once for a key, however often browsers send it. */
export const deposit = payment({
  name: 'deposit',
  purpose: String,
  comesRegularly: true,
  send: (amount: number, key) =>
    http.post(urls.deposit, buildApiPayload({ amount }), { headers: { 'Idempotency-Key': key } }),
  books: transactionsBooks,
  note: (before, amount) => ({ amount, known: before.map(({ id }) => id) }),
  hasGoneThrough: (now, { amount, known }) => now.some(isDepositOf(amount, known)),
});

export const walletApi = {
  getWalletTransactions: transactionsBooks.ask,

  getWallets: () => endpoint(http.get<Document>(urls.wallets), transformRawWallets),

  getDwollaVerificationStatus,

  /** Takes the address that a transaction carries for it. */
  cancelWalletTransaction: (cancelUrl: string) => endpoint(http.delete(cancelUrl), () => undefined),

  linkBankToDwolla: (accountId: string) => endpoint(linkBank(accountId), readStatus, toRefusal),

  /** The job alone decides. Without a status the one that is held stays. */
  async linkBankToDwollaNoWalletRequirement(
    accountId: string,
  ): Promise<ApiResponse<DwollaVerificationStatus | undefined>> {
    const call = linkBank(accountId);
    const job = await endpointWithJob(call);
    if (job.success) return { success: true, data: (await getDwollaVerificationStatus()).data };
    const [first]: { type?: string; detail?: string }[] = job.errors?.errors ?? [];
    const refusal = await call.then(() => undefined, toRefusal);
    const isPlain = first?.type === 'normal' && first.detail;
    return { ...job, errors: isPlain ? { errorMessage: first.detail } : refusal };
  },

  /** Takes the last four digits of the social security number, or all nine. */
  createDwollaUser: (ssn: string) =>
    endpoint(http.post<WithStatus>(urls.createDwollaUser, { ssn }), readStatus),
};
