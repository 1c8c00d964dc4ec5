/*
 * Lays out the whole card offer: a headline on a blue band, a sheet with price, features and
 * disclaimers, and a footer that stays in place. It reads the plan, the incentive and two switches
 * from the store, and from them chooses the headline and how the price is shown. It does no
 * navigating or logging of its own: what a press leads to is up to the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { selectCbcLoanModifierValue } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { isDiscounted } from '@/features/plus/subscription/subscriptionPlan';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { planUpsellCopy as copy } from '@/features/plus/upsells/planUpsellCopy';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { CLOSE_MODAL_TEST_ID } from '../advert/closeModalTestId';
import { SheetOverBand } from '../SheetOverBand';
import { CardFeatureItemList } from './CardFeatureItemList';
import { CardUpsellScreenHeader } from './CardUpsellScreenHeader';
import { UpsellCoupon } from './UpsellCoupon';

type Props = {
  onPress: () => void;
  /**
   * Serves both the cross at the top and the secondary button in the footer, so the caller can't
   * tell from the call which of them was pressed.
   */
  onClose: () => void;
  /** It speaks of the larger advances that come with the card. */
  hasSAIncentive?: boolean;
};

/** What the card’s plan brings, and costs. */
export function CardUpsellContent({ onPress, onClose, hasSAIncentive = false }: Props) {
  // The plan can be missing from the store. The price then gets an empty amount, and the coupon,
  // which needs a real plan, is left out.
  const plan = useAppSelector(selectSubscriptionPlans)[SubscriptionPlanName.VORDA_MONTHLY];
  // The feature list gets this value as it is, even when `hasSAIncentive` is false; only the
  // headline depends on both.
  const incentiveValue = useAppSelector(selectCbcLoanModifierValue);
  // Whoever has paid for life sees neither price nor coupon. For the others the two exclude each
  // other: a discounted plan shows the coupon below the title, any other plan the plain price
  // beside it.
  const isPaidForLife = useIsInFeatureFlag(FeatureFlag.HAS_VORDA_LIFETIME_SUBSCRIPTION);
  // Changes colours only, here the ground of the close button and in the header the outlined
  // words. Texts and layout are the same on both sides of the test.
  const isRedesigned = useIsInMultivariateTest(
    MultivariateTests.CBC_UPSELLS_REDESIGN,
    MultivariateTestBucket.B_SIDE,
  );
  // By how much advances grow isn't always known.
  const boost = hasSAIncentive && incentiveValue ? incentiveValue : undefined;

  // With `hasSAIncentive` and a value of 50, `boost` is 50: the headline names it and the
  // disclaimer stands below. With null or 0 it is undefined, and the plain headline comes without
  // a disclaimer. The main button looks at `hasSAIncentive` alone, so it can speak of the boost
  // while the headline doesn't.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={onClose}
      closeButtonTestID={CLOSE_MODAL_TEST_ID}
      closeButtonSvgStyle={{
        backgroundColor: isRedesigned ? rebrandColors.blueTint3 : rebrandColors.blueTint2,
      }}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Button
            label={hasSAIncentive ? copy.UPSELL_BOOST.CARD_UPSELL_CTA : copy.CTA}
            onPress={onPress}
            testID="card_upsell_cta"
          />
          <SecondaryButton
            label={copy.UPSELL_BOOST.CARD_UPSELL_SECONDARY_CTA}
            onPress={onClose}
            style={styles.back}
          />
        </>
      }
    >
      <SheetOverBand
        color={rebrandColors.blue}
        band={
          <CardUpsellScreenHeader
            header={boost ? copy.HEADER_WITH_INCENTIVE(boost) : copy.HEADER_REDESIGN}
            subheader={boost ? copy.HEADER_DISCLAIMER : undefined}
            isTestSide={isRedesigned}
          />
        }
        top={scaleSmallDevice(200, 220)}
        end={396}
        sheetStyle={styles.sheet}
      >
        <View style={styles.title}>
          <Header uppercase size={22} weight={HeaderWeight.BOLD}>
            {copy.BUILDER}
          </Header>
          {!isPaidForLife && !isDiscounted(plan) && (
            <Text>
              <Text hasRichText size={18} weight={TextWeight.BOLD}>
                {copy.PRICE(plan?.amount ?? '')}
              </Text>
              <Text size={11}>{copy.LABEL}</Text>
            </Text>
          )}
        </View>
        {!isPaidForLife && plan && isDiscounted(plan) && <UpsellCoupon plan={plan} />}
        <CardFeatureItemList incentiveValue={incentiveValue} />
        <Text size={TextSize.FOOTNOTE} color={colors.darkGrey}>
          {copy.ADVANCE_DISCLAIMER}
        </Text>
        <Text size={TextSize.FOOTNOTE} color={colors.darkGrey}>
          {copy.CBC_DISCLAIMER}
        </Text>
      </SheetOverBand>
    </ScreenTemplate>
  );
}

/**
 * The title row wraps, so a price that doesn't fit beside the plan's name drops to the next line.
 */
const styles = StyleSheet.create({
  sheet: { gap: Spacing.S, paddingTop: Spacing.L, paddingHorizontal: Spacing.S },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  footer: {
    borderTopWidth: 1,
    borderTopColor: rebrandColors.blueTint3,
    backgroundColor: rebrandColors.white,
  },
  back: { paddingVertical: Spacing.S },
});
