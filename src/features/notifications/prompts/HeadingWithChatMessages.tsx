/*
 * Shows a full-screen prompt built from two sources: usePrompt gives the words, chat messages and
 * buttons for the route, and the notification template in the store gives the colours. Without a
 * configuration it draws nothing. Each button hands its call to action to the press handlers of
 * usePrompt, together with a callback that logs the answer for one particular prompt.
 */
import { Image as RemoteImage, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { ChatBubbles } from '@/features/chat/bubbles/ChatBubbles';
import { PosterHeading } from '@/features/registration/screens/PosterHeading';
import { selectNotificationTemplate } from '@/features/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { FenuLogo } from '@/ui/pictures/FenuLogo';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import type { CtaItem } from './screenTemplates';
import { usePrompt } from './usePrompt';

type Configuration = {
  header: string;
  subheader: string;
  avatar?: string;
  chatMessages: string[];
  primaryCta: CtaItem;
  secondaryCta?: CtaItem;
};

const PUSH_NOTIFICATIONS_INTERSTITIAL = 'push_notifications_interstitial';
/**
 * The offsets push the 154 by 164 picture partly over the edge. At left -100, 54 of its 154 units
 * of width stay visible; at right -50, 104 do. The last place hangs over two edges and shows 134
 * by 134. Each pair of top and left is different, which the React keys built from them rely on.
 */
const avatarPlaces = [
  { top: 55, left: -100 },
  { top: 170, right: -50 },
  { bottom: 75, left: -95 },
  { bottom: -30, right: -20 },
];

/** Huge words over what the assistant says, and two buttons. */
export default function HeadingWithChatMessages({ route }: ScreenProps) {
  const { top, bottom } = useSafeArea();
  const { width, height } = useWindowDimensions();
  const { name, configuration, pressPrimary, pressSecondary } = usePrompt<Configuration>(route);
  const template = useAppSelector(selectNotificationTemplate);
  // White stands in only for an undefined background. The two text colours have no default here
  // and may reach the headings as undefined.
  const { backgroundColour = rebrandColors.white, headlineColour, h2Colour } = template?.templateVars ?? {};
  // This return has to stay below the hooks, since React needs the same hooks to run in the same
  // order on each render.
  if (!configuration) return null;

  const { header, subheader, avatar, chatMessages = [], primaryCta, secondaryCta } = configuration;
  // Calling logAnswer while rendering only builds the callback; nothing is logged until that
  // callback runs. For a prompt with another name it does nothing.
  const logAnswer = (event: string) => () => {
    if (name === PUSH_NOTIFICATIONS_INTERSTITIAL) {
      logEventDeprecated(event, { source: template?.templateName, modal: true });
    }
  };
  // The template's own scroll view is switched off because the screen brings one, which carries
  // the background colour and the safe area padding. The heading's width leaves out the horizontal
  // padding of styles.content on both sides, and its height is a third of the window: 300 for a
  // window 900 high.
  return (
    <ScreenTemplate noScrollView templateType={TemplateTypes.FULLSCREEN}>
      <ScrollView
        style={{ backgroundColor: backgroundColour }}
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + Spacing.S, paddingBottom: bottom + Spacing.S },
        ]}
      >
        {avatar &&
          avatarPlaces.map(place => (
            <RemoteImage
              key={`${place.top}-${place.left}`}
              alt=""
              source={{ uri: avatar }}
              style={[styles.avatar, place]}
            />
          ))}
        <FenuLogo />
        <View>
          <PosterHeading
            width={width - 2 * Spacing.S}
            height={height / 3}
            largestSize={scaleHeight(90, 128)}
            maxLines={2}
            color={headlineColour}
          >
            {header}
          </PosterHeading>
          <Header uppercase weight={HeaderWeight.BOLD} size={40} lineHeight={40} color={h2Colour}>
            {subheader}
          </Header>
        </View>
        <ChatBubbles messages={chatMessages} />
        <View style={styles.buttons}>
          <Button
            label={primaryCta?.text}
            onPress={pressPrimary(primaryCta, logAnswer(AnalyticEvents.NOTIFICATIONS_REQUEST_ALLOWED))}
          />
          {secondaryCta && (
            <SecondaryButton
              label={secondaryCta.text}
              onPress={pressSecondary(secondaryCta, logAnswer(AnalyticEvents.NOTIFICATIONS_REQUEST_SKIPPED))}
            />
          )}
        </View>
      </ScrollView>
    </ScreenTemplate>
  );
}

/**
 * With flexGrow, short content fills the screen and is spread out by space-between, while long
 * content scrolls. The avatars are positioned absolutely, so they take no part in that spacing,
 * and overflow cuts off what hangs over the edge. They come first in the tree, so the texts and
 * buttons are drawn over them.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: Spacing.M,
    paddingHorizontal: Spacing.S,
    overflow: 'hidden',
  },
  avatar: { position: 'absolute', width: 154, height: 164 },
  buttons: { gap: Spacing.XS },
});
