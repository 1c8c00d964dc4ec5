/*
 * Fills the shared shipping page with the texts for a posted card, with no second button.
 * useShippingNews supplies data and taps, and the two arrival dates become one phrase before they
 * reach the copy.
 */
import { Routes } from '@/navigation/routes';
import { CardShippingStatusChangeScreen } from './CardShippingStatusChangeScreen';
import { deliveryRange } from './deliveryDates';
import { progressCopy } from './progressCopy';
import { useShippingNews } from './useShippingNews';

const copy = progressCopy.SHIPPED;

/** The plastic card is in the post. */
export default function CreditBuilderCardOnboardingCardShippedScreen() {
  const { address, shipping, activate, close } = useShippingNews(
    Routes.CreditBuilderCardOnboardingCardShippedScreen,
  );
  // Undefined unless both dates are known, which drops the row about arrival.
  const range = deliveryRange(shipping?.arriveByDateMin, shipping?.arriveByDateMax);
  return (
    <CardShippingStatusChangeScreen
      header={copy.HEADER}
      starPoints={copy.LIST_ITEMS(range, address)}
      primaryButtonLabel={copy.CTA}
      primaryButtonOnPress={activate}
      onClose={close}
    />
  );
}
