/*
 * Makes press handlers that log an action and open the payment method page in a webview.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import { getCreditBuilderCardTopupSources } from '@/features/card/state/cardActions';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { referralParam } from '@/utils/referral';

/** Opens the page of the web app on which another card is put on file. */
export function useChangeCardOnWeb() {
  const dispatch = useAppDispatch();
  // Called while rendering, this only builds the handler; logging and opening wait for the press.
  return (action: 'change-card' | 'update-card') => () => {
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_TOPUP, { action });
    const from = referralParam(WebReferral.CREDIT_BUILDER_CARD_TOPUP);
    dispatch(
      openWebviewURL({
        url: externalLinks(externalURL.PAYMENT_METHODS_SUB_CARD, false, from),
        // The card on file may have changed on the page, so the sources are fetched again on
        // closing.
        onClose: () => dispatch(getCreditBuilderCardTopupSources.request()),
      }),
    );
  };
}
