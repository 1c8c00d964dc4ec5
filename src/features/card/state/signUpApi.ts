/*
 * Sends the steps of the card's sign-up to the backend. The plain steps are wrapped by `endpoint`,
 * and the personal details by `endpointWithJob`, because their request is answered with a job. The
 * two steps that take money are built with `payment`: each is paired with books, a lookup of
 * whether somebody already has the plan or the card, and `isNew` compares that with the state
 * before. Payload types are derived from the card's actions, so a changed action shows up here as
 * a type error.
 */
import { type ApiResponse, buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { buildAsyncJobErrors } from '@/api/jobErrors';
import { payment } from '@/api/payment';
import { toSnakeCase } from '@/api/records';
import { remembering } from '@/api/remembering';
import { endpointWithJob, type JobDocument } from '@/api/serverJobs';
import { FeatureAccess, FeatureAccessValue } from '@/config/features';
import { environmentApi } from '@/features/shell/environment/environmentApi';
import { plainAmount } from '@/utils/money';
import type { createAccount, PersonalDetails, setAffordability, setPasscode, subscribe } from './cardActions';
import { type CardFailure, creditBuilderCardApi } from './cardApi';
import { MilitaryFieldValues } from './cardEnums';
import { transformRawTopupLimits } from './cardRecords';
import type { RequestError } from './cardState';

/**
 * Base of the paths that belong to the card itself; the passcode, the plan and the user's details
 * live elsewhere.
 */
const card = 'api/v1/credit_builder_card';
export const signUpUrls = {
  affordability: `${card}/affordability_detail`,
  passcode: 'api/v1/passcode',
  subscribe: 'api/v1/subscriptions/vorda/create',
  createAccount: `${card}/create`,
  topupLimits: `${card}/top_up_limits`,
  getCardIntent: `${card}/notice_of_incompleteness_emails`,
  userDetails: 'api/v2/fenu_plus/onboarding/vorda_user_details',
};

/**
 * The `any` is needed: a parameter of type `unknown` would refuse actions whose payload is
 * narrower.
 */
type PayloadOf<Action extends { request: (payload: any) => unknown }> = Parameters<Action['request']>[0];

/** What a job says of its failure, for the whole form or for single fields. */
export const toRequestErrors = ({ errors, kind }: ApiResponse<unknown>): RequestError[] =>
  buildAsyncJobErrors(errors?.errors ?? [], errors?.failureReason ?? kind ?? '');

/** Whether somebody has the plan that the card comes with. */
const planBooks = remembering(environmentApi.get, ({ data }) =>
  data
    ? data.featureAccess[FeatureAccess.CREDIT_BUILDER_CARD]?.canBeUsed === FeatureAccessValue.HAS_ACCESS
    : undefined,
);
/** Whether somebody has the card. */
const accountBooks = remembering(creditBuilderCardApi.getCreditBuilderCardDetails, ({ data, errors }) => {
  // Details without an account id count as having no card.
  if (data) return Boolean(data.accountId);
  // Only a failure marked `isNone` is a firm no. Any other failure gives `undefined`, which leaves
  // the question open and must not be read as "no card".
  return (errors as CardFailure | undefined)?.isNone ? false : undefined;
});
/**
 * Having it now proves something only where it was missing before: true and false give true, but
 * true and true give false.
 */
const isNew = (has: boolean, had: boolean) => has && !had;

/** Takes the first payment for the card's plan. */
export const cardSubscription = payment({
  name: 'cardSubscription',
  send: ({ subscriptionOption, acceptedTerms }: PayloadOf<typeof subscribe>) =>
    http.post(signUpUrls.subscribe, {
      subscription: { plan_name: toSnakeCase(subscriptionOption), source: 'vorda-signup' },
      terms: { accepted: acceptedTerms },
    }),
  books: planBooks,
  // The earlier yes or no is kept as it is, since `isNew` needs nothing more to compare with.
  note: had => had,
  hasGoneThrough: isNew,
});

/** Orders the card, with the first money on it. */
export const cardAccount = payment({
  name: 'cardAccount',
  send: (order: PayloadOf<typeof createAccount>) => {
    const { topupAmount, scheduledDate, topupFrequency } = order;
    // One amount serves twice: with '30' and a date, both the first money and the scheduled top-up
    // are 30. Without a date the spread adds nothing, and `scheduled_top_up` is left out of the
    // body altogether.
    return http.post(signUpUrls.createAccount, {
      activation: { initial_amount: topupAmount },
      terms: { accepted: order.acceptedTerms },
      user_settings: { automated_statement_payments: { enabled: order.enableAutoPayments } },
      addresses: { shipping_address_id: order.shippingAddressId },
      ...(scheduledDate && {
        scheduled_top_up: { amount: topupAmount, scheduled_date: scheduledDate, frequency: topupFrequency },
      }),
    });
  },
  books: accountBooks,
  note: had => had,
  hasGoneThrough: isNew,
});

export const signUpApi = {
  // Income and debt go through `plainAmount` first. Any answer but YES is sent as `military:
  // false`, a missing one included.
  setAffordability: ({ income, debt, isMilitary }: PayloadOf<typeof setAffordability>) =>
    endpoint(
      http.post(signUpUrls.affordability, {
        affordability_detail: {
          income: plainAmount(income),
          current_debt: plainAmount(debt),
          military: isMilitary === MilitaryFieldValues.YES,
        },
      }),
    ),

  // The two codes aren't compared here; the request carries both.
  setPasscode: ({ code, confirmCode }: PayloadOf<typeof setPasscode>) =>
    endpoint(
      http.post(signUpUrls.passcode, { passcode: { passcode: code, passcode_confirmation: confirmCode } }),
    ),

  // The second argument turns the raw limits into the card's own record.
  getTopupLimits: () => endpoint(http.get<object>(signUpUrls.topupLimits), transformRawTopupLimits),

  /** The backend reminds whoever wants the card, and doesn't come to the end. */
  indicatedGetCardIntent: () => endpoint(http.post(signUpUrls.getCardIntent)),

  // The nested address is flattened for the backend, where `zip` becomes `postcode` and `state`
  // becomes `us_state`.
  updateUserDetailsKYC: ({ address, ...person }: PersonalDetails) =>
    endpointWithJob(
      http.post<JobDocument>(
        signUpUrls.userDetails,
        buildApiPayload({
          first_name: person.firstName,
          last_name: person.lastName,
          phone_number: person.phoneNumber,
          email: person.email,
          date_of_birth: person.dateOfBirth,
          line_1: address.line1,
          line_2: address.line2,
          city: address.city,
          postcode: address.zip,
          us_state: address.state,
          ssn: person.ssn,
        }),
      ),
    ),
};
