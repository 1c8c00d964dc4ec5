/*
 * Tells the holder that the card is being closed, provided a cancellation is under way when the
 * screen opens. That is read from the store once; without it the screen draws nothing and
 * useLeaveUnless takes over. The button, the cross and back share one handler, which goes to the
 * Spend tab.
 */
import { useState } from 'react';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { selectIsCreditBuilderCardCancellationInProcess } from '@/features/card/state/cardSelectors';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { getState } from '@/state/store';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { creditBuilderCardOffboardingCopy } from './creditBuilderCardOffboardingCopy';

const route = Routes.CreditBuilderCardOffboardingClosureSuccessScreen;
const copy = creditBuilderCardOffboardingCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The card is being closed. Every way out leads to the Spend tab: beneath lies the button that did it. */
export default function ClosureSuccessScreen() {
  const navigation = useStackNavigation();
  // The initializer runs on mount and sets up no subscription, so a later change in the store
  // can't blank the screen while somebody is reading it.
  const [isClosing] = useState(() => selectIsCreditBuilderCardCancellationInProcess(getState()));
  useLeaveUnless(isClosing);
  const leave = (component: string) => () => {
    if (!navigation.isFocused()) return;
    logTap(component);
    navigation.navigate(Routes.SpendScreen);
  };
  useBackAs(leave('close_btn'));
  // Stands below the hooks, because React needs them called in the same order on each render.
  if (!isClosing) return null;
  return (
    <InterstitialSupertype
      headingLines={[...copy.HEADER]}
      headingFontSize={96}
      image={{
        name: ImageName.SKULL,
        width: 260,
        height: 260,
        animationDirection: AnimationDirection.LEFT,
      }}
      chatFlow={[...copy.BUBBLES]}
      buttons={[{ label: copy.CTA, onPress: leave('primary_btn') }]}
      onClosePress={leave('close_btn')}
    />
  );
}
