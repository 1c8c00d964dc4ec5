/*
 * Draws an advance as a ticket with pictures sticking out from behind it. Its content is one of
 * three: a spinner while loading, a padlock when locked without an amount, or the amount with
 * optional supporting text and a pill. Colours follow from whether it is locked, and sizes come
 * from customStyle or its defaults. Scale, rotation and opacity act on the whole card from
 * outside, so the parts keep their places relative to each other.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LineIcon } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { TestIds } from '@/utils/testIds';
import { requestCopy } from './requestCopy';

/**
 * The style places the picture against the edges of the card; width and height size the image and
 * fall back to 70 each.
 */
type CardPicture = { name: ImageName; style: ViewStyle; width?: number; height?: number };

const PICTURE_SIZE = 70;
/**
 * Negative offsets push a picture past the edge. At top -45, a coin 70 high shows 45 above the
 * card and has its other 25 within the card's bounds, behind the ticket.
 */
const coins: CardPicture[] = [
  { name: ImageName.COIN_RIGHT_UP_TILT, style: { top: -45, left: 2 } },
  { name: ImageName.COIN_LEFT_TILT, style: { bottom: -38, right: -8 } },
];
/**
 * An alternative set for the icons prop: the same picture twice, tilted by 20 degrees in opposite
 * directions.
 */
export const skulls: CardPicture[] = [
  { name: ImageName.SKULL_PURPLE, style: { top: -40, left: 0, transform: [{ rotate: '-20deg' }] } },
  { name: ImageName.SKULL_PURPLE, style: { bottom: -30, right: -10, transform: [{ rotate: '20deg' }] } },
];

export type AmountCardProps = {
  /**
   * On an unlocked card 0 and undefined differ: 0 is formatted and shown, while undefined leaves
   * the figure blank. On a locked card both give the padlock.
   */
  amount?: number;
  /**
   * Turns the ticket and its text grey. A locked card with an amount still shows that amount.
   */
  locked?: boolean;
  /** Says below the amount whether it can be had. */
  hasCopy?: boolean;
  /**
   * Takes precedence over locked and amount: the spinner replaces the whole content, supporting
   * text and pill included.
   */
  isLoading?: boolean;
  /** They stand behind the card. Coins, where none are given. */
  icons?: CardPicture[];
  /**
   * Works as a transform, so the room the card takes up in the layout stays that of its full size.
   */
  scale?: number;
  /** In degrees. */
  rotation?: number;
  opacity?: number;
  /**
   * Shown only together with an amount row, not beside the spinner or the padlock.
   */
  supportingText?: string;
  /**
   * Each entry left out falls back on its own default, so a caller may give just one.
   */
  customStyle?: {
    /**
     * Wins over the grey of a locked card; the text colour still follows locked.
     */
    fillColor?: string;
    width?: number;
    height?: number;
    currencySize?: number;
    /**
     * Sizes the padlock as well as the figure.
     */
    textSize?: number;
    /**
     * Replaces the default wrapper instead of being merged with it, so a caller who gives one has
     * to bring the centring along.
     */
    wrapperStyle?: StyleProp<ViewStyle>;
    hasShadow?: boolean;
  };
};

const { CURRENCY, AMOUNT, CARD_LOCKED_COPY } = requestCopy.SalaryAdvanceAmountScreen;

/** An advance as a ticket. */
export const AmountCard = memo(function AmountCard({
  amount,
  locked = false,
  hasCopy,
  isLoading,
  icons = coins,
  scale = 1,
  rotation = 0,
  opacity = 1,
  supportingText,
  customStyle = {},
}: AmountCardProps) {
  // The defaults are set here because the fill depends on locked. Sizes left out pass through
  // scaledValue; sizes that are given are used as they are.
  const {
    fillColor = locked ? colors.lightGrey : rebrandColors.blue,
    width = scaledValue(170),
    height = scaledValue(190),
    currencySize = 36,
    textSize = 80,
    wrapperStyle = styles.wrapper,
    hasShadow,
  } = customStyle;
  const color = locked ? colors.grey : rebrandColors.white;
  return (
    <View
      testID={TestIds.AMOUNT_CARD}
      style={[wrapperStyle, { opacity, transform: [{ scale }, { rotate: `${rotation}deg` }] }]}
    >
      <View style={[{ width, height }, hasShadow && sharedStyles.shadow.amountCardDropShadow]}>
        {icons.map(({ name, style, width: size = PICTURE_SIZE, height: high = PICTURE_SIZE }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand at two places
          <View key={index} style={[styles.picture, style]}>
            <Image name={name} width={size} height={high} />
          </View>
        ))}
        <SVGComponent name={SVGName.TICKET_STUB} width={width} height={height} fillColor={fillColor} />
        <View style={styles.content}>
          {isLoading ? (
            <LoadingSpinner isAlternate style={styles.spinner} />
          ) : locked && !amount ? (
            // There is no amount to show.
            <LineIcon name={LineIconName.PADLOCK_LOCKED} size={textSize} color={color} />
          ) : (
            <>
              <View style={styles.amount}>
                <Header
                  hasRichText
                  weight={HeaderWeight.BOLD}
                  size={currencySize}
                  color={color}
                  style={styles.currency}
                >
                  {CURRENCY}
                </Header>
                <Header weight={HeaderWeight.BOLD} size={textSize} color={color}>
                  {amount === undefined ? '' : AMOUNT(amount)}
                </Header>
              </View>
              {supportingText && (
                <Text size={TextSize.BODY} color={color}>
                  {supportingText}
                </Text>
              )}
              {hasCopy && (
                <View style={styles.pill}>
                  <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={rebrandColors.blue}>
                    {CARD_LOCKED_COPY(locked)}
                  </Text>
                </View>
              )}
            </>
          )}
        </View>
      </View>
    </View>
  );
});

/**
 * Pictures are positioned absolutely so that they shift neither ticket nor text. The content layer
 * covers the ticket exactly and cuts off what is larger than it; the pictures lie outside that
 * layer and may stick out.
 */
const styles = StyleSheet.create({
  wrapper: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
  content: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radii.XL,
    overflow: 'hidden',
  },
  spinner: { width: 80, height: 80 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  currency: { opacity: 0.75 },
  pill: {
    paddingVertical: Spacing.XXXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: 16,
    backgroundColor: rebrandColors.white,
  },
});
