/*
 * Shows one tip in an InfoPanel once its page has come into focus, and turns the panel's two
 * buttons into a log entry and a store action each. Until then it draws nothing, so the panel's
 * rise isn't spent on a page nobody sees.
 */
import { useState } from 'react';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { logActionEvent, logEvent } from '@/analytics/analyticsLogging';
import {
  addCreditBuilderTipTypeToSeenList,
  handleCreditBuilderTipActionButtonPress,
} from '@/features/card/state/cardActions';
import type { CreditBuilderTip } from '@/features/card/state/cardState';
import { useOnFocus } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import type { TabSections } from '@/navigation/tabSections';
import { useAppDispatch } from '@/state/hooks';
import { InfoPanel } from './InfoPanel';

const DISMISS_TIP = 'Not today, Fenu';
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED);

/** A piece of advice. Followed or waved away, it doesn't come back. */
export default function CreditBuilderTipInfoPanel({
  onHeightChange,
  ...shown
}: TabSections['CreditBuilderTipInfoPanel']) {
  const tip = shown as CreditBuilderTip;
  const { type, title, body, actionButton } = tip;
  const dispatch = useAppDispatch();
  const [isVisible, setIsVisible] = useState(false);
  // Visibility is set here and never taken back: after a button it is up to the parent to drop the
  // tip.
  useOnFocus(() => {
    logEvent({
      route: Routes.SpendScreen,
      component: 'credit_builder_tip',
      renderEvent: RenderEvents.RENDERED,
    });
    setIsVisible(true);
  });

  if (!isVisible) return null;
  return (
    <InfoPanel
      onHeightChange={onHeightChange}
      title={title}
      body={body}
      dismissButtonText={DISMISS_TIP}
      onDismissButtonPress={() => {
        logTapped('credit_builder_tip_dismiss_btn');
        // Dismissing sends the tip's type alone, while the action button sends the whole tip.
        // InfoPanel calls either one only after it has closed.
        dispatch(addCreditBuilderTipTypeToSeenList(type));
      }}
      actionButtonText={actionButton?.text}
      onActionButtonPress={() => {
        logTapped('credit_builder_tip_action_btn', { toRoute: actionButton?.appRoute });
        dispatch(handleCreditBuilderTipActionButtonPress(tip));
      }}
    />
  );
}
