/*
 * Draws a titled column of questions, each as an icon with a speech bubble. Pressing one logs it
 * and dispatches it to the store, which sends it and changes the tab; the component itself keeps
 * no state. The caller supplies the questions and decides on title, outline and outer style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Spacing } from '@/ui/tokens/spacing';

export const askFenuCopy = { TITLE: 'Need help? Ask Fenu' } as const;

/**
 * Only the text is drawn; a postback travels along with it unseen.
 */
type Question = { text: string; postback?: string };
/**
 * `hideLabel` removes the title altogether, so `titleOnPress` then has no effect. An empty `title`
 * counts as none and gives way to the default one.
 */
type Props = {
  items: readonly Question[];
  hideLabel?: boolean;
  title?: string;
  titleOnPress?: () => void;
  hasOutline?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Questions that lead from any page into the conversation. */
export function AskFenu({ items, hideLabel, title, titleOnPress, hasOutline, containerStyle }: Props) {
  const dispatch = useAppDispatch();
  // The event and the action get the same item, so what is logged is what is sent.
  const ask = (item: Question) => {
    logEventDeprecated(AnalyticEvents.PLUS_TALK_TO_FENU, { action: item });
    dispatch(sendMessageAndSwitchTab(item));
  };
  return (
    <View style={containerStyle}>
      {!hideLabel && (
        <Text uppercase size={TextSize.HEADLINE} weight={TextWeight.BOLD} onPress={titleOnPress}>
          {title || askFenuCopy.TITLE}
        </Text>
      )}
      {items.map((item, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: two questions may read the same
          key={index}
          accessibilityRole="button"
          onPress={() => ask(item)}
          style={styles.question}
        >
          <LineIcon
            name={LineIconName.CHAT_BUBBLE_FENU}
            size={LineIconSize.LARGE}
            color={colorRoles.content.accent}
          />
          <View style={[styles.bubble, hasOutline && styles.outlined]}>
            <Text color={colorRoles.content.accent}>{item.text}</Text>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The bubble may shrink, so a long question wraps beside the icon instead of running off the row.
 * Its square corner at the bottom left, on the icon's side, overrides the general radius of 20.
 */
const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', marginTop: Spacing.XS },
  bubble: {
    flexShrink: 1,
    marginLeft: Spacing.XXXS,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.S,
    borderRadius: 20,
    borderBottomLeftRadius: 0,
    backgroundColor: colorRoles.background.primary,
    ...shadows[Shadows.Depth01],
  },
  outlined: { borderWidth: 1, borderColor: colorRoles.border.transparent },
});
