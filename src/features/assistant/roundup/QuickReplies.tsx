import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type {
  RichChatPresentation,
  RichChatQuickReply,
} from '@/features/assistant/richChat/flow/richChatFlow';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { elastic } from '@/ui/animation/curves';
import { hasMarkup } from '@/ui/bubbles/ChatBubble';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { getCurrentDate } from '@/utils/clock';

export type QuickRepliesProps = {
  /** The same list as long as the same is on offer: each new one has to come in first. */
  quickReplies: readonly RichChatQuickReply[];
  onPress?: (reply: RichChatQuickReply) => void;
  showQuickReplies: boolean;
  /** Milliseconds before they come; without it, they give time to read: 800 for each. */
  timeoutOverride?: number;
  presentation?: Pick<RichChatPresentation, 'quickReplyColor' | 'quickReplyBackgroundColor'> | null;
};

const LEAVING_TIME = 250;
const DISTANCE = 100;

/** What the user can say next, as buttons that come up once there has been time to read. */
export function QuickReplies(props: QuickRepliesProps) {
  const { quickReplies, onPress, showQuickReplies, timeoutOverride, presentation } = props;
  const color = presentation?.quickReplyColor ?? rebrandColors.blue;
  const backgroundColor = presentation?.quickReplyBackgroundColor ?? rebrandColors.white;
  const [displayed, setDisplayed] = useState<readonly RichChatQuickReply[]>([]);
  const [isShown, setIsShown] = useState(false);
  const isStill = useReducedMotion();
  const timeToRead = useEffectEvent(() => timeoutOverride || quickReplies.length * AnimationDurations.long);

  useEffect(() => {
    setIsShown(false);
    if (!showQuickReplies) return;
    const start = setTimeout(() => {
      setDisplayed(quickReplies);
      setIsShown(true);
    }, timeToRead());
    return () => clearTimeout(start);
  }, [quickReplies, showQuickReplies]);

  // Once out of sight, nothing is left that a keyboard could reach.
  useEffect(() => {
    if (isShown) return;
    const end = setTimeout(() => setDisplayed([]), LEAVING_TIME);
    return () => clearTimeout(end);
  }, [isShown]);

  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[
        isShown ? styles.coming : styles.leaving,
        {
          opacity: isShown ? 1 : 0,
          transform: [{ translateY: isShown || isStill ? 0 : DISTANCE }],
          pointerEvents: isShown ? 'auto' : 'none',
        },
      ]}
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.row}
      >
        {displayed.map((reply, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: two replies may read the same
            key={index}
            accessibilityRole="button"
            onPress={() => onPress?.({ ...reply, triggeredOn: getCurrentDate().toISOString() })}
            style={[styles.button, { borderColor: color, backgroundColor }]}
          >
            <Text
              hasRichText={hasMarkup(reply.text)}
              numberOfLines={1}
              size={15}
              lineHeight={24}
              weight={TextWeight.SEMIBOLD}
              color={color}
            >
              {reply.text}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

const moving = { transitionProperty: ['opacity', 'transform'] as ['opacity', 'transform'] };

const styles = {
  ...StyleSheet.create({
    // Room for the shadows, which the scroller would cut off
    row: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 4, gap: 4 },
    button: {
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: 32,
      ...sharedStyles.shadow.billShadow,
      borderWidth: 2,
    },
  }),
  coming: { ...moving, transitionDuration: 750, transitionTimingFunction: elastic(1.1) },
  leaving: { ...moving, transitionDuration: LEAVING_TIME, transitionTimingFunction: 'ease' as const },
};
