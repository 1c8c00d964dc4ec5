/*
 * Draws the credit-builder card as a picture that takes its width from its parent and its height
 * from a fixed ratio. FenuCard stacks a clipped background, the logo, the content and a corner
 * label, and callers can replace any of these. FenuCardBackground supplies the usual background:
 * outlined words and, if asked for, scattered pictures, both sized by the card scale.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FenuCardLogo } from '@/ui/pictures/FenuLogo';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { HeaderWeight } from '@/ui/text/Header';
import { HeaderOutline } from '@/ui/text/HeaderOutline';
import { rebrandColors } from '@/ui/tokens/colors';
import { cardFaceCopy } from './cardFaceCopy';
import { cardShadow } from './cardShadow';
import { useCardScale } from './useCardScale';

/**
 * Width over height: a card 320 wide is 200 high. The damaged card uses it too, so that both have
 * the same shape.
 */
export const CARD_WIDTH_TO_HEIGHT_RATIO = 1.6;
/**
 * Serves as padding and again as the label's offset, because padding doesn't move an absolutely
 * placed child.
 */
const MARGIN = 20;

type Props = {
  /**
   * The default background doesn't follow this color: its words are filled with blue. Whoever
   * changes it should pass a FenuCardBackground of the same color, as BlockedLeftToSpendCard does.
   */
  backgroundColor?: string;
  backgroundImageElement?: ReactNode;
  /**
   * Left undefined, it falls back to the standard logo; null leaves the logo out.
   */
  logoElement?: ReactNode;
  /** In the upper left corner. */
  labelElement?: ReactNode;
  children?: ReactNode;
};

/** The picture of the credit-builder card, as wide as its place. */
export const FenuCard = ({
  backgroundColor = rebrandColors.blue,
  backgroundImageElement = <FenuCardBackground />,
  logoElement = <FenuCardLogo />,
  labelElement,
  children,
}: Props) => (
  <View style={[styles.card, { backgroundColor }]}>
    <View aria-hidden style={styles.background}>
      {backgroundImageElement}
    </View>
    <View>{logoElement}</View>
    <View style={styles.content}>{children}</View>
    <View style={styles.label}>{labelElement}</View>
  </View>
);

type BackgroundProps = {
  /** The card's own: only the outline of the words shows. */
  color?: string;
  /**
   * Of the outline, not of the letters' inside.
   */
  textColor?: string;
  /** Scattered over the card. */
  illustration?: ImageName;
};

/**
 * In points at scale 1, like the numbers below. Sizes and positions are multiplied by the same
 * scale, so the arrangement holds: at 0.5, the spot (280, 150) becomes (140, 75) and its picture
 * 37.5 wide.
 */
const WORDS = { size: 67, width: 400 };
const ILLUSTRATION = 75;
const spots = [
  { x: 280, y: 150 },
  { x: 120, y: -20 },
  { x: 365, y: 90 },
  { x: -5, y: 30 },
  { x: 240, y: 40 },
  { x: 80, y: 170 },
];

export function FenuCardBackground({
  color = rebrandColors.blue,
  textColor = rebrandColors.dirtyDollar,
  illustration,
}: BackgroundProps) {
  const scale = useCardScale();
  // Font size and line height are equal and the box is twice that, 134 at scale 1, so exactly two
  // lines fit. Change one and the cut goes through the letters.
  const size = WORDS.size * scale;
  return (
    <>
      <HeaderOutline
        strokeColor={textColor}
        strokeWidth={1}
        style={[
          styles.words,
          { top: -40 * scale, left: -60 * scale, width: WORDS.width * scale, height: 2 * size },
        ]}
        headerProps={{
          'aria-hidden': true,
          centered: true,
          uppercase: true,
          size,
          lineHeight: size,
          weight: HeaderWeight.BLACK,
          color,
          style: { width: '100%' },
        }}
      >
        {cardFaceCopy.FENU_CARD.BACKGROUND_TEXT}
      </HeaderOutline>
      {illustration && (
        <ScreenEmojis
          name={illustration}
          width={ILLUSTRATION * scale}
          height={ILLUSTRATION * scale}
          emojis={spots.map(({ x, y }) => ({ x: x * scale, y: y * scale }))}
        />
      )}
    </>
  );
}

/**
 * The corner radius stands in both card and background, since the background clips by its own;
 * keep them equal.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: CARD_WIDTH_TO_HEIGHT_RATIO,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: MARGIN,
    borderRadius: 20,
    ...cardShadow,
  },
  // Cuts off what reaches over the card's edges, but not its shadow.
  background: { position: 'absolute', inset: 0, borderRadius: 20, overflow: 'hidden' },
  content: { alignSelf: 'stretch' },
  label: { position: 'absolute', top: MARGIN, left: MARGIN },
  // Two lines of them are enough.
  words: { position: 'absolute', overflow: 'hidden', opacity: 0.8, transform: [{ rotate: '-20deg' }] },
});
