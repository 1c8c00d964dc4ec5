/*
 * Lists what Plus brings and puts the two answers beneath it. It takes no props: the texts come
 * from the variant, the largest advance from the store and both handlers from usePlanChoice, so
 * the split screen and the onboarding screen can render it as it is.
 */
import { StyleSheet, View } from 'react-native';
import { useLogRendered } from '@/analytics/useLogRendered';
import { MultivariateTestBucket } from '@/config/experiments';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { PlusUpsellFooter } from '@/features/plus/billing/PlusUpsellFooter';
import { useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Spacing } from '@/ui/tokens/spacing';
import { FeatureRow } from '../FeatureRow';
import { MissingPrice } from '../MissingPrice';
import { upsellPagesCopy } from '../upsellPagesCopy';
import { PLUS_ONBOARDING_UPSELL_VARIANTS } from './upsellVariants';
import { usePlanChoice } from './usePlanChoice';

const { features, PRIMARY_CTA } = PLUS_ONBOARDING_UPSELL_VARIANTS[MultivariateTestBucket.E_SIDE];

/** What Plus brings, and the choice between it and staying without a plan. */
export function UpsellContent() {
  // May still be missing; the cash advance row then keeps its title and has an empty text.
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // Both handlers ignore taps once the page has lost focus, and log and navigate otherwise, so the
  // buttons take them unwrapped.
  const { takePlus, stayFree } = usePlanChoice();
  // Names no route, as this content appears under two of them.
  useLogRendered({ component: 'plus_onboarding_upsell_content', extra: { maxPossibleAmount } });
  return (
    <View style={styles.content}>
      <MissingPrice />
      {features.map(({ IMAGE, TITLE, DESCRIPTION }) => (
        <FeatureRow
          key={TITLE}
          image={IMAGE}
          imageSize={60}
          title={TITLE}
          text={DESCRIPTION(maxPossibleAmount)}
        />
      ))}
      <View style={styles.buttons}>
        <Button label={PRIMARY_CTA} onPress={takePlus} />
        <SecondaryButton label={upsellPagesCopy.ONBOARDING_UPSELL.SECONDARY_CTA} onPress={stayFree} />
        <PlusUpsellFooter />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.M, padding: Spacing.S, paddingTop: Spacing.M },
  buttons: { gap: Spacing.XXXS },
});
