import type { ComponentProps } from 'react';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { AbTests, MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { selectRepaymentStatus } from '@/features/advances/salaryAdvance/salaryAdvanceSlice';
import { selectConnectedBanks, selectDisconnectedBanks } from '@/features/money/accounts/accountSelectors';
import { selectActiveSubscriptionState } from '@/features/plus/subscription/subscriptionSlice';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { selectAbTests, selectIsPaying } from '@/state/shared/selectors';
import { useOnChange } from '@/utils/hooks';
import { selectShowNotificationCenter } from '../center/notificationsCenterSlice';
import { Attention, getAttentionByPriority, hasToReconnect, seenBarEvents } from './attention';
import { AdvanceRepaymentRetryBar, ReconnectBar, SubscriptionPaymentRetryBar } from './bars';

/** Users on whom a bar is tried out without it. */
const testsWithoutBar = {
  [Attention.ADVANCE_REPAYMENT]: AbTests.APP_ATTENTION_ADVANCE_REPAYMENT,
  [Attention.SUBSCRIPTION_RETRY]: AbTests.APP_ATTENTION_SUB_PAYMENT,
  [Attention.RECONNECT_BANK]: AbTests.APP_ATTENTION_BANK_RECONNECT,
};

/** Over the tabs, the most urgent money problem of a US user, and the way to mend it. */
export function PlusAttentionRequired({ onCover }: ComponentProps<typeof AdvanceRepaymentRetryBar>) {
  const isPaying = useAppSelector(state => selectIsPaying(state, 'subscription'));
  const storedState = useAppSelector(selectActiveSubscriptionState);
  // Nobody is asked to pay what they are paying.
  const subscriptionState = isPaying ? undefined : storedState;
  const repayment = useAppSelector(selectRepaymentStatus);
  const connected = useAppSelector(selectConnectedBanks);
  const disconnected = useAppSelector(selectDisconnectedBanks);
  const isUSUser = useIsInFeatureFlag(FeatureFlag.US_USER);
  const abTests = useAppSelector(selectAbTests);
  const showNotificationCenter = useAppSelector(selectShowNotificationCenter);
  const isToldByNotification = useIsInMultivariateTest(
    MultivariateTests.SEND_ACTIVE_PENDING_LAPSE_SERVICE_NOTIFICATIONS,
    MultivariateTestBucket.B_SIDE,
  );

  const attention = getAttentionByPriority(repayment, subscriptionState, connected, disconnected);
  const isAllowed =
    isUSUser && attention in testsWithoutBar && !abTests[testsWithoutBar[attention as 'reconnect_bank']];

  // Each new answer counts, also one with the same content.
  useOnChange(() => {
    if (!isAllowed) return;
    logEventDeprecated(seenBarEvents[attention as keyof typeof seenBarEvents]);
    const showReconnectBank = attention === Attention.RECONNECT_BANK && !showNotificationCenter;
    const component = 'PlusAttentionRequired';
    const extra = {
      newAttention: attention,
      showNotificationCenter,
      hasToReconnect: hasToReconnect(connected, disconnected),
      showReconnectBank,
    };
    logEvent({ component, renderEvent: RenderEvents.RENDERED, extra });
    if (showReconnectBank) {
      logEvent({ component: `${component}_reconnect_bank`, renderEvent: RenderEvents.RENDERED });
    }
  }, [subscriptionState, repayment, connected, disconnected]);

  if (!isAllowed) return null;
  if (attention === Attention.ADVANCE_REPAYMENT) return <AdvanceRepaymentRetryBar onCover={onCover} />;
  if (attention === Attention.SUBSCRIPTION_RETRY) {
    return isToldByNotification ? null : <SubscriptionPaymentRetryBar />;
  }
  return showNotificationCenter ? null : <ReconnectBar />;
}
