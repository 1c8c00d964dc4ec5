/*
 * Offers two plans as tabs under a common headline and shows the content of the selected one
 * below. The screen supplies the frame and logs its rendering, while Tabs keeps the choice and
 * reads from the store what the plans cost. If the builder plan is not offered, its tab disappears
 * and Plus is shown whatever was chosen before. Both contents take no props and fetch what they
 * need on their own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { AdFeature } from '@/config/enumerations';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { useHasSeenAd } from '@/features/shell/device/useHasSeenAd';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { HubScreenTemplate } from '@/ui/templates/HubScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { upsellPagesCopy } from '../upsellPagesCopy';
import { useIsBuilderOffered } from '../useOfferedPlan';
import { CoveredUpTo } from './CoveredUpTo';
import { CreditBuilderCardSplitUpsell } from './CreditBuilderCardSplitUpsell';
import { UpsellContent } from './UpsellContent';

const copy = upsellPagesCopy.OnboardingSplitUpsellScreen;

/**
 * The literal types let ids be compared exactly. The values also go into the click event, so
 * changing one changes what is logged.
 */
export const SPLIT_UPSELL_TABS = { PLUS: 'plus', BUILDER: 'builder' } as const;

type Amount = string | number | undefined;

/**
 * Mind the order: the builder's amount comes first here, while its tab comes second. Both
 * parameters have the same type, so swapping them would compile and put each price on the wrong
 * tab.
 */
const tabs = (builderAmount: Amount, plusAmount: Amount) => [
  { id: SPLIT_UPSELL_TABS.PLUS, title: copy.FEATURES.PLUS, amount: plusAmount },
  { id: SPLIT_UPSELL_TABS.BUILDER, title: copy.FEATURES.BUILDER, amount: builderAmount },
];

/** Both plans side by side. */
export default function OnboardingSplitUpsellScreen() {
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  useLogRendered({
    route: Routes.OnboardingSplitUpsellScreen,
    component: 'header',
    extra: { maxPossibleAmount },
  });
  return (
    <HubScreenTemplate
      hasTabs
      hasContentTabs
      backgroundColor={rebrandColors.blueTint1}
      backgroundHeight={330}
      primaryImage={ImageName.COIN_RIGHT_TILT}
      secondaryImage={ImageName.COIN_LEFT_TILT}
      HubHeader={HubHeader}
    >
      <Tabs />
    </HubScreenTemplate>
  );
}

/**
 * Passes no size, so the headline falls back to its default of 64.
 */
const HubHeader = () => <CoveredUpTo text={copy.TITLE} />;

function Tabs() {
  const plans = useAppSelector(selectSubscriptionPlans);
  const hasSeenCardAd = useHasSeenAd(AdFeature.CREDIT_BUILDER_CARD);
  const isBuilderOffered = useIsBuilderOffered();
  // The initial value counts at the first render alone: whoever has seen the card's ad by then
  // starts on the builder tab, everyone else on Plus. A later change of `hasSeenCardAd` does not
  // move the selection.
  const [chosen, setChosen] = useState<string>(
    hasSeenCardAd ? SPLIT_UPSELL_TABS.BUILDER : SPLIT_UPSELL_TABS.PLUS,
  );
  // Derived at each render instead of stored. With the ad seen but no builder plan on offer,
  // `chosen` is 'builder' and `selected` still 'plus'; without this the panel would show a plan
  // that has no tab. Should the offer arrive later, the stored choice takes effect.
  const selected = isBuilderOffered ? chosen : SPLIT_UPSELL_TABS.PLUS;
  const { VORDA_MONTHLY, PLUS_MONTHLY } = SubscriptionPlanName;
  // A plan that the store does not have gives an undefined amount, and its tab then appears with a
  // title and no price. The filter can drop the builder tab only, so Plus remains in either case.
  const offered = tabs(plans[VORDA_MONTHLY]?.amount, plans[PLUS_MONTHLY]?.amount).filter(
    ({ id }) => isBuilderOffered || id !== SPLIT_UPSELL_TABS.BUILDER,
  );

  return (
    <SafeArea edges={['bottom']} style={styles.content}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {offered.map(({ id, title, amount }) => (
          <Touchable
            key={id}
            accessibilityRole="tab"
            aria-selected={id === selected}
            onPress={() => {
              // Logged at every tap, also on the tab that is already selected; setting the same id
              // again then changes nothing.
              logEventDeprecated(AnalyticEvents.SPLIT_UPSELL_TAB_CLICK, { id });
              setChosen(id);
            }}
            style={[styles.tab, id === selected && styles.selectedTab]}
          >
            <Header uppercase size={18} weight={HeaderWeight.BOLD}>
              {title}
            </Header>
            {amount && (
              <Text>
                <Text hasRichText size={TextSize.BODY} weight={TextWeight.BOLD}>
                  {`<user_currency>${amount}`}
                </Text>
                {copy.MONTH}
              </Text>
            )}
          </Touchable>
        ))}
      </View>
      <View style={styles.panel}>
        {selected === SPLIT_UPSELL_TABS.PLUS ? <UpsellContent /> : <CreditBuilderCardSplitUpsell />}
      </View>
    </SafeArea>
  );
}

/**
 * Tabs share the row equally, so a single one fills it. The selected tab is white like the panel
 * and reads as one sheet with it, while the other stays tinted. Growing content and panel carry
 * the white down to the bottom.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: rebrandColors.blueTint3,
  },
  selectedTab: { backgroundColor: rebrandColors.white },
  panel: { flexGrow: 1, backgroundColor: rebrandColors.white },
});
