/*
 * Draws a stamp with the user's currency symbol, an amount and a word below it, surrounded by
 * three sparkles. The stamp fills the box and comes first, so the words lie on top of it. Sizes
 * are chosen when the module loads, and the styles at the bottom rely on them, so they don't
 * follow a window that is resized later.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';

const STAMP = scaleSmallDevice(143, 180);
const AMOUNT = scaleSmallDevice(59, 76);
/**
 * Width and height travel as one value, so both come from the same pair and can be spread into the
 * image together.
 */
const YELLOW = scaleSmallDevice({ width: 40, height: 52 }, { width: 48, height: 64 });

type Props = {
  /** How much more can be borrowed. */
  incentiveValue: number;
  /**
   * Comes after the stamp's own style, so a parent can place the badge or override its size; the
   * drawn stamp keeps the size `STAMP` all the same.
   */
  style?: StyleProp<ViewStyle>;
};

/** A stamp with what the card brings. */
export function CreditBuilderCardIncentiveBadge({ incentiveValue, style }: Props) {
  // The symbol is an element of its own, smaller than the amount and aligned with its top, like a
  // raised sign.
  const symbol = useUserCurrencySymbol();
  // Shared by the amount and the word under it, which differ in size. `incentiveValue` is printed
  // as given, without rounding or separators, so 250 shows as 250.
  const white = { uppercase: true, weight: HeaderWeight.BOLD, color: rebrandColors.white };
  return (
    <View style={[styles.stamp, style]}>
      <SVGComponent
        name={SVGName.BADGE_STAMP}
        width={STAMP}
        height={STAMP}
        fillColor={rebrandColors.blueTint1}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.amount}>
        <Header size={scaleSmallDevice(28, 32)} weight={HeaderWeight.BOLD} color={rebrandColors.blueTint2}>
          {symbol}
        </Header>
        <Header {...white} size={AMOUNT} lineHeight={AMOUNT}>
          {incentiveValue}
        </Header>
      </View>
      <Header {...white} size={scaleSmallDevice(TextSize.BODY, TextSize.HEADLINE)}>
        {planUpsellCopy.ORDER_CARD_UPSELL_EXPLAINER.BOOST_INCENTIVE_TEST.BOOST}
      </Header>
      <View aria-hidden style={styles.white}>
        <Image name={ImageName.SPARKLE} width={25} height={32} />
      </View>
      <View aria-hidden style={styles.blue}>
        <Image name={ImageName.SPARKLE_BLUE} width={27} height={36} />
      </View>
      <View aria-hidden style={styles.yellow}>
        <Image name={ImageName.SPARKLE_YELLOW} {...YELLOW} />
      </View>
    </View>
  );
}

/**
 * The sparkles are positioned absolutely and don't shift the centred words. Negative offsets let
 * them reach past the stamp, the yellow one by 20 below it, so a parent that clips its content
 * would cut them off.
 */
const styles = StyleSheet.create({
  stamp: { width: STAMP, height: STAMP, alignItems: 'center', justifyContent: 'center' },
  amount: { flexDirection: 'row', alignItems: 'flex-start' },
  white: { position: 'absolute', top: -12, left: 8 },
  blue: { position: 'absolute', bottom: 4, left: -8 },
  yellow: { position: 'absolute', bottom: -20, right: 4 },
});
