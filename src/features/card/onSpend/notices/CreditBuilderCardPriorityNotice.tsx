/*
 * Picks at most one notice about the card and puts it in the shared frame. Three selectors say
 * which steps are open; activation comes before a card on its way, and that before choosing a PIN.
 * The two notices that can be tapped log the tap and then open the same passcode screen, each with
 * its own action.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardisReadyForActivation,
  selectCreditBuilderCardOnItsWay,
  selectCreditBuilderCardReadyForPin,
} from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Activation, OnItsWay, PriorityNotice, type PriorityNoticeProps, SetPin } from './PriorityNotice';

/**
 * Fixes the action and the screen once, so that a tap has to supply just the component's name.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.SpendScreen);

/** The one thing that the card needs next from its holder, if there is any. */
export function CreditBuilderCardPriorityNotice(frame: PriorityNoticeProps) {
  const navigation = useStackNavigation();
  const isReadyForActivation = useAppSelector(selectCreditBuilderCardisReadyForActivation);
  const isOnItsWay = useAppSelector(selectCreditBuilderCardOnItsWay);
  const isReadyForPin = useAppSelector(selectCreditBuilderCardReadyForPin);
  // Returns the handler instead of acting at once, so calling it while rendering neither logs nor
  // navigates. `action` tells the passcode screen what to do.
  const opening = (component: string, action: CreditBuilderCardAction) => () => {
    logTapped(component);
    navigation.navigate(Routes.CreditBuilderCardActionWithPasscodeScreen, { action });
  };

  // Leaves before the frame is drawn, since an empty one would still take up its minimum height.
  // The hooks stand above this line because React needs them to run in the same order on every
  // render. Past it at least one condition holds, so the last branch below can only mean the PIN.
  if (!isReadyForActivation && !isOnItsWay && !isReadyForPin) return null;
  return (
    <PriorityNotice {...frame}>
      {isReadyForActivation ? (
        <Activation
          onPress={opening(
            'CardActivationSpendScreenActivateCardNoticeControlUI',
            CreditBuilderCardAction.ACTIVATE_CARD,
          )}
        />
      ) : isOnItsWay ? (
        <OnItsWay />
      ) : (
        <SetPin
          onPress={opening('CardActivationSpendScreenSetPinNoticeControlUI', CreditBuilderCardAction.SET_PIN)}
        />
      )}
    </PriorityNotice>
  );
}
