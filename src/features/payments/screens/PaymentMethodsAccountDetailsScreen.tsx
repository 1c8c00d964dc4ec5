/*
 * Shows the account details page, for now a title from the shared copy.
 */
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { TitlePage } from './TitlePage';

export default function PaymentMethodsAccountDetailsScreen() {
  return <TitlePage title={paymentMethodsCopy.PaymentMethodsAccountDetailsScreen.HEADER} />;
}
