/*
 * Lays out a message as a bubble on the left or the right, with its buttons, reaction and time
 * around the content that it gets as children. The reaction is read from the store by uuid, while
 * whether the thumbs and the time are open is kept locally. Presses on the row flip those local
 * flags; a press on a thumb is dispatched and comes back through the selector. The bubble can also
 * be drawn without its row, and then has neither the gestures nor the thumbs.
 */
import { type ReactNode, useMemo } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles, styleConstants } from '@/ui/tokens/sharedStyles';
import { scaledValue } from '@/utils/scaledValue';
import { chatConfig } from '../../chatConfig';
import { ChatButtonSource, ChatMessageType, IChatMessageUser, type MessageReaction } from '../../chatMessage';
import { getMessageSideStyles } from '../../messageHelpers';
import { setMessageReaction } from '../../state/actions';
import { selectMessageReaction } from '../../state/selectors';
import { ButtonFooter } from './ButtonFooter';
import { getMessagePositionStyles } from './bubbleShape';
import { ChatMessageReaction } from './ChatMessageReaction';
import { MessageTime } from './MessageTimes';
import type { ChatMessageProps } from './messageProps';
import { useStateOf } from './useStateOf';

/** A bubble on its speaker's side. A tap offers reactions, a long press tells the time. */
export function DefaultChatMessage(props: ChatMessageProps) {
  const { uuid, user, createdAt, preventInteraction = false } = props;
  const [areReactionsOpen, setReactionsOpen] = useStateOf(uuid, false);
  const [isTimeShown, setTimeShown] = useStateOf(uuid, false);
  const reaction = useAppSelector(state => selectMessageReaction(state, uuid));
  const dispatch = useAppDispatch();

  // biome-ignore lint/correctness/useExhaustiveDependencies: since when this message has been there
  const drawnAt = useMemo(() => Date.now(), [uuid]);
  // Closing hides the thumbs only while there is no reaction: a chosen thumb stays beside the
  // bubble whatever this flag says.
  const toggleReactions = () => {
    // The second tap of a double tap on an answer meets the message that it has become.
    if (Date.now() - drawnAt < AnimationDurations.standard) return;
    // The flag still holds the state before the tap, so its negation is what the tap leads to. The
    // long press below logs in the same way.
    logEventDeprecated(AnalyticEvents.CHAT_MESSAGE_TAPPED, { isOpening: !areReactionsOpen });
    setReactionsOpen(!areReactionsOpen);
  };
  const toggleTime = () => {
    dispatch(triggerHapticFeedback('selection'));
    logEventDeprecated(AnalyticEvents.CHAT_MESSAGE_LONG_PRESSED, { isOpening: !isTimeShown });
    setTimeShown(!isTimeShown);
  };
  const react = (pressed: MessageReaction) => {
    dispatch(triggerHapticFeedback('selection'));
    if (preventInteraction) return;
    // While a reaction is stored, only its own thumb is drawn, so a press can only mean taking it
    // back. The action then carries no reaction, and `pressed` is not needed.
    if (reaction) {
      dispatch(setMessageReaction({ messageUuid: uuid }));
      logEventDeprecated(AnalyticEvents.CHAT_MESSAGE_REACTION_CLEARED);
      // Once the reaction is gone, only this flag keeps the thumbs on the screen. If a tap on the
      // bubble had closed them before, they would vanish here instead of offering both choices
      // again.
      setReactionsOpen(true);
    } else {
      dispatch(setMessageReaction({ messageUuid: uuid, reaction: pressed }));
      logEventDeprecated(AnalyticEvents.CHAT_MESSAGE_REACTION, { messageUuid: uuid, reaction: pressed });
    }
  };

  return (
    <Pressable
      // The text and the buttons inside are what screen readers stop at. Keys have no other way to the reactions.
      accessible={false}
      tabIndex={Platform.OS === 'web' && user !== IChatMessageUser.USER && !preventInteraction ? 0 : -1}
      role="group"
      disabled={preventInteraction}
      onPress={toggleReactions}
      onLongPress={toggleTime}
      style={[
        styles.row,
        user === IChatMessageUser.USER ? styles.right : styles.left,
        props.wrapperStyles,
        props.chatBubbleStyle,
      ]}
    >
      <View style={styles.line}>
        <DefaultChatMessageBubble {...props} />
        {(areReactionsOpen || reaction) && (
          <ChatMessageReaction messageReaction={reaction} onReactionPress={react} />
        )}
      </View>
      {isTimeShown && <MessageTime time={createdAt} />}
    </Pressable>
  );
}

export function DefaultChatMessageBubble(props: ChatMessageProps) {
  const { user, type, position, error, chatTheme, contentStyles, children } = props;
  const look = getMessageSideStyles(user, chatTheme);
  const shape = getMessagePositionStyles({ user, position });
  // Videos are not counted in, so they keep the bubble's colour or gradient behind them.
  const isPicture = type === ChatMessageType.IMAGE;
  // Later entries win. `contentStyles` can change the corners but not the background, which is set
  // after it, and a picture ends up transparent even when the message has an error.
  const style = [
    styles.bubble,
    shape,
    contentStyles,
    { backgroundColor: error ? colors.lightGrey : look.backgroundColor },
    isPicture && styles.picture,
  ];
  const content = (
    <>
      {children}
      <Buttons {...props} />
    </>
  );
  // The gradient runs from the look's background colour to its second colour. A message with an
  // error has to stay grey and a picture transparent, so both get the plain view even if the theme
  // has a gradient.
  return look.gradientColor && !isPicture && !error ? (
    <CustomGradient gradient={[look.backgroundColor, look.gradientColor]} style={style}>
      {content}
    </CustomGradient>
  ) : (
    <View style={style}>{content}</View>
  );
}

/** Inside another screen, a single button stands below the conversation instead. */
function Buttons({ buttons, isInline, uuid, user, position }: ChatMessageProps): ReactNode {
  // Two or more buttons stay in the bubble there too. A missing list and an empty one both give no
  // footer.
  if (!buttons?.length || (isInline && buttons.length === 1)) return null;
  // The footer is the lowest part of the bubble, so it takes over its lower left corner. From the
  // other speaker, that is the bubble radius at the bottom of a cluster and 0 for a single
  // message. On the user's side the shape names only right corners, and the value is undefined.
  return (
    <MessageFooter
      buttons={buttons}
      msgUuid={uuid}
      style={{ borderBottomLeftRadius: getMessagePositionStyles({ user, position }).borderBottomLeftRadius }}
    />
  );
}

/**
 * The source is set after the spread and left out of the accepted props, so a caller can't give
 * another one.
 */
const MessageFooter = (props: Omit<Parameters<typeof ButtonFooter>[0], 'source'>) => (
  <ButtonFooter {...props} source={ChatButtonSource.CHAT_MESSAGE} />
);

/** Kept free on the other speaker's side. */
const OTHER_SIDE = scaledValue(60);
const EDGE = chatConfig.chatScreenHorizontalPadding;

/**
 * The bubble may shrink within a line that is no wider than its row. That is how a long text wraps
 * and leaves room for the thumbs next to it.
 */
const styles = StyleSheet.create({
  // The ring around what the keyboard stops at stays on the screen.
  row: { width: '100%', outlineOffset: -2 },
  left: { alignItems: 'flex-start', paddingLeft: EDGE, paddingRight: OTHER_SIDE },
  right: { alignItems: 'flex-end', paddingRight: EDGE, paddingLeft: OTHER_SIDE },
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  bubble: {
    flexShrink: 1,
    alignItems: 'flex-end',
    borderRadius: styleConstants.bubbleRadius,
    ...sharedStyles.bubbles.shadow,
  },
  picture: { backgroundColor: 'transparent', overflow: 'hidden' },
});
