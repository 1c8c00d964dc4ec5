/*
 * Shows a full-page offer of discounted Plus and leads from its button to the onboarding
 * checklist. Its words come from the page copy and from one entry of DISCOUNTED_PLUS_VARIANTS,
 * whose parts are handed to the heading, the feature carousel, the ticket and the disclaimer.
 * Heading, carousel and ticket read their amounts from the store themselves; the screen selects
 * the largest advance just for its own render event.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { MultivariateTestBucket } from '@/config/experiments';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { PlusUpsellFooter } from '@/features/plus/billing/PlusUpsellFooter';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { HubScreenTemplate } from '@/ui/templates/HubScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { MissingPrice } from '../MissingPrice';
import { OfferHeading } from '../onboarding/CoveredUpTo';
import { upsellPagesCopy } from '../upsellPagesCopy';
import { DiscountedPlusTicket } from './DiscountedPlusTicket';
import { DISCOUNTED_PLUS_VARIANTS } from './discountVariants';
import { PlusFeatures } from './PlusFeatures';

const copy = upsellPagesCopy.DiscountedPlusScreen;
/**
 * Picked once with a fixed key when the module loads, so nothing is looked up while rendering. The
 * screen and its header share this object, which keeps heading, features and disclaimer on the
 * same side.
 */
const offer = DISCOUNTED_PLUS_VARIANTS[MultivariateTestBucket.A_SIDE];
/**
 * Names the page in the render event and again as the origin handed to the checklist, so the two
 * agree.
 */
const route = Routes.DiscountedPlusScreen;

/** Three months of Plus for the price of one. */
export default function DiscountedPlusScreen() {
  const navigation = useStackNavigation();
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  useLogRendered({ route, component: 'header', extra: { maxPossibleAmount } });

  const openChecklist = () => {
    logEventDeprecated(AnalyticEvents.DISCOUNT_PLUS_TO_CHECKLIST);
    const event = PlusOnboardingChecklistEntryEvents.I_WANT_FENU_PLUS_BUTTON_PRESS;
    navigation.navigate(Routes.PlusOnboardingChecklistScreen, { entryPoint: { from: route, event } });
  };

  return (
    <HubScreenTemplate
      backgroundColor={rebrandColors.blueTint1}
      backgroundHeight={300}
      primaryImage={ImageName.COIN_RIGHT_TILT}
      secondaryImage={ImageName.COIN_LEFT_TILT}
      HubHeader={DiscountedPlusHeader}
    >
      <SafeArea edges={['bottom']} style={styles.body}>
        <PlusFeatures features={offer.features} />
        <MissingPrice />
        <DiscountedPlusTicket discountLength={offer.PLUS_DISCOUNT_DETAILS.freeAmount} />
        <View>
          <Button label={copy.PRIMARY_CTA} onPress={openChecklist} />
          <PlusUpsellFooter />
          <Text centered size={TextSize.FOOTNOTE} color={colors.darkGrey}>
            {offer.DISCLAIMER}
          </Text>
        </View>
      </SafeArea>
    </HubScreenTemplate>
  );
}

/**
 * Declared at module level so that its identity stays the same between renders: a component
 * created inside the screen would be a new type each time, and React would mount the heading
 * afresh.
 */
const DiscountedPlusHeader = () => (
  <OfferHeading plan={copy.PLUS} text={offer.HEADER_TEXT} size={offer.HEADER_SIZE} />
);

/**
 * Growing with space between lets the white sheet fill a tall display, with the button group at
 * its bottom edge; on a short one the gap still keeps the parts from touching.
 */
const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: Spacing.M,
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.S,
    backgroundColor: rebrandColors.white,
  },
});
