/*
 * Tells the user that the subscription is not in a state for an advance, using a subscriptionState
 * handed over as a route parameter instead of one read from the store. That one string selects the
 * text, selects the help conversation and is attached to both logged taps. The conversations are
 * shared with the screen in loanFailures, so the states must be spelled like the causes there.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { ChatFlowFeatures } from '@/features/assistant/chat/chatFlows';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { eligibilityCopy, type FailureCopy } from '../eligibilityCopy';
import { useHelpFlow } from '../useHelpFlow';
import { FailureScreen } from './FailureScreen';
import { subscriptionFlows } from './loanFailures';

/**
 * Declaration merging adds this route's parameters to the shared RouteParams, which is what lets
 * ScreenProps below type route.params by the screen's name.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    SubscriptionNotActiveCatchEarlyScreen: { subscriptionState?: string };
  }
}

const { REASON, DEFAULT } = eligibilityCopy.SubscriptionNotActiveCatchEarlyScreen;
const texts: Partial<Record<string, FailureCopy>> = REASON;
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.SubscriptionNotActiveCatchEarlyScreen);

/** The subscription waits for something: better said before somebody has gone all the way. */
export default function SubscriptionNotActiveCatchEarlyScreen({
  route,
}: ScreenProps<'SubscriptionNotActiveCatchEarlyScreen'>) {
  const { subscriptionState = '' } = route.params ?? {};
  const copy = texts[subscriptionState];
  const details = { subscriptionState };
  // A state without its own copy passes no flow, even if subscriptionFlows has one, so the default
  // text never comes with a conversation about a particular state. The hook itself runs on every
  // render either way.
  const chat = useHelpFlow(copy && subscriptionFlows[subscriptionState], ChatFlowFeatures.SUBSCRIPTION);
  return (
    <FailureScreen
      name="SubscriptionNotActiveCatchEarlyScreen"
      imageName={ImageName.BANK}
      copy={copy ?? DEFAULT}
      details={details}
      primary={{ event: () => logTapped('primary_cta', details), act: chat }}
      close={{ event: () => logTapped('close_button', details) }}
    />
  );
}
