/*
 * Keeps the fetched payment methods together with the flags that tell pages what is under way, and
 * offers the selectors that read them. Fetching, card linking and bank linking share isLoading,
 * while a card link and a repayment have flags of their own, because any fetch in between would
 * lower the shared one. The sagas put the actions in an order that the reducer relies on, above
 * all around a repayment. Two busy selectors also ask selectIsPaying, so they hold for a payment
 * that this slice has seen no request for.
 */
import type { SliceModule } from '@/navigation/feature';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { selectIsPaying } from '@/state/shared/selectors';
import { getSalaryAdvanceData } from '../salaryAdvance/salaryAdvanceActions';
import { SalaryAdvanceLoanState, SalaryAdvanceState } from '../salaryAdvance/salaryAdvanceEnums';
import * as actions from './paymentActions';
import type { PaymentMethodsData } from './paymentRecords';

type PaymentMethodsState = Partial<PaymentMethodsData> & {
  /** Payment methods are being fetched, or one is being linked. */
  isLoading: boolean;
  /** From a card's request until nothing more is to come of it, whatever is fetched in between. */
  isLinkingCard: boolean;
  /** A link waits for the user's answer to a warning. */
  awaitsWarningAnswer: boolean;
  /**
   * Up from an accepted request until its success or failure; it stays down for requests made once
   * the advance is repaid.
   */
  processingRepayment: boolean;
  /** The open advance is paid for, also where its record still says otherwise. */
  isAdvanceRepaid: boolean;
};

/**
 * Merges this slice's key into the shared RootState interface, so the selectors below are typed
 * without the state module importing this one.
 */
declare module '@/state/rootState' {
  interface RootState {
    paymentMethods: PaymentMethodsState;
  }
}

const initialState: PaymentMethodsState = {
  isLoading: false,
  isLinkingCard: false,
  awaitsWarningAnswer: false,
  processingRepayment: false,
  isAdvanceRepaid: false,
};

const reducer = createReducer(initialState, on => {
  const { getPaymentMethods, linkCard, linkBank, repayAdvance } = actions;
  for (const { request, failure } of [getPaymentMethods, linkCard, linkBank]) {
    // Only linkCard's request raises isLinkingCard. The other two pass on its present value, so a
    // fetch neither starts nor ends a link.
    on.addCase<unknown>(request, state => ({
      ...state,
      isLoading: true,
      isLinkingCard: state.isLinkingCard || request === linkCard.request,
    }));
    // Leaves isLinkingCard alone even for a failed link; cardLinkEnded is what lowers it.
    on.addCase<unknown>(failure, state => ({ ...state, isLoading: false }));
  }
  // getPaymentMethods is missing here because its success also brings data and has its own case
  // below.
  for (const { success } of [linkCard, linkBank]) {
    on.addCase(success, state => ({ ...state, isLoading: false }));
  }
  // The payload's keys are laid over the state one by one at the top level: a new subscription
  // replaces the old one whole, nothing inside is merged, and the flags for repayment and linking
  // survive.
  on.addCase(getPaymentMethods.success, (state, { payload }) => ({ ...state, ...payload, isLoading: false }));
  on.addCase(actions.cardLinkEnded, state => ({ ...state, isLinkingCard: false }));
  on.set(actions.awaitCardTypeWarning, 'awaitsWarningAnswer');

  // What comes after the payment is dropped: nothing would end it.
  on.addCase(repayAdvance.request, state => ({ ...state, processingRepayment: !state.isAdvanceRepaid }));
  // Sets both flags in one step, so no state in between shows the advance as neither being paid
  // nor repaid.
  on.addCase(repayAdvance.success, state => ({
    ...state,
    processingRepayment: false,
    isAdvanceRepaid: true,
  }));
  on.addCase(repayAdvance.failure, state => ({ ...state, processingRepayment: false }));
  // Only a record of an open advance takes the repaid mark back. After a success, 'active-loan'
  // with 'processing_repayment' keeps it, since the record merely lags behind, whereas
  // 'active-loan' with 'active' means another advance and clears it.
  on.addCase(getSalaryAdvanceData.success, (state, { payload }) => {
    const isOpen =
      payload.state === SalaryAdvanceState.ACTIVE_LOAN &&
      payload.loanStatus !== SalaryAdvanceLoanState.PROCESSING_REPAYMENT;
    // Returns the same object when nothing changes, so subscribers see no new state.
    return isOpen && state.isAdvanceRepaid ? { ...state, isAdvanceRepaid: false } : state;
  });
});

/**
 * Undefined until the first successful fetch, as the initial state holds no payment methods; the
 * selectors built on these helpers then yield undefined too.
 */
const subscriptionCard = ({ paymentMethods }: RootState) => paymentMethods.subscription?.activeCard;
const advanceCard = ({ paymentMethods }: RootState) => paymentMethods.salaryAdvance?.activeCard;
const compatibility = (state: RootState) => subscriptionCard(state)?.compatibility?.salaryAdvance;

export const selectPaymentMethods = (state: RootState) => state.paymentMethods;
export const selectPaymentMethodsLoading = (state: RootState) =>
  state.paymentMethods.isLoading || selectIsLinkingCard(state);
/**
 * The name must match the one that cardLink is given in paymentsApi, just as 'repayment' below
 * must match that of the repayment.
 */
export const selectIsLinkingCard = (state: RootState) =>
  state.paymentMethods.isLinkingCard || selectIsPaying(state, 'card');
export const selectAwaitsWarningAnswer = (state: RootState) => state.paymentMethods.awaitsWarningAnswer;
export const selectRepaymentProcessing = (state: RootState) =>
  state.paymentMethods.processingRepayment || selectIsPaying(state, 'repayment');
export const selectIsAdvanceRepaid = (state: RootState) => state.paymentMethods.isAdvanceRepaid;

export const selectActiveSubscriptionCardDetails = (state: RootState) => subscriptionCard(state)?.details;
export const selectActiveSubscriptionCardChecks = (state: RootState) => subscriptionCard(state)?.checks;
/**
 * Three outcomes: undefined means that nothing has been fetched yet, which is not the same as
 * false.
 */
export const selectIsSubscriptionPaymentMethodCompatibleWithSalaryAdvance = (state: RootState) =>
  compatibility(state)?.compatible;
export const selectSubscriptionPaymentMethodCompatibleSalaryAdvanceStorageMethod = (state: RootState) =>
  compatibility(state)?.storageMethod;
export const selectSubscriptionPaymentMethodCompatibleSalaryAdvanceError = (state: RootState) =>
  compatibility(state)?.error;

export const selectActiveSalaryAdvanceCardDetails = (state: RootState) => advanceCard(state)?.details;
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
 * The empty whitelist keeps the whole slice out of storage, so busy flags cannot outlive the run
 * that raised them either.
 */
export const paymentsSlice = {
  reducer,
  initialState,
  // What somebody pays with is asked for again at every start.
  persist: { whitelist: [] },
} satisfies SliceModule<PaymentMethodsState>;
