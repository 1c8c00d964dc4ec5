/*
 * Turns the answers to the card's requests into one slice of the app's state, and names the parts
 * of it that are kept on the device. How a request stands and what errors it had lie in two maps
 * under the same key, and withRequest and withErrors each replace one entry there. The card's own
 * data lies flat beside those maps, so an answer can be spread over the state. When the backend
 * says that the card is gone, forgetCard takes that data out again through noCard, while requests,
 * errors and whatever belongs to the holder stay.
 */
import { RequestState } from '@/config/enumerations';
import type { SliceModule } from '@/navigation/feature';
import { createReducer } from '@/state/reducer';
import * as actions from './cardActions';
import {
  type CreditBuilderCardRequest,
  type CreditBuilderCardSliceState,
  initialChecklist,
  initialState,
  noCard,
  type RequestError,
} from './cardState';

/**
 * Merges the slice's key into the shared RootState type, so that state.creditBuilderCard is typed
 * wherever RootState is read. It exists for the types alone and registers no reducer.
 */
declare module '@/state/rootState' {
  interface RootState {
    creditBuilderCard: CreditBuilderCardSliceState;
  }
}

type State = CreditBuilderCardSliceState;

/**
 * Copies both the state and its requests map, so the other keys keep their values and the old
 * state is not changed. Errors stay: who wants them gone has to call withErrors too.
 */
const withRequest = (state: State, key: CreditBuilderCardRequest, value: RequestState): State => ({
  ...state,
  requests: { ...state.requests, [key]: value },
});
/**
 * Replaces the whole list under the key and adds nothing to the old one, so an empty list clears
 * it.
 */
const withErrors = (state: State, key: CreditBuilderCardRequest, errors: RequestError[]): State => ({
  ...state,
  errors: { ...state.errors, [key]: errors },
});

/** A card that is no more leaves nothing behind that a next one could be taken for. */
const forgetCard = (state: State, isClosed = false): State => ({
  ...state,
  ...noCard,
  isKnownToHaveNone: true,
  isClosed,
});

/**
 * In the details case the order counts. Without an accountId the card is first forgotten, with
 * isClosed true, and only then is the payload laid over it, so what the answer still tells
 * survives the clearing.
 */
const reducer = createReducer<State>(initialState, on => {
  // What the answer lacks is no longer so.
  on.addCase(actions.getCreditBuilderCardDetails.success, (state, { payload }) =>
    payload.accountId
      ? { ...state, ...payload, isKnownToHaveNone: false, isClosed: false }
      : { ...forgetCard(state, true), ...payload },
  );
  on.set(actions.getCreditBuilderCardShippingDetails.success, 'cardShippingDetails');
  // Writes all three fields even when the answer has no value for one, so a source that was
  // removed does not linger. They are not in noCard and therefore outlive the card.
  on.addCase(actions.getCreditBuilderCardTopupSources.success, (state, { payload }) => ({
    ...state,
    topupCard: payload.card,
    topupBank: payload.bank,
    allSubscriptionCards: payload.allSubscriptionCards,
  }));
  on.addCase(actions.getCreditBuilderCardCurrentStatement.success, (state, { payload }) => ({
    ...state,
    currentStatement: payload.statement,
  }));
  on.set(actions.requestCreditBuilderCardAutopaymentSettingChange.success, 'hasAutomaticStatementPayments');
  // Both payloads are spread over the slice, so their keys have to be names of its fields.
  for (const { success } of [actions.setupRecurringPaymentSchedule, actions.fetchRecurringPaymentSchedule]) {
    on.addCase(success, (state, { payload }) => ({ ...state, ...payload }));
  }
  on.addCase(actions.deleteRecurringPaymentSchedule.success, state => ({
    ...state,
    recurringPaymentSchedule: undefined,
  }));
  on.set(actions.getTopupLimits.success, 'onboardingTopupLimits');

  // How requests stand
  on.addCase(actions.setCreditBuilderCardRequestState, (state, { payload: { key, value } }) =>
    withErrors(withRequest(state, key, value), key, []),
  );
  // Clears the errors alone: a request that stands at FAILURE still does afterwards.
  on.addCase(actions.resetCreditBuilderCardErrorsState, (state, { payload: { key } }) =>
    withErrors(state, key, []),
  );
  // The payload of these successes is the request's key itself, which is why one handler serves
  // all three.
  for (const { success } of [
    actions.freezeCreditBuilderCard,
    actions.defrostCreditBuilderCard,
    actions.updatePersonalDetailsKYC,
  ]) {
    on.addCase(success, (state, { payload: key }) => withRequest(state, key, RequestState.SUCCESSFUL));
  }
  // For failures that name only their request. The errors under that key stay as they were.
  const failed = (state: State, { payload }: { payload: { request: CreditBuilderCardRequest } }) =>
    withRequest(state, payload.request, RequestState.FAILURE);
  // With isNone the failure is itself an answer: there is no card, so it is forgotten, and
  // isClosed stays at its default of false. Any other failure says nothing about the card, and
  // what is known of it is kept.
  on.addCase(actions.getCreditBuilderCardDetails.failure, (state, failure) =>
    failed(failure.payload.isNone ? forgetCard(state) : state, failure),
  );
  for (const { failure } of [
    actions.getCreditBuilderCardTopupSources,
    actions.freezeCreditBuilderCard,
    actions.defrostCreditBuilderCard,
    actions.getTopupLimits,
  ]) {
    on.addCase(failure, failed);
  }
  // Unlike failed, it also stores the reasons, in place of those from the attempt before.
  const refused = (
    state: State,
    {
      payload: { request, errors },
    }: { payload: { request: CreditBuilderCardRequest; errors: RequestError[] } },
  ) => withErrors(withRequest(state, request, RequestState.FAILURE), request, errors);
  for (const { failure } of [
    actions.updatePersonalDetails,
    actions.createAccount,
    actions.updatePersonalDetailsKYC,
  ]) {
    on.addCase(failure, refused);
  }

  // The sign-up
  on.set(actions.keepAffordability, 'affordability');
  // Two failures in a row take the count from 0 to 1 to 2, and one success puts it back to 0. The
  // count is in the whitelist, so a restart does not reset it.
  on.addCase(actions.subscribe.failure, (state, failure) => ({
    ...refused(state, failure),
    subscriptionFailedAttempts: state.subscriptionFailedAttempts + 1,
  }));
  on.addCase(actions.subscribe.success, state => ({ ...state, subscriptionFailedAttempts: 0 }));
  // There is one from now on, also before its details have come.
  on.addCase(actions.createAccount.success, state => ({ ...state, isKnownToHaveNone: false }));
  // One isLoading flag serves both requests. The handlers never read the payload, hence the
  // unknown type.
  for (const { request } of [actions.setAffordability, actions.setPasscode]) {
    on.addCase<unknown>(request, state => ({ ...state, isLoading: true }));
  }
  for (const end of [
    actions.setAffordability.success,
    actions.setPasscode.success,
    actions.setPasscode.failure,
  ]) {
    on.addCase<unknown>(end, state => ({ ...state, isLoading: false }));
  }
  // Kept out of the loop above because it also has to mark its request as failed. It must lower
  // isLoading as well, or the flag would stay up.
  on.addCase(actions.setAffordability.failure, (state, failure) => ({
    ...failed(state, failure),
    isLoading: false,
  }));

  // The phone's wallet
  for (const [{ request, success, failure }, key] of [
    [actions.getDeviceHasNativeWallet, 'i2c_get_has_native_wallet'],
    [actions.creditBuilderCardGetNativeWalletStatus, 'i2c_get_wallet_status'],
    [actions.creditBuilderCardPushToNativeWallet, 'i2c_push_card_to_wallet'],
  ] as const) {
    // Only the first request may write hasDeviceNativeWallet. For the other two the empty object
    // changes nothing: a failed push marks i2c_push_card_to_wallet as FAILURE and leaves the flag
    // alone.
    const hasWallet = (has: boolean) =>
      key === 'i2c_get_has_native_wallet' ? { hasDeviceNativeWallet: has } : {};
    on.addCase(request, state => withRequest(state, key, RequestState.PROCESSING));
    on.addCase(success, state => ({
      ...withRequest(state, key, RequestState.SUCCESSFUL),
      ...hasWallet(true),
    }));
    on.addCase(failure, state => ({ ...withRequest(state, key, RequestState.FAILURE), ...hasWallet(false) }));
  }
  on.addCase(actions.creditBuilderCardAddedToNativeWallet, state => ({
    ...state,
    hasCardInNativeWallet: true,
  }));

  // Closing the account
  on.addCase(actions.setOffboardingChecklistItem, (state, { payload: { key, value } }) => ({
    ...state,
    offboarding: { ...state.offboarding, checklist: { ...state.offboarding.checklist, [key]: value } },
  }));
  // Puts the shared constant back. Setting an item copies the checklist first, so initialChecklist
  // itself stays INCOMPLETE throughout.
  on.addCase(actions.resetOffboardingChecklistItems, state => ({
    ...state,
    offboarding: { ...state.offboarding, checklist: initialChecklist },
  }));
  on.addCase(actions.setOffboardingPlaidAccountId, (state, { payload: plaidAccountId }) => ({
    ...state,
    offboarding: { ...state.offboarding, plaidAccountId },
  }));
  on.addCase(actions.resetOffboardingPlaidAccountId, state => ({
    ...state,
    offboarding: { ...state.offboarding, plaidAccountId: undefined },
  }));
  on.addCase(actions.setCreditBuilderCardCancellationState, (state, { payload }) => ({
    ...state,
    cancellation: { state: payload },
  }));

  // What has been seen
  on.addCase(actions.setCreditBuilderCardSalaryAdvanceIncentiveSeen, state => ({
    ...state,
    salaryAdvanceIncentiveAlreadySeen: true,
  }));
  on.set(actions.setHasClosedGrocerySpendChallenge, 'hasClosedGrocerySpendChallenge');
  // Adds without looking for duplicates, so a type sent twice is listed twice.
  on.addCase(actions.addCreditBuilderTipTypeToSeenList, (state, { payload }) => ({
    ...state,
    seenCreditBuilderTips: [...state.seenCreditBuilderTips, payload],
  }));
  on.set(actions.setCreditBuilderTip, 'creditBuilderTip');
});

/**
 * Fields left out of the whitelist, such as requests, errors and isLoading, start from
 * initialState after a restart, so a request cut off midway does not look as if it were still
 * running.
 */
export const creditBuilderCardSlice = {
  reducer,
  initialState,
  persist: {
    whitelist: [
      'accountId',
      'accountName',
      'loginId',
      'balance',
      'bankName',
      'logoUrl',
      'topupCard',
      'topupBank',
      'allSubscriptionCards',
      'externalId',
      'hasAutomaticStatementPayments',
      'currentStatement',
      // Without a connection it must not look as if there were none: a new one would take its place.
      'recurringPaymentSchedule',
      'cardState',
      'shippingState',
      'estimatedArrivalDate',
      'isPhysical',
      'hasPinSet',
      'subscriptionFailedAttempts',
      'salaryAdvanceIncentiveAlreadySeen',
      'hasCardInNativeWallet',
      // It takes days, and only the phone that asked for it knows.
      'cancellation',
      'isClosed',
      'hasClosedGrocerySpendChallenge',
      'seenCreditBuilderTips',
    ],
  },
} satisfies SliceModule<State>;
