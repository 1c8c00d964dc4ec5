/*
 * Draws a slim promotional strip in two looks that share one behaviour. Each exported component
 * only picks colours and pictures and hands them, with the caller's entry point, to Strip, which
 * owns the analytics, the navigation and the dismissal. Strip does not read the dismissed flag
 * that it sets, so it goes away only when whoever renders it stops doing so.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import { setIsCBCSlimUpsellDismissed } from '../creditScoreSlice';

/**
 * Both looks show the same texts; only colours and pictures differ between them.
 */
const copy = creditScoreCopy.CREDIT_SCORE_CBC_SLIM_UPSELL_CARD;

/**
 * The entry point travels unchanged to the upsell modal as a route parameter, telling it where the
 * user came from.
 */
type Props = { entryPoint: string };
/**
 * What sets one look apart from the other. The cross colour may be left out, and the icon then
 * gets no stroke colour from here.
 */
type Look = { background: string; header: string; callToAction: string; cross?: string; pictures: ReactNode };

/** A strip that leads to the card, with a cross that takes it away for good. */
function Strip({ entryPoint, background, header, callToAction, cross, pictures }: Props & Look) {
  const navigation = useStackNavigation();
  const dispatch = useAppDispatch();
  // Opening the modal leaves the strip undismissed, so it can still be there when the user comes
  // back.
  const open = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_CBC_SLIM_UPSELL_CARD_CTA_TAPPED);
    navigation.navigate(Routes.CardUpsellModal, { entryPoint });
  };
  // The flag goes to the store and not into local state, so that it outlives this component and
  // other code can act on it.
  const dismiss = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_CBC_SLIM_UPSELL_CARD_CLOSE_BUTTON_TAPPED);
    dispatch(setIsCBCSlimUpsellDismissed(true));
  };
  // The offer and the cross are siblings, not nested, so a tap on the cross can't also open the
  // modal. The offer stretches over all the width that the cross leaves.
  return (
    <View style={[styles.strip, { backgroundColor: background }]}>
      <Touchable accessibilityRole="button" onPress={open} style={styles.offer}>
        <View style={styles.pictures} aria-hidden>
          {pictures}
        </View>
        <View style={styles.texts}>
          <Text size={TextSize.FOOTNOTE} weight={TextWeight.MEDIUM} color={header}>
            {copy.HEADER}
          </Text>
          <Text size={TextSize.FOOTNOTE} weight={TextWeight.SEMIBOLD} color={callToAction}>
            {copy.CTA}
          </Text>
        </View>
      </Touchable>
      <Touchable accessibilityRole="button" accessibilityLabel="Close" reach={4} onPress={dismiss}>
        <SVGComponent name={SVGName.CROSS} width={36} height={36} strokeColor={cross} />
      </Touchable>
    </View>
  );
}

/**
 * Shared by both looks, each of which draws it at its own size.
 */
const cardPicture = 'creditBuilderCardLargeWithoutUserName';

/**
 * The dark look. The 65-point badge starts 16 points left of the strip and 8 above it, and the
 * strip's hidden overflow cuts off what sticks out.
 */
export const CreditScoreCBCSlimUpsellCard = (props: Props) => (
  <Strip
    {...props}
    background={rebrandColors.naughtyNavy}
    header={rebrandColors.white}
    callToAction={rebrandColors.green}
    cross={rebrandColors.white}
    pictures={
      <>
        <View style={styles.badge}>
          <SVGComponent
            name={SVGName.STAR_BADGE}
            width={65}
            height={65}
            fillColor={rebrandColors.purpleTint3}
            rotate="-40deg"
          />
        </View>
        <Image name={cardPicture} width={57} height={33} style={styles.card} />
      </>
    }
  />
);

/**
 * The light look, which passes no cross colour. Its sparkles stay inside the picture box of 72 by
 * 56: the lower one, for instance, ends at 56 + 12 = 68 across and 38 + 16 = 54 down.
 */
export const CreditScoreCBCSlimUpsellCardV2 = (props: Props) => (
  <Strip
    {...props}
    background={rebrandColors.blueTint3}
    header={rebrandColors.black}
    callToAction={rebrandColors.blue}
    pictures={
      <>
        <Image name={cardPicture} width={64} height={38} style={styles.card} />
        <Image name="sparkle_yellow" width={15} height={20} style={styles.upperSparkle} />
        <Image name="sparkle_yellow" width={12} height={16} style={styles.lowerSparkle} />
      </>
    }
  />
);

/**
 * The pictures are placed absolutely and so give their box no size; its fixed 72 by 56 is what
 * keeps the texts from sliding under them.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingRight: Spacing.XXXS,
    borderRadius: Radii.L,
  },
  offer: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  pictures: { width: 72, height: 56 },
  texts: { flex: 1, paddingVertical: Spacing.XXS },
  badge: { position: 'absolute', left: -16, top: -8 },
  card: { position: 'absolute', left: 4, top: 12, transform: [{ rotate: '-15deg' }] },
  upperSparkle: { position: 'absolute', left: 4, top: 2 },
  lowerSparkle: { position: 'absolute', left: 56, top: 38 },
});
