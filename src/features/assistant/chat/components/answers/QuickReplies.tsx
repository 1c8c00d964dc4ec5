/*
 * Shows the suggested answers as chips, in a scrolling line or in a column. Both layouts wrap the
 * same inner list, which brings the chips in one after another, sends the pressed reply to the
 * store and then tells the caller. A single chip can also be used alone; it takes its colours from
 * the theme it is given or else from the current one.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme, selectNetworkConnected } from '@/state/shared/selectors';
import type { ChatThemeRecord } from '@/state/shared/sharedState';
import { Moving } from '@/ui/animation/Moving';
import { Touchable } from '@/ui/buttons/Touchable';
import { HorizontalGradient } from '@/ui/decoration/Gradient';
import { TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { styleConstants } from '@/ui/tokens/sharedStyles';
import { chatConfig } from '../../chatConfig';
import type { ChatQuickReply } from '../../chatMessage';
import { getChatStyles } from '../../chatStyles';
import { onQuickReplyPress } from '../../state/actions';
import { ChatText } from '../message/ChatText';

type ChipProps = {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Instead of the theme in force. */
  chatTheme?: ChatThemeRecord;
};

/** One of the answers that the assistant suggests. */
export function QuickReply({ text, onPress, disabled = false, style, chatTheme }: ChipProps) {
  const currentTheme = useAppSelector(selectCurrentChatTheme);
  // The store is read in either case, as a hook must run on every render; a theme passed in simply
  // takes precedence.
  const theme = chatTheme ?? currentTheme;
  // When there is a gradientColor, the chip is drawn as a gradient that starts from borderColor;
  // otherwise it is a plain view.
  const { backgroundColor, borderColor, color, gradientColor } = getChatStyles(theme).quickReplies;
  // Later entries win. A disabled chip turns its border grey just when there is no theme; with
  // one, the border keeps the theme's colour and the fading alone sets the chip apart.
  const chip = [
    styles.chip,
    { backgroundColor, borderColor: disabled && !theme ? colors.grey : borderColor },
    disabled && styles.disabled,
  ];
  // Made once and put into either background, so gradient and plain chips cannot differ in their
  // text.
  const label = (
    <ChatText text={text} weight={TextWeight.MEDIUM} size={15} color={disabled ? colors.grey : color} />
  );
  return (
    <Touchable
      testID="quick_reply"
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      reach={REACH}
      style={style}
    >
      {gradientColor ? (
        <HorizontalGradient gradient={[borderColor, gradientColor]} style={chip}>
          {label}
        </HorizontalGradient>
      ) : (
        <View style={chip}>{label}</View>
      )}
    </Touchable>
  );
}

type RowProps = {
  replies: readonly ChatQuickReply[];
  disabled?: boolean;
  /** Called after the answer has been given. */
  onPress?: () => void;
};

/** In one line, which scrolls when it is too long. */
export const QuickReplies = (props: RowProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="always"
    style={styles.line}
    contentContainerStyle={styles.lineContent}
  >
    <Chips {...props} />
  </ScrollView>
);

/** One below the other, at the user's side. */
export const VerticalQuickReplies = (props: RowProps) => (
  <View style={styles.column}>
    <Chips {...props} />
  </View>
);

/**
 * Returns a bare list, so that the chips become direct children of the line or column and follow
 * its layout.
 */
function Chips({ replies, disabled, onPress }: RowProps) {
  const dispatch = useAppDispatch();
  // Without a connection the chips are disabled, whatever the caller says, and come back by
  // themselves when it returns.
  const isConnected = useAppSelector(selectNetworkConnected);
  const answer = (reply: ChatQuickReply) => {
    // Goes first: the caller's onPress may take the chips away, and relies on the answer having
    // been given.
    dispatch(onQuickReplyPress(reply));
    onPress?.();
  };
  // The index also sets the entrance: the first chip starts at once, the third after two steps of
  // the delay.
  return replies.map((reply, index) => (
    <Moving
      // biome-ignore lint/suspicious/noArrayIndexKey: two replies may read the same
      key={`${reply.text}_${index}`}
      motion="fadeInUp"
      duration={AnimationDurations.standard}
      delay={index * AnimationDurations.zip}
    >
      <QuickReply text={reply.text} disabled={disabled || !isConnected} onPress={() => answer(reply)} />
    </Moving>
  ));
}

/** A chip is some 38 points high, a finger needs 44. */
const REACH = 3;
/**
 * Used twice with opposite signs: 24 points of padding give the chips room below the line, and a
 * margin of -24 takes that room back from the layout, so what follows does not move down.
 */
const RISE = 24;
/**
 * The line has this padding inside its scrolled content, so chips can scroll up to the screen's
 * edge.
 */
const INSET = chatConfig.chatScreenHorizontalPadding;

const styles = StyleSheet.create({
  chip: {
    margin: 2,
    paddingVertical: 6,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: styleConstants.quickReplyRadius,
  },
  disabled: { opacity: 0.3 },
  // The chips rise into their line from below it, and the line would cut them off.
  line: { marginTop: 20, marginBottom: -RISE, flexGrow: 0 },
  lineContent: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: INSET,
    paddingBottom: RISE,
  },
  column: { alignItems: 'flex-end', gap: 8, marginVertical: 12, paddingHorizontal: INSET },
});
