/*
 * Shows the shared payment methods page under its own header, with cards first and accounts
 * second.
 */
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { PaymentMethodsPage } from './PaymentMethodsPage';

const { CARDS, ACCOUNTS } = paymentMethodsCopy.PaymentMethodsScreen;

export default function PaymentMethodsScreen() {
  return (
    <PaymentMethodsPage title={paymentMethodsCopy.PaymentMethodsScreen.HEADER} kinds={[CARDS, ACCOUNTS]} />
  );
}
