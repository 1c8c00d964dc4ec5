/*
 * Places the input pill and the round button beside it over the lower edge of the page. The pill
 * starts 50 + 2 * 16 = 82 points lower, waits there for the delay because of the backwards fill,
 * and then slides up. The button does not take part in that movement.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/state/hooks';
import { Animated, cubicBezier } from '@/ui/animation/css';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { isNavigationDisabled } from '../../state/selectors';
import { ChatInputComposer } from './ChatInputComposer';
import { LightbulbButton } from './LightbulbButton';
import { INPUT_HEIGHT, INPUT_MARGIN } from './measures';

/** Where the user writes, over the lower edge of the conversation. */
export function InlineChatInputComposer() {
  // Passed down, since the field's focus and the button's face depend on it.
  const isFocused = useIsFocused();
  // Without the tabs below, the screen's own edge is there.
  const isAtScreenEdge = useAppSelector(isNavigationDisabled);
  // The inset counts only at the screen's edge: with an inset of 34 the bar sits 16 + 34 = 50
  // points up, and with the tabs showing 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      pointerEvents="box-none"
      style={[styles.bar, { bottom: INPUT_MARGIN + (isAtScreenEdge ? bottom : 0) }]}
    >
      <Animated.View style={motion.pill}>
        <ChatInputComposer isFocused={isFocused} />
      </Animated.View>
      <LightbulbButton />
    </View>
  );
}

/**
 * The bar spans the full width, but being "box-none" it lets touches between and around its
 * children through to the conversation.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: INPUT_MARGIN, right: INPUT_MARGIN, flexDirection: 'row', gap: 8 },
});

// Style sheets take no animations in a browser.
const motion = {
  pill: {
    flex: 1,
    flexDirection: 'row',
    height: INPUT_HEIGHT,
    borderRadius: INPUT_HEIGHT / 2,
    backgroundColor: colors.white,
    ...sharedStyles.shadow.chatInputShadow,
    animationName: {
      from: { transform: [{ translateY: INPUT_HEIGHT + 2 * INPUT_MARGIN }] },
      to: { transform: [{ translateY: 0 }] },
    },
    animationDuration: AnimationDurations.standard,
    animationDelay: AnimationDurations.long,
    animationFillMode: 'backwards',
    animationTimingFunction: cubicBezier(0.2, 0.9, 0.3, 1.1),
  },
} as const;
