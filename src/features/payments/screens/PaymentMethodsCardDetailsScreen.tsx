/*
 * Shows the card details page as a title from the shared copy.
 */
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { TitlePage } from './TitlePage';

export default function PaymentMethodsCardDetailsScreen() {
  return <TitlePage title={paymentMethodsCopy.PaymentMethodsCardDetailsScreen.HEADER} />;
}
