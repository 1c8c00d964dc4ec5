/*
 * Picks what to say beneath the card's offer from the variant it is given: one branch invites the
 * user to subscribe, the other invites a subscriber to order the card. Both fill the same
 * UpsellExplainer with their own copy, picture and handlers, and both swap the picture for an
 * incentive badge when their own hook reports an incentive. A handler logs its event first and
 * navigates after that. In the offer, closing the stories runs the primary button's handler, so
 * both buttons can lead to the same modal.
 */
import { StyleSheet } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  useHasBuilderIncentive,
  useHasBuilderIncentivePostSubscription,
} from '@/features/card/state/cardHooks';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { cardUpsellStories } from '@/features/plus/upsells/onboarding/cardUpsellStories';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { useProfiledNavigation, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import type { TabSections } from '@/navigation/tabSections';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { goBack } from '@/ui/navigationActions';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { CreditBuilderCardIncentiveBadge } from './CreditBuilderCardIncentiveBadge';
import { UpsellExplainer } from './UpsellExplainer';

const CreditBuilderCardUpsellVariant = {
  NO_SUBSCRIPTION: 'no_subscription',
  ORDER_CARD: 'order_card',
} as const;

const orderCopy = planUpsellCopy.ORDER_CARD_UPSELL_EXPLAINER;
const offerCopy = planUpsellCopy.CARD_NO_SUBSCRIPTION_UPSELL_EXPLAINER;
/**
 * The size is chosen once, when the module loads, and spread into the Image as its width and
 * height: 92 by 114, or 140 by 192.
 */
const eyes = scaleSmallDevice({ width: 92, height: 114 }, { width: 140, height: 192 });
const parachute = scaleSmallDevice({ width: 90, height: 124 }, { width: 140, height: 195 });

/** What stands below the offer of a card, in place of transactions. */
export default function CreditBuilderCardUpsellExplainer({
  variant,
}: TabSections['CreditBuilderCardUpsellExplainer']) {
  // Any value other than 'no_subscription' ends at the order branch. As the branches are
  // components of their own, only the hooks of the one on screen run.
  return variant === CreditBuilderCardUpsellVariant.NO_SUBSCRIPTION ? <Offer /> : <OrderCard />;
}

/** For whoever pays for the card already. */
function OrderCard() {
  const navigation = useProfiledNavigation();
  // Goes into the log alone; what is shown doesn't depend on it.
  const lifetimeSubscription = useIsInFeatureFlag(FeatureFlag.HAS_VORDA_LIFETIME_SUBSCRIPTION);
  const { hasIncentivePostSubscription, incentiveValuePostSubscription } =
    useHasBuilderIncentivePostSubscription();
  const order = () => {
    logEventDeprecated(CardEvents.BUILDER_CARD_UPSELL_SETUP_CARD, { lifetimeSubscription });
    // The profiled navigation takes the screen it leaves from first, so its arguments differ from
    // those in Offer.
    navigation.navigate(
      { source: Routes.SpendScreen },
      Routes.CreditBuilderCardOnboardingSetupCardIntroScreen,
      {},
    );
  };
  return (
    <UpsellExplainer
      title={orderCopy.HEADER}
      description={orderCopy.DESCRIPTION}
      pillLabel={orderCopy.LABEL}
      image={
        hasIncentivePostSubscription ? (
          <CreditBuilderCardIncentiveBadge
            incentiveValue={incentiveValuePostSubscription}
            style={styles.badge}
          />
        ) : (
          <Image name={ImageName.TAKE_AWAY_EYES} {...eyes} />
        )
      }
      primaryButtonLabel={orderCopy.CTA}
      primaryButtonOnPress={order}
    />
  );
}

function Offer() {
  const navigation = useStackNavigation();
  const { hasIncentive, incentiveValue } = useHasBuilderIncentive();
  const open = () => {
    logEventDeprecated(CardEvents.BUILDER_CARD_UPSELL_SETUP_CARD, { noSubscription: true });
    navigation.navigate(Routes.CardUpsellModal, { entryPoint: UpsellModalEntryPoints.SPEND_SCREEN_OVERVIEW });
  };
  const tellStories = () => {
    logEventDeprecated(CardEvents.BUILDER_CARD_UPSELL_HELP_ME, { noSubscription: true });
    navigation.navigate(Routes.FenuStoriesModal, {
      fenuStories: cardUpsellStories,
      // The stories are left before the upsell opens, so that going back from the upsell doesn't
      // land in them again. As open() also logs, a user who closes the stories leaves two events:
      // help first, then set-up.
      onCloseOverride: () => {
        goBack();
        open();
      },
    });
  };
  return (
    <UpsellExplainer
      title={offerCopy.HEADER}
      description={offerCopy.CARD_FEATURES}
      image={
        hasIncentive ? (
          <CreditBuilderCardIncentiveBadge incentiveValue={incentiveValue} style={styles.badge} />
        ) : (
          <Image name={ImageName.CARD_PARACHUTE} {...parachute} />
        )
      }
      primaryButtonLabel={offerCopy.CTA_LABEL}
      primaryButtonOnPress={open}
      secondaryButtonLabel={offerCopy.CTA_SECONDADRY_LABEL}
      secondaryButtonOnPress={tellStories}
    />
  );
}

/**
 * Scaling from the top right corner keeps the badge's right edge in place: 100 points of width are
 * drawn as 72. A transform leaves the layout alone, so the badge still takes up its full size
 * there.
 */
const styles = StyleSheet.create({
  // Fills the room beside the title, and leaves the lines below it free.
  badge: {
    marginTop: scaleSmallDevice(10, 30),
    transformOrigin: 'top right',
    transform: [{ scale: 0.72 }],
  },
});
