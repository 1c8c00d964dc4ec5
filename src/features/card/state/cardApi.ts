/*
 * Talks to the backend about the card and turns its answers into the app's records. Most calls go
 * through endpoint, which gets a request and a transform that may throw when an answer doesn't
 * fit. Topping up, paying a statement and replacing the card go through payment instead: each
 * notes what the books say before and tells from later books whether it has gone through. The
 * books of the details and of the statement also serve the plain reads in creditBuilderCardApi.
 */
import { subDays } from 'date-fns';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { type ApiResponse, endpoint, removal } from '@/api/endpoint';
import { needed } from '@/api/fields';
import { http } from '@/api/http';
import { payment } from '@/api/payment';
import { UnfitAnswer } from '@/api/records';
import { remembering } from '@/api/remembering';
import { transactionsApi } from '@/features/money/transactions/transactionsApi';
import { formatISODate } from '@/utils/dates';
import {
  type CreditBuilderCardCardState,
  CreditBuilderCardCurrentStatementState,
  type CreditBuilderCardTopupSource,
  type TopUpFrequency,
} from './cardEnums';
import { CardEvents } from './cardEvents';
import {
  type RecurringTopupSchedule,
  transformRawCreditBuilderCardCurrentStatement,
  transformRawCreditBuilderCardDetails,
  transformRawCreditBuilderCardShippingDetails,
  transformRawCreditBuilderCardTopupSources,
  transformRawRecurringTopupSchedule,
} from './cardRecords';
import { TOPUP_PER_TRANSACTION_FEE, TOPUP_PERCENTAGE_FEE } from './creditBuilderCardMath';

const card = 'api/v1/credit_builder_card';
export const creditBuilderUrls = {
  details: `${card}/profile/account_details`,
  shippingDetails: `${card}/card_shipping_records`,
  topup: `${card}/top_up`,
  authToken: `${card}/auth_token`,
  paymentMethods: 'api/v1/payment_methods',
  passcodeReset: 'api/v1/passcode/send_reset',
  passcodeChange: 'api/v1/passcode/confirm_reset',
  settings: `${card}/user_settings`,
  currentStatement: `${card}/statements/current`,
  freezeCard: `${card}/card_status/block`,
  defrostCard: `${card}/card_status/unblock`,
  setCardStatus: `${card}/card_status/set_status`,
  replace: `${card}/cards/replace`,
  recurringPaymentSchedule: `${card}/recurring_top_up_schedule`,
  // The id has to stay one segment of the path: a slash in it is sent as %2F and can't lead to
  // another address.
  payStatement: (id: string) => `${card}/statements/${encodeURIComponent(id)}/pay`,
};

type Answer = Record<string, any>;
/**
 * For calls where only success or failure counts: whatever the backend answers is dropped.
 */
const nothing = () => undefined;

/** What the backend says to whoever has no card. */
class NoCard extends UnfitAnswer {}
export type CardFailure = { isNone: boolean };
/**
 * True for a thrown NoCard alone. Any other error, a plain UnfitAnswer included, gives false, so
 * trouble with the answer isn't taken for having no card.
 */
const toFailure = (error: unknown): CardFailure => ({ isNone: error instanceof NoCard });

/**
 * Puts a check before a transform: an answer with an error in it means that there is no card,
 * whatever the error says. A null answer passes the check, and the transform has to deal with it.
 */
const unlessNone =
  <Data>(transform: (answer: Answer) => Data) =>
  (answer: Answer): Data => {
    if (answer?.error) throw new NoCard('There is no card');
    return transform(answer);
  };

/**
 * Without an id there is no schedule. For the fetch that is a good answer, but setting one up
 * hands the result to needed, because there a schedule has to come back.
 */
const toSchedule = (answer: Answer): RecurringTopupSchedule | undefined =>
  answer?.id ? transformRawRecurringTopupSchedule(answer) : undefined;

const detailsBooks = remembering(() =>
  endpoint(
    http.get<Answer>(creditBuilderUrls.details),
    unlessNone(transformRawCreditBuilderCardDetails),
    toFailure,
  ),
);
const statementBooks = remembering(() =>
  endpoint(
    http.get<Answer>(creditBuilderUrls.currentStatement),
    transformRawCreditBuilderCardCurrentStatement,
  ),
);

const TOPUP = 'fenu_card_top_up';
/** A transfer is booked on its way, but a phone's calendar may be a day off. */
const DAYS_TO_LOOK_BACK = 2;

/** What has been added to the card lately, in dollars. */
export const topupBooks = remembering(async (): Promise<ApiResponse<{ id: string; added: number }[]>> => {
  // One moment serves both ends of the range, so midnight can't fall between them. On 10 March it
  // asks for 8 to 10 March.
  const now = new Date();
  const [pending, posted] = await Promise.all([
    transactionsApi.getPendingTransactions(),
    transactionsApi.getTransactions({
      from: formatISODate(subDays(now, DAYS_TO_LOOK_BACK)),
      to: formatISODate(now),
    }),
  ]);
  // One list alone won't do: a top-up that stands in the other would look as if it had never been
  // made.
  if (!pending.success || !posted.success) return { success: false, kind: 'no_answer' };
  // A movement that is in both lists stands here twice. That does no harm to cardTopup, which asks
  // only whether some entry fits.
  const movements = [...pending.data, ...posted.data.transactions];
  return {
    success: true,
    data: movements
      .filter(each => each.internalCategory === TOPUP)
      .map(({ id, amount }) => ({ id, added: Number(amount) })),
  };
});

/**
 * Of what is taken, all arrives, or what the fee leaves. That is a share of the whole or, to clear a debt, of what
 * arrives.
 */
const isArrivalOf = (amount: number, added: number) =>
  [
    amount,
    amount * (1 - TOPUP_PERCENTAGE_FEE) - TOPUP_PER_TRANSACTION_FEE,
    (amount - TOPUP_PER_TRANSACTION_FEE) / (1 + TOPUP_PERCENTAGE_FEE),
  ].some(arriving => Math.abs(arriving - added) < 0.015);

type Topup = { amount: number; source: CreditBuilderCardTopupSource };
/** The books don't tell where money came from: the same sum from the bank counts as another try. */
export const cardTopup = payment({
  name: 'cardTopup',
  purpose: ({ amount }: Topup) => String(amount),
  comesRegularly: true,
  send: ({ amount, source }) => http.post(creditBuilderUrls.topup, { top_up: { amount, source } }),
  books: topupBooks,
  // The ids from before are kept because an earlier top-up of the same sum looks just like this
  // one. The amount goes along since hasGoneThrough is given the note, not the request.
  note: (before, { amount }) => ({ amount, known: before.map(({ id }) => id) }),
  // Needs an entry that is new and whose sum fits to within a cent and a half. Were the fee 2%
  // plus 0.30, 50 dollars could arrive as 50, as 48.70 or as 48.73.
  hasGoneThrough: (now, { amount, known }) =>
    now.some(({ id, added }) => !known.includes(id) && isArrivalOf(amount, added)),
});

type StatementPayment = { statementId: string; useCard?: boolean };
export const statementPayment = payment({
  name: 'cardStatement',
  purpose: ({ statementId }: StatementPayment) => statementId,
  // Only a true useCard is sent; false and missing both give an empty body.
  send: ({ statementId, useCard }) =>
    http.post(creditBuilderUrls.payStatement(statementId), useCard ? { use_card: true } : {}),
  books: statementBooks,
  note: ({ state }, { statementId }) => ({ state, statementId }),
  // The books hold only the current statement, so the id has to match: another statement that is
  // paid proves nothing. Nor does one that was paid before.
  hasGoneThrough: ({ id, state }, before) =>
    id === before.statementId &&
    state === CreditBuilderCardCurrentStatementState.PAID &&
    before.state !== CreditBuilderCardCurrentStatementState.PAID,
});

type Replacement = { passcode: string; shippingAddressId?: string; reason?: CreditBuilderCardCardState };
export const cardReplacement = payment({
  name: 'cardReplacement',
  send: ({ passcode, shippingAddressId, reason }: Replacement) =>
    http.post(creditBuilderUrls.replace, { passcode, shipping_address_id: shippingAddressId, reason }),
  books: detailsBooks,
  note: ({ externalId, shippingState }) => ({ externalId, shippingState }),
  // Either sign is enough, a new externalId or another shipping state. Null and undefined count as
  // the same, so a state that is merely missing in one of the two is no change.
  hasGoneThrough: ({ externalId, shippingState }, before) =>
    externalId !== before.externalId || (shippingState ?? null) !== (before.shippingState ?? null),
});

/**
 * The amount is rounded when it becomes cents, since the product can fall just beside the whole
 * number: 19.99 * 100 gives 1998.9999999999998 and is sent as 1999.
 */
type Schedule = {
  /** In dollars. */
  amount: number;
  frequency: TopUpFrequency;
  /**
   * Sent on as it is, so it has to be in the backend's form already.
   */
  nextTopupDate: string;
  topupSource: CreditBuilderCardTopupSource;
};

export const creditBuilderCardApi = {
  getCreditBuilderCardDetails: detailsBooks.ask,

  getCreditBuilderCardShippingDetails: () =>
    endpoint(
      http.get<Answer>(creditBuilderUrls.shippingDetails),
      unlessNone(transformRawCreditBuilderCardShippingDetails),
      toFailure,
    ),

  /** Without a card on file there is a good answer all the same. */
  getTopupSources: () =>
    endpoint(http.get<Answer>(creditBuilderUrls.paymentMethods), answer => {
      // Asks for the key, not its value: a null card passes, an answer without the field doesn't.
      // The check for an empty answer comes first, as "in" throws on null.
      if (!answer || !('subscription_card' in answer)) throw new UnfitAnswer('The answer names no card');
      return transformRawCreditBuilderCardTopupSources(answer);
    }),

  /** For the processor's kit, and nobody else. The log learns only whether there was one. */
  async getCreditBuilderCardAuthToken(access?: {
    passcode: string;
  }): Promise<ApiResponse<{ authToken: string }>> {
    const answer = await endpoint(
      http.post<Answer>(creditBuilderUrls.authToken, access),
      ({ auth_token }) => {
        if (typeof auth_token !== 'string') throw new UnfitAnswer('The answer has no token');
        return { authToken: auth_token };
      },
    );
    const state = answer.success ? AnalyticsStatusType.SUCCESS : AnalyticsStatusType.FAILED;
    // Logged for either outcome. A missing kind adds no field, as spreading undefined adds
    // nothing.
    logEventDeprecated(CardEvents.BUILDER_CARD_DETAILS_TOKEN, {
      state,
      ...(answer.kind && { kind: answer.kind }),
    });
    return answer;
  },

  requestCreditBuilderCardPasscodeReset: () => endpoint(http.post(creditBuilderUrls.passcodeReset), nothing),
  // Both entries go out as given, without being compared here. The token is sent as reset_token
  // and may be undefined.
  requestCreditBuilderCardPasscodeChange: (change: {
    passcode: string;
    passcodeConfirm: string;
    token?: string;
  }) =>
    endpoint(
      http.post(creditBuilderUrls.passcodeChange, {
        passcode: {
          passcode: change.passcode,
          passcode_confirmation: change.passcodeConfirm,
          reset_token: change.token,
        },
      }),
      nothing,
    ),

  // An empty reason is sent as undefined, like one that was never given.
  changeAutopaymentSetting: ({ enabled, reason }: { enabled: boolean; reason?: string }) =>
    endpoint(
      http.post(creditBuilderUrls.settings, {
        user_settings: { automated_statement_payments: { enabled, reason: reason || undefined } },
      }),
      nothing,
    ),

  getCurrentStatement: statementBooks.ask,

  freezeCard: () => endpoint(http.post(creditBuilderUrls.freezeCard), nothing),
  defrostCard: ({ passcode }: { passcode: string }) =>
    endpoint(http.post(creditBuilderUrls.defrostCard, { passcode }), nothing),
  setCardStatus: ({ passcode, status }: { passcode: string; status: CreditBuilderCardCardState }) =>
    endpoint(http.post(creditBuilderUrls.setCardStatus, { passcode, status }), nothing),

  /** Replaces a schedule that is there. */
  setupRecurringPaymentSchedule: ({ amount, frequency, nextTopupDate, topupSource }: Schedule) =>
    endpoint(
      http.post<Answer>(creditBuilderUrls.recurringPaymentSchedule, {
        recurring_top_up_schedule: {
          amount_in_cents: Math.round(amount * 100),
          frequency,
          next_top_up_date: nextTopupDate,
          payment_method: topupSource,
        },
      }),
      answer => needed(toSchedule(answer), 'schedule'),
    ),
  /** A good answer without a schedule says that there is none. */
  fetchRecurringPaymentSchedule: () =>
    endpoint(http.get<Answer>(creditBuilderUrls.recurringPaymentSchedule), toSchedule),
  // Gets a function, where endpoint gets the request itself, so the deletion starts only when
  // removal calls it.
  deleteRecurringPaymentSchedule: () =>
    removal(() => http.delete(creditBuilderUrls.recurringPaymentSchedule)),
};
