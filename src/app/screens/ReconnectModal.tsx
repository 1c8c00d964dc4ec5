/*
 * Puts the reconnect wording and its own pair of events on the shared attention page, and leads
 * the press to the accounts screen inside the app rather than to a web view.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { AttentionPage } from './AttentionPage';
import { attentionModalCopy } from './attentionModalCopy';

export default function ReconnectModal() {
  return (
    <AttentionPage
      copy={attentionModalCopy.RECONNECT}
      seenEvent={AnalyticEvents.RECONNECT_MODAL_SEEN}
      clickedEvent={AnalyticEvents.RECONNECT_MODAL_CLICKED}
      onPress={() => navigatorNavigate(Routes.AccountsScreen)}
    />
  );
}
