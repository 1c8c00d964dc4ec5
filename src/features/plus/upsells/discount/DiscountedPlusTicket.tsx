/*
 * Draws the discount as a paper ticket: a picture on the left, a dashed line, the length and price
 * on the right, and a tilted stamp over the corner. The measures follow from the window's width,
 * and the paper is an image stretched beneath the other parts. The length comes from the parent
 * and the monthly amount from the store; while that amount is undefined, the ticket shows the
 * length without prices.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectSubscriptionMonthlyAmount } from '@/features/plus/subscription/subscriptionSlice';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { pluralise } from '@/utils/text';
import { upsellPagesCopy } from '../upsellPagesCopy';

const copy = upsellPagesCopy.DiscountedPlusScreen;
/**
 * Worked out once at load and used for the badge as well as for the box around it, so a label
 * centred in the box is centred on the badge too.
 */
const STAMP_SIZE = scaledValue(84);
/** Of text on the ticket, whose size is fixed. */
const LARGEST = 1.1;

/** How long, for how much, and what so many months cost otherwise. */
export function DiscountedPlusTicket({ discountLength }: { discountLength: number }) {
  // One amount feeds both price lines: alone it makes the cost, and together with the length it
  // goes into the line that is struck through.
  const amount = useAppSelector(selectSubscriptionMonthlyAmount);
  // One Spacing.S comes off for each side, which matches the horizontal padding of the sheet
  // around the ticket. The height is two fifths of the result, rounded: a width of 343 gives 137.2
  // and so 137.
  const width = useWindowDimensions().width - 2 * Spacing.S;
  return (
    <View style={[styles.ticket, { width, height: Math.round(width * 0.4) }]}>
      <Image name={ImageName.TICKET} width="100%" height="100%" resizeMode="stretch" style={styles.paper} />
      <View style={styles.picture}>
        <Image name={ImageName.MOUTH_WITH_HEARTS} width="80%" height="70%" />
      </View>
      <View>
        <SVGComponent name={SVGName.DASHED_LINE} width={2} height={scaledValue(76)} />
      </View>
      <View style={styles.texts}>
        <Text size={TextSize.BODY} weight={TextWeight.BOLD} maxFontSizeMultiplier={LARGEST}>
          {`${discountLength} ${pluralise(discountLength, 'month')}`}
        </Text>
        {amount && (
          <>
            <Header
              hasRichText
              size={scaledValue(TextSize.PAGE_TITLE)}
              lineHeight={scaledValue(TextSize.PAGE_TITLE)}
              weight={HeaderWeight.BLACK}
              color={rebrandColors.blue}
            >
              {copy.COST(amount)}
            </Header>
            <Text
              hasRichText
              size={TextSize.BODY}
              maxFontSizeMultiplier={LARGEST}
              color={rebrandColors.reallyRed}
              style={styles.was}
            >
              {copy.WAS + copy.SAVINGS(amount, discountLength)}
            </Text>
          </>
        )}
      </View>
      <View style={styles.stamp}>
        <SVGComponent
          name={SVGName.BADGE_STAMP}
          width={STAMP_SIZE}
          height={STAMP_SIZE}
          fillColor={rebrandColors.green}
          strokeColor={rebrandColors.green}
        />
        <Text
          centered
          maxFontSizeMultiplier={LARGEST}
          size={scaledValue(TextSize.CALLOUT)}
          weight={TextWeight.BOLD}
          lineHeight={scaledValue(16)}
          color={rebrandColors.blue}
          style={styles.limited}
        >
          {copy.LIMITED}
        </Text>
      </View>
    </View>
  );
}

/**
 * The paper is absolute and comes first, so it lies under the row without taking room in it. The
 * picture gets 40% of the width, the line its own 2, and the texts what remains. The stamp is out
 * of the row as well and sticks out by 24 at the top and 4 at the right. Its label is absolute so
 * that it lies on the badge instead of below it, and both turn together.
 */
const styles = StyleSheet.create({
  ticket: { flexDirection: 'row', alignItems: 'center' },
  paper: { position: 'absolute' },
  picture: { width: '40%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, paddingLeft: Spacing.M },
  was: { textDecorationLine: 'line-through' },
  stamp: {
    position: 'absolute',
    top: -24,
    right: -4,
    width: STAMP_SIZE,
    height: STAMP_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '15deg' }],
  },
  limited: { position: 'absolute' },
});
