import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { WebReferral } from '@/config/enumerations';
import { externalURL } from '@/features/notices/externalLinks';
import { getActiveSubscriptionState } from '@/features/subscription/subscriptionActions';
import { SubscriptionState } from '@/features/subscription/subscriptionEnums';
import { selectActiveSubscriptionState } from '@/features/subscription/subscriptionSlice';
import { useAppSelector } from '@/state/hooks';
import { AttentionPage } from './AttentionPage';
import { attentionModalCopy } from './attentionModalCopy';
import { useCardUpdate } from './useCardUpdate';

const copy = attentionModalCopy.SUBSCRIPTION_PAYMENT;

export default function SubscriptionPaymentModal() {
  const updateCard = useCardUpdate({
    page: externalURL.PAYMENT_METHODS,
    from: WebReferral.SUBSCRIPTION_LAPSED_MODAL,
    title: copy.WEB_VIEW_TITLE,
    refresh: getActiveSubscriptionState.request,
    isSettled: useAppSelector(selectActiveSubscriptionState) === SubscriptionState.ACTIVE,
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
