import { WebReferral } from '@/config/enumerations';
import { getPaymentMethods } from '@/features/advances/payments/paymentActions';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { useOnWebviewLinkPress } from '@/notices/useOnWebviewLinkPress';
import { useAppDispatch } from '@/state/hooks';
import { referralParam } from '@/utils/referral';

/** Opens the page on which a card is added. Once it closes, there may be one. */
export function useAddAdvanceCard() {
  const dispatch = useAppDispatch();
  const openPage = useOnWebviewLinkPress();
  const referral = referralParam(WebReferral.QUICK_COVER_SETUP_DRAWER_ADD_CARD);
  return openPage(externalLinks(externalURL.PAYMENT_METHODS, false, referral), undefined, () =>
    dispatch(getPaymentMethods.request()),
  );
}
