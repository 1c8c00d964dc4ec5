/*
 * Fills the shared attention page with the wording and the two analytics events of a failed
 * subscription payment. A press dispatches the opening of a web view on the payment methods page,
 * with a referral that names the lapsed subscription, and the closing of it requests the
 * subscription state.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { WebReferral } from '@/config/enumerations';
import { externalLinks, externalURL, openWebviewURL } from '@/features/notifications/webview';
import { getActiveSubscriptionState } from '@/features/subscription/subscriptionSlice';
import { useAppDispatch } from '@/state/hooks';
import { referralParam } from '@/utils/referral';
import { AttentionPage } from './AttentionPage';
import { attentionModalCopy } from './attentionModalCopy';

const copy = attentionModalCopy.SUBSCRIPTION_PAYMENT;

export default function SubscriptionPayment() {
  const dispatch = useAppDispatch();
  const updateCard = () =>
    dispatch(
      openWebviewURL({
        url: externalLinks(
          externalURL.PAYMENT_METHODS,
          false,
          referralParam(WebReferral.SUBSCRIPTION_LAPSED_MODAL),
        ),
        title: copy.WEB_VIEW_TITLE,
        // Closing says nothing about whether a card was changed; only the requested state can
        // tell.
        onClose: () => dispatch(getActiveSubscriptionState.request()),
      }),
    );
  return (
    <AttentionPage
      copy={copy}
      seenEvent={AnalyticEvents.LAPSED_PAYMENT_MODAL_SEEN}
      clickedEvent={AnalyticEvents.LAPSED_PAYMENT_MODAL_CLICKED}
      onPress={updateCard}
    />
  );
}
