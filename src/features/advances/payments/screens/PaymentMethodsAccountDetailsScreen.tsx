/*
 * Fills the shared payment methods page with the title for accounts and the single kind that
 * describes them.
 */
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { PaymentMethodsPage } from './PaymentMethodsPage';

const { ACCOUNTS } = paymentMethodsCopy.PaymentMethodsScreen;

export default function PaymentMethodsAccountDetailsScreen() {
  return (
    <PaymentMethodsPage
      title={paymentMethodsCopy.PaymentMethodsAccountDetailsScreen.HEADER}
      kinds={[ACCOUNTS]}
    />
  );
}
