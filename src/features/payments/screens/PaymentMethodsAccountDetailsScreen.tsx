import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { TitlePage } from './TitlePage';

export default function PaymentMethodsAccountDetails() {
  return <TitlePage title={paymentMethodsCopy.PaymentMethodsAccountDetailsScreen.HEADER} />;
}
