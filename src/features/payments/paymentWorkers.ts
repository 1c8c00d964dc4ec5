/*
 * Fetches the payment methods on request and puts the outcome back into the store. A successful
 * answer first passes through `judged`, which adds verdicts drawn from the card checks, so
 * selectors read ready answers and need not know the rules.
 */
import { call, put } from 'typed-redux-saga';
import { onEach } from '@/state/workers';
import { getPaymentMethods } from './paymentActions';
import {
  checkCardErrors,
  checkSalaryAdvanceCardUsability,
  checkSubscriptionCardForSalaryAdvanceCompatibility,
  checkSubscriptionCardStorageMethod,
} from './paymentCardChecks';
import type { PaymentMethodsData } from './paymentRecords';
import { paymentMethodsApi } from './paymentsApi';

/** Says of each card whether it can serve advances. */
function judged({ salaryAdvance, subscription }: PaymentMethodsData): PaymentMethodsData {
  // Undefined where there is no subscription card. The check functions below are called all the
  // same and must cope with that.
  const { checks } = subscription.activeCard;
  // Builds new objects and leaves the answer untouched. Without an advance card the
  // `salaryAdvance` key is left out altogether, not set to undefined.
  return {
    ...(salaryAdvance && {
      salaryAdvance: {
        ...salaryAdvance,
        activeCard: {
          ...salaryAdvance.activeCard,
          usability: {
            usable: checkSalaryAdvanceCardUsability(salaryAdvance.activeCard.checks),
            error: checkCardErrors(salaryAdvance.activeCard.checks),
          },
        },
      },
    }),
    subscription: {
      ...subscription,
      activeCard: {
        ...subscription.activeCard,
        compatibility: {
          salaryAdvance: {
            compatible: checkSubscriptionCardForSalaryAdvanceCompatibility(checks),
            storageMethod: checkSubscriptionCardStorageMethod(checks),
            error: checkCardErrors(checks),
          },
        },
      },
    },
  };
}

/** What is stored stays when the fetch fails. */
function* onGetPaymentMethods() {
  // The API method can be handed over unbound because it does not use `this`.
  const { success, data, errors } = yield* call(paymentMethodsApi.getPaymentMethods);
  yield* put(success ? getPaymentMethods.success(judged(data)) : getPaymentMethods.failure(errors));
}

/**
 * Registers the worker for the request action; without this saga running, a dispatched request
 * would set the loading flag and nothing would fetch.
 */
export function* rootSaga() {
  yield* onEach(getPaymentMethods.request, onGetPaymentMethods);
}
