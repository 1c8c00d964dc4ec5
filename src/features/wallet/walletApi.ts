import { type ApiResponse, buildApiPayload, endpoint } from '@/api/endpoint';
import type { HttpError } from '@/api/exchange';
import { http } from '@/api/http';
import { type Document, UnfitAnswer } from '@/api/records';
import { endpointWithJob, type JobDocument, LONGEST_JOB } from '@/api/serverJobs';
import { paymentMethodsUrls } from '@/features/payments/paymentsApi';
import type { DwollaVerificationStatus } from './walletEnums';
import { transformRawWallets, transformRawWalletTransactions } from './walletRecords';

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

export const walletApi = {
  getWalletTransactions: () =>
    endpoint(http.get<Document>(urls.transactions), transformRawWalletTransactions),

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
    const job = await endpointWithJob(call, LONGEST_JOB);
    if (job.success) return { success: true, data: (await getDwollaVerificationStatus()).data };
    const [first]: { type?: string; detail?: string }[] = job.errors?.errors ?? [];
    const refusal = await call.then(() => undefined, toRefusal);
    const isPlain = first?.type === 'normal' && first.detail;
    return { ...job, errors: isPlain ? { errorMessage: first.detail } : refusal };
  },

  /** Takes the last four digits of the social security number, or all nine. */
  createDwollaUser: (ssn: string) =>
    endpoint(http.post<WithStatus>(urls.createDwollaUser, { ssn }), readStatus),

  /** It waits for as long as it takes: whoever gives up knows nothing of the money. */
  async createDeposit(amount: number): Promise<ApiResponse<unknown>> {
    const answer = await endpoint(
      http.post<{ errors?: unknown } | undefined>(urls.deposit, buildApiPayload({ amount }), { waits: true }),
    );
    const isRefused = answer.success && answer.data && 'errors' in answer.data;
    return isRefused ? { success: false, kind: 'refused' } : answer;
  },
};
