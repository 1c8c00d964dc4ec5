/*
 * Shows a text in a bubble that zooms out and in again whenever the text changes. The text on
 * display lags behind the prop: as long as the two differ the bubble is shrunk, and a timer then
 * brings the new text in.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Animated, cubicBezier } from '@/ui/animation/css';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles } from '@/ui/tokens/sharedStyles';

type Props = {
  text: string;
  /** Shows the first text too; otherwise the bubble waits for another one. */
  forceShow?: boolean;
  /** Of the zoom, in milliseconds. */
  duration?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What the avatar says. One text leaves before the next comes. */
export function ChatBubble({
  text,
  forceShow = false,
  duration = AnimationDurations.long,
  containerStyle,
}: Props) {
  // Empty until the first text is due, and nothing is drawn until then.
  const [shownText, setShownText] = useState('');
  // Captured at mount and never updated. With forceShow it is undefined, which no text equals, so
  // the first one is shown as well.
  const [firstText] = useState(forceShow ? undefined : text);
  // Going from "A" to "B" makes this true at once, and "A" shrinks; when the timer sets "B" it is
  // false again and the bubble grows.
  const isHidden = text !== shownText;

  useEffect(() => {
    if (text === firstText) return;
    const show = setTimeout(() => setShownText(text), AnimationDurations.normal);
    // A text replaced before its time never appears: the cleanup stops its timer.
    return () => clearTimeout(show);
  }, [text, firstText]);

  if (!shownText) return null;
  return (
    <Animated.View
      style={[containerStyle, styles.zooming, { transitionDuration: duration }, isHidden && styles.hidden]}
    >
      <ChatBubbleComponent text={shownText} />
    </Animated.View>
  );
}

type BodyProps = { text: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

export const ChatBubbleComponent = ({ text, style, textStyle }: BodyProps) => (
  <View style={[styles.bubble, style]}>
    <Text centered size={15} lineHeight={20} style={textStyle}>
      {text}
    </Text>
  </View>
);

/**
 * The curve's -0.55 and 1.55 lie outside 0 to 1, so the bubble draws back a little before it moves
 * and overshoots before it settles.
 */
const styles = StyleSheet.create({
  bubble: {
    ...sharedStyles.bubbles.border,
    paddingVertical: 14,
    paddingHorizontal: 22,
    backgroundColor: colors.white,
  },
  zooming: {
    transform: [{ scale: 1 }],
    transitionProperty: 'transform',
    transitionTimingFunction: cubicBezier(0.68, -0.55, 0.27, 1.55),
  } as object,
  hidden: { transform: [{ scale: 0 }] },
});
