/*
 * Advertises, on the Spend screen, paying advances out to the card, and leads to the borrow
 * screen. The side of a multivariate test decides which copy appears; layout, labels and
 * destination are the same for both. Rendering and tapping are logged with the same route and
 * component.
 */
import { View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInSideOfMultivariateTest } from '@/state/featureHooks';
import {
  CardProductInformationBanner,
  CardProductInformationBannerVariant,
} from '@/ui/notices/CardProductInformationBanner';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';

/**
 * The keys of each entry are prop names of the banner, since the chosen entry is spread into it;
 * renaming one here would leave that prop unset.
 */
const SALARY_ADVANCE_ON_CARD_UPSELL = {
  DISCOUNTED_EXPRESS_FEE: {
    title: 'Faster advances, lower fees',
    description:
      "Send your next advance to your Zaduzaz card's security deposit for  speedier transfers and lower express fees",
  },
  REGULAR_EXPRESS_FEE: {
    title: 'Faster cash advances',
    description: "Send your next advance to your  Zaduzaz card's security deposit for speedier transfers",
  },
} as const;

/**
 * Shared by the render log and the tap log, so the two events can be matched by route and
 * component.
 */
const place = { route: Routes.SpendScreen, component: 'SalaryAdvanceOnCardUpsellBanner' };

/** On the Spend tab: advances can be paid out to the credit-builder card. */
export default function SalaryAdvanceOnCardUpsellBanner() {
  const navigation = useStackNavigation();
  // Sides C and D see the copy that promises lower fees. Any other side gets the regular text,
  // which speaks only of speed.
  const hasDiscountedExpressFee = useIsInSideOfMultivariateTest(MultivariateTests.SALARY_ADVANCE_ON_CBC, [
    MultivariateTestBucket.C_SIDE,
    MultivariateTestBucket.D_SIDE,
  ]);
  useLogRendered(place);

  const { DISCOUNTED_EXPRESS_FEE, REGULAR_EXPRESS_FEE } = SALARY_ADVANCE_ON_CARD_UPSELL;
  const onPress = () => {
    logEvent({ ...place, action: AnalyticsEventAction.TAPPED });
    navigation.navigate(Routes.BorrowScreen);
  };
  // The stars come after the banner, and React Native paints later siblings over earlier ones, so
  // they lie on top where the two overlap.
  return (
    <View>
      <CardProductInformationBanner
        {...(hasDiscountedExpressFee ? DISCOUNTED_EXPRESS_FEE : REGULAR_EXPRESS_FEE)}
        hasRichText
        variant={CardProductInformationBannerVariant.INFO}
        pillLabel="Up next"
        ctaLabel="Get started"
        ctaType="link"
        testId="salaryAdvanceOnCardBanner"
        onPress={onPress}
      />
      <ScreenEmojis
        emojis={[
          { name: ImageName.RED_STAR, xx: 16, y: 14, width: 28, height: 28 },
          { name: ImageName.GOLD_STAR, xx: 52, y: 40, width: 20, height: 20 },
          { name: ImageName.BLUE_STAR, xx: 20, yy: 18, width: 24, height: 24 },
        ]}
      />
    </View>
  );
}
