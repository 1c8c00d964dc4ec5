import type { ComponentType } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { ChatBubble, ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { getDeprecatedStatusBarHeight } from '@/ui/tokens/deprecatedInsets';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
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

type PictureProps = {
  name: ImageName;
  width: number;
  height: number;
  /** Fills its place also with a picture that has room around it. */
  zoom?: number;
};

export const SlidePicture = ({ zoom = 1, ...props }: PictureProps) => (
  <Image {...props} style={{ transform: [{ scale: zoom }] }} />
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
    <Line key="ask" Bubble={Bubble} text={chat.userMsg} position={TOP} gap={24} colour={colour} />,
    <Line key="answer" Bubble={ChatBubble} text={chat.fenuMsg} position={TOP} />,
    <Line key="more" Bubble={ChatBubble} text={chat.fenuMsgTwo} position={BOTTOM} />,
  ].map(component => ({ component, animationDelay: DELAYS.DEFAULT_MESSAGE }));
}

type LineProps = {
  Bubble: UserBubble;
  text: string;
  position: ChatBubblePosition;
  /** Below it, in points. */
  gap?: number;
  colour?: string;
};

function Line({ Bubble, text, position, gap, colour }: LineProps) {
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  return (
    <Bubble
      text={text}
      position={position}
      style={[
        isLow && styles.lowBubble,
        gap !== undefined && { marginBottom: isLow ? gap / 2 : gap },
        colour && { borderColor: colour },
      ]}
      textStyle={[isLow ? styles.lowText : styles.text, colour && { color: colour }]}
    />
  );
}

/** In a lower window the conversation would cover the title, unless it is set smaller. */
const LOW_WINDOW = 620;

const styles = StyleSheet.create({
  text: { fontSize: 18 },
  lowText: { fontSize: 15 },
  lowBubble: { paddingHorizontal: 16, paddingVertical: 11 },
});
