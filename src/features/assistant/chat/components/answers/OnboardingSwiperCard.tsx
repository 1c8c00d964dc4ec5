/*
 * Draws the cards of the swiping deck: the question with its two thumbs, and pulsing placeholders
 * that wait behind it. The cards hold no state; their position comes in as an animated style, and
 * a pressed thumb goes out through onRatingPress. Placeholder and question share the card style
 * and similar measures, so one can take the other's place without a visible jump.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles, styleConstants } from '@/ui/tokens/sharedStyles';
import type { ChatMessageRecord } from '../../chatMessage';
import { EmojiButton } from './EmojiButton';
import { EmojiIcon, EmojiIconSize } from './EmojiIcon';
import { getMessageTextMapping } from './messageTextMapping';

/**
 * The emojis are more than pictures: the swiper looks for the quick reply with this text and sends
 * it as the message.
 */
export const SWIPER_RATING = { YES: '👍', NO: '👎' } as const;
export type SWIPER_RATING = (typeof SWIPER_RATING)[keyof typeof SWIPER_RATING];

/**
 * Applied last in each card's style list, so the caller's transform wins over the card's own
 * styles.
 */
type Placement = { styles: ComponentProps<typeof Animated.View>['style'] };
type Props = Placement & { message: ChatMessageRecord; onRatingPress: (rating: SWIPER_RATING) => void };

/** The question itself. */
export function OnboardingSwiperCard({ message, styles: placement, onRatingPress }: Props) {
  // "Do you tip? 💸" becomes the emoji 💸 for the icon and "Do you tip?" for the text below it.
  const { emoji, text } = getMessageTextMapping(message.text);
  return (
    <Animated.View style={[styles.card, styles.question, placement]}>
      <EmojiIcon emoji={emoji} size={EmojiIconSize.MEDIUM} backgroundColor={rebrandColors.background} />
      <Text centered size={TextSize.BODY} style={styles.text}>
        {text}
      </Text>
      <View style={styles.buttons}>
        {[SWIPER_RATING.NO, SWIPER_RATING.YES].map(rating => (
          <EmojiButton
            key={rating}
            emoji={rating}
            accessibilityLabel={rating === SWIPER_RATING.YES ? 'Yes' : 'No'}
            onPress={() => onRatingPress(rating)}
            style={styles.button}
          />
        ))}
      </View>
    </Animated.View>
  );
}

/** Lies in the stack where the next question will come. */
export const LoadingCard = ({ styles: placement }: Placement) => (
  <Animated.View style={[styles.card, styles.behind, placement]} aria-hidden>
    <Pulse>
      <View style={[styles.shape, styles.circle]} />
      <View style={[styles.shape, styles.bar]} />
      <View style={styles.buttons}>
        <View style={[styles.shape, styles.smallCircle]} />
        <View style={[styles.shape, styles.smallCircle]} />
      </View>
    </Pulse>
  </Animated.View>
);

/**
 * Fades its children down to half and back without end. It centres them too, because it stands
 * between them and the card, whose alignment reaches direct children alone.
 */
export const Pulse = ({ children }: { children: ReactNode }) => (
  <Animated.View style={motion.pulse}>{children}</Animated.View>
);

/** One cycle, and the pause after it. */
const CYCLE = AnimationDurations.normal;
const PAUSE = 100;
/**
 * Turns a time into a keyframe of cycle and pause together. Were the cycle 300, its middle would
 * be 150 of 400, rounded to 38%, and its end 75%; the rest of the way holds full opacity, which
 * makes the pause.
 */
const percent = (time: number): `${number}%` => `${Math.round((time / (CYCLE + PAUSE)) * 100)}%`;

/**
 * The placeholder's measures follow the question's: a circle of 60 like the medium icon, and a bar
 * that takes 32 + 2 * 20 = 72 points, as much as the text at its least height, 40 + 2 * 16. A
 * change to one side needs the same change on the other.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    padding: 20,
    alignItems: 'center',
    borderRadius: styleConstants.bubbleRadius,
    backgroundColor: colors.white,
  },
  question: sharedStyles.shadow.dropShadow,
  behind: { position: 'absolute', top: 0 },
  text: { width: 190, minHeight: 40, marginVertical: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'center' },
  button: { marginHorizontal: 3.75 },
  shape: { backgroundColor: rebrandColors.background },
  circle: { width: 60, height: 60, borderRadius: 30 },
  bar: { width: 190, height: 32, borderRadius: 8, marginVertical: 20 },
  smallCircle: { width: 40, height: 40, borderRadius: 20, marginHorizontal: 3.75 },
});

// Style sheets take no animations in a browser.
const motion = {
  pulse: {
    alignItems: 'center',
    animationName: {
      from: { opacity: 1 },
      [percent(CYCLE / 2)]: { opacity: 0.5 },
      [percent(CYCLE)]: { opacity: 1 },
      to: { opacity: 1 },
    },
    animationDuration: CYCLE + PAUSE,
    animationIterationCount: 'infinite',
  },
} as const;
