/*
 * Draws single speech bubbles: the assistant's at the start of the row, the user's at its end, the
 * latter also in two filled variants. Each layers a shared base, the look of its speaker and the
 * corners for its place in a run, then hands its text to one helper that chooses between heading
 * and body type. That helper turns on rich text only for texts that hold markup. A selector picks
 * the assistant's or the user's plain look by a flag.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Header, HeaderWeight } from '../text/Header';
import { Text } from '../text/Text';
import { castShadow } from '../tokens/castShadow';
import { rebrandColors } from '../tokens/colors';
import { styleConstants } from '../tokens/sharedStyles';

/** A bubble's place in a run, which shapes its corners on the side of who speaks. */
export const ChatBubblePosition = { TOP: 'top', MIDDLE: 'middle', BOTTOM: 'bottom', SOLO: 'solo' } as const;
/**
 * Has the same name as the object above, so one import gives both the values and the union 'top' |
 * 'middle' | 'bottom' | 'solo'.
 */
export type ChatBubblePosition = (typeof ChatBubblePosition)[keyof typeof ChatBubblePosition];

type SignalProps = {
  text: string;
  position: ChatBubblePosition;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};
type UserProps = SignalProps & {
  /** Draws the text as a large heading. */
  isHeader?: boolean;
};
type Props = UserProps & { children?: ReactNode };

/** What the assistant says, outside the conversation itself. */
export const ChatBubble = ({ text, position, style, textStyle, isHeader, children }: Props) => (
  <View style={[styles.bubble, styles.fenu, corners(position, 'Left'), style]}>
    <Words text={text} isHeader={isHeader} style={textStyle} testID="chat_bubble" />
    {children}
  </View>
);

/**
 * The caller's style comes last here, so it can override the outline and the side, unlike in the
 * two variants below.
 */
export const UserMessage = ({ text, position, style, textStyle, isHeader }: UserProps) => (
  <View style={[styles.bubble, styles.user, corners(position, 'Right'), style]}>
    <Words text={text} isHeader={isHeader} style={[styles.userText, textStyle]} />
  </View>
);

/**
 * The caller's style comes before the user and roast styles: it can add a margin or change the
 * corners, but not the fill, the border or the side. The text likewise stays white whatever
 * textStyle says.
 */
export const RoastMessage = ({ text, position, style, textStyle }: SignalProps) => (
  <View style={[styles.bubble, corners(position, 'Right'), style, styles.user, styles.roast]}>
    <Words text={text} style={[textStyle, styles.userText]} />
  </View>
);

export const HypeMessage = ({ text, position, style, textStyle }: SignalProps) => (
  <View style={[styles.bubble, corners(position, 'Right'), style, styles.user, styles.hype]}>
    <Words text={text} style={[textStyle, styles.hypeText]} />
  </View>
);

/** The bubble of whoever speaks. */
export const ChatBubbleSelector = ({ isUser, ...props }: Props & { isUser?: boolean }) =>
  isUser ? <UserMessage {...props} /> : <ChatBubble {...props} />;

type WordsProps = { text: string; isHeader?: boolean; style?: StyleProp<TextStyle>; testID?: string };

const Words = ({ text, isHeader, style, testID }: WordsProps) =>
  isHeader ? (
    <Header size={36} weight={HeaderWeight.BLACK} hasRichText={hasMarkup(text)} style={style} testID={testID}>
      {text}
    </Header>
  ) : (
    <Text size={15} hasRichText={hasMarkup(text)} style={style} testID={testID}>
      {text}
    </Text>
  );

// Asterisks that enclose nothing are part of a text, and must not be taken for a marker: "unf**ck".
export const hasMarkup = (text: string) => /\*\*.*?\*\*|<user_currency>/i.test(text);

/**
 * Sets only the two corners on the speaker's side; the other two keep the radius of the base
 * style. TOP and SOLO round the upper one, BOTTOM the lower one, and MIDDLE neither, so with
 * 'Left' a middle bubble has a straight left edge.
 */
function corners(position: ChatBubblePosition, side: 'Left' | 'Right'): ViewStyle {
  const { TOP, SOLO, BOTTOM } = ChatBubblePosition;
  const { bubbleRadius } = styleConstants;
  return {
    [`borderTop${side}Radius`]: position === TOP || position === SOLO ? bubbleRadius : 0,
    [`borderBottom${side}Radius`]: position === BOTTOM ? bubbleRadius : 0,
  };
}

const { white, black, red, greenTint1 } = rebrandColors;

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 24,
    paddingVertical: 16,
    marginBottom: 4,
    borderRadius: styleConstants.bubbleRadius,
  },
  fenu: {
    backgroundColor: white,
    ...castShadow({ color: black, x: 3, y: 0, blur: 8, opacity: 0.05 }),
  },
  user: { alignSelf: 'flex-end', borderWidth: 1, borderColor: white },
  userText: { color: white },
  roast: { backgroundColor: red, borderColor: red },
  hype: { backgroundColor: greenTint1, borderColor: greenTint1 },
  hypeText: { color: black },
});
