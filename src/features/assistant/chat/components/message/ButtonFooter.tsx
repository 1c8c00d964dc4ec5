/*
 * Lists the buttons of a message or card as full-width items in the colours of the current chat
 * theme. A press is logged first and then dispatched as an action, both with the uuid of the
 * message the button belongs to.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import type { ChatButtonRecord, ChatButtonSource } from '../../chatMessage';
import { getChatStyles } from '../../chatStyles';
import { onButtonPress } from '../../state/actions';
import { ChatText } from './ChatText';

/**
 * `source` goes only into the analytics event and tells where the button stood; the action does
 * without it.
 */
type Props = {
  buttons: readonly ChatButtonRecord[];
  source: ChatButtonSource;
  msgUuid: string;
  style?: StyleProp<ViewStyle>;
};

/** What a message or a card offers to do, one below the other. */
export function ButtonFooter({ buttons, source, msgUuid, style }: Props) {
  const dispatch = useAppDispatch();
  const { backgroundColor } = getChatStyles(useAppSelector(selectCurrentChatTheme)).quickReplies;
  // Comes after the hooks, which have to run in the same order whether there are buttons or not.
  // Without this, an empty list would still draw the footer's background.
  if (!buttons.length) return null;

  const press = (button: ChatButtonRecord) => {
    logEventDeprecated(AnalyticEvents.CHAT_BUTTON_PRESSED, { source, ...button, msgUuid });
    dispatch(onButtonPress({ button, msgUuid }));
  };
  return (
    <View style={[styles.footer, { backgroundColor }, style]}>
      {buttons.map((button, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may read the same
        <ButtonFooterItem key={index} text={button.text} onPress={() => press(button)} />
      ))}
    </View>
  );
}

type ItemProps = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> };

function ButtonFooterItem({ text, onPress, style }: ItemProps) {
  // The theme also decides the line above the item: with one it has the colour of the text,
  // without one the general border colour.
  const theme = useAppSelector(selectCurrentChatTheme);
  const { color } = getChatStyles(theme).quickReplies;
  return (
    <Touchable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.item, { borderTopColor: theme ? color : colors.border }, style]}
    >
      <ChatText centered text={text} size={15} weight={TextWeight.MEDIUM} color={color} />
    </Touchable>
  );
}

/**
 * Only the bottom right corner is rounded. `overflow` clips the items to it, which would otherwise
 * stick out when they draw a background. Each item has its line on top, so the first is also set
 * off from what is above the footer.
 */
const styles = StyleSheet.create({
  footer: { alignSelf: 'stretch', borderBottomRightRadius: 19, overflow: 'hidden' },
  item: { padding: 16, borderTopWidth: 0.5 },
});
