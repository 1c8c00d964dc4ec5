/*
 * Adds the amount being entered to what already counts, and tells whether this brings a new offer
 * and whether offers are shown at all.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import {
  selectCreditBuilderCardAdvanceIncentiveTotalTopup,
  selectCreditBuilderCardAdvanceModifiers,
  selectIsCreditBuilderCardAdvanceModifiersEnabled,
} from '@/features/card/state/cardSelectors';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { getPotentialUnlock } from './advanceOffers';

/** What so many dollars on the card would do for the next advance. */
export function useAdvanceIncentive(arriving: number) {
  const isInTest = useIsInMultivariateTest(
    MultivariateTests.CREDIT_BUILDER_CARD_TOP_UP_FOR_HIGHER_SALARY_ADVANCE,
    MultivariateTestBucket.B_SIDE,
  );
  const isEnabled = useAppSelector(selectIsCreditBuilderCardAdvanceModifiersEnabled);
  const offers = useAppSelector(selectCreditBuilderCardAdvanceModifiers) ?? [];
  const total = useAppSelector(selectCreditBuilderCardAdvanceIncentiveTotalTopup) + arriving;
  // Both the test and the setting in the store are needed.
  const isShown = isInTest && Boolean(isEnabled);
  // Where the offers are not shown, unlocked is false whatever the total, so a top-up cannot lead
  // to the incentive page.
  return { isInTest, isShown, offers, total, unlocked: isShown && getPotentialUnlock(offers, total) };
}
