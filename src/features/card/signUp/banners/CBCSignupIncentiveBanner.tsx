/*
 * Offers the card's sign-up on the borrow tab in one of two looks, chosen by the redesign
 * experiment. Either look is a single button around everything drawn, and both share one press
 * handler, which reports the tap and then opens the upsell modal. The new look borrows the card
 * template for its body and adds a picture that reaches beyond it; the old look lays out its own
 * white card. Nothing is passed in: the wording comes from the plan's upsell copy.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { CASH_ADVANCE_TAB_BACKGROUND_COLOR } from '@/features/advances/borrow/plusTabs';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { CBCUpsellCardTemplate } from './CBCUpsellCardTemplate';
import { TellMeMore } from './TellMeMore';

/**
 * Both looks read the same header and subheader from here; the CTA serves the old look alone, as
 * the template brings its own.
 */
const copy = planUpsellCopy.CBC_SIGNUP_INCENTIVE_BANNER;

/** Invites whoever can borrow, but hasn't got the card's plan. */
export default function CBCSignupIncentiveBanner() {
  const navigation = useStackNavigation();
  const isRedesigned = useIsInMultivariateTest(
    MultivariateTests.CBC_UPSELLS_REDESIGN,
    MultivariateTestBucket.B_SIDE,
  );
  // Shared by both looks, so taps are reported alike on either side of the experiment and the
  // reports can't tell the sides apart by this event's arguments.
  const open = () => {
    // The reports know the banner by the page that it once stood on.
    logActionEvent(AnalyticsEventAction.TAPPED, 'PlusCashbackScreen')('CBCSignupIncentiveBanner');
    // The entry point tells the modal which banner it was opened from.
    navigation.navigate(Routes.CardUpsellModal, {
      entryPoint: UpsellModalEntryPoints.BORROW_TAB_CBC_SIGNUP_INCENTIVE_BANNER,
    });
  };
  // The template gets no onPress here and so renders a plain View, which leaves the outer
  // Touchable as the one button. The picture of the card has to be outside the template, which
  // would clip the 22 that rise above its top. The edge strip follows the picture because later
  // siblings are drawn over earlier ones; placed before it, the strip would hide nothing.
  return isRedesigned ? (
    <Touchable accessibilityRole="button" onPress={open}>
      <CBCUpsellCardTemplate header={copy.HEADER} description={copy.SUBHEADER}>
        <Image name={ImageName.SPARKLE_BLUE} width={36} height={48} style={styles.blueSparkle} />
        <Image name={ImageName.SPARKLE_YELLOW} width={27} height={36} style={styles.upperSparkle} />
        <Image name={ImageName.SPARKLE_YELLOW} width={27} height={36} style={styles.lowerSparkle} />
      </CBCUpsellCardTemplate>
      <Image
        name={ImageName.CREDIT_BUILDER_CARD_PERSPECTIVE}
        width={180}
        height={118}
        style={styles.plastic}
      />
      <View style={styles.edge} />
    </Touchable>
  ) : (
    <Touchable accessibilityRole="button" onPress={open} style={styles.card}>
      <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.LARGE_TITLE} lineHeight={32}>
        {copy.HEADER}
      </Header>
      <View style={styles.offer}>
        <Text lineHeight={20}>{copy.SUBHEADER}</Text>
        <TellMeMore label={copy.CTA} />
      </View>
      <Image name={ImageName.PARACHUTE_CARD} width={100} height={138} style={styles.parachute} />
    </Touchable>
  );
}

/**
 * The old card's minimum height leaves room for its picture: 12 from the top plus 138 of height
 * ends at 150, within 162. A taller picture would hang out, since this card doesn't clip.
 */
const styles = StyleSheet.create({
  blueSparkle: { position: 'absolute', bottom: 24, right: 64 },
  upperSparkle: { position: 'absolute', top: 52, right: 12 },
  lowerSparkle: { position: 'absolute', bottom: 12, right: 20 },
  plastic: { position: 'absolute', top: -22, right: -16 },
  // The plastic card sticks out at the top only.
  edge: {
    position: 'absolute',
    top: 0,
    right: -12,
    width: 12,
    height: 50,
    backgroundColor: CASH_ADVANCE_TAB_BACKGROUND_COLOR,
  },
  card: {
    width: '100%',
    minHeight: 162,
    justifyContent: 'space-between',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.white,
  },
  offer: { gap: Spacing.XXS },
  parachute: { position: 'absolute', top: 12, right: 18 },
});
