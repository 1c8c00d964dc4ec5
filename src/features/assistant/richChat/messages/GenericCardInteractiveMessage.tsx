/*
 * Lays out a card of three lines of text, scattered copies of one picture, an optional banner and
 * confetti on top. The headline flips in at once, the other texts fade in after `delayed`, and the
 * pictures follow one by one. The caller gives the words, the places and what a press does, and
 * the timing is settled here.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import BaseConfetti from '@/ui/animation/BaseConfetti';
import { Clip } from '@/ui/animation/Clip';
import { bounce } from '@/ui/animation/curves';
import { Moving } from '@/ui/animation/Moving';
import { timeline } from '@/ui/animation/timeline';
import { Touchable } from '@/ui/buttons/Touchable';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { flipIn } from './flipIn';
import { messageStyles } from './messageStyles';

const { delayed, long, short, second } = AnimationDurations;

/** Where copies of the picture lie in the card, in points. */
export type PngStyles = {
  /**
   * Measured from the card's edges, and what reaches past them is cut off: a picture of 110 at top
   * 120 ends at 230, so the lowest 32 points of it are lost in a card 198 high.
   */
  animationStyle: { top: number; left?: number; right?: number };
  /**
   * Pictures are square, so one number gives both sides.
   */
  imageStyle: { size: number; isMirrored?: boolean };
}[];

type Props = {
  topText: string;
  /**
   * Read as rich text, as is `bottomBannerText`. The top and bottom lines are shown as plain text.
   */
  middleText: string;
  bottomText: string;
  imageName: ImageName;
  /**
   * `top` and `size` together make the key of a picture, so each pair may occur once. The order is
   * the order in which they pop in.
   */
  pngStyles: PngStyles;
  bottomBannerText?: string;
  /**
   * Without it the card is disabled and isn't announced as a button.
   */
  onPress?: () => void;
};

/** Good news in big letters, with confetti and pictures that bounce in around them. */
export const GenericCardInteractiveMessage = (props: Props) => (
  <View style={messageStyles.wholeRow}>
    <Touchable
      accessibilityRole={props.onPress && 'button'}
      disabled={!props.onPress}
      onPress={props.onPress}
      style={styles.card}
    >
      {props.pngStyles.map(({ animationStyle, imageStyle }, index) => (
        <Popping key={`${animationStyle.top}-${imageStyle.size}`} index={index} style={animationStyle}>
          <Image
            name={props.imageName}
            width={imageStyle.size}
            height={imageStyle.size}
            style={imageStyle.isMirrored && styles.mirrored}
          />
        </Popping>
      ))}
      <Late>
        <Text centered size={TextSize.BODY} weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
          {props.topText}
        </Text>
      </Late>
      <Clip motion={flipIn}>
        <Header hasRichText centered size={44} weight={HeaderWeight.BOLD} color={rebrandColors.white}>
          {props.middleText}
        </Header>
      </Clip>
      <Late>
        <Text centered size={15} weight={TextWeight.BOLD} color={rebrandColors.white}>
          {props.bottomText}
        </Text>
      </Late>
      {props.bottomBannerText && (
        <Late style={styles.banner}>
          <Text hasRichText centered size={15}>
            {props.bottomBannerText}
          </Text>
        </Late>
      )}
      <View style={styles.confetti}>
        <BaseConfetti />
      </View>
    </Touchable>
  </View>
);

/**
 * Keeps the small texts and the banner on one delay, so that they appear together.
 */
const Late = ({ style, children }: { style?: object; children: ReactNode }) => (
  <Moving motion="fadeIn" delay={delayed} style={style}>
    {children}
  </Moving>
);

const Popping = ({ index, style, children }: { index: number; style: object; children: ReactNode }) => {
  // The first picture starts at `delayed + long`, after the texts have begun to fade in, and each
  // later one starts `short` after the one before.
  const motion = useMemo(
    () =>
      timeline(scale => ({ transform: [{ scale }] }), [0, { to: 1, over: second, easing: bounce }], {
        delay: delayed + long + index * short,
      }),
    [index],
  );
  // The scale is on the `Clip` and the mirroring on the picture inside it. On one view the
  // motion's `transform` would undo the mirroring.
  return (
    <Clip motion={motion} style={[styles.picture, style]}>
      {children}
    </Clip>
  );
};

/**
 * The confetti covers the whole card, so it has to let touches through for the card to be pressed.
 */
const styles = StyleSheet.create({
  card: {
    height: 198,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.blue,
  },
  picture: { position: 'absolute' },
  mirrored: { transform: [{ scaleX: -1 }] },
  banner: {
    marginTop: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: rebrandColors.softCream,
  },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
