/*
 * Shows the borrow tab to somebody without a subscription: a row of locked advance amounts, a card
 * that leads to the upsell page, and a closer look at the plans. The amounts come from the store,
 * with a fixed list to fall back on. The plan that the user taps is local state and passes through
 * useOfferedPlan before it is shown. Views and taps are logged under the same route, so they can
 * be read together.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { logActionEvent, logEvent } from '@/analytics/analyticsLogging';
import { PlusPageContainer } from '@/features/advances/borrow/PlusPageContainer';
import { CASH_ADVANCE_TAB_BACKGROUND_COLOR } from '@/features/advances/borrow/plusTabs';
import { Item } from '@/features/advances/salaryAdvance/carousel/Item';
import { selectEligibleAmounts } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { PremiumUnlockUpsellCard } from '@/features/card/creditScore/offers/PremiumUnlockUpsellCard';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { PlansCloserLook } from './closerLook/PlansCloserLook';
import { SubscriptionTitle } from './planEnums';
import { planUpsellCopy } from './planUpsellCopy';
import { SectionTitle } from './SectionTitle';
import { useOfferedPlan } from './useOfferedPlan';

const copy = planUpsellCopy.BORROW_TAB_REDESIGN;
const route = Routes.PlusSalaryAdvanceScreen;
/**
 * Bound once to the tap action and this screen, so that the handlers below add only the name of
 * what was tapped.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** What others may ask for, until it is known what this user may. */
const usualAmounts = [20, 30, 40];

/** The advances that a plan would bring, and the plans. */
export default function BorrowTabUnsubscribedV2() {
  const navigation = useStackNavigation();
  // `??` falls back on null and undefined only. While the amounts are unknown the row shows 20, 30
  // and 40, but an empty list stays empty and the row is left out.
  const amounts = useAppSelector(selectEligibleAmounts) ?? usualAmounts;
  const [chosenPlan, setShownPlan] = useState<SubscriptionTitle>(SubscriptionTitle.BUILDER);
  // The user's choice and the plan on show are kept apart: useOfferedPlan has the last word, and
  // its result is passed down without being written back to the state.
  const shownPlan = useOfferedPlan(chosenPlan);

  // Tied to focus and not to mounting, since a navigator may keep a page mounted while another one
  // is in front.
  useOnFocus(() =>
    logEvent({ route, component: 'BorrowTabUnsubscribed', renderEvent: RenderEvents.RENDERED }),
  );

  // Pressing a locked amount is only logged; the upsell card is what leads on to another page.
  return (
    <PlusPageContainer noPadding screen={route} lowerBackgroundColor={rebrandColors.naughtyNavy}>
      <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE} style={styles.inset}>
        {copy.HEADER}
      </Header>
      {amounts.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.amounts}>
          {amounts.map(amount => (
            <Item
              key={amount}
              data={{ amount, label: copy.LOCKED_AMOUNTS_LABEL, locked: true }}
              onPress={() => logTapped('CashAdvanceUnsubscribedLockedAmountCard')}
            />
          ))}
        </ScrollView>
      )}
      <PremiumUnlockUpsellCard
        header={copy.PREMIUM_UNLOCK_UPSELL_CARD.HEADER}
        onPress={() => {
          logTapped('CashAdvanceUnsubscribedUpsellCard');
          navigation.navigate(Routes.OnboardingSplitUpsellScreen);
        }}
        style={styles.offer}
      />
      <View style={styles.plans}>
        <PlansCloserLook
          Header={
            <SectionTitle centered color={rebrandColors.white}>
              {copy.PLANS_CLOSER_LOOK.HEADER_TEST}
            </SectionTitle>
          }
          Subheader={
            <Text centered lineHeight={20} color={rebrandColors.white}>
              {copy.PLANS_CLOSER_LOOK.SUBHEADER_TEST}
            </Text>
          }
          planTitle={shownPlan}
          onPress={plan => {
            logTapped('BorrowTabUnsubscribedCloserLookNavbar');
            setShownPlan(plan);
          }}
          style={styles.closerLook}
        />
        <View style={styles.notch} />
      </View>
    </PlusPageContainer>
  );
}

/**
 * The notch is a square of 32 turned by 45 degrees. Raised by 16, half its height, it has its
 * centre on the upper edge of the plans section, so a triangle about 23 deep (16 × √2) points down
 * into it in the tab's background colour. The 45 of padding in `closerLook` keeps the content
 * clear of that tip; change these numbers together.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: Spacing.S },
  // The coins reach beyond their tickets.
  amounts: {
    gap: Spacing.S,
    paddingTop: Spacing.M,
    paddingBottom: Spacing.XXS,
    paddingHorizontal: Spacing.S,
  },
  offer: { marginTop: Spacing.M, marginHorizontal: Spacing.S },
  plans: { marginTop: Spacing.L },
  closerLook: { paddingTop: 45, paddingHorizontal: Spacing.S },
  notch: {
    position: 'absolute',
    top: -16,
    left: Spacing.L,
    width: 32,
    height: 32,
    transform: [{ rotate: '45deg' }],
    backgroundColor: CASH_ADVANCE_TAB_BACKGROUND_COLOR,
  },
});
