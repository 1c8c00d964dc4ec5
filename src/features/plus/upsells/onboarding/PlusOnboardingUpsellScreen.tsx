/*
 * Puts together the onboarding page for Plus: a heading before slanted lettering, then a white
 * sheet with the plan's price and the shared UpsellContent. The page has no handlers of its own,
 * as taking the plan or staying without one is dealt with inside UpsellContent. Wording comes from
 * the variant and the page copy, amounts from the store.
 */
import { StyleSheet, View } from 'react-native';
import { useLogRendered } from '@/analytics/useLogRendered';
import { MultivariateTestBucket } from '@/config/experiments';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectSubscriptionMonthlyAmount } from '@/features/plus/subscription/subscriptionSlice';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { HubScreenTemplate } from '@/ui/templates/HubScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { upsellPagesCopy } from '../upsellPagesCopy';
import { OfferHeading } from './CoveredUpTo';
import { UpsellContent } from './UpsellContent';
import { PLUS_ONBOARDING_UPSELL_VARIANTS } from './upsellVariants';

const copy = upsellPagesCopy.ONBOARDING_UPSELL;
/**
 * UpsellContent picks its features and button label from the same entry by itself, so another side
 * has to be set in both places or heading and content would no longer match.
 */
const { HEADER_TEXT, HEADER_SIZE } = PLUS_ONBOARDING_UPSELL_VARIANTS[MultivariateTestBucket.E_SIDE];

/** Offers Plus to whoever has just joined, or comes back without a plan. */
export default function PlusOnboardingUpsellScreen() {
  // Goes into the render event alone; heading and content select the amount again for themselves.
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // Shown only if it is a number above zero. Number(undefined) is NaN and Number('0') is 0, so
  // both leave the price out, whereas '9.99' passes and is handed to the copy unconverted. That
  // check is also what the non-null assertion rests on.
  const amount = useAppSelector(selectSubscriptionMonthlyAmount);
  useLogRendered({
    route: Routes.PlusOnboardingUpsellScreen,
    component: 'header',
    extra: { maxPossibleAmount },
  });
  return (
    <HubScreenTemplate
      backgroundColor={rebrandColors.blueTint1}
      backgroundHeight={300}
      primaryImage={ImageName.COIN_RIGHT_TILT}
      secondaryImage={ImageName.COIN_LEFT_TILT}
      HubHeader={HubHeader}
      BackgroundText={BackgroundText}
    >
      <SafeArea edges={['bottom']} style={styles.sheet}>
        <View style={styles.plan}>
          <Header uppercase size={22} weight={HeaderWeight.BOLD}>
            {copy.PLUS}
          </Header>
          {Number(amount) > 0 && (
            <View style={styles.price}>
              <Header hasRichText uppercase size={22} weight={HeaderWeight.BOLD}>
                {copy.COST(amount!)}
              </Header>
              <Text lineHeight={22}>{copy.MONTH}</Text>
            </View>
          )}
        </View>
        <UpsellContent />
      </SafeArea>
    </HubScreenTemplate>
  );
}

/**
 * The template takes this and BackgroundText as components, not as elements. At module level they
 * keep their identity, so a new render of the screen does not mount them again.
 */
const HubHeader = () => <OfferHeading plan={copy.PLUS} text={HEADER_TEXT} size={HEADER_SIZE} />;

const BackgroundText = () => (
  <Header size={94} weight={HeaderWeight.BOLD} color={rebrandColors.white} style={styles.pattern}>
    {copy.BACKGROUND_TEXT}
  </Header>
);

/**
 * The lettering is three times as wide as its container and begins above and to the left of it,
 * which leaves room for the turn of 30 degrees. Being absolute it moves nothing else, and at an
 * opacity of 0.08 it stays a faint pattern.
 */
const styles = StyleSheet.create({
  sheet: { flexGrow: 1, backgroundColor: rebrandColors.white },
  plan: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.S,
  },
  price: { flexDirection: 'row', alignItems: 'flex-end' },
  pattern: {
    position: 'absolute',
    top: -400,
    left: -100,
    width: '300%',
    height: 900,
    opacity: 0.08,
    transform: [{ rotate: '-30deg' }],
  },
});
