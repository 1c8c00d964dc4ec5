import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { TitlePage } from './TitlePage';

export default function PaymentMethodsCardDetails() {
  return <TitlePage title={paymentMethodsCopy.PaymentMethodsCardDetailsScreen.HEADER} />;
}
