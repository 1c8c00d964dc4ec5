/*
 * Keeps the payment methods in the store together with two progress flags, and offers the
 * selectors that read them. Request actions raise a flag, and the matching success or failure
 * lowers it; a successful fetch also stores its payload. The selectors build on three private ones
 * that reach into the active cards and tolerate data that has not arrived.
 */
import type { SliceModule } from '@/navigation/feature';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { getPaymentMethods, linkBank, repayAdvance } from './paymentActions';
import type { PaymentMethodsData } from './paymentRecords';

/**
 * The data is partial because nothing is known before the first successful fetch.
 */
type PaymentMethodsState = Partial<PaymentMethodsData> & {
  /** Payment methods are being fetched, or one is being linked. */
  isLoading: boolean;
  /**
   * Kept apart from `isLoading`, so a running repayment does not look like a fetch.
   */
  processingRepayment: boolean;
};

/**
 * Adds this slice's key to the shared root state type, which lets the selectors below be typed
 * without an edit there.
 */
declare module '@/state/rootState' {
  interface RootState {
    paymentMethods: PaymentMethodsState;
  }
}

/**
 * Neither card group is present, so card selectors give undefined at first.
 */
const initialState: PaymentMethodsState = { isLoading: false, processingRepayment: false };

const reducer = createReducer(initialState, on => {
  // Fetching and linking share these two cases. Their successes differ and follow separately,
  // because one brings data and the other does not.
  for (const { request, failure } of [getPaymentMethods, linkBank]) {
    on.addCase<unknown>(request, state => ({ ...state, isLoading: true }));
    on.addCase<unknown>(failure, state => ({ ...state, isLoading: false }));
  }
  // Data and flag change in one step, so no reader sees new cards while loading still seems to
  // run.
  on.addCase(getPaymentMethods.success, (state, { payload }) => ({ ...state, ...payload, isLoading: false }));
  // Stores nothing of the link; the methods in the store stay as they were until the next fetch
  // succeeds.
  on.addCase(linkBank.success, state => ({ ...state, isLoading: false }));
  // Both outcomes below must lower this flag, or the repayment would seem to run on forever.
  on.addCase(repayAdvance.request, state => ({ ...state, processingRepayment: true }));
  on.addCase(repayAdvance.success, state => ({ ...state, processingRepayment: false }));
  on.addCase(repayAdvance.failure, state => ({ ...state, processingRepayment: false }));
});

/**
 * Undefined before the first fetch. After it, somebody without a subscription card has an active
 * card object with no `details`, so presence is told by the details and not by this object.
 */
const subscriptionCard = ({ paymentMethods }: RootState) => paymentMethods.subscription?.activeCard;
/**
 * Undefined also after a fetch if the backend named no card for advances.
 */
const advanceCard = ({ paymentMethods }: RootState) => paymentMethods.salaryAdvance?.activeCard;
/**
 * The verdict that the worker added to the subscription card, not something the backend sent.
 */
const compatibility = (state: RootState) => subscriptionCard(state)?.compatibility?.salaryAdvance;

export const selectPaymentMethods = (state: RootState) => state.paymentMethods;
export const selectPaymentMethodsLoading = (state: RootState) => state.paymentMethods.isLoading;
export const selectRepaymentProcessing = (state: RootState) => state.paymentMethods.processingRepayment;

/**
 * Undefined both before a fetch and where no card is linked; this selector alone cannot tell the
 * two apart.
 */
export const selectActiveSubscriptionCardDetails = (state: RootState) => subscriptionCard(state)?.details;
export const selectActiveSubscriptionCardChecks = (state: RootState) => subscriptionCard(state)?.checks;
/**
 * Has three answers: undefined while nothing has been fetched, then true or false from the check.
 * A test for falsiness treats "not known yet" as "not compatible".
 */
export const selectIsSubscriptionPaymentMethodCompatibleWithSalaryAdvance = (state: RootState) =>
  compatibility(state)?.compatible;
export const selectSubscriptionPaymentMethodCompatibleSalaryAdvanceStorageMethod = (state: RootState) =>
  compatibility(state)?.storageMethod;
export const selectSubscriptionPaymentMethodCompatibleSalaryAdvanceError = (state: RootState) =>
  compatibility(state)?.error;

export const selectActiveSalaryAdvanceCardDetails = (state: RootState) => advanceCard(state)?.details;
/**
 * Undefined means that no advance card is stored; false means that there is one and its checks
 * ruled it out.
 */
export const selectIsActiveSalaryAdvanceCardUsable = (state: RootState) =>
  advanceCard(state)?.usability?.usable;
export const selectSalaryAdvancePaymentMethodError = (state: RootState) =>
  advanceCard(state)?.usability?.error;

/** What the page on which an advance's card is chosen decides by. */
export const selectSalaryAdvancePaymentCardScreenState = (state: RootState) => ({
  subscriptionPaymentMethodStorageMethod:
    selectSubscriptionPaymentMethodCompatibleSalaryAdvanceStorageMethod(state),
  isSubscriptionPaymentMethodCompatible: selectIsSubscriptionPaymentMethodCompatibleWithSalaryAdvance(state),
  subscriptionPaymentMethodError: selectSubscriptionPaymentMethodCompatibleSalaryAdvanceError(state),
  isActiveSalaryAdvanceCardUsable: selectIsActiveSalaryAdvanceCardUsable(state),
  activeSubscriptionCard: selectActiveSubscriptionCardDetails(state),
  activeSalaryAdvanceCard: selectActiveSalaryAdvanceCardDetails(state),
});

/**
 * The empty whitelist keeps the whole slice out of storage, the flags included, so none can come
 * back raised after a restart.
 */
export const paymentsSlice = {
  reducer,
  initialState,
  // What somebody pays with is asked for again at every start.
  persist: { whitelist: [] },
} satisfies SliceModule<PaymentMethodsState>;
