/*
 * Opens the prompt, asks the backend for a design and shows a spinner until the store holds one.
 * The design's name then picks a component, which gets the backend's copy and colours and two
 * callbacks. Either callback logs the answer and closes the modal, but only allowing also
 * dispatches the permission request.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getNotificationTemplate, selectNotificationTemplate } from '@/features/profile/user/userSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { closeModal, notificationPermission } from '@/state/shared/actions';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { useOnOpen } from '@/utils/hooks';
import { TestIds } from '@/utils/testIds';
import { ChatMessagesTemplate } from './ChatMessagesTemplate';
import { Control } from './Control';
import { KnockKnockTemplate } from './KnockKnockTemplate';
import { NotificationTemplateNames } from './notificationTemplate';

const timestamp = () => new Date().toISOString();

/** Asks for the permission to notify before the system does, in a design that the backend chooses. */
export default function NotificationsModal() {
  const template = useAppSelector(selectNotificationTemplate);
  const dispatch = useAppDispatch();
  // A ref and not state, because it changes at once: a second tap may come before the next render.
  const hasAnswered = useRef(false);

  useOnOpen(() => {
    logEventDeprecated(AnalyticEvents.NOTIFICATIONS_MODAL_RENDERED, { timestamp: timestamp() });
    dispatch(getNotificationTemplate.request());
  });

  // Builds the handler for one answer. Both handlers share the ref, so the first answer also
  // blocks the other button.
  const answer = (event: AnalyticEvents, isAllowed: boolean) => () => {
    // Each answer closes one screen: a second tap would take the one below.
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    logEventDeprecated(event, { source: template?.templateName, modal: true, timestamp: timestamp() });
    if (isAllowed) dispatch(notificationPermission.request());
    dispatch(closeModal());
  };

  // A design already in the store is drawn straight away, without the spinner.
  if (!template) {
    return (
      <ScreenTemplate noScrollView testID={TestIds.NOTIFICATION_MODAL_SCREEN}>
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <LoadingSpinner style={{ width: 100, height: 100 }} />
        </View>
      </ScreenTemplate>
    );
  }

  const Design = designOf(template.templateName);
  return (
    <Design
      vars={template.templateVars ?? {}}
      onAllow={answer(AnalyticEvents.NOTIFICATIONS_REQUEST_ALLOWED, true)}
      onRefuse={answer(AnalyticEvents.NOTIFICATIONS_REQUEST_SKIPPED, false)}
    />
  );
}

/**
 * A missing name, the old template and names that this version doesn't know all end at the app's
 * own design, so there is something to draw for any template.
 */
function designOf(name?: string) {
  if (name === NotificationTemplateNames.CHAT_MESSAGES_TEMPLATE) return ChatMessagesTemplate;
  if (name === NotificationTemplateNames.KNOCK_KNOCK_TEMPLATE) return KnockKnockTemplate;
  return Control;
}
