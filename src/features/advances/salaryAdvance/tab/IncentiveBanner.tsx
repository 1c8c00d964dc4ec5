/*
 * Offers the credit-builder card on the borrow tab, in one of two banners or not at all. An
 * incentive gives the banner that names its value; without one, a plain signup banner remains for
 * users who can be offered the card and don't have it.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectCanBeOfferedCard, selectHasBuilderSubscription } from '@/features/card/state/cardSelectors';
import { Section } from '@/navigation/joinedFeatures';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { useHasBuilderIncentivePreSubscription } from '../salaryAdvanceHooks';
import { selectEligible } from '../salaryAdvanceSelectors';

/** What the credit-builder card would do for whoever doesn't have it. */
export function IncentiveBanner() {
  const navigation = useStackNavigation();
  const hasBuilder = useAppSelector(selectHasBuilderSubscription);
  const canHaveCard = useAppSelector(selectCanBeOfferedCard);
  const isAdvanceEligible = Boolean(useAppSelector(selectEligible));
  const { hasIncentivePreSubscription, incentiveValuePreSubscription } =
    useHasBuilderIncentivePreSubscription();
  // The builder subscription and the card offer are checked only on this path; with an incentive,
  // the hook's answer alone is enough.
  if (!hasIncentivePreSubscription)
    return hasBuilder || !canHaveCard ? null : <Section name="CBCSignupIncentiveBanner" />;

  // Reached only past the check above, which is why hasSAIncentive can be a plain true.
  const onPress = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_ADVANCE_FOREVER_20_INCENTIVE_BANNER, {
      source: 'salary-advance-borrow-tab',
      isAdvanceEligible,
      shouldShowSalaryAdvanceIncentive: hasIncentivePreSubscription,
    });
    navigation.navigate(Routes.CardUpsellModal, {
      entryPoint: Routes.PlusSalaryAdvanceScreen,
      hasSAIncentive: true,
    });
  };
  return (
    <Section
      name="AdvanceCBCSignupIncentiveBanner"
      incentiveValue={incentiveValuePreSubscription}
      onPress={onPress}
    />
  );
}
