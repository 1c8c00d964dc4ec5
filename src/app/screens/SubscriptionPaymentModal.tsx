/*
 * Shows the failed subscription payment on the shared attention page and leaves the button to
 * useCardUpdate. The hook is given the payment methods page, the request that refreshes the
 * subscription state, and whether a payment is still owed.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { WebReferral } from '@/config/enumerations';
import { getActiveSubscriptionState } from '@/features/plus/subscription/subscriptionActions';
import { selectActiveSubscriptionState } from '@/features/plus/subscription/subscriptionSlice';
import { hasSubscriptionToPay } from '@/features/shell/notifications/attention/attention';
import { externalURL } from '@/notices/externalLinks';
import { useAppSelector } from '@/state/hooks';
import { AttentionPage } from './AttentionPage';
import { attentionModalCopy } from './attentionModalCopy';
import { useCardUpdate } from './useCardUpdate';

const copy = attentionModalCopy.SUBSCRIPTION_PAYMENT;

export default function SubscriptionPaymentModal() {
  // isOwed is derived from the store on each render rather than kept here, so a payment made
  // elsewhere counts too once the state has been refreshed: the step from true to false finishes
  // the drawer.
  const updateCard = useCardUpdate({
    page: externalURL.PAYMENT_METHODS,
    from: WebReferral.SUBSCRIPTION_LAPSED_MODAL,
    title: copy.WEB_VIEW_TITLE,
    refresh: getActiveSubscriptionState.request,
    isOwed: hasSubscriptionToPay(useAppSelector(selectActiveSubscriptionState)),
  });
  return (
    <AttentionPage
      copy={copy}
      seenEvent={AnalyticEvents.LAPSED_PAYMENT_MODAL_SEEN}
      clickedEvent={AnalyticEvents.LAPSED_PAYMENT_MODAL_CLICKED}
      onPress={updateCard}
    />
  );
}
