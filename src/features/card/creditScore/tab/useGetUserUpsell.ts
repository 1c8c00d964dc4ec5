/*
 * Picks the one offer for the pre-auth view, where the order of checks decides. The premium test
 * comes first, so an unsubscribed user on its B side gets FREE even when no card can be offered.
 * After that a missing card gives NONE, and the builder subscription splits the rest between
 * SETUP_CARD and BUILDER.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { selectCanBeOfferedCard, selectHasBuilderSubscription } from '@/features/card/state/cardSelectors';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { UserUpsell } from '../creditScoreEnums';

/** What fits somebody who has not set the score up. */
export function useGetUserUpsell(): UserUpsell {
  const isInPremiumTest = useIsInMultivariateTest(
    MultivariateTests.PREMIUM_SUBSCRIPTION,
    MultivariateTestBucket.B_SIDE,
  );
  const isSubscribed = useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  const hasBuilder = useAppSelector(selectHasBuilderSubscription);
  const canHaveCard = useAppSelector(selectCanBeOfferedCard);
  if (isInPremiumTest && !isSubscribed) return UserUpsell.FREE;
  if (!canHaveCard) return UserUpsell.NONE;
  return hasBuilder ? UserUpsell.SETUP_CARD : UserUpsell.BUILDER;
}
