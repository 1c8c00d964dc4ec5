import { type ApiResponse, endpoint } from '@/api/endpoint';
import type { Answer } from '@/api/exchange';
import { http } from '@/api/http';
import { payment } from '@/api/payment';
import {
  type Document,
  deserializeJsonList,
  deserializeJsonObject,
  type Raw,
  readList,
  UnfitAnswer,
} from '@/api/records';
import { remembering } from '@/api/remembering';
import { endpointWithJob, type JobDocument } from '@/api/serverJobs';
import { DirectDepositCompletionMethod, type DirectDepositsDistributionType } from './directDepositsEnums';
import {
  transformRawDirectDepositDetails,
  transformRawDirectDepositUserDetails,
  transformRawPayment,
  transformRawStatement,
} from './directDepositsRecords';

const root = 'api/v1/direct_deposits';
export const directDepositsUrls = {
  setup: `${root}/set_up`,
  completeSetup: (method?: DirectDepositCompletionMethod | null) =>
    `${root}/set_up/complete${method ? `/${method}` : ''}`,
  details: `${root}/settings`,
  getPaidEarly: (id: string) => `${root}/received_payments/${encodeURIComponent(id)}/advance`,
  getPayments: `${root}/received_payments`,
  getStatements: `${root}/statements`,
  closeAccount: `${root}/close_account`,
  getUserDetails: `${root}/user_details`,
};

/** How long the way to the payroll kit may take, in milliseconds. */
export const LONGEST_SETUP = 120_000;
/** And the form for the employer. */
const LONGEST_FORM = 120_000;

/** An answer that is good by its status may be a refusal all the same: it has an `error`. */
async function unlessRefused<Body, Data>(
  call: Promise<Answer<Body & { error?: unknown }>>,
  transform: (body: Body) => Data,
): Promise<ApiResponse<Data>> {
  let isRefused = false;
  const answer = await endpoint(call, body => {
    isRefused = Boolean(body?.error);
    if (isRefused) throw new UnfitAnswer('The answer is a refusal');
    return transform(body);
  });
  return isRefused ? { success: false, kind: 'refused' } : answer;
}

const record = <Data>(call: Promise<Answer<Document>>, transform: (raw: Raw) => Data) =>
  unlessRefused(call, body => transform(deserializeJsonObject(body)));

/** All of them or none: one that is missing counts as paid out. */
const paymentBooks = remembering(() =>
  endpoint(http.get<Document>(`${directDepositsUrls.getPayments}?advanceable=true`), body =>
    deserializeJsonList(body).map(transformRawPayment),
  ),
);

/** What has been paid out is on offer no more. */
export const earlyPayout = payment({
  name: 'earlyPayout',
  purpose: String,
  send: (externalId: string) => http.post(directDepositsUrls.getPaidEarly(externalId)),
  books: paymentBooks,
  note: (_, externalId) => ({ externalId }),
  hasGoneThrough: (now, { externalId }) => !now.some(each => each.externalId === externalId),
});

/** Every PDF begins with "%PDF-". */
const PDF_IN_BASE64 = 'JVBERi0';

type Settings = {
  distributionType?: DirectDepositsDistributionType;
  /** In dollars. */
  distributionAmount?: number | null;
  distributionPercentage?: number | null;
};

export const directDepositsApi = {
  /** Gives what the payroll kit lets somebody in with. */
  async setupDirectDeposit(): Promise<ApiResponse<{ publicToken: string }>> {
    const answer = await endpointWithJob<{ publicToken?: string }>(
      http.post<JobDocument>(directDepositsUrls.setup),
      LONGEST_SETUP,
    );
    if (!answer.success) return answer;
    const publicToken = answer.data?.publicToken;
    return publicToken
      ? { success: true, data: { publicToken } }
      : { success: false, errors: undefined, kind: 'nonsense' };
  },

  updateDirectDepositSettings: ({ distributionType, distributionAmount, distributionPercentage }: Settings) =>
    record(
      http.put<Document>(directDepositsUrls.details, {
        distribution_type: distributionType,
        distribution_amount_in_cents: distributionAmount ? Math.round(distributionAmount * 100) : null,
        distribution_percentage: distributionPercentage,
      }),
      transformRawDirectDepositDetails,
    ),

  /** The payroll kit's way has no name in the address. */
  completeDirectDepositSetup: (method: DirectDepositCompletionMethod | null) =>
    record(http.post<Document>(directDepositsUrls.completeSetup(method)), transformRawDirectDepositDetails),

  completeDirectDepositSetupWithAuthorizationForm: () =>
    endpointWithJob(
      http.post<JobDocument>(
        directDepositsUrls.completeSetup(DirectDepositCompletionMethod.MANUAL_AUTHORIZATION_FORM),
      ),
      LONGEST_FORM,
    ),

  getDirectDepositsDetails: () =>
    record(http.get<Document>(directDepositsUrls.details), transformRawDirectDepositDetails),

  /** Without an id no payment is meant: nothing can have moved, whatever becomes of the answer. */
  async getPaidEarly(externalId: string): ReturnType<typeof earlyPayout.pay> {
    if (externalId) return earlyPayout.pay(externalId);
    await endpoint(http.post(directDepositsUrls.getPaidEarly(externalId)));
    return { success: false, kind: 'refused' };
  },
  getAdvanceablePayments: paymentBooks.ask,

  getStatements: () =>
    endpoint(http.get<Document>(directDepositsUrls.getStatements), body =>
      readList(body, transformRawStatement),
    ),

  /** The PDF as a "data:" address. */
  getStatementPdf: (id: string) =>
    endpoint(
      http.get<string>(`${directDepositsUrls.getStatements}/${encodeURIComponent(id)}`, { asBase64: true }),
      content => {
        if (!content.startsWith(PDF_IN_BASE64)) throw new UnfitAnswer('The statement is no PDF');
        return `data:application/pdf;base64,${content}`;
      },
    ),

  /** What is left goes to the account with this id. */
  closeAccount: (plaidAccountId: string) =>
    unlessRefused(
      http.post<object>(directDepositsUrls.closeAccount, { plaid_account_id: plaidAccountId }),
      () => undefined,
    ),

  getUserDetails: () =>
    record(http.get<Document>(directDepositsUrls.getUserDetails), transformRawDirectDepositUserDetails),
};
