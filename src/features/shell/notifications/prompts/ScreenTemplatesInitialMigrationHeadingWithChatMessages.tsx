/*
 * Fills the chat template used for asking about notifications with words that a backend prompt
 * supplies. The prompt gives the copy and the buttons, while the store's notification template
 * gives the remaining variables and the source named in the logs. Both buttons go through
 * usePrompt's press handlers, each with a logger of its own.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectNotificationTemplate } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { ChatMessagesTemplate } from '../prompt/ChatMessagesTemplate';
import { NOTIFICATION_STRINGS } from '../prompt/notificationTemplate';
import { type CtaItem, CtaType, DispatchAction } from './screenTemplates';
import { usePrompt } from './usePrompt';

type Configuration = {
  header: string;
  subheader: string;
  avatar?: string | null;
  chatMessages: string[];
  primaryCta: CtaItem;
  secondaryCta?: CtaItem | null;
};

const PUSH_NOTIFICATIONS_INTERSTITIAL = 'push_notifications_interstitial';
/** The page has no other way out. */
const NOT_NOW: CtaItem = {
  type: CtaType.ACTION,
  text: NOTIFICATION_STRINGS.NOT_NOW,
  action: [DispatchAction.CLOSE_MODAL],
};

/** Huge words over what the assistant says, and two buttons: in the design that asks for notifications. */
export default function ScreenTemplatesInitialMigrationHeadingWithChatMessages({ route }: ScreenProps) {
  const prompt = usePrompt<Configuration>(route, {
    // The second button may be missing, since NOT_NOW stands in for it; without a header or a
    // first button the prompt is not complete.
    isComplete: ({ header, primaryCta }) => header && primaryCta,
    countsRenders: true,
  });
  const template = useAppSelector(selectNotificationTemplate);
  if (!prompt.configuration) return null;

  const { header, subheader, avatar, chatMessages, primaryCta, secondaryCta } = prompt.configuration;
  const refusal = secondaryCta ?? NOT_NOW;
  // Gives back a handler, so nothing is logged while rendering. Prompts with another name pass
  // through it without an event.
  const logAnswer = (event: string) => () => {
    if (prompt.name === PUSH_NOTIFICATIONS_INTERSTITIAL) {
      logEventDeprecated(event, { source: template?.templateName, modal: true });
    }
  };
  // The prompt's copy comes after the spread and so wins over the stored template. That holds for
  // a missing avatar too: undefined replaces an illustrationUrl from templateVars.
  return (
    <ChatMessagesTemplate
      vars={{
        ...template?.templateVars,
        headlineCopy: header,
        h2Copy: subheader,
        illustrationUrl: avatar ?? undefined,
        chatMessages,
        ctaCopy: primaryCta.text,
      }}
      refuseCopy={refusal.text}
      onAllow={prompt.pressPrimary(primaryCta, logAnswer(AnalyticEvents.NOTIFICATIONS_REQUEST_ALLOWED))}
      onRefuse={prompt.pressSecondary(refusal, logAnswer(AnalyticEvents.NOTIFICATIONS_REQUEST_SKIPPED))}
    />
  );
}
