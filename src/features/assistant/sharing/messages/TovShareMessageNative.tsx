/*
 * Draws a chat bubble in which the user picks one slide of a fetched conversation, may mask its
 * numbers, and opens the share page with it. The request brings the conversation into the store,
 * where the selector finds it by session. From there it is split into slides, and these are masked
 * as long as the switch is on. The carousel and the share page both take their messages from that
 * result, so the preview and the picture agree. Until there is a conversation, the body shows a
 * spinner or, after a failure, an error block with a retry, and the button stays disabled.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { splitConversationByFlowRootId } from '@/features/assistant/chat/messageHelpers';
import { messageStyles } from '@/features/assistant/richChat/messages/messageStyles';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles, styleConstants } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { useOnChange } from '@/utils/hooks';
import { getToneOfVoiceConversation, selectToneOfVoiceConversation } from '../toneOfVoiceSlice';
import { maskMessages } from './maskedMessages';
import { SlideCarousel } from './SlideCarousel';

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.TOV_SHARE_NATIVE>;

/**
 * Names the component in the logs and prefixes its button, so a tap is logged as
 * TovShareMessageNativePostButton.
 */
const NAME = 'TovShareMessageNative';

/** Offers to share a part of what was said as a picture. */
export default function TovShareMessageNative({ jsonPayload: payload }: Props) {
  const { sessionId, attributionLink, colors, text, graphic, settingsData } = payload;
  const { hideSpending } = settingsData;
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const symbol = useAppSelector(selectUserCurrencySymbol);
  // Undefined until the conversation is in the store. The ids are compared strictly there, so 7
  // and '7' would be two different sessions.
  const conversation = useAppSelector(state => selectToneOfVoiceConversation(state, sessionId));
  // An index into slides and shown alike, which works because masking maps slide for slide and
  // drops none.
  const [active, setActive] = useState(0);
  // Held by this component alone and off at first, apart from the choice kept in the store.
  // Without hideSpending.render there is no switch, so it stays false.
  const [hideNumbers, setHideNumbers] = useState(false);

  const request = getToneOfVoiceConversation.request(sessionId);
  const { state, askAgain } = useFetch([request]);
  // A conversation that is already in the store outweighs a failed fetch: with one there, neither
  // the spinner nor the error block appears.
  const isLoading = !conversation && state !== 'failed';

  // Coming back to the conversation counts as showing the message again.
  useOnFocus(() => {
    dispatch(request);
  });

  const slides = useMemo(
    () => splitConversationByFlowRootId(conversation?.messages ?? []),
    [conversation?.messages],
  );
  // While numbers are hidden, a slide of one TEXT and one LIST message keeps the text alone, and a
  // slide of nothing but a LIST becomes empty yet holds its place.
  const shown = useMemo(
    () => (hideNumbers ? slides.map(slide => maskMessages(slide, symbol, hideSpending)) : slides),
    [slides, hideNumbers, symbol, hideSpending],
  );
  // The id is read from the unmasked slides, since masking can remove the first message of a
  // slide, or all of them. It is undefined as long as there is no such slide.
  const extra = { sessionId, flowRootId: slides[active]?.[0]?.flowRootId, hideNumbers };
  // Since extra comes after the spread, an event can't replace the session data by its own.
  const log = (component: string, what: object) =>
    logEvent({ component, route: Routes.ChatScreen, ...what, extra });
  // Only active is listed: moving from slide 0 to slide 1 is a new showing, flipping the switch is
  // not.
  useOnChange(() => log(NAME, { renderEvent: RenderEvents.RENDERED }), [active]);

  // Both the carousel and the navigation parameters are built from this, so a change here reaches
  // the preview and the picture together.
  const look = {
    chatTheme: conversation?.theme,
    stickerUrl: graphic.stickerUrl,
    backgroundColor: graphic.backgroundColor,
    borderColor: graphic.borderColor,
    tagLineColor: graphic.logoColor,
  };
  const post = () => {
    log(`${NAME}PostButton`, { action: AnalyticsEventAction.TAPPED });
    // Has to come from shown: with slides, amounts would reach the share page although the switch
    // is on. The empty list as a fallback still opens that page, because it checks only that
    // messages is truthy.
    const messages = shown[active] ?? [];
    const picture = { ...look, attributionLink, sessionId, messages, isActive: true };
    navigation.navigate(Routes.ShareTovConversationModal, picture);
  };
  const primary = { backgroundColor: colors.backgroundPrimary };
  const secondary = { backgroundColor: colors.backgroundSecondary };
  return (
    <View style={messageStyles.wholeRow}>
      <View style={styles.bubble}>
        <View style={[styles.section, primary]}>
          <Header uppercase size={24} weight={HeaderWeight.BLACK} color={colors.title}>
            {text.title}
          </Header>
        </View>
        <View style={[styles.body, secondary]}>
          {conversation ? (
            <SlideCarousel {...{ look, active }} slides={shown} color={colors.title} onChange={setActive} />
          ) : state === 'failed' ? (
            <ErrorBlock msg={sharedStrings.NOT_FETCHED} onPress={askAgain} style={styles.failure} />
          ) : (
            <View style={styles.loading}>
              <LoadingSpinner
                style={styles.spinner}
                colorFilters={ringColours(colors.bodySpinnerBase, colors.bodySpinnerTop)}
              />
              <Text color={colors.loadingText}>{text.loadingText}</Text>
            </View>
          )}
        </View>
        {hideSpending.render && (
          <View style={[styles.section, styles.row, secondary]}>
            <View style={styles.texts}>
              <Text size={TextSize.BODY}>{hideSpending.title}</Text>
              <Text size={TextSize.FOOTNOTE} color={rebrandColors.textSubdued} style={styles.description}>
                {hideSpending.description}
              </Text>
            </View>
            <FenuSwitch
              accessibilityLabel={hideSpending.title}
              value={hideNumbers}
              onValueChange={setHideNumbers}
            />
          </View>
        )}
        <View style={[styles.section, primary]}>
          <Button
            label={isLoading ? undefined : text.cta}
            accessibilityLabel={text.cta}
            isLoading={isLoading}
            disabled={!conversation}
            loadingSize={26}
            loadingColorFilters={ringColours(colors.buttonSpinnerBase, colors.buttonSpinnerTop)}
            onPress={post}
            textStyle={{ fontSize: 18, color: colors.buttonText }}
            style={[
              styles.button,
              { backgroundColor: conversation ? colors.buttonBackground : colors.buttonLoadingBackground },
            ]}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Gives one ring the base colour and the three flamingo rings the top colour, four filters in all.
 * The body and the button call it with different pairs of colours.
 */
const ringColours = (base: string, top: string) => [
  { keypath: 'green ring 1', color: base },
  ...[1, 2, 3].map(ring => ({ keypath: `flamingo ring ${ring}`, color: top })),
];

/**
 * In bubble, overflow cuts the section backgrounds to the rounded corners; without it their square
 * corners would show.
 */
const styles = StyleSheet.create({
  bubble: {
    borderRadius: styleConstants.bubbleRadius,
    borderBottomLeftRadius: 0,
    overflow: 'hidden',
    ...sharedStyles.bubbles.shadow,
  },
  section: { padding: Spacing.S },
  body: { paddingVertical: Spacing.S },
  loading: { alignItems: 'center', gap: Spacing.XXS, paddingVertical: Spacing.L },
  failure: { marginHorizontal: Spacing.S },
  spinner: { width: 22, height: 22 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
  description: { maxWidth: '75%' },
  button: { height: 48, borderRadius: Radii.M },
});
