import { put } from 'typed-redux-saga';
import { send } from '@/notices/toasts';
import { paymentMethodsCopy } from './paymentMethodsCopy';

const { PAYMENT_UNKNOWN } = paymentMethodsCopy.PaymentMethodsAdvanceRepaymentScreen;

/** Money may have moved, or not: whoever has pressed looks before they press again. */
export const sayThatPaymentIsUnknown = () => put(send({ text: PAYMENT_UNKNOWN }));
