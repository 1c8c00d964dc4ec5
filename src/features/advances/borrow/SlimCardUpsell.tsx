/*
 * Decides whether a small card floats over the lower end of the Borrow frame, and in which of two
 * designs. The frame passes in the open page; the other conditions come from the store and from
 * feature access. The test bucket picks the name of the section to render, which fades in and out
 * as the conditions change.
 */
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess } from '@/config/features';
import {
  selectHasCreditScore,
  selectIsCBCBigUpsellVisible,
  selectIsCBCSlimUpsellDismissed,
} from '@/features/card/creditScore/creditScoreSlice';
import { selectCanBeOfferedCard } from '@/features/card/state/cardSelectors';
import { Section } from '@/navigation/joinedFeatures';
import { Routes } from '@/navigation/routes';
import { useCanUseFeature } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Partial on purpose of the lookup: a bucket without an entry yields undefined, and then no card
 * is shown at all.
 */
const cards: Partial<
  Record<MultivariateTestBucket, 'CreditScoreCBCSlimUpsellCard' | 'CreditScoreCBCSlimUpsellCardV2'>
> = {
  [MultivariateTestBucket.A_SIDE]: 'CreditScoreCBCSlimUpsellCard',
  [MultivariateTestBucket.B_SIDE]: 'CreditScoreCBCSlimUpsellCardV2',
};

/** Offers the credit-builder card below the credit score, while the page's own large offer is out of sight. */
export function SlimCardUpsell({ page }: { page: string }) {
  // The hooks all run before the early return below, since React needs the same hooks in the same
  // order on each render.
  const isBigOneVisible = useAppSelector(selectIsCBCBigUpsellVisible);
  const isDismissed = useAppSelector(selectIsCBCSlimUpsellDismissed);
  const hasScore = useAppSelector(selectHasCreditScore);
  const canHaveCard = useAppSelector(selectCanBeOfferedCard);
  const canUseScore = useCanUseFeature(FeatureAccess.CREDIT_SCORE);
  const card = cards[useAppSelector(selectMultivariateTest(MultivariateTests.CBC_UPSELLS_REDESIGN))];

  // The frame stays mounted while its pages change, so the open page has to be asked for here. The
  // large offer is tested apart from these: it hides the card just while it is visible, and the
  // card returns afterwards.
  const isWanted =
    page === Routes.PlusCreditScoreScreen && canUseScore && hasScore && canHaveCard && !isDismissed;
  if (!isWanted || isBigOneVisible || !card) return null;
  return (
    <Animated.View
      entering={FadeIn.duration(AnimationDurations.standard)}
      exiting={FadeOut.duration(AnimationDurations.standard)}
      style={styles.card}
    >
      <Section name={card} entryPoint="borrow_tab_credit_score_post_auth" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', bottom: 6, left: Spacing.S, right: Spacing.S, zIndex: 1 },
});
