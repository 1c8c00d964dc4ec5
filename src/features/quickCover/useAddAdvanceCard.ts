import { WebReferral } from '@/config/enumerations';
import { externalLinks, externalURL } from '@/features/notices/externalLinks';
import { useOnWebviewLinkPress } from '@/features/notices/useOnWebviewLinkPress';
import { getPaymentMethods } from '@/features/payments/paymentActions';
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
