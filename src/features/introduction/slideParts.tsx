import type { ComponentType } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { getDeprecatedStatusBarHeight } from '@/ui/tokens/deprecatedInsets';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { ChatBubble, ChatBubblePosition } from '../chat/bubbles/ChatBubble';
import { DELAYS } from './motion';

type TitleProps = {
  text: string;
  width: number;
  color: string;
  size: number;
  lineHeight?: number;
  top?: number;
};

/**
 * Fills the width with one or two words. `width` is that of the widest line at a size of 1 point: browsers can't
 * shrink a text to fit, and phones do it a moment too late.
 */
export function SlideTitle({ text, width, color, size, lineHeight, top = 70 }: TitleProps) {
  const room = useWindowDimensions().width - 2 * Spacing.S;
  return (
    <Header
      weight={HeaderWeight.BLACK}
      centered
      color={color}
      size={Math.min(size, room / width)}
      lineHeight={lineHeight}
      style={{ marginTop: getDeprecatedStatusBarHeight() + top }}
    >
      {text}
    </Header>
  );
}

/** Two lines, close to each other. */
export const TallTitle = (props: Pick<TitleProps, 'text' | 'width'>) => (
  <SlideTitle
    {...props}
    color={rebrandColors.blueTint3}
    size={scaleHeight(68, 100)}
    lineHeight={0.8 * scaleHeight(86, 100)}
    top={scaleHeight(80, 120)}
  />
);

type UserBubble = ComponentType<{
  text: string;
  position: ChatBubblePosition;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}>;
type Chat = { userMsg: string; fenuMsg: string; fenuMsgTwo: string };

/** What the user asks, in a bubble of the slide's kind, and the assistant's two lines. */
export function conversation(Bubble: UserBubble, chat: Chat, colour?: string) {
  const { TOP, BOTTOM } = ChatBubblePosition;
  return [
    <Bubble
      key="ask"
      text={chat.userMsg}
      position={TOP}
      style={[styles.question, colour && { borderColor: colour }]}
      textStyle={[styles.text, colour && { color: colour }]}
    />,
    <ChatBubble key="answer" text={chat.fenuMsg} position={TOP} textStyle={styles.text} />,
    <ChatBubble key="more" text={chat.fenuMsgTwo} position={BOTTOM} textStyle={styles.text} />,
  ].map(component => ({ component, animationDelay: DELAYS.DEFAULT_MESSAGE }));
}

const styles = StyleSheet.create({
  question: { marginBottom: 24 },
  text: { fontSize: 18 },
});
