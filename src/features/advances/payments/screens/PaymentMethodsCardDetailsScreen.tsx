/*
 * Fills the shared payment methods page with the title for cards and their single kind.
 */
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { PaymentMethodsPage } from './PaymentMethodsPage';

const { CARDS } = paymentMethodsCopy.PaymentMethodsScreen;

export default function PaymentMethodsCardDetailsScreen() {
  return (
    <PaymentMethodsPage title={paymentMethodsCopy.PaymentMethodsCardDetailsScreen.HEADER} kinds={[CARDS]} />
  );
}
